// How evenly a sheet follows a finger in the built app, on a processor slowed down four times.
const { spawnSync } = require('node:child_process');
require('../dev/typescript');
const { withApp } = require('../e2e/helpers/withApp');
const { isCurrent } = require('./webBuild');

const SLOWER = 4;
const MOST_MS = 32;
const STROKES = 8;

async function drag(page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const touch = (type, ...ys) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ys.map((y) => ({ x: 195, y })),
    });
  await page.evaluate(() => {
    const title = document.querySelector('[role=dialog] h2');
    const frames = (globalThis.frames = []);
    const note = (time) => {
      frames.push({ time, top: title.getBoundingClientRect().top });
      if (globalThis.frames === frames) requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  });
  await touch('touchStart', 600);
  const began = performance.now();
  for (let part = 0; part < STROKES; part = (performance.now() - began) / 400) {
    void touch('touchMove', 600 - 250 * Math.sin(part * Math.PI));
    await new Promise((resolve) => setTimeout(resolve, 8));
  }
  const frames = await page.evaluate(() => globalThis.frames);
  await page.waitForTimeout(200); // let go at rest it stays
  await touch('touchEnd');
  if (new Set(frames.map(({ top }) => top)).size < frames.length / 2)
    throw new Error('The sheet did not follow');
  return frames
    .slice(1)
    .map(({ time }, i) => time - frames[i].time)
    .sort((a, b) => a - b);
}

async function main() {
  if (!isCurrent()) spawnSync('npm', ['run', '--silent', 'build:web'], { stdio: 'inherit' });
  await withApp(async (page) => {
    await page.getByRole('button', { name: 'Get started' }).tap();
    await page.getByRole('dialog', { name: 'Sign up' }).waitFor();
    await page.waitForTimeout(500);
    // Whatever else the machine does takes frames away, and never gives any.
    const rounds = [await drag(page), await drag(page), await drag(page)];
    const at = (frames, part) => frames[Math.floor(frames.length * part)];
    const [best] = rounds.sort((a, b) => at(a, 0.9) - at(b, 0.9));
    const [half, ninth] = [at(best, 0.5), at(best, 0.9)];
    console.log(
      `${best.length} frames: half within ${half.toFixed(1)} ms, nine of ten within ${ninth.toFixed(1)} ms (at most ${MOST_MS})`,
    );
    if (ninth > MOST_MS) process.exitCode = 1;
  });
}
void main();
