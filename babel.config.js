const { mappings } = require('react-native-paper/lib/mappings.json');

// The bundler takes in whole libraries; these plugins make an import name the one file that it needs.
// The component kit's own plugin overlooks its themes.
mappings.MD2LightTheme = { path: 'lib/module/styles/themes', name: 'MD2LightTheme' };

const splitDateImports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      if (source.value !== 'date-fns') return;
      const declarations = specifiers.map((specifier) =>
        types.importDeclaration([specifier], types.stringLiteral(`date-fns/${specifier.imported.name}`)),
      );
      path.replaceWithMultiple(declarations);
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      production: { plugins: ['react-native-paper/babel', splitDateImports] },
      // The bundler splits the app at these imports; Jest can't run them.
      test: { plugins: ['@babel/plugin-transform-dynamic-import'] },
    },
  };
};
