/*
 * Changes the rules of the festival workspace and checks that devices and server end up agreeing,
 * and that expenses are judged by the rules in force. Steps are functions of the actions and the
 * device, so each finds the workspace as the steps before it have left it. Most tests act on a
 * device that is offline, look at what it makes of the change by itself, then go online, let
 * world.settle deliver the writes and compare. Some writes are refused on purpose, to see what the
 * device does with a change that the server didn't accept.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {ApprovalWorkflow, Policy, PolicyReportField, Report, TransactionViolation} from '@/types';
import {FESTIVAL_ID as ID} from '../../server/demo/festival';
import {findDifferences, findErrors, findPending} from './compareRecords';
import {drive} from './money/createWays';
import {changeWorkspace, findNewExpense, loadMoneyActions, spend} from './money/expenseActions';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';

// A workspace's own rules, on several devices and on the server.

const {POLICY, REPORT, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {STATUS_NUM} = CONST.REPORT;
const [MAYA, TOMAS, PRIYA] = ['maya@example.com', 'tomas@example.com', 'priya@example.com'];
const DAY_MS = 24 * 60 * 60 * 1000;

const loadActions = () => ({
    ...loadMoneyActions(),
    ...(require('@/libs/actions/ExpenseReport') as typeof import('@/libs/actions/ExpenseReport')),
    ...(require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding')),
    ...(require('@/libs/actions/Policy/features') as typeof import('@/libs/actions/Policy/features')),
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
    ...(require('@/libs/actions/Policy/rules') as typeof import('@/libs/actions/Policy/rules')),
    ...(require('@/libs/services/ExpenseJudge') as typeof import('@/libs/services/ExpenseJudge')),
});
type Device = TestDevice<ReturnType<typeof loadActions>>;

const world = setUpTestWorld(loadActions);

function readWorkspace({app}: Device): Policy {
    const policy = app.Korund.get(memberKey(POLICY, ID));
    if (!policy) {
        throw new Error('The device has no such workspace.');
    }
    return policy;
}

/** All that a workspace says of itself, as a device has it and as the server does. The role is each person's own. */
function compareWithServer(device: Device) {
    const read = (policy: Policy | undefined): Record<string, unknown> => ({policy: {...policy, role: undefined, isLoading: undefined}});
    const onDevice = read(readWorkspace(device));
    // A pending mark is forgiven where an error stands beside it: 'x.pendingAction' is dropped if
    // 'x.errors' is among these places. A mark without an error is reported.
    const errors = findErrors(onDevice);
    return {
        differences: findDifferences(onDevice, read(world.server.services.store.getPolicy(ID))),
        // What could not be made stays beside its error.
        pending: findPending(onDevice).filter((place) => !errors.includes(place.replace('pendingAction', 'errors'))),
    };
}

const person = (email: string) => ({email, displayName: email});
const workflow = (approvers: string[], members: string[], isDefault = false): ApprovalWorkflow => ({
    approvers: approvers.map(person),
    members: members.map(person),
    isDefault,
});

const getUnit = (device: Device, name: string) => {
    const unit = Object.values(readWorkspace(device).customUnits ?? {}).find((one) => one.name === name);
    if (!unit) {
        throw new Error(`The workspace has no unit "${name}".`);
    }
    return unit;
};
const getDistance = (device: Device) => getUnit(device, CONST.CUSTOM_UNITS.NAME_DISTANCE);
const getDays = (device: Device) => getUnit(device, CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
/**
 * A list of one rate, or an empty one if no rate has the name, so the steps below can map over it
 * and hand the result to actions that take a list.
 */
const getRate = (device: Device, name: string) => {
    const rate = Object.values(getDistance(device).rates).find((one) => one.name === name);
    return rate ? [rate] : [];
};
/**
 * The steps find the created fields again by IDs with the name in capitals: 'Client' is looked for
 * as field_id_CLIENT and 'Place' as field_id_PLACE.
 */
const aField = (name: string, type: PolicyReportField['type'] = 'text') => ({name, type, initialValue: '', listValues: [], disabledListValues: []});

type Step = (actions: Device['actions'], device: Device) => void;

// The steps of a case build on one another. They read the workspace when they run and not when the
// table is made, so the second change of a workflow starts from the result of the first, though
// nothing has reached the server yet.
test.each<[string, Step[]]>([
    [
        'a workflow is made, changed and removed',
        [
            (a, d) => a.createApprovalWorkflow(workflow([TOMAS], [MAYA]), readWorkspace(d)),
            (a, d) => a.updateApprovalWorkflow(workflow([TOMAS, PRIYA], [MAYA, PRIYA]), [], [], readWorkspace(d)),
            (a, d) => a.updateApprovalWorkflow(workflow([PRIYA], [TOMAS], true), [], [], readWorkspace(d)),
            (a, d) => a.removeApprovalWorkflow(workflow([TOMAS, PRIYA], [MAYA, PRIYA]), readWorkspace(d)),
        ],
    ],
    [
        'workflows are switched off and on again',
        [
            (a) => a.setWorkspaceAutoReportingFrequency(ID, 'weekly'),
            (a) => a.enablePolicyWorkflows(ID, false),
            (a) => a.enablePolicyWorkflows(ID, true),
            (a) => a.setWorkspaceApprovalMode(ID, TOMAS, 'ADVANCED'),
        ],
    ],
    [
        'limits and payment',
        [
            (a) => a.enableAutoApprovalOptions(ID, true),
            (a) => a.setPolicyAutomaticApprovalLimit(ID, '30'),
            (a) => a.enablePolicyAutoReimbursementLimit(ID, true),
            (a) => a.setWorkspacePayer(ID, TOMAS),
        ],
    ],
    [
        'report fields come and go',
        [
            (a, d) => a.createReportField({...aField('Client'), policy: readWorkspace(d)}),
            (a, d) => a.createReportField({...aField('Place', 'list'), listValues: ['Oslo'], disabledListValues: [false], policy: readWorkspace(d)}),
            (a, d) => a.addReportFieldListValue({policy: readWorkspace(d), reportFieldID: 'field_id_PLACE', valueName: 'Rome'}),
            (a, d) => a.deleteReportFields({policy: readWorkspace(d), reportFieldsToUpdate: ['field_id_CLIENT']}),
        ],
    ],
    [
        'distance rates are renamed, priced and switched off',
        [
            (a, d) =>
                a.updatePolicyDistanceRateName(
                    ID,
                    getDistance(d),
                    getRate(d, 'Van').map((rate) => ({...rate, name: 'Lorry'})),
                ),
            (a, d) =>
                a.updatePolicyDistanceRateValue(
                    ID,
                    getDistance(d),
                    getRate(d, 'Car').map((rate) => ({...rate, rate: 81.5})),
                ),
            (a, d) =>
                a.createPolicyDistanceRate(ID, getDistance(d).customUnitID, {customUnitRateID: 'ABC', name: 'Boat', currency: 'USD', rate: 100, enabled: true}),
            (a, d) => a.enablePolicyDistanceRates(ID, false, getDistance(d)),
        ],
    ],
    [
        'destinations change their names and amounts',
        [
            (a, d) => a.editPerDiemRateDestination(ID, 'F0E1D2C3B4A50021', getDays(d), 'Lisbon'),
            (a, d) => a.editPerDiemRateAmount(ID, 'F0E1D2C3B4A50022', 'F0E1D2C3B4A500220', getDays(d), 7000),
            (a, d) => a.deleteWorkspacePerDiemRates(ID, getDays(d), [{rateID: 'F0E1D2C3B4A50021', subRateID: 'F0E1D2C3B4A500211'}]),
        ],
    ],
])('offline, %s, with each step refused in turn', async (_what, steps) => {
    // Runs the sequence once with nothing refused and then once for each step, so four steps make
    // five rounds. Refusing an early step shows whether the later ones, made on top of it, still
    // leave device and server agreed.
    for (const refused of [undefined, ...steps.keys()]) {
        const maya = await world.signIn('maya');
        // Offline, the later steps are made before the device can learn that an earlier one was
        // refused.
        await maya.goOffline();
        for (const [index, step] of steps.entries()) {
            const act = () => step(maya.actions, maya);
            // Refusal is tied to the writes made within act; the other steps are called without
            // it.
            await (index === refused ? world.refuseWritesOf(maya, act) : act());
        }
        await maya.goOnline();
        await world.settle();
        expect({refused, ...compareWithServer(maya)}).toEqual({refused, differences: [], pending: []});
        // The next round has to start from the same workspace, so the server is put back and the
        // device closed. Otherwise it would create fields and rates that are already there.
        await world.order({do: 'reset'});
        world.close(maya);
    }
});

test('two admins change one workflow, unaware of each other', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    await maya.goOffline();
    // Maya lets Priya approve for herself, while Tomas removes Priya.
    maya.actions.updateApprovalWorkflow(workflow([PRIYA, MAYA], [TOMAS]), [], [], readWorkspace(maya));
    // Tomas is online, so his removal reaches the server first. Maya's change, made from a
    // workspace in which Priya is still a member, arrives after it.
    tomas.actions.removeMembers(ID, [PRIYA]);
    await world.settle();
    await maya.goOnline();
    await world.settle();
    for (const device of [maya, tomas]) {
        expect(compareWithServer(device)).toEqual({differences: [], pending: []});
        const {employeeList = {}} = readWorkspace(device);
        // Gathers everybody whom a member submits or forwards to, and the check after it wants
        // each of them to be a member. A workflow that still led to Priya would send reports to
        // somebody outside the workspace.
        const named = Object.values(employeeList).flatMap(({submitsTo, forwardsTo}) => [submitsTo, forwardsTo].filter(Boolean));
        expect(named.filter((login) => !employeeList[login ?? ''])).toEqual([]);
    }
});

const {COMPANY_CARD_REQUIRED, CUSTOM_UNIT_OUT_OF_POLICY, MAX_AGE, OVER_LIMIT, PROHIBITED_EXPENSE, RECEIPT_REQUIRED, TAX_OUT_OF_POLICY} = CONST.VIOLATIONS;

/**
 * The distance rate of the trips that driveTo makes. Deleting it is what puts such a trip out of
 * policy.
 */
const VAN = 'F0E1D2C3B4A50012';

function driveTo(device: Device, chat: Pick<Report, 'reportID'>, distance = 50) {
    const report = device.app.Korund.get(memberKey(REPORT, chat.reportID));
    const [participant = {}] = device.actions.getMoneyRequestParticipantsFromReport(report, device.accountID);
    return findNewExpense(device, () => drive(device, participant, {distance, customUnitRateID: VAN, category: 'Production'}));
}

// Each case pairs a violation with the change that brings it about. The expense is of 9000
// hundredths, so its 90 is above both limits of '50'. It is given no receipt, and bears the tax
// that one case deletes.
test.each<[TransactionViolation['name'], Step]>([
    [CUSTOM_UNIT_OUT_OF_POLICY, (a, d) => a.deletePolicyDistanceRates(ID, getDistance(d), [VAN])],
    [OVER_LIMIT, (a) => a.setPolicyMaxExpenseAmount(ID, '50')],
    [RECEIPT_REQUIRED, (a) => a.setPolicyMaxExpenseAmountNoReceipt(ID, '50')],
    [MAX_AGE, (a) => a.setPolicyMaxExpenseAge(ID, '30')],
    [PROHIBITED_EXPENSE, (a) => a.setPolicyProhibitedExpense(ID, 'alcohol')],
    [TAX_OUT_OF_POLICY, (a, d) => a.deletePolicyTaxes(readWorkspace(d), ['id_REDUCED'], (one, other) => one.localeCompare(other))],
    [COMPANY_CARD_REQUIRED, (a, d) => a.setPolicyRequireCompanyCardsEnabled(readWorkspace(d), true)],
])('a rule counts at once for an expense that is there, and on the server: %s', async (violation, act) => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    await changeWorkspace(world, [maya, priya], {areRulesEnabled: true, areCompanyCardsEnabled: true}, ID);
    // Maya's device judges expenses by itself from here on, which is what lets it mark one while
    // offline.
    maya.actions.startExpenseJudge();
    const chat = world.findExpenseChat(priya, ID);
    const isForTrip = violation === CUSTOM_UNIT_OUT_OF_POLICY;
    const {transactionID} = isForTrip
        ? driveTo(priya, chat)
        : spend(priya, chat, {amount: 9000, merchant: 'Hill Winery', category: 'Production', taxCode: 'id_REDUCED'});
    await world.settle();
    const key = memberKey(TRANSACTION_VIOLATIONS, transactionID);
    const isFound = (violations: readonly TransactionViolation[] = []) => violations.some(({name}) => name === violation);
    // Nothing may be marked beforehand, or the waits that follow would prove nothing.
    expect(isFound(maya.app.Korund.get(key))).toBe(false);

    await maya.goOffline();
    // The first attempt is bound to be refused. The mark must appear while the device is offline,
    // and go again once the server has said no.
    await world.refuseWritesOf(maya, () => act(maya.actions, maya));
    await waitUntil('the expense has been judged', () => isFound(maya.app.Korund.get(key)));
    await maya.goOnline();
    await world.settle();
    await waitUntil('the refusal is felt', () => !isFound(maya.app.Korund.get(key)));

    // The same change once more, now accepted: the violation must stand on the server and reach
    // Priya's device too.
    act(maya.actions, maya);
    await world.settle();
    expect(isFound(world.server.services.store.get(key))).toBe(true);
    await waitUntil('both know', () => [maya, priya].every(({app}) => isFound(app.Korund.get(key))));
});

test('what has been approved is not marked by a later rule, nor when it is paid', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    await changeWorkspace(world, [maya, priya], {areRulesEnabled: true}, ID);
    maya.actions.startExpenseJudge();
    const chat = world.findExpenseChat(priya, ID);
    const approved = driveTo(priya, chat);
    await world.settle();
    const {store} = world.server.services;
    const reportKey = memberKey(REPORT, approved.reportID);
    const state = {stateNum: CONST.REPORT.STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};
    // The state is written straight to the server and to both devices, without the approval
    // action, so that they agree before the rules change.
    store.set(reportKey, {...store.get(reportKey), reportID: approved.reportID, ...state});
    await Promise.all([maya, priya].map(({app}) => app.Korund.merge(reportKey, state)));
    // Made after the approval, so it should land on another report that is still open. The check
    // on the two report IDs guards this, as the test needs one expense of each sort.
    const open = driveTo(priya, chat, 80);
    await world.settle();
    expect(open.reportID).not.toBe(approved.reportID);

    const listNames = (read: (key: ReturnType<typeof keyOf>) => readonly TransactionViolation[] | undefined, {transactionID}: typeof open) =>
        read(keyOf(transactionID))?.map(({name}) => name) ?? [];
    const keyOf = (transactionID: string) => memberKey(TRANSACTION_VIOLATIONS, transactionID);
    const readBoth = (expense: typeof open) => [listNames((key) => maya.app.Korund.get(key), expense), listNames((key) => store.get(key), expense)];
    maya.actions.setPolicyMaxExpenseAmount(ID, '20');
    maya.actions.deletePolicyDistanceRates(ID, getDistance(maya), [VAN]);
    // The open expense shows when the rules have been applied. Once it is marked on both sides, an
    // empty list for the approved one means something.
    await waitUntil('the open one is marked', () => readBoth(open).every((names) => names.includes(OVER_LIMIT) && names.includes(CUSTOM_UNIT_OUT_OF_POLICY)));
    await world.settle();
    expect(readBoth(approved)).toEqual([[], []]);

    // Paying changes the report once more, and the expense must come through it unmarked as well.
    maya.actions.payMoneyRequest(CONST.IOU.PAYMENT_TYPE.ELSEWHERE, undefined, {...maya.app.Korund.get(reportKey), reportID: approved.reportID});
    await world.settle();
    expect([getStatus(approved.reportID), ...readBoth(approved)]).toEqual([STATUS_NUM.REIMBURSED, [], []]);
});

test('without rules no limit counts any more, on the device at once', async () => {
    const maya = await world.signIn('maya');
    await changeWorkspace(world, [maya], {areRulesEnabled: true, maxExpenseAmount: 5000}, ID);
    maya.actions.startExpenseJudge();
    const {transactionID} = spend(maya, world.findExpenseChat(maya, ID), {amount: 9000, category: 'Production'});
    await world.settle();
    const isOver = () => !!maya.app.Korund.get(memberKey(TRANSACTION_VIOLATIONS, transactionID))?.some(({name}) => name === OVER_LIMIT);
    expect(isOver()).toBe(true);
    // The device stays offline to the end, so the violation can vanish only through what the
    // device does itself.
    await maya.goOffline();
    maya.actions.enablePolicyRules(ID, false);
    await waitUntil('the expense has been judged anew', () => !isOver());
});

test.each<[string, Step[], boolean, Array<boolean | string>]>([
    ['switched off', [(a) => a.enablePolicyRules(ID, false)], false, [false, true, false, MAYA]],
    ['switched on again', [(a) => a.enablePolicyRules(ID, false), (a) => a.enablePolicyRules(ID, true)], false, [false, true, false, TOMAS]],
    ['refused', [(a) => a.enablePolicyRules(ID, false)], true, [true, false, true, TOMAS]],
])('the rules take along who may approve and who is paid back, and leave what others change meanwhile: %s', async (_way, steps, isRefused, expected) => {
    const devices = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('priya')] as const;
    const [maya, tomas, priya] = devices;
    const {accounts, store} = world.server.services;
    await changeWorkspace(world, [...devices], {type: 'corporate', areRulesEnabled: true, approvalMode: 'BASIC', approver: MAYA}, ID);
    maya.actions.setPolicyPreventSelfApproval(ID, true);
    maya.actions.setPolicyReimbursableMode(ID, 'alwaysNonReimbursable');
    maya.actions.setPolicyCategoryApprover(ID, 'Production', TOMAS);
    await world.settle();
    const findApprover = (reportID: string) => accounts.get(store.getReport(reportID)?.managerID ?? 0).login;
    // Each call makes and submits a new report, so its approver follows from the rules in force at
    // that moment.
    const submit = async () => {
        const {reportID} = spend(priya, world.findExpenseChat(priya, ID), {category: 'Production'});
        await world.settle();
        priya.actions.submitReport(priya.app.Korund.get(memberKey(REPORT, reportID)));
        await world.settle();
        return reportID;
    };
    // Submitted under the first rules, to see later that a change of rules doesn't take it from
    // Tomas.
    const earlier = await submit();

    await maya.goOffline();
    if (isRefused) {
        await world.refuse('SetPolicyRulesEnabled');
    }
    for (const step of steps) {
        step(maya.actions, maya);
    }
    // Touches disabledFields, the same object that switching the rules changes. Maya's write
    // arrives later and must not wipe out defaultBillable.
    tomas.actions.disableWorkspaceBillableExpenses(ID);
    await world.settle();
    await maya.goOnline();
    await world.settle();
    const {preventSelfApproval, defaultReimbursable, disabledFields} = readWorkspace(maya);
    expect(disabledFields?.defaultBillable).toBe(true);
    expect([maya, tomas].map(compareWithServer)).toEqual([maya, tomas].map(() => ({differences: [], pending: []})));

    // Whose turn it was, has it.
    expect(findApprover(earlier)).toBe(TOMAS);
    // Tomas opens the report first, because the approval is given the copy on his device.
    // Afterwards it goes on to Maya in each of the three cases.
    await tomas.openReport(earlier);
    tomas.actions.approveMoneyRequest(tomas.app.Korund.get(memberKey(REPORT, earlier)));
    await world.settle();
    expect(findApprover(earlier)).toBe(MAYA);
    expect([preventSelfApproval, defaultReimbursable, disabledFields?.reimbursable, findApprover(await submit())]).toEqual(expected);
});

const getStatus = (reportID: string) => world.server.services.store.getReport(reportID)?.statusNum;

// The last number is 0 where no due date exists: with 'manual' the report must still be open after
// 40 days, and the test ends there.
test.each<[string, Step, number, number]>([
    // By the day on which the report is due at the latest, and one on which it surely isn't.
    ['every day', (a) => a.setWorkspaceAutoReportingFrequency(ID, 'immediate'), 0, 1],
    ['at the end of the week', (a) => a.setWorkspaceAutoReportingFrequency(ID, 'weekly'), 0, 7],
    ['at the end of the month', (a) => a.setWorkspaceAutoReportingFrequency(ID, 'monthly'), 0, 31],
    ['never by itself', (a) => a.setWorkspaceAutoReportingFrequency(ID, 'manual'), 40, 0],
])('reports are submitted %s', async (_when, act, daysOpen, daysUntilDue) => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    act(maya.actions, maya);
    await world.settle();
    const {reportID} = spend(priya, world.findExpenseChat(priya, ID), {category: 'Production'});
    await world.settle();
    await world.order({do: 'moveClock', milliseconds: daysOpen * DAY_MS});
    expect(getStatus(reportID)).toBe(STATUS_NUM.OPEN);
    if (daysUntilDue > 0) {
        // Seven days reach past the end of any week and 31 past the end of any month, so the day
        // on which the test runs doesn't matter.
        await world.order({do: 'moveClock', milliseconds: daysUntilDue * DAY_MS});
        expect(getStatus(reportID)).toBe(STATUS_NUM.SUBMITTED);
        // The check before this one read the server; the owner's device may learn of it a little
        // later, hence the wait.
        await waitUntil('its owner knows', () => priya.app.Korund.get(memberKey(REPORT, reportID))?.statusNum === STATUS_NUM.SUBMITTED);
    }
});
