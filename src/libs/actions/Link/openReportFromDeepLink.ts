import {getReportIDFromLink} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {PUBLIC_SCREENS_ROUTES} from '@/ROUTES';
import {openPublicRoom} from '../Report/openPublicRoom';
import {waitForUserSignIn} from '../Session/sessionState';
import {getInternalNewLedgerraPath} from './openLink';

const PUBLIC_SEGMENTS: ReadonlySet<string | undefined> = new Set(Object.values(PUBLIC_SCREENS_ROUTES).map((route) => route.split('/')[0]));

/** How other apps on a phone name a page of this one. */
const APP_SCHEME = /^(?:(?:new-)?ledgerra:\/\/|app:\/\/-\/)\/*/;

/**
 * Leads somebody who came by a link, and has to sign in first, to its page afterwards. A public room lets them in as a visitor instead.
 * What is open to everybody, and what a signed-in person opens, is shown by navigation at once.
 */
export async function openReportFromDeepLink(url: string, isAuthenticated: boolean): Promise<void> {
    const path = APP_SCHEME.test(url) ? url.replace(APP_SCHEME, '') : getInternalNewLedgerraPath(url);
    if (!path || isAuthenticated || PUBLIC_SEGMENTS.has(path.split(/[/?#]/)[0])) {
        return;
    }
    const reportID = getReportIDFromLink(path);
    if (reportID) {
        openPublicRoom(reportID);
    }
    await waitForUserSignIn();
    if (!Navigation.getActiveRoute()) {
        // The sign-in was found while the app was still starting, as right after one in another window. Navigation will begin with this very address.
        return;
    }
    await Navigation.waitForProtectedRoutes();
    Navigation.navigate(path);
}
