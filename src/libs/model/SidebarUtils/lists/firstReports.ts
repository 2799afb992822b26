import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isUnreadWithMention} from '@/libs/model/ReportUtils/facts/activity';
import {isOpenTaskReport} from '@/libs/model/ReportUtils/facts/tasks';
import {isHiddenForCurrentUser} from '@/libs/model/ReportUtils/relations/people';
import {getReport} from '@/libs/records/reports';
import type {Report} from '@/types';
import {getMiniReport, getReportsToDisplayInLHN, isInFocusMode, type ReportState} from './inclusion';
import {LHN_CATEGORY, type MiniReport} from './order';

/** More than the tallest window shows. */
const FIRST_ROWS = 30;

/** Some chats have no row, such as empty ones. Somebody may have thousands of those, and the first screen must not wait for all of them. */
const MOST_RECENT = 5 * FIRST_ROWS;

/** What the record alone says of a place at the top. An error of a message, say, shows only when all rules have run. */
function mayStandOnTop(report: Report): boolean {
    return !!(
        report.isPinned ||
        report.hasOutstandingChildRequest ||
        report.hasOutstandingChildTask ||
        report.isOwnPolicyExpenseChat ||
        report.errorFields ||
        isUnreadWithMention(report) ||
        isOpenTaskReport(report)
    );
}

const getTime = (report: Report) => report.lastVisibleActionCreated ?? '';

/**
 * The entries of the inbox's first screen, for the moment in which the rules have not run for all reports yet: they run only for the reports that
 * are likely to stand there. In a small account that is nearly all of them.
 */
export function getFirstReportsInLHN(getState: (reportID: string) => ReportState | undefined): MiniReport[] {
    const drafts = Korund.getAll(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT);
    const likely = new Set(Object.keys(drafts).flatMap((key) => getReport(key.slice(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT.length)) ?? []));
    const isByName = isInFocusMode();
    const others: Report[] = [];
    for (const report of Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT))) {
        if (mayStandOnTop(report) || (isByName && (report.lastReadTime ?? '') < getTime(report))) {
            likely.add(report);
        } else if (!isByName && !likely.has(report) && !isHiddenForCurrentUser(report)) {
            others.push(report);
        }
    }
    const entries = getReportsToDisplayInLHN([...likely], getState);
    let recentCount = 0;
    for (const report of others.sort((left, right) => (getTime(left) > getTime(right) ? -1 : 1)).slice(0, MOST_RECENT)) {
        const entry = getMiniReport(report, getState(report.reportID));
        if (entry) {
            entries.push(entry);
        }
        if (entry?.category === LHN_CATEGORY.NON_ARCHIVED && ++recentCount === FIRST_ROWS) {
            break;
        }
    }
    return entries;
}
