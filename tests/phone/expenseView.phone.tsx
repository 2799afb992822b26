/*
 * Makes eight edits of one expense on a phone without a connection, and checks that each shows at
 * once and is taken back with an error once the server refuses it. A second client of the same
 * person creates the report and the expense beforehand. The server is told to refuse each update
 * command before the phone goes offline, and the phone comes back only after the last edit. One
 * table of edits drives all three passes: refusing, editing and checking.
 */
import {CONST} from '@/CONST';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import {control} from '../../server/testing/TestClient';
import {setUpPhoneApp} from './phoneApp';

jest.mock('expo-contacts/legacy', () => ({getPermissionsAsync: async () => ({granted: false})}));

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const PRIYA = 'priya@example.com';
const FESTIVAL_ID = 'F0E1D2C3B4A59687';
const REPORT_ID = '7500000001';
const EXPENSE_ID = '7600000001';
/**
 * Amounts are in cents: 6500 is shown as $65.00 and a taxAmount of 481 as $4.81, which are the old
 * values the edits below must return to.
 */
const GEAR = {
    merchant: 'Echo Sound',
    amount: 6500,
    currency: 'USD',
    created: '2024-03-01',
    category: 'Production',
    comment: 'Monitors',
    taxCode: 'id_SALES',
    taxAmount: 481,
};

async function press(...names: string[]): Promise<void> {
    for (const name of names) {
        await phone.press(name);
        // Checked after each press and not once at the end, so that screens that are open only
        // between two presses are covered too.
        expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
        // Presses in one frame count as one.
        await phone.wait(CONST.ANIMATED_TRANSITION);
    }
}

/**
 * Looks only inside the one row, so the same text elsewhere on the screen does not count. A part
 * of a shown text is enough.
 */
const seeIn = (row: string, text: string) =>
    phone.waitUntil(`"${text}" in ${row}`, () => phone.read(`ExpenseRow-${row}`).some((shown) => shown.includes(text)));

test('an edit of each field shows at once, and when it is refused, why and the old value', async () => {
    const priya = await signInElsewhere(PRIYA);
    const ids = {reportID: REPORT_ID, reportActionID: '7500000002', reportPreviewReportActionID: '7500000003'};
    await phone.during(() => priya.send('CreateAppReport', {reportName: 'Stage', policyID: FESTIVAL_ID, ...ids}));
    await signIn(PRIYA);
    // The chat's ID is read from the phone's copy of the report on the next line, so that copy has
    // to arrive first.
    await phone.waitUntil('the report', () => !!getReport(REPORT_ID));
    const place = {iouReportID: REPORT_ID, chatReportID: getReport(REPORT_ID)?.chatReportID, transactionID: EXPENSE_ID, reportActionID: '7700000001'};
    await phone.during(() => priya.send('RequestMoney', {...place, ...GEAR}));
    await phone.waitUntil('the expense', () => !!getTransaction(EXPENSE_ID));
    await phone.during(async () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(REPORT_ID)));

    const typeInto = async (field: string, text: string) => {
        await phone.type(field, text);
        await press('Save');
    };
    const edits: Array<[row: string, command: string, label: string, before: string, after: string, enter: () => Promise<void>]> = [
        ['amount', 'AmountAndCurrency', 'Amount • Cash', '$65.00', '$70.00', () => typeInto('Amount', '70')],
        ['description', 'Description', 'Description', 'Monitors', 'Cables', () => typeInto("What's it for?", 'Cables')],
        ['merchant', 'Merchant', 'Merchant', 'Echo Sound', 'Echo Rental', () => typeInto('Merchant', 'Echo Rental')],
        ['date', 'Date', 'Date', 'Mar 1, 2024', 'Mar 5, 2024', () => press('5', 'Save')],
        ['category', 'Category', 'Category', 'Production', 'Equipment', () => press('Equipment')],
        ['taxRate', 'TaxRate', 'Tax', 'Sales tax', 'Reduced', () => press('Reduced (5%)')],
        ['taxAmount', 'TaxAmount', 'Tax amount', '$4.81', '$0.25', () => typeInto('Tax amount', '0.25')],
        ['attendees', 'Attendees', 'Attendees', 'Priya Raman', 'Leo Marchetti', () => press('Leo Marchetti', 'Save')],
    ];
    await seeIn('amount', '$65.00');
    for (const [, command] of edits) {
        await phone.during(() => control(priya.url, {do: 'refuse', command: `UpdateMoneyRequest${command}`, times: 1}));
    }
    // No answer can come from the server now, so the new values seen below can only be the phone's
    // own change made ahead of it.
    await phone.setConnected(false);
    for (const [row, , label, , after, enter] of edits) {
        await press(label);
        await enter();
        await seeIn(row, after);
    }
    await phone.setConnected(true);
    for (const [row, , , before] of edits) {
        await seeIn(row, 'Unexpected error editing this expense');
        await seeIn(row, before);
    }
});
