import { buildWebApp } from '../../scripts/lib/webApp.mjs';

/** One build for all journeys. */
export default async function build() {
  const { ok, folder, output } = await buildWebApp();
  if (!ok) throw new Error(output);
  process.env.BUILT_APP = folder;
}
