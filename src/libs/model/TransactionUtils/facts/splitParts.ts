import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import {apportion} from '@/libs/model/IOURequestUtils/facts/billShares';
import type {ReportAction, SplitExpense, Transaction, TransactionCustomUnit} from '@/types';
import {getCreatedDay, getCurrency, getStoredAmount, getStoredMerchant, negate} from './fields';

// The parts of a split expense, as the device shows them and the server keeps them.

/** What a row says of its part. The amount is what was spent, the description is HTML. */
export type PartEntry = Pick<SplitExpense, 'amount' | 'category' | 'created' | 'description' | 'merchant' | 'transactionID'> & {tag?: string};

/** A bill, or an expense that its parts have replaced. It counts on no report. */
export function isSplitOriginal(transaction: Pick<Transaction, 'reportID'>): boolean {
    return transaction.reportID === CONST.REPORT.SPLIT_REPORT_ID;
}

/** Only expenses of a workspace and tracked ones are split, and both keep their amounts the other way round. */
export function getAmountToSplit(original: Transaction): number {
    return negate(getStoredAmount(original));
}

/**
 * Each entry's part of the original's tax, as spent. A part that keeps its amount keeps its tax. Where that was rounded the other way, the
 * last part that changes makes up for it; a tax that somebody has typed is their own affair.
 */
export function apportionTax(original: Transaction, entries: readonly PartEntry[], parts: readonly Transaction[]): number[] {
    const currency = getCurrency(original);
    const amounts = entries.map(({amount}) => amount);
    const taxes = apportion(negate(original.taxAmount ?? 0), amounts, getAmountToSplit(original), currency);
    const mostByRounding = getSmallestStoredAmount(currency) * Math.max(entries.length, parts.length);
    let leftOver = 0;
    let lastChanged = -1;
    for (const [index, {amount, transactionID}] of entries.entries()) {
        const part = parts.find((known) => known.transactionID === transactionID);
        if (part && !hasTaxOf(original, part)) {
            continue;
        }
        if (!part || Math.abs(getStoredAmount(part)) !== Math.abs(amount)) {
            lastChanged = index;
            continue;
        }
        const difference = (taxes[index] ?? 0) - Math.sign(amount) * Math.abs(part.taxAmount ?? 0);
        leftOver += Math.abs(difference) <= mostByRounding ? difference : 0;
    }
    return taxes.map((tax, index) => (index === lastChanged ? tax + leftOver : tax));
}

function hasTaxOf(original: Transaction, part: Transaction): boolean {
    return (part.taxCode ?? '') === (original.taxCode ?? '');
}

/** What new parts are made from. The original that lies aside still has the hold that it had then, so from then on its parts tell. */
export function getModelOfParts(original: Transaction, parts: readonly Transaction[]): Transaction {
    const hold = parts.find(({comment}) => comment?.hold)?.comment?.hold;
    return isSplitOriginal(original) ? {...original, comment: {...original.comment, hold}} : original;
}

/** What an expense's action says of its thread. The first part takes that over, so that nothing that was said about the expense is lost. */
export function pickThreadFields(action: ReportAction): Partial<ReportAction> {
    const {childCommenterCount, childLastVisibleActionCreated, childOldestFourAccountIDs, childReportID, childType, childVisibleActionCount} = action;
    return {childCommenterCount, childLastVisibleActionCreated, childOldestFourAccountIDs, childReportID, childType, childVisibleActionCount};
}

/** A part of a trip has that part of its distance. */
function getUnitOfPart(original: Transaction, amount: number): TransactionCustomUnit | undefined {
    const unit = original.comment?.customUnit;
    return unit?.quantity ? {...unit, quantity: roundQuotient([unit.quantity, amount, 100], [getAmountToSplit(original)]) / 100} : unit;
}

function getEnteredFields(original: Transaction, {category = '', created, merchant, tag = ''}: PartEntry) {
    return {category, created, tag, merchant: merchant || getStoredMerchant(original)};
}

/** A new part has all that its row doesn't say from the original. A hold is among that: splitting must not be a way round it. */
export function buildPart(original: Transaction, entry: PartEntry, tax: number): Omit<Transaction, 'reportID'> {
    const {announced, bank, cardID, cardName, cardNumber, chargeID, hasEReceipt, managedCard, payingPolicyID, posted, status} = original;
    const {billable, filename, mccGroup, receipt, reimbursable, taxCode} = original;
    const {attendees, hold, liabilityType, type, waypoints} = original.comment ?? {};
    return {
        announced,
        bank,
        cardID,
        cardName,
        cardNumber,
        chargeID,
        hasEReceipt,
        managedCard,
        payingPolicyID,
        posted,
        status,
        billable,
        filename,
        mccGroup,
        receipt,
        reimbursable,
        taxCode,
        taxName: original.taxName,
        taxValue: original.taxValue,
        ...getEnteredFields(original, entry),
        transactionID: entry.transactionID,
        amount: negate(entry.amount),
        taxAmount: negate(tax),
        currency: getCurrency(original),
        comment: {
            hold,
            liabilityType,
            type,
            waypoints,
            attendees: original.modifiedAttendees ?? attendees,
            comment: entry.description ?? '',
            customUnit: getUnitOfPart(original, entry.amount),
            originalTransactionID: original.transactionID,
            source: CONST.IOU.TYPE.SPLIT,
        },
    };
}

type PartChange = {original: Transaction; part: Transaction; entry: PartEntry; tax: number; isDebt: boolean};

/** A part as its row has it now, without the earlier edits of those fields. Nothing when the row says what the part says already. */
export function changePart({original, part, entry, tax, isDebt}: PartChange): Transaction | undefined {
    const {modifiedAmount, modifiedCreated, modifiedMerchant, ...kept} = part;
    const toStored = (spent: number) => (isDebt ? spent : negate(spent));
    const amount = toStored(entry.amount);
    const {description = ''} = entry;
    const fields = getEnteredFields(part, entry);
    const isSameAmount = amount === getStoredAmount(part);
    const isSame =
        isSameAmount &&
        fields.created.slice(0, 10) === getCreatedDay(part) &&
        fields.merchant === getStoredMerchant(part) &&
        fields.category === (part.category ?? '') &&
        fields.tag === (part.tag ?? '') &&
        description === (part.comment?.comment ?? '');
    if (isSame) {
        return undefined;
    }
    const edited = {...kept, ...fields, amount, comment: {...part.comment, comment: description}};
    if (isSameAmount) {
        return edited;
    }
    const [ownTax] = apportion(part.taxAmount ?? 0, [amount], getStoredAmount(part), getCurrency(part));
    const taxAmount = hasTaxOf(original, part) ? toStored(tax) : ownTax;
    return {...edited, taxAmount, comment: {...edited.comment, customUnit: getUnitOfPart(original, entry.amount)}};
}
