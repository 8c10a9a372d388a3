/** Starts the sandbox server in this process. Resolves to {url, call, stop}. */
export async function startSandbox(options) {
  const { tsImport } = await import('tsx/esm/api');
  const sandbox = await tsImport('../../sandbox/index.ts', import.meta.url);
  return sandbox.startSandbox(options);
}
