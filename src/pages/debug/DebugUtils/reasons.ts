/*
 * Turns the verdicts that the inbox code reaches about a report into translation keys, which say
 * why its row is shown and why it has a dot. Three helpers each ask one library function for a
 * reason and put a prefix before it. explainRow reads the report and what belongs to it from the
 * store, then calls the helpers. The red dot has to come before the visibility reason, which takes
 * its presence as input.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {reportStates} from '@/libs/KorundDerived/reportAttributes';
import {generateReportAttributes, getReasonAndReportActionThatRequiresAttention, isArchivedReport} from '@/libs/model/ReportUtils';
import {type OptionListInput, reasonForReportToBeInOptionList} from '@/libs/model/ReportUtils/verdicts/listReason';
import {shouldDisplayReportInLHN} from '@/libs/model/SidebarUtils/lists/inclusion';
import {getReasonAndReportActionThatHasRedBrickRoad} from '@/libs/model/SidebarUtils/verdicts/redDot';
import {getMember} from '@/libs/records/getMember';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport, getReportNameValuePairs} from '@/libs/records/reports';
import type {Report, ReportAction} from '@/types';

const {REPORT_IN_LHN_REASONS} = CONST;

type RowInput = Pick<OptionListInput, 'report' | 'chatReport' | 'doesReportHaveViolations' | 'isReportArchived' | 'betas' | 'draftComment'> & {
    hasRBR?: boolean;
    isInFocusMode?: boolean;
};

export type DotReason = {reason: PlainTranslationKey; reportAction?: ReportAction};

/** Why a report has a row in the inbox. */
export function getReasonForShowingRowInLHN({hasRBR = false, isInFocusMode = false, ...input}: RowInput): PlainTranslationKey | null {
    if (!input.report) {
        return null;
    }
    // These fixed arguments are not part of RowInput, so callers can't choose them and the answer
    // doesn't depend on which report is open.
    const reason = reasonForReportToBeInOptionList({...input, isInFocusMode, currentReportId: '-1', excludeEmptyChats: true, includeSelfDM: true});
    // These two reasons already speak of an error, so they stay even when there is a red dot.
    // Under a red dot any other reason, null included, gives way to hasRBR.
    const saysErrorItself = reason === REPORT_IN_LHN_REASONS.HAS_ADD_WORKSPACE_ROOM_ERRORS || reason === REPORT_IN_LHN_REASONS.HAS_IOU_VIOLATIONS;
    if (hasRBR && !saysErrorItself) {
        return 'debug.reasonVisibleInLHN.hasRBR';
    }
    // With no reason or the default one, what is left is that the row is focused. Other reasons
    // become the end of the key, so a new one needs a translation by that name.
    return reason === null || reason === REPORT_IN_LHN_REASONS.DEFAULT ? 'debug.reasonVisibleInLHN.isFocused' : `debug.reasonVisibleInLHN.${reason}`;
}

/**
 * Read by position, because the helper below takes the same values in another order: transactions
 * and their violations (5 and 6) come before hasViolations and reportErrors (3 and 4). A parameter
 * put into the middle of the library function shifts these numbers.
 */
type RedDotInput = Parameters<typeof getReasonAndReportActionThatHasRedBrickRoad>;

/** Why a row has a red dot. */
export function getReasonAndReportActionForRBRInLHNRow(
    report: RedDotInput[0],
    chatReport: RedDotInput[1],
    reportActions: RedDotInput[2],
    transactions: RedDotInput[5],
    transactionViolations: RedDotInput[6],
    hasViolations: RedDotInput[3],
    reportErrors: RedDotInput[4],
    isReportArchived = false,
): DotReason | null {
    const red = getReasonAndReportActionThatHasRedBrickRoad(
        report,
        chatReport,
        reportActions,
        hasViolations,
        reportErrors,
        transactions,
        transactionViolations,
        isReportArchived,
    );
    // A null verdict passes through as null, so the caller can test for a dot with a plain truth
    // check.
    return red && {reason: `debug.reasonRBR.${red.reason}`, reportAction: red.reportAction};
}

/** Why a row has a green dot. */
export function getReasonAndReportActionForGBRInLHNRow(report: Report, parentReportAction?: ReportAction, isReportArchived = false): DotReason | null {
    const green = getReasonAndReportActionThatRequiresAttention(report, parentReportAction, isReportArchived);
    return green && {reason: `debug.reasonGBR.${green.reason}`, reportAction: green.reportAction};
}

export type RowReasons = {visible: PlainTranslationKey | null; green: DotReason | null; red: DotReason | null};

/** What the inbox makes of a report, and why. */
export function explainRow(reportID: string): RowReasons {
    const report = getReport(reportID);
    if (!report) {
        return {visible: null, green: null, red: null};
    }
    const isReportArchived = isArchivedReport(getReportNameValuePairs(reportID));
    const chatReport = getReport(report.chatReportID);
    // The two violation flags are not interchangeable: hasAnyViolations goes to the red dot,
    // hasViolationsToDisplayInLHN to the reason for the row.
    const {reportErrors, hasAnyViolations, hasViolationsToDisplayInLHN, parentReportAction} = generateReportAttributes({report, chatReport, isReportArchived});
    const red = getReasonAndReportActionForRBRInLHNRow(
        report,
        chatReport,
        getAllReportActions(reportID),
        undefined,
        undefined,
        hasAnyViolations,
        reportErrors,
        isReportArchived,
    );
    const green = getReasonAndReportActionForGBRInLHNRow(report, parentReportAction, isReportArchived);
    const state = reportStates.get(reportID);
    // A report without a derived state counts as hidden. Its dots are still returned, so visible
    // can be null while green or red is set.
    const isShown = !!state && shouldDisplayReportInLHN(report, state).shouldDisplay;
    return {
        // The reason is asked for as if there were a row.
        visible: !isShown
            ? null
            : getReasonForShowingRowInLHN({
                  report,
                  chatReport,
                  doesReportHaveViolations: hasViolationsToDisplayInLHN,
                  hasRBR: !!red,
                  isReportArchived,
                  isInFocusMode: Korund.get(KORUNDKEYS.NVP_PRIORITY_MODE) === CONST.PRIORITY_MODE.GSD,
                  betas: Korund.get(KORUNDKEYS.BETAS),
                  draftComment: getMember(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT, reportID),
              }),
        green,
        red,
    };
}
