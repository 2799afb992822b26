import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {computeReportName} from '@/libs/model/ReportNameUtils';
import {generateReportAttributes, isArchivedReport, isEmptyReport, isUnread} from '@/libs/model/ReportUtils';
import {shouldShowRedBrickRoad} from '@/libs/model/SidebarUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport, getReportNameValuePairs} from '@/libs/records/reports';
import type {ReportAttributes, ReportAttributesDerivedValue} from '@/types';
import {createDerivedValueConfig} from './createDerivedValueConfig';

const {REPORT} = KORUNDKEYS.COLLECTION;

function getBrickRoadStatus(hasErrors: boolean, requiresAttention: boolean): ReportAttributes['brickRoadStatus'] {
    if (hasErrors) {
        return CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;
    }
    return requiresAttention ? CONST.BRICK_ROAD_INDICATOR_STATUS.INFO : undefined;
}

/** Names are dear, and only those of the rows on screen are needed. So they are computed apart from the states, which are needed of all. */
export const reportNames = Korund.computeEach(REPORT, (report) => computeReportName(report));

/** Whether a report needs the user: its attributes without the name. */
export const reportStates = Korund.computeEach(REPORT, (report, reportID): Omit<ReportAttributes, 'reportName'> => {
    const isReportArchived = isArchivedReport(getReportNameValuePairs(reportID));
    const chatReport = getReport(report.chatReportID);
    const {reportErrors, hasAnyViolations, oneTransactionThreadReportID, requiresAttention} = generateReportAttributes({report, chatReport, isReportArchived});
    const actions = getAllReportActions(reportID);
    const hasRedDot = shouldShowRedBrickRoad(report, chatReport, actions, hasAnyViolations, reportErrors, undefined, undefined, isReportArchived);
    return {
        isEmpty: isEmptyReport(report, isReportArchived),
        isUnread: isUnread(report, getReport(oneTransactionThreadReportID), isReportArchived),
        brickRoadStatus: getBrickRoadStatus(hasRedDot, requiresAttention),
        requiresAttention,
        reportErrors,
        oneTransactionThreadReportID,
    };
});

export const attributesByReport = Korund.computeEach(REPORT, (_report, reportID): ReportAttributes | undefined => {
    const state = reportStates.get(reportID);
    return state && {...state, reportName: reportNames.get(reportID) ?? ''};
});

/** The attributes of all reports. Asking for this computes every name: a row reads its own entry with `getReportAttributes`. */
export const reportAttributesConfig = createDerivedValueConfig<ReportAttributesDerivedValue>({
    key: KORUNDKEYS.DERIVED.REPORT_ATTRIBUTES,
    compute: () => ({reports: attributesByReport.getAll(), locale: IntlStore.getCurrentLocale()}),
});
