const tally = { passed: 0, failed: 0 };

/**
 * Runs one step of a command. `work` resolves to {ok, output, seconds} and, if it runs several tests, {passed, failed}.
 * Prints one line, and the whole output if the step has failed.
 */
export async function step(name, work) {
  const result = await work().catch((error) => ({ ok: false, output: error.message, seconds: 0 }));
  const { ok, output, seconds, passed = Number(ok), failed = Number(!ok) } = result;
  tally.passed += passed;
  // A step that fails counts as a failure, even if none of its tests has failed.
  tally.failed += ok ? failed : Math.max(failed, 1);
  const counts = passed + failed > 1 ? `, ${passed} passed${failed ? `, ${failed} failed` : ''}` : '';
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(1)} s${counts})`);
  if (!ok) console.log(`\n${output.trimEnd()}\n`);
  return result;
}

/** Prints the sum of all steps as the last line and ends the process. */
export function finish() {
  console.log(`\n${tally.passed} passed, ${tally.failed} failed`);
  process.exitCode = tally.failed ? 1 : 0;
}
