// Plays simulated customers, several processes side by side: npm run lives -- 2000
// --from 5000 begins at that seed, --only 1253 plays one again, --kind "order total" tells only such stories,
// --gestures "store|address" lets customers do nothing else, --ends ends the app in every life.
const { existsSync, mkdtempSync, readFileSync, rmSync } = require('node:fs');
const { availableParallelism, tmpdir } = require('node:os');
const path = require('node:path');
const { parseArgs } = require('node:util');
const { outcomeOf, startChild } = require('./children');

const text = { type: 'string' };
const { values, positionals } = parseArgs({
  options: {
    from: text,
    only: text,
    kind: text,
    gestures: text,
    processes: text,
    ends: { type: 'boolean' },
  },
  allowPositionals: true,
});
const count = Number(positionals[0] ?? 100);
const first = Number(values.from ?? 1);
const processes = Math.min(count, Number(values.processes ?? availableParallelism() - 1) || 1);

/** Apps that have ended leave something in the memory of their process. */
const MOST_LIVES = 150;

const folder = mkdtempSync(path.join(tmpdir(), 'lives-'));
process.on('exit', () => rmSync(folder, { recursive: true }));

/** Plays some lives, and gives their report: how many failed, a line for each kind of failure, then the stories. */
async function play(name, seeds) {
  const OUT = path.join(folder, name);
  const job = startChild(process.execPath, ['node_modules/jest/bin/jest.js', 'dev/lives'], {
    env: {
      ...process.env,
      KIND: values.kind ?? '',
      ONLY_GESTURES: values.gestures ?? '',
      ENDS: values.ends ? 'yes' : '',
      ...seeds,
      OUT,
    },
  });
  const { isOk, output } = await outcomeOf(job);
  const report = existsSync(OUT) ? readFileSync(OUT, 'utf8') : '';
  if (!isOk && !parseInt(report, 10)) throw new Error(output); // no life has failed, but the test
  return report;
}

async function playAll() {
  if (values.only) return console.log(await play('only', { ONLY: values.only }));
  const share = Math.min(MOST_LIVES, Math.ceil(count / processes));
  const reports = [];
  let next = 0;
  async function work() {
    while (next * share < count) {
      const index = next++;
      const LIVES = String(Math.min(share, count - index * share));
      reports[index] = await play(String(index), { LIVES, FROM: String(first + index * share) });
    }
  }
  await Promise.all(Array.from({ length: processes }, work));
  const failed = reports.reduce((sum, report) => sum + parseInt(report, 10), 0);
  console.log(`${failed} of ${count} lives failed, seeds ${first} to ${first + count - 1}`);
  const kinds = {};
  for (const [, kind, seeds] of reports.join('\n').matchAll(/^ +\d+ {2}(.+?): ([\d ]+)$/gm))
    kinds[kind] = [...(kinds[kind] ?? []), ...seeds.split(' ')];
  for (const [kind, seeds] of Object.entries(kinds)) console.log(`  ${kind}: ${seeds.join(' ')}`);
  // The stories stand below an empty line.
  for (const report of reports) {
    const [, ...stories] = report.split(/\n(?=\n)/);
    if (stories.length) console.log(stories.join('\n'));
  }
  process.exitCode = failed ? 1 : 0;
}
void playAll();
