/*
 * Checks the rules of a workspace: who approves a report, who is an admin or payer, which mail
 * domains belong to the company, where a new expense goes, and how the levels of a tag are written
 * and remembered. Apart from the tag tests, the cases start from one sample workspace and override
 * single settings. The approval table asks two functions about the same report, one for the first
 * approver and one for the whole chain, so their answers are compared side by side.
 */
import {CONST} from '@/CONST';
import type {ApprovalRule, Policy, Transaction} from '@/types';
import {anExpense, aWorkspace} from '../../../../tests/builders';
import {getApprovalChainLogins} from './facts/approvalChain';
import {getSubmitToLogin} from './facts/approvers';
import {getAdminsPrivateEmailDomains, getMostFrequentEmailDomain} from './facts/domains';
import {isPolicyAdmin, isPolicyPayer} from './facts/roles';
import {getDefaultExpensePolicy, hasActiveChatEnabledPolicies} from './facts/selection';
import {escapeTagName, getCleanedTagName, getTagArrayFromName} from './facts/tagNames';
import {buildOptimisticPolicyRecentlyUsedTags} from './facts/tags';

/**
 * Each rule has a single condition. The field matters as much as the value: "Travel" leads to
 * tagger as a tag, but to traveller as a category.
 */
const rule = (field: string, value: string, approver: string): ApprovalRule => ({approver, applyWhen: [{condition: 'matches', field, value}]});

/**
 * Ann submits to lead, who forwards to boss up to 50,000 and to cfo above it. Cfo forwards back to
 * lead, which closes a circle, and boss submits to himself. The given fields come last and replace
 * a setting whole, so a new employeeList drops all four people.
 */
function workspace(fields: Partial<Policy> = {}): Policy {
    return {
        ...aWorkspace(),
        type: 'corporate',
        owner: 'own',
        approver: 'boss',
        approvalMode: 'ADVANCED',
        employeeList: {
            ann: {role: 'user', submitsTo: 'lead'},
            lead: {role: 'user', submitsTo: 'boss', forwardsTo: 'boss', approvalLimit: 50_000, overLimitForwardsTo: 'cfo'},
            boss: {role: 'admin', submitsTo: 'boss'},
            cfo: {role: 'user', submitsTo: 'boss', forwardsTo: 'lead'},
        },
        rules: {
            approvalRules: [
                rule('tag', 'Travel', 'tagger'),
                rule('category', 'Travel', 'traveller'),
                rule('category', 'Meals', 'ann'),
                rule('category', 'Car', 'boss'),
            ],
        },
        ...fields,
    };
}

describe('who approves', () => {
    const [plain, travel, meals, car] = ['', 'Travel', 'Meals', 'Car'].map((category) => ({category}));
    const tagged = {tag: 'Travel'};
    // The columns are settings, expenses, report total, first approver and chain. Spending is
    // negative: -50,000 is still within lead's limit, while -50,001 goes to cfo, and the chain
    // ends there because lead has already approved. Approvers from category rules stand before
    // those from tag rules, whatever the order of the expenses, and the ordinary chain follows.
    // Two expenses in "Car" name boss twice, yet he appears once, ahead of lead.
    const cases: Array<[string, Partial<Policy>, Array<Partial<Transaction> | undefined>, number, string, string]> = [
        ['the own approver, who forwards', {}, [plain], -100, 'lead', 'lead boss'],
        ['exactly at the limit', {}, [plain], -50_000, 'lead', 'lead boss'],
        ['over the limit, into a circle', {}, [plain], -50_001, 'lead', 'lead cfo'],
        ['one approver for all wins over the own', {approvalMode: 'BASIC'}, [plain], -100, 'boss', 'boss'],
        ['the owner stands in for a default approver', {approvalMode: 'BASIC', approver: undefined}, [plain], -100, 'own', 'own'],
        ['a rule wins over one approver for all', {approvalMode: 'BASIC'}, [travel], -100, 'traveller', 'traveller boss'],
        ['a later category wins over an earlier tag of the same name', {}, [tagged, travel], -100, 'traveller', 'traveller tagger lead boss'],
        ['without the rules only tags have theirs', {areRulesEnabled: false}, [tagged, travel], -100, 'tagger', 'tagger lead boss'],
        ['a tag of a lower level has its approver too', {}, [{tag: 'Site\\: east:Travel'}], -100, 'tagger', 'tagger lead boss'],
        ['somebody named twice approves once, at the place of the rule', {}, [car, car], -100, 'boss', 'boss lead'],
        ['closing on submission wins over rules', {approvalMode: 'OPTIONAL'}, [travel], -100, 'boss', ''],
        ['a rule may name the submitter', {}, [meals], -100, 'ann', 'lead boss'],
        ['not where that is forbidden, however often it does', {preventSelfApproval: true}, [meals, meals], -100, 'lead', 'lead boss'],
        ['then the next rule counts', {preventSelfApproval: true}, [meals, tagged], -100, 'tagger', 'tagger lead boss'],
    ];

    test.each(cases)('%s', (_name, settings, expenses, total, first, chain) => {
        // Category and tag are blanked first, so only what a case sets can match a rule.
        const transactions = expenses.map((fields) => anExpense(undefined, {category: '', tag: '', ...fields}));
        expect(getSubmitToLogin(workspace(settings), 'ann', transactions)).toBe(first);
        // The two answers may differ. With OPTIONAL the first approver is boss but the chain is
        // empty, and a rule that names ann makes her the first approver while the chain leaves her
        // out.
        expect(getApprovalChainLogins(workspace(settings), 'ann', transactions, total).join(' ')).toBe(chain);
    });

    test('the last approver is left out of their own report only where that is forbidden', () => {
        expect(getApprovalChainLogins(workspace(), 'boss', [], -100)).toEqual(['boss']);
        expect(getApprovalChainLogins(workspace({preventSelfApproval: true}), 'boss', [], -100)).toEqual([]);
    });
});

test("the user's own role says nothing about somebody else", () => {
    const policy = workspace({role: 'admin'});
    // The stranger isn't in the employee list and must not inherit the workspace's own role, which
    // is the current user's.
    expect([undefined, 'boss', 'ann', 'stranger'].map((login) => isPolicyAdmin(policy, login))).toEqual([true, true, false, false]);
});

// With reimburseYes a named payer decides alone, and the role counts only when nobody is named.
// With reimburseManual the role decides and the name is ignored. The role is set on the workspace,
// while the employee list keeps ann as a plain user.
test.each([
    ['reimburseYes', 'ann', 'user', true],
    ['reimburseYes', 'boss', 'admin', false],
    ['reimburseYes', undefined, 'admin', true],
    ['reimburseManual', 'ann', 'user', false],
    ['reimburseManual', 'boss', 'admin', true],
    ['reimburseNo', 'ann', 'admin', false],
] as const)('with %s and the payer %s, ann as %s pays: %s', (reimbursementChoice, reimburser, role, expected) => {
    expect(isPolicyPayer(workspace({reimbursementChoice, reimburser, role}), 'ann')).toBe(expected);
});

test("a company's domains are neither public nor ours, and the first of equally frequent ones wins", () => {
    const admin = {role: 'admin'} as const;
    const employeeList = {'a@B.test': admin, 'b@gmail.com': admin, [`c@${CONST.EMAIL.GUIDES_DOMAIN}`]: admin, 'd@a.test': {}, 'e@a.test': {}, 'f@b.test': {}};
    const policy = workspace({employeeList, owner: 'own@c.test'});
    expect(getAdminsPrivateEmailDomains(policy)).toEqual(['b.test', 'c.test']);
    expect(getMostFrequentEmailDomain(['a.test', 'b.test'], policy)).toBe('b.test');
    expect(getMostFrequentEmailDomain(['z.test'], policy)).toBeUndefined();
});

// An update counts when it stands alone, but not beside a workspace that is being deleted. One
// that is being added, or has no mark, counts even there.
test.each([
    [[], false],
    [['delete'], false],
    [['delete', 'update'], false],
    [['delete', 'add'], true],
    [['delete', null], true],
    [['update'], true],
] as const)('workspaces pending %j give a chat for expenses: %s', (marks, expected) => {
    const policies = marks.map((pendingAction, index) => [`policy_${index}`, workspace({isPolicyExpenseChatEnabled: true, pendingAction})]);
    expect(hasActiveChatEnabledPolicies(Object.fromEntries(policies))).toBe(expected);
});

test('a new expense goes to the active workspace, or to the only one', () => {
    // The personal workspace is never the answer. When it is the active one, a single other
    // workspace is taken, but between two there is no choice and the result is undefined.
    const [one, two, own] = [workspace({id: '1'}), workspace({id: '2'}), workspace({id: '3', type: 'personal'})];
    expect(getDefaultExpensePolicy({one, two, own}, '2', 'ann')).toBe(two);
    expect(getDefaultExpensePolicy({one, own}, '3', 'ann')).toBe(one);
    expect(getDefaultExpensePolicy({one, two, own}, '3', 'ann')).toBeUndefined();
});

test('names with colons and backslashes survive being levels of a tag', () => {
    // The second name ends in a backslash right before the joining colon and must not escape it.
    // The empty name has to keep its place, or later levels would move up.
    const names = ['9:30', 'a\\', '', 'b\\:c'];
    expect(getTagArrayFromName(names.map(escapeTagName).join(':')).map(getCleanedTagName)).toEqual(names);
});

test.each([
    ['Sales:Berlin', {Team: ['Sales', 'Design'], Office: ['Berlin']}],
    [':Berlin', {Office: ['Berlin']}],
    [undefined, {}],
])('the tag %s stands first among the recent ones of its levels', (transactionTags, expected) => {
    const list = (name: string, orderWeight: number) => ({name, orderWeight, required: false, tags: {}});
    // Levels follow orderWeight and not the order of the keys, so "Sales" belongs to Team. It
    // moves to the front of the recent tags without being listed twice. An empty level, as in
    // ":Berlin", is left out of the result.
    const policyTags = {Office: list('Office', 1), Team: list('Team', 0)};
    expect(buildOptimisticPolicyRecentlyUsedTags({policyTags, policyRecentlyUsedTags: {Team: ['Design', 'Sales']}, transactionTags})).toEqual(expected);
});
