const path = require('node:path');
const escapeRegExp = require('lodash/escapeRegExp');
const { version } = require('@babel/runtime/package.json');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const SOURCES = path.join(__dirname, 'src');
const BROWSER_TOOLKIT = path.join(__dirname, 'simulator', 'toolkit');
/** What other commands make: the bundler need not look at it, nor watch it. */
const MADE = new RegExp(`^${escapeRegExp(__dirname)}[/\\\\]build([/\\\\]|$)`);

// What react-native-web takes from inside itself and must get from us.
const REPLACED = /(?:exports|modules)\/(ScrollView|RefreshControl|createDOMProps|useElementLayout)$/;

function resolveRequest(context, name, platform) {
  let wanted = name.startsWith('#/') ? path.join(SOURCES, name.slice(2)) : name;
  if (platform !== 'web') return context.resolveRequest(context, wanted, platform);

  if (wanted === 'react-native') wanted = path.join(BROWSER_TOOLKIT, 'index.ts');
  if (/(assets-registry\/registry|Image\/AssetRegistry)$/.test(wanted)) {
    wanted = 'react-native-web/dist/modules/AssetRegistry';
  }
  const replaced = context.originModulePath.includes('react-native-web') && REPLACED.exec(wanted);
  if (replaced) wanted = path.join(BROWSER_TOOLKIT, replaced[1]);
  return context.resolveRequest({ ...context, preferNativePlatform: false }, wanted, platform);
}

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  resolver: { resolveRequest, platforms: ['android', 'ios', 'web'], blockList: MADE },
  transformer: {
    // Modules share the helpers that this version has. Of an unknown one, many would carry their own.
    enableBabelRuntime: version,
    // On phones a module also loads its default imports when it first uses them. The browser's toolkit rules that out.
    // A newer bundler may do without either setting.
    getTransformOptions: async (_entries, { platform }) => ({
      transform: { experimentalImportSupport: platform !== 'web', inlineRequires: true },
    }),
  },
});
