import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund, memberKey} from '@/korund';
import {getPolicyEmployeeListByIdWithoutCurrentUser} from '@/libs/model/PolicyUtils/relations/members';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {Maybe, Report, ReportMetadata} from '@/types';
import {hasWorkspace, isAdminRoom, isChatThread, isDomainRoom, isPolicyRelatedReport, isSystemChat, isThread, isValidReport} from '../facts/kinds';
import {getParticipantAccountIDs} from '../facts/members';
import {isReportIDArchived} from './lookups';
import {hasLedgerraGuidesEmails, isHiddenForCurrentUser, isReportOwner} from './people';

const {COLLECTION} = KORUNDKEYS;

/** Of equals, the first. */
function findLatest(reports: readonly Report[], getTime: (report: Report) => string): Report | undefined {
    let latest: {report: Report; time: string} | undefined;
    for (const report of reports) {
        const time = getTime(report);
        if (!latest || time > latest.time) {
            latest = {report, time};
        }
    }
    return latest?.report;
}

/** A report that was opened on this device comes before any that was only read elsewhere. */
export function getMostRecentlyVisitedReport(reports: readonly Report[], reportMetadata: Maybe<Collection<ReportMetadata>>): Report | undefined {
    const getVisitTime = ({reportID}: Report) => reportMetadata?.[memberKey(COLLECTION.REPORT_METADATA, reportID)]?.lastVisitTime ?? '';
    const seen = reports.filter(
        (report) => isValidReport(report) && (getVisitTime(report) || report.lastReadTime) && !(isChatThread(report) && isHiddenForCurrentUser(report)),
    );
    return findLatest(seen, (report) => `${getVisitTime(report)},${report.lastReadTime ?? ''}`);
}

/** The workspace's reports, and the user's chats with its members. */
function keepReportsOfWorkspace(reports: readonly Report[], policyID: string): Report[] {
    const members = new Set(getPolicyEmployeeListByIdWithoutCurrentUser(policyID, getCurrentUserAccountID()));
    return reports.filter(
        (report) =>
            isPolicyRelatedReport(report, policyID) || (!hasWorkspace(report) && getParticipantAccountIDs(report).some((accountID) => members.has(accountID))),
    );
}

/** The report to open when nothing says which. It looks at all reports, so it is for handlers and not for drawing. */
export function findLastAccessedReport(ignoreDomainRooms: boolean, openOnAdminRoom = false, policyID?: string, excludeReportID?: string): Report | undefined {
    const all = Object.values(Korund.getAll(COLLECTION.REPORT)).filter((report) => isValidReport(report) && report.reportID !== excludeReportID);
    const reports = policyID ? keepReportsOfWorkspace(all, policyID) : all;
    const adminsRoom = openOnAdminRoom ? reports.find((report) => isAdminRoom(report) && !isThread(report)) : undefined;
    if (adminsRoom) {
        return adminsRoom;
    }
    const isIgnored = (report: Report) => ignoreDomainRooms && isDomainRoom(report) && !hasLedgerraGuidesEmails(getParticipantAccountIDs(report));
    const candidates = reports.filter((report) => !isIgnored(report) && !isSystemChat(report) && !isReportIDArchived(report.reportID));
    const metadata = Korund.getAll(COLLECTION.REPORT_METADATA);
    if (!isEmptyObject(metadata)) {
        return getMostRecentlyVisitedReport(candidates, metadata);
    }
    const getReadTime = (report: Report) => report.lastReadTime ?? '';
    return findLatest(candidates.filter(isReportOwner), getReadTime) ?? findLatest(candidates, getReadTime);
}
