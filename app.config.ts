import {copyFileSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import type {ExpoConfig} from 'expo/config';
import {type ConfigPlugin, withAppDelegate, withFinalizedMod, withXcodeProject} from 'expo/config-plugins';
import permissionReasons from './assets/app/permissionReasons.json';
import {version} from './package.json';
import type {Locale} from './src/types';

/** The stores take each build once, so the number has to grow with every one that is sent to them. */
const BUILD_NUMBER = process.env.BUILD_NUMBER || '1';

const environment = process.env.EXPO_PUBLIC_ENVIRONMENT || 'development';
const isForPeople = environment === 'production' || environment === 'staging';

/** Links to this site open in the app. The site has to name the app in return, under `/.well-known`. */
const SITE = new URL(process.env.EXPO_PUBLIC_NEW_LEDGERRA_URL || 'https://app.ledgerra.com').hostname;

/** Google's sign-in page leads back to it. On iOS the toolkit makes it a scheme by itself. */
const APP_ID = 'com.ledgerra.app';
const FURTHER_SCHEME = 'new-ledgerra';

/** iOS shows them when it asks. Every language has all of them, or this doesn't compile. */
const PERMISSION_REASONS: Record<Locale, typeof permissionReasons.en> = permissionReasons;
const REASONS = PERMISSION_REASONS.en;

const FOR_THE_APP = ['NSPrivacyCollectedDataTypePurposeAppFunctionality'];
const FOR_MENDING_IT = [...FOR_THE_APP, 'NSPrivacyCollectedDataTypePurposeAnalytics'];

/** What reaches the servers of the app or of its tracing service, all of it under the account's name. The app store's page has to say the same. */
const COLLECTED_DATA = {
    ...{Name: FOR_THE_APP, EmailAddress: FOR_THE_APP, PhoneNumber: FOR_THE_APP, PhysicalAddress: FOR_THE_APP},
    // The address book stays on the phone, but for those whom somebody picks from it.
    Contacts: FOR_THE_APP,
    // Cards and accounts, what was spent, and what a connected card has bought
    ...{PaymentInfo: FOR_THE_APP, OtherFinancialInfo: FOR_THE_APP, PurchaseHistory: FOR_THE_APP},
    // Where a receipt was scanned
    PreciseLocation: FOR_THE_APP,
    // Chats, among them those with the assistant and the guides
    ...{EmailsOrTextMessages: FOR_THE_APP, CustomerSupport: FOR_THE_APP, PhotosorVideos: FOR_THE_APP, OtherUserContent: FOR_THE_APP},
    // Where a bank has to know whom it pays: the date of birth and the like, and the face, which a service compares with the papers
    ...{OtherDataTypes: FOR_THE_APP, SensitiveInfo: FOR_THE_APP},
    ...{UserID: FOR_MENDING_IT, DeviceID: FOR_THE_APP},
    ...{ProductInteraction: FOR_MENDING_IT, CrashData: FOR_MENDING_IT, PerformanceData: FOR_MENDING_IT, OtherDiagnosticData: FOR_MENDING_IT},
};

/** Libraries ask for these, and the app has no use for them. Whoever builds something that has one takes it off the list. */
const UNUSED_PERMISSIONS = [
    ...['ACCESS_WIFI_STATE', 'ACTIVITY_RECOGNITION', 'DOWNLOAD_WITHOUT_NOTIFICATION', 'READ_EXTERNAL_STORAGE', 'READ_MEDIA_VISUAL_USER_SELECTED'],
    ...['RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW', 'WRITE_CONTACTS'],
];

/** For these Android offers the app in its share sheet. The app itself checks against `CONST.SHARE_FILE_MIMETYPE`. */
const SHARED_TYPES = [
    ...['jpg', 'jpeg', 'gif', 'png', 'webp', 'heic', 'heif'].map((name) => `image/${name}`),
    ...['pdf', 'msword', 'rtf', 'zip'].map((name) => `application/${name}`),
    ...['wordprocessingml.document', 'spreadsheetml.sheet'].map((name) => `application/vnd.openxmlformats-officedocument.${name}`),
    ...['text/plain', 'text/html', 'text/xml', 'text/csv', 'audio/mpeg', 'audio/aac', 'video/mp4', 'video/quicktime'],
];

/** What the phone builds and the browser build are made from. The native projects are generated from this, never kept. */
const config: ExpoConfig = {
    name: 'Ledgerra',
    slug: 'ledgerra',
    version,
    // Shares and the sign-in pages of other services lead back to it. One name only: the plugin for shares writes a list into the native files as it is.
    scheme: 'ledgerra',
    orientation: 'default',
    userInterfaceStyle: 'automatic',
    platforms: ['ios', 'android', 'web'],
    icon: './assets/app/icon.png',
    locales: Object.fromEntries(Object.entries(PERMISSION_REASONS).map(([locale, ios]) => [new Intl.Locale(locale).toString(), {ios}])),
    ios: {
        bundleIdentifier: APP_ID,
        scheme: FURTHER_SCHEME,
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
        // The libraries add their reasons for what they read. The one for shares has none of its own, and reads settings that the app has in common with its extension.
        privacyManifests: {
            NSPrivacyTracking: false,
            NSPrivacyCollectedDataTypes: Object.entries(COLLECTED_DATA).map(([type, purposes]) => ({
                NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
                NSPrivacyCollectedDataTypeLinked: true,
                NSPrivacyCollectedDataTypeTracking: false,
                NSPrivacyCollectedDataTypePurposes: purposes,
            })),
            NSPrivacyAccessedAPITypes: [
                {NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults', NSPrivacyAccessedAPITypeReasons: ['CA92.1', '1C8F.1']},
            ],
        },
    },
    android: {
        package: APP_ID,
        scheme: [FURTHER_SCHEME, APP_ID],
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
        ['expo-contacts', {contactsPermission: REASONS.NSContactsUsageDescription}],
        // Apple wants a reason for all that a library could ask for, whether the app does or not.
        [
            'expo-image-picker',
            {
                photosPermission: REASONS.NSPhotoLibraryUsageDescription,
                cameraPermission: REASONS.NSCameraUsageDescription,
                microphonePermission: REASONS.NSMicrophoneUsageDescription,
            },
        ],
        [
            'expo-camera',
            {
                cameraPermission: REASONS.NSCameraUsageDescription,
                microphonePermission: REASONS.NSMicrophoneUsageDescription,
                recordAudioAndroid: false,
                barcodeScannerEnabled: false,
            },
        ],
        ['expo-audio', {microphonePermission: REASONS.NSMicrophoneUsageDescription, recordAudioAndroid: false, enableBackgroundPlayback: false}],
        [
            'expo-media-library',
            {
                photosPermission: REASONS.NSPhotoLibraryUsageDescription,
                savePhotosPermission: REASONS.NSPhotoLibraryAddUsageDescription,
                granularPermissions: [],
            },
        ],
        [
            'expo-location',
            {
                locationWhenInUsePermission: REASONS.NSLocationWhenInUseUsageDescription,
                locationAlwaysAndWhenInUsePermission: false,
                locationAlwaysPermission: false,
                locationFullAccuracyPermission: false,
                motionUsagePermission: false,
            },
        ],
        '@maplibre/maplibre-react-native',
        'expo-video',
        // One item at a time, so that the system doesn't offer the app for several.
        [
            'expo-sharing',
            {
                android: {enabled: true, singleShareMimeTypes: SHARED_TYPES},
                ios: {
                    enabled: true,
                    appGroupId: 'group.com.ledgerra.app',
                    activationRule: {
                        supportsText: true,
                        supportsWebUrlWithMaxCount: 1,
                        supportsImageWithMaxCount: 1,
                        supportsMovieWithMaxCount: 1,
                        supportsFileWithMaxCount: 1,
                    },
                },
            },
        ],
        // Crash reports name the lines of the source only when a build has sent its source maps. Without a token it sends none, and works all the same.
        [
            '@sentry/react-native',
            {organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT, disableAutoUpload: !process.env.SENTRY_AUTH_TOKEN},
        ],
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

const SHARE_EXTENSION = 'expo-sharing-extension';
const PRIVACY_MANIFEST = 'PrivacyInfo.xcprivacy';
const SHARE_EXTENSION_NAME = /(<key>CFBundleDisplayName<\/key>\s*<string>)\$\(PRODUCT_NAME\)/;

/** What people see in the share sheet of iOS. The plugin for shares would show the name of its own target there. */
const withNamedShareExtension: ConfigPlugin = (base) =>
    withFinalizedMod(base, [
        'ios',
        (project) => {
            const path = join(project.modRequest.platformProjectRoot, SHARE_EXTENSION, 'Info.plist');
            const contents = readFileSync(path, 'utf8');
            if (!SHARE_EXTENSION_NAME.test(contents)) {
                throw new Error("The name of the iOS share extension was not found. Mend 'withNamedShareExtension' in app.config.ts.");
            }
            writeFileSync(path, contents.replace(SHARE_EXTENSION_NAME, `$1${config.name}`));
            return project;
        },
    ]);

/**
 * Apple refuses an extension that doesn't say why it reads settings and the age of files. The manifests of libraries reach only the app itself.
 * The file is entered by hand, because the toolkit's own function puts whatever it gets among the app's resources.
 */
const withPrivacyOfShareExtension: ConfigPlugin = (base) =>
    withXcodeProject(base, (project) => {
        const {modResults: xcode, modRequest} = project;
        const {PBXNativeTarget, PBXResourcesBuildPhase} = xcode.hash.project.objects;
        const phases: ReadonlyArray<{value: string}> = PBXNativeTarget[xcode.findTargetKey(SHARE_EXTENSION) ?? '']?.buildPhases ?? [];
        const resources = phases.map(({value}) => PBXResourcesBuildPhase[value]).find(Boolean);
        const group = xcode.findPBXGroupKey({path: SHARE_EXTENSION});
        if (!resources || !group) {
            throw new Error('The iOS share extension was not found, and Apple refuses it without its privacy manifest. Mend app.config.ts.');
        }
        copyFileSync(
            join(modRequest.projectRoot, 'assets/app/shareExtensionPrivacy.xcprivacy'),
            join(modRequest.platformProjectRoot, SHARE_EXTENSION, PRIVACY_MANIFEST),
        );
        const file = xcode.addFile(PRIVACY_MANIFEST, group, {lastKnownFileType: 'text.xml'});
        if (file) {
            file.uuid = xcode.generateUuid();
            xcode.addToPbxBuildFileSection(file);
            resources.files.push({value: file.uuid, comment: `${PRIVACY_MANIFEST} in Resources`});
        }
        return project;
    });

export default withPrivacyOfShareExtension(withNamedShareExtension(withoutBackups(config)));
