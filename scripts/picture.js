// Makes the README's picture anew, from the built app and the demo world: npm run picture
const { provideBrowser } = require('./browser');
const { provideBuild } = require('./webBuild');

provideBrowser();
void provideBuild().then(() => {
  require('../dev/typescript');
  return require('../dev/drawScreens.ts').drawScreens('docs/larko.webp');
});
