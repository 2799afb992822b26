import {CONST} from '@/CONST';
import type {Policy, PolicyCategories, Transaction, TransactionViolation} from '@/types';

const {VIOLATIONS, VIOLATION_TYPES} = CONST;
const DAY_MS = 24 * 60 * 60 * 1000;

type Rules = {policy: Policy; categories: PolicyCategories; now: number};

/** What an expense does against the rules of its workspace. The commonest rules only, so that their display can be tried. */
export function findViolations(transaction: Transaction, {policy, categories, now}: Rules): TransactionViolation[] {
    const {category, comment, created, receipt} = transaction;
    const amount = Math.abs(Number(transaction.modifiedAmount ?? transaction.amount));
    const day = Date.parse(transaction.modifiedCreated ?? created);
    const limit = policy.maxExpenseAmount ?? Number.POSITIVE_INFINITY;
    const limitWithoutReceipt = policy.maxExpenseAmountNoReceipt ?? Number.POSITIVE_INFINITY;
    const format = (cents: number) => new Intl.NumberFormat('en', {style: 'currency', currency: policy.outputCurrency}).format(cents / 100);
    const tests: [isBroken: boolean, violation: Pick<TransactionViolation, 'data' | 'name'>][] = [
        [Boolean(comment?.hold), {name: VIOLATIONS.HOLD}],
        [Boolean(policy.areCategoriesEnabled && policy.requiresCategory && !category), {name: VIOLATIONS.MISSING_CATEGORY}],
        [Boolean(policy.areCategoriesEnabled && category && !categories[category]?.enabled), {name: VIOLATIONS.CATEGORY_OUT_OF_POLICY}],
        [Boolean(policy.areTagsEnabled && policy.requiresTag && !transaction.tag), {name: VIOLATIONS.MISSING_TAG}],
        [amount > limit, {name: VIOLATIONS.OVER_LIMIT, data: {formattedLimit: format(limit)}}],
        [amount > limitWithoutReceipt && !receipt?.source, {name: VIOLATIONS.RECEIPT_REQUIRED, data: {formattedLimit: format(limitWithoutReceipt)}}],
        [day > now + DAY_MS, {name: VIOLATIONS.FUTURE_DATE}],
        [policy.maxExpenseAge !== undefined && day < now - policy.maxExpenseAge * DAY_MS, {name: VIOLATIONS.MAX_AGE, data: {maxAge: policy.maxExpenseAge}}],
    ];
    return tests.filter(([isBroken]) => isBroken).map(([, violation]) => ({type: VIOLATION_TYPES.VIOLATION, showInReview: true, ...violation}));
}
