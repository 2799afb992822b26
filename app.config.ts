import type {ExpoConfig} from 'expo/config';

/** What the phone builds and the browser build are made from. The native projects are generated from this, never kept. */
const config: ExpoConfig = {
    name: 'Ledgerra',
    slug: 'ledgerra',
    version: '1.0.0',
    scheme: 'ledgerra',
    orientation: 'default',
    userInterfaceStyle: 'automatic',
    platforms: ['ios', 'android', 'web'],
    icon: './assets/app/icon.png',
    ios: {bundleIdentifier: 'com.ledgerra.app', supportsTablet: true, usesAppleSignIn: true},
    android: {package: 'com.ledgerra.app', adaptiveIcon: {foregroundImage: './assets/app/icon-foreground.png', backgroundColor: '#03D47C'}},
    web: {bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png', name: 'Ledgerra', themeColor: '#061B09', lang: 'en'},
    plugins: ['expo-sqlite', 'expo-secure-store', 'expo-localization', 'expo-background-task'],
    experiments: {reactCompiler: true},
};

export default config;
