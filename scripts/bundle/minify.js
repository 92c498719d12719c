const minify = require("metro-minify-terser");

const SIGNS = "etnraosilucdfphmgvybxwkjqzETNRAOSILUCDFPHMGVYBXWKJQZ$_";

/** This generator gives Terser the same short names in every module, which helps gzip. */
const names = {
  get(number) {
    let name = "";
    for (let rest = number + 1; rest > 0; rest = Math.floor((rest - 1) / SIGNS.length)) {
      name += SIGNS[(rest - 1) % SIGNS.length];
    }
    return name;
  },
};

module.exports = (options) =>
  minify({
    ...options,
    config: { ...options.config, mangle: { ...options.config.mangle, nth_identifier: names } },
  });
