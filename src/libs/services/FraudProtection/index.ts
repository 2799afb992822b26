/*
 * Tells the fraud library who is signed in and which notable events happen. Everything sent to it
 * first awaits one shared promise, which init resolves only after the library is configured and
 * running, so earlier calls wait and then go out in order. The stored session and account are
 * followed from the start of init, and errors are logged by the name of the call, without the
 * value.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {type Environment, getEnvironment, getVetusEnvironmentURL} from '@/libs/base/Environment';
import {Log} from '@/libs/base/Log';
import {getApiRoot} from '@/libs/network/ApiUtils';
import {type FraudAttributeFormat, type FraudSDK, fraudSDK} from '@/platform/fraudSDK';

const TAG = '[Fraud Protection]';

const CUSTOMER_IDS: Readonly<Record<Environment, readonly [string, string]>> = {
    [CONST.ENVIRONMENT.PRODUCTION]: ['gib-i-ledgerra', 'gib-a-ledgerra'],
    [CONST.ENVIRONMENT.STAGING]: ['gib-i-ledgerra-stg', 'gib-a-ledgerra-stg'],
    [CONST.ENVIRONMENT.DEV]: ['gib-i-ledgerra-uat', 'gib-a-ledgerra-uat'],
    [CONST.ENVIRONMENT.ADHOC]: ['gib-i-ledgerra-stg', 'gib-a-ledgerra-stg'],
};

/**
 * The empty function only satisfies the compiler: a promise runs its executor at once, so the real
 * resolver is in place before init can be called.
 */
let resolveInstance: (sdk: FraudSDK) => void = () => {};
/** Everything that talks to the library waits for it, and so keeps its order. */
const instance = new Promise<FraudSDK>((resolve) => {
    resolveInstance = resolve;
});

/**
 * The library calls back with an empty text when all went well, so only a filled one is logged.
 */
const warnAbout = (call: string) => (error: string) => {
    if (error) {
        Log.warn(`${TAG} ${call} error: ${error}`);
    }
};

async function setAttributeInFormat(name: string, value: string, format: FraudAttributeFormat, isSent: boolean): Promise<void> {
    // Where init finds no library this never resolves, so callers shouldn't make other work wait
    // for the returned promise.
    const sdk = await instance;
    sdk.setAttribute(name, value, format, isSent, warnAbout(`setAttributeTitle(${name}, [REDACTED], FPAttributeFormat.${format})`));
}

function setAttribute(name: string, value: string, isHashed = false, isAccountAttribute = false): Promise<void> {
    // Account attributes are passed with isSent false, others with true.
    return setAttributeInFormat(name, value, isHashed ? 'Hashed' : 'ClearText', !isAccountAttribute);
}

function sendEvent(eventName: string): Promise<void> {
    return setAttributeInFormat('event_type', eventName, 'ClearText', true);
}

/**
 * Both calls follow a single await, so no other waiting call can slip in between the user and the
 * session ID.
 */
async function setAuthenticationData(userID: string, sessionID: string): Promise<void> {
    const sdk = await instance;
    sdk.setAttribute('user_id', userID, 'ClearText', false, warnAbout("setAttributeTitle('user_id', [REDACTED], FPAttributeFormat.ClearText)"));
    sdk.setSessionId(sessionID, warnAbout('setSessionId([REDACTED])'));
}

function logCapability(capability: string, error: string, isEnabled: boolean): void {
    if (error) {
        Log.warn(`${TAG} ${capability} capability error: ${error}`);
    } else {
        Log.info(`${TAG} ${capability} capability status: ${isEnabled ? 'Enabled' : 'Disabled'}`);
    }
}

function followAccount(): void {
    // Undefined equals no user ID, not even the empty one, so the first callback reports even when
    // nobody is signed in.
    let lastUserID: string | undefined;
    Korund.connectWithoutView({
        key: KORUNDKEYS.SESSION,
        callback: (session) => {
            // Without a token the user counts as signed out, even if an account ID is still
            // stored.
            const userID = session?.authToken ? String(session.accountID ?? '') : '';
            // A new token is no new sign-in.
            if (userID !== lastUserID) {
                lastUserID = userID;
                // Each sign-in gets a fresh session ID; signing out clears both values.
                setAuthenticationData(userID, userID ? Str.guid() : '');
            }
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.ACCOUNT,
        callback: (account) => {
            // A missing account resets all three: an empty email, '2fa_disabled' and 'false'.
            setAttribute('email', account?.primaryLogin ?? '', false, true);
            setAttribute('mfa', account?.requiresTwoFactorAuth ? '2fa_enabled' : '2fa_disabled', false, true);
            setAttribute('is_validated', account?.validated ? 'true' : 'false', false, true);
        },
    });
}

/** Starts the library, where the build has it, and tells it who is signed in. */
async function init(sdk: FraudSDK | null = fraudSDK): Promise<void> {
    if (!sdk) {
        return;
    }
    // Comes before the slow lookups below. What it reports in the meantime waits for the library.
    followAccount();
    const [environment, vetusURL] = await Promise.all([getEnvironment(), getVetusEnvironmentURL()]);
    const isDevelopment = environment === CONST.ENVIRONMENT.DEV;
    // The paths below begin with a slash, so one at the end of the root is cut off.
    const root = (isDevelopment ? getApiRoot() : vetusURL).replace(/\/$/, '');
    if (isDevelopment) {
        Log.info(`${TAG} Fraud protection backend URL: ${root}`);
        sdk.enableDebugLogs();
    }
    const [firstID, secondID] = CUSTOMER_IDS[environment];
    sdk.setCustomerId(firstID, secondID, warnAbout('setCustomerId'));
    sdk.setTargetURL(`${root}/api/fl`, warnAbout('setTargetURL'));
    sdk.setGlobalIdURL(`${root}/api/fl/id.html`, warnAbout('setGlobalIdURL'));
    sdk.enableCapabilities(logCapability);
    sdk.run(warnAbout('run'));
    // Has to stay last: it releases the waiting calls, which must not reach a library without its
    // IDs and URLs.
    resolveInstance(sdk);
}

export const FraudProtection = {init, sendEvent, setAttribute};
