import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {ADA, aWorkspace, BEN, MAYA, type Records, TOM, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {
    WorkspaceAutoReportingFrequencyPage,
    WorkspaceAutoReportingMonthlyOffsetPage,
    WorkspaceWorkflowsApprovalsEditPage,
    WorkspaceWorkflowsPage,
    WorkspaceWorkflowsPayerPage,
} from '.';

const {AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;

const employeeList = {
    [ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.ADMIN, submitsTo: BEN.login},
    [BEN.login]: {email: BEN.login, role: CONST.POLICY.ROLE.ADMIN, submitsTo: BEN.login},
};
const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID));
const withWorkspace = (fields: Parameters<typeof aWorkspace>[0]) => (): Records => ({workspaces: [aWorkspace({employeeList, ...fields})]});

const {IMMEDIATE, MONTHLY, WEEKLY} = AUTO_REPORTING_FREQUENCIES;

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
