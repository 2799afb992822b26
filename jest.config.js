// Three kinds of tests. Plain logic (*.test.ts) runs in Node without the toolkit and starts fast.
// Components (*.test.tsx) run on the toolkit's web build. The whole app as a phone loads it (*.phone.tsx) runs on the toolkit's own code.
const ignored = ['/node_modules/', '/dist/', '/android/', '/ios/', '/tests/journeys/'];

const notModules = ['<rootDir>/dist/', '<rootDir>/.cache/', '<rootDir>/bench/node_modules/'];

/** Tests load modules the old way, and the package has a form for that. */
const ICONS = {'^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js'};

/** Tests have the numbering plans at once, as phones do. */
const PHONE_NUMBERS = {'^@/platform/phoneNumbers$': '<rootDir>/src/platform/phoneNumbers/index.ts'};

const logic = {
    displayName: 'logic',
    testEnvironment: '<rootDir>/tests/setup/environments/logic.js',
    resolver: '<rootDir>/tests/setup/resolvers/logic.js',
    testMatch: ['**/*.test.ts'],
    testPathIgnorePatterns: ignored,
    modulePathIgnorePatterns: notModules,
    transform: {'\\.[jt]sx?$': ['babel-jest', {configFile: './babel.config.js', caller: {name: 'metro', platform: 'web', isServer: true}}]},
    transformIgnorePatterns: ['/node_modules/(?!(@react-navigation|date-fns|@date-fns|htmlparser2|entities|dom[^/]*|awesome-phonenumber|idb)/)'],
    moduleNameMapper: {...PHONE_NUMBERS, '^@/(.*)$': '<rootDir>/src/$1'},
    moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'js', 'jsx', 'json', 'node'],
    setupFilesAfterEnv: ['<rootDir>/tests/setup/failOnConsoleError.ts'],
};

const components = {
    displayName: 'components',
    preset: 'jest-expo/web',
    resolver: '<rootDir>/tests/setup/resolvers/components.js',
    testMatch: ['**/*.test.tsx'],
    testPathIgnorePatterns: ignored,
    modulePathIgnorePatterns: notModules,
    transformIgnorePatterns: [
        '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|expo-.*|@expo-google-fonts/.*|@react-navigation/.*|@legendapp/list|@formatjs|fflate|@exodus/bytes|uqr|@sentry/react-native|react-native-svg|lucide-react-native|date-fns|@date-fns|htmlparser2|entities|dom[^/]*|awesome-phonenumber|idb|native-.*))',
    ],
    moduleNameMapper: {
        ...PHONE_NUMBERS,
        '^@/(.*)$': '<rootDir>/src/$1',
        // As the app's own bundler does it in the browser.
        '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
        ...ICONS,
    },
    setupFiles: ['<rootDir>/tests/setup/browserStubs.ts'],
    setupFilesAfterEnv: ['<rootDir>/tests/setup/failOnConsoleError.ts', '<rootDir>/tests/setup/patience.ts'],
};

/** The toolkit's own setting for one system, without what it says to all projects together. */
function getPreset(system) {
    const {passWithNoTests, watchPlugins, ...preset} = require(`jest-expo/${system}/jest-preset`);
    return preset;
}

/** The files that phones get, with stand-ins only for what is written in the phone's own languages. */
function phone(system, testMatch) {
    const preset = getPreset(system);
    return {
        ...preset,
        displayName: system,
        testEnvironment: '<rootDir>/tests/setup/environments/phone.js',
        testMatch,
        testPathIgnorePatterns: ignored,
        modulePathIgnorePatterns: components.modulePathIgnorePatterns,
        transformIgnorePatterns: components.transformIgnorePatterns,
        moduleNameMapper: {...preset.moduleNameMapper, ...ICONS, '/mockNativeComponent$': '<rootDir>/tests/phone/nativeComponent.ts'},
        resolver: '<rootDir>/tests/setup/resolvers/phones.js',
        setupFiles: [
            '<rootDir>/tests/network/serverAddress.ts',
            '<rootDir>/tests/phone/fetchOfNode.ts',
            '<rootDir>/tests/phone/phoneIntl.ts',
            ...preset.setupFiles,
        ],
        setupFilesAfterEnv: ['<rootDir>/tests/phone/phoneGlobals.ts', '<rootDir>/tests/phone/nativeModules.ts', '<rootDir>/tests/setup/failOnConsoleError.ts'],
    };
}

/** Ends a test that hangs. Work that takes a second on a free machine may take twenty on a small and busy one. */
const testTimeout = 60_000;

// Both systems draw with the same files, so the gallery of controls is drawn on one.
module.exports = {
    projects: [
        logic,
        components,
        phone('android', ['**/*.phone.tsx']),
        phone('ios', ['**/app.phone.tsx', '**/messageMenu.phone.tsx', '**/sendFiles.phone.tsx', '**/Localize/formats.test.ts']),
    ],
    testSequencer: '<rootDir>/tests/setup/phonesInTurn.js',
    testTimeout,
    // A worker that has nothing left to do still takes over half a second to give its memory back.
    workerGracefulExitTimeout: 20_000,
    // Each phone test loads the whole app. Eight workers that keep what earlier ones have loaded fill the memory of a large machine.
    workerIdleMemoryLimit: '1.5GB',
};
