/*
 * Runs the rule pages through tables of cases against a stored workspace. A case gives its name,
 * the page, the steps a user takes, the requests expected to go out and where the user ends up,
 * and some add the policy fields expected afterwards. The three groups differ in their starting
 * workspace: one with an age limit, one on the corporate plan and one on the team plan. Amounts
 * are typed as people write them and expected in the smallest unit.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {
    ReportsDefaultTitlePage,
    RulesAutoApproveReportsUnderPage,
    RulesAutoPayReportsUnderPage,
    RulesBillableDefaultPage,
    RulesCustomPage,
    RulesMaxExpenseAgePage,
    RulesMaxExpenseAmountPage,
    RulesProhibitedDefaultPage,
    RulesRandomReportAuditPage,
    RulesReceiptRequiredAmountPage,
    RulesReimbursableDefaultPage,
    WorkspaceRulesPage,
} from '.';

/**
 * Used as a starting value, so that the highest amount begins switched off and its field empty.
 */
const OFF = CONST.DISABLED_MAX_EXPENSE_VALUE;
/**
 * Reads the policy when called, not when the table is built, so it sees what the steps have
 * changed.
 */
const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID));

// An empty field is a valid answer that sends the off value, whereas a word is refused: no request
// goes out and the stored 90 stays.
testPages(
    {
        // A function, so the workspace is built when the records are asked for and not while this
        // table is being loaded.
        records: () => ({workspaces: [aWorkspace({areRulesEnabled: true, maxExpenseAge: 90})]}),
        read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
    },
    [
        [
            'another age',
            RulesMaxExpenseAgePage,
            ['textbox Days = 30', 'button Save'],
            [['SetPolicyExpenseMaxAge', {maxExpenseAge: 30}]],
            /^back/,
            {maxExpenseAge: 30},
        ],
        [
            'no age turns the rule off',
            RulesMaxExpenseAgePage,
            ['textbox Days = ', 'button Save'],
            [['SetPolicyExpenseMaxAge', {maxExpenseAge: CONST.DISABLED_MAX_EXPENSE_VALUE}]],
            /^back/,
        ],
        ['what is no number stays in the field', RulesMaxExpenseAgePage, ['textbox Days = soon', 'button Save'], [], '', {maxExpenseAge: 90}],
    ],
);

/**
 * The plan decides whether a rule can be changed or leads to an offer, so the two groups below
 * start from different plans.
 */
const {CORPORATE, TEAM} = CONST.POLICY.TYPE;

// The numbers show the conversions: 75.50 is sent as 7550, and a share of 7 as 0.07. The starting
// approval limit of 5000 matters for "the same limit", where saving without a change sends nothing
// but still goes back. An empty approval limit sends 0, while an empty title is refused. The two
// payment cases sit on either side of the maximum: 20000 is accepted and one cent more is not.
// Choosing "Not billable" also sends the disabled field as false, since that choice makes the
// field available to members.
testPages({records: () => ({workspaces: [aWorkspace({areRulesEnabled: true, type: CORPORATE, maxExpenseAmount: OFF, autoApproval: {limit: 5000}})]}), read}, [
    [
        'a highest amount',
        RulesMaxExpenseAmountPage,
        ['textbox Amount = 75.50', 'button Save'],
        [['SetPolicyExpenseMaxAmount', {maxExpenseAmount: 7550}]],
        /^back/,
    ],
    [
        'a receipt for everything',
        RulesReceiptRequiredAmountPage,
        ['textbox Amount = 0', 'button Save'],
        [['SetPolicyExpenseMaxAmountNoReceipt', {maxExpenseAmountNoReceipt: 0}]],
        /^back/,
    ],
    [
        'no limit approves nothing by itself',
        RulesAutoApproveReportsUnderPage,
        ['textbox Amount = ', 'button Save'],
        [['SetPolicyAutomaticApprovalLimit', {limit: 0}]],
        /^back/,
    ],
    ['the same limit', RulesAutoApproveReportsUnderPage, ['button Save'], [], /^back/],
    [
        'the highest payment',
        RulesAutoPayReportsUnderPage,
        ['textbox Amount = 20000', 'button Save'],
        [['SetPolicyAutoReimbursementLimit', {limit: 2_000_000}]],
        /^back/,
    ],
    ['a cent more is too much', RulesAutoPayReportsUnderPage, ['textbox Amount = 20000.01', 'button Save'], [], ''],
    [
        'a share of reports',
        RulesRandomReportAuditPage,
        ['textbox Share of reports = 7', 'button Save'],
        [['SetPolicyAutomaticApprovalRate', {auditRate: 0.07}]],
        /^back/,
    ],
    [
        'not billable lets members choose',
        RulesBillableDefaultPage,
        ['option Not billable'],
        [['SetPolicyBillableMode', {defaultBillable: false, disabledFields: '{"defaultBillable":false}'}]],
        /^back/,
    ],
    ['never paid back', RulesReimbursableDefaultPage, ['option Never paid back'], [['SetPolicyReimbursableMode', {defaultReimbursable: false}]], /^back/],
    ['a prohibited kind', RulesProhibitedDefaultPage, ['switch Tobacco'], ['SetPolicyProhibitedExpenses'], '', {prohibitedExpenses: {tobacco: true}}],
    [
        'custom rules',
        RulesCustomPage,
        ['textbox Custom rules = No *taxis*', 'button Save'],
        [['UpdateCustomRules', {description: 'No <strong>taxis</strong>'}]],
        /^back/,
    ],
    ['a title', ReportsDefaultTitlePage, ['textbox Name = {report:id}', 'button Save'], [['SetPolicyDefaultReportTitle', {value: '{report:id}'}]], /reports$/],
    ['no title', ReportsDefaultTitlePage, ['textbox Name = ', 'button Save'], [], ''],
    [
        'small reports are approved',
        WorkspaceRulesPage,
        ['switch Approve compliant reports automatically'],
        ['EnablePolicyAutoApprovalOptions'],
        '',
        {shouldShowAutoApprovalOptions: true},
    ],
]);

// On the team plan, switching a rule on leads to the upgrade page with a way back, and no request
// goes out. Switching one off still works, which is why the workspace starts with automatic
// payment on. The first step of the middle case is a function: it checks that the notice stands at
// exactly five places before the row is pressed.
testPages({records: () => ({workspaces: [aWorkspace({areRulesEnabled: true, type: TEAM, shouldShowAutoReimbursementLimitOption: true})]}), read}, [
    ['the lower plan leads to the offer', WorkspaceRulesPage, ['switch Prevent self-approval'], [], /upgrade\/prevent-self-approval\?backTo=.*workflows$/],
    [
        'what has stopped on the lower plan says so and leads to the offer',
        WorkspaceRulesPage,
        [() => expect(screen.getAllByText('Applies on the Vorrant plan only')).toHaveLength(5), 'button Flag old expenses Never'],
        [],
        /upgrade\/rules\?backTo=.*rules$/,
    ],
    ['nothing holds back who switches off', WorkspaceRulesPage, ['switch Pay approved reports automatically'], ['EnablePolicyAutoReimbursementLimit'], ''],
]);
