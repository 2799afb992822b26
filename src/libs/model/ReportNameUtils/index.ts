import type {Collection} from '@/korund';
import {isChatRoom, isChatThread, isGroupChat, isMoneyRequestReport, isTaskReport} from '@/libs/model/ReportUtils';
import {getSession} from '@/libs/records/SessionUtils';
import type {PersonalDetailsList, Policy, Report, ReportActions, ReportAttributes, ReportNameValuePairs, Transaction} from '@/types';

type MaybeCollection<Value> = Collection<Value> | null | undefined;

function getParticipantNames(report: Report, personalDetails: PersonalDetailsList | null | undefined): string {
    const ownAccountID = String(getSession()?.accountID);
    const others = Object.keys(report.participants ?? {}).filter((accountID) => accountID !== ownAccountID);
    return others
        .map((accountID) => personalDetails?.[accountID]?.displayName || personalDetails?.[accountID]?.login)
        .filter(Boolean)
        .join(', ');
}

/** The name under which a report is shown. It costs a lot for many reports at once: screens read the one that `getReportName` has. */
export function computeReportName(
    report: Report | undefined,
    _reports?: MaybeCollection<Report>,
    _policies?: MaybeCollection<Policy>,
    _transactions?: MaybeCollection<Transaction>,
    _reportNameValuePairs?: MaybeCollection<ReportNameValuePairs>,
    personalDetailsList?: PersonalDetailsList | null,
    _reportActions?: MaybeCollection<ReportActions>,
): string {
    if (!report?.reportID) {
        return '';
    }
    const hasNameOfItsOwn = [isTaskReport, isChatRoom, isGroupChat, isMoneyRequestReport, isChatThread].some((isKind) => isKind(report));
    if (hasNameOfItsOwn && report.reportName) {
        return report.reportName;
    }
    return getParticipantNames(report, personalDetailsList) || report.reportName || '';
}

/** The name that was worked out for a report, else the one that it is stored with. */
export function getReportName(report: Report | null | undefined, reportAttributes?: Record<string, ReportAttributes>): string {
    return report?.reportID ? reportAttributes?.[report.reportID]?.reportName || report.reportName || '' : '';
}
