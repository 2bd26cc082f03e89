/** Jest runs everything as CommonJS, which knows no `import()`. */
const importByRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      const { callee, arguments: args } = path.node;
      if (callee.type !== 'Import') return;
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${args[0]}))`);
    },
  },
});

module.exports = (api) => {
  const platform = api.caller((caller) => caller?.platform);
  return {
    // The preset adds the same plugin; in the browser it must leave out the copies of the source
    // that only the phone's animation thread reads.
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    plugins: platform === 'web' ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    env: { test: { plugins: [importByRequire] } },
  };
};
