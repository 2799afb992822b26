/*
 * States, row by row, what making, copying, moving or deleting an expense does to reports and
 * expenses, and hands the rows to testConfirmations. In a row, `prepare` builds the starting state
 * and returns the function that makes the write, so the set-up is not among the changes that
 * `shows` describes. `later` names the paths whose value is settled only by the server's answer.
 * Amounts are in hundredths of the currency, and the sign depends on the place: a lunch of 12.50
 * is -1250 on a workspace's report or on no report, but 1250 on a debt between two people.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getLatestDay} from '@/libs/model/ViolationsUtils/facts/judgeExpense';
import {setUpTestWorld} from '../testWorld';
import {watchNavigation} from '../watchNavigation';
import {aReceipt, chatWith, drive, moveTracked, pay, personOf, prepareInvoice, preparePerDiem, readPolicy, STRANGER, workspaceOf} from './createWays';
import {changeWorkspace, findNewExpense, LUNCH, loadMoneyActions, type MoneyDevice, spend, track} from './expenseActions';
import {type Confirmation, testConfirmations} from './testConfirmations';

const world = setUpTestWorld(loadMoneyActions);

const {CATEGORIZE, SHARE, SUBMIT} = CONST.IOU.ACTION;
const {CREATE_DISTANCE_REQUEST, REQUEST_MONEY, TRACK_EXPENSE} = WRITE_COMMANDS;
/**
 * Written out because the rows are built before anybody has signed in. They have to be the ids of
 * the accounts that sign in as maya and tomas.
 */
const [MAYA, TOMAS] = [101, 102];

type Row = Confirmation<ReturnType<typeof loadMoneyActions>>;

/** Made-up accounts are replaced by the real ones. */
const STRANGERS_ID = ['reports.#.managerID', 'reports.#.nextStep.actorAccountID'];
const WAYPOINTS = {waypoint0: {address: 'Studio', lat: 59.33, lng: 18.06}, waypoint1: {address: 'Airport', lat: 59.65, lng: 17.93}};

/**
 * `fields` replaces parts of the standard lunch, so a row names only what is special about it.
 */
const inWorkspace = (device: MoneyDevice, fields = {}) => spend(device, world.findExpenseChat(device), fields);

/** The second expense on a report of Maya's that holds a lunch of 12.50. */
const second = (what: string, fields: object, shows: Row['shows'], later?: string[]): Row => ({
    command: REQUEST_MONEY,
    what,
    // The lunch is spent during the preparation and the second expense in the returned function.
    // `shows` therefore lists one expense, while the report's total covers both.
    prepare: (device) => {
        inWorkspace(device);
        return () => inWorkspace(device, fields);
    },
    shows,
    later,
});

/** Maya has asked Tomas for 12.50, and now he asks her. */
const inReturn = (what: string, amount: number, shows: Row['shows']): Row => ({
    command: REQUEST_MONEY,
    what,
    by: 'tomas',
    // Both expenses go to the same chat and are set off against each other. From 1250 owed to
    // Maya, 1000 leaves 250 and 1250 leaves 0. With 2000 the debt becomes 750 the other way, so
    // owner and manager change places and the total stays positive.
    prepare: async (tomas) => {
        const maya = await world.signIn('maya');
        spend(maya, world.findChat(maya, tomas));
        return () => spend(tomas, world.findChat(maya, tomas), {amount});
    },
    shows,
});

/**
 * The new settings are awaited before the expense is made, since the device judges the expense by
 * the workspace that it knows at that moment.
 */
const underSettings = (what: string, settings: Parameters<typeof changeWorkspace>[2], fields: object, shows: Row['shows']): Row => ({
    command: REQUEST_MONEY,
    what,
    prepare: async (device) => {
        await changeWorkspace(world, [device], settings);
        return () => inWorkspace(device, fields);
    },
    shows,
});

/**
 * The expense is tracked during the preparation, so only the move itself is measured. `move` gets
 * what `track` returned, which holds the transaction's id and the action that belongs to it.
 */
const moving = (command: Row['command'], what: string, move: (device: MoneyDevice, tracked: ReturnType<typeof track>) => void, shows: Row['shows']): Row => ({
    command,
    what,
    prepare: (device) => {
        const tracked = track(device);
        return () => move(device, tracked);
    },
    shows,
});

// An expense is entered as a positive number and a refund as a negative one; a workspace's report
// stores the opposite. So a refund entered as -2000 is kept as 2000 and turns a total of -1250
// into 750. A zero leaves the total alone but still raises the count to 2. What is not paid back
// counts in both totals: 300 more gives -1550, of which -300 is not reimbursable.
describe('signs', () =>
    testConfirmations(world, [
        second('on a day that has only begun further east', {created: getLatestDay()}, {expenses: [{violations: []}]}),
        {
            command: REQUEST_MONEY,
            what: 'the first of a report, with tax and without its category',
            // The empty category overrides the one of the lunch and brings the violation. The tax
            // turns its sign together with the amount, from 250 to -250, and the comment's
            // markdown is stored as HTML.
            prepare: (device) => () => inWorkspace(device, {category: '', taxAmount: 250, comment: 'With *Tomas*'}),
            shows: {
                reports: [{total: -1250, unheldTotal: -1250, statusNum: 0, managerID: MAYA, transactionCount: 1}],
                expenses: [{amount: -1250, taxAmount: -250, violations: ['missingCategory'], description: 'With <strong>Tomas</strong>'}],
            },
        },
        second('a refund that is larger than the report', {amount: -2000}, {reports: [{total: 750, transactionCount: 2}], expenses: [{amount: 2000}]}),
        second('a zero', {amount: 0}, {reports: [{total: -1250, transactionCount: 2}], expenses: [{amount: 0}]}),
        second('one that is not paid back', {amount: 300, reimbursable: false}, {reports: [{total: -1550, nonReimbursableTotal: -300}]}),
        // Only the server has exchange rates.
        second('a foreign currency', {amount: 860, currency: 'EUR'}, {reports: [{total: -1250, currency: 'USD'}], expenses: [{amount: -860}]}, [
            'reports.#.total',
            'reports.#.unheldTotal',
        ]),
        {
            command: REQUEST_MONEY,
            what: '1,500 yen from a friend',
            // Yen has no smaller unit, yet amounts are still kept in hundredths, so 1,500 yen is
            // 150_000.
            prepare: (device) => () => spend(device, chatWith(world, device, 'tomas'), {amount: 150_000, currency: 'JPY'}),
            shows: {reports: [{total: 150_000, currency: 'JPY', ownerAccountID: MAYA, managerID: TOMAS, statusNum: 1}], expenses: [{amount: 150_000}]},
        },
        inReturn('a debt that shrinks', 1000, {reports: [{total: 250, ownerAccountID: MAYA, managerID: TOMAS}], expenses: [{amount: 1000}]}),
        inReturn('a debt that is evened out', 1250, {
            reports: [{total: 0, ownerAccountID: MAYA, nextStep: {messageKey: 'noFurtherAction', icon: 'checkmark'}}],
        }),
        inReturn('a debt that changes direction', 2000, {reports: [{total: 750, unheldTotal: 750, ownerAccountID: TOMAS, managerID: MAYA}]}),
        {
            command: TRACK_EXPENSE,
            what: 'on no report',
            // An expense on no report has the report id '0', and no report may change with it,
            // hence the empty list.
            prepare: (device) => () => track(device),
            shows: {reports: [], expenses: [{amount: -1250, reportID: '0'}]},
        },
    ]));

// Each row needs its settings in combination. The approval rule sends the report to Tomas because
// the expense has the category Travel, which the rule matches. In the last row the lunch of 1250
// is above both 1000 and 500, so it gets two violations, and the next step waits for Maya to fix
// them instead of announcing the weekly submission.
describe('settings of the workspace', () =>
    testConfirmations(world, [
        underSettings(
            'submitted at once, to the approver of its category',
            {
                autoReportingFrequency: 'instant',
                approvalMode: 'ADVANCED',
                rules: {
                    approvalRules: [{id: 'travel', approver: 'tomas@example.com', applyWhen: [{condition: 'matches', field: 'category', value: 'Travel'}]}],
                },
            },
            {category: 'Travel'},
            {reports: [{statusNum: 1, managerID: TOMAS, nextStep: {messageKey: 'waitingToApprove', icon: 'hourglass', actorAccountID: TOMAS}}]},
        ),
        underSettings(
            'closed at once',
            {autoReportingFrequency: 'instant', approvalMode: 'OPTIONAL', reimbursementChoice: 'reimburseNo'},
            {},
            {reports: [{statusNum: CONST.REPORT.STATUS_NUM.CLOSED}]},
        ),
        underSettings(
            'over the limit, which holds up the weekly submission',
            {
                type: CONST.POLICY.TYPE.CORPORATE,
                areRulesEnabled: true,
                maxExpenseAmount: 1000,
                maxExpenseAmountNoReceipt: 500,
                autoReportingFrequency: 'weekly',
                harvesting: {enabled: true},
            },
            {},
            {
                reports: [{nextStep: {messageKey: 'waitingToFixIssues', icon: 'hourglass', actorAccountID: MAYA}}],
                expenses: [{violations: ['overLimit', 'receiptRequired']}],
            },
        ),
    ]));

describe('the other ways', () =>
    testConfirmations(world, [
        {
            command: REQUEST_MONEY,
            what: 'from somebody without an account',
            // The device has to invent an account for the stranger, so the fields that hold its id
            // change when the server answers.
            prepare: (device) => () => device.actions.requestMoney({participantParams: {participant: STRANGER}, transactionParams: LUNCH}),
            later: STRANGERS_ID,
        },
        {
            command: REQUEST_MONEY,
            what: 'a test drive, which leaves the real debt alone',
            // A real debt of 1250 is there first. The test drive has to come out on a report of
            // its own with 1250, already reimbursed; had it joined the debt, the total would be
            // 2500.
            prepare: (device) => {
                spend(device, chatWith(world, device, 'tomas'));
                return () =>
                    device.actions.requestMoney({participantParams: {participant: {accountID: TOMAS}}, transactionParams: {...LUNCH, isTestDrive: true}});
            },
            shows: {reports: [{total: 1250, statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED}]},
        },
        {
            command: TRACK_EXPENSE,
            what: 'in a workspace',
            // Although the action is the one for tracking, a workspace as participant puts the
            // expense on a report there, unlike a tracked expense without one.
            prepare: (device) => () => device.actions.trackExpense({participantParams: {participant: workspaceOf(world, device)}, transactionParams: LUNCH}),
            shows: {reports: [{total: -1250}]},
        },
        {
            command: CREATE_DISTANCE_REQUEST,
            what: 'typed in: 12.35 miles at the rate of the workspace',
            // Sets the rate to 70 cents, so that the expected amount does not hang on the demo
            // data. It takes the first custom unit and its first rate, so the row holds only while
            // those are the ones that the trip is priced by.
            prepare: async (device) => {
                const {customUnits = {}} = world.server.services.store.getPolicy(world.findExpenseChat(device).policyID ?? '') ?? {};
                const [{customUnitID = '', rates = {}} = {}] = Object.values(customUnits);
                await changeWorkspace(world, [device], {customUnits: {[customUnitID]: {rates: {[Object.keys(rates)[0] ?? '']: {rate: 70}}}}});
                // The distance is rounded to 12.35 before it is priced, and the resulting 864.5
                // cents round up to 865. Pricing the unrounded 12.345 would give 864.15 and so
                // 864, which is how the row tells the two orders apart.
                return () => drive(device, workspaceOf(world, device), {distance: 12.345});
            },
            // 12.35 × 0.70 = 8.645
            shows: {reports: [{total: -865}], expenses: [{amount: -865, distance: 12.35, merchant: '12.35 mi @ $0.70 / mi'}]},
        },
        {
            command: CREATE_DISTANCE_REQUEST,
            what: 'between two places, whose route only the server knows',
            // Without a route there is no distance to price, so the device shows 0 and a
            // placeholder as merchant. Everything that follows from the distance is therefore
            // listed in `later`, down to the report's next step.
            prepare: (device) => () => drive(device, {accountID: TOMAS}, {validWaypoints: WAYPOINTS}),
            shows: {expenses: [{amount: 0, merchant: 'Pending...'}]},
            later: ['reports.#.total', 'reports.#.unheldTotal', 'reports.#.nextStep', 'expenses.#.amount', 'expenses.#.merchant', 'expenses.#.distance'],
        },
        {
            command: WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST,
            // preparePerDiem already resolves to the confirming function, so it can be handed on
            // as it is.
            prepare: (device) => preparePerDiem(world, device),
            shows: {reports: [{total: -21_000}], expenses: [{merchant: 'New England, Jan 5, 2026 - Jan 7, 2026', violations: []}]},
        },
        {
            command: WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST,
            what: 'by somebody who writes dates in German',
            // The language is set at the server and loaded on the device, before the expense is
            // prepared. The merchant is text made from the dates and is not listed in `later`, so
            // both sides have to arrive at the same German wording.
            prepare: async (device) => {
                world.server.services.store.setOwn(device.accountID, KORUNDKEYS.NVP_PREFERRED_LOCALE, 'de');
                await device.app.IntlStore.load('de');
                return preparePerDiem(world, device);
            },
            shows: {expenses: [{merchant: 'New England, 5. Jan. 2026 - 7. Jan. 2026'}]},
        },
        {
            command: WRITE_COMMANDS.SEND_INVOICE,
            what: 'the first to somebody',
            // 900.00 is stored as -90_000, with the sign of a workspace's report, although the
            // receiver is a person.
            prepare: (device) => prepareInvoice(world, device, STRANGER),
            shows: {reports: [{type: 'invoice', total: -90_000, statusNum: 1}], expenses: [{description: '<strong>Two</strong> drafts', violations: []}]},
            later: STRANGERS_ID,
        },
        {
            command: WRITE_COMMANDS.SEND_INVOICE,
            what: 'the second, on a report of its own in the same room',
            // The same function is called twice, here for the first invoice and by the row for the
            // second. A total of -90_000 with one expense shows that the second did not join the
            // first, which would have made -180_000.
            prepare: async (device) => {
                const send = await prepareInvoice(world, device, personOf(world, 'leo'));
                send();
                return send;
            },
            shows: {reports: [{total: -90_000, transactionCount: 1}]},
        },
        ...[WRITE_COMMANDS.SEND_MONEY_ELSEWHERE, WRITE_COMMANDS.SEND_MONEY_WITH_WALLET].map(
            (command): Row => ({
                command,
                // Maya first asks Tomas for 12.50 and then sends him 20.00. The payment must not
                // be set off against that open debt: it gets a report with Tomas as owner, 2000 in
                // total and already reimbursed.
                prepare: (device) => {
                    spend(device, chatWith(world, device, 'tomas'));
                    return () => pay(device, command, {accountID: TOMAS});
                },
                shows: {reports: [{total: 2000, ownerAccountID: TOMAS, managerID: MAYA, statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED}]},
            }),
        ),
        {
            command: REQUEST_MONEY,
            what: 'two copies of a refund, on one report',
            // Both copies are made in one go, with the same two ids, before the server has
            // answered either. The refund of 4.00 counts as 400 in each, so the one report they
            // share comes to 800 with two expenses.
            prepare: (device) => {
                const {transaction} = track(device, {amount: -400});
                const chat = world.findExpenseChat(device);
                const policy = world.server.services.store.getPolicy(chat.policyID ?? '');
                const copy = () => device.actions.duplicateExpenseTransaction(transaction, '5001', '5002', false, undefined, policy, undefined, chat);
                return () => [copy(), copy()];
            },
            shows: {reports: [{total: 800, transactionCount: 2}], expenses: [{amount: 400}, {amount: 400}]},
            // Only the server looks for duplicates.
            later: ['expenses.#.violations'],
        },
        {
            command: REQUEST_MONEY,
            what: 'a copy after its tax rate has risen: 25% in 12.50 is 2.50',
            // At 7% the tax contained in 12.50 is 1250 × 7 / 107, which rounds to 82. At 25% it is
            // 1250 × 25 / 125 = 250. The copy has to be reckoned anew, for taking over the old tax
            // would give -82.
            prepare: async (device) => {
                const taxAt = (value: string) => ({tax: {trackingEnabled: true}, taxRates: {taxes: {VAT: {name: 'VAT', value}}}});
                await changeWorkspace(world, [device], taxAt('7%'));
                const {transaction} = inWorkspace(device, {taxCode: 'VAT', taxAmount: 82});
                await changeWorkspace(world, [device], taxAt('25%'));
                const chat = world.findExpenseChat(device);
                // Read after the second change, since the copy is made with the policy that is
                // passed in; one read earlier would still say 7%.
                const policy = readPolicy(device, chat.policyID);
                return () => device.actions.duplicateExpenseTransaction(transaction, '5001', '5002', false, undefined, policy, undefined, chat);
            },
            shows: {expenses: [{taxAmount: -250}]},
            later: ['expenses.#.violations'],
        },
    ]));

// The sign shows where an expense has gone: a tracked -1250 stays negative on a workspace's report
// and becomes positive on a debt. Naming the same expense twice in a bulk move counts it once, so
// a debt of 1250 grows to 2500 with two expenses, not to 3750 with three.
describe('tracked expenses', () =>
    testConfirmations(world, [
        moving(
            WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST,
            'to a friend, where its sign turns',
            (device, tracked) => moveTracked(device, tracked, SUBMIT, {accountID: TOMAS}, {amount: 1300}),
            {reports: [{type: 'iou', total: 1300}], expenses: [{amount: 1300}]},
        ),
        moving(
            WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST,
            'twice onto a debt, which counts once',
            (device, {transactionID}) =>
                device.actions.convertBulkTrackedExpensesToIOU([transactionID, transactionID], spend(device, chatWith(world, device, 'tomas')).reportID),
            {reports: [{total: 2500, transactionCount: 2}]},
        ),
        {
            command: WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST,
            what: 'a trip of 10 kilometers, of which 6.21 miles are asked for',
            // The debt is made first, as the move needs its report id. The workspace is switched
            // to kilometers before the trip is tracked, so that the 10 is understood as
            // kilometers; 10 × 0.6214 gives the 6.21 miles on the debt.
            prepare: async (device) => {
                const debt = spend(device, chatWith(world, device, 'tomas'));
                const {policyID} = world.findExpenseChat(device);
                const [{customUnitID = '', rates = {}} = {}] = Object.values(readPolicy(device, policyID)?.customUnits ?? {});
                await changeWorkspace(world, [device], {customUnits: {[customUnitID]: {attributes: {unit: CONST.CUSTOM_UNITS.DISTANCE_UNIT_KILOMETERS}}}});
                const [customUnitRateID] = Object.keys(rates);
                // The amount is given as 0, so the 450 that is expected after the move can only
                // come from the distance and the rate.
                const {transactionID} = findNewExpense(device, () =>
                    device.actions.trackExpense({
                        participantParams: {participant: {}},
                        policyParams: {policy: readPolicy(device, policyID)},
                        transactionParams: {...LUNCH, amount: 0, distance: 10, customUnitRateID},
                        shouldHandleNavigation: false,
                    }),
                );
                return () => device.actions.convertBulkTrackedExpensesToIOU([transactionID], debt.reportID);
            },
            shows: {expenses: [{distance: 6.21, amount: 450}]},
        },
        moving(
            WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY,
            'without the category that the workspace wants',
            (device, tracked) => moveTracked(device, tracked, SUBMIT, workspaceOf(world, device), {category: ''}),
            {reports: [{total: -1250}], expenses: [{amount: -1250, violations: ['missingCategory']}]},
        ),
        moving(
            WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE,
            'as travel',
            (device, tracked) => moveTracked(device, tracked, CATEGORIZE, workspaceOf(world, device), {category: 'Travel'}),
            {reports: [{total: -1250}], expenses: [{category: 'Travel'}]},
        ),
        moving(
            WRITE_COMMANDS.SHARE_TRACKED_EXPENSE,
            'with an accountant',
            (device, tracked) => moveTracked(device, tracked, SHARE, workspaceOf(world, device)),
            {
                reports: [{total: -1250}],
            },
        ),
        {
            command: WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE,
            what: 'in a workspace that is made for it',
            by: 'leo',
            // The order matters: the action makes the draft workspace and notes it as participant
            // on the draft transaction, from where it is read back. Navigation is watched first
            // because the action also navigates. `isDraftPolicy` then tells trackExpense that the
            // workspace has still to be made.
            prepare: (device) => {
                const {action: linkedTrackedExpenseReportAction, transactionID} = track(device);
                watchNavigation('/home', device.app.Navigation);
                device.actions.createDraftWorkspaceAndNavigateToConfirmationScreen(undefined, transactionID, CATEGORIZE);
                const [participant = {}] = device.actions.getDraftTransaction(transactionID)?.participants ?? [];
                const transactionParams = {...LUNCH, linkedTrackedExpenseReportAction};
                return () => device.actions.trackExpense({action: CATEGORIZE, isDraftPolicy: true, participantParams: {participant}, transactionParams});
            },
            shows: {reports: [{type: 'expense', total: -1250}]},
        },
        {
            command: WRITE_COMMANDS.DELETE_MONEY_REQUEST,
            what: 'from its own thread, which leads to the chat with oneself',
            // The returned function also checks the route that the deletion gives back. With
            // `isSingleTransactionView` the user is in the thread that disappears, so the route
            // has to lead to the chat that held the expense.
            prepare: (device) => {
                const {action: reportAction, transactionID} = track(device);
                const chatReport = world.findReport(device, ({chatType}) => chatType === 'selfDM');
                const expense = {chatReport, chatReportID: chatReport.reportID, transactionID, reportAction, isSingleTransactionView: true};
                return () => expect(device.actions.deleteTrackExpense(expense)).toBe(`r/${chatReport.reportID}`);
            },
        },
        {
            command: WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY,
            what: 'a trip of 10 kilometres, priced anew in miles',
            // The move passes EUR along, yet the result is in USD: the currency comes with the
            // workspace's rate and not from the fields. The distance is converted as well, from 10
            // to 6.21.
            prepare: (device) => {
                const tracked = track(device, {distance: 10, currency: 'EUR'});
                return () => moveTracked(device, tracked, SUBMIT, workspaceOf(world, device), {currency: 'EUR'});
            },
            shows: {expenses: [{distance: 6.21, currency: 'USD'}]},
        },
    ]));

describe('receipts', () => {
    // Sets the limit without a receipt to 5.00, which the lunch of 12.50 exceeds, so whether the
    // violation is there depends on the receipt alone.
    const withLimit = (device: MoneyDevice) =>
        changeWorkspace(world, [device], {type: CONST.POLICY.TYPE.CORPORATE, areRulesEnabled: true, maxExpenseAmountNoReceipt: 500});
    testConfirmations(world, [
        {
            command: WRITE_COMMANDS.REPLACE_RECEIPT,
            // The lunch starts without a receipt and therefore with the violation; the empty list
            // shows that adding the file takes it away at once.
            prepare: async (device) => {
                await withLimit(device);
                const {transactionID} = inWorkspace(device);
                return () => device.actions.replaceReceipt({transactionID, file: aReceipt(), source: 'blob:receipt'});
            },
            shows: {expenses: [{violations: []}]},
        },
        {
            command: WRITE_COMMANDS.DETACH_RECEIPT,
            // The reverse case: the expense starts with a receipt, and the violation appears when
            // it is detached.
            prepare: async (device) => {
                await withLimit(device);
                const {transactionID} = inWorkspace(device, {receipt: aReceipt()});
                return () => device.actions.detachReceipt(transactionID);
            },
            shows: {expenses: [{violations: ['receiptRequired']}]},
        },
    ]);
});
