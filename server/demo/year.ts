/**
 * A year of expenses for the search, so that each filter and each grouping finds something. They are those of a crew. Two of them still have cards of the
 * festival, the others have left. The admins find the expenses, and nobody's inbox or first answer grows by more than the one report that waits for Tomas.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Card, Policy, PolicyReportField, Report} from '@/types';
import {buildAttachmentHTML} from '../files/attachmentHTML';
import {buildComment, createID} from '../records/builders';
import type {RecordStore} from '../records/RecordStore';
import type {Records} from '../records/Records';
import {buildTrackAction, createExpenseThread} from '../records/reports/expenseReports';
import {refreshExpenseReport} from '../records/reports/refreshExpenseReport';
import {listExpenses} from '../records/reports/reportPlaces';
import type {Services} from '../Services';
import {getWithdrawalKey, type Withdrawal} from '../search/withdrawals';
import {saveDemoReceipt} from './files';
import {addPastChat, addPastReport, buildPastExpense, nameMonth, type PastExpense, type PastReport, paidWith, timesOfMonth} from './pastReports';
import {FESTIVAL_PURCHASES, pickPurchases, STUDIO_PURCHASES} from './purchases';
import {writePages} from './writePages';

const {COLLECTION} = KORUNDKEYS;
const {CUSTOM_UNITS, RESERVATION_TYPE} = CONST;
const {CHAT_TYPE, INVOICE_RECEIVER_TYPE, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {SETTLEMENT_STATUS, WITHDRAWAL_TYPE} = CONST.SEARCH;

/**
 * The reports run from 11 months ago to the current month. The chats begin 12 months ago, before
 * the first report.
 */
const MONTHS = 12;
const FEED = CONST.COMPANY_CARD.FEED_BANK_NAME.VISA;
/**
 * The same number is the festival's `workspaceAccountID`, the cards' `fundID` and a part of two
 * record keys. They have to agree, or the cards are not found from the workspace.
 */
export const FESTIVAL_FUND_ID = 7001;
export const TOMAS_CARD_ID = 70_013;

/**
 * The short names serve twice, as the first part of each login and as the keys of `Crew`. A
 * display name needs exactly two words, because the split at the space keeps just the first two
 * parts.
 */
const CREW = {noor: 'Noor Haddad', jonas: 'Jonas Weber', elif: 'Elif Demir', ines: 'Inês Carvalho'};

type Crew = Record<keyof typeof CREW, number>;
type Places = {studio: Policy; festival: Policy; tomas: number};

function addCrew({accounts, store}: Services): Crew {
    const entries = Object.entries(CREW).map(([name, displayName]) => {
        const {accountID} = accounts.ensure(`${name}@crew.example.com`);
        const [firstName, lastName] = displayName.split(' ');
        store.setDetails(accountID, {displayName, firstName, lastName});
        return [name, accountID];
    });
    // One entry for each of the names.
    return Object.fromEntries(entries) as Crew;
}

/** Without the welcome that newcomers get: their chats have been there for a year. */
function addCardHolders(records: Records, {festival}: Places, {jonas, elif}: Crew): void {
    const logins = [jonas, elif].map((accountID) => records.store.accounts.get(accountID).login);
    // The list of employees is keyed by login, not by account ID, which is why the logins are
    // looked up first.
    const employeeList = Object.fromEntries(logins.map((email) => [email, {email, role: CONST.POLICY.ROLE.USER, submitsTo: festival.approver}]));
    records.merge(memberKey(COLLECTION.POLICY, festival.id), {employeeList});
}

/** One feed of company cards, which the festival's admins see. */
function addCards(records: Records, {festival, tomas}: Places, crew: Crew) {
    // The last four digits also end the masked name: '4417' gives `411111XXXXXX4417`.
    const build = (cardID: number, accountID: number, lastFourPAN: string): Card => ({
        cardID,
        accountID,
        lastFourPAN,
        bank: FEED,
        fundID: String(FESTIVAL_FUND_ID),
        cardName: `411111XXXXXX${lastFourPAN}`,
        state: CONST.LEDGERRA_CARD.STATE.OPEN,
    });
    const cards = {jonas: build(70_011, crew.jonas, '4417'), elif: build(70_012, crew.elif, '9023'), tomas: build(TOMAS_CARD_ID, tomas, '5561')};
    const settings = {companyCards: {[FEED]: {preferredPolicy: festival.id}}, companyCardNicknames: {[FEED]: 'Festival Visa'}};
    records.merge(memberKey(COLLECTION.POLICY, festival.id), {workspaceAccountID: FESTIVAL_FUND_ID, areCompanyCardsEnabled: true});
    // The workspace's list holds all three cards by their ID, while Tomas alone also gets his card
    // in his own list further down.
    const byID = Object.fromEntries(Object.values(cards).map((card) => [card.cardID, card]));
    records.merge(memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FESTIVAL_FUND_ID}_${FEED}`), byID);
    records.merge(memberKey(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, FESTIVAL_FUND_ID), {settings});
    records.mergeOwn(KORUNDKEYS.CARD_LIST, {[cards.tomas.cardID]: cards.tomas}, tomas);
    return cards;
}

/**
 * The rate is in cents, so 84 miles cost 84 * 70 = 5880, and the merchant reads "84.00 mi @ $0.70
 * / mi". The $0.70 is plain text and has to change together with the rate.
 */
function buildDistance(miles: number, created: string): PastExpense {
    const customUnit = {
        name: CUSTOM_UNITS.NAME_DISTANCE,
        quantity: miles,
        distanceUnit: CUSTOM_UNITS.DISTANCE_UNIT_MILES,
        customUnitRateID: 'F0E1D2C3B4A50011',
        rate: 70,
    };
    return {
        merchant: `${miles.toFixed(2)} mi @ $0.70 / mi`,
        amount: miles * 70,
        category: 'Production',
        created,
        comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit},
    };
}

/** What only some months have. */
function listRarities(monthsAgo: number, on: (day: number) => string): PastExpense[] {
    const flight = (startDay: string): PastExpense => ({
        merchant: 'Atlantic Air',
        amount: 61_200,
        category: 'Travel: Flights',
        tag: 'Europe:Lisbon',
        created: on(8),
        hasEReceipt: true,
        receipt: {reservationList: [{type: RESERVATION_TYPE.FLIGHT, reservationID: createID(), start: {date: startDay}}]},
    });
    // Two full days at 6800 make 13,600, the amount of the per diem expense below. The two numbers
    // are written separately and must be kept equal.
    const subRates = [{id: 'F0E1D2C3B4A500220', name: 'Full day', rate: 6800, quantity: 2}];
    const customUnit = {
        name: CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL,
        customUnitRateID: 'F0E1D2C3B4A50022',
        subRates,
        attributes: {dates: {start: on(11), end: on(13)}},
    };
    // Only the current month uses this date, for a flight that is still to come. It counts 75 days
    // from the first of the month, so 1 March gives 15 May, and even on the 31st the flight is 45
    // days ahead. Parsing a bare date and printing it as ISO both use UTC, so the server's time
    // zone cannot move the day.
    const inTwoMonths = new Date(Date.parse(on(1).slice(0, 10)) + 75 * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
    // The keys are months ago. The negative amount is money that came back, and the flight of
    // month 5 starts within that same month, so the search finds past and future trips.
    const byMonth: Record<number, PastExpense[]> = {
        0: [flight(inTwoMonths)],
        3: [
            buildDistance(84, on(17)),
            {merchant: 'Echo Sound Rental', amount: -5000, category: 'Production: Sound', created: on(24), comment: {comment: 'Deposit back'}},
        ],
        5: [
            flight(on(20).slice(0, 10)),
            {
                merchant: 'United States',
                amount: 13_600,
                category: 'Production',
                created: on(11),
                comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit},
            },
        ],
        8: [buildDistance(132, on(9))],
    };
    // Months without an entry add nothing to their report.
    return byMonth[monthsAgo] ?? [];
}

/**
 * Odd months get one client and even months the other, so a grouping by client has two groups to
 * show.
 */
function buildFields(monthsAgo: number, on: (day: number) => string): Record<string, PolicyReportField> {
    const {DATE, TEXT} = CONST.REPORT_FIELD_TYPES;
    return {
        client: {fieldID: 'client', name: 'Client', type: TEXT, target: TYPE.EXPENSE, value: monthsAgo % 2 ? 'Harbour Tea' : 'Juniper Hotel'},
        delivered: {fieldID: 'delivered', name: 'Delivered', type: DATE, target: TYPE.EXPENSE, value: on(25).slice(0, 10)},
    };
}

/** The studio no longer asks for them, but still knows them, so old reports are found by them. */
function addFormerFields(records: Records, studio: Policy, on: (day: number) => string): void {
    // In a report a field carries its `value`, but in the workspace the same content goes into
    // `defaultValue`. The destructuring takes `value` out, so that it does not stay in the
    // workspace's copy.
    const fields = Object.entries(buildFields(0, on)).map(([key, {value, ...field}]) => [key, {...field, defaultValue: value}]);
    records.merge(memberKey(COLLECTION.POLICY, studio.id), {fieldList: Object.fromEntries(fields)});
}

/** What left a workspace's account for a report that was paid. */
export function noteWithdrawal(
    store: RecordStore,
    {reportID}: Report,
    withdrawal: Pick<Withdrawal, 'accountNumber' | 'debitPosted' | 'entryID' | 'type'>,
): void {
    // The key comes from the report's ID, so a second note for the same report replaces the first.
    store.set(getWithdrawalKey(reportID), {...withdrawal, bankName: 'Harbour Bank', state: SETTLEMENT_STATUS.CLEARED});
}

/** The first expense gets a receipt, and a file in its thread. */
function addPapers({files, store}: Services, records: Records, report: Report): void {
    // Sorting by merchant makes the choice independent of the order in which the store lists the
    // expenses.
    const [expense] = listExpenses(store, report.reportID).toSorted((one, other) => one.merchant.localeCompare(other.merchant));
    // The action that tells of the expense is needed as the parent of the thread. Without an
    // expense or its action, nothing is added at all.
    const told = expense && store.findActionOfExpense(expense.transactionID);
    if (!expense || !told) {
        return;
    }
    const {ownerAccountID = 0} = report;
    // The sign is turned round for the receipt: a stored amount of -2500 is printed as 2500. An
    // empty category becomes "Sundries", which is why this uses `||` and not `??`.
    const purchase = {merchant: expense.merchant, amount: -expense.amount, category: expense.category || 'Sundries', day: expense.created};
    records.mergeExpense(expense.transactionID, {receipt: saveDemoReceipt(files, purchase, ownerAccountID)});
    // Both IDs are made up front, because the file is saved under the thread and the action before
    // that action exists, and the action's text in turn needs the saved file.
    const [threadID, reportActionID] = [createID(), createID()];
    // The inner call runs first, so the parent action already points at the thread when the thread
    // is created. Its count of 1 stands for the one comment added below, and has to follow if more
    // are added.
    createExpenseThread(records, report, records.mergeAction(told, {childReportID: threadID, childType: TYPE.CHAT, childVisibleActionCount: 1}), threadID);
    const upload = {name: 'Quote.pdf', type: 'application/pdf', content: writePages([[`A quote from ${expense.merchant}`, 'Valid for thirty days.']])};
    const html = buildAttachmentHTML(files.save(upload, ownerAccountID, {reportID: threadID, reportActionID}), upload);
    records.addAction(threadID, {
        ...buildComment(told.action.created, ownerAccountID, html, CONST.ATTACHMENT_MESSAGE_TEXT, reportActionID),
        isAttachmentOnly: true,
    });
}

function addInvoices({accounts, clock, store}: Services, {festival}: Places, senderID: number): void {
    const {accountID} = accounts.ensure('accounts@harbourhall.example.com');
    store.setDetails(accountID, {displayName: 'Harbour Hall'});
    const invoiceReceiver = {type: INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID};
    // The chat starts on the first day of the month of the older invoice, so it is there before
    // both of them.
    const chat = addPastChat(store, festival, [senderID, accountID], timesOfMonth(clock.now(), 4)(1), {chatType: CHAT_TYPE.INVOICE, invoiceReceiver});
    for (const [monthsAgo, state, amount] of [
        [4, 'paid', 120_000],
        [1, 'outstanding', 85_000],
    ] as const) {
        const on = timesOfMonth(clock.now(), monthsAgo);
        const expenses = [{merchant: 'Share of the stage hire', amount, created: on(20)}];
        addPastReport(store, {chat, managerID: accountID, state, on, expenses, fields: {type: TYPE.INVOICE, reportName: `Invoice ${nameMonth(on(1))}`}});
    }
}

/**
 * These expenses sit in no report that could tell whose they are, so the owner is noted
 * separately, and an action in the owner's chat with themselves shows each one.
 */
export function addUnreported({store}: Services, ownerID: number, expenses: PastExpense[]): void {
    for (const past of expenses) {
        const expense = buildPastExpense(past, UNREPORTED_REPORT_ID);
        store.setTransactionOwner(expense.transactionID, ownerID);
        store.set(memberKey(COLLECTION.TRANSACTION, expense.transactionID), expense);
        store.actions.set(store.findSelfChat(ownerID) ?? '', buildTrackAction(past.created, ownerID, expense));
    }
}

export function addYearOfExpenses(services: Services, records: Records, places: Places): void {
    const {clock, store} = services;
    // The time is read once, so all months are counted from the same moment even if the clock
    // moves on meanwhile.
    const now = clock.now();
    const crew = addCrew(services);
    addCardHolders(records, places, crew);
    const cards = addCards(records, places, crew);
    const began = timesOfMonth(now, MONTHS)(1);
    // The first account becomes the one whose expenses the chat holds, and all chats share the
    // same start.
    const chatOf = (policy: Policy, ...accountIDs: [number, ...number[]]) => addPastChat(store, policy, accountIDs, began);
    const studioChat = chatOf(places.studio, crew.noor, crew.ines);
    const jonasChat = chatOf(places.festival, crew.jonas, crew.ines);
    const elifChat = chatOf(places.festival, crew.elif, crew.ines);
    // Of its own, or he would get the whole year with it.
    const tomasChat = chatOf(places.festival, crew.jonas, places.tomas);

    // Oldest month first, down to 0, the current one.
    for (let monthsAgo = MONTHS - 1; monthsAgo >= 0; monthsAgo -= 1) {
        const on = timesOfMonth(now, monthsAgo);
        const month = {managerID: crew.ines, on};
        // The current month is a draft, the one before takes the state given here, and older ones
        // are paid.
        const stateOf = (lastMonth: PastReport['state']) => (monthsAgo === 0 ? 'draft' : monthsAgo === 1 ? lastMonth : 'paid');
        // Odd months belong to Jonas and even ones to Elif. Chat and card are chosen together, so
        // nobody's report shows the other's card.
        const [chat, card] = monthsAgo % 2 ? [jonasChat, cards.jonas] : [elifChat, cards.elif];
        const bought = pickPurchases(FESTIVAL_PURCHASES, monthsAgo, 5, on);
        // A condition that fails spreads `false`, which adds no property. The export is noted for
        // months 2, 4, 5, 7, 8, 10 and 11, so a filter on it finds reports on both sides.
        const ofStudio = addPastReport(store, {
            ...month,
            chat: studioChat,
            ...(monthsAgo >= 2 && monthsAgo % 3 !== 0 && {exportedTo: 'CSV'}),
            // The studio had paid for all of one month by itself, and is late with another.
            state: monthsAgo === 7 ? 'done' : monthsAgo === 2 ? 'approved' : stateOf('approved'),
            expenses: pickPurchases(STUDIO_PURCHASES, monthsAgo, 4, on).map((expense) => ({...expense, reimbursable: monthsAgo !== 7})),
            fields: {reportName: `Studio, ${nameMonth(on(1))}`, fieldList: buildFields(monthsAgo, on)},
        });
        // For month 1 the later spread replaces both `chat` and `managerID`, so it must stay below
        // them. That month is odd, so its card is Jonas's, which fits the chat he shares with
        // Tomas. Of the purchases, those at odd places are paid by card and the others keep their
        // own way of payment.
        const ofFestival = addPastReport(store, {
            ...month,
            chat,
            state: stateOf('outstanding'),
            isPaidByBank: true,
            ...(monthsAgo === 1 && {chat: tomasChat, managerID: places.tomas}),
            ...(monthsAgo > 3 && {exportedTo: 'Xero'}),
            expenses: [
                ...bought.map((expense, place) => (place % 2 ? {...expense, ...paidWith(card, expense.created)} : expense)),
                ...listRarities(monthsAgo, on),
            ],
            fields: {reportName: `Festival, ${nameMonth(on(1))}`},
        });
        // In months 0 and 1 both reports are still under way. From month 2 on the festival's
        // report is paid, which is what a withdrawal needs.
        if (monthsAgo < 2) {
            refreshExpenseReport(records, ofStudio.reportID, clock.text());
            refreshExpenseReport(records, ofFestival.reportID, clock.text());
        } else {
            const type = monthsAgo % 2 ? WITHDRAWAL_TYPE.LEDGERRA_CARD : WITHDRAWAL_TYPE.REIMBURSEMENT;
            // Month 2 gives 880004 and month 11 gives 880022, so no two months share an entry.
            const entryID = String(880_000 + monthsAgo * 2);
            noteWithdrawal(store, ofFestival, {accountNumber: 'XXXXXX4821', debitPosted: on(36).slice(0, 10), entryID, type});
        }
        // The papers can be added only now, since they look up the expenses of the report stored
        // above. It is the studio's report that is approved but not yet paid.
        if (monthsAgo === 2) {
            addPapers(services, records, ofStudio);
        }
    }
    // The fields are merged after the reports, which carry copies of their own and do not depend
    // on it.
    addFormerFields(records, places.studio, timesOfMonth(now, MONTHS));
    addInvoices(services, places, crew.ines);
    const lately = timesOfMonth(now, 1);
    // Neither expense is in a report. The second is paid with the card of Tomas, using a time one
    // day after the purchase, where the festival's purchases use the same time for both.
    addUnreported(services, places.tomas, [
        {merchant: 'Ledger & Quill', amount: 2890, created: lately(12), comment: {comment: 'Binders for the year'}},
        {merchant: 'Harbour Parking', amount: 1400, created: lately(21), ...paidWith(cards.tomas, lately(22))},
    ]);
}
