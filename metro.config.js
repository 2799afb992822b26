const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The gallery of controls is built from the same source with another first module (npm run gallery).
if (process.env.LEDGERRA_ENTRY === 'gallery') {
    const gallery = path.join(__dirname, 'gallery', 'index.tsx');
    const resolveAsUsual = config.resolver.resolveRequest;
    config.resolver.resolveRequest = (context, moduleName, platform) => {
        if (moduleName === '@/setup' && context.originModulePath === path.join(__dirname, 'index.ts')) {
            return {type: 'sourceFile', filePath: gallery};
        }
        return (resolveAsUsual ?? context.resolveRequest)(context, moduleName, platform);
    };
}

// What is built or measured here is never a source of the app.
const notSource = ['bench/node_modules', 'dist', '.cache', '.data', 'test-results'];
const escapeForPattern = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
config.resolver.blockList = notSource.map((folder) => new RegExp(`^${escapeForPattern(path.join(__dirname, folder))}[\\\\/].*`));

module.exports = config;
