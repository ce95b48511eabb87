export { make, measure } from '#art/pack';
export { allPaths, writtenPaths } from '#art/paths';
