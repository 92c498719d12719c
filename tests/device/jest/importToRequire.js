// Metro turns import() into a require from the one device bundle, where Jest would want ES modules.
// `loadModule` is in native/engine.ts.
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path, { filename }) {
      if (path.node.callee.type !== "Import" || filename.startsWith(__dirname)) return;
      path.replaceWith(
        template.expression.ast`globalThis.loadModule(() => require(${path.node.arguments[0]}))`,
      );
    },
  },
});
