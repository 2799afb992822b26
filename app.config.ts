import type {ExpoConfig} from 'expo/config';
import {type ConfigPlugin, withAppDelegate} from 'expo/config-plugins';
import {version} from './package.json';

/** The stores take each build once, so the number has to grow with every one that is sent to them. */
const BUILD_NUMBER = process.env.BUILD_NUMBER || '1';

const environment = process.env.EXPO_PUBLIC_ENVIRONMENT || 'development';
const isForPeople = environment === 'production' || environment === 'staging';

/** Links to this site open in the app. The site has to name the app in return, under `/.well-known`. */
const SITE = new URL(process.env.EXPO_PUBLIC_NEW_LEDGERRA_URL || 'https://app.ledgerra.com').hostname;

/** Libraries ask for these, and the app has no use for them. Whoever builds something that has one takes it off the list. */
const UNUSED_PERMISSIONS = ['ACTIVITY_RECOGNITION', 'READ_EXTERNAL_STORAGE', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW', 'WRITE_CONTACTS'];

/** What the phone builds and the browser build are made from. The native projects are generated from this, never kept. */
const config: ExpoConfig = {
    name: 'Ledgerra',
    slug: 'ledgerra',
    version,
    // The first one is also where sign-in pages of other services lead back to, the last one where Google's does.
    scheme: ['ledgerra', 'new-ledgerra', 'com.ledgerra.app'],
    orientation: 'default',
    userInterfaceStyle: 'automatic',
    platforms: ['ios', 'android', 'web'],
    icon: './assets/app/icon.png',
    ios: {
        bundleIdentifier: 'com.ledgerra.app',
        buildNumber: BUILD_NUMBER,
        supportsTablet: true,
        usesAppleSignIn: true,
        associatedDomains: [`applinks:${SITE}`, `webcredentials:${SITE}`],
        // Only the system's own encryption is used.
        config: {usesNonExemptEncryption: false},
        infoPlist: {
            // Without encryption only the local server is spoken to, and only while developing.
            NSAppTransportSecurity: {NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: !isForPeople},
        },
    },
    android: {
        package: 'com.ledgerra.app',
        versionCode: Number(BUILD_NUMBER),
        adaptiveIcon: {foregroundImage: './assets/app/icon-foreground.png', backgroundColor: '#03D47C'},
        // The server has everything, and the key to the secrets stays on the device.
        allowBackup: false,
        // Without the file that Firebase gives for the app, Android hands out no token for push notifications.
        googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
        permissions: ['READ_CONTACTS'],
        blockedPermissions: UNUSED_PERMISSIONS.map((name) => `android.permission.${name}`),
        intentFilters: [
            {
                action: 'VIEW',
                autoVerify: true,
                data: [{scheme: 'https', host: SITE}],
                category: ['BROWSABLE', 'DEFAULT'],
            },
        ],
    },
    web: {bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png', name: 'Ledgerra', themeColor: '#061B09', lang: 'en'},
    plugins: [
        'expo-sqlite',
        'expo-background-task',
        'expo-apple-authentication',
        ['expo-secure-store', {faceIDPermission: false}],
        ['expo-localization', {supportsRTL: false}],
        [
            'expo-notifications',
            {
                icon: './assets/app/notification-icon.png',
                color: '#03D47C',
                defaultChannel: 'default',
                mode: isForPeople ? 'production' : 'development',
                enableBackgroundRemoteNotifications: true,
            },
        ],
        ['expo-splash-screen', {image: './assets/app/icon-foreground.png', imageWidth: 200, backgroundColor: '#03D47C'}],
        ['expo-contacts', {contactsPermission: 'Ledgerra shows your contacts, so that you can pick the people to chat or share an expense with.'}],
        // Apple wants a reason for all that a library could ask for, whether the app does or not.
        [
            'expo-image-picker',
            {
                photosPermission: 'Ledgerra sends the pictures that you choose, such as receipts.',
                cameraPermission: 'Ledgerra sends the pictures that you take, such as receipts.',
                microphonePermission: 'Ledgerra records sound only while you take a video.',
            },
        ],
        [
            'expo-audio',
            {microphonePermission: 'Ledgerra records sound only while you take a video.', recordAudioAndroid: false, enableBackgroundPlayback: false},
        ],
        [
            'expo-media-library',
            {
                photosPermission: 'Ledgerra sends the pictures that you choose, such as receipts.',
                savePhotosPermission: 'Ledgerra saves the pictures and videos that you download.',
                granularPermissions: [],
            },
        ],
        [
            'expo-location',
            {
                locationWhenInUsePermission: 'Ledgerra uses your location for the stops of a trip and the currency of a receipt.',
                locationAlwaysAndWhenInUsePermission: false,
                locationAlwaysPermission: false,
            },
        ],
        '@maplibre/maplibre-react-native',
        ['expo-sensors', {motionPermission: 'Ledgerra notices when you shake your phone.'}],
    ],
    // Otherwise whatever two late pages share goes into a script that every start loads.
    experiments: {reactCompiler: true, chunking: {mode: 'granular'}},
};

const LAUNCH = /didFinishLaunchingWithOptions[^{]*\{\n/;
const KEEP_OUT_OF_BACKUPS = `    var documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
    var notBackedUp = URLResourceValues()
    notBackedUp.isExcludedFromBackup = true
    try? documents.setResourceValues(notBackedUp)

`;

/** As `allowBackup` on Android. iOS has no setting for it: the app marks the folder of its store and its files when it starts. */
const withoutBackups: ConfigPlugin = (base) =>
    withAppDelegate(base, (project) => {
        const {contents} = project.modResults;
        if (!LAUNCH.test(contents)) {
            throw new Error("The start of the iOS app was not found, so its store would go into backups. Mend 'withoutBackups' in app.config.ts.");
        }
        project.modResults.contents = contents.includes(KEEP_OUT_OF_BACKUPS) ? contents : contents.replace(LAUNCH, `$&${KEEP_OUT_OF_BACKUPS}`);
        return project;
    });

export default withoutBackups(config);
