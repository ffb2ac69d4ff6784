// `npm test`: everything that must hold before a change lands, and one line at the end that counts it all.
import { spawn } from 'node:child_process';

interface Step {
  readonly name: string;
  readonly script: string;
}

interface Outcome {
  readonly passed: number;
  readonly failed: number;
  readonly seconds: number;
  readonly log: string;
}

const CHECKS: readonly Step[] = [
  { name: 'formatting', script: 'format:check' },
  { name: 'lint', script: 'lint' },
  { name: 'import loops', script: 'loops' },
  { name: 'types', script: 'types' },
];
const RUNS: readonly Step[] = [
  { name: 'unit tests', script: 'unit' },
  { name: 'production build', script: 'build' },
];

/** What a test runner counted in its closing line; a step without one counts as one test. */
function count(log: string, exitCode: number | null): Pick<Outcome, 'passed' | 'failed'> {
  const [, passed, failed] = [...log.matchAll(/^(\d+) passed, (\d+) failed/gm)].at(-1) ?? [];
  if (passed === undefined) return exitCode === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };
  return { passed: Number(passed), failed: Number(failed) || (exitCode === 0 ? 0 : 1) };
}

function run({ script }: Step): Promise<Outcome> {
  const startedAtMs = Date.now();
  const child = spawn(`npm run --silent ${script}`, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
  let log = '';
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', (text) => (log += text));
  return new Promise((resolve) => {
    child.on('close', (exitCode) =>
      resolve({ ...count(log, exitCode), seconds: Math.round((Date.now() - startedAtMs) / 1000), log }),
    );
  });
}

let passed = 0;
let failed = 0;

async function report({ name }: Step, outcome: Promise<Outcome>): Promise<void> {
  process.stdout.write(`${name} … `);
  const result = await outcome;
  passed += result.passed;
  failed += result.failed;
  const tests = result.passed + result.failed > 1 ? `${result.passed} passed, ` : '';
  console.log(result.failed ? `FAILED\n${result.log}` : `${tests}${result.seconds} s`);
}

// The checks are light and run side by side; the others each take the machine for themselves.
const checks = CHECKS.map((step) => ({ step, outcome: run(step) }));
for (const { step, outcome } of checks) await report(step, outcome);
for (const step of RUNS) await report(step, run(step));

console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
