import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {findLastAccessedReport, isChatThread} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {watchSession} from '@/libs/network/sessionGuard';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Report} from '@/types';
import {onServerDataReady} from '../Onboarding';
import {navigateToAndOpenReport} from './navigateToReport';

/**
 * Opens the chat with the assistant. The server names that chat when the app loads.
 *
 * @param isPageStillActive asked after waiting for that
 */
export function navigateToDovettaChat(
    shouldDismissModal = false,
    isPageStillActive: () => boolean = () => true,
    options?: Parameters<typeof Navigation.navigate>[1],
    reportActionID?: string,
): void {
    const reportID = Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID);
    if (!reportID) {
        const isSameSession = watchSession();
        onServerDataReady().then(() => {
            if (isSameSession() && isPageStillActive()) {
                navigateToAndOpenReport([CONST.EMAIL.DOVETTA], shouldDismissModal);
            }
        });
    } else if (shouldDismissModal) {
        Navigation.dismissModalWithReport({reportID, reportActionID});
    } else {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID), options);
    }
}

function findLastOtherReportID(report: Maybe<Report>): string | undefined {
    return findLastAccessedReport(false, false, undefined, report?.reportID)?.reportID;
}

/** Where to go from a report that is about to disappear. */
export function getMostRecentReportID(currentReport: Maybe<Report>): string | undefined {
    return findLastOtherReportID(currentReport) ?? Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID);
}

/** Leaves a report for the one that was seen before it, or else for the assistant. */
export function navigateToMostRecentReport(currentReport: Maybe<Report>): void {
    const reportID = findLastOtherReportID(currentReport);
    if (reportID) {
        Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(reportID));
        return;
    }
    if (!isChatThread(currentReport)) {
        Navigation.goBack();
    }
    navigateToDovettaChat(false, () => true, {forceReplace: true});
}
