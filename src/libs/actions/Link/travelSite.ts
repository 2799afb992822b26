import {CONST} from '@/CONST';
import {LEDGERRA_DOMAIN} from '@/CONST/urls';
import type {PlainTranslationKey} from '@/languages';
import {Navigation} from '@/libs/Navigation';
import {openWindow} from '@/platform/outsideLinks';
import {shouldOpenVoyaroLinkWeb} from '@/platform/travelSite';
import {ROUTES} from '@/ROUTES';
import {buildVoyaroURL, getVoyaroLink} from './voyaroLinks';

const TRAVEL_HOST = new URL(CONST.VOYARO_URL).hostname;

const isOnHost = (hostname: string, host: string) => hostname === host || hostname.endsWith(`.${host}`);

/** Whether an address leads to the travel site, or to a trip on one of our own sites. */
export function isTravelLink(url: string | undefined): boolean {
    const text = url?.toLowerCase() ?? '';
    if (!URL.canParse(text)) {
        return false;
    }
    const {hostname, pathname} = new URL(text);
    return isOnHost(hostname, TRAVEL_HOST) || (isOnHost(hostname, LEDGERRA_DOMAIN) && pathname.includes('/trips/'));
}

/** The path of an address with its query and fragment. It begins with one slash: with two it would name another site. */
export function getRelativeUrl(url: string | undefined): string {
    if (!url || !URL.canParse(url)) {
        return '';
    }
    const {hash, pathname, search} = new URL(url);
    return pathname.replace(/^\/*/, '/') + search + hash;
}

/** Shows the travel site inside the app. Without access the page about trips opens in its place. */
export async function openVoyaroLinkInWebView(policyID: string | undefined, landingPath?: string): Promise<void> {
    try {
        const {spotnanaToken, isTestAccount} = await getVoyaroLink(policyID);
        Navigation.navigate(ROUTES.VOYARO_LINK_WEB_VIEW.getRoute(spotnanaToken, isTestAccount === true, landingPath));
    } catch (error) {
        console.warn('Failed to get voyaro link:', error);
        Navigation.navigate(ROUTES.TRAVEL_MY_TRIPS.getRoute(policyID));
    }
}

/** Opens the travel site: inside the app on a phone, in a window of its own in a browser. Gives what to tell the person when it didn't open there. */
export async function openTravelSite(policyID: string | undefined, landingPath?: string): Promise<PlainTranslationKey | undefined> {
    if (!shouldOpenVoyaroLinkWeb()) {
        await openVoyaroLinkInWebView(policyID, landingPath);
        return undefined;
    }
    const address = getVoyaroLink(policyID).then(({spotnanaToken, isTestAccount}) => buildVoyaroURL(spotnanaToken, isTestAccount === true, landingPath));
    const isOpened = openWindow(address);
    try {
        await address;
    } catch {
        return 'travel.site.couldNotOpen';
    }
    return isOpened ? undefined : 'travel.site.windowBlocked';
}
