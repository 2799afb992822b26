/*
 * Checks which message and route a status leads to, from no status at all to one whose route
 * depends on the bank account.
 */
import {CONST} from '@/CONST';
import {getSettingsMessage, getSettingsRoute} from './indicatorStatus';

const STATUS = CONST.INDICATOR_STATUS;

test.each<[string, string | undefined, RegExp | undefined, RegExp | undefined]>([
    ['no dot', undefined, undefined, undefined],
    ['one without an explanation', STATUS.HAS_CARD_FEED_ERROR, undefined, undefined],
    ['an export that can be put right in several places', STATUS.HAS_QBO_EXPORT_ERROR, /QBOExport$/, undefined],
    ['a workspace', STATUS.HAS_EMPLOYEE_LIST_ERROR, /AWorkspaceMember$/, /^workspaces\/W1\/members/],
    ['a bank account whose set-up has not begun', STATUS.HAS_REIMBURSEMENT_ACCOUNT_ERRORS, /ReimbursementAccount$/, /^bank-account\/\w.*policyID=W2/],
])('%s', (_name, status, message, route) => {
    // The account names W2 and the argument W1, so the route reveals its source: the members page
    // must carry W1, the bank account W2.
    const found = [getSettingsMessage(status), getSettingsRoute(status, {achData: {policyID: 'W2'}}, 'W1')];
    expect(found).toEqual([message && expect.stringMatching(message), route && expect.stringMatching(route)]);
});
