import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import type {Card, CardLimitType} from '@/types';

const {FIXED, MONTHLY, SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;

/** Limits are typed in whole units, and stored in hundredths. */
export const toStoredLimit = (typed: string): number => Number(typed) * 100;

export function findLimitError(typed: string | undefined, translate: Translate): string | undefined {
    const limit = Number(typed);
    if (limit > CONST.LEDGERRA_CARD.LIMIT_VALUE) {
        return translate('workspace.card.issueNewCard.cardLimitError');
    }
    if (!limit || limit < 0) {
        return translate('iou.error.invalidAmount');
    }
    return Number.isInteger(limit) ? undefined : translate('iou.error.invalidIntegerAmount');
}

/** What a card has spent of its limit, as far as that still counts. */
const getSpent = ({availableSpend = 0, nameValuePairs = {}}: Card) => (nameValuePairs.unapprovedExpenseLimit ?? 0) - availableSpend;

/** Whether the next charge would be declined with another limit. */
export const isSpentWith = (card: Card, limit: number): boolean => getSpent(card) > 0 && getSpent(card) >= limit;

const ASKING_CHANGES: ReadonlyArray<readonly [from: CardLimitType, to: CardLimitType]> = [
    [SMART, MONTHLY],
    [MONTHLY, SMART],
    [SMART, FIXED],
    [MONTHLY, FIXED],
];

/** Whether another kind of limit would keep a card from spending that has nothing left. */
export function needsLimitTypeConfirmation({nameValuePairs = {}, unapprovedSpend = 0}: Card, chosen: CardLimitType): boolean {
    const {limitType, unapprovedExpenseLimit = 0} = nameValuePairs;
    const isSpent = !!unapprovedSpend && !!unapprovedExpenseLimit && Math.abs(unapprovedSpend) >= unapprovedExpenseLimit;
    return isSpent && ASKING_CHANGES.some(([from, to]) => from === limitType && to === chosen);
}
