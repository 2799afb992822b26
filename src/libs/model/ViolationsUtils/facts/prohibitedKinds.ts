import {CONST} from '@/CONST';
import {getCategory, getDescription, getStoredMerchant} from '@/libs/model/TransactionUtils/facts/fields';
import type {Policy, Transaction, ValueOf} from '@/types';

const {PROHIBITED_EXPENSES: KINDS} = CONST.POLICY;

type Kind = ValueOf<typeof KINDS>;

/** Whole words that tell what was bought. "Bar" and "hotel" are not among them: one can also eat and sleep there. */
const WORDS: Readonly<Record<Kind, RegExp>> = {
    [KINDS.ALCOHOL]: /\b(alcohol|beers?|brewery|brewing|champagne|cocktails?|distillery|liquors?|vodka|whiske?y|wines?|winery)\b/i,
    [KINDS.GAMBLING]: /\b(betting|bookmakers?|casinos?|gambling|lottery|poker)\b/i,
    [KINDS.TOBACCO]: /\b(cigarettes?|cigars?|tobacco|tobacconists?|vapes?|vaping)\b/i,
    [KINDS.ADULT_ENTERTAINMENT]: /\b(adult entertainment|strip clubs?)\b/i,
    [KINDS.HOTEL_INCIDENTALS]: /\b(hotel incidentals|mini-?bar|pay-per-view|room service)\b/i,
};

/** What an expense holds that its workspace forbids, by its merchant, category and description. */
export function findProhibitedKinds(transaction: Transaction, {prohibitedExpenses}: Policy): Kind[] {
    const words = [getStoredMerchant(transaction), getCategory(transaction), getDescription(transaction).replace(/<[^>]*>/g, ' ')].join('\n');
    return Object.values(KINDS).filter((kind) => prohibitedExpenses?.[kind] && WORDS[kind].test(words));
}
