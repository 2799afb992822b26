/*
 * Makes expenses in the whole app as Tomas would, against a local server, and then asks that
 * server as the other person whether they arrived. A test usually goes from `begin`, which opens
 * an entry and types the digits, over `press`, which turns the pages, to `confirm`, which waits
 * for the server, and `expectArrival`, which signs in elsewhere. App, server and store are shared
 * by the tests, so expenses pile up, and a test finds its own again by an amount that no other
 * uses. Amounts are in cents, and their sign counts.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {DOUBLE_PRESS_MS} from '@/libs/ui/strayPresses';
import {ROUTES} from '@/ROUTES';
import {findValue} from '../../server/testing';
import {setUpPhoneApp} from './phoneApp';

// With the permission not granted, the list of people has a reason to offer the address book,
// which the first test turns down with "Not now".
jest.mock('expo-contacts/legacy', () => ({getPermissionsAsync: async () => ({granted: false})}));

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const {REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const [MAYA, PRIYA] = ['maya@example.com', 'priya@example.com'];

const listExpenses = () => Object.values(Korund.getAll(TRANSACTION));

/** Each page is looked over before it is left. */
async function press(...names: string[]): Promise<void> {
    for (const name of names) {
        await phone.see(name);
        // Checked before the press, since the press may replace the page. Both lists are compared
        // at once, so a failure shows them together.
        expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
        await phone.press(name);
        // As a finger does. Presses in one frame count as one.
        await phone.wait(CONST.ANIMATED_TRANSITION);
    }
}

/**
 * The digits go to the keypad one character at a time, so "12.50" is five presses. They skip the
 * look and the wait of `press`, as the page stays the same. Without digits it stops at the opened
 * entry.
 */
async function begin(entry: string, digits = ''): Promise<void> {
    await press('floating-action-button', entry);
    for (const digit of digits) {
        await phone.press(digit);
    }
}

/** Presses the last button, and sees the card once the server has answered. */
async function confirm(button: string, shown: string): Promise<void> {
    await press(button);
    await phone.seeNo('IOURequestStepConfirmation');
    await phone.see(shown);
    // A queue that is missing counts as empty. Expenses must also have lost their pendingAction,
    // or `expectArrival` could read what the phone has merely assumed so far.
    await phone.waitUntil('the answer', () => !Korund.get(KORUNDKEYS.PERSISTED_REQUESTS)?.length && listExpenses().every(({pendingAction}) => !pendingAction));
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
}

/** The other person finds the card in their chat, and the one expense of this amount behind it. */
async function expectArrival(login: string, amount: number): Promise<void> {
    const made = listExpenses().filter((expense) => expense.amount === amount);
    // Fails for an expense that was made twice as well as for one that is missing. The empty
    // defaults below are therefore never used for a lookup that passes.
    expect(made).toHaveLength(1);
    const {transactionID = '', reportID = ''} = made[0] ?? {};
    const chatID = getReport(reportID)?.chatReportID ?? '';

    const other = await signInElsewhere(login);
    const open = (id: string) => phone.during(() => other.send('OpenReport', {reportID: id}));
    // Two reports are opened as the other person: the expense report, which must hold the
    // transaction with the same ID and amount, and then the chat, whose preview must point to that
    // report.
    expect(findValue(await open(reportID), TRANSACTION)[memberKey(TRANSACTION, transactionID)]).toMatchObject({amount, reportID});
    const rows = findValue(await open(chatID), memberKey(REPORT_ACTIONS, chatID));
    expect(Object.values(rows)).toContainEqual(expect.objectContaining({actionName: CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW, childReportID: reportID}));
}

// Runs after the hook that `setUpPhoneApp` has registered above, so the server and the phone have
// started by then.
beforeAll(() => signIn('tomas@example.com'));

beforeEach(() =>
    phone.during(async () => {
        // The quick action has the same words as the entry that it repeats.
        await Korund.set(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, null);
        // A test ends wherever its last card is, and `begin` needs the page with the floating
        // button.
        Navigation.navigate(ROUTES.HOME);
    }),
);

test('a typed amount reaches somebody, and the back button of the phone loses nothing', async () => {
    await begin('Create expense', '12.50');
    // The list offers to look into the address book, once.
    await press('Next', 'Not now', MAYA);
    await phone.see('Create $12.50 expense');
    await phone.pressBack();
    await phone.seeNo('IOURequestStepConfirmation');
    // Any sooner, the same row again would be a double press.
    await phone.wait(DOUBLE_PRESS_MS);
    await press(MAYA);
    await confirm('Create $12.50 expense', '$12.50');
    await expectArrival(MAYA, 1250);
});

test('a trip with a stop is priced at another rate', async () => {
    await begin('Track distance');
    // The place is typed, but the row that is pressed is the address found for it. The third stop
    // has to be added first, the other two rows are there from the start.
    for (const [row, place, street] of [
        ['Start', 'Flushing Meadows', '111 Corona Avenue'],
        ['Stop', 'Central Park', '830 Fifth Avenue'],
        ['Add stop', 'Larkspur Studio', '210 Canal Street'],
    ] as const) {
        await press(row);
        await phone.type('Address', place);
        // Chats beneath are called like the places.
        await press(`${street}, New York, NY, USA`);
        // The next row lies on the page beneath, so the page of this stop must have gone before
        // the loop goes on.
        await phone.seeNo('IOURequestStepWaypoint');
    }
    await press('Next', 'Submits to Maya Lindqvist', 'Tidewater Festival', 'Rate', 'Van');
    await confirm('Create $11.99 expense', '$11.99');
    // The amount is negative here: 1199 would find nothing.
    await expectArrival(MAYA, -1199);
});

test('a typed distance stays with the workspace and rate that were chosen when somebody comes back for it', async () => {
    await begin('Track distance');
    await press('Manual');
    // A comma is taken as the decimal sign. 100.5 at the rate of the van, 1.10, gives 110.55.
    await phone.type('Distance', '100,5');
    await press('Next', 'Submits to Maya Lindqvist', 'Tidewater Festival', 'Rate', 'Van');
    await phone.see('Create $110.55 expense');
    await phone.pressBack();
    await phone.seeNo('IOURequestStepConfirmation');
    // Workspace and rate are not chosen again. 120 × 1.10 = 132.00, so the price alone tells
    // whether the rate was kept.
    await phone.type('Distance', '120');
    await press('Next');
    await confirm('Create $132.00 expense', '$132.00');
    await expectArrival(MAYA, -13200);
});

test('a bill is split among three with one share typed', async () => {
    await begin('Split expense', '100');
    await press('Next', MAYA, PRIYA, 'Next (2)');
    // The label has a no-break space between the names. Typing 55.50 of 100.00 leaves 44.50 for
    // the other two, 22.25 each, which is what Priya must find below.
    await phone.type('Share of Maya\u00a0Lindqvist', '55,5');
    await confirm('Split $100.00', '$100.00');
    await expectArrival(MAYA, 5550);
    await expectArrival(PRIYA, 2225);
});

test('a tracked expense is submitted later', async () => {
    await begin('Create expense', '7.4');
    // Tomas picks himself, so nobody else gets the expense until it is submitted below.
    await press('Next', 'tomas@example.com');
    await confirm('Create $7.40 expense', '$7.40');
    await press('Submit it to someone', PRIYA);
    await confirm('Submit $7.40', '$7.40');
    await expectArrival(PRIYA, 740);
});

test('somebody is paid', async () => {
    await begin('Pay someone', '17');
    // The wallet comes first, also for somebody who has none yet.
    await press('Next', MAYA, 'Other ways to pay');
    await confirm('Mark $17.00 as paid', '$17.00');
    await expectArrival(MAYA, 1700);
});

test('a finger that presses twice pays nobody before the confirmation could be read', async () => {
    await begin('Pay someone', '19');
    await press('Next');
    await phone.see(MAYA);
    // However long the page takes to come, the finger is as fast.
    const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now());
    // Counts instead of looking for one, so that a second payment would also keep the last wait
    // from ending.
    const countPayments = () => listExpenses().filter(({amount}) => amount === 1900).length;
    await phone.touch(MAYA, 195, 780);
    await phone.see('Mark $19.00 as paid');
    // The clock stands still since before the first touch, so for the app no time has passed
    // between the two. They are also just 20 points apart, as with a finger that stays where it
    // is.
    await phone.touch('Mark $19.00 as paid', 195, 800);
    // Gives a payment time to show up, without which a count of zero would prove little.
    await phone.wait(CONST.ANIMATED_TRANSITION);
    expect(countPayments()).toBe(0);
    // The toolkit's tests bring a clock that is a mock itself, and would have no time after a restore.
    clock.mockImplementation(Date.now);
    await phone.wait(DOUBLE_PRESS_MS);
    // The same spot as before, now late enough. That it pays shows that the earlier touch was
    // dropped for its timing and not because it missed the button.
    await phone.touch('Mark $19.00 as paid', 195, 800);
    await phone.waitUntil('the payment', () => countPayments() === 1);
});

test('a first invoice asks for the company', async () => {
    await begin('Send invoice', '900');
    await press('Next', MAYA, 'Next');
    await phone.type('Company name', 'Tidewater Events');
    await phone.type('Company website', 'tidewater.example');
    await confirm('Send $900.00 invoice', '$900.00');
    await expectArrival(MAYA, -90000);
});

test('a per diem is priced by its lines', async () => {
    await begin('Create expense');
    await press('perDiem', 'Tidewater Festival', 'United States', 'End time', 'PM', 'Save', 'Next', 'Subrate', 'Half day');
    // One line with a quantity of 3 makes $102.00, so a half day counts $34.00.
    await phone.type('Quantity', '3');
    await press('Next');
    await confirm('Create $102.00 expense', '$102.00');
    await expectArrival(MAYA, -10200);
});

test('whoever comes back after the phone has ended the app is at the same step, and the earlier ones are still there', async () => {
    await begin('Create expense');
    await press('manual', '1', '2', 'Next', 'Tidewater Festival', 'Merchant');
    await phone.restart();
    // Listed from the last step back to the first, as the back button meets them. "$12.00" on the
    // confirmation also shows that the typed amount outlived the restart.
    for (const [step, control] of [
        ['merchant', 'IOURequestStepMerchant'],
        ['confirmation', 'Create $12.00 expense'],
        ['participants', 'IOURequestStepParticipants'],
        ['start', 'moneyRequestAmountInput'],
    ] as const) {
        // The route is awaited first, as a control alone doesn't tell which step is active. The
        // wait before the back button keeps two presses from counting as a double one.
        await phone.waitUntil(`the step ${step}`, () => Navigation.getActiveRoute().includes(`/${step}/`));
        await phone.see(control);
        await phone.wait(DOUBLE_PRESS_MS);
        await phone.pressBack();
    }
    await phone.waitUntil('the chat', () => /^\/r\/\d+$/.test(Navigation.getActiveRoute()));
});
