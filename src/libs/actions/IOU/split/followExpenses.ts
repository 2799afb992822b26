import {CONST} from '@/CONST';
import {isEqual, Korund} from '@/korund';
import {getCurrency} from '@/libs/model/TransactionUtils';
import type {SplitExpense, Transaction} from '@/types';
import {splitDraftKey} from './splitDraft';
import {getHalves, getShownAmount, listSplitSources} from './splitRow';

// Others can change an expense and its parts while somebody divides it. What nobody has touched on the page follows them.

/** A row that is no expense yet has these from the original. */
const INHERITED = ['category', 'description', 'merchant', 'reimbursable', 'tags'] as const;

function follow(row: SplitExpense, before: SplitExpense, now: SplitExpense, fields: ReadonlyArray<keyof SplitExpense>): SplitExpense {
    const untouched = fields.filter((field) => isEqual(row[field], before[field]));
    return {...row, ...Object.fromEntries(untouched.map((field) => [field, now[field]]))};
}

/** Brings the rows up to date: parts that were deleted or added elsewhere go and come, and their changes come where nothing was typed. */
export function followSplitOriginal(original: Transaction, draft: Transaction): void {
    const {splitExpenses: rows = [], splitSources = []} = draft.comment ?? {};
    const sources = listSplitSources(original);
    const [amount, currency] = [getShownAmount(original), getCurrency(original)];
    if (isEqual(sources, splitSources) && amount === draft.amount && currency === draft.currency) {
        return;
    }
    const {transactionID} = original;
    const findBefore = (id: string) => splitSources.find((source) => source.transactionID === id);
    const findNow = (id: string) => sources.find((source) => source.transactionID === id);
    const [originalBefore, originalNow] = [findBefore(transactionID), findNow(transactionID)];
    const amounts = rows.map((row) => row.amount);
    const isStillHalved = splitSources.length <= 1 && isEqual(amounts, getHalves(draft.amount, getCurrency(draft)));
    const halves = getHalves(amount, currency);
    const added = sources.filter(
        (source) => source !== originalNow && !findBefore(source.transactionID) && !rows.some((row) => row.transactionID === source.transactionID),
    );

    const followed = rows.flatMap((row, index) => {
        const [before, now] = [findBefore(row.transactionID), findNow(row.transactionID)];
        if (before) {
            // On a report that has been closed meanwhile it can't be changed any more.
            const isClosed = (now?.statusNum ?? 0) >= CONST.REPORT.STATUS_NUM.CLOSED;
            return now ? (isClosed ? now : follow(row, before, now, Object.keys(now) as Array<keyof SplitExpense>)) : [];
        }
        // Saved a moment ago, from this page.
        if (now) {
            return row;
        }
        const inherited = originalBefore && originalNow ? follow(row, originalBefore, originalNow, INHERITED) : row;
        // Somebody else was quicker to divide it.
        const isReplaced = isStillHalved && added.length > 0;
        return isReplaced ? [] : {...inherited, amount: isStillHalved ? (halves[index] ?? row.amount) : row.amount};
    });
    Korund.merge(splitDraftKey(transactionID), {amount, currency, comment: {splitExpenses: [...followed, ...added], splitSources: sources}});
}
