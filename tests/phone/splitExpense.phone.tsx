/*
 * Splits an expense on the phone while a second client of the same user creates it and later
 * changes its amount. The report and the expense are awaited in the phone's records before they
 * are used, because they arrive from the server.
 */
import {initSplitExpense} from '@/libs/actions/IOU';
import {getChildTransactions} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const PRIYA = 'priya@example.com';
const STUDIO_ID = 'A1B2C3D4E5F60718';
const REPORT_ID = '7500000001';
const EXPENSE_ID = '7600000001';

test('an expense is split by typed amounts, and too much is named, also when it has just come to another amount', async () => {
    const priya = await signInElsewhere(PRIYA);
    const ids = {reportID: REPORT_ID, reportActionID: '7500000002', reportPreviewReportActionID: '7500000003'};
    await phone.during(() => priya.send('CreateAppReport', {reportName: 'Lisbon', policyID: STUDIO_ID, ...ids}));
    await signIn(PRIYA);
    await phone.waitUntil('the report', () => !!getReport(REPORT_ID));
    const place = {iouReportID: REPORT_ID, chatReportID: getReport(REPORT_ID)?.chatReportID, transactionID: EXPENSE_ID, reportActionID: '7700000001'};
    await phone.during(() => priya.send('RequestMoney', {...place, merchant: 'Hotel', amount: 10000, currency: 'USD', created: '2024-03-01'}));
    await phone.waitUntil('the expense', () => !!getTransaction(EXPENSE_ID));

    await phone.during(async () => initSplitExpense(getTransaction(EXPENSE_ID)));
    await phone.type('Amount of split 1', '70');
    // The split starts with two halves of $50.00, so 70 + 50 is $20.00 above 100.
    await phone.see('Total amount is $20.00 greater than the original expense.');
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
    await phone.during(() => priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID: EXPENSE_ID, amount: 11000, currency: 'USD'}));
    // With the expense now at $110.00, the same 70 + 50 is $10.00 above.
    await phone.see('Total amount is $10.00 greater than the original expense.');
    await phone.type('Amount of split 2', '40');
    await phone.press('Save');
    // The parts 70 + 40 make up the new 110, and are stored as negative cents. Without a comparer,
    // sort goes by text, which puts -4000 before -7000.
    expect(
        getChildTransactions(EXPENSE_ID)
            .map(({amount}) => amount)
            .sort(),
    ).toEqual([-4000, -7000]);
});
