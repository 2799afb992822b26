/*
 * Turns expense violations into English sentences. Each function takes the details of one
 * violation and picks the wording from whichever of them are present, since most are optional.
 */
import {CONST} from '@/CONST';
import {html} from '../html';

/**
 * Maps type keys to readable words. A key that isn't listed is shown as it is, so a new type still
 * yields a text.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'alcohol',
    gambling: 'gambling',
    tobacco: 'tobacco',
    adultEntertainment: 'adult entertainment',
    hotelIncidentals: 'hotel incidentals',
};

type Rter = {
    brokenBankConnection?: boolean;
    isAdmin?: boolean;
    isTransactionOlderThan7Days?: boolean;
    member?: string;
    rterType?: string;
    companyCardPageURL?: string;
};

export const violations = {
    // An unknown or absent type is treated as a scanned receipt. A variance of 12 gives "Amount
    // 12% greater than scanned receipt"; 0 or none leaves the percentage out.
    modifiedAmount: ({type, displayPercentVariance}: {type?: string; displayPercentVariance?: number}) => {
        switch (type) {
            case 'distance':
                return 'Amount differs from calculated distance';
            case 'card':
                return 'Amount greater than card transaction';
            default:
                return displayPercentVariance ? `Amount ${displayPercentVariance}% greater than scanned receipt` : 'Amount greater than scanned receipt';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}: {prohibitedExpenseTypes?: string | readonly string[]}) => {
        // A single string is wrapped so that the steps below can treat it as a list.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries go first, or they would leave stray commas in the joined names.
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Prohibited expense: ${names.join(', ')}` : 'Prohibited expense:';
    },
    // The category only decides whether the words "category limit" appear; its name isn't printed.
    // A limit of "$75" without a category gives "Receipt required over $75".
    receiptRequired: ({formattedLimit, category}: {formattedLimit?: string; category?: string}) => {
        if (formattedLimit) {
            return category ? `Receipt required over ${formattedLimit} category limit` : `Receipt required over ${formattedLimit}`;
        }
        return category ? 'Receipt required over category limit' : 'Receipt required';
    },
    // The checks run from the most specific to the most general, and the first match wins.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}: Rter) => {
        // Has to precede the next check, which would otherwise catch this type too whenever
        // brokenBankConnection is set.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return "Can't auto-match receipt due to broken bank connection";
        }
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            // Admins get a link to reconnect; others are told to ask one.
            return isAdmin
                ? html`Bank connection broken. <a href="${companyCardPageURL}">Reconnect to match receipt</a>`
                : 'Bank connection broken. Ask an admin to reconnect to match receipt.';
        }
        // Comes after the connection checks, so a broken connection is still reported for old
        // transactions.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Only admins are told whom to ask, so member matters just for them.
        return isAdmin ? `Ask ${member} to mark as a cash or wait 7 days and try again` : 'Awaiting merge with card transaction.';
    },
};
