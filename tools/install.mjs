// Installs the packages when they are missing or older than the lockfile. It runs before anything is installed,
// on whatever Node the machine has; what comes after it runs on the Node that the lockfile pins.
import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';

const writtenAt = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

if (writtenAt('node_modules/.package-lock.json') < writtenAt('package-lock.json')) {
  console.log('Installing the packages; the first time this takes about a minute.');
  const npm = [process.env.npm_execpath, 'ci', '--include=dev', '--include=optional'];
  const { status } = spawnSync(process.execPath, npm, { stdio: 'inherit' });
  if (status !== 0) process.exit(1);
}

const { stdout } = spawnSync('node', ['--version'], { encoding: 'utf8' });
if (!(parseInt(stdout?.slice(1), 10) >= 24)) {
  console.error('There is no packaged Node 24 for this machine: install Node 24 or later yourself.');
  process.exit(1);
}
