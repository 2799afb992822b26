import {Log} from '@/libs/base/Log';
import {shouldReportActionBeVisible} from '@/libs/model/ReportActionsUtils';
import {type Ancestor, getParticipantsAccountIDsForDisplay, isOneOnOneChat, isSelfDM} from '@/libs/model/ReportUtils';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {getFocusedRoute, getTextParam, type ReadableState} from '@/libs/Navigation/helpers/state';
import {isFullScreenName} from '@/libs/Navigation/relations/predicates';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import type {Maybe, Report} from '@/types';

function getRootState(): ReadableState | undefined {
    return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}

/** A chat with one person has no page of details: that person's profile stands for it. */
function getProfileRoute(report: Maybe<Report>, backTo: string | undefined): string {
    return ROUTES.PROFILE.getRoute(getParticipantsAccountIDsForDisplay(report)[0], backTo);
}

export function navigateToDetailsPage(report: Maybe<Report>, backTo?: string, shouldUseActiveRoute = false): void {
    if (isSelfDM(report) || isOneOnOneChat(report)) {
        Navigation.navigate(getProfileRoute(report, shouldUseActiveRoute || isSelfDM(report) ? Navigation.getActiveRoute() : backTo));
    } else if (report?.reportID) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, backTo));
    }
}

/** Back from the page of one setting: to the report's settings, or past them to its details. */
export function goBackToDetailsPage(report: Maybe<Report>, backTo?: string, shouldGoBackToDetailsPage = false): void {
    if (isOneOnOneChat(report)) {
        Navigation.goBack(getProfileRoute(report, backTo));
    } else if (report?.reportID) {
        Navigation.goBack((shouldGoBackToDetailsPage ? ROUTES.REPORT_WITH_ID_DETAILS : ROUTES.REPORT_SETTINGS).getRoute(report.reportID, backTo));
    } else {
        Log.warn('Missing reportID during navigation back to the details page');
    }
}

/** Who has no note yet starts writing one at once. */
export function navigateToPrivateNotes(report: Maybe<Report>, accountID: number | undefined, backTo?: string): void {
    if (!report?.reportID || !accountID) {
        return;
    }
    Navigation.navigate(
        report.privateNotes?.[accountID]?.note
            ? ROUTES.PRIVATE_NOTES_LIST.getRoute(report.reportID, backTo)
            : ROUTES.PRIVATE_NOTES_EDIT.getRoute(report.reportID, accountID, backTo),
    );
}

/** Without a note there is no list to return to. */
export function goBackFromPrivateNotes(report: Maybe<Report>, accountID: number | undefined, backTo?: string): void {
    if (!report?.reportID || !accountID) {
        return;
    }
    if (report.privateNotes?.[accountID]?.note) {
        Navigation.goBack(ROUTES.PRIVATE_NOTES_LIST.getRoute(report.reportID, backTo));
    } else {
        goBackToDetailsPage(report, backTo, true);
    }
}

/** Leaves the page of a deleted expense for the place that the user came from. */
export function navigateOnDeleteExpense(backRoute?: string): void {
    const state = getRootState();
    Navigation.goBack(getTextParam(state && getFocusedRoute(state), 'backTo') || backRoute);
}

/** Leaves a report whose last expense has been deleted. Somebody who opened it from search stays in search. */
export function navigateBackOnDeleteTransaction(backRoute: string | undefined, shouldDismissModal = false): void {
    if (!backRoute) {
        return;
    }
    const area = getRootState()?.routes.findLast(({name}) => isFullScreenName(name));
    const isInSearch = area?.name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR;
    const searchPage = isInSearch ? area.state?.routes.at(-1) : undefined;
    if (isInSearch && searchPage?.name !== SCREENS.SEARCH.MONEY_REQUEST_REPORT) {
        Navigation.dismissModal();
        return;
    }
    if (shouldDismissModal) {
        Navigation.dismissModal();
    }
    Navigation.isNavigationReady().then(() => Navigation.goBack(isInSearch ? getTextParam(searchPage, 'backTo') : backRoute));
}

/** From a thread up to the message that it, or a thread above it, hangs from. */
export function navigateToLinkedReportAction(
    {report: {reportID}, reportAction}: Ancestor,
    isInSearchPanel: boolean,
    canUserPerformWriteAction: boolean | undefined,
    shouldSkipAction = false,
): void {
    const {reportActionID} = reportAction;
    if (isInSearchPanel) {
        Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, reportActionID, backTo: SCREENS.RIGHT_MODAL.SEARCH_REPORT}));
        return;
    }
    // The first step takes the thread off the stack.
    Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    if (!shouldSkipAction && shouldReportActionBeVisible(reportAction, reportActionID, canUserPerformWriteAction)) {
        Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID));
    }
}
