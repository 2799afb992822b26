import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Policy, Report, ReportStatusNum} from '@/types';
import {anExpenseReport, aWorkspace} from '../../../../tests/builders';
import {buildNextStepNew, buildOptimisticNextStep, type NextStepOptions} from './builders/optimisticNextStep';
import {parseMessage} from './facts/parts';
import {buildNextStepMessage} from './texts/message';

const {APPROVED, CLOSED, OPEN, REIMBURSED, SUBMITTED} = CONST.REPORT.STATUS_NUM;

const [ANN, LEAD, BOSS, EVIL] = [101, 102, 103, 104];
const NAMES = {[ANN]: 'Ann', [LEAD]: 'Lead', [BOSS]: 'Boss', [EVIL]: '<img src=x>'};
const loginOf = (accountID: number) => `person${accountID}@corp.test`;

const workspace = aWorkspace({
    type: 'corporate',
    approvalMode: 'ADVANCED',
    approver: loginOf(BOSS),
    autoReporting: true,
    autoReportingFrequency: 'immediate',
    harvesting: {enabled: false},
    reimbursementChoice: 'reimburseManual',
    employeeList: {[loginOf(ANN)]: {submitsTo: loginOf(LEAD)}, [loginOf(LEAD)]: {forwardsTo: loginOf(BOSS)}, [loginOf(BOSS)]: {role: 'admin'}},
});

type Situation = Partial<Omit<NextStepOptions, 'policy' | 'report'>> & {by?: number; report?: Partial<Report>; policy?: Partial<Policy>};

/** The step after a command, in both of its forms. */
async function stepAfter(predictedNextStatus: ReportStatusNum, {by = ANN, ...situation}: Situation) {
    const policy = {...workspace, ...situation.policy};
    const claim = {type: 'expense', policyID: policy.id, ownerAccountID: ANN, total: -1000, transactionCount: 1, stateNum: 0, statusNum: OPEN} as const;
    const report = anExpenseReport({...claim, ...situation.report});
    await Korund.set(KORUNDKEYS.SESSION, {accountID: by, email: loginOf(by)});
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id), policy);
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID), report);
    const options = {...situation, report, policy, predictedNextStatus};
    const [keyed, inParts] = [buildOptimisticNextStep(options), buildNextStepNew(options)];
    return (reader: number) => [keyed ? buildNextStepMessage(keyed, translateLocal, reader) : '', parseMessage(inParts?.message, loginOf(reader))];
}

Korund.init({keys: KORUNDKEYS});

beforeAll(async () => {
    jest.useFakeTimers({now: new Date('2026-01-31T12:00Z'), advanceTimers: true});
    await IntlStore.load('en');
    const people = Object.entries(NAMES).map(([id, displayName]) => [id, {accountID: Number(id), login: loginOf(Number(id)), displayName}]);
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, Object.fromEntries(people));
});

afterAll(() => jest.useRealTimers());

const weekly = {autoReportingFrequency: 'weekly', harvesting: {enabled: true}} as const;
const monthly = (autoReportingOffset: number | string) => ({...weekly, autoReportingFrequency: 'monthly', autoReportingOffset}) as const;
const waitingFor = (managerID: number) => ({stateNum: 1, statusNum: SUBMITTED, managerID}) as const;
const AUTOMATIC = "Waiting for Ann's expenses to automatically submit";
const DONE = 'No further action required!';

const cases: Array<[string, ReportStatusNum, Situation, string]> = [
    ['empty', OPEN, {report: {total: 0, transactionCount: 0}}, 'Waiting for Ann to add expenses.'],
    ['expenses that cancel out', OPEN, {report: {total: 0, transactionCount: 2}}, 'Waiting for Ann to submit expenses.'],
    ['submitted by hand, violations or not', OPEN, {hasViolations: true}, 'Waiting for Ann to submit expenses.'],
    ['violations that must be fixed', OPEN, {shouldFixViolations: true}, 'Waiting for Ann to fix the issues.'],
    ['weekly', OPEN, {policy: weekly}, `${AUTOMATIC} on Sunday.`],
    ['weekly, with violations', OPEN, {policy: weekly, hasViolations: true}, 'Waiting for Ann to fix the issues.'],
    ['weekly, reopened', OPEN, {policy: weekly, isReopen: true}, 'Waiting for Ann to submit expenses.'],
    ['on the 30th, which February lacks', OPEN, {policy: monthly(30)}, `${AUTOMATIC} on Saturday, February 28, 2026.`],
    ['at the end of the month', OPEN, {policy: monthly('lastDayOfMonth')}, `${AUTOMATIC} on the last day of the month.`],
    ['submitted by its owner', SUBMITTED, {}, 'Waiting for Lead to approve expenses.'],
    ['submitted by its first approver', SUBMITTED, {by: LEAD}, 'Waiting for Lead to approve expenses.'],
    ['approved on the first level', SUBMITTED, {by: LEAD, report: waitingFor(LEAD)}, 'Waiting for Boss to approve expenses.'],
    ['unapproved', SUBMITTED, {by: BOSS, isUnapprove: true, report: {stateNum: 2, statusNum: APPROVED}}, 'Waiting for Boss to approve expenses.'],
    ['given to somebody else', SUBMITTED, {by: BOSS, bypassNextApproverID: LEAD, report: waitingFor(BOSS)}, 'Waiting for Lead to approve expenses.'],
    ['approved', APPROVED, {by: BOSS}, 'Waiting for an admin to pay expenses.'],
    ['approved, with a payer', APPROVED, {policy: {reimbursementChoice: 'reimburseYes', reimburser: loginOf(BOSS)}}, 'Waiting for Boss to pay expenses.'],
    ['approved, without payments', APPROVED, {policy: {reimbursementChoice: 'reimburseNo'}}, DONE],
    ['approved, nothing reimbursable', APPROVED, {report: {nonReimbursableTotal: -1000}}, DONE],
    ['approved, a refund', APPROVED, {report: {total: 1000}}, DONE],
    ['closed on submission', CLOSED, {policy: {approvalMode: 'OPTIONAL'}}, 'Waiting for an admin to pay expenses.'],
    ['closed instead of approved', CLOSED, {}, DONE],
    ['paid, without an account to pay to', REIMBURSED, {report: {isWaitingOnBankAccount: true}}, 'Waiting for Ann to add a bank account.'],
    ['paid', REIMBURSED, {}, DONE],
    ['between people', SUBMITTED, {report: {type: 'iou', total: 1000, ...waitingFor(LEAD)}}, 'Waiting for Lead to pay expenses.'],
];

test.each(cases)('%s', async (_name, status, situation, sentence) => {
    const readAs = await stepAfter(status, situation);
    for (const reader of [ANN, LEAD, BOSS] as const) {
        const own = sentence.replace(`${NAMES[reader]}'s`, 'your').replace(`${NAMES[reader]} `, 'you ');
        expect(readAs(reader).map((markup) => Parser.htmlToText(markup))).toEqual([own, own]);
    }
});

test('neither a name nor the type of a part becomes markup', async () => {
    const readAs = await stepAfter(SUBMITTED, {bypassNextApproverID: EVIL});
    expect(readAs(ANN)).toEqual(Array(2).fill(expect.stringContaining('<strong>&lt;img src=x&gt;</strong>')));
    expect(parseMessage([{text: 'a', type: 'a href="x"'}], '')).toBe('<next-step><span>a</span></next-step>');
});

test("the server's parts: addresses can break, and placeholders are filled", () => {
    expect(parseMessage([{text: 'a@b.co'}, {text: ' %Expenses %tobe'}], 'me@b.co')).toBe(
        '<next-step><next-step-email>a\u200b@b\u200b.co</next-step-email><span> Expenses are</span></next-step>',
    );
    expect(buildNextStepMessage({messageKey: 'somethingNew'}, translateLocal, ANN)).toBe('<next-step></next-step>');
});
