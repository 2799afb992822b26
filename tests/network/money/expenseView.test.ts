/*
 * Turns a device's stored records into the rows of an expense and compares them with what the edit
 * actions did. The tests claim an expense in the festival workspace, let it reach the server, go
 * offline to edit, and read the rows again before and after coming back. Being offline is what
 * makes the pending state visible, as no answer can arrive in between. The last group adds a
 * second person who changes the same expense on the server meanwhile.
 */
import type {Command} from '@/COMMANDS';
import type {EnteredExpense} from '@/libs/actions/IOU';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {findErrors} from '../compareRecords';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {drive, workspaceOf} from './createWays';
import {editAmount, loadEditActions, readReport} from './editWays';
import {changeWorkspace, findNewExpense, type MadeExpense, spend} from './expenseActions';

// What the rows of an expense say while it is changed, refused and changed by others.

const loadView = () => ({
    ...loadEditActions(),
    ...(require('@/components/expenses/view/expenseRows') as typeof import('@/components/expenses/view/expenseRows')),
    ...(require('@/components/expenses/view/shownExpense') as typeof import('@/components/expenses/view/shownExpense')),
    ...(require('@/libs/records/transactions') as typeof import('@/libs/records/transactions')),
});

/** "Merchant" of "UpdateMoneyRequestMerchant" */
type FieldOf<Name> = Name extends `UpdateMoneyRequest${infer Field}` ? Field : never;

/**
 * Derived from what loadView returns, so an action that is added there is known to the helpers
 * here without further typing.
 */
type Device = TestDevice<ReturnType<typeof loadView>>;

const world = setUpTestWorld(loadView);

/**
 * Amounts are in cents, so 6500 stands for 65.00. The levels of the tag are joined by colons, and
 * each level has a row of its own.
 */
const GEAR = {
    merchant: 'Echo Sound',
    amount: 6500,
    category: 'Production',
    comment: 'Monitors',
    created: '2024-03-01',
    tag: 'West Coast:Portland:Pier Nine',
    taxCode: 'id_SALES',
    taxAmount: 481,
};
const VAN_ID = 'F0E1D2C3B4A50012';
const TRIP = {distance: 10, customUnitRateID: 'F0E1D2C3B4A50011'};

/**
 * The violations stored on the device are put over whatever findShownExpense returns, so the rows
 * show errors as they stand at the moment of the call.
 */
function readRows({actions}: Device, {threadID, transactionID}: MadeExpense) {
    const violations = actions.getStoredViolations(transactionID) ?? [];
    const rows = actions.listExpenseRows({...actions.findShownExpense({reportID: threadID}), violations});
    // Rows of one field are told apart by their place, which counts from 0, and 0 is left out of
    // the key. "Europe:Lisbon:Old Tram Depot" therefore gives "tag", "tag1" and "tag2", the last
    // one holding "Old Tram Depot".
    return Object.fromEntries(rows.map((row) => [`${row.field}${row.place || ''}`, row]));
}

/**
 * Keeps only the values, so that a comparison of before and after isn't disturbed by pending marks
 * or refusals.
 */
const readValues = (...given: Parameters<typeof readRows>) => Object.fromEntries(Object.entries(readRows(...given)).map(([name, {value}]) => [name, value]));

const claim = (device: Device, fields: Partial<EnteredExpense> = {}) => spend(device, world.findExpenseChat(device, FESTIVAL_ID), {...GEAR, ...fields});

test('each row shows its edit at once, and when that is refused, why and the old value', async () => {
    const priya = await world.signIn('priya');
    const gear = claim(priya);
    const trip = findNewExpense(priya, () => drive(priya, workspaceOf(world, priya, FESTIVAL_ID), TRIP));
    await world.settle();
    await priya.goOffline();
    // Taken before the first edit, because this is the state that the rows must return to after
    // the refusals.
    const before = [readValues(priya, gear), readValues(priya, trip)];
    const {transactionID, threadID} = gear;
    const {actions} = priya;
    // Each edit lists the row's key, the value expected there, the rest of the command's name and
    // the action itself. FieldOf drops the commands that don't start with UpdateMoneyRequest, so a
    // misspelt name in this column fails the type check. The edits pile up on the same expense, as
    // none is answered before the loop ends.
    const edits: Array<[MadeExpense, row: string, shown: string | boolean, command: FieldOf<Command>, act: () => void]> = [
        [gear, 'amount', '€70.00', 'AmountAndCurrency', () => editAmount(priya, gear, 7000, 'EUR')],
        [gear, 'description', 'Two monitors', 'Description', () => actions.updateMoneyRequestDescription(transactionID, threadID, 'Two monitors')],
        [gear, 'merchant', 'Echo Rental', 'Merchant', () => actions.updateMoneyRequestMerchant(transactionID, threadID, 'Echo Rental')],
        [gear, 'date', 'Mar 5, 2024', 'Date', () => actions.updateMoneyRequestDate({transactionID, value: '2024-03-05'})],
        [gear, 'category', 'Travel: Trains', 'Category', () => actions.updateMoneyRequestCategory({transactionID, category: 'Travel: Trains'})],
        [gear, 'tag2', 'Old Tram Depot', 'Tag', () => actions.updateMoneyRequestTag(transactionID, threadID, 'Europe:Lisbon:Old Tram Depot')],
        [gear, 'taxRate', 'Reduced (5%)', 'TaxRate', () => actions.updateMoneyRequestTaxRate({transactionID, taxCode: 'id_REDUCED'})],
        [gear, 'taxAmount', '€1.00', 'TaxAmount', () => actions.updateMoneyRequestTaxAmount(transactionID, threadID, 100)],
        [gear, 'attendees', 'Ingrid', 'Attendees', () => actions.updateMoneyRequestAttendees(transactionID, threadID, [{displayName: 'Ingrid'}])],
        [gear, 'billable', true, 'Billable', () => actions.updateMoneyRequestBillable(transactionID, threadID, true)],
        [gear, 'reimbursable', false, 'Reimbursable', () => actions.updateMoneyRequestReimbursable(transactionID, threadID, false)],
        [trip, 'distance', '12 miles', 'Distance', () => actions.updateMoneyRequestDistance({transactionID: trip.transactionID, distance: 12})],
        [
            trip,
            'distanceRate',
            '$1.10 / mile',
            'DistanceRate',
            () => actions.updateMoneyRequestDistanceRate({transactionID: trip.transactionID, rateID: VAN_ID}),
        ],
    ];
    for (const [expense, row, shown, command, act] of edits) {
        expect(readRows(priya, expense)[row]).toMatchObject({canEdit: true});
        act();
        expect(readRows(priya, expense)[row]).toMatchObject({value: shown, pendingAction: 'update', refusal: undefined});
        // Ordered while the device is offline, so the refusal is in place before the request can
        // reach the server. "Merchant" becomes "UpdateMoneyRequestMerchant".
        await world.refuse(`UpdateMoneyRequest${command}`);
    }

    await priya.goOnline();
    await world.settle();
    // Every edit has been refused, so all rows have to be back at once, also those that an edit
    // may have changed besides its own.
    expect([readValues(priya, gear), readValues(priya, trip)]).toEqual(before);
    for (const [expense, row] of edits) {
        const {refusal, pendingAction} = readRows(priya, expense)[row] ?? {};
        // The row's name stands on both sides only to show in a failure which edit it was.
        expect([row, Object.values(refusal?.errors ?? {}), pendingAction]).toEqual([row, ['iou.error.genericEditFailureMessage'], undefined]);
        // The refusal itself knows which fields it covers, and passing these on clears it from the
        // row. The check for errors after the loop relies on every refusal having been dismissed.
        actions.dismissRefusedEdit(expense.transactionID, refusal?.fields ?? []);
        expect(readRows(priya, expense)[row]?.refusal).toBeUndefined();
    }
    expect(findErrors(await priya.readRecords())).toEqual([]);
});

test('each violation stands at its own row, and goes when that is mended', async () => {
    const priya = await world.signIn('priya');
    // The claim below breaks each of these rules: 6500 is over the limit of 5000, its date is in
    // 2024, its tag has one level out of three, and its category is empty.
    await changeWorkspace(
        world,
        [priya],
        {areRulesEnabled: true, maxExpenseAmount: 5000, maxExpenseAge: 30, requiresTag: true, requiresCategory: true},
        FESTIVAL_ID,
    );
    const gear = claim(priya, {category: '', tag: 'West Coast', taxCode: 'id_GONE'});
    await world.settle();
    // From here on no server can answer, so it is the device that has to work out which violations
    // remain after each edit.
    await priya.goOffline();
    const {transactionID, threadID} = gear;
    const {actions} = priya;
    // Rows without an error give an empty list and so drop out, which makes the result comparable
    // with the errors that are left.
    const readErrors = () => Object.fromEntries(Object.entries(readRows(priya, gear)).flatMap(([name, {error}]) => (error ? [[name, error]] : [])));
    const mends: Array<[row: string, error: string, act: () => void]> = [
        ['amount', 'Amount over $50.00/person limit.', () => editAmount(priya, gear, 4900)],
        ['date', 'Date older than 30 days.', () => actions.updateMoneyRequestDate({transactionID, value: new Date().toISOString().slice(0, 10)})],
        ['category', 'Missing category.', () => actions.updateMoneyRequestCategory({transactionID, category: 'Production'})],
        ['tag1', 'All tags required.', () => actions.updateMoneyRequestTag(transactionID, threadID, GEAR.tag)],
        ['taxRate', 'Tax no longer valid.', () => actions.updateMoneyRequestTaxRate({transactionID, taxCode: 'id_REDUCED'})],
    ];
    // Object.fromEntries looks only at the first two places of each entry, the row and its error,
    // and ignores the action in the third.
    const left = Object.fromEntries(mends);
    for (const [row, , mend] of mends) {
        // The whole set is compared before every mend, so one that clears another row's error, or
        // brings up a new one, fails here as well.
        expect(readErrors()).toEqual(left);
        mend();
        delete left[row];
    }
    expect(readErrors()).toEqual({});
    await priya.goOnline();
    await world.settle();
    // Coming back online brings the server's own view of the violations, which must not undo what
    // the device had worked out.
    expect(readErrors()).toEqual({});
});

describe('an edit that meets another', () => {
    const rename = (device: Device, {transactionID, threadID}: MadeExpense, merchant: string) =>
        device.actions.updateMoneyRequestMerchant(transactionID, threadID, merchant);
    type Story = (priya: Device, gear: MadeExpense, tomas: Device) => unknown;

    // The three values after the title describe the merchant row on Priya's device once she is
    // back: its text, whether a refusal is shown, and whether it can still be edited. The spread
    // of a constant tuple fills these three columns.
    test.each<[title: string, shown: string, isRefused: boolean, canEdit: boolean, whileOffline: Story]>([
        [
            'the later of two is saved, and hides that the first was refused',
            ...(['Second', false, true] as const),
            async (priya, gear) => {
                // Only the write made inside the callback is refused. The second rename goes out
                // as usual, and its success hides the earlier refusal.
                await world.refuseWritesOf(priya, () => rename(priya, gear, 'First'));
                rename(priya, gear, 'Second');
            },
        ],
        [
            'the later of two is refused, and the first one stays',
            ...(['First', true, true] as const),
            (priya, gear) => {
                rename(priya, gear, 'First');
                // The promise is returned so that the test waits for it before it goes on to bring
                // Priya back.
                return world.refuseWritesOf(priya, () => rename(priya, gear, 'Second'));
            },
        ],
        [
            "one that is refused gives way to a colleague's",
            ...(['Theirs', true, true] as const),
            async (priya, gear, tomas) => {
                await world.refuseWritesOf(priya, () => rename(priya, gear, 'Mine'));
                // Tomas is online, so his name is on the server before Priya's edit arrives. Her
                // refused edit must fall back to "Theirs", not to the "Echo Sound" that she saw
                // when she made it.
                rename(tomas, gear, 'Theirs');
            },
        ],
        [
            'one that comes after the approval is told at a row that can no longer be changed',
            ...(['Echo Sound', true, false] as const),
            async (priya, gear, tomas) => {
                // No refusal is ordered in this story. The rename waits on Priya's device while
                // the report is approved, and the server turns it down for that reason.
                rename(priya, gear, 'Mine');
                const maya = await world.signIn('maya');
                // The approvals go one after the other, each settled, so that the second approver
                // acts on a report that already has the first approval.
                for (const approver of [tomas, maya]) {
                    await approver.openReport(gear.reportID);
                    approver.actions.approveMoneyRequest(readReport(approver, gear.reportID));
                    await world.settle();
                }
                await maya.openReport(gear.threadID);
                const {amount, category} = readRows(maya, gear);
                // Approval closes fields one by one: the amount is fixed, while the category stays
                // open to Maya.
                expect([amount?.canEdit, category?.canEdit]).toEqual([false, true]);
            },
        ],
    ])('%s', async (_title, shown, isRefused, canEdit, whileOffline) => {
        const [priya, tomas] = [await world.signIn('priya'), await world.signIn('tomas')];
        const gear = claim(priya);
        priya.actions.submitReport(readReport(priya, gear.reportID));
        await world.settle();
        // Tomas needs the report's records on his device before the story can let him rename or
        // approve anything.
        await tomas.openReport(gear.reportID);
        await priya.goOffline();
        await whileOffline(priya, gear, tomas);
        await world.settle();
        await priya.goOnline();
        await world.settle();
        await tomas.openReport(gear.threadID);
        const {merchant} = readRows(priya, gear);
        // The refusal is an object with details that don't matter here, so it is reduced to a
        // boolean for the comparison.
        expect({...merchant, isRefused: !!merchant?.refusal}).toMatchObject({value: shown, pendingAction: undefined, isRefused, canEdit});
        // Both devices have to agree in the end, whichever edit has won.
        expect(readRows(tomas, gear).merchant?.value).toBe(shown);
    });
});
