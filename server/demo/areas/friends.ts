/*
 * Seeds a chat between two friends with what they owe each other, and one person's purchases that
 * belong to no report. The chat is created first, because each debt is attached to it by its ID. A
 * debt becomes an expense report with one expense and, if it is paid, a payment by the other
 * friend. The read marks come last, since they are set on reports that must exist by then.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {buildChat, buildComment, createID} from '../../records/builders';
import {updateLastMessage} from '../../records/chats/chats';
import {addExpense, buildPayment, createExpenseReport, moveExpenseReport, REIMBURSED} from '../../records/reports/expenseReports';
import {saveDemoReceipt} from '../files';
import {DAY_MINUTES, type DemoArea, type Stage} from '../stage';
import {addUnreported} from '../year';

const {USD} = CONST.CURRENCY;

/**
 * The payee laid out the money and owns the report; the payer is its manager and settles it. The
 * amount is only the payer's share. A paid debt needs daysAgo of at least 1, because its payment
 * is dated one day later and would otherwise lie in the future.
 */
type Debt = {payeeID: number; payerID: number; merchant: string; amount: number; comment: string; daysAgo: number; isPaid?: boolean};

/** What one friend has laid out for another. */
function addDebt({records, services: {files, store}, ago, day}: Stage, chatID: string, {payeeID, payerID, isPaid, ...spent}: Debt): void {
    const {amount, comment, daysAgo, merchant} = spent;
    const own = records.as(payeeID);
    const created = ago(daysAgo * DAY_MINUTES);
    // The report is looked up anew before each step, so that a step starts from what the one
    // before has stored. If the store has none, an object with just the ID takes its place.
    const read = (reportID: string) => store.getReport(reportID) ?? {reportID};
    const {reportID} = createExpenseReport(own, {chat: read(chatID), ownerAccountID: payeeID, managerID: payerID, currency: USD, created});
    // The receipt shows the price for both friends, twice the share that is owed: a debt of 1800
    // for the ferry has a receipt over 3600.
    const receipt = saveDemoReceipt(files, {merchant, amount: amount * 2, category: 'for two', day: day(daysAgo)}, payeeID);
    const transaction = {transactionID: createID(), amount, currency: USD, merchant, created: day(daysAgo), comment: {comment}, receipt};
    addExpense(own, read(reportID), payeeID, {created, transaction: {...transaction, category: '', tag: '', reimbursable: true, billable: false}});
    if (isPaid) {
        // A debt from 23 days ago is paid 22 days ago, and the payment is recorded as an act of
        // the payer, not of the payee who made the report.
        const payment = {accountID: payerID, now: ago((daysAgo - 1) * DAY_MINUTES)};
        const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
        moveExpenseReport(
            records.as(payerID),
            read(reportID),
            {managerID: payerID, ...REIMBURSED},
            buildPayment(payment, read(reportID), ELSEWHERE, createID()),
        );
    }
}

/** Leo has no workspace. He keeps track of what he spends, and shares the cost of days out with a friend, who owes him something. */
export const addFriends: DemoArea = (stage) => {
    const {services, records, people, ago, day} = stage;
    const {accounts, files, store} = services;
    const leoID = people.leo.accountID;
    const {accountID: chiaraID} = accounts.ensure('chiara@example.com');
    store.setDetails(chiaraID, {displayName: 'Chiara Neri', firstName: 'Chiara', lastName: 'Neri'});

    // The chat is a day older than the first debt in it, which is from 23 days ago.
    const chat = buildChat(ago(24 * DAY_MINUTES), [leoID, chiaraID]);
    const {reportID} = chat;
    records.createReport(chat);
    addDebt(stage, reportID, {payeeID: chiaraID, payerID: leoID, merchant: 'Cinema Aurora', amount: 1250, comment: 'Your ticket', daysAgo: 23, isPaid: true});
    addDebt(stage, reportID, {payeeID: leoID, payerID: chiaraID, merchant: 'Island Ferry', amount: 1800, comment: 'Your half of the ferry', daysAgo: 3});
    // Taking 4 from the minutes puts the message four minutes after the ferry expense, so it reads
    // as an answer to it.
    records.addAction(reportID, buildComment(ago(3 * DAY_MINUTES - 4), chiaraID, 'What a day on the island! You get my half of the ferry on Friday.'));
    updateLastMessage(records, reportID);

    const purchases = [
        {merchant: 'Pedal & Chain', amount: 6400, days: 34, comment: 'New chain and brakes for the bicycle'},
        {merchant: 'Valley Rail', amount: 3820, days: 19, comment: 'To the mountains and back'},
        {merchant: 'The Paper Garden', amount: 2350, days: 8, comment: 'Two books for Nina'},
        {merchant: 'Harbour Bakery', amount: 940, days: 2, comment: 'Breakfast'},
    ];
    addUnreported(
        services,
        leoID,
        purchases.map(({merchant, amount, days, comment}) => ({
            merchant,
            amount,
            created: ago(days * DAY_MINUTES),
            comment: {comment},
            receipt: saveDemoReceipt(files, {merchant, amount, category: 'Sundries', day: day(days)}, leoID),
        })),
    );
    updateLastMessage(records, store.findSelfChat(leoID) ?? '');
    // The flatMap filters and maps in one go: a report of this chat gives its ID, any other an
    // empty array that disappears.
    const seenIDs = store.listReportsFor(leoID).flatMap((seen) => (seen.chatReportID === reportID ? seen.reportID : []));
    for (const seenID of [reportID, store.findSelfChat(leoID) ?? '', ...seenIDs]) {
        // The newest entries made here are two days old, so a read time of one day ago covers them
        // all.
        records.mergeOwn(memberKey(KORUNDKEYS.COLLECTION.REPORT, seenID), {lastReadTime: ago(DAY_MINUTES)}, leoID);
    }
};
