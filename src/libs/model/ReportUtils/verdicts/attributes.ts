/*
 * Gathers the verdicts that the list of chats needs: violations, errors, the need for attention,
 * and the action and thread tied to a report. `generateReportAttributes` picks the actions to
 * judge by, given ones before stored ones, and hands them to the separate checks. The red dot of
 * an expense chat comes from its owner's reports in the same workspace, which
 * `isDraftWithViolations` tests.
 */
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {getOneTransactionThreadReportID} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {hasVisibleViolationsForUser, type ViolationSource} from '@/libs/model/TransactionUtils/relations/violations';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReportsOfOwner} from '@/libs/records/reports';
import type {Maybe, Report, ReportAction, ReportActions} from '@/types';
import {isMoneyRequestReport, isPolicyExpenseChat} from '../facts/kinds';
import {isOpenReport, isPaid} from '../facts/states';
import {getThreadParentAction, isDraftReport} from '../relations/lookups';
import {isReportOwner} from '../relations/people';
import {hasReportViolations} from '../relations/reportFields';
import {hasNoticeTypeViolations, hasViolations, hasWarningTypeViolations} from '../relations/violations';
import {requiresAttentionFromCurrentUser} from './attention';
import {getAllReportErrors, type ReportErrors} from './errors';

/** The owner has to put something right before they hand the report in. */
export function isDraftWithViolations(report: Maybe<Report>, violations?: ViolationSource): boolean {
    if (!isMoneyRequestReport(report) || !isOpenReport(report)) {
        return false;
    }
    const [accountID, email] = [getCurrentUserAccountID(), getCurrentUserEmail()];
    // Both tests must hold: there is a violation that this user can see, and at least one of the
    // three kinds is found.
    return (
        hasVisibleViolationsForUser(report, violations, email, accountID, getPolicy(report?.policyID)) &&
        [hasViolations, hasWarningTypeViolations, hasNoticeTypeViolations].some((hasKind) => hasKind(report?.reportID, violations, accountID, email, true))
    );
}

/** The user's own expense chat shows the red dot while a report that they have not submitted yet breaks a rule. */
export function shouldDisplayViolationsRBRInLHN(report: Maybe<Report>, violations?: ViolationSource): boolean {
    if (!isPolicyExpenseChat(report) || !isReportOwner(report)) {
        return false;
    }
    // The reports are looked up by the chat's workspace and the current user, not by the chat
    // itself. One that fails is enough.
    return getReportsOfOwner(report?.policyID, getCurrentUserAccountID()).some((own) => isDraftWithViolations(own, violations));
}

/** Without the two collections, the stored records are meant. */
type ReportAttributesInput = {
    report: Maybe<Report>;
    chatReport: Maybe<Report>;
    /**
     * Keyed as in the store, by collection key and report ID. A report that is missing here falls
     * back to its stored actions.
     */
    reportActions?: Maybe<Collection<ReportActions>>;
    transactionViolations?: ViolationSource;
    isReportArchived?: boolean;
};

export type ReportVerdicts = {
    /** Of its fields, not of its expenses. */
    doesReportHasViolations: boolean;
    hasViolationsToDisplayInLHN: boolean;
    /**
     * Adds the field violations to the flag above, but only for the report's owner and only until
     * it is paid.
     */
    hasAnyViolations: boolean;
    reportErrors: ReportErrors;
    hasErrors: boolean;
    oneTransactionThreadReportID: string | undefined;
    parentReportAction: ReportAction | undefined;
    requiresAttention: boolean;
};

/** What the list of chats has to know of a report, but for its name. */
export function generateReportAttributes({
    report,
    chatReport,
    reportActions,
    transactionViolations,
    isReportArchived = false,
}: ReportAttributesInput): ReportVerdicts {
    const getGivenActions = (reportID: string | undefined) =>
        reportID ? reportActions?.[memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID)] : undefined;
    // A set that was given but is empty still counts as given, since `??` passes over only null
    // and undefined.
    const ownActions = getGivenActions(report?.reportID) ?? getAllReportActions(report?.reportID);
    // The stored action steps in both when the parent's actions weren't given and when the given
    // ones lack this action. The result is also what `requiresAttentionFromCurrentUser` judges by.
    const parentReportAction = getGivenActions(report?.parentReportID)?.[report?.parentReportActionID ?? ''] ?? getThreadParentAction(report);
    // The fields are looked at only when `isDraftReport` holds; for other reports this is false at
    // once.
    const doesReportHasViolations = isDraftReport(report?.reportID) && hasReportViolations(report?.reportID);
    const hasViolationsToDisplayInLHN = shouldDisplayViolationsRBRInLHN(report, transactionViolations);
    const reportErrors = getAllReportErrors(report, ownActions, isReportArchived);
    // Example: a draft of somebody else's whose fields break a rule has `doesReportHasViolations`
    // true but `hasAnyViolations` false, since both ways to the latter ask for the owner.
    return {
        doesReportHasViolations,
        hasViolationsToDisplayInLHN,
        hasAnyViolations: hasViolationsToDisplayInLHN || (doesReportHasViolations && !isPaid(report) && isReportOwner(report)),
        reportErrors,
        hasErrors: !isEmptyObject(reportErrors),
        oneTransactionThreadReportID: getOneTransactionThreadReportID(report, chatReport, ownActions),
        parentReportAction,
        requiresAttention: requiresAttentionFromCurrentUser(report, parentReportAction, isReportArchived),
    };
}
