import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import {getCommandURL, isOwnHost} from '@/libs/network/ApiUtils';
import {ROUTES} from '@/ROUTES';

const CONNECT_COMMANDS = {
    quickbooksOnline: READ_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_ONLINE,
    xero: READ_COMMANDS.CONNECT_POLICY_TO_XERO,
} as const;

/** The systems at which people sign in on a page of the system's own. */
export type SignInSystem = keyof typeof CONNECT_COMMANDS;

/**
 * Finds the page on which somebody lets a workspace into their books. It leads on to the system's own sign-in, and at the end to
 * `CONNECTION_COMPLETE`. The token in the address is good for one visit.
 */
export async function getConnectionSignInURL(policyID: string, system: SignInSystem): Promise<string> {
    const {shortLivedAuthToken} = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.OPEN_VETUS_LINK, {});
    if (typeof shortLivedAuthToken !== 'string') {
        throw new Error('The server has given no token for the sign-in page.');
    }
    const query = new URLSearchParams({policyID, shortLivedAuthToken});
    return `${getCommandURL({command: CONNECT_COMMANDS[system], shouldSkipWebProxy: true})}${query}`;
}

/** Whether a page is the last one of a sign-in. */
export const isConnectionComplete = (url: string) => isOwnHost(url) && new URL(url).pathname.endsWith(`/${ROUTES.CONNECTION_COMPLETE}`);
