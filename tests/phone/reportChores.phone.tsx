/*
 * Takes one report through its chores on the phone: duplicates, merging, adding an expense,
 * changing the workspace and the approver. The reports and expenses are made by a second client of
 * the same person, whose requests must succeed, and the phone then does the rest by pressing. It
 * is one long test, in which each part starts from what the part before has left, with
 * `expectExpenses` as the check in between and `checkLook` for the pages on the way.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {TestClient} from '../../server/testing/TestClient';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const MAYA = 'maya@example.com';
const STUDIO_ID = 'A1B2C3D4E5F60718';
const [LISBON, PORTO] = ['7500000001', '7500000002'];

/**
 * Starts above the IDs of both reports, so no created ID can meet them.
 */
let lastID = 7_600_000_000;
const createID = () => String(++lastID);

const sendAs = async (client: TestClient, ...request: Parameters<TestClient['send']>) =>
    expect(await phone.during(() => client.send(...request))).toMatchObject({jsonCode: CONST.JSON_CODE.SUCCESS});

const press = (...names: string[]) => phone.pressInTurn(...names);

/** Once the server has answered, the report holds these, and nothing was refused. */
async function expectExpenses(reportID: string, expected: Array<[merchant: string, amount: number]>): Promise<void> {
    // A request that is under way is kept apart from those that wait, so both places must be
    // empty.
    await phone.waitUntil('the answer', () => !Korund.get(KORUNDKEYS.PERSISTED_REQUESTS)?.length && !Korund.get(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS));
    const expenses = getReportTransactions(reportID);
    // A changed value goes before the original, and an empty or zero one falls back to it. Stored
    // amounts are negative, so -2400 is compared as 2400. The order of the expenses counts too.
    expect(expenses.map(({merchant, modifiedMerchant, amount, modifiedAmount}) => [modifiedMerchant || merchant, -Number(modifiedAmount || amount)])).toEqual(
        expected,
    );
    // The total is negative like the amounts. Subtracting from 0 gives a plain 0 for an empty
    // report, where a minus sign would give -0, which `toBe` tells from 0.
    expect(getReport(reportID)?.total ?? 0).toBe(0 - expected.reduce((sum, [, amount]) => sum + amount, 0));
    expect(phone.readScreen()).not.toMatch(/error/i);
}

async function checkLook(testID: string): Promise<void> {
    await phone.see(testID);
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
}

test('duplicates become one, which is merged with another; an unreported one joins; the report moves and gets another approver', async () => {
    const maya = await signInElsewhere(MAYA);
    const common = {currency: 'USD', created: '2024-03-01', category: 'Travel'};
    for (const [reportID, reportName] of [
        [LISBON, 'Lisbon'],
        [PORTO, 'Porto'],
    ]) {
        // Done before the phone signs in, so the reports are there when it opens one.
        await sendAs(maya, 'CreateAppReport', {reportID, reportName, policyID: STUDIO_ID, reportActionID: createID(), reportPreviewReportActionID: createID()});
    }
    await signIn(MAYA);
    await phone.during(async () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(LISBON)));
    await phone.see('No expenses yet');
    // The chat of the report is known to the phone once the report is open. The requests below
    // need it.
    const chatReportID = getReport(LISBON)?.chatReportID;
    // The first two share amount, date, currency and category and differ in the merchant alone, so
    // they come up as duplicates. The third waits in the other report for the merge.
    for (const [iouReportID, merchant, amount] of [
        [LISBON, 'Harbour Taxi', 2400],
        [LISBON, 'Harbour Taxi Ltd', 2400],
        [PORTO, 'Pico Print', 1500],
    ] as const) {
        const ids = {transactionID: createID(), reportActionID: createID(), transactionThreadReportID: createID()};
        await sendAs(maya, 'RequestMoney', {...common, ...ids, chatReportID, iouReportID, merchant, amount});
    }
    // Names no report, which makes it the unreported expense that joins later.
    await sendAs(maya, 'TrackExpense', {...common, merchant: 'Kiosk', amount: 300, transactionID: createID(), reportActionID: createID()});

    await phone.see('Review duplicates');
    // A button that has just come lets a hurried press pass.
    await phone.wait(1000);
    await press('Review duplicates');
    await checkLook('TransactionDuplicateReview');
    await press('Keep this one');
    await checkLook('ReviewDuplicates-merchant');
    await press('Harbour Taxi Ltd');
    await checkLook('TransactionDuplicateConfirmationPage');
    await press('Confirm');
    await phone.see('MoneyRequestView');
    // The kept expense has taken the merchant picked from the other one, and just one of the two
    // is left.
    await expectExpenses(LISBON, [['Harbour Taxi Ltd', 2400]]);

    await press('ReportMoreMenu', 'Merge');
    await checkLook('MergeTransactionsListPage');
    await press('Pico Print', 'Continue');
    await checkLook('DetailsReviewPage');
    // Each press settles one difference: the amount comes from the print shop, the merchant and
    // the report from the taxi.
    await press('$15.00', 'Harbour Taxi Ltd', 'Lisbon', 'Continue');
    await checkLook('MergeConfirmationPage');
    await press('Merge expenses');
    await expectExpenses(LISBON, [['Harbour Taxi Ltd', 1500]]);
    // The merged expense has left its old report, whose total must be back at 0.
    await expectExpenses(PORTO, []);

    await press('ReportMoreMenu', 'Add expense', 'Add unreported expense');
    await checkLook('UnreportedExpensesSelectionPage');
    await press('Kiosk', 'Add to report');
    // 15.00 and 3.00. Seeing the sum first makes sure that the page has caught up before the store
    // is read.
    await phone.see('$18.00');
    await expectExpenses(LISBON, [
        ['Harbour Taxi Ltd', 1500],
        ['Kiosk', 300],
    ]);

    await press('ReportMoreMenu', 'Change workspace');
    await checkLook('ReportChangeWorkspacePage');
    await press('Tidewater Festival', 'Got it', 'Submit');
    await press('ReportMoreMenu', 'Change approver');
    await checkLook('ReportChangeApproverPage');
    await press('Add approver', 'Change approver');
    await checkLook('ReportAddApproverPage');
    await press('Priya Raman', 'Save');
    // Neither the move to the other workspace nor the new approver may change the expenses or the
    // total.
    await expectExpenses(LISBON, [
        ['Harbour Taxi Ltd', 1500],
        ['Kiosk', 300],
    ]);
    expect(getLoginByAccountID(getReport(LISBON)?.managerID ?? 0)).toBe('priya@example.com');
});
