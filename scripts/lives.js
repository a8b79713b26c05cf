// Plays simulated customers, several processes side by side: npm run lives -- 2000
// --from 5000 begins at that seed, --only 1253 plays one again, --kind "order total" tells only such stories.
const { mkdtempSync, readFileSync } = require('node:fs');
const { availableParallelism, tmpdir } = require('node:os');
const path = require('node:path');
const { parseArgs } = require('node:util');
const { outcomeOf, startChild } = require('./children');

const { values, positionals } = parseArgs({
  options: { from: { type: 'string' }, only: { type: 'string' }, kind: { type: 'string' } },
  allowPositionals: true,
});
const folder = mkdtempSync(path.join(tmpdir(), 'lives-'));

/** Plays some lives, and gives their report: a line with the counts, one for each kind of failure, then the stories. */
async function play(name, seeds) {
  const OUT = path.join(folder, name);
  const job = startChild(process.execPath, ['node_modules/jest/bin/jest.js', 'dev/lives'], {
    env: { ...process.env, KIND: values.kind ?? '', ...seeds, OUT },
  });
  const { output } = await outcomeOf(job);
  try {
    return readFileSync(OUT, 'utf8');
  } catch {
    throw new Error(output); // it did not get as far as a report
  }
}

async function playAll() {
  if (values.only) return console.log(await play('only', { ONLY: values.only }));
  const count = Number(positionals[0] ?? 100);
  const first = Number(values.from ?? 1);
  const processes = Math.min(count, availableParallelism() - 1);
  const share = Math.ceil(count / processes);
  const reports = await Promise.all(
    Array.from({ length: processes }, (_, index) => {
      const LIVES = String(Math.min(share, count - index * share));
      return play(String(index), { LIVES, FROM: String(first + index * share) });
    }),
  );
  const failed = reports.reduce((sum, report) => sum + parseInt(report, 10), 0);
  console.log(`${failed} of ${count} lives failed, from seed ${first}`);
  for (const report of reports) {
    const [, ...findings] = report.split('\n');
    if (findings.length) console.log(findings.join('\n'));
  }
  process.exitCode = failed ? 1 : 0;
}
void playAll();
