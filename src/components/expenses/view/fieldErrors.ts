/*
 * Works out the error text that stands at one field of an expense. `getErrorForField` asks in a
 * fixed order and stops at the first answer: a value the scan could not read, then a distance rate
 * the workspace lacks, then the violations filed under that field. `VIOLATIONS_OF_FIELD` also
 * decides what `getReceiptViolations` returns, since a violation with no field there goes under
 * the receipt. For tags, a violation is further narrowed to the level whose row is asking.
 */
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import type {PlainTranslationKey} from '@/languages';
import {getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils';
import {isExpenseReport, isFinishedReport} from '@/libs/model/ReportUtils';
import {
    getRateID,
    hasMissingLumireadFields,
    isAmountMissing,
    isCreatedMissing,
    isCustomUnitRateIDForP2P,
    isDistanceRequest,
    isMerchantMissing,
} from '@/libs/model/TransactionUtils';
import {endMessage, getViolationTranslation, TAG_VIOLATIONS} from '@/libs/model/ViolationsUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {TransactionViolation, TransactionViolations, ViolationName} from '@/types';
import {canEditField, type ShownExpense} from './shownExpense';

const {VIOLATIONS} = CONST;

/**
 * Adding a name here moves that violation from the receipt to a row, and removing it moves it
 * back. `satisfies` checks the names but keeps the literal keys, from which `ErrorField` is
 * derived.
 */
const VIOLATIONS_OF_FIELD = {
    amount: [
        VIOLATIONS.COMPANY_CARD_REQUIRED,
        VIOLATIONS.CONVERSION_SURCHARGE,
        VIOLATIONS.INVOICE_MARKUP,
        VIOLATIONS.MODIFIED_AMOUNT,
        VIOLATIONS.OVER_AUTO_APPROVAL_LIMIT,
        VIOLATIONS.OVER_CATEGORY_LIMIT,
        VIOLATIONS.OVER_LIMIT,
        VIOLATIONS.OVER_LIMIT_ATTENDEE,
        VIOLATIONS.OVER_TRIP_LIMIT,
        VIOLATIONS.PER_DAY_LIMIT,
    ],
    // The header's status line tells these.
    merchant: [VIOLATIONS.DUPLICATED_TRANSACTION, VIOLATIONS.HOLD, VIOLATIONS.RTER],
    comment: [VIOLATIONS.MISSING_COMMENT],
    date: [VIOLATIONS.FUTURE_DATE, VIOLATIONS.MAX_AGE, VIOLATIONS.MODIFIED_DATE],
    category: [VIOLATIONS.CATEGORY_OUT_OF_POLICY, VIOLATIONS.MISSING_CATEGORY],
    tag: TAG_VIOLATIONS,
    tax: [VIOLATIONS.TAX_OUT_OF_POLICY, VIOLATIONS.TAX_RATE_CHANGED, VIOLATIONS.TAX_REQUIRED],
    taxAmount: [VIOLATIONS.TAX_AMOUNT_CHANGED],
    customUnitRateID: [VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY],
    billable: [VIOLATIONS.BILLABLE_EXPENSE],
} satisfies Record<string, readonly ViolationName[]>;

export type ErrorField = keyof typeof VIOLATIONS_OF_FIELD;

export type JudgedExpense = ShownExpense & {violations: TransactionViolations};

/**
 * The index counts from 0 within `tagListNames`, and an empty `tagValue` means nothing is chosen
 * at that level.
 */
export type TagLevel = {tagListIndex: number; tagListName: string; tagListNames: readonly string[]; tagValue: string};

/** What belongs to no row stands under the receipt, so a violation that only the server knows is seen too. */
export function getReceiptViolations(violations: TransactionViolations): TransactionViolations {
    const ofRows = Object.values<readonly ViolationName[]>(VIOLATIONS_OF_FIELD).flat();
    return violations.filter(({name}) => !ofRows.includes(name));
}

/**
 * Returns a list so that `flatMap` can drop a violation that does not concern this level.
 */
function narrowToLevel(violation: TransactionViolation, {tagListIndex, tagListName, tagListNames, tagValue}: TagLevel): TransactionViolation[] {
    const {tagName = '', errorIndexes = []} = violation.data ?? {};
    if (violation.name === VIOLATIONS.ALL_TAG_LEVELS_REQUIRED) {
        return tagValue ? [] : [violation];
    }
    if (violation.name === VIOLATIONS.SOME_TAG_LEVELS_REQUIRED) {
        // Given indexes decide alone, even for a level that has a value: with [1] only the second
        // level complains. Without indexes, each empty level does.
        const isMeant = errorIndexes.length > 0 ? errorIndexes.includes(tagListIndex) : !tagValue;
        return isMeant ? [{...violation, data: {tagName: tagListName}}] : [];
    }
    // A missing or unknown tag name gives -1, which is raised to 0, so the violation stands at the
    // first level and is not lost. With Region and City, "City" gives 1.
    return Math.max(0, tagListNames.indexOf(tagName)) === tagListIndex ? [violation] : [];
}

/**
 * The wording depends on whether this very field can be edited: those who can are asked for the
 * value, others are told that it is missing.
 */
function getRequiredFieldError(expense: ShownExpense, field: ErrorField): PlainTranslationKey | undefined {
    const {transaction, report} = expense;
    const {AMOUNT, DATE, MERCHANT} = CONST.EDIT_REQUEST_FIELD;
    if (field === 'amount' && isAmountMissing(transaction)) {
        return canEditField(expense, AMOUNT) ? 'common.error.enterAmount' : 'common.error.missingAmount';
    }
    // A missing merchant counts only on an expense report; amount and date are not limited in this
    // way.
    if (field === 'merchant' && isMerchantMissing(transaction) && isExpenseReport(report)) {
        return canEditField(expense, MERCHANT) ? 'common.error.enterMerchant' : 'common.error.missingMerchantName';
    }
    if (field === 'date' && isCreatedMissing(transaction)) {
        return canEditField(expense, DATE) ? 'common.error.enterDate' : 'common.error.missingDate';
    }
    return undefined;
}

function isRateOutOfPolicy({transaction, report, policy}: ShownExpense): boolean {
    const rateID = getRateID(transaction);
    const hasWorkspaceRate =
        isDistanceRequest(transaction) && isExpenseReport(report) && !isFinishedReport(report) && !!rateID && !isCustomUnitRateIDForP2P(transaction);
    // If the policy carries no custom units there is nothing to compare with, so the rate is not
    // called invalid.
    return hasWorkspaceRate && !!policy?.customUnits && !getDistanceRateCustomUnitRate(policy, rateID);
}

/** What is wrong with one field, as HTML. Empty when nothing is. */
export function getErrorForField(expense: JudgedExpense, field: ErrorField, level?: TagLevel): string {
    if (expense.readonly) {
        return '';
    }
    const missing = hasMissingLumireadFields(expense.transaction, expense.report) && getRequiredFieldError(expense, field);
    if (missing) {
        return translateLocal(missing);
    }
    if (field === 'customUnitRateID' && isRateOutOfPolicy(expense)) {
        return translateLocal('violations.customUnitOutOfPolicy');
    }
    // Merchant violations stay in the table to keep them from under the receipt, but are left out
    // here because they are told elsewhere.
    const names: readonly ViolationName[] = field === 'merchant' ? [] : VIOLATIONS_OF_FIELD[field];
    const texts = expense.violations
        .filter(({name}) => names.includes(name))
        .flatMap((violation) => (level ? narrowToLevel(violation, level) : violation))
        .map((violation) => endMessage(getViolationTranslation(violation, translateLocal, expense.canEdit, undefined, expense.companyCardPageURL)));
    return joinTexts(...texts);
}
