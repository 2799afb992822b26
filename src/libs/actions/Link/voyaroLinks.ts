/*
 * Gets a token for the travel site on behalf of a workspace and builds the address that uses it.
 * openVoyaroLink joins the two and opens the result, while the other exports serve callers that
 * open the site their own way.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {addLeadingForwardSlash, addTrailingForwardSlash} from '@/common/url';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import type {ApiResponse} from '@/types';
import {asyncOpenURL} from './openURL';

const TOKEN_ERROR = 'Failed to generate spotnana token.';

type VoyaroAccess = ApiResponse & {spotnanaToken: string};

/** The address that signs somebody in on the travel site. */
export function buildVoyaroURL(spotnanaToken: string, isTestAccount: boolean, redirectPath = ''): string {
    // A configured site takes precedence even for a test account; tmcId below still follows the
    // account.
    const site = addTrailingForwardSlash(CONFIG.TRAVEL_SITE_URL || (isTestAccount ? CONST.STAGING_VOYARO_URL : CONST.VOYARO_URL));
    const parameters = [
        `authCode=${spotnanaToken}`,
        `tmcId=${isTestAccount ? CONST.STAGING_SPOTNANA_TMC_ID : CONST.SPOTNANA_TMC_ID}`,
        ...(redirectPath ? [`redirectUrl=${encodeURIComponent(addLeadingForwardSlash(redirectPath))}`] : []),
    ];
    return `${site}auth/code?${parameters.join('&')}`;
}

/** Asks for access to the travel site for a workspace. */
export async function getVoyaroLink(policyID: string | null | undefined): Promise<VoyaroAccess> {
    if (!policyID) {
        throw new Error('Policy ID is required');
    }
    const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.GENERATE_SPOTNANA_TOKEN, {policyID});
    const {spotnanaToken} = response;
    // An answer without a usable token counts as a failure, so callers can rely on a text that is
    // not empty.
    if (typeof spotnanaToken !== 'string' || !spotnanaToken) {
        throw new Error(TOKEN_ERROR);
    }
    return {...response, spotnanaToken};
}

/** Opens the travel site. Fails when there is no access; nothing is opened then. */
export function openVoyaroLink(policyID: string | null | undefined, redirectPath?: string): Promise<void> | undefined {
    if (!policyID) {
        return undefined;
    }
    const access = getVoyaroLink(policyID);
    // Shares one request with the promise returned below. asyncOpenURL logs a failure and swallows
    // it, so the caller learns of it only through that promise.
    asyncOpenURL(access, ({spotnanaToken, isTestAccount}) => buildVoyaroURL(spotnanaToken, isTestAccount === true, redirectPath));
    return access.then(
        () => {},
        () => {
            throw new Error(TOKEN_ERROR);
        },
    );
}
