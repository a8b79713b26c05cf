import type { Delivery } from './delivery';

/** Parts of pages that links lead to. */
const PARTS: Record<string, Record<string, string>> = {
  terms: { 'food-and-beverage-warranty': 'Food and beverage warranty' },
  privacy: { 'do-not-sell': 'Do not sell my data' },
};

const text = (subject: string) =>
  `<p>This page stands in for the real one about “${subject}”. The local back end serves it, so that links lead somewhere without a network.</p>`;

/** The web pages that the app opens: terms, help and what else lies on the company's own site. */
export function readPage(path: string): Delivery {
  const words = path.replace(/^\/pages/, '').split(/[^a-z0-9]+/i);
  const name = words.filter(Boolean).join(' ') || 'welcome';
  const title = name[0]!.toUpperCase() + name.slice(1).toLowerCase();
  const parts = Object.entries(PARTS[name] ?? {}).map(
    ([id, heading]) => `<h2 id="${id}">${heading}</h2>${text(heading)}`,
  );
  return {
    status: 200,
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'max-age=600' },
    content: `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>body { font: 16px/1.5 system-ui; max-width: 40rem; margin: 2rem auto; padding: 0 1rem; color: #333 }</style>
<h1>${title}</h1>
${text(title)}
${parts.join('\n')}
</html>
`,
  };
}
