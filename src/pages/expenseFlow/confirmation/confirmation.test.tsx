/*
 * Drives the confirmation page, and the report, sender and attendee steps beside it, through
 * clicks, and checks what comes out. A test first fills the Korund store, then renders a page with
 * route parameters and presses its buttons. The results are read from the calls of the mocked
 * write, the recorded navigation steps, the alerts on the screen and the store itself. The store
 * has to be filled before rendering, because the confirmation page looks for its receipt files as
 * soon as it opens.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react';
import type {ComponentType} from 'react';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {MoneyRequestConfirmationList} from '@/components/expenses/confirmation';
import {createSearchStore} from '@/hooks/search/searchStore';
import {SearchContext} from '@/hooks/search/useSearchContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {draftKey, getDraftTransaction} from '@/libs/actions/IOU';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {checkFileExists} from '@/libs/network/sending/prepareRequestPayload';
import {getTransaction} from '@/libs/records/transactions';
import type {Transaction} from '@/types';
import {aDM, anExpense, anExpenseAction, anExpenseChat, anExpenseReport, aThread, aWorkspace, BEN, MAYA, STATE, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {IOURequestStepAttendees} from '../attendees';
import type {StepParams, StepRouteProps} from '../frame';
import {IOURequestStepSendFrom} from '../invoice';
import {IOURequestEditReport, IOURequestStepReport} from '../report';
import {IOURequestStepConfirmation} from '.';

// Jest lifts these calls above the imports, so the pages already load the mocked write and
// checkFileExists.
jest.mock('@/libs/network/API');
jest.mock('@/libs/network/sending/prepareRequestPayload');
// Confirming a scan without an amount waits for locate(), so the permission gets a fixed answer
// here.
jest.mock('@/platform/location', () => ({getLocationPermission: async () => 'blocked'}));

const {ACTION, OPTIMISTIC_TRANSACTION_ID: FIRST, REQUEST_TYPE, TYPE} = CONST.IOU;
const {POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

/**
 * Category and tag are both required, which gives the two hints about flagging in the test of the
 * required fields.
 */
const workspace = aWorkspace({
    tax: {trackingEnabled: true},
    requiresCategory: true,
    requiresTag: true,
    areCategoriesEnabled: true,
    areTagsEnabled: true,
    isPolicyExpenseChatEnabled: true,
});
const [dm, chat] = [aDM(), anExpenseChat()];
/**
 * The name decides the file's fate: aReceipt('gone') has the source blob:gone, the one address
 * that the default checkFileExists below reports as missing.
 */
const aReceipt = (name: string) => ({source: `blob:${name}`, filename: `${name}.txt`, type: 'text/plain'});

beforeAll(() => startTestApp());
beforeEach(() => {
    // Clears the recorded calls, as sent() would otherwise still list the commands of earlier
    // tests.
    jest.mocked(write).mockClear();
    // Set again before each test, because some tests put their own answer in its place.
    jest.mocked(checkFileExists).mockImplementation(async (address) => address !== 'blob:gone');
});

async function open(Page: ComponentType<StepRouteProps>, params: StepParams): Promise<string[]> {
    // Watching starts before the render, so that a step taken on opening is recorded too. The
    // caller gets the array itself and can read it again after later presses.
    const {steps} = watchNavigation();
    await renderInApp(<Page route={{params}} />);
    await settle();
    return steps;
}

/**
 * Opens the confirmation page on one draft per entry, in a workspace whose only category is Meals
 * and whose only tag is Sales. An empty object gives a plain manual expense of $12.50.
 */
async function openWithDrafts(drafts: Array<Partial<Transaction>>, params: Partial<StepParams> = {}): Promise<string[]> {
    await signInWith({workspaces: [workspace], reports: [dm, chat]});
    Korund.set(memberKey(POLICY_CATEGORIES, workspace.id), {Meals: {name: 'Meals', enabled: true}});
    Korund.set(memberKey(POLICY_TAGS, workspace.id), {Team: {name: 'Team', orderWeight: 0, required: true, tags: {Sales: {name: 'Sales', enabled: true}}}});
    const basis = {amount: 1250, currency: 'USD', created: '2026-01-15', merchant: 'Bakery', participants: [{accountID: BEN.accountID}]};
    for (const [index, fields] of drafts.entries()) {
        // The first draft takes the ID that the route names, and the next ones become 901 and 902.
        const transactionID = index ? `90${index}` : FIRST;
        // The fields come last so that a test can override the basis, as a scan does with its
        // amount of 0.
        Korund.set(draftKey(transactionID), {...basis, iouRequestType: REQUEST_TYPE.MANUAL, transactionID, ...fields});
    }
    return open(IOURequestStepConfirmation, {action: ACTION.CREATE, iouType: TYPE.SUBMIT, transactionID: FIRST, reportID: '5', ...params});
}

async function press(name: RegExp | string, times = 1): Promise<void> {
    const button = screen.getByRole('button', {name});
    // The clicks share one act, so the page is not drawn again between them. A second click
    // therefore meets the same button and handler as the first.
    act(() => {
        for (let count = 0; count < times; count++) {
            fireEvent.click(button);
        }
    });
    await settle();
}

/**
 * Joins each command with its parameters into one object. As toMatchObject wants arrays of equal
 * length, comparing this list also proves that nothing more was sent.
 */
const sent = () => jest.mocked(write).mock.calls.map(([command, parameters]) => ({command, ...parameters}));

describe('receipts', () => {
    // An amount of 0 marks a scan that is still to be read, which is why its button says "Create
    // expense" without a sum.
    const aScan = (name: string) => ({iouRequestType: REQUEST_TYPE.SCAN, amount: 0, receipt: aReceipt(name)});

    test('two presses before the file has been found make one expense, with its picture', async () => {
        const waiting: Array<(isThere: boolean) => void> = [];
        // Keeps every file check pending until the test answers it, including the check on
        // opening.
        jest.mocked(checkFileExists).mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
        await openWithDrafts([aScan('first')]);
        await press('Create expense', 2);
        // The first press still waits for its file, and the second has returned early because
        // isUnderWay was already set.
        expect(sent()).toEqual([]);
        // Answers all the pending checks at once, inside act so that the sending that follows is
        // finished before the next line.
        await act(async () => waiting.map((answer) => answer(true)));
        expect(sent()).toMatchObject([{command: WRITE_COMMANDS.REQUEST_MONEY, receipt: {uri: 'blob:first'}, receiptState: CONST.IOU.RECEIPT_STATE.SCAN_READY}]);
    });

    test('a file that goes while the page is open is asked for again, and what was typed stays', async () => {
        const steps = await openWithDrafts([{receipt: aReceipt('first')}]);
        // The file was there when the page opened, so only the check at the press finds it gone.
        jest.mocked(checkFileExists).mockResolvedValue(false);
        await press('Create $12.50 expense');
        // The only draft has lost its file, so nothing is sent. Being a manual expense, it leads
        // to the scan step instead of the start.
        expect([sent(), steps]).toEqual([[], [expect.stringContaining('create/submit/scan/new/5')]]);
        expect(screen.getByRole('alert').textContent).toBe('The receipt file is no longer on this device. Please add it again.');
        // Only the receipt's source is emptied; the draft itself survives with its amount and
        // merchant.
        expect(getDraftTransaction()).toMatchObject({amount: 1250, merchant: 'Bakery', receipt: {source: ''}});
    });

    test('a scan without its only file begins again', async () => {
        // No press is needed: the check on opening finds one lost file among one draft, drops the
        // drafts and goes to the start step for scans.
        expect(await openWithDrafts([aScan('gone')])).toEqual([expect.stringContaining('start/new/5/scan')]);
    });

    test('a scan of several goes on with those that are left', async () => {
        // One of three files is lost, so only that draft is removed and the page stays where it
        // is, with no navigation.
        expect(await openWithDrafts([aScan('gone'), aScan('second'), aScan('third')])).toEqual([]);
        expect(screen.getByRole('alert').textContent).toContain('One receipt file is no longer on this device');
        await press('Create 2 expenses');
        expect(sent()).toMatchObject([{receipt: {uri: 'blob:second'}}, {receipt: {uri: 'blob:third'}}]);
    });
});

test('a required category and tag say so at their rows, and a category that the workspace lacks or too much tax stops the expense until it is mended', async () => {
    await openWithDrafts([{participants: [{isPolicyExpenseChat: true, reportID: chat.reportID}]}]);
    // One hint belongs to the category and one to the tag. They are not alerts and don't block the
    // expense.
    expect(screen.getAllByText('The expense will be flagged until it has one.')).toHaveLength(2);
    // Boats is not in the workspace's list, while Sales is, so only the category is at fault.
    await act(() => Korund.merge(draftKey(FIRST), {category: 'Boats', tag: 'Sales'}));
    await press('Create $12.50 expense');
    expect([sent(), screen.getAllByRole('alert').map(({textContent}) => textContent)]).toEqual([[], Array(2).fill('Category no longer valid')]);
    // Mends the category and brings in the next fault: 1251 is one cent more than the $12.50 that
    // the message allows.
    await act(() => Korund.merge(draftKey(FIRST), {category: 'Meals', taxAmount: 1251}));
    // The old alerts vanish with the mended category, and the tax is complained about only after
    // the next press.
    expect(screen.queryAllByRole('alert')).toEqual([]);
    await press('Create $12.50 expense');
    expect([sent(), screen.getAllByRole('alert').map(({textContent}) => textContent)]).toEqual([[], Array(2).fill('The maximum tax amount is $12.50.')]);
    await act(() => Korund.merge(draftKey(FIRST), {taxAmount: 100}));
    await press('Create $12.50 expense');
    expect(sent()).toMatchObject([{category: 'Meals', tag: 'Sales', amount: 1250}]);
});

test('the page closes where another window has made the expense of the draft meanwhile', async () => {
    // Replaced by an empty function, so that the closing is counted without really happening.
    const close = jest.spyOn(Navigation, 'closeRHPFlow').mockImplementation(() => {});
    await openWithDrafts([{}]);
    // Removing the draft stands for the other window. The button is still on the page, but confirm
    // finds no drafts, so it closes the flow before anything is sent.
    await act(() => Korund.set(draftKey(FIRST), null));
    await press('Create $12.50 expense');
    expect([sent(), close.mock.calls.length]).toEqual([[], 1]);
});

test.each([
    [false, ['Amount', 'Merchant', 'Date', 'Reimbursable']],
    [true, ['Merchant']],
])('of an expense that a company card has paid (%s) one can change %j', async (managedCard, changeable) => {
    await openWithDrafts([{managedCard, participants: [{isPolicyExpenseChat: true, reportID: chat.reportID}]}]);
    // A button may match by part of its name, since RegExp finds the word anywhere in the label,
    // whereas a switch must bear exactly this name.
    const isOffered = (name: string) => [...screen.queryAllByRole('button', {name: RegExp(name)}), ...screen.queryAllByRole('switch', {name})].length > 0;
    expect(['Amount', 'Merchant', 'Date', 'Reimbursable'].filter(isOffered)).toEqual(changeable);
});

// The rows walk through the branches of goBackFromConfirmation. In the first, backTo wins over
// everything else. In the third, the draft's report 6 beats the 5 of the route, and '1' does not
// count as auto-assigned, because only 'true' does, as the fourth row shows with its plain step
// back. The last row needs both the test drive receipt and a participant.
test.each<[Partial<Transaction>, Partial<StepParams>, RegExp]>([
    [{isFromGlobalCreate: true}, {backTo: '/r/9'}, /r\/9$/],
    [{}, {}, /start\/new\/5\/manual$/],
    [{isFromGlobalCreate: true, reportID: '6'}, {participantsAutoAssigned: '1'}, /participants\/new\/6$/],
    [{isFromGlobalCreate: true}, {participantsAutoAssigned: 'true'}, /^back$/],
    [{iouRequestType: REQUEST_TYPE.PER_DIEM}, {}, /subrate\/new\/5$/],
    [{participants: [{login: 'boss@example.com'}], receipt: {isTestDriveReceipt: true}}, {}, /test-drive\?bossEmail=boss/],
])('the way back from %j at %j', async (draft, params, way) => {
    const steps = await openWithDrafts([draft], params);
    await press('Back');
    // Expects a single step, so opening the page must not have navigated by itself.
    expect(steps).toEqual([expect.stringMatching(way)]);
});

test('a bill that is only shown has its shares as text, and nothing to confirm', async () => {
    await signInWith({reports: [dm]});
    // The shares add up to the whole: 7000 and 3001 make 10,001 cents.
    const bill = anExpense(undefined, {
        amount: 10_001,
        comment: {
            splits: [
                {accountID: BEN.accountID, amount: 7000},
                {accountID: MAYA.accountID, amount: 3001},
            ],
        },
    });
    // The list is rendered directly with a saved expense, so no draft or route is involved.
    await renderInApp(
        <MoneyRequestConfirmationList
            isReadOnly
            payeePersonalDetails={MAYA}
            action={ACTION.EDIT}
            iouType={TYPE.SPLIT}
            reportID={dm.reportID}
            transaction={bill}
            selectedParticipants={[{accountID: BEN.accountID}]}
        />,
    );
    // Texts come in page order: the share of MAYA, who is the payee, then that of BEN, then the
    // total.
    expect(screen.getAllByText(/^\$/).map(({textContent}) => textContent)).toEqual(['$30.01', '$70.00', '$100.01']);
    expect([screen.queryByRole('textbox'), screen.queryByRole('button', {name: /^Split/})]).toEqual([null, null]);
});

test('an invoice gets another sender from among the workspaces that send invoices, and keeps its receiver', async () => {
    // MAYA is an admin in all three workspaces, so areInvoicesEnabled is all that sets Cafe apart.
    const employeeList = {[MAYA.login]: {email: MAYA.login, role: CONST.POLICY.ROLE.ADMIN}};
    await signInWith({workspaces: ['Bar', 'Cafe', 'Zoo'].map((name) => aWorkspace({id: name, name, employeeList, areInvoicesEnabled: name !== 'Cafe'}))});
    const receiver = {accountID: BEN.accountID};
    // The transactionID is written after the spread, so that the draft's own ID agrees with the
    // key it is stored under.
    Korund.set(draftKey(FIRST), {...anExpense(), transactionID: FIRST, participants: [{policyID: 'Zoo', isSender: true}, receiver]});
    await open(IOURequestStepSendFrom, {action: ACTION.CREATE, iouType: TYPE.INVOICE, transactionID: FIRST, reportID: '5'});
    // Zoo, the sender so far, stands first although it was created last, and Cafe is missing.
    expect(screen.getAllByText(/^(Zoo|Bar|Cafe)$/).map(({textContent}) => textContent)).toEqual(['Zoo', 'Bar']);
    fireEvent.click(screen.getByText('Bar'));
    await settle();
    // The old sender is taken out and the new one is added at the end, leaving the receiver
    // untouched.
    expect(getDraftTransaction()?.participants).toEqual([receiver, {policyID: 'Bar', isSender: true, selected: false}]);
});

describe('a saved expense', () => {
    // Signs in with an expense on the March report, 700, and an empty April report, 701. The
    // parameters point to the expense's thread rather than to March.
    async function withSavedExpense(fields: Partial<Transaction> = {}) {
        const reports = ['March', 'April'].map((reportName, index) => anExpenseReport({...STATE.open, reportName, reportID: `70${index}`}));
        const [march] = reports;
        const expense = anExpense(march, fields);
        const action = anExpenseAction(expense, {actorAccountID: MAYA.accountID});
        const thread = aThread(march ?? chat, action);
        await signInWith({workspaces: [workspace], reports: [chat, ...reports, thread], expenses: [expense], actions: {[march?.reportID ?? '']: [action]}});
        const params = {action: ACTION.EDIT, iouType: TYPE.SUBMIT, transactionID: expense.transactionID, reportID: thread.reportID, backTo: '/r/1'};
        return {expense, params, reportIDs: reports.map(({reportID}) => reportID)};
    }

    test('is moved by the command alone, which a refusal can take back', async () => {
        const {expense, params, reportIDs} = await withSavedExpense();
        await open(IOURequestStepReport, params);
        fireEvent.click(screen.getByText('April'));
        // The command goes out some time after the click, hence the waiting.
        await waitFor(() => expect(sent()).toMatchObject([{command: WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT, reportID: reportIDs[1]}]));
        // The page itself leaves the record alone. As write is mocked here, the expense still
        // names March after the command.
        expect(getTransaction(expense.transactionID)?.reportID).toBe(reportIDs[0]);
    });

    test('is moved with the other ticked ones onto a new report, after a question about the empty one', async () => {
        const search = createSearchStore();
        const {expense, reportIDs} = await withSavedExpense();
        // The ticked expense is what gets moved; the store is created in the test so that its
        // selection can be read afterwards.
        search.actions.setSelectedTransactions([expense.transactionID]);
        watchNavigation();
        const params = {action: ACTION.EDIT, iouType: TYPE.SUBMIT, transactionID: '', reportID: reportIDs[0] ?? ''};
        // Rendered by hand instead of through open, because the page needs this search store
        // around it.
        await renderInApp(
            <SearchContext value={search}>
                <IOURequestEditReport route={{params}} />
            </SearchContext>,
        );
        await press(/^Create report/);
        expect(sent()).toEqual([]);
        // Searched for within the dialog, as the page behind it has a button whose name begins the
        // same way.
        fireEvent.click(within(await screen.findByRole('alertdialog')).getByRole('button', {name: 'Create report'}));
        // The order counts: the report has to be created before an expense can be moved onto it.
        await waitFor(() => expect(sent()).toMatchObject([{command: WRITE_COMMANDS.CREATE_APP_REPORT}, {transactionList: expense.transactionID}]));
        const [created, moved] = jest.mocked(write).mock.calls.map(([, parameters]) => parameters && 'reportID' in parameters && parameters.reportID);
        // Both commands must carry the same report ID, and the selection is empty once the move is
        // sent.
        expect([moved, search.actions.getSearchState().selectedTransactionIDs]).toEqual([created, []]);
    });

    test('keeps the attendees of an earlier edit', async () => {
        // With both emails empty, only the display names tell these two apart.
        const modifiedAttendees = ['Grandpa', 'Grandma'].map((displayName) => ({displayName, email: ''}));
        await open(IOURequestStepAttendees, (await withSavedExpense({modifiedAttendees})).params);
        // Grandma is already chosen from the earlier edit, so this click takes her off and leaves
        // Grandpa alone.
        fireEvent.click(await screen.findByText('Grandma'));
        await press('Save');
        expect(sent()).toMatchObject([{attendees: JSON.stringify(modifiedAttendees.slice(0, 1))}]);
    });

    test("offers the attendees of one's own earlier expenses, once each and as they were", async () => {
        const {params} = await withSavedExpense({});
        const [grandpa, ben, stranger] = [
            {displayName: 'Grandpa', email: ''},
            {displayName: 'Ben', email: BEN.login},
            {displayName: 'Stranger', email: ''},
        ];
        // Grandpa comes twice to test for duplicates. Report 404 is never put into the store, and
        // its guest must not be offered.
        const earlier = [
            [CONST.REPORT.UNREPORTED_REPORT_ID, grandpa],
            [CONST.REPORT.UNREPORTED_REPORT_ID, grandpa],
            ['404', stranger],
        ] as const;
        for (const [place, [reportID, guest]] of earlier.entries()) {
            const transactionID = `80${place}`;
            Korund.set(
                memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID),
                anExpense(undefined, {transactionID, reportID, comment: {attendees: [ben, guest]}}),
            );
        }
        await open(IOURequestStepAttendees, params);
        fireEvent.click(await screen.findByText('Grandpa'));
        // Ben is in all three expenses and Grandpa in two, yet each shows once, and Stranger not
        // at all.
        expect(['Grandpa', BEN.login ?? '', 'Stranger'].map((text) => screen.queryAllByText(text).length)).toEqual([1, 1, 0]);
        await press('Save');
        // The guest must be saved in the same form, with the empty email kept; others may stand
        // beside him in the list.
        expect(sent()).toMatchObject([{attendees: expect.stringContaining(JSON.stringify(grandpa))}]);
    });
});
