const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Other programs of the same source: the gallery of controls, and the app that the start is measured against.
const ENTRIES = {gallery: 'gallery/index.tsx', bareApp: 'bench/start/bareApp.tsx'};
const entry = ENTRIES[process.env.LEDGERRA_ENTRY];
// Compiled components ask for their memory here. The app's own form of it forgets old texts when the language changes.
const compilerRuntime = path.join(__dirname, 'src/platform/compilerRuntime/index.ts');

const resolveAsUsual = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, moduleName, platform) => {
    if (entry && moduleName === '@/setup' && context.originModulePath === path.join(__dirname, 'index.ts')) {
        return {type: 'sourceFile', filePath: path.join(__dirname, entry)};
    }
    if (moduleName === 'react/compiler-runtime' && context.originModulePath !== compilerRuntime) {
        return {type: 'sourceFile', filePath: compilerRuntime};
    }
    return (resolveAsUsual ?? context.resolveRequest)(context, moduleName, platform);
};

// What is built or measured here is never a source of the app.
const notSource = ['bench/node_modules', 'dist', '.cache', '.data', 'test-results'];
const escapeForPattern = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
config.resolver.blockList = notSource.map((folder) => new RegExp(`^${escapeForPattern(path.join(__dirname, folder))}[\\\\/].*`));

// In the browser a module of a library is run when it is first used. The start then runs only what it needs.
// The app's own modules follow the store from the moment they are loaded, so they all run at the start, and what they import with them.
// Only src/platform asks for its libraries as late as a library does: a large one belongs behind a folder there.
const getOptionsAsUsual = config.transformer.getTransformOptions;
const isLazy = (file) => file.includes(`${path.sep}node_modules${path.sep}`) || file.startsWith(path.join(__dirname, 'src/platform', path.sep));
const ownModules = new Proxy({}, {has: (_target, file) => !isLazy(String(file))});
config.transformer.getTransformOptions = async (entryPoints, options, getDependencies) => {
    const usual = await getOptionsAsUsual?.(entryPoints, options, getDependencies);
    const inlineRequires = options.platform === 'web' && !options.dev ? {blockList: ownModules} : false;
    return {...usual, transform: {...usual?.transform, inlineRequires}};
};

module.exports = config;
