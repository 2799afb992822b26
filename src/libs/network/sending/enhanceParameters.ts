import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isDevelopment} from '@/libs/base/Environment';
import {getAppVersion, getPlatform} from '@/platform/appInfo';
import {getAuthToken, getCurrentUserEmail} from '../NetworkStore';

/** Commands that work without a signed-in user, or bring what it takes to sign in. */
const COMMANDS_WITHOUT_AUTH_TOKEN = new Set(['Log', 'Authenticate', 'BeginSignIn', 'SetPassword']);

/** Tells the server that this device has no updates yet. */
const NO_UPDATE_ID = -1;

/** The parameters of a command with those that every command carries. They hold the sign-in token: send them to the app's own hosts only. */
export function enhanceParameters(command: string, parameters: Readonly<Record<string, unknown>>): Record<string, unknown> {
    const clientUpdateID = Korund.get(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT) || NO_UPDATE_ID;
    const delegate = Korund.get(KORUNDKEYS.ACCOUNT)?.delegatedAccess?.delegate ?? '';
    const stashedSupportLogin = Korund.get(KORUNDKEYS.STASHED_CREDENTIALS)?.login ?? '';
    const enhanced: Record<string, unknown> = {...parameters};
    if (!COMMANDS_WITHOUT_AUTH_TOKEN.has(command) && !enhanced.authToken) {
        enhanced.authToken = getAuthToken() ?? null;
    }
    enhanced.referer = CONFIG.LEDGERRA.LEDGERRA_CASH_REFERER;
    enhanced.platform = getPlatform();
    enhanced.api_setCookie = false;
    enhanced.email = parameters.email ?? getCurrentUserEmail();
    enhanced.isFromDevEnv = isDevelopment();
    enhanced.appversion = getAppVersion();
    enhanced.clientUpdateID = clientUpdateID;
    if (delegate) {
        enhanced.delegate = delegate;
    }
    if (stashedSupportLogin) {
        enhanced.stashedSupportLogin = stashedSupportLogin;
    }
    return enhanced;
}
