/** Jest runs CommonJS, where `import()` is not available: it becomes a promise of `require()`. */
const dynamicImportAsRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== "Import") return;
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`);
    },
  },
});

module.exports = (api) => ({
  presets: ["babel-preset-expo"],
  plugins: api.env("test") ? [dynamicImportAsRequire] : [],
});
