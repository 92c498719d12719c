module.exports = (api) => {
  api.cache(true);
  // React Compiler silently leaves out what it can't compile, unless it is told to fail.
  return {
    presets: [["babel-preset-expo", { "react-compiler": { panicThreshold: "all_errors" } }]],
  };
};
