/** What a workspace's settings have against an expense. The app shows this at once, and the local server answers with the same. */
import {CONST} from '@/CONST';
import {formatStoredMoney} from '@/common/currency';
import {isEmptyObject} from '@/common/isEmptyObject';
import {isCategoryDescriptionRequired, isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {getDistanceRateCustomUnitRate, getPerDiemRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isMultiLevelTags} from '@/libs/model/PolicyUtils/facts/tags';
import {getAmount, getCategory, getCreatedDay, getCurrency, getDescription, getRateID, getTag, getTaxCode} from '@/libs/model/TransactionUtils/facts/fields';
import {isDistanceRequest, isFromCreditCardImport, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {hasReceipt, isAmountMissing, isMerchantMissing, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import type {
    Maybe,
    Policy,
    PolicyCategories,
    PolicyCategory,
    PolicyTagLists,
    Transaction,
    TransactionViolation,
    TransactionViolationData,
    TransactionViolations,
    ViolationName,
} from '@/types';
import {findProhibitedKinds} from './prohibitedKinds';
import {buildViolation, getTagViolationsForMultiLevelTags, getTagViolationsForSingleLevelTags, TAG_VIOLATIONS, withoutViolations} from './tagViolations';

/** The earliest clocks on earth are this far ahead. */
const EARLIEST_ZONE_MS = 14 * 60 * 60 * 1000;

/** The latest day that has begun for anybody. A colleague further east may have spent money on it, whatever day it is here. */
export function getLatestDay(now = Date.now()): string {
    return new Date(now + EARLIEST_ZONE_MS).toISOString().slice(0, 10);
}

export type ExpenseUnderRules = {
    transaction: Transaction;
    policy: Policy;
    tagLists: Maybe<PolicyTagLists>;
    categories: Maybe<PolicyCategories>;
    areTagsDependent: boolean;
    /** An invoice is no claim: nothing is required of it, and it has no limits. */
    isInvoice: boolean;
    /** From `getLatestDay`. */
    today: string;
    /** From `getClaimDay`. */
    claimDay: string;
    /** What was spent, in the workspace's currency, where it was paid in another one. Missing where nobody knows the rate. */
    convertedSpend?: number;
    /** What its owner has spent on its category that day, as the server adds it up. */
    daySpend?: number;
    /** The expense's report has been approved or paid. What was wrong then can still be mended, but nothing is added. */
    isAccepted?: boolean;
};

/** The violations that a rule has decided about, and those of them that it found. */
type Verdict = {judged: readonly ViolationName[]; found: TransactionViolations};

const {VIOLATIONS} = CONST;
const DAY_MS = 86_400_000;

/** Leaves what the server has said as it is. */
const CANNOT_TELL: Verdict = {judged: [], found: []};

function verdict(judged: readonly ViolationName[], ...found: Array<TransactionViolation | false>): Verdict {
    return {judged, found: found.filter((violation) => !!violation)};
}

const when = (isBroken: boolean, name: ViolationName, data?: TransactionViolationData) => isBroken && {...buildViolation(name, data), showInReview: true};
const isLimit = (value: Maybe<number>): value is number => typeof value === 'number' && value !== CONST.DISABLED_MAX_EXPENSE_VALUE;
const hasUpperPlan = ({policy, isInvoice}: ExpenseUnderRules) => isVorrantPolicy(policy) && !isInvoice;
const hasRules = (expense: ExpenseUnderRules) => hasUpperPlan(expense) && !!expense.policy.areRulesEnabled;

/** One that the server has refused to make still stands in the list, beside its error. */
function isOffered(category: PolicyCategory | undefined): boolean {
    const wasNeverMade = category?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && !isEmptyObject(category.errors ?? {});
    return !!category?.enabled && !wasNeverMade;
}

function judgeCategory(expense: ExpenseUnderRules): Verdict {
    const {transaction, policy, categories, isInvoice} = expense;
    const judged = [VIOLATIONS.CATEGORY_OUT_OF_POLICY, VIOLATIONS.MISSING_CATEGORY, VIOLATIONS.MISSING_COMMENT];
    const category = getCategory(transaction);
    if (policy.areCategoriesEnabled === false) {
        return verdict(judged);
    }
    if (isCategoryMissing(category)) {
        return verdict(judged, when(!!policy.requiresCategory && !isInvoice, VIOLATIONS.MISSING_CATEGORY));
    }
    if (isEmptyObject(categories)) {
        return verdict([VIOLATIONS.MISSING_CATEGORY]);
    }
    const lacksDescription =
        hasRules(expense) && isCategoryDescriptionRequired(categories, category, policy.areRulesEnabled) && !getDescription(transaction).trim();
    return verdict(judged, when(!isOffered(categories?.[category]), VIOLATIONS.CATEGORY_OUT_OF_POLICY), when(lacksDescription, VIOLATIONS.MISSING_COMMENT));
}

function judgeTags({transaction, policy, tagLists, areTagsDependent, isInvoice}: ExpenseUnderRules): Verdict {
    const mayBeLeftOut = isInvoice || (areTagsDependent && !policy.requiresTag);
    if (policy.areTagsEnabled === false || (mayBeLeftOut && !getTag(transaction))) {
        return verdict(TAG_VIOLATIONS);
    }
    if (!tagLists || isEmptyObject(tagLists)) {
        return CANNOT_TELL;
    }
    const found = isMultiLevelTags(tagLists)
        ? getTagViolationsForMultiLevelTags(transaction, [], tagLists, areTagsDependent)
        : getTagViolationsForSingleLevelTags(transaction, [], !!policy.requiresTag, tagLists);
    return {judged: TAG_VIOLATIONS, found};
}

function judgeRate({transaction, policy}: ExpenseUnderRules): Verdict {
    const rateID = getRateID(transaction);
    if (rateID && !policy.customUnits) {
        return CANNOT_TELL;
    }
    const rate = getDistanceRateCustomUnitRate(policy, rateID) ?? getPerDiemRateCustomUnitRate(policy, rateID);
    return verdict([VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY], when(!!rateID && (!rate || rate.enabled === false), VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY));
}

function judgeTax({transaction, policy}: ExpenseUnderRules): Verdict {
    const taxCode = getTaxCode(transaction);
    const rate = policy.taxRates?.taxes?.[taxCode];
    const isGone = !!taxCode && !!policy.tax?.trackingEnabled && !!policy.taxRates && (!rate || !!rate.isDisabled);
    return verdict([VIOLATIONS.TAX_OUT_OF_POLICY], when(isGone, VIOLATIONS.TAX_OUT_OF_POLICY));
}

function judgeDate(expense: ExpenseUnderRules): Verdict {
    const {transaction, policy, today, claimDay} = expense;
    const day = getCreatedDay(transaction);
    const age = (Date.parse(claimDay) - Date.parse(day)) / DAY_MS;
    const maxAge = policy.maxExpenseAge;
    return verdict(
        [VIOLATIONS.FUTURE_DATE, VIOLATIONS.MAX_AGE],
        when(hasUpperPlan(expense) && day > today, VIOLATIONS.FUTURE_DATE),
        when(hasRules(expense) && isLimit(maxAge) && age > maxAge, VIOLATIONS.MAX_AGE, {maxAge}),
    );
}

/** What was spent, in the workspace's currency. A refund is below zero and so below every limit. Nothing when it takes an unknown exchange rate. */
function getComparableAmount({transaction, policy, convertedSpend}: ExpenseUnderRules): number | undefined {
    return getCurrency(transaction) === policy.outputCurrency ? getAmount(transaction, true) : convertedSpend;
}

const getOwnCategory = ({transaction, categories}: ExpenseUnderRules): PolicyCategory | undefined => categories?.[getCategory(transaction)];

/** What somebody may spend on a category in a day. Nothing where its limit is for each expense. */
export function getDayLimit(category: Maybe<PolicyCategory>): number | undefined {
    const {maxExpenseAmount, expenseLimitType} = category ?? {};
    return expenseLimitType === CONST.POLICY.EXPENSE_LIMIT_TYPES.DAILY && isLimit(maxExpenseAmount) ? maxExpenseAmount : undefined;
}

/** A category's limit for each expense takes the place of the workspace's. One for the day stands beside it. */
function judgeAmount(expense: ExpenseUnderRules): Verdict {
    const judged = [VIOLATIONS.OVER_CATEGORY_LIMIT, VIOLATIONS.OVER_LIMIT];
    const category = getOwnCategory(expense);
    const ownLimit = getDayLimit(category) === undefined ? category?.maxExpenseAmount : undefined;
    const limit = ownLimit ?? expense.policy.maxExpenseAmount;
    if (!hasRules(expense) || !isLimit(limit)) {
        return verdict(judged);
    }
    const amount = getComparableAmount(expense);
    if (amount === undefined) {
        return CANNOT_TELL;
    }
    const name = typeof ownLimit === 'number' ? VIOLATIONS.OVER_CATEGORY_LIMIT : VIOLATIONS.OVER_LIMIT;
    return verdict(judged, amount > limit && when(true, name, {formattedLimit: formatStoredMoney(limit, expense.policy.outputCurrency)}));
}

function judgeDay(expense: ExpenseUnderRules): Verdict {
    const judged = [VIOLATIONS.PER_DAY_LIMIT];
    const limit = getDayLimit(getOwnCategory(expense));
    if (!hasRules(expense) || limit === undefined || getAmount(expense.transaction, true) <= 0) {
        return verdict(judged);
    }
    const spent = expense.daySpend ?? getComparableAmount(expense) ?? 0;
    if (spent > limit) {
        return verdict(judged, when(true, VIOLATIONS.PER_DAY_LIMIT, {formattedLimit: formatStoredMoney(limit, expense.policy.outputCurrency)}));
    }
    // A device may not have all that was spent that day.
    return expense.daySpend === undefined ? CANNOT_TELL : verdict(judged);
}

function judgeReceipt(expense: ExpenseUnderRules): Verdict {
    const {transaction, policy} = expense;
    const judged = [VIOLATIONS.RECEIPT_REQUIRED];
    const ownThreshold = getOwnCategory(expense)?.maxAmountNoReceipt;
    const threshold = ownThreshold ?? policy.maxExpenseAmountNoReceipt;
    if (!hasRules(expense) || !isLimit(threshold) || hasReceipt(transaction) || isDistanceRequest(transaction) || isPerDiemRequest(transaction)) {
        return verdict(judged);
    }
    // Whether something was spent at all needs no exchange rate.
    const amount = threshold === 0 ? getAmount(transaction, true) : getComparableAmount(expense);
    if (amount === undefined) {
        return CANNOT_TELL;
    }
    if (amount <= threshold) {
        return verdict(judged);
    }
    const data =
        threshold > 0 ? {formattedLimit: formatStoredMoney(threshold, policy.outputCurrency), ...(ownThreshold && {category: getCategory(transaction)})} : {};
    return verdict(judged, when(true, VIOLATIONS.RECEIPT_REQUIRED, data));
}

function judgeKind(expense: ExpenseUnderRules): Verdict {
    const prohibitedExpenseRule = hasRules(expense) ? findProhibitedKinds(expense.transaction, expense.policy) : [];
    return verdict([VIOLATIONS.PROHIBITED_EXPENSE], when(prohibitedExpenseRule.length > 0, VIOLATIONS.PROHIBITED_EXPENSE, {prohibitedExpenseRule}));
}

/** Ways and days are no purchases, and money that came back needs no card. */
function judgeCard(expense: ExpenseUnderRules): Verdict {
    const {transaction, policy} = expense;
    const isPurchase = !isDistanceRequest(transaction) && !isPerDiemRequest(transaction) && getAmount(transaction, true) > 0;
    const needsCard = hasRules(expense) && !!policy.areCompanyCardsEnabled && !!policy.requireCompanyCardsEnabled;
    return verdict([VIOLATIONS.COMPANY_CARD_REQUIRED], when(needsCard && isPurchase && !isFromCreditCardImport(transaction), VIOLATIONS.COMPANY_CARD_REQUIRED));
}

/** A failed scan is made good by typing in what it should have read. */
function judgeScan({transaction}: ExpenseUnderRules): Verdict {
    return isMerchantMissing(transaction) || isAmountMissing(transaction) ? CANNOT_TELL : verdict([VIOLATIONS.LUMIREAD_FAILED]);
}

const RULES = [judgeCategory, judgeTags, judgeRate, judgeTax, judgeDate, judgeAmount, judgeDay, judgeReceipt, judgeKind, judgeCard, judgeScan];

/** The violations of an expense on a workspace's report. Those that no rule here can judge (holds, duplicates, card matches) stay as they are. */
export function judgeExpense(expense: ExpenseUnderRules, violations: TransactionViolations): TransactionViolations {
    // There is nothing to judge until the scan has read it.
    if (isScanning(expense.transaction) && isAmountMissing(expense.transaction)) {
        return violations;
    }
    const verdicts = RULES.map((rule) => rule(expense));
    const judged = verdicts.flatMap((verdict) => verdict.judged);
    const found = verdicts.flatMap((verdict) => verdict.found);
    if (expense.isAccepted) {
        const mended = judged.filter((name) => !found.some((violation) => violation.name === name));
        return withoutViolations(violations, mended);
    }
    return [...withoutViolations(violations, judged), ...found];
}
