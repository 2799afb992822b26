/*
 * Builds a table in which each entry has a command, a set-up, and what the records should show
 * once the command is confirmed. A set-up gets the device, brings the world to its starting point
 * and returns a closure that does only the change in question, so that its effect can be told from
 * what came before. The helpers within listEditWays hold the starting points that several entries
 * share. Amounts are in hundredths: a claim on a workspace is entered as a positive number and
 * stored as a negative one, while a debt between people keeps its sign.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {mergeValues} from '@/korund/merge';
import type {EnteredExpense} from '@/libs/actions/IOU';
import {buildMergeDuplicatesParams} from '@/libs/model/TransactionUtils/builders/duplicates';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {ExpenseRule, MergeTransaction, Report, Transaction, TransactionViolations} from '@/types';
import type {Refusal} from '../refusals/testRefusals';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';
import {aReceipt, chatWith, drive, readPolicy, workspaceOf} from './createWays';
import {changeWorkspace, findNewExpense, LUNCH, type MadeExpense, spend, track} from './expenseActions';
import type {Confirmation} from './testConfirmations';
import {loadWorkflowActions, NO_APPROVALS, readWorkspace} from './workflowActions';

// Every way to change an expense that exists. All are confirmed once, and those that name their errors are refused once too.

const {REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {CHANGE_TRANSACTIONS_REPORT, DELETE_MONEY_REQUEST, HOLD_MONEY_REQUEST, MERGE_TRANSACTION, REJECT_MONEY_REQUEST} = WRITE_COMMANDS;
const {UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY: AMOUNT, UPDATE_MONEY_REQUEST_DISTANCE: DISTANCE} = WRITE_COMMANDS;
/**
 * Account IDs, for the owner and the manager that a report should show. They have to match the
 * accounts that the test server has for these names.
 */
const [MAYA, TOMAS, PRIYA] = [101, 102, 103];

/**
 * The modules are required at each call and not when this one is imported, so they come from the
 * module registry that is in force at that moment. Of two exports with the same name the later one
 * wins.
 */
export const loadEditActions = () => ({
    ...loadWorkflowActions(),
    ...(require('@/libs/actions/MergeTransaction') as typeof import('@/libs/actions/MergeTransaction')),
    ...(require('@/libs/actions/Transaction') as typeof import('@/libs/actions/Transaction')),
});

type Actions = ReturnType<typeof loadEditActions>;
type World = TestWorld<Actions>;
type Device = TestDevice<Actions>;
/**
 * Takes from a refusal only the errors it leaves, what stays behind and what was typed. An empty
 * list of errors is not the same as none given: it names the refusal but no place for an error.
 */
type Way = Confirmation<Actions> & Pick<Refusal<Actions>, 'errors' | 'stays' | 'typed'>;

/**
 * The tax is contained in the amount and not added to it. At 7% an amount of 2000 has 2000 × 7 /
 * 107 = 131 of tax, and at 19% an amount of 1250 has 1250 × 19 / 119 = 200. LOW is the default for
 * foreign currencies too.
 */
const TAXES = {
    tax: {trackingEnabled: true},
    taxRates: {name: 'VAT', defaultExternalID: 'LOW', foreignTaxDefault: 'LOW', taxes: {LOW: {name: 'Low', value: '7%'}, HIGH: {name: 'High', value: '19%'}}},
};
/**
 * Ties the category to a tax rate: an expense that gets Travel gets HIGH with it, unless its tax
 * was typed in.
 */
const TRAVEL_RULE: ExpenseRule = {applyWhen: [{condition: 'matches', field: 'category', value: 'Travel'}], tax: {field_id_TAX: {externalID: 'HIGH'}}};
const HIGH_FOR_TRAVEL = {rules: {expenseRules: [TRAVEL_RULE]}};
/**
 * Two places without any distance between them, so a device can't tell from these alone what the
 * trip costs.
 */
const STOPS = {waypoint0: {address: 'Studio', lat: 59.33, lng: 18.06}, waypoint1: {address: 'Airport', lat: 59.65, lng: 17.93}};

/** Totals that take an exchange rate. */
const CONVERTED = ['reports.#.total', 'reports.#.unheldTotal'];
/**
 * The # stands for an ID. Entries in which several expenses get an error repeat this path once for
 * each of them.
 */
const ON_EXPENSE = ['transactions_#.errors'];
/**
 * A refused edit leaves its error in two places: on the report action that told of the edit, and
 * on the expense under the name of the field.
 */
const ofEdit = (field: string) => ['reportActions_#.#.errors', `transactions_#.errorFields.${field}`];

/**
 * Can give undefined, for instance after a report has gone with its last expense, and tests rely
 * on that. For an expense see readExpense, which throws instead.
 */
export const readReport = ({app}: Device, reportID: string) => app.Korund.get(memberKey(REPORT, reportID));

/**
 * Throws when the record isn't there, so that a set-up that made no expense stops here and not in
 * a later comparison.
 */
export function readExpense({app}: Device, {transactionID}: {transactionID: string}): Transaction {
    const transaction = app.Korund.get(memberKey(TRANSACTION, transactionID));
    if (!transaction) {
        throw new Error(`The device has no expense ${transactionID}.`);
    }
    return transaction;
}

/**
 * Takes the amount with the sign it is entered with: 2000 on a workspace's report is stored as
 * -2000, and a refund of -500 as 500.
 */
export function editAmount(device: Device, {transactionID, threadID}: MadeExpense, amount: number, currency = 'USD'): void {
    device.actions.updateMoneyRequestAmountAndCurrency({transactionID, transactionThreadReportID: threadID, amount, currency});
}

/** What only a card feed or a search for duplicates would find. */
export async function plantViolations(world: World, devices: Device[], {transactionID}: MadeExpense, violations: TransactionViolations): Promise<void> {
    // Answers that are still under way could write over the list that is planted, so they have to
    // come in first.
    await world.settle();
    const key = memberKey(TRANSACTION_VIOLATIONS, transactionID);
    world.server.services.store.set(key, violations);
    // The store is written directly, without a command that would tell the devices, so each one is
    // given the same list by hand. Otherwise device and server would start out different.
    await Promise.all(devices.map(({app}) => app.Korund.set(key, violations)));
}

/**
 * Building the list does nothing to the world. The helpers only return set-ups, and these run when
 * prepare is called, each on the device that it is given.
 */
export function listEditWays(world: World): Way[] {
    const claim = (device: Device, fields: Partial<EnteredExpense> = {}) => spend(device, world.findExpenseChat(device), fields);
    const withTaxes = (device: Device) => changeWorkspace(world, [device], TAXES);

    /** On a report with a taxi of 30.00, a lunch of 12.50 is changed. */
    const onLunch =
        (act: (device: Device, lunch: MadeExpense) => unknown, fields: Partial<EnteredExpense> = {}): Way['prepare'] =>
        async (device) => {
            // The taxes have to be there before the expenses, as the fields of the lunch may name
            // one of the rates.
            await withTaxes(device);
            // Brings the total to -4250 together with the lunch, and keeps the report from being
            // empty when the lunch is deleted.
            claim(device, {amount: 3000, merchant: 'Taxi'});
            const lunch = claim(device, fields);
            return () => act(device, lunch);
        };

    /** Tomas owes Maya 30.00 for tickets, less 12.50 for the lunch that he has paid. */
    const onTickets =
        (act: (device: Device, tickets: MadeExpense) => unknown): Way['prepare'] =>
        async (device) => {
            const chat = chatWith(world, device, 'tomas');
            const tickets = spend(device, chat, {amount: 3000, merchant: 'Tickets'});
            // The tickets must have reached the server before Tomas signs in, so that his lunch
            // goes on the same report and counts against them. It then stands at 3000 - 1250 =
            // 1750 in Maya's favour.
            await world.settle();
            spend(await world.signIn('tomas'), chat);
            // An amount of 10.00 for the tickets turns the debt round: 1250 - 1000 = 250, which
            // Maya now owes Tomas. Deleting them leaves him the full 1250.
            return () => act(device, tickets);
        };

    /** Priya's report, which waits for Maya. */
    async function submitted(...amounts: number[]): Promise<MadeExpense[]> {
        const priya = await world.signIn('priya');
        // The report is made explicitly and every amount is spent on it, so that all the expenses
        // are together when it is submitted.
        const report = priya.actions.createNewReport({accountID: priya.accountID}, readWorkspace(priya, world.findExpenseChat(priya).policyID));
        const expenses = amounts.map((amount) => spend(priya, report, {amount}));
        priya.actions.submitReport(readReport(priya, report.reportID));
        // The device that acts is not Priya's, and it can see the report only after the server has
        // it.
        await world.settle();
        return expenses;
    }

    const onSubmitted =
        (amounts: number[], act: (device: Device, first: MadeExpense, all: MadeExpense[]) => unknown): Way['prepare'] =>
        async (device) => {
            const all = await submitted(...amounts);
            const [first] = all;
            // Loads the report on the acting device before the change, since it was made on
            // another one.
            await device.openReport(first?.reportID ?? '');
            // There is no first expense only if the list of amounts is empty, and then nothing is
            // done at all.
            return () => first && act(device, first, all);
        };

    async function markAsDuplicates(device: Device, all: MadeExpense[]): Promise<void> {
        for (const expense of all) {
            // Each expense names all the others and never itself, so of three alike each one has
            // two IDs. They are compared by identity, so the list has to hold the same objects.
            const duplicates = all.filter((other) => other !== expense).map(({transactionID}) => transactionID);
            await plantViolations(world, [device], expense, [{name: CONST.VIOLATIONS.DUPLICATED_TRANSACTION, type: 'warning', data: {duplicates}}]);
        }
    }

    const onDuplicates =
        (act: (device: Device, kept: MadeExpense, others: MadeExpense[]) => unknown): Way['prepare'] =>
        async (device) => {
            // Three equal lunches come to -3750. Merging them leaves one and -1250. Resolving them
            // keeps all three but holds two, so the total stays and only the unheld one falls to
            // -1250.
            const [kept, ...others] = [claim(device), claim(device), claim(device)] as const;
            await markAsDuplicates(device, [kept, ...others]);
            return () => act(device, kept, others);
        };

    // The answer to the question which duplicate to keep: the kept one gets a new merchant and a
    // new category. The list of the others is put after the builder's result and so wins over any
    // list in there.
    const review = (device: Device, kept: MadeExpense, others: MadeExpense[]) => ({
        ...buildMergeDuplicatesParams(
            {transactionID: kept.transactionID, merchant: 'Noodles', category: 'Travel', reimbursable: true},
            [],
            readExpense(device, kept),
        ),
        transactionIDList: others.map(({transactionID}) => transactionID),
    });

    // Both records are read when the merge is done, not during the set-up. The target's own report
    // is the default, and the chosen values come after it, so that a merge can also take the
    // target to the report of the source.
    function merge(device: Device, target: MadeExpense, source: MadeExpense, chosen: Partial<MergeTransaction>): void {
        const [targetTransaction, sourceTransaction] = [readExpense(device, target), readExpense(device, source)];
        const mergeTransaction = {targetTransactionID: target.transactionID, reportID: targetTransaction.reportID, ...chosen};
        device.actions.mergeTransactionRequest({mergeTransaction, targetTransaction, sourceTransaction});
    }

    /** Ten miles at 70 cents, in a workspace that has a second rate of 55.5 cents with tax on half of it. */
    const onTrip =
        (act: (device: Device, trip: MadeExpense, byVan: MadeExpense | undefined) => unknown, vanDistance = 0): Way['prepare'] =>
        async (device) => {
            // The taxes come first, because the van's rate below names one of them. The ID of the
            // changed workspace leads to its policy, of which the first custom unit and its first
            // rate are used.
            const [unitID = '', unit] = Object.entries(readPolicy(device, await withTaxes(device))?.customUnits ?? {})[0] ?? [];
            const [rateID = ''] = Object.keys(unit?.rates ?? {});
            // Ten miles cost 10 × 55.5 = 555. Half of that can be claimed, 277.5, and 19%
            // contained in it is 277.5 × 19 / 119 = 44. The half cent in the rate means that an
            // odd distance has to be rounded.
            const van = {
                customUnitRateID: 'VAN',
                name: 'Van',
                rate: 55.5,
                currency: 'USD',
                enabled: true,
                attributes: {taxRateExternalID: 'HIGH', taxClaimablePercentage: 0.5},
            };
            // Gives the rate that is already there a known price and adds the van beside it, so
            // that the expected amounts don't hang on the demo's own rate.
            await changeWorkspace(world, [device], {customUnits: {[unitID]: {rates: {[rateID]: {rate: 70}, VAN: van}}}});
            // Driving returns nothing, so the new expense is found by what appears on the device
            // while the call runs.
            const go = (distance: number, customUnitRateID: string) =>
                findNewExpense(device, () => drive(device, workspaceOf(world, device), {distance, customUnitRateID}));
            // Ten miles at 70 cents make 7.00. The typed 12.35 miles make 864.5, which is rounded
            // up to 865.
            const trip = go(10, rateID);
            // A distance of 0 means no second trip, and the act then gets undefined for it.
            const byVan = vanDistance ? go(vanDistance, 'VAN') : undefined;
            return () => act(device, trip, byVan);
        };

    // Without a destination the expenses are taken off their report. With one, the full record is
    // read when the move is made, so it is enough to hand over anything that has a reportID, such
    // as another expense.
    const move = (device: Device, expenses: MadeExpense[], to?: Pick<Report, 'reportID'>) =>
        device.actions.changeTransactionsReport(
            expenses.map(({transactionID}) => transactionID),
            to && readReport(device, to.reportID),
        );

    // The entries on a lunch start from -4250. Raising it to 20.00 gives -3000 - 2000 = -5000. A
    // refund of 40.00 gives -3000 + 4000 = 1000, so the report's sign turns. An amount of zero
    // leaves -3000, but still two expenses, as nothing is deleted.
    return [
        // Amounts and their signs
        {
            command: AMOUNT,
            what: 'more, with its tax: 7% in 20.00 is 1.31',
            prepare: onLunch((device, lunch) => editAmount(device, lunch, 2000), {taxCode: 'LOW', taxAmount: 82}),
            shows: {reports: [{total: -5000, unheldTotal: -5000}], expenses: [{amount: -2000, taxAmount: -131}]},
            errors: ofEdit('amount'),
        },
        {
            command: AMOUNT,
            what: 'into a refund that outweighs the rest',
            prepare: onLunch((device, lunch) => editAmount(device, lunch, -4000), {taxCode: 'LOW', taxAmount: 82}),
            shows: {reports: [{total: 1000}], expenses: [{amount: 4000, taxAmount: 262}]},
        },
        {
            command: AMOUNT,
            what: 'by an admin, on a report that was closed without an approval',
            prepare: async (device) => {
                // Has to come before the submission: without approvals the report is closed as
                // soon as it is submitted, and that is the state in which the amount is changed.
                await changeWorkspace(world, [device], NO_APPROVALS);
                const lunch = claim(device);
                device.actions.submitReport(readReport(device, lunch.reportID));
                // The report must take the new total of -2000 and still be closed afterwards.
                return () => editAmount(device, lunch, 2000);
            },
            shows: {reports: [{total: -2000, statusNum: CONST.REPORT.STATUS_NUM.CLOSED}], expenses: [{amount: -2000}]},
        },
        {
            command: AMOUNT,
            what: 'to zero',
            prepare: onLunch((device, lunch) => editAmount(device, lunch, 0)),
            shows: {reports: [{total: -3000, transactionCount: 2}], expenses: [{amount: 0}]},
            errors: ofEdit('amount'),
        },
        {
            command: AMOUNT,
            what: 'into yen: the total waits for the rate',
            prepare: onLunch((device, lunch) => editAmount(device, lunch, 150_000, 'JPY')),
            shows: {reports: [], expenses: [{amount: -150_000, currency: 'JPY'}]},
            later: CONVERTED,
        },
        {
            command: AMOUNT,
            what: "from euros into the report's currency",
            prepare: onLunch((device, lunch) => editAmount(device, lunch, 1100), {currency: 'EUR'}),
            shows: {reports: [{total: -4100}], expenses: [{amount: -1100, currency: 'USD'}]},
        },
        {
            command: AMOUNT,
            what: 'a tracked refund',
            // What is tracked is on no report, which shows as reportID 0, so there is no total to
            // change. The sign is turned all the same: -500 is stored as 500.
            prepare: (device) => {
                const tracked = track(device);
                return () => editAmount(device, tracked, -500);
            },
            shows: {reports: [], expenses: [{reportID: '0', amount: 500}]},
        },
        {
            command: AMOUNT,
            what: 'a debt that changes direction',
            prepare: onTickets((device, tickets) => editAmount(device, tickets, 1000)),
            shows: {reports: [{total: 250, unheldTotal: 250, ownerAccountID: TOMAS, managerID: MAYA}], expenses: [{amount: 1000}]},
            errors: ofEdit('amount'),
        },
        {
            command: AMOUNT,
            what: 'by an admin',
            by: 'tomas',
            prepare: onSubmitted([1250, 3000], (device, first) => editAmount(device, first, 250)),
            shows: {reports: [{total: -3250, ownerAccountID: PRIYA}]},
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_REIMBURSABLE,
            prepare: onLunch((device, lunch) => device.actions.updateMoneyRequestReimbursable(lunch.transactionID, lunch.threadID, false)),
            shows: {reports: [{total: -4250, nonReimbursableTotal: -1250, unheldNonReimbursableTotal: -1250}]},
            errors: ofEdit('reimbursable'),
        },

        // The other fields
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE,
            what: 'it is no duplicate any more, and the two others still are',
            prepare: onDuplicates((device, {transactionID}) => device.actions.updateMoneyRequestDate({transactionID, value: '2026-01-20'})),
            shows: {expenses: [{created: '2026-01-20', violations: []}]},
            errors: ofEdit('created'),
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY,
            what: 'cleared',
            prepare: onLunch((device, {transactionID}) => device.actions.updateMoneyRequestCategory({transactionID, category: ''})),
            shows: {expenses: [{violations: ['missingCategory']}]},
            errors: ofEdit('category'),
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY,
            what: 'with the tax of its rule: 19% in 12.50 is 2.00',
            prepare: async (device) => {
                await changeWorkspace(world, [device], {...TAXES, ...HIGH_FOR_TRAVEL});
                // Begins without a category, so that the rule has nothing to match until Travel is
                // set. That one edit then has to bring the rate and its tax of 2.00, and take away
                // the mark for the missing category.
                const {transactionID} = claim(device, {category: ''});
                return () => device.actions.updateMoneyRequestCategory({transactionID, category: 'Travel'});
            },
            shows: {expenses: [{taxCode: 'HIGH', taxAmount: -200, violations: []}]},
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION,
            prepare: onLunch((device, lunch) => device.actions.updateMoneyRequestDescription(lunch.transactionID, lunch.threadID, 'With *Ingrid*')),
            shows: {expenses: [{description: 'With <strong>Ingrid</strong>'}]},
            errors: ofEdit('comment'),
            typed: '<strong>Ingrid',
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_MERCHANT,
            prepare: onLunch((device, lunch) => device.actions.updateMoneyRequestMerchant(lunch.transactionID, lunch.threadID, 'Soup Kitchen')),
            shows: {expenses: [{merchant: 'Soup Kitchen'}]},
            errors: ofEdit('merchant'),
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG,
            prepare: onLunch((device, lunch) => device.actions.updateMoneyRequestTag(lunch.transactionID, lunch.threadID, 'Clinic')),
            shows: {expenses: [{tag: 'Clinic'}]},
            errors: ofEdit('tag'),
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_BILLABLE,
            prepare: onLunch((device, lunch) => device.actions.updateMoneyRequestBillable(lunch.transactionID, lunch.threadID, true)),
            shows: {expenses: [{billable: true}]},
            errors: ofEdit('billable'),
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES,
            prepare: onLunch((device, lunch) => device.actions.updateMoneyRequestAttendees(lunch.transactionID, lunch.threadID, [{displayName: 'Ingrid'}])),
            errors: ofEdit('attendees'),
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT,
            prepare: onLunch((device, lunch) => device.actions.updateMoneyRequestTaxAmount(lunch.transactionID, lunch.threadID, 75)),
            shows: {reports: [], expenses: [{taxAmount: -75}]},
            errors: ofEdit('taxAmount'),
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE,
            prepare: onLunch((device, {transactionID, threadID}) =>
                device.actions.updateMoneyRequestTaxRate({transactionID, optimisticReportActionID: threadID, taxCode: 'HIGH', taxAmount: 200}),
            ),
            shows: {expenses: [{taxCode: 'HIGH', taxAmount: -200}]},
            errors: ofEdit('taxCode'),
        },

        // Trips
        {
            command: DISTANCE,
            what: 'typed: 12.35 miles at 70 cents are 8.645',
            prepare: onTrip((device, {transactionID}) => device.actions.updateMoneyRequestDistance({transactionID, distance: 12.35})),
            shows: {reports: [{total: -865}], expenses: [{amount: -865, distance: 12.35}]},
            errors: ofEdit('distance'),
        },
        {
            command: DISTANCE,
            what: 'at the rate between people of an earlier year: 200 miles at 60 cents',
            prepare: async (device) => {
                // The other side is a person and not a workspace, so the amounts stay positive and
                // the rate is the one between people.
                const {transactionID} = findNewExpense(device, () => drive(device, {accountID: TOMAS}, {distance: 100}));
                // The record is changed on the server next, so it has to have arrived there.
                await world.settle();
                const {store} = world.server.services;
                // Puts another rate on the expense itself. The new distance has to be priced with
                // this one and not with the current rate: 200 × 60 = 12,000.
                const earlier = {comment: {customUnit: {defaultP2PRate: 60}}};
                const key = memberKey(TRANSACTION, transactionID);
                // Setting a key replaces the whole record, so the rate is first merged into what
                // is stored. The device gets the same change on the next line, or the two would
                // work with different rates.
                store.set(key, mergeValues(store.get(key), earlier) as Transaction);
                await device.app.Korund.merge(key, earlier);
                return () => device.actions.updateMoneyRequestDistance({transactionID, distance: 200});
            },
            shows: {reports: [{total: 12_000}], expenses: [{amount: 12_000, distance: 200, merchant: '200 mi @ $0.60 / mi'}]},
        },
        {
            command: DISTANCE,
            what: 'new stops, whose way only the server knows',
            prepare: onTrip((device, trip) => {
                // Read before the stops are saved, as saving them changes the record, and this has
                // to be the expense as it was.
                const transactionBackup = readExpense(device, trip);
                device.actions.saveWaypoint({transactionID: trip.transactionID, index: 0, waypoint: STOPS.waypoint0});
                device.actions.saveWaypoint({transactionID: trip.transactionID, index: 1, waypoint: STOPS.waypoint1});
                // Gives stops but no distance, which is why amount, distance and merchant are
                // among the values that may come later.
                device.actions.updateMoneyRequestDistance({transactionID: trip.transactionID, waypoints: STOPS, transactionBackup});
            }),
            later: [...CONVERTED, 'expenses.#.amount', 'expenses.#.distance', 'expenses.#.merchant'],
            errors: ofEdit('waypoints'),
            // There was no list, and there is an empty one.
            stays: [KORUNDKEYS.NVP_RECENT_WAYPOINTS],
        },
        {
            command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE,
            what: '5.55, and 19% in half of that is 0.44',
            prepare: onTrip((device, {transactionID}) => device.actions.updateMoneyRequestDistanceRate({transactionID, rateID: 'VAN'})),
            shows: {reports: [{total: -555}], expenses: [{amount: -555, taxCode: 'HIGH', taxAmount: -44}]},
            errors: ofEdit('customUnitRateID'),
        },

        // Holding and rejecting
        {
            command: HOLD_MONEY_REQUEST,
            prepare: onSubmitted([1250, 3000], (device, first) => device.actions.putOnHold(first.transactionID, 'Which client?', first.threadID)),
            shows: {reports: [{total: -4250, unheldTotal: -3000}], expenses: [{isHeld: true, violations: ['hold']}]},
            errors: ON_EXPENSE,
        },
        {
            command: HOLD_MONEY_REQUEST,
            what: 'what counts against a debt',
            by: 'tomas',
            prepare: async (device) => {
                // The device here is that of Tomas, so Maya is signed in beside him to make the
                // debt that his lunch counts against.
                const maya = await world.signIn('maya');
                const chat = world.findChat(device, maya);
                spend(maya, chat, {amount: 3000});
                // Without this his device might not know Maya's report yet when he spends.
                await world.settle();
                const lunch = spend(device, chat);
                // The report stands at 3000 - 1250 = 1750. A held expense no longer counts, so the
                // unheld total goes up to 3000 and not down.
                return () => device.actions.putOnHold(lunch.transactionID, 'Let me check', lunch.threadID);
            },
            shows: {reports: [{total: 1750, unheldTotal: 3000}]},
        },
        {
            command: HOLD_MONEY_REQUEST,
            what: 'one without a thread',
            prepare: (device) => {
                const options = {participantParams: {participant: workspaceOf(world, device)}, transactionParams: LUNCH, shouldHandleNavigation: false};
                // This request returns no thread to work with, and the hold below is called
                // without one. It still has to take the 12.50 out of the unheld total, while the
                // total stays.
                const {transactionID} = findNewExpense(device, () => device.actions.requestMoney({...options, shouldGenerateTransactionThreadReport: false}));
                return () => device.actions.putOnHold(transactionID, 'Not yet');
            },
            shows: {reports: [{total: -1250, unheldTotal: 0}]},
            errors: ON_EXPENSE,
        },
        {
            command: WRITE_COMMANDS.UNHOLD_MONEY_REQUEST,
            what: 'not reimbursable',
            prepare: (device) => {
                const {transactionID, threadID} = claim(device, {reimbursable: false});
                // The hold is part of the set-up, so only its end is looked at. The lunch then has
                // to be back in both unheld totals, the general one and that of what is not
                // reimbursable, at -1250 each.
                device.actions.putOnHold(transactionID, 'Not yet', threadID);
                return () => device.actions.unholdRequest(transactionID, threadID);
            },
            shows: {reports: [{unheldTotal: -1250, unheldNonReimbursableTotal: -1250}], expenses: [{isHeld: false, violations: []}]},
            errors: ON_EXPENSE,
        },
        {
            command: REJECT_MONEY_REQUEST,
            what: 'the only one takes its report back',
            prepare: onSubmitted([1250], (device, {transactionID, reportID}) => device.actions.rejectMoneyRequest(transactionID, reportID, 'Private')),
            shows: {reports: [{total: -1250, stateNum: 0, statusNum: 0}], expenses: [{violations: ['autoReportedRejectedExpense']}]},
            errors: ON_EXPENSE,
        },
        {
            command: REJECT_MONEY_REQUEST,
            what: 'two of three go to one open report',
            prepare: onSubmitted([1250, 3000, 700], (device, _first, all) => {
                // Both rejections are given the same ID for the report they go to, which is what
                // brings them together: 1250 + 3000 = 4250 on the new one, and 700 left on the
                // submitted one.
                for (const {transactionID, reportID} of all.slice(0, 2)) {
                    device.actions.rejectMoneyRequest(transactionID, reportID, 'Private', undefined, {sharedRejectedToReportID: '900000000000000001'});
                }
            }),
            shows: {
                reports: [
                    {total: -700, transactionCount: 1, statusNum: 1},
                    {total: -4250, transactionCount: 2, statusNum: 0, ownerAccountID: PRIYA},
                ],
            },
        },
        {
            command: REJECT_MONEY_REQUEST,
            what: 'one of two',
            prepare: onSubmitted([1250, 3000], (device, {transactionID, reportID}) => device.actions.rejectMoneyRequest(transactionID, reportID, 'Private')),
            errors: ON_EXPENSE,
        },
        {
            command: WRITE_COMMANDS.REJECT_MONEY_REQUEST_IN_BULK,
            prepare: onSubmitted([1250, 3000], ({actions, app}, {reportID}, all) => {
                // Only prepares the data for each expense and sends nothing. An expense for which
                // there is nothing to reject adds no entry, since flatMap drops the empty list.
                const rejections = all.flatMap(
                    ({transactionID}) => actions.prepareRejectMoneyRequestData(transactionID, reportID, 'No', undefined, {}, true) ?? [],
                );
                // The command takes the details of all rejections in one string of JSON, keyed by
                // the ID of the expense.
                const ids = JSON.stringify(Object.fromEntries(rejections.map(({parameters}) => [parameters.transactionID, parameters])));
                // One write carries the updates of both expenses, so they are confirmed or refused
                // together. That is why there are two errors for a single command.
                app.api.write(
                    WRITE_COMMANDS.REJECT_MONEY_REQUEST_IN_BULK,
                    {reportID, comment: 'No', transactionIDToRejectReportAction: ids},
                    joinUpdateLists(...rejections),
                );
            }),
            shows: {reports: [{total: -4250, statusNum: 0}]},
            errors: [...ON_EXPENSE, ...ON_EXPENSE],
        },
        {
            command: WRITE_COMMANDS.MARK_TRANSACTION_VIOLATION_AS_RESOLVED,
            by: 'priya',
            prepare: async (device) => {
                const maya = await world.signIn('maya');
                const [{transactionID = '', reportID = '', threadID = ''} = {}] = await submitted(1250);
                // Maya's rejection is what leaves the mark on Priya's expense. Priya then resolves
                // it on her own device, and no violation may be left.
                maya.actions.rejectMoneyRequest(transactionID, reportID, 'Private');
                return () => device.actions.markRejectViolationAsResolved(transactionID, threadID);
            },
            shows: {expenses: [{violations: []}]},
            errors: [],
        },
        {
            command: WRITE_COMMANDS.MARK_AS_CASH,
            prepare: async (device) => {
                const lunch = claim(device);
                // The mark has to be on the server as well as on the device, so that both have
                // something to clear.
                await plantViolations(world, [device], lunch, [{name: CONST.VIOLATIONS.RTER, type: 'warning', data: {pendingPattern: true}}]);
                return () => device.actions.markAsCash(lunch.transactionID, lunch.threadID);
            },
            shows: {expenses: [{violations: []}]},
            errors: [],
        },

        // Deleting
        {
            command: DELETE_MONEY_REQUEST,
            what: 'a refund',
            prepare: onLunch((device, lunch) => device.actions.deleteMoneyRequest(lunch), {amount: -500}),
            shows: {reports: [{total: -3000, transactionCount: 1}]},
            errors: ON_EXPENSE,
        },
        {
            command: DELETE_MONEY_REQUEST,
            what: 'the only one in another currency needs no rate',
            prepare: onLunch((device, lunch) => device.actions.deleteMoneyRequest(lunch), {currency: 'EUR'}),
            shows: {reports: [{total: -3000}]},
        },
        {
            command: DELETE_MONEY_REQUEST,
            what: 'the debt changes direction',
            prepare: onTickets((device, tickets) => device.actions.deleteMoneyRequest(tickets)),
            shows: {reports: [{total: 1250, ownerAccountID: TOMAS, managerID: MAYA}]},
        },
        {
            command: DELETE_MONEY_REQUEST,
            what: 'the last one takes its report along',
            // Nothing else is on the report, so it has to disappear together with the lunch. The
            // entries on a lunch can't show this, as their taxi stays behind.
            prepare: (device) => {
                const lunch = claim(device);
                return () => device.actions.deleteMoneyRequest(lunch);
            },
            errors: ON_EXPENSE,
        },
        {
            command: DELETE_MONEY_REQUEST,
            what: 'tracked',
            // There is no report whose total could change, so only the expense itself goes.
            prepare: (device) => {
                const tracked = track(device);
                return () => device.actions.deleteMoneyRequest(tracked);
            },
            errors: ON_EXPENSE,
        },

        // Moving
        {
            command: CHANGE_TRANSACTIONS_REPORT,
            what: 'a debt into a workspace: its sign turns, and what is left of the debt changes direction',
            prepare: async (device) => {
                const lunch = claim(device);
                // onTickets returns a set-up, which is run here on the same device once the lunch
                // has made a report to move to. The 30.00 become -3000 there, and -1250 - 3000 =
                // -4250. Of the debt only the 12.50 that Tomas paid are left, so he becomes the
                // owner.
                return onTickets((_device, tickets) => move(device, [tickets], lunch))(device);
            },
            shows: {reports: [{total: -4250}, {total: 1250, ownerAccountID: TOMAS}], expenses: [{amount: -3000}]},
            errors: ON_EXPENSE,
        },
        {
            command: CHANGE_TRANSACTIONS_REPORT,
            what: 'two tracked ones, a refund and one without a category',
            prepare: (device) => {
                // The report comes to -1250 + 200 - 1250 = -2300 with three expenses. The constant
                // tuple lets the compiler know that there is a lunch, and the rest of it is what
                // gets moved.
                const [lunch, ...tracked] = [claim(device), track(device, {amount: -200}), track(device, {category: '', merchant: 'Kiosk'})] as const;
                return () => move(device, tracked, lunch);
            },
            shows: {reports: [{total: -2300, transactionCount: 3}], expenses: [{amount: 200}, {amount: -1250, violations: ['missingCategory']}]},
            errors: [...ON_EXPENSE, ...ON_EXPENSE],
        },
        {
            command: CHANGE_TRANSACTIONS_REPORT,
            what: 'a held one off its report',
            prepare: (device) => {
                // Two things are wrong with it on purpose, a missing category and a hold. Off the
                // report neither applies, so both have to go, and the report is left at zero with
                // no expenses.
                const lunch = claim(device, {category: ''});
                device.actions.putOnHold(lunch.transactionID, 'Not yet', lunch.threadID);
                return () => move(device, [lunch]);
            },
            shows: {reports: [{total: 0, unheldTotal: 0, transactionCount: 0}], expenses: [{reportID: '0', amount: -1250, isHeld: false, violations: []}]},
        },
        {
            command: CHANGE_TRANSACTIONS_REPORT,
            what: "somebody else's off its report",
            prepare: onSubmitted([1250, 3000], (device, first) => move(device, [first])),
            shows: {reports: [{total: -3000}], expenses: []},
            errors: ON_EXPENSE,
        },

        // Merging
        {
            command: MERGE_TRANSACTION,
            what: 'on one report, taking the refund and clearing the description',
            prepare: (device) => {
                // The refund replaces the lunch and isn't added to it, so the report comes to 400
                // with one expense. The empty description is a choice too: it has to clear the old
                // text and not count as nothing chosen.
                const [target, source] = [claim(device, {comment: 'Old'}), claim(device, {amount: -400, merchant: 'Shop'})];
                return () => merge(device, target, source, {amount: -400, currency: 'USD', merchant: 'Shop', description: ''});
            },
            shows: {reports: [{total: 400, transactionCount: 1}], expenses: [{amount: 400, merchant: 'Shop', description: ''}]},
            errors: [...ON_EXPENSE, ...ON_EXPENSE],
        },
        {
            command: MERGE_TRANSACTION,
            what: "a tracked one takes the other's place, currency and receipt",
            prepare: async (device) => {
                // Keeps the report of the source from running empty. It has 3000 + 1250 before the
                // merge and the same after it, as the target comes in for the source.
                claim(device, {amount: 3000});
                // The tracked target is in euros, on no report and without a receipt, so report,
                // currency and receipt all have to come from the source.
                const [target, source] = [track(device, {currency: 'EUR'}), claim(device, {receipt: aReceipt()})];
                return () =>
                    merge(device, target, source, {amount: 1250, currency: 'USD', reportID: source.reportID, receipt: readExpense(device, source).receipt});
            },
            shows: {reports: [], expenses: [{amount: -1250, currency: 'USD'}]},
            errors: [...ON_EXPENSE, ...ON_EXPENSE],
        },
        ...[10, 20].map((vanDistance) => ({
            command: MERGE_TRANSACTION,
            what: `a trip takes the rate of ${vanDistance} miles by van, with its tax`,
            prepare: onTrip((device, trip, byVan) => {
                // The stored amount is negative and a merge takes it as entered, so the sign is
                // turned back. The custom unit brings along distance and rate. Ten miles give 555
                // with 44 of tax. Twenty give 1110, and 19% contained in the claimable 555 is 89.
                const {amount, comment, merchant} = byVan ? readExpense(device, byVan) : {amount: 0};
                return byVan && merge(device, trip, byVan, {amount: -amount, currency: 'USD', merchant, customUnit: comment?.customUnit});
            }, vanDistance),
            shows: {
                reports: [{total: -55.5 * vanDistance, transactionCount: 1}],
                expenses: [{distance: vanDistance, rateID: 'VAN', amount: -55.5 * vanDistance, taxCode: 'HIGH', taxAmount: vanDistance === 10 ? -44 : -89}],
            },
        })),
        {
            command: WRITE_COMMANDS.MERGE_DUPLICATES,
            prepare: onDuplicates((device, kept, others) => device.actions.mergeDuplicates(review(device, kept, others))),
            shows: {reports: [{total: -1250, transactionCount: 1}], expenses: [{merchant: 'Noodles', category: 'Travel', violations: []}]},
            errors: [...ON_EXPENSE, ...ON_EXPENSE, ...ON_EXPENSE],
        },
        {
            command: WRITE_COMMANDS.MERGE_DUPLICATES,
            what: 'with a tax that was typed in, although the new category has another',
            prepare: async (device) => {
                await changeWorkspace(world, [device], {...TAXES, ...HIGH_FOR_TRAVEL});
                // The typed tax of 0.50 is neither the 0.82 that 7% would give nor the 2.00 of the
                // rule for Travel, so the result shows which of the three was kept.
                const [kept, other] = [claim(device, {taxCode: 'LOW', taxAmount: 50}), claim(device)];
                await markAsDuplicates(device, [kept, other]);
                // Set after the spread, so that it replaces any code that the review carries. The
                // category becomes Travel in the same merge, and its rule must not win over this.
                return () => device.actions.mergeDuplicates({...review(device, kept, [other]), taxCode: 'LOW'});
            },
            shows: {expenses: [{category: 'Travel', taxCode: 'LOW', taxAmount: -50}]},
        },
        {
            command: WRITE_COMMANDS.MERGE_DUPLICATES,
            what: 'of which only another one has a picture, which the workspace asks for',
            prepare: async (device) => {
                // The limit is 10.00 and the lunch costs 12.50, so an expense without a receipt
                // breaks the rule.
                await changeWorkspace(world, [device], {type: 'corporate', areRulesEnabled: true, maxExpenseAmountNoReceipt: 1000});
                // The kept one has no receipt. The merge has to take over that of the other, or
                // the kept one would still have its violation.
                const [kept, other] = [claim(device), claim(device, {receipt: aReceipt()})];
                await markAsDuplicates(device, [kept, other]);
                return () => device.actions.mergeDuplicates(review(device, kept, [other]));
            },
            shows: {expenses: [{violations: []}]},
        },
        {
            command: WRITE_COMMANDS.RESOLVE_DUPLICATES,
            prepare: onDuplicates((device, kept, others) => device.actions.resolveDuplicates(review(device, kept, others))),
            shows: {reports: [{total: -3750, unheldTotal: -1250}], expenses: [{violations: []}, {violations: ['hold']}, {violations: ['hold']}]},
            errors: [...ON_EXPENSE, ...ON_EXPENSE, ...ON_EXPENSE],
        },
        {
            command: WRITE_COMMANDS.DISMISS_DUPLICATES,
            prepare: onDuplicates((device, kept, others) =>
                device.actions.dismissDuplicateTransactionViolation([kept, ...others].map(({transactionID}) => transactionID)),
            ),
            shows: {reports: [], expenses: []},
            errors: [...ON_EXPENSE, ...ON_EXPENSE, ...ON_EXPENSE],
        },
    ];
}
