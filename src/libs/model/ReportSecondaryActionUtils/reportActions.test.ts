import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {getPolicy} from '@/libs/records/policies';
import {getReportAction} from '@/libs/records/reportActions';
import {getTransaction} from '@/libs/records/transactions';
import type {Policy, Report, ReportAction, Transaction, TransactionViolations} from '@/types';
import * as build from '../../../../tests/builders';
import {getReportPrimaryAction, getTransactionThreadPrimaryAction} from '../ReportPrimaryActionUtils/verdicts/primaryAction';
import {isMergeActionForSelectedTransactions} from './verdicts/expenseOffers';
import {getSecondaryExportReportActions, getSecondaryReportActions, getSecondaryTransactionThreadActions} from './verdicts/menus';

const {ADA, BEN, MAYA, TOM, STATE} = build;
const {TYPE} = CONST.REPORT.ACTIONS;
const {EXPORT, DOWNLOAD_PDF, VIEW_DETAILS, REPORT_LAYOUT} = CONST.REPORT.SECONDARY_ACTIONS;
const FOR_EVERYBODY: readonly string[] = [EXPORT, DOWNLOAD_PDF, VIEW_DETAILS, REPORT_LAYOUT];

type Scene = {
    report: Report;
    workspace?: Partial<Policy>;
    /** One lunch unless said. */
    expenses?: Partial<Transaction>[];
    violations?: TransactionViolations;
    actions?: ReportAction[];
    heldBy?: build.Person;
    isArchived?: boolean;
};

beforeAll(() => Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()}));
afterEach(() => jest.useRealTimers());

async function enter({report, workspace, expenses = [{}], violations = [], actions = [], heldBy, isArchived}: Scene, person: build.Person): Promise<void> {
    const hold = heldBy && {comment: {hold: '900'}};
    const whole = expenses.map((fields, index) => build.anExpense(report, {transactionID: `50${index}`, ...hold, ...fields}));
    const told = whole.map((expense, index) =>
        build.anExpenseAction(expense, {reportActionID: `60${index}`, actorAccountID: report.ownerAccountID, childReportID: `70${index}`, childType: 'chat'}),
    );
    const holdAction = build.anAction(TYPE.HOLD, undefined, {reportActionID: '900', actorAccountID: heldBy?.accountID});
    await build.signInWith(
        {
            workspaces: [build.aWorkspace(workspace)],
            reports: [report, build.aDM(), build.anExpenseChat(), build.anInvoiceRoom()],
            expenses: whole,
            actions: {
                [report.reportID]: [...told, ...actions],
                ...Object.fromEntries(told.map(({childReportID}) => [childReportID, heldBy ? [holdAction] : []])),
            },
            violations: {500: violations},
            archived: isArchived ? [build.anExpenseChat()] : [],
        },
        person,
    );
}

/** "main button: entries of the menu", without those that everybody has. */
async function readOffers(scene: Scene, person: build.Person): Promise<string> {
    await enter(scene, person);
    const menu = getSecondaryReportActions({report: scene.report});
    expect(menu.filter((entry) => FOR_EVERYBODY.includes(entry))).toEqual(FOR_EVERYBODY.slice(0, scene.expenses?.length === 2 ? 4 : 3));
    return `${getReportPrimaryAction({report: scene.report})}: ${menu.filter((entry) => !FOR_EVERYBODY.includes(entry)).join(' ')}`.trim();
}

const report = (state: keyof typeof STATE, fields?: Partial<Report>) => build.anExpenseReport({...STATE[state], ...fields});
const violation = (name: TransactionViolations[number]['name'], data?: TransactionViolations[number]['data']) => [
    {name, type: CONST.VIOLATION_TYPES.VIOLATION, data},
];
const payment = (paymentType: 'vbba' | 'elsewhere', created: string) =>
    build.anAction(TYPE.IOU, {type: 'pay', paymentType, amount: 2500, currency: 'USD'}, {reportActionID: created.replace(/\D/g, ''), created});
const NO_APPROVALS = {approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL};
const XERO = {connections: {xero: {config: {autoSync: {enabled: false}}, lastSync: {isAuthenticationError: false, isSuccessful: true}}}};
const NOTHING = ':';

// What the owner, the approver and the admin are offered. Another member is never offered anything.
test.each<[string, Scene, string, string, string]>([
    ['open', {report: report('open')}, 'submit: addExpense hold split merge duplicate delete', ': submit', ': submit split merge'],
    ['open and empty', {report: report('open', {total: 0}), expenses: []}, ': addExpense delete', NOTHING, NOTHING],
    [
        'open, with nothing but an expense that the server has refused',
        {report: report('open', {total: 0}), expenses: [{pendingAction: 'add', errors: {1: 'No'}}]},
        ': addExpense delete',
        NOTHING,
        NOTHING,
    ],
    ['open, with two expenses', {report: report('open'), expenses: [{}, {}]}, 'submit: addExpense delete', ': submit', ': submit'],
    [
        'open, on a schedule',
        {report: report('open'), expenses: [{}, {}], workspace: {harvesting: {enabled: true}}},
        'submit: addExpense submit delete',
        ': submit',
        ': submit',
    ],
    [
        'retracted, on a schedule',
        {report: report('open'), expenses: [{}, {}], workspace: {harvesting: {enabled: true}}, actions: [build.anAction(TYPE.RETRACTED)]},
        'submit: addExpense delete',
        ': submit',
        ': submit',
    ],
    [
        'open, refused by the server',
        {report: report('open', {errorFields: {createChat: {1: 'No'}}}), expenses: [{}, {}]},
        ': addExpense delete',
        NOTHING,
        NOTHING,
    ],
    ['open, without an amount', {report: report('open'), expenses: [{amount: 0, modifiedAmount: 0}, {}]}, ': addExpense delete', NOTHING, NOTHING],
    [
        'open and rejected',
        {report: report('open'), violations: violation(CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE)},
        'markAsResolved: addExpense hold split merge duplicate delete',
        ': submit',
        'markAsResolved: split merge',
    ],
    [
        'submitted',
        {report: report('submitted')},
        ': addExpense retract hold split merge duplicate delete',
        'approve: hold reject split merge',
        ': hold split merge changeApprover',
    ],
    [
        'submitted, held by the approver',
        {report: report('submitted'), heldBy: BEN},
        ': addExpense retract split merge duplicate delete',
        'approve: removeHold reject split merge',
        'removeHold: removeHold split merge changeApprover',
    ],
    [
        'submitted at once, waiting for a card charge',
        {report: report('submitted'), workspace: {autoReportingFrequency: 'instant'}, violations: violation(CONST.VIOLATIONS.RTER, {pendingPattern: true})},
        'markAsCash: addExpense hold split merge duplicate delete',
        'markAsCash: approve hold reject split merge',
        'markAsCash: hold split merge changeApprover',
    ],
    [
        'submitted before approvals were switched off',
        {report: report('submitted', {approvals: {[BEN.login]: false}}), workspace: NO_APPROVALS},
        ': addExpense retract hold split merge duplicate delete',
        'approve: hold reject split merge',
        ': hold split merge changeApprover',
    ],
    [
        'submitted where nobody approves',
        {report: report('submitted'), expenses: [{}, {}], workspace: NO_APPROVALS},
        ': addExpense retract delete',
        ': reject',
        'pay:',
    ],
    [
        'payable, all held by the admin',
        {report: report('submitted'), expenses: [{}, {}], workspace: NO_APPROVALS, heldBy: ADA},
        ': addExpense retract delete',
        'removeHold: reject',
        'removeHold: pay',
    ],
    ['approved', {report: report('approved')}, ': duplicate', ': unapprove', 'pay: unapprove'],
    ['approved, in the chat of somebody who has left', {report: report('approved'), isArchived: true}, ': duplicate', ': unapprove', 'pay: unapprove'],
    ['approved, with nothing to pay back', {report: report('approved', {nonReimbursableTotal: -2500})}, ': duplicate', ': unapprove', ': unapprove'],
    ['approved, waiting for a bank account', {report: report('approved', {isWaitingOnBankAccount: true})}, ': duplicate', NOTHING, ': cancelPayment'],
    [
        'approved, after an export that failed',
        {report: report('approved', {hasExportError: true}), workspace: XERO},
        ': duplicate',
        ': unapprove',
        'exportToAccounting: pay unapprove',
    ],
    ['closed', {report: report('closed'), workspace: NO_APPROVALS}, ': duplicate', NOTHING, 'pay: reopen'],
    ['paid elsewhere', {report: report('paid'), actions: [payment('elsewhere', build.EARLIER)]}, ': duplicate', NOTHING, ': cancelPayment'],
    [
        'paid elsewhere and exported, before all that this device knows of it',
        {report: report('paid', {isExportedToIntegration: true}), workspace: XERO, actions: [payment('elsewhere', build.EARLIER)]},
        ': duplicate',
        NOTHING,
        ': cancelPayment',
    ],
    ['paid through the app long ago', {report: report('paid'), actions: [payment('vbba', build.EARLIER)]}, ': duplicate', NOTHING, NOTHING],
    ['a debt', {report: build.anIOUReport()}, ': addExpense hold duplicate changeWorkspace delete', 'pay: hold', NOTHING],
])('%s', async (_title, scene, ...expected) => {
    const offers = [];
    for (const person of [MAYA, BEN, ADA, TOM]) {
        offers.push(await readOffers(scene, person));
    }
    const isOpenToAll = expected.every((offer) => offer.startsWith('markAsCash'));
    expect(offers).toEqual([...expected, isOpenToAll ? 'markAsCash:' : NOTHING]);
});

test('an invoice is paid by its receiver, not by the admin who has sent it', async () => {
    const scene = {report: build.anInvoice()};
    expect([await readOffers(scene, TOM), await readOffers(scene, ADA)]).toEqual(['pay:', ': delete']);
});

test('nobody is offered to submit to themselves where that is forbidden', async () => {
    const workspace = {approver: MAYA.login, preventSelfApproval: true};
    const scene = {report: report('open'), expenses: [{}, {}], workspace};
    expect(await readOffers(scene, MAYA)).toBe(': addExpense delete');
    // Where nobody approves there is nothing to forbid.
    expect(await readOffers({...scene, workspace: {...workspace, ...NO_APPROVALS}}, MAYA)).toBe('submit: addExpense delete');
});

test.each([
    ['2024-03-02T23:45:00.900Z', ': cancelPayment'],
    ['2024-03-02T23:45:01.000Z', NOTHING],
])('at %s a payment of that day, made after a cancelled one, is offered "%s"', async (now, expected) => {
    jest.useFakeTimers({now: new Date(now), advanceTimers: true});
    const actions = [payment('elsewhere', build.EARLIER), payment('vbba', build.NOW)];
    expect(await readOffers({report: report('paid', {stateNum: CONST.REPORT.STATE_NUM.BILLING}), actions}, ADA)).toBe(expected);
});

test.each([
    ['approved', ADA, ['exportToIntegration', 'markAsExported']],
    ['paid', ADA, ['exportToIntegration']],
    ['submitted', ADA, []],
    ['approved', BEN, []],
] as const)('ways to export a report that is %s', async (state, person, ways) => {
    await enter({report: report(state), workspace: XERO}, person);
    const policy = build.aWorkspace({...XERO, role: person === ADA ? 'admin' : 'user'});
    expect(getSecondaryExportReportActions(report(state), policy, [{name: 'Monthly'}])).toEqual([...ways, 'downloadCSV', 'Monthly']);
});

const DUPLICATES: Scene = {
    report: report('submitted'),
    expenses: [{}, {}],
    violations: violation(CONST.VIOLATIONS.DUPLICATED_TRANSACTION, {duplicates: ['501']}),
};

test('duplicates come before the approval, which the menu then offers', async () => {
    expect(await readOffers(DUPLICATES, BEN)).toBe('reviewDuplicates: approve reject');
});

test.each<[string, Scene, build.Person, string]>([
    ['its owner', {report: report('open')}, MAYA, ': hold split merge duplicate viewDetails delete'],
    ['the one who has held it', {report: report('submitted'), heldBy: BEN}, BEN, 'removeHold: reject split merge viewDetails'],
    ['an admin who has not', {report: report('submitted'), heldBy: BEN}, ADA, ': removeHold split merge viewDetails'],
    ['who reviews its duplicates', DUPLICATES, BEN, 'keepThisOne: hold reject split merge viewDetails'],
])('the view of one expense, for %s', async (_title, scene, person, expected) => {
    await enter(scene, person);
    const [expense, policy, thread] = [getTransaction('500') ?? build.anExpense(), getPolicy(build.WORKSPACE_ID), {reportID: '700'}];
    const button = getTransactionThreadPrimaryAction(person.login, person.accountID, thread, scene.report, expense, scene.violations, policy, true);
    const action = getReportAction(scene.report.reportID, '600');
    expect(`${button}: ${getSecondaryTransactionThreadActions(person.login, scene.report, expense, action, undefined, policy, thread).join(' ')}`).toBe(
        expected,
    );
});

test("two chosen expenses are merged only when they are one person's", async () => {
    const [mayas, toms] = [report('open'), report('open', {reportID: '14', ownerAccountID: TOM.accountID})];
    await enter({report: mayas}, ADA);
    const canMerge = (...places: Array<Report | undefined>) => {
        const expenses = places.map((place, index) => build.anExpense(place, {transactionID: `50${index}`}));
        return isMergeActionForSelectedTransactions(expenses, places, [getPolicy(build.WORKSPACE_ID)]);
    };
    expect([canMerge(mayas, mayas), canMerge(undefined, undefined)]).toEqual([true, true]);
    expect([canMerge(mayas, toms), canMerge(mayas, undefined), canMerge(mayas, mayas, mayas)]).toEqual([false, false, false]);
});
