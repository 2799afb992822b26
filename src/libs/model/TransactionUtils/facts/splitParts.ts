import {CONST} from '@/CONST';
import {roundQuotient} from '@/common/exactMath';
import {apportion} from '@/libs/model/IOURequestUtils/facts/billShares';
import type {SplitExpense, Transaction, TransactionCustomUnit} from '@/types';
import {getCurrency, getStoredAmount, negate} from './fields';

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

/** Each entry's part of the original's tax, as spent. */
export function apportionTax(original: Transaction, entries: readonly PartEntry[]): number[] {
    const amounts = entries.map(({amount}) => amount);
    return apportion(negate(original.taxAmount ?? 0), amounts, getAmountToSplit(original), getCurrency(original));
}

/** A part of a trip has that part of its distance. */
function getUnitOfPart(original: Transaction, amount: number): TransactionCustomUnit | undefined {
    const unit = original.comment?.customUnit;
    return unit?.quantity ? {...unit, quantity: roundQuotient([unit.quantity, amount, 100], [getAmountToSplit(original)]) / 100} : unit;
}

function getEnteredFields(original: Transaction, {category = '', created, merchant, tag = ''}: PartEntry) {
    return {category, created, tag, merchant: merchant || original.modifiedMerchant || original.merchant};
}

/** A new part has all that its row doesn't say from the original. A hold is among that: splitting must not be a way round it. */
export function buildPart(original: Transaction, entry: PartEntry, tax: number): Omit<Transaction, 'reportID'> {
    const {bank, billable, cardID, cardName, cardNumber, filename, hasEReceipt, managedCard, mccGroup, posted, receipt, reimbursable, status, taxCode} =
        original;
    const {attendees, hold, liabilityType, type, waypoints} = original.comment ?? {};
    return {
        ...{bank, billable, cardID, cardName, cardNumber, filename, hasEReceipt, managedCard, mccGroup, posted, receipt, reimbursable, status, taxCode},
        ...getEnteredFields(original, entry),
        transactionID: entry.transactionID,
        amount: negate(entry.amount),
        taxAmount: negate(tax),
        currency: getCurrency(original),
        comment: {
            ...{hold, liabilityType, type, waypoints},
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
        fields.created.slice(0, 10) === (modifiedCreated || part.created).slice(0, 10) &&
        fields.merchant === (modifiedMerchant || part.merchant) &&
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
    const taxAmount = (part.taxCode ?? '') === (original.taxCode ?? '') ? toStored(tax) : ownTax;
    return {...edited, taxAmount, comment: {...edited.comment, customUnit: getUnitOfPart(original, entry.amount)}};
}
