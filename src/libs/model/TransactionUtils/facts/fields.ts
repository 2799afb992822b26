/** The fields of an expense as the app shows them: what somebody changed wins over what was there first. */
import {CONST} from '@/CONST';
import {getCleanedTagName, getCommaSeparatedTagNameWithSanitizedColons, getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import type {Attendee, Maybe, Transaction} from '@/types';

export {getTagArrayFromName};

type Expense = Maybe<Partial<Transaction>>;

/** The other way round, and never a negative zero. */
export function negate(amount: number): number {
    return amount ? -amount : 0;
}

/** The amount that counts, with the sign that it is stored with. */
export function getStoredAmount(transaction: Expense): number {
    return Number(transaction?.modifiedAmount) || transaction?.amount || 0;
}

/**
 * Expense reports and unreported expenses store their amounts the other way round. With one of the first three flags an expense comes out
 * positive and a refund negative; without, the amount has no sign.
 */
export function getAmount(
    transaction: Expense,
    isFromExpenseReport = false,
    isFromTrackedExpense = false,
    allowNegative = false,
    disableOppositeConversion = false,
): number {
    if (!isFromExpenseReport && !isFromTrackedExpense && !allowNegative) {
        return Math.abs(getStoredAmount(transaction));
    }
    return disableOppositeConversion ? transaction?.amount || 0 : negate(getStoredAmount(transaction));
}

function signForView(amount: number | undefined, isFromExpenseReport: boolean): number {
    return isFromExpenseReport ? negate(amount ?? 0) : Math.abs(amount ?? 0);
}

export function getTaxAmount(transaction: Expense, isFromExpenseReport = false): number {
    return signForView(transaction?.taxAmount, isFromExpenseReport);
}

/** What the card was charged before conversion, without a sign. */
export function getOriginalAmount(transaction: Expense): number {
    return Math.abs(transaction?.originalAmount ?? 0);
}

/** An expense that was never converted has its own first amount for the original. */
export function getOriginalAmountForDisplay(transaction: Expense, isFromExpenseReport = false): number {
    return signForView(transaction?.originalAmount || transaction?.amount, isFromExpenseReport);
}

export function getCurrency(transaction: Expense): string {
    return transaction?.modifiedCurrency || transaction?.currency || CONST.CURRENCY.USD;
}

export function getOriginalCurrency(transaction: Expense): string {
    return transaction?.originalCurrency ?? '';
}

/** "1.0875 EUR/USD": what one unit of the original currency came to. Empty for an expense that was not converted. */
export function getExchangeRate(transaction: Expense): string {
    const {amount, currency, originalAmount, originalCurrency} = transaction ?? {};
    if (!amount || !originalAmount || !originalCurrency || originalCurrency === currency) {
        return '';
    }
    return `${Number(Math.abs(amount / originalAmount).toPrecision(6))} ${originalCurrency}/${currency}`;
}

/** Can be compared as text. */
export function getCreated(transaction: Expense): string {
    return transaction?.modifiedCreated || transaction?.created || '';
}

/** Without the time that a new expense may have: "yyyy-MM-dd". */
export function getCreatedDay(transaction: Expense): string {
    return getCreated(transaction).slice(0, CONST.DATE.FNS_FORMAT_STRING.length);
}

/** "yyyy-MM-dd". Nothing before the card's bank has booked it. */
export function getPostedDay(transaction: Expense): string | undefined {
    return transaction?.posted?.replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3');
}

/** As the record has it. `getMerchant` writes that of a distance expense anew. */
export function getStoredMerchant(transaction: Expense): string {
    return transaction?.modifiedMerchant || transaction?.merchant || '';
}

/** HTML */
export function getDescription(transaction: Expense): string {
    return transaction?.comment?.comment ?? '';
}

export function getCategory(transaction: Expense): string {
    return transaction?.category ?? '';
}

/** As it is stored: one level, or all of them without an index. */
export function getTag(transaction: Expense, level?: number): string {
    const tag = transaction?.tag ?? '';
    return level === undefined ? tag : (getTagArrayFromName(tag)[level] ?? '');
}

export function getTagForDisplay(transaction: Expense, level?: number): string {
    return level === undefined ? getCommaSeparatedTagNameWithSanitizedColons(getTag(transaction)) : getCleanedTagName(getTag(transaction, level));
}

export function getTaxCode(transaction: Expense): string {
    return transaction?.taxCode ?? '';
}

export function getBillable(transaction: Expense): boolean {
    return !!transaction?.billable;
}

/** An expense is reimbursable unless it says otherwise. */
export function getReimbursable(transaction: Expense): boolean {
    return transaction?.reimbursable ?? true;
}

export function getRateID(transaction: Expense): string | undefined {
    return transaction?.comment?.customUnit?.customUnitRateID;
}

export function getMCCGroup(transaction: Expense): Transaction['mccGroup'] {
    return transaction?.modifiedMCCGroup || transaction?.mccGroup;
}

export function getCardID(transaction: Expense): number {
    return transaction?.cardID ?? CONST.DEFAULT_NUMBER_ID;
}

export function getCardName(transaction: Expense): string {
    return transaction?.cardName ?? '';
}

export function getAttendeesListDisplayString(attendees: Maybe<readonly Attendee[]>): string {
    return (attendees ?? [])
        .map(({displayName, login, email}) => displayName || login || email)
        .filter(Boolean)
        .join(', ');
}
