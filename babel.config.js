/** Tests load their modules the old way, which has no `import()`. */
const importByRequire = ({template}) => ({
    visitor: {
        CallExpression(path) {
            if (path.node.callee.type === 'Import') {
                path.replaceWith(template.expression('Promise.resolve().then(() => require(MODULE))')({MODULE: path.node.arguments[0]}));
            }
        },
    },
});

module.exports = (api) => {
    const isTest = api.env('test');
    return {presets: ['babel-preset-expo'], plugins: isTest ? [importByRequire] : []};
};
