/** What the bundler understands beyond TypeScript: `?raw` text files and `import.meta.glob`. */
/// <reference types="vite/client" />
