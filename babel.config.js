module.exports = (api) => {
  // Jest runs CommonJS, where screens that load later need another form of `import()`.
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
