/*
 * Opens the report behind a tapped notification. It waits for the protected routes, closes the
 * modal and only then looks at the active route, since the steps back depend on where the app
 * stands at that moment. The newest action in the payload's updates becomes the target within the
 * report.
 */
import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getDisplayedReportID} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {navigateFromNotification} from '@/libs/services/LocalNotification';
import {ROUTES} from '@/ROUTES';
import {updateLastVisitedPath} from '../App/lastVisitedPath';
import {close} from '../Modal';
import {getLatestReportActionFromKorundData} from './foregroundNotifications';
import type {PushPayload} from './parsePayload';

function openReport(reportID: string, reportActionID: string | undefined): void {
    // The classic app has opened this one for a single task, after which it closes again.
    if (Korund.get(KORUNDKEYS.HYBRID_APP)?.isSingleNuvoEntry) {
        Log.info('[PushNotification] Not navigating because this is a singleNuvoEntry flow', false, {reportID});
        return;
    }
    const {getActiveRoute, goBack} = Navigation;
    // The route is built from the displayed report's ID, which may differ from the one in the
    // payload.
    const route = ROUTES.REPORT_WITH_ID.getRoute(getDisplayedReportID(reportID));
    // A function, because the active route changes with the steps back below. The leading slash
    // and the query are dropped before comparing: "/r/12?a=1" becomes "r/12".
    const isActive = () => getActiveRoute().replace(/^\//, '').split('?')[0] === route;
    if (CONFIG.IS_HYBRID_APP && getActiveRoute().includes(ROUTES.TRANSITION_BETWEEN_APPS)) {
        goBack();
    }
    // Asked after the transition screen has been left, so it judges the screen beneath.
    const isOtherReportOpen = getActiveRoute().startsWith(`/${ROUTES.REPORT}/`) && !isActive();
    if (isOtherReportOpen) {
        goBack();
    }
    Log.info('[PushNotification] onSelected() - Navigation is ready. Navigating...', false, {reportID});
    // Read last, so that the way back leads to what is under a report just closed. A report
    // already open gets no way back to itself.
    const backTo = isActive() ? undefined : getActiveRoute();
    navigateFromNotification(reportID, reportActionID, backTo);
    updateLastVisitedPath(route);
}

async function openReportWhenReady(reportID: string, reportActionID: string | undefined): Promise<void> {
    await Navigation.waitForProtectedRoutes();
    close(() => {
        try {
            openReport(reportID, reportActionID);
        } catch (error) {
            Log.alert('[PushNotification] onSelected() - failed', {reportID, error: error instanceof Error ? error.message : String(error)});
        }
    });
}

/** Opens the report of a notification that somebody has tapped, as soon as the app is far enough. */
export function navigateToReport({reportID, korundData}: PushPayload): Promise<void> {
    Log.info('[PushNotification] Navigating to report', false, {reportID});
    // Not awaited: the returned promise resolves while the app may still be waiting for its
    // routes.
    openReportWhenReady(String(reportID ?? ''), getLatestReportActionFromKorundData(korundData)?.reportActionID);
    return Promise.resolve();
}
