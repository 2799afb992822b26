/*
 * Works on report pages on the phone: selecting and deleting expenses, handing the report to other
 * apps, and keeping totals right in a workspace with several currencies. The first two tests share
 * state, as the second exports the report that the first has left open, with one expense fewer.
 * The third builds its own workspace and report. Requests come from a second client of the same
 * user or from the phone itself, and the phone is watched until its screen shows the result.
 */
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import {handedOver} from './nativeFiles';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const PRIYA = 'priya@example.com';
const STUDIO_ID = 'A1B2C3D4E5F60718';
const REPORT_ID = '7500000001';
/** For half a second, a button that has come to stand for something else takes no press. */
const AFTER_PRESS_MS = 600;

test("a long press ticks a report's expense, the back button ends that, and the menu deletes", async () => {
    const priya = await signInElsewhere(PRIYA);
    const ids = {reportID: REPORT_ID, reportActionID: '7500000002', reportPreviewReportActionID: '7500000003'};
    await phone.during(() => priya.send('CreateAppReport', {reportName: 'Lisbon', policyID: STUDIO_ID, ...ids}));
    await signIn(PRIYA);
    await phone.during(async () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(REPORT_ID)));
    await phone.see('No expenses yet');

    // The chat's ID is read once the page shows the report, as the server and not the test has
    // chosen it.
    const place = {iouReportID: REPORT_ID, chatReportID: getReport(REPORT_ID)?.chatReportID};
    for (const [index, merchant] of ['Hotel', 'Tram', 'Kiosk'].entries()) {
        const expense = {
            transactionID: `760000000${index}`,
            reportActionID: `770000000${index}`,
            merchant,
            amount: 1000,
            currency: 'USD',
            created: '2024-03-01',
        };
        await phone.during(() => priya.send('RequestMoney', {...place, ...expense}));
    }
    await phone.see('$30.00');

    await phone.longPress('Kiosk');
    await phone.press('Tram');
    await phone.see('2 selected');
    expect(phone.findBadStyles()).toEqual([]);
    expect(phone.findViewsInTexts()).toEqual([]);
    // The back button must end the selection and stay on the page, since the next long press looks
    // for the same expense.
    await phone.pressBack();
    await phone.seeNo('2 selected');

    await phone.longPress('Kiosk');
    await phone.press('1 selected');
    await phone.press('Delete');
    await phone.see('Delete expense');
    // The first Delete is the menu entry. This one confirms, and comes after the dialog's title
    // has been seen so that it can't hit the entry again.
    await phone.press('Delete');
    await phone.see('$20.00');
    await phone.seeNo('Kiosk');
});

test('the report goes to another app as a table and as a PDF, but not without a connection', async () => {
    // Presses its way to the share sheet, then takes the file off handedOver. An emptied list lets
    // the next call wait for a new file, and lets the check at the end prove that the offline
    // attempt handed over nothing.
    const take = async (...names: string[]) => {
        for (const name of names) {
            await phone.press(name);
        }
        await phone.waitUntil('the share sheet', () => handedOver.length > 0);
        const file = handedOver.pop();
        return `${file?.name}: ${file?.textSync()}`;
    };
    expect(await take('More', 'Export', 'Basic export')).toMatch(/^Ledgerra\.csv: .*"Tram",10\.00,"USD"/s);
    expect(await take('More', 'Download as PDF', 'Download')).toMatch(/^Lisbon\.pdf: %PDF/);

    await phone.setConnected(false);
    for (const name of ['More', 'Export', 'Basic export']) {
        await phone.press(name);
    }
    await phone.waitUntil('the refusal', () => phone.readScreen().includes("You can't export right now"));
    expect(handedOver).toEqual([]);
    await phone.setConnected(true);
});

test('in yen, with an unknown rate, a refund and an expense on hold, all screens have the right totals until a part is paid', async () => {
    const priya = await signInElsewhere(PRIYA);
    const [policyID, reportID] = ['ED00000000000001', '7800000001'];
    const send = (...request: Parameters<typeof priya.send>) => phone.during(() => priya.send(...request));
    const press = async (...names: string[]) => {
        for (const name of names) {
            await phone.press(name);
            await phone.wait(AFTER_PRESS_MS);
        }
    };
    const open = (id = '') => phone.during(async () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(id)));
    /** Pages beneath the one in sight may show the same, and come first. A list draws its rows in any order. */
    const see = (testID: string, ...texts: string[]) =>
        phone.waitUntil(`${testID}: ${texts.join()}`, () => {
            // Reads as many of the last parts as there are texts. With two totals the last two
            // cards count, in either order, and cards of a page beneath are left out.
            const shown = phone.read(testID).slice(-texts.length);
            return texts.every((text) => shown.some((part) => part.includes(text)));
        });
    const seeCards = (...totals: string[]) => see('MoneyRequestReportPreview', ...totals.map((total) => `Total${total}`));

    await send('CreateWorkspace', {policyID, policyName: 'Edo Tours', currency: 'JPY'});
    await send('CreateAppReport', {reportName: 'Kyoto', policyID, reportID, reportActionID: '7800000002', reportPreviewReportActionID: '7800000003'});
    await open(reportID);
    await phone.see('No expenses yet');
    const chatReportID = getReport(reportID)?.chatReportID;

    // Offline the phone has no rate for the euro, so the card can give no total until the server
    // has converted it to ¥3,488.
    await phone.setConnected(false);
    await press('Add to this chat', 'Create expense', 'Select a symbol or currency, ¥');
    await phone.type('Search', 'EUR');
    await press('EUR - €', '2', '0', 'Next', 'Merchant');
    await phone.type('Merchant', 'Cafe Paris');
    await press('Save', 'Create €20.00 expense');
    await open(chatReportID);
    await seeCards('Pending...');
    await phone.setConnected(true);
    await seeCards('¥3,488');

    // Amounts are in hundredths also for yen: 12,000 − 500 + 300 + 1,500 for the ten dollars is
    // ¥13,300, and with the ¥3,488 from above ¥16,788.
    const expenses = [
        {transactionID: '7810000001', merchant: 'Hotel Edo', amount: 1_200_000},
        {transactionID: '7810000002', merchant: 'Refund', amount: -50_000},
        {transactionID: '7810000003', merchant: 'Tea', amount: 30_000},
        {transactionID: '7810000004', merchant: 'Cab', amount: 1000, currency: 'USD', reimbursable: false},
    ];
    for (const [index, expense] of expenses.entries()) {
        const place = {iouReportID: reportID, chatReportID, reportActionID: `782000000${index}`, created: '2024-03-01', category: 'Travel'};
        // The expense is spread last, so the cab's USD replaces the JPY set before it.
        await send('RequestMoney', {currency: 'JPY', ...place, ...expense});
    }
    const hold = {reportActionID: '7830000001', commentReportActionID: '7830000002', transactionThreadReportID: '7830000003'};
    await send('HoldMoneyRequest', {transactionID: '7810000003', comment: 'Why?', ...hold});
    await seeCards('¥16,788');

    await open(reportID);
    await see('ReportGroupHeader', 'Travel¥13,300', 'Uncategorized¥3,488');
    await see('ReportExpenseRow', 'Cab, $10.00, Mar 1, 2024, Travel, Non-reimbursable', 'Cafe Paris, €20.00, ');
    // The cab is the one part not reimbursed: 16,788 − 1,500 = 15,288.
    await see('ReportTotal', 'Total¥16,788Reimbursable¥15,288Non-reimbursable¥1,500');
    await press('Submit', 'Approve');
    await phone.see('Approve ¥16,788');
    // The tea on hold stays out: 16,788 − 300 = 16,488. It lands on a report of its own, which is
    // why the chat then has two cards.
    await press('Approve only ¥16,488');
    await see('ReportTotal', 'Total¥16,488Reimbursable¥14,988Non-reimbursable¥1,500');
    await open(chatReportID);
    await seeCards('¥300', '¥16,488');
    // Payment covers the reimbursable part, 16,488 − 1,500 = 14,988, yet the card keeps its full
    // total.
    await press('Mark ¥14,988 as paid');
    await see('MoneyRequestReportPreview', 'To be paid by Edo Tours', 'Edo Tours paid');
    await seeCards('¥300', '¥16,488');
});
