/*
 * Checks who sees which violation, when a missing category counts, when a report waits for card
 * charges, and how duplicates are compared and merged. A small cast plays the viewers: ann owns
 * the reports, lead is a plain member and boss is the workspace's admin. The tests share one
 * store: reports and ann's login are written once beforehand, while the session changes with each
 * viewer who looks.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {buildViolation} from '@/libs/model/ViolationsUtils/facts/tagViolations';
import type {Policy, Transaction, TransactionViolations, ViolationName} from '@/types';
import {anExpense, anExpenseReport, aWorkspace} from '../../../../tests/builders';
import {buildMergeDuplicatesParams} from './builders/duplicates';
import {allHavePendingRTERViolation} from './relations/cardMatching';
import {compareDuplicateTransactionFields, listReplaceable} from './relations/duplicates';
import {getTransactionViolations, isCategoryBeingAnalyzed, type Viewer} from './relations/violations';

const {COLLECTION} = KORUNDKEYS;

/**
 * Each key doubles as the person's login and email, so a name can be matched directly with the
 * logins in dismissedViolations.
 */
const ACCOUNTS = {ann: 101, lead: 102, boss: 103};
type Name = keyof typeof ACCOUNTS;

/**
 * Each pair is stateNum and then statusNum, the order in which claim reads them.
 */
const STATES = {open: [0, 0], submitted: [1, 1], approved: [2, 3], paid: [2, 4]} as const;
type State = keyof typeof STATES;

/**
 * The state's name is also the report's ID, so an expense with reportID 'open' belongs to the
 * stored open report.
 */
const claim = (state: State) => anExpenseReport({reportID: state, ownerAccountID: ACCOUNTS.ann, stateNum: STATES[state][0], statusNum: STATES[state][1]});
const INSTANT = {autoReporting: true, autoReportingFrequency: 'instant'} as const;

/**
 * Gives the viewer's arguments in the order that Viewer demands. The settings are spread last, so
 * INSTANT overrides autoReporting: false.
 */
async function lookAs(name: Name, state: State, settings?: Partial<Policy>): Promise<Viewer> {
    // isCurrentUserSubmitter is handed only the report, so the person looking must be in the
    // session before anything is asked.
    await Korund.set(KORUNDKEYS.SESSION, {accountID: ACCOUNTS[name], email: name});
    const employeeList = {ann: {}, lead: {}, boss: {}};
    return [name, ACCOUNTS[name], claim(state), aWorkspace({role: name === 'boss' ? 'admin' : 'user', employeeList, autoReporting: false, ...settings})];
}

/**
 * The people look one after another because they share one session; side by side, one could be
 * judged by another's. The violation goes in as a plain list, which readViolations returns as it
 * is, without asking the store.
 */
async function whoSees(expense: Transaction, name: ViolationName, state: State, settings?: Partial<Policy>): Promise<string> {
    const names = [];
    for (const person of ['ann', 'lead', 'boss'] as const) {
        if (getTransactionViolations(expense, [buildViolation(name)], ...(await lookAs(person, state, settings)))?.length) {
            names.push(person);
        }
    }
    return names.join(' ');
}

Korund.init({keys: KORUNDKEYS});

// Ann's login is enough here, because isViolationDismissed looks up no login but that of the
// report's owner.
beforeAll(async () => {
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[ACCOUNTS.ann]: {accountID: ACCOUNTS.ann, login: 'ann'}});
    // The submitted report is left out, as it is only ever handed over as an argument.
    for (const state of ['open', 'approved', 'paid'] as const) {
        await Korund.set(memberKey(COLLECTION.REPORT, state), claim(state));
    }
});

// With overLimit dismissed by ann, the open report shows it to nobody: ann is matched by her own
// login, lead and boss by the owner's. Once submitted, the owner's dismissal binds only herself,
// which leaves "lead boss". In the last row instant submission makes lead's dismissal of rter
// count for all three.
test.each([
    // violation, the report, who dismissed it: who sees it
    ['overLimit', 'open', '', 'ann lead boss', {}],
    ['overLimit', 'open', 'ann', '', {}],
    ['overLimit', 'submitted', 'ann', 'lead boss', {}],
    ['overLimit', 'open', 'lead', 'ann boss', {}],
    ['autoReportedRejectedExpense', 'open', '', 'ann boss', {}],
    ['overAutoApprovalLimit', 'submitted', '', 'boss', {}],
    ['overAutoApprovalLimit', 'approved', '', '', {}],
    ['receiptNotLumireaded', 'open', '', '', {}],
    ['receiptNotLumireaded', 'submitted', '', 'lead boss', {}],
    ['rter', 'submitted', '', 'ann', {}],
    ['rter', 'submitted', '', 'ann lead boss', INSTANT],
    ['rter', 'submitted', 'lead', '', INSTANT],
] as const)('%s on a report that is %s, dismissed by "%s", is seen by "%s" %j', async (name, state, dismisser, expected, settings) => {
    // Only the keys under the violation's name are read, so the 1 merely fills the place of a
    // value. An empty dismisser leaves no entry at all.
    const expense = anExpense(undefined, {comment: {dismissedViolations: dismisser ? {[name]: {[dismisser]: 1}} : {}}});
    expect(await whoSees(expense, name, state, settings)).toBe(expected);
});

test('a missing category is no fault while the server looks for one', () => {
    // Ages of 50 and 61 seconds lie on either side of the 60 seconds that isCategoryBeingAnalyzed
    // allows.
    const since = (seconds: number) => ({comment: {pendingAutoCategorizationTime: getDBTime(Date.now() - seconds * 1000)}});
    const cases: Array<Partial<Transaction>> = [
        {pendingAction: 'add'},
        since(50),
        since(61),
        {pendingAction: 'add', reportID: CONST.REPORT.UNREPORTED_REPORT_ID},
    ];
    // The fields of a case come last so that the fourth can replace the report's ID. It gives
    // false despite its pending add, because an unreported expense is turned away before the
    // pending action is looked at.
    expect(cases.map((fields) => isCategoryBeingAnalyzed(anExpense(undefined, {reportID: 'open', category: '', ...fields})))).toEqual([
        true,
        true,
        false,
        false,
    ]);
});

test('a report waits for card charges only when all its expenses do, and a broken connection is no waiting', async () => {
    const viewer = await lookAs('ann', 'open');
    const [waiting, broken] = ['waiting', 'broken'].map((transactionID) => anExpense(undefined, {transactionID}));
    // Both carry pendingPattern, so the rterType alone makes the difference between them.
    const violations = {
        [memberKey(COLLECTION.TRANSACTION_VIOLATIONS, 'waiting')]: [buildViolation('rter', {pendingPattern: true})],
        [memberKey(COLLECTION.TRANSACTION_VIOLATIONS, 'broken')]: [buildViolation('rter', {pendingPattern: true, rterType: 'brokenCardConnection'})],
    };
    // One broken connection spoils the answer for the whole list. An empty list gives false too,
    // which a bare every() would not.
    expect([[waiting], [waiting, broken], []].map((list) => allHavePendingRTERViolation(list, violations, ...viewer))).toEqual([true, false, false]);
});

describe('duplicates', () => {
    const naming = (...duplicates: string[]) => buildViolation('duplicatedTransaction', {duplicates});
    const keyOf = (transactionID: string) => memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
    const hold = buildViolation('hold');
    // The list of 'a' names itself and names 'b' twice, 'c' is on hold, and 'd' and 'e' lie on
    // reports that are past being open.
    const GROUP: Array<[string, State, TransactionViolations]> = [
        ['a', 'open', [naming('a', 'b', 'b', 'c', 'd', 'e')]],
        ['b', 'open', [naming('a')]],
        ['c', 'open', [naming('a', 'b'), hold]],
        ['d', 'approved', [naming('a')]],
        ['e', 'paid', [naming('a')]],
    ];

    beforeAll(async () => {
        for (const [transactionID, reportID, violations] of GROUP) {
            await Korund.set(memberKey(COLLECTION.TRANSACTION, transactionID), anExpense(undefined, {transactionID, reportID}));
            await Korund.set(keyOf(transactionID), violations);
        }
    });

    test('the review asks only where there is a choice, and the merge keeps the stored sign', () => {
        const first = anExpense(undefined, {
            transactionID: 'a',
            reportID: 'open',
            amount: -1234,
            merchant: 'Inn',
            category: 'Gone',
            billable: true,
            comment: {comment: 'x'},
        });
        // Everything but the merchant and the category is copied from the first, so nothing else
        // can differ between these two.
        const second = {...first, transactionID: 'b', modifiedMerchant: 'Hotel', category: 'Travel'};
        const paid = {...first, transactionID: 'e', reportID: 'paid', billable: false};
        // No category is asked about, since 'Gone' is not in the list passed here and 'Travel' is
        // the only one left. The paid expense's billable: false raises no question either.
        const {keep, change} = compareDuplicateTransactionFields(first, [second, paid], claim('open'), 'a', {Travel: {name: 'Travel', enabled: true}});
        expect(change).toEqual({merchant: ['Inn', 'Hotel']});
        // The merchant stands for the user's answer to the one open question. The paid 'e' is
        // handed in as well, yet only 'b' may be listed.
        expect(buildMergeDuplicatesParams({...keep, merchant: 'Inn', transactionID: 'a'}, [second, paid], first)).toMatchObject({
            amount: -1234,
            transactionIDList: ['b'],
            category: 'Travel',
            billable: true,
            comment: 'x',
        });

        // A claim for what the company's card has paid
        const charge = {...first, managedCard: true, reimbursable: false};
        // The expense to keep is also the one under review, and no categories are passed.
        const askAbout = (kept: Transaction, other: Transaction) => compareDuplicateTransactionFields(kept, [other], claim('open'), kept.transactionID);
        expect(askAbout(charge, {...second, reimbursable: true})).toMatchObject({keep: {reimbursable: false}});
        // The other way round there is a choice, and the value of the kept expense comes first.
        expect(askAbout({...second, reimbursable: true}, charge).change.reimbursable).toEqual([true, false]);
        // And it is never replaced by a claim.
        expect([listReplaceable([second]), listReplaceable([charge, second])]).toEqual([[second], []]);
    });
});
