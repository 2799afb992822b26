import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import {calculateAmount} from '@/libs/model/IOURequestUtils';
import {getCommaSeparatedTagNameWithSanitizedColons} from '@/libs/model/PolicyUtils';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils';
import {canEditMoneyRequest, getDisplayNameForParticipant, getTransactionDetails, isIOUReport} from '@/libs/model/ReportUtils';
import {
    createTransactionPreviewConditionals,
    getIOUPayerAndReceiver,
    getTransactionPreviewTextAndTranslationPaths,
    type TransactionPreviewInput,
    type TranslationPathOrText,
} from '@/libs/model/TransactionPreviewUtils';
import {getCurrency, getStoredAmount} from '@/libs/model/TransactionUtils';
import {getViolationTranslation} from '@/libs/model/ViolationsUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicyTags} from '@/libs/records/policies';
import {getTransactionsOfOriginal} from '@/libs/records/transactions';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {isReceiptError} from '@/libs/text/ErrorUtils';
import {translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Report, ReportAction, Transaction} from '@/types';

type CardSubject = Omit<TransactionPreviewInput, 'transactionDetails'> & {
    shouldShowPayerAndReceiver?: boolean;
    /** Errors stand beneath the card, which doesn't repeat them. */
    errors?: Transaction['errors'];
};

export type ExpenseCard = ReturnType<typeof describeExpenseCard>;

const say = (piece: TranslationPathOrText) => ('text' in piece ? piece.text : translateLocal(piece.translationPath));

function describeProblem(piece: TranslationPathOrText, errors: CardSubject['errors']): string {
    const key = 'text' in piece ? piece.text : piece.translationPath;
    const isTold = Object.values(errors ?? {}).some((error) => error === key || (isReceiptError(error) && key === 'iou.error.receiptFailureMessageShort'));
    return isTold ? '' : say(piece) || translateLocal('violations.reviewRequired');
}

function describeOwnShare({transaction, action}: CardSubject, total: number, currency: string): string {
    const accountID = getCurrentUserAccountID();
    const sharers = getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.IOU)?.participantAccountIDs ?? [];
    const isPayer = action?.actorAccountID === accountID;
    // Whoever has paid may have corrected a share since, and who owes it sees no other.
    const owed = isPayer ? undefined : getTransactionsOfOriginal(transaction?.transactionID)[0];
    const agreed = transaction?.comment?.splits?.find((split) => split.accountID === accountID)?.amount;
    const share = owed ? getStoredAmount(owed) : (agreed ?? calculateAmount(Math.max(sharers.length - 1, 1), total, currency, isPayer));
    return translateLocal('expenseView.yourSplit', {amount: convertToDisplayString(Math.abs(share), owed ? getCurrency(owed) : currency)});
}

/** What an expense adds to the debt between two people. Either may have paid for it: below zero, the report's owner owes it. */
export function getShareOfDebt({ownerAccountID}: Report, transaction: Transaction, action: Maybe<ReportAction>): number {
    const isOwedByOwner = !!action && action.actorAccountID !== ownerAccountID;
    return isOwedByOwner ? -getStoredAmount(transaction) : getStoredAmount(transaction);
}

function describeDirection(report: Report, transaction: Transaction, action: Maybe<ReportAction>): string {
    const managerID = report.managerID ?? CONST.DEFAULT_NUMBER_ID;
    const ownerAccountID = report.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID;
    const people = {[managerID]: {accountID: managerID}, [ownerAccountID]: {accountID: ownerAccountID}};
    const {from, to} = getIOUPayerAndReceiver(managerID, ownerAccountID, people, getShareOfDebt(report, transaction, action));
    const name = (person: typeof from) => getDisplayNameForParticipant({accountID: person?.accountID, shouldUseShortForm: true});
    return translateLocal('expenseView.fromTo', {from: name(from), to: name(to)});
}

/** The lines of an expense's card as plain texts. One that the card doesn't have is empty. */
export function describeExpenseCard(subject: CardSubject) {
    const {transaction, action, iouReport, violations} = subject;
    const details = getTransactionDetails(transaction);
    const {amount = 0, currency = CONST.CURRENCY.USD, merchant = '', comment = '', category = '', tag} = details ?? {};
    const violation = violations.find(({name}) => name !== CONST.VIOLATIONS.HOLD);
    const violationHtml = violation && getViolationTranslation(violation, translateLocal, canEditMoneyRequest(action), getPolicyTags(iouReport?.policyID));
    const input = {...subject, transactionDetails: details, violationMessage: violationHtml && Parser.htmlToText(violationHtml)};
    const shows = createTransactionPreviewConditionals(input);
    const texts = getTransactionPreviewTextAndTranslationPaths(input);
    const description = shows.shouldShowDescription ? StringUtils.lineBreaksToSpaces(Parser.htmlToText(comment)) : '';
    const hasDirection = subject.shouldShowPayerAndReceiver && isIOUReport(iouReport);
    return {
        isLoading: shows.shouldShowSkeleton,
        heading: texts.previewHeaderText.map(say).join(''),
        name: shows.shouldShowMerchant ? merchant : description,
        amount: say(texts.displayAmountText),
        category: shows.shouldShowCategory ? getDecodedCategoryName(category) : '',
        tag: shows.shouldShowTag ? getCommaSeparatedTagNameWithSanitizedColons(tag) : '',
        share: shows.shouldShowSplitShare ? describeOwnShare(subject, amount, currency) : '',
        direction: hasDirection && iouReport && transaction ? describeDirection(iouReport, transaction, action) : '',
        problem: shows.shouldShowRBR ? describeProblem(texts.RBRMessage, subject.errors) : '',
    };
}
