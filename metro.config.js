const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Other programs of the same source: the gallery of controls, and the app that the start is measured against.
const ENTRIES = {gallery: 'gallery/index.tsx', bareApp: 'bench/start/bareApp.tsx'};
const entry = ENTRIES[process.env.LEDGERRA_ENTRY];
if (entry) {
    const filePath = path.join(__dirname, entry);
    const resolveAsUsual = config.resolver.resolveRequest;
    config.resolver.resolveRequest = (context, moduleName, platform) => {
        if (moduleName === '@/setup' && context.originModulePath === path.join(__dirname, 'index.ts')) {
            return {type: 'sourceFile', filePath};
        }
        return (resolveAsUsual ?? context.resolveRequest)(context, moduleName, platform);
    };
}

// What is built or measured here is never a source of the app.
const notSource = ['bench/node_modules', 'dist', '.cache', '.data', 'test-results'];
const escapeForPattern = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
config.resolver.blockList = notSource.map((folder) => new RegExp(`^${escapeForPattern(path.join(__dirname, folder))}[\\\\/].*`));

module.exports = config;
