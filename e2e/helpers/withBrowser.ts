import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../../scripts/browser';

/** Long enough for the next journey of the file to ask. */
const LINGER_MS = 200;
const SWITCHES = [
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  '--font-render-hinting=none', // else letters are whole pixels wide, as on no phone
  '--js-flags=--single-threaded', // the other cores walk other journeys
];

let browser: Promise<Browser> | undefined;
let users = 0;
let closing: NodeJS.Timeout | undefined;

/** The next journey gets a new one. */
export function closeBrowser() {
  void browser?.then((open) => open.close()).catch(() => {});
  browser = undefined;
}

/** Journeys that follow each other share one browser. */
export async function withBrowser(work: (browser: Browser) => Promise<void>) {
  clearTimeout(closing);
  const open = await (browser ??= chromium.launch({
    executablePath: findBrowser(),
    args: SWITCHES,
  }));
  users++;
  try {
    await work(open);
  } finally {
    if (--users === 0) closing = setTimeout(closeBrowser, LINGER_MS);
  }
}
