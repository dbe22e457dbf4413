const path = require('node:path');

/** A packaged picture is a number in tests too, registered under its name as the bundler does it. */
module.exports = {
  process(_source, file) {
    const { name, ext, dir } = path.parse(file);
    const asset = {
      name,
      type: ext.slice(1),
      httpServerLocation: `/assets/${path.basename(path.dirname(dir))}`,
      width: 1,
      height: 1,
      scales: [1],
      hash: name,
    };
    return {
      code: `module.exports = require('@react-native/assets-registry/registry').registerAsset(${JSON.stringify(asset)});`,
    };
  },
  getCacheKey: (_source, file) => file,
};
