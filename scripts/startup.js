// How long the app takes until a signed-out customer can use it, against an empty page on the same stack.
const { execSync, spawn } = require('node:child_process');
const { once } = require('node:events');
const { readFileSync, writeFileSync } = require('node:fs');
const { findBrowser } = require('./browser');
const { build, isCurrent } = require('./webBuild');

const RUNS = 15;

/** Puts the empty page beside the built app: the same index.html with another script, which is delivered alike. */
function buildEmptyPage() {
  const page = readFileSync('dist/index.html', 'utf8');
  const [, script] = /src="([^"]*)"/.exec(page);
  const emptyScript = script.replace('index-', 'empty-');
  execSync(
    `npx expo export:embed --platform web --entry-file scripts/emptyPage.tsx --bundle-output dist${emptyScript} --dev false`,
    { stdio: 'pipe' },
  );
  writeFileSync('dist/empty.html', page.replace(script, emptyScript));
}

/** Usable: the first heading is there, and the thread has nothing more to do. */
function noteWhenUsable() {
  new MutationObserver((_, observer) => {
    if (!document.querySelector('h1')) return;
    observer.disconnect();
    requestIdleCallback(() => (globalThis.usableAt = performance.now()));
  }).observe(document, { childList: true, subtree: true });
}

async function measure(browser, address) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript(noteWhenUsable);
  await page.goto(address);
  await page.waitForFunction(() => globalThis.usableAt);
  const result = await page.evaluate(() => ({
    ms: globalThis.usableAt,
    kilobytes:
      performance
        .getEntriesByType('resource')
        .filter(({ initiatorType }) => initiatorType === 'script')
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024,
  }));
  await context.close();
  return result;
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];

async function compare() {
  if (!isCurrent()) build();
  buildEmptyPage();
  const server = spawn(
    process.execPath,
    ['--require', './dev/typescript.js', 'dev/backend/server.ts'],
    { env: { ...process.env, PORT: '0' }, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  const { chromium } = require('playwright-core');
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const address = String((await once(server.stdout, 'data'))[0]).trim();
    const pages = { app: `${address}/`, 'empty page': `${address}/empty.html` };
    const times = { app: [], 'empty page': [] };
    const sizes = {};
    for (let run = 0; run < RUNS; run++)
      for (const [name, url] of Object.entries(pages)) {
        const { ms, kilobytes } = await measure(browser, url);
        times[name].push(ms);
        sizes[name] = kilobytes;
      }
    const ratios = times.app.map((ms, run) => ms / times['empty page'][run]);
    for (const name of Object.keys(pages))
      console.log(
        `${name}: usable after ${median(times[name]).toFixed()} ms, ${sizes[name].toFixed()} KB of code`,
      );
    console.log(`ratio: ${median(ratios).toFixed(2)}`);
  } finally {
    await browser.close();
    server.kill();
  }
}
void compare();
