const tally = { passed: 0, failed: 0 };

/**
 * Does one piece of work that answers {ok, output, seconds} and, where it holds several tests, {passed, failed}.
 * Prints a line when it went well and everything it said when not.
 */
export async function step(name, work) {
  const result = await work().catch((error) => ({ ok: false, output: error.message, seconds: 0 }));
  const { ok, output, seconds, passed = Number(ok), failed = Number(!ok) } = result;
  tally.passed += passed;
  // Work that ended badly counts, also when none of its tests failed.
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
