// `npm test`: everything that must hold before a change lands, and one line at the end that counts it all.
import { spawn } from 'node:child_process';

interface Outcome {
  readonly passed: number;
  readonly failed: number;
  readonly seconds: number;
  readonly log: string;
}

interface Step {
  readonly name: string;
  readonly outcome: Promise<Outcome>;
}

/** What a test runner counted in its closing line; a step without one counts as one test. */
function count(log: string, exitCode: number | null): Pick<Outcome, 'passed' | 'failed'> {
  const isFine = exitCode === 0;
  const closingLine = [...log.matchAll(/^(\d+) passed, (\d+) failed/gm)].at(-1);
  if (!closingLine) return { passed: isFine ? 1 : 0, failed: isFine ? 0 : 1 };
  return { passed: Number(closingLine[1]), failed: Number(closingLine[2]) || (isFine ? 0 : 1) };
}

/** Starts one of the scripts of package.json. */
function step(name: string, script: string): Step {
  const startedAtMs = Date.now();
  const child = spawn(`npm run --silent ${script}`, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
  let log = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => (log += text));
  }
  const outcome = new Promise<Outcome>((resolve) => {
    child.on('close', (exitCode) => {
      const seconds = Math.round((Date.now() - startedAtMs) / 1000);
      resolve({ ...count(log, exitCode), seconds, log });
    });
  });
  return { name, outcome };
}

const total = { passed: 0, failed: 0 };

/** Says how a step went, with its whole log when it failed; true when it went well. */
async function report({ name, outcome }: Step): Promise<boolean> {
  process.stdout.write(`${name} … `);
  const { passed, failed, seconds, log } = await outcome;
  total.passed += passed;
  total.failed += failed;
  console.log(failed ? `FAILED\n${log}` : `${passed > 1 ? `${passed} passed, ` : ''}${seconds} s`);
  return !failed;
}

const checks = [
  step('formatting', 'format:check'),
  step('lint', 'lint'),
  step('import loops', 'loops'),
  step('pictures', 'assets'),
  step('types', 'types'),
];
for (const check of checks) await report(check);
await report(step('unit tests', 'unit'));
if (await report(step('production and development build', 'journeys:build'))) {
  await report(step('browser journeys', 'journeys'));
}

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
