module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app at these imports; Jest can't run them.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
