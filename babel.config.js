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

/**
 * The minifier writes every character beyond ASCII as an escape, except in tagged templates. One such character makes a browser hold the whole
 * script with two bytes for each, and the start takes a sixth longer. Our `html` tag never reads the raw text, so nothing changes for it.
 */
const escapeHtmlTemplates = () => ({
    visitor: {
        TaggedTemplateExpression({node}) {
            if (node.tag.name === 'html') {
                for (const {value} of node.quasi.quasis) {
                    value.raw = value.raw.replace(/[\u0080-\uffff]/g, (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`);
                }
            }
        },
    },
});

/** `import {format} from 'date-fns'` would bring all of its 250 functions into the first script. Each has a file of its own. */
const importDateFunctionsSingly = ({types}) => ({
    visitor: {
        ImportDeclaration(path) {
            if (path.node.source.value === 'date-fns' && path.node.importKind !== 'type') {
                const values = path.node.specifiers.filter(({importKind}) => importKind !== 'type');
                path.replaceWithMultiple(values.map((value) => types.importDeclaration([value], types.stringLiteral(`date-fns/${value.imported.name}`))));
                path.scope.crawl();
            }
        },
    },
});

/**
 * The preset adds the plugin for animations without options. That keeps the source of each animated function as text, for the second script
 * engine of the phones. A browser has none, and the texts would be a twentieth of its first script.
 */
const BROWSER_PRESETS = [
    {plugins: [['react-native-worklets/plugin', {omitNativeOnlyData: true}]]},
    ['babel-preset-expo', {worklets: false, reanimated: false}],
];

module.exports = (api) => {
    if (api.env('test')) {
        return {presets: ['babel-preset-expo'], plugins: [importByRequire]};
    }
    const isForBrowser = api.caller((caller) => caller?.platform === 'web');
    return {presets: isForBrowser ? BROWSER_PRESETS : ['babel-preset-expo'], plugins: [escapeHtmlTemplates, importDateFunctionsSingly]};
};
