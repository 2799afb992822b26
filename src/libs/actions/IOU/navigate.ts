import {CONST} from '@/CONST';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {isReportOpenInRHP} from '@/libs/Navigation/helpers/reportRoutes';
import {getReportTransactions} from '@/libs/records/transactions';
import {Performance} from '@/libs/services/telemetry';
import {ROUTES} from '@/ROUTES';
import type {IOURequestType, ValueOf} from '@/types';

export type IOUType = ValueOf<typeof CONST.IOU.TYPE>;
export type IOUFlowAction = ValueOf<typeof CONST.IOU.ACTION>;

const {ACTION, REQUEST_TYPE, TYPE} = CONST.IOU;

const NEWER_NAMES: Partial<Record<IOUType, IOUType>> = {[TYPE.REQUEST]: TYPE.SUBMIT, [TYPE.SEND]: TYPE.PAY};

export function navigateToParticipantPage(iouType: IOUType, transactionID: string, reportID: string): void {
    Performance.markStart(CONST.TIMING.OPEN_CREATE_EXPENSE_CONTACT);
    Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(NEWER_NAMES[iouType] ?? iouType, transactionID, reportID));
}

/** The tab on which an expense of this kind is begun. */
export function getStartTab(requestType: IOURequestType | undefined) {
    switch (requestType) {
        case REQUEST_TYPE.DISTANCE:
            return ROUTES.MONEY_REQUEST_CREATE_TAB_DISTANCE;
        case REQUEST_TYPE.DISTANCE_MAP:
            return ROUTES.DISTANCE_REQUEST_CREATE_TAB_MAP;
        case REQUEST_TYPE.DISTANCE_MANUAL:
            return ROUTES.DISTANCE_REQUEST_CREATE_TAB_MANUAL;
        case REQUEST_TYPE.DISTANCE_GPS:
            return ROUTES.DISTANCE_REQUEST_CREATE_TAB_GPS;
        case REQUEST_TYPE.SCAN:
            return ROUTES.MONEY_REQUEST_CREATE_TAB_SCAN;
        case REQUEST_TYPE.PER_DIEM:
            return ROUTES.MONEY_REQUEST_CREATE_TAB_PER_DIEM;
        default:
            return ROUTES.MONEY_REQUEST_CREATE_TAB_MANUAL;
    }
}

/** Back to the tab that the expense was begun on. A tracked expense that is being moved has none. */
export function navigateToStartMoneyRequestStep(
    requestType: IOURequestType | undefined,
    iouType: IOUType,
    transactionID: string,
    reportID: string,
    action?: IOUFlowAction,
): void {
    if (action === ACTION.CATEGORIZE || action === ACTION.SUBMIT || action === ACTION.SHARE) {
        Navigation.goBack();
        return;
    }
    Navigation.goBack(getStartTab(requestType).getRoute(ACTION.CREATE, iouType, transactionID, reportID), {compareParams: false});
}

/** Closes the flow and shows the report. Who came from search, or from a report in the panel, stays there. */
export function dismissModalAndOpenReportInInboxTab(reportID: string | undefined, reportActionID?: string): void {
    const rootState = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    const panelKey = isReportOpenInRHP(rootState) ? rootState?.routes.at(-1)?.state?.key : undefined;
    if (panelKey && reportID && getReportTransactions(reportID).length > 0) {
        Navigation.dismissModal();
        Promise.resolve().then(() => Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID})));
    } else if (panelKey) {
        Navigation.pop(panelKey);
    } else if (!reportID || isSearchTopmostFullScreenRoute()) {
        Navigation.dismissModal();
    } else {
        Navigation.dismissModalWithReport({reportID, reportActionID});
    }
}
