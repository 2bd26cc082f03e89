/** Replaces `import()` by `require()`, because Jest runs CommonJS, which does not support it. */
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
    // The browser build adds the worklets plugin itself, not by the preset, to leave out the copies of the
    // source code that only the animation thread of a phone reads.
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    plugins: platform === 'web' ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    env: { test: { plugins: [importByRequire] } },
  };
};
