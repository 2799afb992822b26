import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {getPathFromURL, hasSameLedgerraOrigin} from '@/common/url';
import {Navigation} from '@/libs/Navigation';
import {getNetworkHandlers} from '@/libs/network/handlers';
import {ROUTES} from '@/ROUTES';
import {canAnonymousUserAccessRoute} from '../Session/anonymousRoutes';
import {isAnonymousUser} from '../Session/sessionState';
import {openExternalLink} from './openURL';
import {openVetusLink} from './vetusLinks';

const {LEDGERRA} = CONFIG;

/** The classic site's way of naming a chat of this app. */
const REPORT_LINK = /nuvoreport\?reportID=(\d+)/;

const PUBLIC_PAGES: ReadonlySet<string> = new Set(Object.values(CONST.VETUS_PUBLIC_URLS));

const isOnClassicSite = (url: string) => [LEDGERRA.LEDGERRA_URL, LEDGERRA.STAGING_API_ROOT].some((site) => hasSameLedgerraOrigin(url, site));

/** The page of this app that an address of its own site names; empty for any other address. */
export function getInternalNewLedgerraPath(url: string): string {
    const isOwnSite =
        [CONST.NEW_LEDGERRA_URL, CONST.STAGING_NEW_LEDGERRA_URL, LEDGERRA.NEW_LEDGERRA_URL].some((site) => hasSameLedgerraOrigin(url, site)) ||
        url.startsWith(CONST.DEV_NEW_LEDGERRA_URL);
    const path = getPathFromURL(url);
    return isOwnSite && !CONST.PATHS_TO_TREAT_AS_EXTERNAL.some((prefix) => path.startsWith(prefix)) ? path : '';
}

/** The path of a page of the classic site that wants its user signed in; empty for any other address. */
export function getInternalLedgerraPath(url: string): string {
    const path = getPathFromURL(url);
    const isForEverybody = [LEDGERRA.DOVETTA_URL_PATHNAME, LEDGERRA.DEVPORTAL_URL_PATHNAME].some((prefix) => path.startsWith(prefix));
    return isOnClassicSite(url) && !isForEverybody ? path : '';
}

/**
 * Opens any link: a page of the app in the app, a page of the classic site signed in, and the rest in the browser.
 *
 * @param isAttachment the address is that of a file, which needs no sign-in on the classic site and opens as it is
 */
export function openLink(url: string, environmentURL: string, isAttachment = false): void {
    const reportID = isOnClassicSite(url) ? REPORT_LINK.exec(url)?.[1] : undefined;
    if (reportID) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
        return;
    }
    const ownPath = getInternalNewLedgerraPath(url);
    if (ownPath && hasSameLedgerraOrigin(url, environmentURL)) {
        if (isAnonymousUser() && !canAnonymousUserAccessRoute(ownPath)) {
            getNetworkHandlers().signOutAndRedirectToSignIn?.();
        } else {
            Navigation.navigate(ownPath);
        }
        return;
    }
    const classicPath = getInternalLedgerraPath(url);
    if (classicPath && !isAttachment && !PUBLIC_PAGES.has(url)) {
        openVetusLink(classicPath);
    } else {
        openExternalLink(url);
    }
}
