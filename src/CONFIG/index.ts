import {pageOrigin, readFlag, readOptionalURL, readText, withTrailingSlash} from './read';

// Expo writes each `process.env.EXPO_PUBLIC_*` into the bundle as text, and finds it only when the name is spelt out.

/** Where the local server listens when the app does not come from it, as on a phone. */
const LOCAL_SERVER_PORT = '8080';
const LOCAL_SERVER_URL = `http://localhost:${LOCAL_SERVER_PORT}/`;

/** In a browser the server that sent the page also answers the API, unless the build says otherwise. */
const siteURL = withTrailingSlash(readText(process.env.EXPO_PUBLIC_LEDGERRA_URL, readText(process.env.EXPO_PUBLIC_API_ROOT, pageOrigin() ?? LOCAL_SERVER_URL)));
const apiRoot = withTrailingSlash(readText(process.env.EXPO_PUBLIC_API_ROOT, siteURL));
const secureSiteURL = withTrailingSlash(readText(process.env.EXPO_PUBLIC_SECURE_LEDGERRA_URL, siteURL));
/** The app's own pages. */
const newSiteURL = withTrailingSlash(readText(process.env.EXPO_PUBLIC_NEW_LEDGERRA_URL, pageOrigin() ?? siteURL));
const stagingAPIRoot = withTrailingSlash(readText(process.env.EXPO_PUBLIC_STAGING_API_ROOT, apiRoot));

const environment = readText(process.env.EXPO_PUBLIC_ENVIRONMENT, 'development');
const realTimeHost = new URL(readText(process.env.EXPO_PUBLIC_PUSHER_URL, apiRoot));
const isRealTimeHostSecure = realTimeHost.protocol === 'https:' || realTimeHost.protocol === 'wss:';

/** Settings of the build. The address of every site and API in it ends with "/". */
export const CONFIG = {
    /** The name under which the platform starts the root component. */
    APP_NAME: 'main',
    ENVIRONMENT: environment,
    IS_IN_PRODUCTION: environment === 'production',
    IS_IN_STAGING: environment === 'staging',
    /** True when the app runs inside the classic app, which then hands it the session. */
    IS_HYBRID_APP: readFlag(process.env.EXPO_PUBLIC_IS_HYBRID_APP, false),
    /** Number of the pull request that an ad hoc build was made for. */
    PULL_REQUEST_NUMBER: readText(process.env.EXPO_PUBLIC_PULL_REQUEST_NUMBER, ''),
    DEV_PORT: readText(process.env.EXPO_PUBLIC_DEV_PORT, new URL(newSiteURL).port || LOCAL_SERVER_PORT),
    /** The classic site runs on the developer's own machine: no staging server and no reachability test. */
    IS_USING_LOCAL_WEB: readFlag(process.env.EXPO_PUBLIC_USE_LOCAL_WEB, false),
    /** Requests go through the development server's proxy, which adds the cross-origin headers. */
    IS_USING_WEB_PROXY: readFlag(process.env.EXPO_PUBLIC_USE_WEB_PROXY, false),
    USE_REDUX_DEVTOOLS: readFlag(process.env.EXPO_PUBLIC_USE_REDUX_DEVTOOLS, true),

    LEDGERRA: {
        LEDGERRA_URL: siteURL,
        SECURE_LEDGERRA_URL: secureSiteURL,
        NEW_LEDGERRA_URL: newSiteURL,
        DEFAULT_API_ROOT: apiRoot,
        DEFAULT_SECURE_API_ROOT: withTrailingSlash(readText(process.env.EXPO_PUBLIC_SECURE_API_ROOT, apiRoot)),
        STAGING_API_ROOT: stagingAPIRoot,
        STAGING_SECURE_API_ROOT: withTrailingSlash(readText(process.env.EXPO_PUBLIC_STAGING_SECURE_API_ROOT, stagingAPIRoot)),
        SAML_URL: `${siteURL}authentication/saml/login`,
        /** Names this app among the clients of the API. */
        LEDGERRA_CASH_REFERER: 'ledgerra-app',
        // Paths of the classic site that need no sign-in token.
        DOVETTA_URL_PATHNAME: 'dovetta/',
        DEVPORTAL_URL_PATHNAME: 'developers/',
        // Under these names a device signs itself in again. The passwords belong to the build and never to the source.
        PARTNER_NAME: readText(process.env.EXPO_PUBLIC_PARTNER_NAME, 'ledgerra.app'),
        PARTNER_PASSWORD: readText(process.env.EXPO_PUBLIC_PARTNER_PASSWORD, ''),
        LEGACY_PARTNER_NAME: readText(process.env.EXPO_PUBLIC_LEGACY_PARTNER_NAME, 'classic'),
        LEGACY_PARTNER_PASSWORD: readText(process.env.EXPO_PUBLIC_LEGACY_PARTNER_PASSWORD, ''),
    },

    /** The real-time channel. Its key names the app and is no secret: the server signs each private channel. */
    PUSHER: {
        APP_KEY: readText(process.env.EXPO_PUBLIC_PUSHER_APP_KEY, 'ledgerra-local'),
        CLUSTER: readText(process.env.EXPO_PUBLIC_PUSHER_CLUSTER, 'local'),
        /** Keeps the channels of several developers on one service apart. */
        SUFFIX: readText(process.env.EXPO_PUBLIC_PUSHER_SUFFIX, ''),
        HOST: realTimeHost.hostname,
        PORT: Number(realTimeHost.port) || (isRealTimeHostSecure ? 443 : 80),
        IS_SECURE: isRealTimeHostSecure,
    },

    /** Storage on a phone that the app shares with its extensions. */
    APP_GROUP: {
        STANDALONE: readText(process.env.EXPO_PUBLIC_APP_GROUP, 'group.com.ledgerra.app'),
        HYBRID: readText(process.env.EXPO_PUBLIC_HYBRID_APP_GROUP, 'group.com.ledgerra.classic'),
    },

    /** Brings notifications to phones. Without an address there are none. */
    PUSH_SERVICE: {
        URL: readOptionalURL(process.env.EXPO_PUBLIC_PUSH_SERVICE_URL),
        APP_KEY: readText(process.env.EXPO_PUBLIC_PUSH_SERVICE_APP_KEY, ''),
    },

    /** A style that names the tiles of maps, with "{token}" where it wants the server's token. Without one the app draws maps by itself. */
    MAP_STYLE_URL: readText(process.env.EXPO_PUBLIC_MAP_STYLE_URL, ''),
    /** Answers `autocomplete/json` and `details/json` as Google Places does, and is sent `GOOGLE_GEOLOCATION_API_KEY`. */
    PLACES_URL: withTrailingSlash(readText(process.env.EXPO_PUBLIC_PLACES_URL, `${apiRoot}places/`)),

    // Pages on which people sign in to their bank, on which their papers are looked at, and on which they confirm a card. Each is handed its token behind "#" and posts what
    // happens. What needs one can't be chosen while its address is empty.
    BANK_LINKING_URL: readText(process.env.EXPO_PUBLIC_BANK_LINKING_URL, environment === 'development' ? `${apiRoot}dev/bankLinking` : ''),
    IDENTITY_CHECK_URL: readText(process.env.EXPO_PUBLIC_IDENTITY_CHECK_URL, environment === 'development' ? `${apiRoot}dev/identityCheck` : ''),
    /** Takes the place of the travel site's own addresses. */
    TRAVEL_SITE_URL: readText(process.env.EXPO_PUBLIC_TRAVEL_SITE_URL, environment === 'development' ? `${apiRoot}dev/travel/` : ''),
    /** Takes the place of the service that shows tours of the app. Without "/" at the end. */
    TOUR_SITE_URL: readText(process.env.EXPO_PUBLIC_TOUR_SITE_URL, environment === 'development' ? `${apiRoot}dev/tour` : ''),
    /** Takes the place of the service on which calls with specialists are booked. */
    CALLS_SITE_URL: readText(process.env.EXPO_PUBLIC_CALLS_SITE_URL, environment === 'development' ? `${apiRoot}dev/calls/` : ''),
    CARD_CONFIRMATION_URL: readText(process.env.EXPO_PUBLIC_CARD_CONFIRMATION_URL, environment === 'development' ? `${apiRoot}dev/cardConfirmation` : ''),
    /** Where people sign the form with which a bank lets an account be debited. It is told the country. Without an address the form comes from the bank. */
    SIGNATURE_URL: readText(process.env.EXPO_PUBLIC_SIGNATURE_URL, environment === 'development' ? `${apiRoot}dev/signature` : ''),
    /** Without the phone's own wallet, one that only remembers takes its place. */
    HAS_WALLET_STAND_IN: environment === 'development',

    // Without a key these services stay quiet.
    SENTRY_DSN: readText(process.env.EXPO_PUBLIC_SENTRY_DSN, ''),
    SEND_CRASH_REPORTS: readFlag(process.env.EXPO_PUBLIC_SEND_CRASH_REPORTS, false),
    /** A build whose speed is looked at collects measures from its start. */
    CAPTURE_METRICS: readFlag(process.env.EXPO_PUBLIC_CAPTURE_METRICS, false),
    FULLSTORY_ORG_ID: readText(process.env.EXPO_PUBLIC_FULLSTORY_ORG_ID, ''),
    GTM_CONTAINER_ID: readText(process.env.EXPO_PUBLIC_GTM_CONTAINER_ID, ''),
    GOOGLE_GEOLOCATION_API_KEY: readText(process.env.EXPO_PUBLIC_GOOGLE_GEOLOCATION_API_KEY, ''),
    APPLE_SIGN_IN: {
        SERVICE_ID: readText(process.env.EXPO_PUBLIC_APPLE_SERVICE_ID, ''),
        REDIRECT_URI: readText(process.env.EXPO_PUBLIC_APPLE_REDIRECT_URI, `${newSiteURL}appleauth`),
    },
    GOOGLE_SIGN_IN: {
        WEB_CLIENT_ID: readText(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID, ''),
        IOS_CLIENT_ID: readText(process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID, ''),
        ANDROID_CLIENT_ID: readText(process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID, ''),
        HYBRID_APP: {
            WEB_CLIENT_ID: {
                ANDROID: readText(process.env.EXPO_PUBLIC_GOOGLE_HYBRID_ANDROID_WEB_CLIENT_ID, ''),
                IOS: readText(process.env.EXPO_PUBLIC_GOOGLE_HYBRID_IOS_WEB_CLIENT_ID, ''),
            },
            IOS_CLIENT_ID: readText(process.env.EXPO_PUBLIC_GOOGLE_HYBRID_IOS_CLIENT_ID, ''),
        },
    },
} as const;
