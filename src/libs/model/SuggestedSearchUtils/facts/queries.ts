import {CONST} from '@/CONST';
import type {SearchKey} from '@/types';

const {SEARCH_KEYS: KEY} = CONST.SEARCH;

const write = (type: string, rest = '', status = 'all') => `type:${type} status:${status} sortBy:date sortOrder:desc ${rest}`.trim();

/**
 * Written out as `buildSearchQueryString` would write them: the tab bar needs them, and the first script does without the grammar.
 *
 * @param cardFilter the filter that tells which cards are meant
 */
export function getSuggestedQueries(accountID: number, cardFilter = 'expenseType:card'): Record<SearchKey, string> {
    return {
        [KEY.EXPENSES]: write('expense'),
        [KEY.REPORTS]: write('expense-report'),
        [KEY.CHATS]: write('chat'),
        [KEY.SUBMIT]: write('expense-report', `action:submit from:${accountID}`),
        [KEY.APPROVE]: write('expense-report', `action:approve to:${accountID}`),
        [KEY.PAY]: write('expense-report', 'action:pay'),
        [KEY.EXPORT]: write('expense-report', 'action:export'),
        [KEY.STATEMENTS]: write('expense', `groupBy:card ${cardFilter} posted:last-statement`),
        [KEY.UNAPPROVED_CASH]: write('expense', 'groupBy:from reimbursable:yes', 'drafts,outstanding'),
        [KEY.UNAPPROVED_CARD]: write('expense', `groupBy:card ${cardFilter}`, 'drafts,outstanding'),
        [KEY.RECONCILIATION]: write('expense', 'groupBy:withdrawal-id withdrawalType:reimbursement withdrawn:last-month'),
    };
}
