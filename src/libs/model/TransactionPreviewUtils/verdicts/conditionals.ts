/*
 * Decides which parts of an expense's preview card are shown and whether it is marked as needing
 * attention. createTransactionPreviewConditionals reads the display fields from the details in its
 * input and hands the whole input to needsAttention for the mark. That check joins broken rules,
 * missing fields, a hold in force and stored errors, and one is enough. isHoldInForce also serves
 * the code that writes the card's text, so both agree on holds. getIOUPayerAndReceiver stands
 * apart and tells payer from receiver by the sign of an amount.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isMessageDeleted} from '@/libs/model/ReportActionsUtils/facts/states';
import {isPaid, isReportApproved} from '@/libs/model/ReportUtils/facts/states';
import {isReportOwner} from '@/libs/model/ReportUtils/relations/people';
import {hasReportViolations} from '@/libs/model/ReportUtils/relations/reportFields';
import {isReportInGroupPolicy} from '@/libs/model/ReportUtils/relations/states';
import type {TransactionDetails} from '@/libs/model/ReportUtils/relations/transactionDetails';
import {hasActionWithErrorsForTransaction, hasReceiptError} from '@/libs/model/ReportUtils/verdicts/errors';
import {isDistanceRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isOnHold, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils/facts/waypoints';
import {isUnreportedAndHasInvalidDistanceRateTransaction} from '@/libs/model/TransactionUtils/relations/merchant';
import {hasMissingLumireadFields} from '@/libs/model/TransactionUtils/relations/requiredFields';
import {hasNoticeTypeViolation, hasViolation, hasWarningTypeViolation, type Viewer} from '@/libs/model/TransactionUtils/relations/violations';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, PersonalDetails, PersonalDetailsList, Report, ReportAction, Transaction, TransactionViolations} from '@/types';

const {VIOLATION_TYPES} = CONST;

export type TransactionPreviewInput = {
    iouReport: Maybe<Report>;
    transaction: Maybe<Transaction>;
    action: Maybe<ReportAction>;
    violations: TransactionViolations;
    transactionDetails: Maybe<Partial<TransactionDetails>>;
    isBillSplit: boolean;
    isReportAPolicyExpenseChat?: boolean;
    areThereDuplicates?: boolean;
    currentUserEmail?: string;
    currentUserAccountID?: number;
};

/** A hold says nothing any more once the whole report has been approved or paid. */
export function isHoldInForce({iouReport, transaction}: TransactionPreviewInput): boolean {
    // A pending `partial` field outweighs the paid or approved state: a held expense in a paid
    // report with that field set gives isDecided false, so its hold still counts.
    const isDecided = (isPaid(iouReport) || isReportApproved({report: iouReport})) && !iouReport?.pendingFields?.partial;
    return isOnHold(transaction) && !isDecided;
}

function breaksRules(input: TransactionPreviewInput): boolean {
    const {iouReport, transaction, violations, currentUserEmail = getCurrentUserEmail(), currentUserAccountID = getCurrentUserAccountID()} = input;
    // The tuple is spread into the violation checks below, so its order has to stay that of their
    // parameters, with the extra `true` coming after it.
    const viewer: Viewer = [currentUserEmail, currentUserAccountID, iouReport, getPolicy(iouReport?.policyID)];
    // Matters for distance expenses alone, as the last condition below shows. A changed amount of
    // another type, such as a warning, does not count here.
    const hasChangedAmount = violations.some(
        ({name, type}) => name === CONST.VIOLATIONS.MODIFIED_AMOUNT && (type === VIOLATION_TYPES.VIOLATION || type === VIOLATION_TYPES.NOTICE),
    );
    return (
        isUnreportedAndHasInvalidDistanceRateTransaction(transaction) ||
        (isReportInGroupPolicy(iouReport) && hasNoticeTypeViolation(transaction, violations, ...viewer, true)) ||
        hasWarningTypeViolation(transaction, violations, ...viewer) ||
        hasViolation(transaction, violations, ...viewer, true) ||
        (isDistanceRequest(transaction) && hasChangedAmount)
    );
}

function needsAttention(input: TransactionPreviewInput): boolean {
    const {iouReport, transaction} = input;
    return (
        breaksRules(input) ||
        hasMissingLumireadFields(transaction, iouReport) ||
        isHoldInForce(input) ||
        (isReportOwner(iouReport) && hasReportViolations(iouReport?.reportID)) ||
        hasActionWithErrorsForTransaction(iouReport?.reportID, transaction) ||
        hasReceiptError(transaction) ||
        // An edit was refused, and its row in the expense says why.
        Object.values(transaction?.errorFields ?? {}).some((errors) => !isEmptyObject(errors ?? {}))
    );
}

/** Which parts the card of an expense has. */
export function createTransactionPreviewConditionals(input: TransactionPreviewInput) {
    const {transaction, action, transactionDetails, isBillSplit, isReportAPolicyExpenseChat = false, areThereDuplicates = false} = input;
    const {amount = 0, comment, merchant, tag, category} = transactionDetails ?? {};
    const isPlaceholder = merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT || merchant === CONST.TRANSACTION.DEFAULT_MERCHANT;
    // While stops are still being fetched and no amount is known, the merchant stays hidden. A
    // missing amount has become 0 above and counts as unknown, so an expense with 1200 keeps its
    // merchant during the fetch.
    const shouldShowMerchant = !!merchant && !isPlaceholder && !(isFetchingWaypointsFromServer(transaction) && !amount);
    const sharers = getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.IOU)?.participantAccountIDs ?? [];
    // Merchant and description exclude each other: the description steps in when no merchant is
    // shown and no scan is running. The skeleton stands for an expense with no data yet, so a
    // deleted message or a pending delete rules it out.
    return {
        shouldShowSkeleton:
            isEmptyObject(transaction ?? {}) && !isMessageDeleted(action) && action?.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
        shouldShowTag: !!tag && isReportAPolicyExpenseChat,
        shouldShowRBR: needsAttention(input),
        shouldShowCategory: !isCategoryMissing(category) && isReportAPolicyExpenseChat,
        shouldShowKeepButton: areThereDuplicates,
        shouldShowSplitShare: isBillSplit && amount > 0 && sharers.includes(getCurrentUserAccountID()),
        shouldShowMerchant,
        shouldShowDescription: !!comment && !shouldShowMerchant && !isScanning(transaction),
    };
}

const NOBODY: PersonalDetails = {accountID: CONST.REPORT.OWNER_ACCOUNT_ID_FAKE, avatar: ''};

export function getIOUPayerAndReceiver(managerID: number, ownerAccountID: number, people: Maybe<PersonalDetailsList>, amount: number) {
    // The fallback person covers a missing list as a whole. A list that lacks one of the IDs gives
    // undefined on that side, which the caller has to expect.
    const [owner, manager] = people ? [people[ownerAccountID], people[managerID]] : [NOBODY, NOBODY];
    // With amount 500 or 0 the owner is `from` and the manager `to`; with -500 they swap.
    return amount < 0 ? {from: manager, to: owner} : {from: owner, to: manager};
}
