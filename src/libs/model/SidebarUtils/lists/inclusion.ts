/*
 * Decides whether a report has a row in the inbox and what determines its place. `getMiniReport`
 * first asks `shouldDisplayReportInLHN`, then picks a category and fills the one sort key that the
 * category needs. The state of a report comes in as an argument, while drafts, priority mode and
 * betas are read from storage. An error found in the first step travels on in the decision, so
 * that choosing the category need not search for it again.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund} from '@/korund';
import {getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {isChatThread, isSystemChat, isUnsupportedReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isArchivedNonExpenseReport, isReportNotFound} from '@/libs/model/ReportUtils/facts/states';
import {isOneTransactionThread} from '@/libs/model/ReportUtils/relations/expenseKinds';
import {getParentReport, getThreadParentAction, isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {isHiddenForCurrentUser} from '@/libs/model/ReportUtils/relations/people';
import {shouldDisplayViolationsRBRInLHN} from '@/libs/model/ReportUtils/verdicts/attributes';
import {hasReportErrorsOtherThanFailedReceipt} from '@/libs/model/ReportUtils/verdicts/errors';
import {shouldReportBeInOptionList} from '@/libs/model/ReportUtils/verdicts/listReason';
import {getMember} from '@/libs/records/getMember';
import {getDerivedReportName} from '@/libs/records/reportAttributes';
import {getReport} from '@/libs/records/reports';
import type {Report, ReportAttributes} from '@/types';
import {LHN_CATEGORY, type LHNCategory, type MiniReport} from './order';

/** What has been worked out about a report already. Its name is not needed. */
export type ReportState = Omit<ReportAttributes, 'reportName'>;

/**
 * A missing flag does not prove that there are no errors: a report that was not found goes through
 * the remaining rules without it, even if it has some.
 */
export type DisplayDecision = {shouldDisplay: boolean; hasErrorsOtherThanFailedReceipt?: true};

/** One read for each report instead of several. */
const settings = new Computation(() => ({
    isInFocusMode: Korund.get(KORUNDKEYS.NVP_PRIORITY_MODE) === CONST.PRIORITY_MODE.GSD,
    betas: Korund.get(KORUNDKEYS.BETAS),
}));

export function isInFocusMode(): boolean {
    return settings.get().isInFocusMode;
}

/** What has been begun and not sent, also in the thread of a report's only expense, which has no row. */
export function getDraftComment(reportID: string): string | undefined {
    const {REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;
    // The report's own draft wins. `||` also passes over an empty one, so that the thread gets its
    // turn.
    return getMember(REPORT_DRAFT_COMMENT, reportID) || getMember(REPORT_DRAFT_COMMENT, getOneTransactionThreadReport(getReport(reportID))?.reportID);
}

/** Whether a report has a row in the inbox. The first rule that decides gives the answer. */
export function shouldDisplayReportInLHN(report: Report, state: ReportState, currentReportID?: string): DisplayDecision {
    const {reportID} = report;
    // Stands before all other rules, so neither an error nor a pin can give such a thread a row.
    if (isUnsupportedReport(report) || (isChatThread(report) && isOneTransactionThread(report, getParentReport(report), getThreadParentAction(report)))) {
        return {shouldDisplay: false};
    }
    const chatReport = getReport(report.chatReportID);
    const doesReportHaveViolations = shouldDisplayViolationsRBRInLHN(report);
    const hasErrors = hasReportErrorsOtherThanFailedReceipt(report, chatReport, doesReportHaveViolations, undefined, {[reportID]: state});
    // Errors show the row at once, past the rules for hidden reports and focus mode. For a report
    // that was not found they only count as one of the reasons below.
    if (hasErrors && !isReportNotFound(report)) {
        return {shouldDisplay: true, hasErrorsOtherThanFailedReceipt: true};
    }
    const draftComment = getDraftComment(reportID);
    const isReportArchived = isReportIDArchived(reportID);
    // Each of these only lifts the rule for hidden reports. A pinned hidden report, for example,
    // still has to pass `shouldReportBeInOptionList` at the end. The user's own expense chat loses
    // this privilege once it is archived.
    const isWantedWhenHidden =
        !!draftComment ||
        hasErrors ||
        reportID === currentReportID ||
        isSystemChat(report) ||
        report.isPinned ||
        state.requiresAttention ||
        (report.isOwnPolicyExpenseChat && !isReportArchived);
    if (!isWantedWhenHidden && isHiddenForCurrentUser(report)) {
        return {shouldDisplay: false};
    }
    return {
        shouldDisplay: shouldReportBeInOptionList({
            report,
            chatReport,
            currentReportId: currentReportID,
            ...settings.get(),
            excludeEmptyChats: true,
            doesReportHaveViolations,
            draftComment,
            includeSelfDM: true,
            isReportArchived,
        }),
    };
}

/**
 * The first match wins, so a pinned report with an error and a draft counts as pinned. An archived
 * report with an error skips ERROR, but a draft still makes it DRAFT instead of ARCHIVED.
 */
function getCategory(report: Report, state: ReportState, {hasErrorsOtherThanFailedReceipt}: DisplayDecision): LHNCategory {
    if (report.isPinned || state.requiresAttention) {
        return LHN_CATEGORY.PINNED_AND_GBR;
    }
    const isArchived = isArchivedNonExpenseReport(report, isReportIDArchived(report.reportID));
    if (hasErrorsOtherThanFailedReceipt && !isArchived) {
        return LHN_CATEGORY.ERROR;
    }
    if (getDraftComment(report.reportID)) {
        return LHN_CATEGORY.DRAFT;
    }
    return isArchived ? LHN_CATEGORY.ARCHIVED : LHN_CATEGORY.NON_ARCHIVED;
}

/** What places a report in the inbox; nothing for one that has no row. Only a report that stands by its name has it computed. */
export function getMiniReport(report: Report, state: ReportState | undefined, currentReportID?: string): MiniReport | undefined {
    const {reportID} = report;
    // A report with an empty ID or without a state gets no decision, and so no row.
    const decision = reportID && state ? shouldDisplayReportInLHN(report, state, currentReportID) : undefined;
    if (!state || !decision?.shouldDisplay) {
        return undefined;
    }
    const category = getCategory(report, state, decision);
    // Depends on the numeric order of the categories: NON_ARCHIVED and those above it go by time,
    // the lower ones by name. In focus mode all go by name.
    const isByTime = category >= LHN_CATEGORY.NON_ARCHIVED && !isInFocusMode();
    // Only one sort key is filled. A draft gets its name and an empty time, so a new message
    // leaves its entry as it was; an ordinary chat outside focus mode gets its time and no name.
    return {
        reportID,
        category,
        lastVisibleActionCreated: isByTime ? (report.lastVisibleActionCreated ?? '') : '',
        displayName: isByTime ? undefined : (getDerivedReportName(reportID) ?? ''),
        brickRoadStatus: state.brickRoadStatus,
    };
}

/** The entries of those of the given reports that have a row. */
export function getReportsToDisplayInLHN(
    reports: readonly Report[],
    getState: (reportID: string) => ReportState | undefined,
    currentReportID?: string,
): MiniReport[] {
    // `?? []` makes a report without a row vanish from the result. The others keep the order of
    // the input; nothing is sorted here.
    return reports.flatMap((report) => getMiniReport(report, getState(report.reportID), currentReportID) ?? []);
}
