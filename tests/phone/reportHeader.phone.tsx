/*
 * Plays out three payments on one phone, where one demo user is signed in while two others send
 * requests straight to the server. A helper creates an expense in a chosen chat and gives back the
 * ID of its report, which the later steps open, pay and watch. After a payment the test waits for
 * the status in the phone's own records before it goes on. The third report goes forward through
 * submission and two approvals to payment, and then back again step by step.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const FESTIVAL_ID = 'F0E1D2C3B4A59687';

let lastID = 7_500_000_000;
/**
 * Counting up before the number is used makes '7500000001' the first ID, and no two calls share
 * one.
 */
const createID = () => String(++lastID);

const press = (...names: string[]) => phone.pressInTurn(...names);

test('debts and reports are paid in every way, and payment and approval are taken back', async () => {
    const [priya, tomas, maya] = [
        await signInElsewhere('priya@example.com'),
        await signInElsewhere('tomas@example.com'),
        await signInElsewhere('maya@example.com'),
    ];
    await signIn('maya@example.com');

    // Amounts are in cents, so 1800 shows as $18.00. The chat is awaited first because the request
    // needs its ID, and the new report ID makes the expense start a report of its own.
    const spend = async (merchant: string, amount: number, isPlace: (chat: Report) => boolean) => {
        const findChat = () => Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).find(isPlace);
        await phone.waitUntil('the chat', () => !!findChat());
        const iouReportID = createID();
        const ids = {iouReportID, chatReportID: findChat()?.reportID, transactionID: createID(), reportActionID: createID()};
        await phone.during(() => priya.send('RequestMoney', {...ids, merchant, amount, currency: 'USD', created: '2024-03-01'}));
        return iouReportID;
    };
    const open = async (reportID: string) => {
        await phone.waitUntil('the report', () => !!getReport(reportID));
        await phone.during(async () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID)));
        await phone.see('ReportMoreMenu');
    };
    const reach = (reportID: string, statusNum: number) => phone.waitUntil(`status ${statusNum}`, () => getReport(reportID)?.statusNum === statusNum);
    // A thread has a parent, and a group has more participants, so just the plain chat between the
    // two is left.
    const isWithPriya = ({type, chatType, parentReportID, participants}: Report) =>
        type === CONST.REPORT.TYPE.CHAT && !chatType && !parentReportID && !!participants?.[priya.accountID] && Object.keys(participants).length === 2;
    const {APPROVED, REIMBURSED, SUBMITTED} = CONST.REPORT.STATUS_NUM;

    const debt = await spend('Tickets', 1800, isWithPriya);
    await open(debt);
    await press('Pay $18.00');
    await reach(debt, REIMBURSED);
    await phone.see('Maya Lindqvist paid $18.00');

    const moved = await spend('Posters', 2700, isWithPriya);
    await open(moved);
    // Paying through the workspace moves the report there, which the policyID shows afterwards.
    await press('Other ways to pay', 'Pay $27.00 via Tidewater Festival', 'Pay $27.00');
    await reach(moved, REIMBURSED);
    expect(getReport(moved)?.policyID).toBe(FESTIVAL_ID);

    const report = await spend(
        'Lights',
        6500,
        ({policyID, chatType, ownerAccountID}) =>
            policyID === FESTIVAL_ID && chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === priya.accountID,
    );
    await phone.during(() => priya.send('SubmitReport', {reportID: report, reportActionID: createID()}));
    for (const approver of [tomas, maya]) {
        await phone.during(() => approver.send('ApproveMoneyRequest', {reportID: report, approvedReportActionID: createID()}));
    }
    await open(report);
    await press('Other ways to pay', 'Mark $65.00 as paid');
    await reach(report, REIMBURSED);
    // The name comes twice because the menu entry is followed by a button of the same name that
    // confirms it.
    await press('ReportMoreMenu', 'Cancel payment', 'Cancel payment');
    await reach(report, APPROVED);
    await press('ReportMoreMenu', 'Unapprove');
    await reach(report, SUBMITTED);
    await phone.see('Approve');
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
});
