import {findFocusedRoute} from '@react-navigation/core';
import {getReportActionHtml} from '@/libs/model/ReportActionsUtils';
import {getReportOrDraftReport, isChatThread} from '@/libs/model/ReportUtils';
import {linkingConfig, Navigation} from '@/libs/Navigation';
import {getAllReportActions} from '@/libs/records/reportActions';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {Maybe, Report} from '@/types';
import {getAttachmentDetails} from '../getAttachmentDetails';

/** No message of the report or of those above it has the video. */
export const NO_REPORT_ID: unique symbol = Symbol('NO_REPORT_ID');
/** The page names no report. */
export const NO_REPORT_ID_IN_PARAMS: unique symbol = Symbol('NO_REPORT_ID_IN_PARAMS');

type VideoReportID = string | typeof NO_REPORT_ID | typeof NO_REPORT_ID_IN_PARAMS;

const SCREENS_OF_A_REPORT: readonly string[] = [
    SCREENS.RIGHT_MODAL.SEARCH_REPORT,
    SCREENS.REPORT,
    SCREENS.SEARCH.MONEY_REQUEST_REPORT,
    SCREENS.REPORT_ATTACHMENTS,
];

export const normalizeReportID = (reportID: VideoReportID | undefined): string | undefined => (typeof reportID === 'string' ? reportID : undefined);

export const isOnAttachmentRoute = (): boolean => Navigation.getActiveRouteWithoutParams() === `/${ROUTES.REPORT_ATTACHMENTS.route}`;

/** The nearest report, going up from this one, that has the file in a message. */
export function findURLInReportOrAncestorAttachments(report: Maybe<Report>, url: string): string | typeof NO_REPORT_ID {
    const seen = new Set<string>();
    for (let current = report; current && !seen.has(current.reportID); current = getReportOrDraftReport(current.parentReportID)) {
        seen.add(current.reportID);
        const files = Object.values(getAllReportActions(current.reportID)).map((action) => getAttachmentDetails(getReportActionHtml(action)));
        if (files.some(({sourceURL, previewSourceURL}) => sourceURL === url || previewSourceURL === url)) {
            return current.reportID;
        }
    }
    return NO_REPORT_ID;
}

/** The report under which a video is shown on the current page. A thread also shows the messages that it answers. */
export function getCurrentRouteReportID(url: string): VideoReportID {
    const {name = '', params} = findFocusedRoute(linkingConfig.getStateFromPath(Navigation.getActiveRouteWithoutParams())) ?? {};
    const ofScreen = SCREENS_OF_A_REPORT.includes(name) && params && 'reportID' in params ? params.reportID : undefined;
    const reportID = typeof ofScreen === 'string' ? ofScreen : new URLSearchParams(Navigation.getActiveRoute().split('?')[1]).get('reportID');
    if (!reportID) {
        return NO_REPORT_ID_IN_PARAMS;
    }
    const report = getReportOrDraftReport(reportID);
    return isChatThread(report) ? findURLInReportOrAncestorAttachments(report, url) : reportID;
}
