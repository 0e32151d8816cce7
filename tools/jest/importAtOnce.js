/** Babel: `import()` as a promise of `require()`, the only form in which Jest can follow it. */
module.exports = ({ template }) => {
  const required = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type !== 'Import') return;
        path.replaceWith(required({ FILE: path.node.arguments[0] }));
      },
    },
  };
};
