const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');
const {copyMapFiles} = require('./scripts/lib/copyMapFiles.cjs');
const {copyPDFFiles} = require('./scripts/lib/copyPDFFiles.cjs');

// Here, because every kind of build reads this file first.
copyPDFFiles(__dirname);
copyMapFiles(__dirname);

// A mark in the bundle tells which source map belongs to a crash report. Only a build that sends its source maps needs one.
const config = process.env.SENTRY_AUTH_TOKEN
    ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname, {enableSourceContextInDevelopment: false, optionsFile: false})
    : getDefaultConfig(__dirname);

// Other programs of the same source: the gallery of controls, and the app that the start is measured against.
const ENTRIES = {gallery: 'gallery/index.tsx', bareApp: 'bench/start/bareApp.tsx'};
const entry = ENTRIES[process.env.LEDGERRA_ENTRY];
// Compiled components ask for their memory here. The app's own form of it forgets old texts when the language changes.
const compilerRuntime = path.join(__dirname, 'src/platform/compilerRuntime/index.ts');

// The package's index would bring a DOM, a serializer and a second table of entities. The linter lets `src` import nothing else of it.
const htmlParser = path.join(path.dirname(require.resolve('htmlparser2')), 'Parser.js');
const sourceFolder = path.join(__dirname, 'src', path.sep);

// Navigation in a browser asks for its history here, and the app's own form of it asks the library's.
const browserHistory = path.join(__dirname, 'src/platform/browserHistory/index.web.ts');
const libraryHistory = path.join(path.dirname(require.resolve('@react-navigation/native/package.json')), 'lib/module/createMemoryHistory.js');

// A stack in a browser asks here for what its pages are drawn in.
const pageLayers = path.join(__dirname, 'src/platform/pageLayers/index.web.tsx');
const stackViews = path.join(path.dirname(require.resolve('@react-navigation/stack/package.json')), 'lib/module/views', path.sep);

const resolveAsUsual = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, moduleName, platform) => {
    if (entry && moduleName === '@/setup' && context.originModulePath === path.join(__dirname, 'index.ts')) {
        return {type: 'sourceFile', filePath: path.join(__dirname, entry)};
    }
    if (moduleName === 'react/compiler-runtime' && context.originModulePath !== compilerRuntime) {
        return {type: 'sourceFile', filePath: compilerRuntime};
    }
    if (moduleName === 'htmlparser2' && context.originModulePath.startsWith(sourceFolder)) {
        return {type: 'sourceFile', filePath: htmlParser};
    }
    if (moduleName === './createMemoryHistory.js' && path.dirname(context.originModulePath) === path.dirname(libraryHistory)) {
        return {type: 'sourceFile', filePath: browserHistory};
    }
    if (platform === 'web' && moduleName === '../Screens.js' && context.originModulePath.startsWith(stackViews)) {
        return {type: 'sourceFile', filePath: pageLayers};
    }
    if (moduleName === '@react-navigation/native/createMemoryHistory') {
        return {type: 'sourceFile', filePath: libraryHistory};
    }
    // Called only in development, but always imported, with a library for version numbers.
    if (moduleName === 'react-native-reanimated/scripts/validate-worklets-version' && !context.dev) {
        return {type: 'empty'};
    }
    // The package has every function in two forms, and the imports that Babel writes for it would get the other one.
    const asked = moduleName.startsWith('date-fns/') ? {...context, isESMImport: true} : context;
    return (resolveAsUsual ?? context.resolveRequest)(asked, moduleName, platform);
};

// What is built or measured here is never a source of the app.
const notSource = ['bench/node_modules', 'dist', 'public/vendor', '.cache', '.data', 'test-results'];
const escapeForPattern = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
config.resolver.blockList = notSource.map((folder) => new RegExp(`^${escapeForPattern(path.join(__dirname, folder))}[\\\\/].*`));

// A module runs when it is first used, so the start runs only what it needs. That is safe as long as no file works when it is loaded.
const getOptionsAsUsual = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (entryPoints, options, getDependencies) => {
    const usual = await getOptionsAsUsual?.(entryPoints, options, getDependencies);
    return {...usual, transform: {...usual?.transform, inlineRequires: true}};
};

module.exports = config;
