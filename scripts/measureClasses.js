// A list of 1,000 rows styled by class strings against the same list with style objects, in the browser.
const { execSync } = require('node:child_process');
const { mkdtempSync, rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { chromium } = require('playwright-core');
const { findBrowser } = require('./browser');

const ROUNDS = 60;
const MOST = 1.1;
/** Of the quick rounds: the slow ones tell what else the machine was doing. */
const typical = (times) => times.sort((a, b) => a - b)[times.length >> 3];

async function measure(bundle) {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addScriptTag({ path: bundle });
    return await page.evaluate(async (rounds) => {
      const results = { classes: [], plain: [] };
      for (let n = -5; n < rounds; n++) {
        // Taking turns at being first, so that neither has the warmer machine; the first rounds are practice.
        for (const kind of n % 2 ? ['classes', 'plain'] : ['plain', 'classes']) {
          const times = globalThis.measure(kind);
          if (n >= 0) results[kind].push(times);
          await new Promise((resolve) => setTimeout(resolve, 20));
        }
      }
      return results;
    }, ROUNDS);
  } finally {
    await browser.close();
  }
}

async function main() {
  const folder = mkdtempSync(join(tmpdir(), 'classes-'));
  const bundle = join(folder, 'rows.js');
  try {
    execSync(
      `npx expo export:embed --platform web --dev false --max-workers 2 --entry-file scripts/ClassRows.tsx --bundle-output ${bundle}`,
      { stdio: 'pipe' },
    );
    const { classes, plain } = await measure(bundle);
    for (const step of ['render', 'update']) {
      const [mine, theirs] = [classes, plain].map((all) =>
        typical(all.map((times) => times[step])),
      );
      const ratio = mine / theirs;
      const times = `classes ${mine.toFixed(1)} ms, objects ${theirs.toFixed(1)} ms`;
      console.log(`${step}: ${times}, ${ratio.toFixed(2)} times (at most ${MOST})`);
      if (ratio > MOST) process.exitCode = 1;
    }
  } finally {
    rmSync(folder, { recursive: true });
  }
}
void main();
