/*
 * Fills the bakery workspace with settings, expense reports, a chat room, a task, invoices, a
 * trip, a domain and delegates. The workspace and its two people come from addCoding, which has to
 * run before this. The area looks up both accounts, changes the settings, then hands the
 * accountant's records and the policy to one helper after another. Times are counted back from the
 * stage's present in minutes through ago, or in days through day, where a negative number lies
 * ahead.
 */
import {CONST} from '@/CONST';
import {REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import type {Policy} from '@/types';
import {bookSampleTrip} from '../../outside/travelSite';
import {addWaitingPayment} from '../../records/banks/transfers';
import {buildComment, createID} from '../../records/builders';
import {addTask} from '../../records/chats/tasks';
import type {Records} from '../../records/Records';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {listTripTransactions} from '../../records/reports/trips';
import {createDomain, verifyDomain} from '../../records/workspaces/domains';
import {buildRoom} from '../../records/workspaces/workspace';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {addDemoReport} from '../expenses';
import {addPastChat, addPastReport, nameMonth, timesOfMonth} from '../pastReports';
import {DAY_MINUTES, type DemoArea, type Stage} from '../stage';
import {ACCOUNTANT, BAKER, BAKERY_ID} from './coding';
import {buildField} from './fieldWork';

const {ACTIONS, CHAT_TYPE, INVOICE_RECEIVER_TYPE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

const DOMAIN = 'morningbakery.example';

/**
 * customRules holds HTML, so a plain < or & in it would have to be escaped. The website is built
 * from the same constant as the domain that addBakery verifies, which keeps the two equal.
 */
const SETTINGS: Partial<Policy> = {
    description: 'Bread from five in the morning. Weddings by arrangement.',
    address: {addressStreet: '7 Mill Road\n', city: 'Portland', state: 'ME', zipCode: '04103', country: CONST.COUNTRY.US},
    areReportFieldsEnabled: true,
    areInvoicesEnabled: true,
    invoice: {companyName: 'Morning Bakery', companyWebsite: `https://${DOMAIN}`},
    isTravelEnabled: true,
    travelSettings: {hasAcceptedTerms: true, spotnanaCompanyID: `company-${BAKERY_ID}`},
    maxExpenseAge: 90,
    maxExpenseAmountNoReceipt: 7500,
    prohibitedExpenses: {alcohol: true, gambling: true},
    customRules: 'Fuel is for the <strong>van</strong> only.',
};

/** One report waits for the accountant, one is still to be paid, and one has been. */
function addReports({services: {files, store}, records, ago, day}: Stage, bakerID: number, managerID: number): void {
    // The baker's reports hang from his expense chat in the bakery. Without that chat no report is
    // added, and nothing is thrown.
    const chat = findExpenseChat(store, BAKERY_ID, bakerID);
    if (!chat) {
        return;
    }
    const own = records.as(bakerID);
    const shared = {files, chat, ownerAccountID: bakerID, managerID};
    // Makes the step for a submission so many days ago: submit(23) is dated ago(23 * DAY_MINUTES).
    // The baker is the one who acts.
    const submit = (days: number) => ({
        by: bakerID,
        at: ago(days * DAY_MINUTES),
        actionName: ACTIONS.TYPE.SUBMITTED,
        stateNum: STATE_NUM.SUBMITTED,
        statusNum: STATUS_NUM.SUBMITTED,
    });
    // Approval and payment share this part. Both leave the state at APPROVED, and the status tells
    // them apart: APPROVED after the one, REIMBURSED after the other.
    const decide = {by: managerID, stateNum: STATE_NUM.APPROVED};
    const approve = (days: number) => ({...decide, at: ago(days * DAY_MINUTES), actionName: ACTIONS.TYPE.APPROVED, statusNum: STATUS_NUM.APPROVED});
    // The days run down from purchase to payment: bought 25 days ago, created 24, submitted 23,
    // approved 22 and marked as reimbursed 21. Keep that order when changing a number, or a step
    // would be dated before the one it follows.
    addDemoReport(own, {
        ...shared,
        created: ago(24 * DAY_MINUTES),
        expenses: [{merchant: 'Oven & Stone', amount: 21_500, category: 'Maintenance', day: day(25), tag: 'Shop', comment: 'New door for the small oven'}],
        steps: [submit(23), approve(22), {...decide, at: ago(21 * DAY_MINUTES), actionName: ACTIONS.TYPE.MARKED_REIMBURSED, statusNum: STATUS_NUM.REIMBURSED}],
    });
    // The steps end with the approval, which leaves this report to be paid.
    addDemoReport(own, {
        ...shared,
        created: ago(13 * DAY_MINUTES),
        expenses: [{merchant: 'Ribbon & Box', amount: 6350, category: 'Materials', day: day(14), tag: 'Weddings', comment: 'Boxes for forty slices'}],
        steps: [submit(13), approve(11)],
    });
    // With a submission and no approval, this one waits for managerID, the accountant. Its total
    // is 16,800 + 5,240 = 22,040.
    addDemoReport(own, {
        ...shared,
        created: ago(6 * DAY_MINUTES),
        expenses: [
            {merchant: 'Sugar & Silk', amount: 16_800, category: 'Equipment', day: day(7), tag: 'Weddings', comment: 'Stands for a cake of four tiers'},
            {merchant: 'Pier Fuel', amount: 5240, category: 'Car', day: day(6), tag: 'Market stall'},
        ],
        steps: [submit(5)],
    });
}

/** What the two write to each other, with something for the accountant to do. */
function addRoom(own: Records, policy: Policy, bakerID: number, ago: Stage['ago']): void {
    const {accountID} = own;
    const description = 'Who is at the stall, and what it needs.';
    const room = buildRoom(policy, '#market-stall', [accountID, bakerID], ago(12 * DAY_MINUTES), {description});
    // The second message is twelve minutes later than the first, since a smaller number given to
    // ago is a later time. Both come after the room's own start twelve days ago.
    own.createReport(room, [
        buildComment(ago(5 * DAY_MINUTES), bakerID, 'Sold out by ten! We could take twice as many rolls.'),
        buildComment(ago(5 * DAY_MINUTES - 12), accountID, 'Lovely! Then let us ask for the larger place 🥐'),
    ]);
    // The baker owns the task and the accountant is to do it, although it is written through her
    // records.
    addTask(own, ago(2 * DAY_MINUTES), room, {
        reportID: createID(),
        reportName: 'Renew the licence for the stall',
        description: 'It ends with the month.',
        ownerAccountID: bakerID,
        managerID: accountID,
    });
}

/** The school has paid by bank, and the bakery has said of no account that it takes the money. */
function addInvoices({records, services: {accounts, clock, store}}: Stage, policy: Policy, ownerID: number): void {
    const {accountID} = accounts.ensure('office@northschool.example');
    store.setDetails(accountID, {displayName: 'North School'});
    const invoiceReceiver = {type: INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID};
    // The chat starts on the first day of the month two months back, the month of the older
    // invoice, so it is there before either invoice. An invoice from further back would need an
    // earlier start.
    const chat = addPastChat(store, policy, [ownerID, accountID], timesOfMonth(clock.now(), 2)(1), {chatType: CHAT_TYPE.INVOICE, invoiceReceiver});
    // The const assertion keeps 'paid' and 'outstanding' as literal types, so that state is more
    // than a plain string to the compiler.
    for (const [monthsAgo, state, amount] of [
        [2, 'paid', 96_000],
        [1, 'outstanding', 88_000],
    ] as const) {
        const on = timesOfMonth(clock.now(), monthsAgo);
        const expenses = [{merchant: 'Bread for the canteen', amount, created: on(20)}];
        // Here the school is the manager, as the one who receives the invoice. For the outstanding
        // invoice the condition gives false, and spreading false adds no fields.
        const {reportID} = addPastReport(store, {
            chat,
            managerID: accountID,
            state,
            on,
            expenses,
            isPaidByBank: true,
            fields: {type: TYPE.INVOICE, reportName: `Invoice ${nameMonth(on(1))}`, ...(state === 'paid' && REPORT_STATE.PAID_IN_APP)},
        });
        if (state === 'paid') {
            // The money goes from the school to the bakery's owner and waits, as the bakery has
            // named no account for it. No month has a day 35, so this number points past the month
            // of the invoice.
            addWaitingPayment(records, {reportID, payerID: accountID, payeeID: ownerID, amount, currency: CONST.CURRENCY.USD}, on(35));
        }
    }
}

/** To a fair, there and back by train. */
function addTrip(own: Records, policy: Policy, {ago, day}: Stage): void {
    const traveler = {accountID: own.accountID, email: ACCOUNTANT, given: 'Nora', family: 'Brandt'};
    // The trip starts sixteen days from now and was booked a day ago.
    const room = bookSampleTrip(own, policy, {key: 'boston', startDay: day(-16), travelers: [traveler]}, ago(DAY_MINUTES));
    // addCoding makes tags required in the bakery, so the expenses of the trip are given one here.
    for (const transactionID of listTripTransactions(own, room?.reportID ?? '')) {
        own.mergeExpense(transactionID, {tag: 'Shop'});
        // The report is refreshed after its expense has changed, so the refresh comes last for
        // each transaction.
        refreshExpenseReport(own, own.store.getTransaction(transactionID)?.reportID ?? '', ago(DAY_MINUTES));
    }
}

/** The accountant's bakery at work: reports and a task for her, invoices, a trip and a domain. She and the baker act for each other. */
export const addBakery: DemoArea = (stage) => {
    const {database} = stage.services;
    const accountID = stage.records.accountIDOf(ACCOUNTANT);
    const bakerID = stage.records.accountIDOf(BAKER);
    const own = stage.records.as(accountID);
    const policy = own.policy(BAKERY_ID);
    // A date field whose default is the present day. The settings below store it under its own
    // fieldID, so key and field must stay in step.
    const field = buildField('Delivery', CONST.REPORT_FIELD_TYPES.DATE, 2, {defaultValue: stage.day(0)});
    changeWorkspace(own, BAKERY_ID, {...SETTINGS, fieldList: {[field.fieldID]: field}}, stage.ago(0));

    addReports(stage, bakerID, accountID);
    addRoom(own, policy, bakerID, stage.ago);
    addInvoices(stage, policy, accountID);
    addTrip(own, policy, stage);
    verifyDomain(own, createDomain(own, DOMAIN));
    // Delegation has a direction, so acting for each other takes two rows. The baker lets the
    // accountant do everything, while she gives him the role of submitter.
    for (const [ownerID, delegateID, role] of [
        [bakerID, accountID, CONST.DELEGATE_ROLE.ALL],
        [accountID, bakerID, CONST.DELEGATE_ROLE.SUBMITTER],
    ] as const) {
        // This goes straight into the table, past the records that the rest of the area uses.
        database.run('INSERT INTO delegates (ownerID, delegateID, role) VALUES (?, ?, ?)', ownerID, delegateID, role);
    }
};
