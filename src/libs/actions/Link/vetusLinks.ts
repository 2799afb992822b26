import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {addTrailingForwardSlash} from '@/common/url';
import {getVetusEnvironmentURL} from '@/libs/base/Environment';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import {isOwnHost} from '@/libs/network/ApiUtils';
import {isOffline} from '@/libs/network/NetworkStore';
import {getSession} from '@/libs/records/SessionUtils';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import {asyncOpenURL} from './openURL';

/** The address of a page of the classic site, on which the user arrives signed in when there is a token. */
export async function buildVetusURL(path: string, shortLivedAuthToken = ''): Promise<string> {
    const site = addTrailingForwardSlash(await getVetusEnvironmentURL());
    const fragmentStart = path.lastIndexOf('#');
    const page = fragmentStart < 0 ? path : path.slice(0, fragmentStart);
    const fragment = fragmentStart < 0 ? '' : path.slice(fragmentStart);
    const parameters = [...(shortLivedAuthToken ? [`authToken=${shortLivedAuthToken}`] : []), `email=${encodeURIComponent(getSession()?.email ?? '')}`];
    return `${site}${page}${page.includes('?') ? '&' : '?'}${parameters.join('&')}${fragment}`;
}

/** A token that signs the user in on another of our sites, within the next minutes. Without one a page still opens, signed out. */
export async function getShortLivedAuthToken(): Promise<string | undefined> {
    try {
        const {shortLivedAuthToken} = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.OPEN_VETUS_LINK, {});
        return typeof shortLivedAuthToken === 'string' ? shortLivedAuthToken : undefined;
    } catch {
        return undefined;
    }
}

/** Opens a page of the classic site, such as `CONST.VETUS_URLS.INBOX`, outside the app. */
export async function openVetusLink(path: string): Promise<void> {
    const findToken = isOffline() ? Promise.resolve(undefined) : getShortLivedAuthToken();
    await asyncOpenURL(
        findToken.then((token) => buildVetusURL(path, token)),
        (url) => url,
    );
}

function buildURLWithAuthToken(url: string, shortLivedAuthToken: string | undefined): string {
    const parameters = [
        `accountID=${getSession()?.accountID ?? CONST.DEFAULT_NUMBER_ID}`,
        `email=${encodeURIComponent(getSession()?.email ?? '')}`,
        ...(shortLivedAuthToken ? [`shortLivedAuthToken=${shortLivedAuthToken}`] : []),
        `exitTo=${encodeURIComponent(url)}`,
        'referrer=desktop',
    ];
    return `${CONFIG.LEDGERRA.NEW_LEDGERRA_URL}transition?${parameters.join('&')}`;
}

/**
 * Opens a page of this app's own site in the browser, signed in.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export async function openExternalLinkWithToken(url: string): Promise<void> {
    await asyncOpenURL(getShortLivedAuthToken(), (token) => buildURLWithAuthToken(url, token));
}

/** The address of a file that only its owner may load. Elsewhere the token would be given away. */
export function addEncryptedAuthTokenToURL(url: string): string {
    // The address of a file in the browser's memory names the page's own host too, and so does none at all.
    if (!url.trim() || !isOwnHost(url) || isLocalFile(url)) {
        return url;
    }
    const [file = '', ...fragment] = url.split('#');
    const token = `encryptedAuthToken=${encodeURIComponent(getSession()?.encryptedAuthToken ?? '')}`;
    return [`${file}${file.includes('?') ? '&' : '?'}${token}`, ...fragment].join('#');
}
