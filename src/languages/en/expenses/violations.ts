/*
 * Turns expense violations into English messages. Violations without details are plain strings,
 * while the others are functions that take an object of details and fit the sentence to whichever
 * are present. Small helpers add an optional limit, and a lookup table gives readable names for
 * prohibited expense types. The longest functions test their conditions in a fixed order, so an
 * earlier match decides the wording and later details are ignored.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

/**
 * Maps type keys to the words shown to the user, for example adultEntertainment to "adult
 * entertainment". A type without an entry here is shown under its raw key.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'alcohol',
    gambling: 'gambling',
    tobacco: 'tobacco',
    adultEntertainment: 'adult entertainment',
    hotelIncidentals: 'hotel incidentals',
};

/**
 * Every field is optional: a missing flag counts as false, and rter gives the two strings it
 * prints an empty default.
 */
type Rter = {
    brokenBankConnection?: boolean;
    isAdmin?: boolean;
    isTransactionOlderThan7Days?: boolean;
    member?: string;
    rterType?: string;
    companyCardPageURL?: string;
};

type Limit = {formattedLimit?: string};
type TagName = {tagName?: string};

/**
 * The leading space belongs to the returned piece, so callers join it directly to the preceding
 * word and get no stray space when the limit is missing or empty.
 */
const over = (limit?: string) => (limit ? ` over ${limit}` : '');
const of = (limit?: string) => (limit ? ` of ${limit}` : '');

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}: {workspaceCompanyCardRoute: string}) =>
        html`Receipt required due to a broken bank connection. Please resolve it in <a href="${workspaceCompanyCardRoute}">company cards</a>.`,
    allTagLevelsRequired: 'All tags required',
    autoReportedRejectedExpense: 'This expense was rejected.',
    billableExpense: 'Billable no longer valid',
    brokenConnection530Error: 'Receipt pending due to a broken bank connection',
    // The default {} lets this be called with no argument at all. "$75" gives "Receipt required
    // over $75"; no limit gives "Receipt required".
    cashExpenseWithNoReceipt: ({formattedLimit}: Limit = {}) => `Receipt required${over(formattedLimit)}`,
    categoryOutOfPolicy: 'Category no longer valid',
    companyCardRequired: 'Company card purchases required',
    conversionSurcharge: ({surcharge = 0}: {surcharge?: number} = {}) => `Applied ${surcharge}% conversion surcharge`,
    // The rule's own message is the whole text, passed through untranslated; without one the
    // result is an empty string.
    customRules: ({message = ''}: {message?: string} = {}) => message,
    customUnitOutOfPolicy: 'Rate not valid for this workspace',
    duplicatedTransaction: 'Potential duplicate',
    fieldRequired: 'Report fields are required',
    futureDate: 'Future date not allowed',
    hold: 'This expense was put on hold',
    invoiceMarkup: ({invoiceMarkup = 0}: {invoiceMarkup?: number} = {}) => `Marked up by ${invoiceMarkup}%`,
    keepThisOne: 'Keep this one',
    // The request to type in the details is added unless canEdit is explicitly false, because
    // leaving it out counts as true.
    lumireadFailed: ({canEdit = true}: {canEdit?: boolean} = {}) => `Receipt scanning failed.${canEdit ? ' Enter details manually.' : ''}`,
    markAsCashToIgnore: 'Mark as cash to ignore and request payment.',
    maxAge: ({maxAge = 0}: {maxAge?: number} = {}) => `Date older than ${maxAge} days`,
    memberBrokenConnectionError: 'Receipt required due to a broken bank connection. Please ask a workspace admin to resolve it.',
    missingCategory: 'Missing category',
    missingComment: 'Description required for selected category',
    // The fallback word applies only when the name is null or undefined, since ?? keeps an empty
    // string as it is.
    missingTag: ({tagName}: TagName = {}) => `Missing ${tagName ?? 'tag'}`,
    modifiedDate: 'Date differs from scanned receipt',
    nonCorvanaExpense: 'Non-Corvana expense',
    none: 'None',
    overAutoApprovalLimit: ({formattedLimit}: Limit = {}) => `Expense exceeds auto-approval limit${of(formattedLimit)}`,
    // The inner template carries its own trailing space, so "$50" gives "Amount over $50/person
    // category limit" and a missing limit gives "Amount over category limit".
    overCategoryLimit: ({formattedLimit}: Limit = {}) => `Amount over ${formattedLimit ? `${formattedLimit}/person ` : ''}category limit`,
    overLimit: ({formattedLimit}: Limit = {}) => `Amount over ${formattedLimit ? `${formattedLimit}/person ` : ''}limit`,
    overLimitAttendee: ({formattedLimit}: Limit = {}) => `Amount over ${formattedLimit ? `${formattedLimit}/person ` : ''}limit`,
    // Unlike the per-person messages, this one keeps the word "trip" without a limit: "$500" gives
    // "Amount over $500/trip limit", nothing gives "Amount over trip limit".
    overTripLimit: ({formattedLimit}: Limit = {}) => `Amount over ${formattedLimit ? `${formattedLimit}/trip ` : 'trip '}limit`,
    perDayLimit: ({formattedLimit}: Limit = {}) => `Amount over daily ${formattedLimit ? `${formattedLimit}/person ` : ''}category limit`,
    receiptGeneratedWithAI: 'Receipt may have been generated with AI',
    receiptNotLumireaded: 'Receipt pending scan',
    resolvedDuplicates: 'resolved the duplicate',
    reviewRequired: 'Review required',
    someTagLevelsRequired: ({tagName}: TagName = {}) => `Missing ${tagName ?? 'tag'}`,
    tagOutOfPolicy: ({tagName}: TagName = {}) => `${tagName ?? 'Tag'} no longer valid`,
    taxAmountChanged: 'Tax amount was modified',
    taxOutOfPolicy: ({taxName}: {taxName?: string} = {}) => `${taxName ?? 'Tax'} no longer valid`,
    taxRateChanged: 'Tax rate was modified',
    taxRequired: 'Missing tax rate',
    // There is no default argument here, so an object must be passed, even an empty one.
    modifiedAmount: ({type, displayPercentVariance}: {type?: string; displayPercentVariance?: number}) => {
        switch (type) {
            case 'distance':
                return 'Amount differs from calculated distance';
            case 'card':
                return 'Amount greater than card transaction';
            default:
                // Reached for an unknown or missing type as well. A variance of 15 gives "Amount
                // 15% greater than scanned receipt"; 0 is falsy, so it drops the percentage just
                // as a missing value does.
                return displayPercentVariance ? `Amount ${displayPercentVariance}% greater than scanned receipt` : 'Amount greater than scanned receipt';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}: {prohibitedExpenseTypes?: string | readonly string[]}) => {
        // A single type is wrapped in an array and a missing value becomes an empty one, so the
        // steps below deal with one shape only.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries go first so that they leave no blank between commas: ["alcohol", "",
        // "hotelIncidentals"] becomes "alcohol, hotel incidentals".
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Prohibited expense: ${names.join(', ')}` : 'Prohibited expense:';
    },
    // The limit is tested before the category, which gives four wordings. The category's name is
    // never printed; it only decides whether the word "category" appears, so "$75" with a category
    // gives "Receipt required over $75 category limit".
    receiptRequired: ({formattedLimit, category}: {formattedLimit?: string; category?: string}) => {
        if (formattedLimit) {
            return category ? `Receipt required over ${formattedLimit} category limit` : `Receipt required over ${formattedLimit}`;
        }
        return category ? 'Receipt required over category limit' : 'Receipt required';
    },
    // Picks the first matching case, so the order of the checks is part of the result: the 530
    // type, then a broken connection, then age, then the plain waiting text.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}: Rter) => {
        // Has to stay ahead of the broken connection check: with brokenBankConnection also set,
        // that check would win and show the reconnect wording instead.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return "Can't auto-match receipt due to broken bank connection";
        }
        // Either the flag or the type is enough. Only an admin gets the link, while others are
        // told to ask one.
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? html`Bank connection broken. <a href="${companyCardPageURL}">Reconnect to match receipt</a>`
                : 'Bank connection broken. Ask an admin to reconnect to match receipt.';
        }
        // Past seven days the advice to wait no longer applies, so the text is empty; callers have
        // to cope with an empty message.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        return isAdmin ? `Ask ${member} to mark as a cash or wait 7 days and try again` : 'Awaiting merge with card transaction.';
    },
};
