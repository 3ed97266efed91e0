import { runExpo } from './runExpo.mjs';

/** Builds production bundles with the given settings into a folder: of this application, or of another project. */
export async function exportBundles(settings, platforms, folder, project) {
  const args = ['export', ...platforms.flatMap((name) => ['--platform', name]), '--output-dir', folder];
  await runExpo(args, { settings, project });
}
