import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Policy, Report, ReportAction, Transaction, WaypointCollection} from '@/types';
import {
    ADA,
    aComment,
    aDM,
    aGroup,
    anAction,
    anAnnounceRoom,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anInvoiceRoom,
    anIOUReport,
    aPreviewAction,
    aRoom,
    aSelfDM,
    aThread,
    aWorkspace,
    BEN,
    MAYA,
    type Person,
    participantsOf,
    type Records,
    STATE,
    signInWith,
    TOM,
    WORKSPACE_ID,
} from '../../../../../tests/builders';
import * as ReportUtils from '..';

Korund.init({keys: KORUNDKEYS});

const {TYPE: ACTION} = CONST.REPORT.ACTIONS;
const {REIMBURSEMENT_NO, REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;

const stored = (report: Report) => ReportUtils.getReport(report.reportID);

/** The first names of those for whom a rule says yes, each asked while signed in. */
async function whoMay(records: Records, rule: (policy: Policy | undefined, user: Person) => boolean): Promise<string> {
    const allowed = [];
    for (const user of [MAYA, BEN, ADA, TOM]) {
        await signInWith({workspaces: [aWorkspace()], ...records}, user);
        if (rule(ReportUtils.getPolicy(WORKSPACE_ID), user)) {
            allowed.push(user.firstName);
        }
    }
    return allowed.join(' ');
}

const ALL = 'Maya Ben Ada Tom';

/** A report with one expense of its owner's, in its chat. */
function withExpense(report: Report, policyFields: Partial<Policy> = {}, expenseFields: Partial<Transaction> = {}) {
    const expense = anExpense(report, expenseFields);
    const action = anExpenseAction(expense, {actorAccountID: report.ownerAccountID});
    const reports = [aDM(), anExpenseChat(), anInvoiceRoom(), report];
    return {expense, action, records: {workspaces: [aWorkspace(policyFields)], reports, expenses: [expense], actions: {[report.reportID]: [action]}}};
}

describe('in chats', () => {
    const hidden = {participants: participantsOf([MAYA, BEN, ADA, TOM], 'hidden')};
    const withoutTom = aWorkspace({employeeList: Object.fromEntries(Object.entries(aWorkspace().employeeList ?? {}).filter(([login]) => login !== TOM.login))});

    test.each<[string, Report, boolean, string]>([
        ['a room for admins', aRoom({writeCapability: 'admins'}), false, 'Ada'],
        ['the same when the server allows only reading', aRoom({writeCapability: 'admins', permissions: ['read']}), false, ''],
        ['a report that they audit', anExpenseReport({permissions: ['read', 'auditor']}), false, ALL],
        ['an archived room', aRoom(), true, ''],
        ['an archived expense report', anExpenseReport(), true, ALL],
        ['a report that is being deleted', anExpenseReport({pendingFields: {preview: 'delete'}}), false, ''],
        ['a room that the server refused', aRoom({errorFields: {addWorkspaceRoom: {1: 'No'}}}), false, ''],
    ])('who may write in %s', async (_name, report, isArchived, people) => {
        expect(await whoMay({}, () => ReportUtils.canUserPerformWriteAction(report, isArchived))).toBe(people);
    });

    test.each<[string, Report, string, string]>([
        ['a room that they are in', aRoom(), '', ALL],
        ['a hidden room for members', aRoom(hidden), 'Maya Ben Ada', ''],
        ['a hidden public room', aRoom({...hidden, visibility: 'public'}), ALL, ''],
        ["their workspace's public announce room", aRoom({...hidden, visibility: 'public_announce'}), '', ''],
        ['a hidden group', aGroup(hidden), '', ALL],
        ["a group's hidden thread", aThread(aGroup(hidden), aComment()), ALL, ''],
        ['the thread of a direct message', aThread(aDM(), aComment()), '', 'Maya Ben'],
        ["one's own space", aSelfDM(), '', ''],
        ["Maya's expense chat, hidden", anExpenseChat(hidden), 'Ben Tom', 'Ben Tom'],
        ['the room of invoices to Tom', anInvoiceRoom(), '', 'Maya Ben'],
    ])('who may join and who may leave %s', async (_name, report, joining, leaving) => {
        const records = {workspaces: [withoutTom], reports: [report]};
        expect(await whoMay(records, (policy) => ReportUtils.canJoinChat(stored(report), undefined, policy, undefined))).toBe(joining);
        expect(await whoMay(records, (policy) => ReportUtils.canLeaveChat(stored(report), policy))).toBe(leaving);
    });

    test('a visitor of a public room can neither write nor leave', async () => {
        await signInWith();
        await Korund.merge(KORUNDKEYS.SESSION, {authTokenType: CONST.AUTH_TOKEN_TYPES.ANONYMOUS});
        const room = aRoom({visibility: 'public'});
        expect([ReportUtils.canUserPerformWriteAction(room), ReportUtils.canLeaveChat(room, undefined)]).toEqual([false, false]);
    });

    test.each<[string, ReportAction, string, string, string]>([
        ['her comment', aComment(), 'Maya', 'Maya Ada', 'Ben Ada Tom'],
        ['one that is being deleted', aComment('Hi', {pendingAction: 'delete'}), '', '', 'Ben Ada Tom'],
        ['one whose file is still on its way', aComment('Hi', {isAttachmentWithText: true, isOptimisticAction: true}), '', 'Maya Ada', 'Ben Ada Tom'],
        ["the assistant's comment", aComment('Hi', {actorAccountID: CONST.ACCOUNT_ID.DOVETTA}), '', '', ALL],
        ['her renaming of the room', anAction(ACTION.RENAMED), '', '', ''],
        ['her split', anAction(ACTION.IOU, {type: 'split', IOUTransactionID: '1'}), '', '', ''],
    ])('who may edit, delete and flag %s', async (_name, action, editing, deleting, flagging) => {
        const {reportID} = aRoom();
        const records = {reports: [aRoom()]};
        expect(await whoMay(records, () => ReportUtils.canEditReportAction(action))).toBe(editing);
        expect(await whoMay(records, () => ReportUtils.canDeleteReportAction(action, reportID))).toBe(deleting);
        expect(await whoMay(records, () => ReportUtils.canFlagReportAction(action, reportID))).toBe(flagging);
    });
});

describe('with expenses', () => {
    const CORPORATE = {type: CONST.POLICY.TYPE.CORPORATE};
    const forwarded = anExpenseReport({...STATE.submitted, managerID: TOM.accountID});
    const AGREED = {[ADA.login]: true, [TOM.login]: false};

    test.each<[string, Report, Partial<Policy>, {edit: string; add: string; remove: string; hold: string; approve: string; pay: string}]>([
        ['open', anExpenseReport(), {}, {edit: 'Maya Ben Ada', add: 'Maya', remove: 'Maya', hold: 'Maya', approve: '', pay: ''}],
        [
            'submitted',
            anExpenseReport(STATE.submitted),
            CORPORATE,
            {edit: 'Maya Ben Ada', add: 'Maya', remove: 'Maya', hold: 'Maya Ben Ada', approve: 'Ben', pay: ''},
        ],
        ['forwarded', forwarded, CORPORATE, {edit: 'Ada Tom', add: '', remove: '', hold: 'Maya Ada Tom', approve: 'Tom', pay: ''}],
        ['forwarded on the lower plan', forwarded, {}, {edit: 'Maya Ada Tom', add: '', remove: '', hold: 'Maya Ada Tom', approve: 'Tom', pay: ''}],
        ['agreed to by one', {...forwarded, approvals: AGREED}, {}, {edit: 'Ada Tom', add: '', remove: '', hold: 'Maya Ada Tom', approve: 'Tom', pay: ''}],
        [
            'agreed to, and back with the first approver',
            anExpenseReport({...STATE.submitted, approvals: AGREED}),
            CORPORATE,
            {edit: 'Ben Ada', add: '', remove: '', hold: 'Maya Ben Ada', approve: 'Ben', pay: ''},
        ],
        ['approved', anExpenseReport(STATE.approved), {}, {edit: 'Ben Ada', add: '', remove: '', hold: '', approve: '', pay: 'Ada'}],
        [
            'approved where Tom pays',
            anExpenseReport(STATE.approved),
            {reimbursementChoice: REIMBURSEMENT_YES, achAccount: {reimburser: TOM.login}},
            {edit: 'Ben Ada', add: '', remove: '', hold: '', approve: '', pay: 'Tom'},
        ],
        [
            'submitted where nothing is approved or paid',
            anExpenseReport(STATE.submitted),
            {approvalMode: 'OPTIONAL', autoReportingFrequency: CONST.POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT, reimbursementChoice: REIMBURSEMENT_NO},
            {edit: 'Maya Ben Ada', add: '', remove: 'Maya', hold: 'Maya Ben Ada', approve: '', pay: ''},
        ],
        ['paid', anExpenseReport(STATE.paid), {}, {edit: 'Ben Ada', add: '', remove: '', hold: '', approve: '', pay: ''}],
        ['an IOU report', anIOUReport(), {}, {edit: 'Maya', add: ALL, remove: 'Maya', hold: 'Maya Ben', approve: '', pay: 'Ben'}],
        ['an invoice', anInvoice(), {}, {edit: 'Ada', add: '', remove: 'Ada', hold: '', approve: '', pay: 'Tom'}],
    ])('who may do what: %s', async (_name, report, policyFields, expected) => {
        const {expense, action, records} = withExpense(report, policyFields);
        const ask = (rule: (policy: Policy | undefined) => boolean) => whoMay(records, (policy) => rule(report.policyID ? policy : undefined));
        expect({
            edit: await ask(() => ReportUtils.canEditMoneyRequest(action)),
            add: await ask(() => ReportUtils.canAddTransaction(report)),
            remove: await ask(() => ReportUtils.canDeleteReportAction(aPreviewAction(report), report.chatReportID)),
            hold: await ask((policy) => ReportUtils.canHoldUnholdReportAction(report, action, undefined, expense, policy).canHoldRequest),
            approve: await ask((policy) => ReportUtils.canApproveIOU(report, policy)),
            pay: await ask((policy) => ReportUtils.canIOUBePaid(report, ReportUtils.getParentReport(report), policy)),
        }).toEqual(expected);
    });

    const {DESCRIPTION, AMOUNT, MERCHANT, DATE, RECEIPT, REIMBURSABLE, DISTANCE_RATE, REPORT} = CONST.EDIT_REQUEST_FIELD;
    const FIELDS = [DESCRIPTION, AMOUNT, MERCHANT, DATE, RECEIPT, REIMBURSABLE, DISTANCE_RATE, REPORT];
    const withUnit = (name: string, waypoints?: WaypointCollection): Partial<Transaction> => ({
        comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit: {name}, waypoints},
    });

    test.each<[string, Person, Report, Partial<Transaction>, string[]]>([
        ['a lunch', MAYA, anExpenseReport(), {}, [DISTANCE_RATE]],
        ["somebody else's, before it is submitted", BEN, anExpenseReport(), {}, [DISTANCE_RATE, REPORT]],
        ['a card charge', MAYA, anExpenseReport(), {managedCard: true}, [AMOUNT, DATE, DISTANCE_RATE]],
        ['a drive drawn on the map', MAYA, anExpenseReport(), withUnit(CONST.CUSTOM_UNITS.NAME_DISTANCE, {waypoint0: {address: 'Here'}}), [RECEIPT]],
        ['a drive typed in', MAYA, anExpenseReport(), withUnit(CONST.CUSTOM_UNITS.NAME_DISTANCE), []],
        ['a daily allowance', MAYA, anExpenseReport(), withUnit(CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL), [AMOUNT, MERCHANT, RECEIPT, DISTANCE_RATE]],
        ['one between people', MAYA, anIOUReport(), {}, [DISTANCE_RATE, REPORT]],
        ['a closed one, for an admin', ADA, anExpenseReport(STATE.closed), {}, [REIMBURSABLE, DISTANCE_RATE, REPORT]],
        ['a paid one, for an admin', ADA, anExpenseReport(STATE.paid), {}, FIELDS.slice(1)],
        ['one that the server refused, for an admin', ADA, anExpenseReport(), {pendingAction: 'add', errors: {1: 'No'}}, FIELDS],
    ])('the locked fields of %s', async (_name, user, report, expenseFields, locked) => {
        const {action, records} = withExpense(report, {}, expenseFields);
        await signInWith(records, user);
        expect(FIELDS.filter((field) => !ReportUtils.canEditFieldOfMoneyRequest(action, field))).toEqual(locked);
    });

    test('an expense without a report is for its author alone to edit and to move', async () => {
        const expense = anExpense();
        expect(await whoMay({expenses: [expense]}, () => ReportUtils.canEditFieldOfMoneyRequest(anExpenseAction(expense), REPORT))).toBe('Maya');
    });

    test.each<[string, Report, Person, string]>([
        ['her own on an expense report', anExpenseReport(STATE.submitted), MAYA, 'Maya Ben Ada'],
        ["her approver's", anExpenseReport(STATE.submitted), BEN, 'Ben Ada'],
        ['her own between people', anIOUReport(), MAYA, 'Maya'],
    ])("who may lift a hold on Maya's expense: %s", async (_name, report, holder, people) => {
        const {expense, action, records} = withExpense(report, {}, {comment: {hold: '900'}});
        const hold = anAction(ACTION.HOLD, undefined, {actorAccountID: holder.accountID});
        expect(await whoMay(records, (policy) => ReportUtils.canHoldUnholdReportAction(report, action, hold, expense, policy).canUnholdRequest)).toBe(people);
    });

    test.each<[string, Report, Transaction['comment'], string]>([
        ['a charge that the company is liable for', anExpenseReport(), {liabilityType: CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT}, ''],
        ['a demo, even after approval', anExpenseReport(STATE.approved), {isDemoTransaction: true}, ALL],
        ['an invoice that is not paid yet', anInvoice(), {}, 'Ada'],
    ])('who may delete %s', async (_name, report, comment, people) => {
        const {action, records} = withExpense(report, {}, {comment});
        expect(await whoMay(records, () => ReportUtils.canDeleteReportAction(action, report.reportID))).toBe(people);
    });

    test.each<[string, Report, string, string]>([
        ['an open report', anExpenseReport(), 'Maya Ada', ''],
        ['a submitted one', anExpenseReport(STATE.submitted), 'Maya Ben Ada', 'Ben'],
        ['a debt that its approver has brought', anExpenseReport({...STATE.submitted, debtorAccountID: BEN.accountID}), 'Maya Ben Ada', ''],
        ['one with a manager who approves nowhere', forwarded, 'Ada Tom', ''],
        ['the last one of somebody who has left their approver with nobody', {...forwarded, approvals: {[TOM.login]: false}}, 'Ada Tom', 'Tom'],
        ['an approved one', anExpenseReport(STATE.approved), 'Ben Ada', ''],
        ['one that was marked as paid', anExpenseReport(STATE.paid), 'Ben Ada', ''],
        ["one that was paid from the workspace's account", anExpenseReport({...STATE.paid, stateNum: CONST.REPORT.STATE_NUM.BILLING}), '', ''],
        ['one that the server has refused to make', anExpenseReport({errorFields: {createReport: {1: 'No'}}}), '', ''],
    ])('who may move and who may reject %s', async (_name, report, moving, rejecting) => {
        expect(await whoMay({}, (policy) => ReportUtils.canEditReportPolicy(report, policy))).toBe(moving);
        expect(await whoMay({}, (policy, {login}) => ReportUtils.canRejectReportAction(login, report, policy))).toBe(rejecting);
    });

    test('whoever acts for the approver approves their own report only where people may approve theirs', async () => {
        const report = anExpenseReport(STATE.submitted);
        const ask = async (policyFields: Partial<Policy>, delegate: Person) => {
            await signInWith(withExpense(report, {...CORPORATE, ...policyFields}).records, BEN);
            await Korund.merge(KORUNDKEYS.ACCOUNT, {delegatedAccess: {delegate: delegate.login}});
            return ReportUtils.canApproveIOU(report, ReportUtils.getPolicy(WORKSPACE_ID));
        };
        expect([await ask({}, MAYA), await ask({preventSelfApproval: true}, MAYA), await ask({preventSelfApproval: true}, TOM)]).toEqual([true, false, true]);
    });

    test('what is missing for a bulk rejection is named once', async () => {
        await signInWith({workspaces: [aWorkspace()], reports: [anExpenseReport(), anExpenseReport({reportID: '21', policyID: 'GONE', managerID: null})]});
        expect(ReportUtils.checkBulkRejectHydration({a: {reportID: '12'}, b: {reportID: '21'}, c: {reportID: '22'}, d: {reportID: '22'}})).toEqual({
            areHydrated: false,
            missingReportIDs: ['22'],
            missingPolicyIDs: ['GONE'],
        });
    });
});

test.each<[string, Person, Report, string, string]>([
    ['a direct message', MAYA, aDM(), 'submit split pay', ''],
    ['its thread', MAYA, aThread(aDM(), aComment()), '', ''],
    ['the chat with the assistant', MAYA, aDM({participants: participantsOf([MAYA, {accountID: CONST.ACCOUNT_ID.DOVETTA}])}), '', ''],
    ["one's own space", MAYA, aSelfDM(), 'track', 'track'],
    ['a group', MAYA, aGroup(), 'split', ''],
    ['an announce room', MAYA, anAnnounceRoom(), '', ''],
    ["one's own expense chat", MAYA, anExpenseChat(), 'submit track', 'submit track'],
    ["somebody else's", ADA, anExpenseChat(), '', ''],
    ["one's own with the charity", MAYA, anExpenseChat({policyID: CONST.CLASSMEND.TEST_POLICY_ID}), 'track split', 'track split'],
    ['an open expense report', MAYA, anExpenseReport(), 'submit track', 'submit track'],
    ['an approved one', MAYA, anExpenseReport(STATE.approved), '', ''],
    ['an IOU report', BEN, anIOUReport(), 'submit', ''],
    ['one of other people', TOM, anIOUReport(), '', ''],
    ['an invoice room, for the sender', ADA, anInvoiceRoom(), 'invoice', 'invoice'],
    ['an invoice room, for the receiver', TOM, anInvoiceRoom(), '', ''],
])('the expenses that can be started in %s, also where a company restricts them', async (_name, user, report, options, restrictedOptions) => {
    await signInWith({workspaces: [aWorkspace({areInvoicesEnabled: true})], reports: [anExpenseChat(), report]}, user);
    const list = (isArchived: boolean, isRestricted: boolean) =>
        ReportUtils.temporary_getMoneyRequestOptions(
            stored(report),
            ReportUtils.getPolicy(report.policyID),
            ReportUtils.getParticipantAccountIDs(report),
            isArchived,
            isRestricted,
        ).join(' ');
    expect([list(false, false), list(false, true), list(true, false)]).toEqual([options, restrictedOptions, '']);
});
