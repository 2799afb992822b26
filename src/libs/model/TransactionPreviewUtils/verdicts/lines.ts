/*
 * Writes the text of an expense's preview card: a header of date, kind and status, the amount, and
 * one message about what is wrong. getTransactionPreviewTextAndTranslationPaths is the entry, and
 * the helpers behind it return at the first case that fits, so the order of their checks is the
 * priority. Pieces are translation keys or ready text, which leaves translating to the caller. For
 * problems, a violation comes before missing fields and holds, then a failed receipt, then errors
 * on the report's actions; several problems can shrink to a request for review.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages/types';
import {type ActionsOrList, getLinkedTransactionID, getOriginalMessageOfType, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import {getShownState, isPaid, isReportApproved} from '@/libs/model/ReportUtils/facts/states';
import {isReportInGroupPolicy} from '@/libs/model/ReportUtils/relations/states';
import {hasReceiptError} from '@/libs/model/ReportUtils/verdicts/errors';
import {getCreated} from '@/libs/model/TransactionUtils/facts/fields';
import {isDistanceRequest, isManagedCardTransaction, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isAmountUnread, isCreatedMissing, isPending, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {hasPendingRTERViolation} from '@/libs/model/TransactionUtils/facts/violationLists';
import {isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils/facts/waypoints';
import {getFormattedCreated} from '@/libs/model/TransactionUtils/relations/dates';
import {hasMissingLumireadFields} from '@/libs/model/TransactionUtils/relations/requiredFields';
import {getAllReportActions} from '@/libs/records/reportActions';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import type {Maybe, Transaction, TransactionViolations} from '@/types';
import {isHoldInForce, type TransactionPreviewInput} from './conditionals';

/** A piece of a line: ready, or to be translated. */
export type TranslationPathOrText = {translationPath: PlainTranslationKey} | {text: string};

const SEPARATOR = {text: ` ${CONST.DOT_SEPARATOR} `};

const isBlocking = ({type}: TransactionViolations[number]) => type === CONST.VIOLATION_TYPES.VIOLATION;

/**
 * One violation can stand for several missing tag levels: `errorIndexes` of [0, 2] counts as 2,
 * which calls for a review even though the list holds one entry. Without indexes it adds 0.
 */
function getMultiLevelTagViolationsCount(violations: TransactionViolations): number {
    return violations
        .filter((violation) => isBlocking(violation) && violation.name === CONST.VIOLATIONS.SOME_TAG_LEVELS_REQUIRED)
        .reduce((count, {data}) => count + (data?.errorIndexes?.length ?? 0), 0);
}

/** The card has room for one short problem. Anything more asks for a review. */
export function getViolationTranslatePath(
    violations: TransactionViolations,
    hasFieldErrors: boolean,
    message: string,
    isHeld: boolean,
    countsOnlyBlocking: boolean,
): TranslationPathOrText {
    const counted = countsOnlyBlocking ? violations.filter(isBlocking) : violations;
    // A hold or a missing field matters here just when a counted violation stands beside it. One
    // blocking violation with a short message gives the message; the same one on a held expense
    // gives the review text. The length limit holds even when nothing is counted.
    const isTooMuch =
        counted.length > 1 ||
        getMultiLevelTagViolationsCount(counted) > 1 ||
        message.length > CONST.REPORT_VIOLATIONS.RBR_MESSAGE_MAX_CHARACTERS_FOR_PREVIEW ||
        (counted.length > 0 && (hasFieldErrors || isHeld));
    return isTooMuch ? {translationPath: 'violations.reviewRequired'} : {text: message};
}

/** The newest error of each action that is about this expense or about none, each text once. */
export function getUniqueActionErrorsForTransaction(actions: ActionsOrList, transaction: Maybe<Transaction>): string[] {
    const messages = listActions(actions).flatMap((action) => {
        // The keys are sorted as text, so the last one is the newest as long as they are equally
        // long. An action whose newest error is no string adds nothing, and its older errors are
        // not tried.
        const newest = action.errors?.[Object.keys(action.errors).sort().at(-1) ?? ''];
        const isOfAnother = (getLinkedTransactionID(action) || transaction?.transactionID) !== transaction?.transactionID;
        return typeof newest === 'string' && newest && !isOfAnother ? [newest] : [];
    });
    return [...new Set(messages)];
}

export type TransactionPreviewTextInput = TransactionPreviewInput & {
    /** What is said of the first violation, as plain text. */
    violationMessage?: string;
};

function describeProblem(input: TransactionPreviewTextInput): TranslationPathOrText {
    const {iouReport, transaction, violations, violationMessage} = input;
    const isHeld = isHoldInForce(input);
    const hasFieldErrors = hasMissingLumireadFields(transaction, iouReport);
    // The hold is left out because isHeld speaks for it, and stops doing so once the report is
    // decided. On a paid report with a hold and one missing category, one violation remains and
    // its message can be shown.
    const others = violations.filter(({name}) => name !== CONST.VIOLATIONS.HOLD);
    if (violationMessage && others.length > 0) {
        return getViolationTranslatePath(others, hasFieldErrors, violationMessage, isHeld, !isReportInGroupPolicy(iouReport));
    }
    if (hasFieldErrors || isHeld) {
        return {translationPath: !isHeld ? 'iou.receiptMissingDetails' : hasFieldErrors ? 'violations.reviewRequired' : 'violations.hold'};
    }
    if (hasReceiptError(transaction)) {
        return {translationPath: 'iou.error.receiptFailureMessageShort'};
    }
    // Texts arrive without repeats, so two actions with the same error still show it, while two
    // different ones ask for a review.
    const [error = '', ...more] = getUniqueActionErrorsForTransaction(getAllReportActions(iouReport?.reportID), transaction);
    if (more.length > 0) {
        return {translationPath: 'violations.reviewRequired'};
    }
    return isPlainTranslationKey(error) ? {translationPath: error} : {text: error};
}

/**
 * The first match wins: split, invoice, per diem, distance, card, and cash for the rest.
 */
function findKind({transaction, iouReport, isBillSplit}: TransactionPreviewInput): PlainTranslationKey {
    if (isBillSplit || isInvoiceReport(iouReport)) {
        return isBillSplit ? 'iou.splitDone' : 'common.invoice';
    }
    if (isDistanceRequest(transaction) || isPerDiemRequest(transaction)) {
        return isPerDiemRequest(transaction) ? 'common.perDiem' : 'common.distance';
    }
    return isManagedCardTransaction(transaction) ? 'iou.card' : 'iou.cash';
}

function findStatus(input: TransactionPreviewInput): PlainTranslationKey | undefined {
    const {iouReport, transaction, violations} = input;
    // A held expense shows no status, even in a canceled report; undefined drops the part from the
    // header.
    if (isHoldInForce(input)) {
        return undefined;
    }
    if (iouReport?.isCancelledIOU) {
        return 'iou.canceled';
    }
    const shown = getShownState(iouReport);
    // Paid is asked first, so a report that is both paid and approved reads as settled.
    if (isPaid(shown) || isReportApproved({report: shown})) {
        return isPaid(shown) ? 'iou.settledLedgerra' : 'iou.approved';
    }
    if (isPending(transaction)) {
        return 'iou.pending';
    }
    return hasPendingRTERViolation(violations) ? 'iou.pendingMatch' : undefined;
}

function describeAmount({transaction, action, transactionDetails}: TransactionPreviewInput): TranslationPathOrText {
    if (isScanning(transaction)) {
        return {translationPath: 'iou.receiptStatusTitle'};
    }
    // The same test hides the merchant in the card's conditions, so the pending text appears
    // without a merchant beside it.
    if (isFetchingWaypointsFromServer(transaction) && !transactionDetails?.amount) {
        return {translationPath: 'iou.fieldPending'};
    }
    if (isAmountUnread(transaction)) {
        return {translationPath: 'common.error.missingAmount'};
    }
    // Of a deleted expense only its action is left.
    const {amount, currency} = transactionDetails ?? getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.IOU) ?? {};
    return {text: convertToDisplayString(amount, currency)};
}

/** The lines of an expense's card: "Mar 1 • Cash • Approved", the amount, and what is wrong (an empty text when nothing is). */
export function getTransactionPreviewTextAndTranslationPaths(input: TransactionPreviewTextInput) {
    const {transaction} = input;
    const {MONTH_DAY_ABBR_FORMAT, MONTH_DAY_YEAR_ABBR_FORMAT} = CONST.DATE;
    // The year is left out for expenses of the device's current year; one from last December, seen
    // in January, shows it.
    const isOfThisYear = getCreated(transaction).startsWith(String(new Date().getFullYear()));
    const day = isCreatedMissing(transaction) ? '' : getFormattedCreated(transaction, isOfThisYear ? MONTH_DAY_ABBR_FORMAT : MONTH_DAY_YEAR_ABBR_FORMAT);
    const status = findStatus(input);
    // A missing date or status leaves its part out instead of an empty piece, so no separator
    // dangles. Three parts become five pieces, the kind alone just one.
    const parts: TranslationPathOrText[] = [...(day ? [{text: day}] : []), {translationPath: findKind(input)}, ...(status ? [{translationPath: status}] : [])];
    return {
        previewHeaderText: parts.flatMap((part, index) => (index > 0 ? [SEPARATOR, part] : [part])),
        displayAmountText: describeAmount(input),
        RBRMessage: describeProblem(input),
    };
}
