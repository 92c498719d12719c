// This Babel plugin turns import() into require(), as Metro does for a device bundle, because Jest
// would need ES modules for import(). The generated code calls `loadModule`, which is defined in
// native/engine.ts.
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
