import type { BuildEnvironmentOptions, InlineConfig, Rolldown } from 'vite';

/** The code of a module with all that it imports, in one piece. */
export async function codeOf(build: BuildEnvironmentOptions, more: InlineConfig = {}): Promise<string> {
  const vite = await import('vite');
  const { rolldownOptions, ...rest } = build;
  const built = await vite.build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    ...more,
    build: {
      write: false,
      minify: false,
      ...rest,
      rolldownOptions: {
        ...rolldownOptions,
        output: { codeSplitting: false, sourcemapExcludeSources: true },
      },
    },
  });
  const [{ output }] = [built].flat() as Rolldown.RolldownOutput[];
  return output[0].code;
}
