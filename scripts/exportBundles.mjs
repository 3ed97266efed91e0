import { runExpo } from './runExpo.mjs';

/**
 * Builds production bundles with the given settings into a folder: of this application, or of another project. Those for
 * phones are text, which their own compiler would read next.
 */
export async function exportBundles(settings, platforms, folder, project) {
  const args = ['export', ...platforms.flatMap((name) => ['--platform', name]), '--output-dir', folder];
  if (!platforms.includes('web')) args.push('--no-bytecode', '--no-minify');
  await runExpo(args, { settings, project });
}
