// Walks the journeys in the built app, several files side by side: npm run journeys -- cart
// What has changed since the last build is built first.
const { readdirSync } = require('node:fs');
const { availableParallelism } = require('node:os');
const { provideBrowser } = require('./browser');
const { startChild } = require('./children');
const { provideBuild } = require('./webBuild');

const words = process.argv.slice(2);
const files = readdirSync('e2e')
  .filter((name) => name.endsWith('.journey.ts'))
  .filter((name) => !words.length || words.some((word) => name.includes(word)))
  .map((name) => `e2e/${name}`);
if (!files.length) {
  console.error(`No journey's file name holds ${words.join(' or ')}.`);
  process.exit(1);
}

// Some cores stay free: fingers and animations go by the clock.
const atOnce = Math.ceil(availableParallelism() * 0.75);
const LONGEST_FILE_MS = 30 * 60_000; // a journey that hangs fails
const options = [
  '--test',
  `--test-timeout=${LONGEST_FILE_MS}`,
  `--test-concurrency=${atOnce}`,
  '--test-reporter=spec',
];
provideBrowser();
void provideBuild().then(() =>
  startChild(process.execPath, ['--require', './dev/typescript.js', ...options, ...files], {
    stdio: ['ignore', 'inherit', 'inherit'],
  }).on('close', (code) => (process.exitCode = code ?? 1)),
);
