import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {INITIAL_APPROVAL_WORKFLOW} from '@/libs/actions/Policy/rules';
import type {ApprovalWorkflowDraft} from '@/types';
import {ADA, aWorkspace, BEN, MAYA, type Records, signInWith, TOM, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {startTestApp} from '../../../../tests/setup/renderInApp';
import {
    WorkspaceAutoReportingFrequencyPage,
    WorkspaceAutoReportingMonthlyOffsetPage,
    WorkspaceWorkflowsApprovalsApproverPage,
    WorkspaceWorkflowsApprovalsEditPage,
    WorkspaceWorkflowsApprovalsExpensesFromPage,
    WorkspaceWorkflowsPage,
    WorkspaceWorkflowsPayerPage,
} from '.';
import {catchUp} from './approvals/catchUp';
import {listApproverChoices} from './approvals/choices';

const {AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;

const employeeList = {
    [ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.ADMIN, submitsTo: BEN.login},
    [BEN.login]: {email: BEN.login, role: CONST.POLICY.ROLE.ADMIN, submitsTo: BEN.login},
};
const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID));
const withWorkspace = (fields: Parameters<typeof aWorkspace>[0]) => (): Records => ({workspaces: [aWorkspace({employeeList, ...fields})]});

const {IMMEDIATE, MONTHLY, WEEKLY} = AUTO_REPORTING_FREQUENCIES;

// As the upper plan begins.
testPages({records: withWorkspace({autoReporting: true, autoReportingFrequency: WEEKLY, harvesting: {enabled: false}}), read}, [
    [
        'a schedule that has stopped is off, and goes on as before',
        WorkspaceWorkflowsPage,
        ['switch Submit automatically'],
        [['SetWorkspaceAutoHarvesting', {enabled: true}]],
        '',
        {autoReportingFrequency: WEEKLY, harvesting: {enabled: true}},
    ],
]);

testPages({records: withWorkspace({}), read}, [
    [
        'submission by hand becomes a daily one',
        WorkspaceWorkflowsPage,
        ['switch Submit automatically'],
        [['SetWorkspaceAutoHarvesting', {enabled: true}]],
        '',
        {autoReporting: true, harvesting: {enabled: true}},
    ],
    [
        'approvals off',
        WorkspaceWorkflowsPage,
        ['switch Add approvals'],
        [['SetWorkspaceApprovalMode', {value: JSON.stringify({approver: BEN.login, approvalMode: 'OPTIONAL', isAutoApprovalEnabled: false})}]],
        '',
        {approvalMode: 'OPTIONAL', approver: BEN.login},
    ],
    ['a workflow opens', WorkspaceWorkflowsPage, ['button Expenses from Everyone'], [], new RegExp(`${encodeURIComponent(BEN.login)}/edit$`)],
    ['a new one begins with its people', WorkspaceWorkflowsPage, ['button Add approval workflow'], [], /expenses-from$/],
    [
        'a frequency',
        WorkspaceAutoReportingFrequencyPage,
        ['option Weekly'],
        [['SetWorkspaceAutoReportingFrequency', {frequency: WEEKLY}]],
        /workflows$/,
        {harvesting: {enabled: true}},
    ],
    [
        'a month has a day to choose',
        WorkspaceAutoReportingFrequencyPage,
        ['option Monthly', 'button Date of month 1st'],
        ['SetWorkspaceAutoReportingFrequency'],
        /monthly-offset$/,
    ],
    ['the same frequency', WorkspaceAutoReportingFrequencyPage, ['option Manually'], [], /workflows$/],
    ['nobody pays where nothing is paid through the app', WorkspaceWorkflowsPayerPage, ['option Ben Okafor'], [], /workflows$/],
]);

testPages({records: withWorkspace({autoReportingFrequency: WEEKLY, harvesting: {enabled: true}}), read}, [
    [
        'by hand is stored as daily without its schedule',
        WorkspaceAutoReportingFrequencyPage,
        ['option Manually'],
        [['SetWorkspaceAutoReportingFrequency', {frequency: 'manual'}]],
        /workflows$/,
        {autoReportingFrequency: IMMEDIATE, harvesting: {enabled: false}},
    ],
]);

testPages(
    {
        records: withWorkspace({
            autoReportingFrequency: MONTHLY,
            harvesting: {enabled: true},
            reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
            achAccount: {reimburser: ADA.login},
        }),
        read,
    },
    [
        [
            'a day is a number',
            WorkspaceAutoReportingMonthlyOffsetPage,
            ['option 15th'],
            [['SetWorkspaceAutoReportingMonthlyOffset', {value: '{"autoReportingOffset":15}'}]],
            /frequency$/,
        ],
        [
            'the first day is one too',
            WorkspaceAutoReportingMonthlyOffsetPage,
            ['option 1st'],
            [['SetWorkspaceAutoReportingMonthlyOffset', {value: '{"autoReportingOffset":1}'}]],
            /frequency$/,
        ],
        [
            'another payer',
            WorkspaceWorkflowsPayerPage,
            ['option Ben Okafor'],
            [['SetWorkspacePayer', {reimburserEmail: BEN.login}]],
            /workflows$/,
            {achAccount: {reimburser: BEN.login}},
        ],
        ['the same payer', WorkspaceWorkflowsPayerPage, ['option Ada Novak'], [], /workflows$/],
        [
            'payments off keep who has paid',
            WorkspaceWorkflowsPage,
            ['switch Make or track payments'],
            [['SetWorkspaceReimbursement', {reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO}]],
            '',
            {reimburser: ADA.login},
        ],
    ],
);

/** Maya submits to Tom, who passes on to Ada. Everybody else submits to Ben. */
const twoLevels = {
    ...employeeList,
    [MAYA.login]: {email: MAYA.login, submitsTo: TOM.login},
    [TOM.login]: {email: TOM.login, submitsTo: BEN.login, forwardsTo: ADA.login},
};
const ofTom = {employeeList: twoLevels, approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED, type: CONST.POLICY.TYPE.CORPORATE};

testPages({records: withWorkspace(ofTom), read, params: {firstApproverEmail: TOM.login}}, [
    ['a level opens', WorkspaceWorkflowsApprovalsEditPage, ['button Second approver Ada Novak'], [], /approver\/1\?/],
    ['a level is added', WorkspaceWorkflowsApprovalsEditPage, ['button Add approver'], [], /approver\/2\?/],
    ['its people open', WorkspaceWorkflowsApprovalsEditPage, ['button Expenses from Maya Lind'], [], /expenses-from/],
    ['nothing has changed', WorkspaceWorkflowsApprovalsEditPage, ['button Save'], [], /./],
    [
        'deleted after a question',
        WorkspaceWorkflowsApprovalsEditPage,
        ['button Delete workflow', 'button Delete'],
        ['RemoveWorkspaceApproval'],
        /./,
        {approvalMode: 'BASIC', employeeList: {[TOM.login]: {forwardsTo: ''}}},
    ],
]);

testPages({records: withWorkspace({...ofTom, type: CONST.POLICY.TYPE.TEAM}), read, params: {firstApproverEmail: TOM.login}}, [
    ['one more level needs the upper plan', WorkspaceWorkflowsApprovalsEditPage, ['button Add approver Vorrant'], [], /upgrade\/approvals/],
]);

const person = ({login, displayName = login}: {login: string; displayName?: string}) => ({email: login, displayName});
const draft = {...INITIAL_APPROVAL_WORKFLOW, members: [person(MAYA)], availableMembers: [person(MAYA), person(TOM)]};
const readDraft = () => Korund.get(KORUNDKEYS.APPROVAL_WORKFLOW);
const drafted = (changes: Partial<ApprovalWorkflowDraft>, params = {}) => ({
    records: withWorkspace({...ofTom, preventSelfApproval: true}),
    read: readDraft,
    params,
    others: {[KORUNDKEYS.APPROVAL_WORKFLOW]: {...draft, ...changes}},
});

testPages(drafted({members: []}), [
    ['a workflow needs people', WorkspaceWorkflowsApprovalsExpensesFromPage, ['button Next'], [], '', {members: []}],
    [
        'chosen people lead to their approver',
        WorkspaceWorkflowsApprovalsExpensesFromPage,
        ['option Maya Lind', 'option Tom Reyes', 'option Maya Lind', 'button Next'],
        [],
        /approver\/0$/,
        {members: [{email: TOM.login}]},
    ],
]);

testPages(drafted({}, {approverIndex: '0'}), [
    [
        'an approver brings along to whom they pass reports on',
        WorkspaceWorkflowsApprovalsApproverPage,
        ['option Tom Reyes'],
        [],
        /approvals\/new$/,
        {approvers: [{email: TOM.login}, {email: ADA.login}]},
    ],
]);

testPages(drafted({action: 'edit', approvers: [person(TOM), person(ADA)], originalApprovers: [person(TOM)]}, {approverIndex: '1', backTo: 'x'}), [
    [
        'the chosen approver once more empties the level',
        WorkspaceWorkflowsApprovalsApproverPage,
        ['option Ada Novak'],
        [],
        /^back/,
        {approvers: [{email: TOM.login}]},
    ],
]);

testPages(
    {records: withWorkspace({employeeList: {[ADA.login]: {email: ADA.login, role: 'admin'}, [BEN.login]: {email: BEN.login}}, approver: BEN.login}), read},
    [['members without an approver have the default one', WorkspaceWorkflowsPage, ['button Expenses from Everyone, Approver Ben Okafor'], [], /edit$/]],
);

describe('choices', () => {
    const loginsOf = (choices: ReadonlyArray<{login?: string}>) => choices.map(({login}) => login);

    test('nobody is offered twice, and nobody approves their own reports', async () => {
        await startTestApp();
        await signInWith(withWorkspace({...ofTom, preventSelfApproval: true})(), ADA);
        const policy = read();
        const list = (changes: object, level: number) => policy && loginsOf(listApproverChoices(policy, {...draft, ...changes}, level));
        // Ben approves for everybody else, so a workflow that begins with him would be the default one.
        expect(list({}, 0)).toEqual([ADA.login, TOM.login]);
        expect(list({approvers: [person(TOM)]}, 1)).toEqual([ADA.login, BEN.login]);
        expect(list({approvers: [person(TOM)], isDefault: true}, 0)).toEqual([ADA.login, BEN.login, MAYA.login, TOM.login]);
    });
});

describe('a workflow that others change while it is edited', () => {
    const initial = {members: [person(MAYA), person(TOM)], approvers: [person(ADA)], isDefault: false};
    const submitting = (submitsTo: Record<string, string>) =>
        aWorkspace({
            employeeList: Object.fromEntries(
                [ADA.login, BEN.login, MAYA.login, TOM.login].map((login) => [login, {email: login, submitsTo: submitsTo[login]}]),
            ),
        });
    const list = ({edited, membersToRemove}: ReturnType<typeof catchUp>) =>
        [edited.members, edited.approvers, membersToRemove].map((people) => people.map((one) => one?.email));

    test.each([
        ['somebody has moved Maya', {members: initial.members}, {[MAYA.login]: BEN.login, [TOM.login]: ADA.login}, [[TOM.login], [ADA.login], []]],
        ['both have taken Maya out', {members: [person(TOM)]}, {[MAYA.login]: BEN.login, [TOM.login]: ADA.login}, [[TOM.login], [ADA.login], []]],
        ['Maya is taken out here', {members: [person(TOM)]}, {[MAYA.login]: ADA.login, [TOM.login]: ADA.login}, [[TOM.login], [ADA.login], [MAYA.login]]],
        ['a newcomer has the default one', {isDefault: true}, {}, [[BEN.login], [ADA.login], []]],
    ])('%s', (_name, changes, submitsTo, expected) => {
        const now = {policy: submitting(submitsTo), current: undefined, defaultMembers: [person(BEN)]};
        expect(list(catchUp({...draft, ...initial, ...changes}, initial, now))).toEqual(expected);
    });

    test('another approver who was added there stays', () => {
        const current = {...initial, approvers: [person(ADA), person(BEN)]};
        const now = {policy: submitting({}), current, defaultMembers: []};
        expect(list(catchUp({...draft, ...initial}, initial, now))[1]).toEqual([ADA.login, BEN.login]);
        expect(list(catchUp({...draft, ...initial, approvers: [person(ADA), person(TOM)]}, initial, now))[1]).toEqual([ADA.login, TOM.login]);
    });
});
