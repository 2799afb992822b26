import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {type Environment, getEnvironment} from '@/libs/base/Environment';

/** Where the development proxy takes requests for the staging server. */
const PROXY_PATH = {
    STAGING: '/staging/',
    STAGING_SECURE: '/staging-secure/',
} as const;

type RequestAddress = {
    shouldUseSecure?: boolean;
    /** For an address that a browser opens by itself, outside the development proxy. */
    shouldSkipWebProxy?: boolean;
};

let environment: Environment | undefined;

function isStagingInUse(): boolean {
    if (!environment || environment === CONST.ENVIRONMENT.PRODUCTION || CONFIG.IS_USING_LOCAL_WEB) {
        return false;
    }
    return Korund.getSetting(KORUNDKEYS.SHOULD_USE_STAGING_SERVER) ?? environment !== CONST.ENVIRONMENT.DEV;
}

/** Until the environment is known, requests go to the server of the build. */
export async function startChoosingServer(): Promise<void> {
    environment = await getEnvironment();
}

/** True while requests go to the staging server. */
export function isUsingStagingApi(): boolean {
    return isStagingInUse();
}

/** The root address for a request. Ends with "/". */
export function getApiRoot({shouldUseSecure = false, shouldSkipWebProxy = false}: RequestAddress = {}, ignoreStaging = false): string {
    const {LEDGERRA} = CONFIG;
    if (isStagingInUse() && !ignoreStaging) {
        if (CONFIG.IS_USING_WEB_PROXY && !shouldSkipWebProxy) {
            return shouldUseSecure ? PROXY_PATH.STAGING_SECURE : PROXY_PATH.STAGING;
        }
        return shouldUseSecure ? LEDGERRA.STAGING_SECURE_API_ROOT : LEDGERRA.STAGING_API_ROOT;
    }
    if (!shouldSkipWebProxy) {
        return shouldUseSecure ? LEDGERRA.DEFAULT_SECURE_API_ROOT : LEDGERRA.DEFAULT_API_ROOT;
    }
    return shouldUseSecure ? LEDGERRA.SECURE_LEDGERRA_URL : LEDGERRA.LEDGERRA_URL;
}

/** Where a command is sent to. */
export function getCommandURL({command, ...address}: RequestAddress & {command: string}): string {
    return `${getApiRoot(address)}api/${command}${command.includes('?') ? '' : '?'}`;
}

function escapeForPattern(text: string): string {
    return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
}

const KNOWN_ROOT = new RegExp(
    `^(?:/+|${[CONFIG.LEDGERRA.LEDGERRA_URL, CONFIG.LEDGERRA.STAGING_API_ROOT, CONFIG.LEDGERRA.DEFAULT_API_ROOT].map(escapeForPattern).join('|')})`,
);

/** The address of a stored file on the server in use now. Addresses elsewhere, and values that are no text, come back as they are. */
export function tryResolveUrlFromApiRoot<Url>(url: Url): Url | string {
    return typeof url === 'string' ? url.replace(KNOWN_ROOT, () => getApiRoot({shouldUseSecure: false})) : url;
}

const OWN_ORIGINS = new Set(
    [
        CONFIG.LEDGERRA.LEDGERRA_URL,
        CONFIG.LEDGERRA.SECURE_LEDGERRA_URL,
        CONFIG.LEDGERRA.DEFAULT_API_ROOT,
        CONFIG.LEDGERRA.DEFAULT_SECURE_API_ROOT,
        CONFIG.LEDGERRA.STAGING_API_ROOT,
        CONFIG.LEDGERRA.STAGING_SECURE_API_ROOT,
        CONFIG.LEDGERRA.NEW_LEDGERRA_URL,
    ].map((url) => new URL(url).origin),
);

/**
 * Whether an address belongs to the app's own servers. Only there may a sign-in token go.
 * A path without a host is asked of the server that sent the page.
 */
export function isOwnHost(url: string): boolean {
    const [firstRoot = ''] = OWN_ORIGINS;
    try {
        // Resolving before comparing catches "//elsewhere.example" and "/\elsewhere.example", which look like paths.
        return OWN_ORIGINS.has(new URL(url, firstRoot).origin);
    } catch {
        return false;
    }
}
