/*
 * Makes up the commands that people send and the events that reach the company from outside. An
 * entry of ATTEMPTS reads the server's store directly, picks something that fits and returns only
 * the parameters; the caller sends them, or asks the next person when it gets undefined. Most
 * picks favour what a person could plausibly do, but some rolls let them stray to other people's
 * reports, accounts and workspaces. HAPPENINGS act by themselves, and only a card payment that
 * went through returns something to audit. Both draw on the company's dice, so the order of rolls
 * is part of what a seed plays.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import type {Report, Transaction} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {settleTransfers} from '../../../server/outside/bank';
import {findCard} from '../../../server/records/cards/cards';
import {getAmountDue, toStoredAmount} from '../../../server/records/reports/moneyReports';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {control} from '../../../server/testing';
import {type Company, signInAll} from './people';

const DAY_MS = 24 * 60 * 60 * 1000;
const {ADVANCED, BASIC, OPTIONAL} = CONST.POLICY.APPROVAL_MODE;
const {ROLE, REIMBURSEMENT_CHOICES} = CONST.POLICY;
const {ELSEWHERE, VBBA} = CONST.IOU.PAYMENT_TYPE;
const {TYPE} = CONST.REPORT;

const BILLING_CARD = {cardNumber: '4111111111111111', cardMonth: '12', cardYear: '2030', addressName: 'Somebody', addressZip: '97204', currency: 'USD'};

/**
 * A value may be undefined, as with the address in LeavePolicy when the sender has none in logins.
 */
type Parameters = Record<string, string | number | boolean | undefined>;
/** What somebody sends, whether or not they may. */
type Attempt = (company: Company, name: string) => Parameters | undefined;

const listReports = ({server: {services}, policyIDs, accountIDs}: Company): Report[] => {
    const {store} = services;
    // Debts are found through the people, and reports of companies through their workspaces. IDs
    // for which the store has no report drop out, since flatMap flattens the empty array away.
    const debts = [...accountIDs]
        .flatMap((accountID) => store.listReportsOf(accountID))
        .flatMap((reportID) => store.getReport(reportID) ?? [])
        .filter(({type}) => type === TYPE.IOU);
    const ofCompanies = policyIDs.flatMap((policyID) => store.listReportsOfPolicy(policyID)).filter(({type}) => type === TYPE.EXPENSE || type === TYPE.INVOICE);
    const all = [...debts, ...ofCompanies];
    // A debt can be listed for more than one account, so the map keeps one report per ID. Sorting
    // by creation puts the newest last, which pickReport relies on; a report without a date comes
    // first.
    return [...new Map(all.map((report) => [report.reportID, report])).values()].sort((one, other) => (one.created ?? '').localeCompare(other.created ?? ''));
};

export const listExpenses = ({server: {services}, accountIDs}: Company): Transaction[] => {
    // The set keeps an expense from appearing twice. Accounts that people have since left are
    // still in accountIDs, so expenses under them are found too.
    const ids = new Set([...accountIDs].flatMap((accountID) => services.store.listTransactionsOfOwner(accountID)));
    return [...ids].flatMap((transactionID) => services.store.getTransaction(transactionID) ?? []);
};

/**
 * Picks are limited to the end of the list, so that people keep working on a few things instead of
 * scattering over everything. The filter comes first: of 20 that fit, the last 8 remain, however
 * many others lie between them.
 */
const NEWEST = 8;
const pickReport = (company: Company, isWanted: (report: Report) => boolean = () => true) =>
    company.dice.pick(listReports(company).filter(isWanted).slice(-NEWEST));
/**
 * Unlike reports, expenses aren't sorted by date: the last eight are the last in the order of
 * accounts and of the store's own lists.
 */
const pickExpense = (company: Company, isWanted: (expense: Transaction) => boolean = () => true) =>
    company.dice.pick(listExpenses(company).filter(isWanted).slice(-NEWEST));
/**
 * Picks from the four people themselves, never the copilot, who has an entry in people but no
 * address in logins.
 */
const pickName = ({dice}: Company) => dice.pick(['maya', 'tomas', 'priya', 'leo']) ?? 'maya';
const pickLogin = (company: Company) => company.logins[pickName(company)] ?? '';
/** Mostly that of the company. */
const pickPolicy = ({dice, policyIDs}: Company) => (dice.roll(2) ? FESTIVAL_ID : (dice.pick(policyIDs) ?? ''));
/**
 * Gives whole hundreds and never zero: a roll of 0 makes 100, a roll of 24 makes 2,500.
 */
const rollAmount = ({dice}: Company) => 100 * (1 + dice.roll(400));
/**
 * Taken from the server's clock, which 'a day passes' moves ahead of the real one.
 */
const today = ({server}: Company) => server.services.clock.text().slice(0, 10);
const makeIDs = ({createID}: Company, ...names: string[]) => Object.fromEntries(names.map((name) => [name, createID()]));
const accountOf = ({people}: Company, name: string) => people[name]?.accountID ?? 0;

/** Mostly one of their own, which pays for companies. */
function pickAccount({accountIDs, dice, people, server}: Company, name?: string): number {
    const {store} = server.services;
    const list = (accountID: number) => Object.entries(store.getOwn(accountID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {});
    // Only business accounts count as their own here. Without a name, the list is looked up for
    // account 0.
    const own = list(people[name ?? '']?.accountID ?? 0).filter(([, {accountData}]) => accountData?.type === CONST.BANK_ACCOUNT.TYPE.BUSINESS);
    // When they have none, or the roll is 0, the pick is from the accounts of everybody who has
    // ever been here, of whatever type. If that is empty too, the result is 0.
    const [id] = dice.pick(own.length > 0 && dice.roll(4) ? own : [...accountIDs].flatMap(list)) ?? [];
    return Number(id ?? 0);
}

/** Mostly one that they manage. */
function pickManaged(company: Company, name: string): string {
    const {dice, policyIDs, server} = company;
    const managed = policyIDs.filter((policyID) => server.services.store.getPolicyRole(policyID, accountOf(company, name)) === ROLE.ADMIN);
    // A roll of 0 leads to pickPolicy even if they manage something, and so does managing nothing.
    return (dice.roll(4) && dice.pick(managed)) || pickPolicy(company);
}

type Role = 'admin' | 'manager' | 'owner';

/** Mostly one for which this is the person's part. */
const onReport =
    (role: Role, states: ReadonlyArray<Report['statusNum']>, more: (company: Company, report: Report) => Parameters = () => ({})): Attempt =>
    (company, name) => {
        const accountID = accountOf(company, name);
        const {store} = company.server.services;
        // Works out all three parts and reads the one asked for. A report without a workspace is
        // looked up under an empty policy ID.
        const isTheirPart = ({managerID, ownerAccountID, policyID = ''}: Report) =>
            ({admin: store.getPolicyRole(policyID, accountID) === ROLE.ADMIN, manager: managerID === accountID, owner: ownerAccountID === accountID})[role];
        // Rolled once per person asked, not per report. On a 0, any report in a fitting state will
        // do, including debts, invoices, empty reports and those of others.
        const isAnyone = company.dice.roll(5) === 0;
        const report = pickReport(
            company,
            (one) => states.includes(one.statusNum) && (isAnyone || (one.type === TYPE.EXPENSE && !!one.transactionCount && isTheirPart(one))),
        );
        // The extra parameters are made only once a report is found, so no dice or IDs are spent
        // on them otherwise. They are spread last and would win over the two IDs before them.
        return report && {reportID: report.reportID, reportActionID: company.createID(), ...more(company, report)};
    };

/** What somebody honest has before them, and what nobody checks when it is left out. */
const asSeen = ({dice}: Company, report: Report): Parameters =>
    dice.roll(3) ? {amount: toStoredAmount(report, report.total ?? 0), amountDue: getAmountDue(report)} : {};

const {OPEN, SUBMITTED, CLOSED, APPROVED, REIMBURSED} = CONST.REPORT.STATUS_NUM;

export const ATTEMPTS: Record<string, Attempt> = {
    // Expenses
    RequestMoney(company, name) {
        const {store} = company.server.services;
        const accountID = accountOf(company, name);
        // The chat depends on the workspace that was picked, so somebody who has one elsewhere may
        // still get none here.
        const chat = findExpenseChat(store, pickPolicy(company), accountID);
        // Despite the name, no status is asked for: the report may already be submitted, approved
        // or paid.
        const open = pickReport(company, ({ownerAccountID, type}) => ownerAccountID === accountID && type !== TYPE.INVOICE);
        const entered = {amount: rollAmount(company), currency: company.dice.roll(8) ? 'USD' : 'EUR', created: today(company), merchant: 'Inn'};
        const ids = makeIDs(company, 'transactionID', 'reportActionID', 'iouReportID');
        // Without a chat, and now and then with one, the expense becomes a debt between two
        // people. The chat ID is then a fresh one, and the debtor may turn out to be the sender.
        if (!chat || company.dice.roll(6) === 0) {
            return {...ids, ...entered, chatReportID: company.createID(), debtorEmail: pickLogin(company)};
        }
        // Adds to an existing report about half the time; otherwise the fresh ID stands for a
        // report yet to be made.
        const iouReportID = open && company.dice.roll(2) ? open.reportID : ids.iouReportID;
        return {...ids, ...entered, reimbursable: company.dice.roll(5) > 0, chatReportID: chat.reportID, iouReportID};
    },
    // The sender plays no part in the choice, so people also try to change expenses that aren't
    // theirs. The same goes for the other changes to expenses below.
    UpdateMoneyRequestAmountAndCurrency: (company) => {
        const expense = pickExpense(company);
        return expense && {transactionID: expense.transactionID, reportActionID: company.createID(), amount: rollAmount(company), currency: 'USD'};
    },
    UpdateMoneyRequestReimbursable: (company) => {
        const expense = pickExpense(company);
        return expense && {transactionID: expense.transactionID, reportActionID: company.createID(), reimbursable: company.dice.roll(2) === 0};
    },
    UpdateMoneyRequestDate: (company) => {
        const expense = pickExpense(company);
        return expense && {transactionID: expense.transactionID, reportActionID: company.createID(), created: '2025-02-03'};
    },
    DeleteMoneyRequest: (company) => {
        const expense = pickExpense(company);
        return expense && {transactionID: expense.transactionID};
    },
    ChangeTransactionsReport(company) {
        const expense = pickExpense(company);
        // No report is picked when the roll is 0. The ID '0' then takes the expense off its
        // report, and AddTrackedExpenseToPolicy looks for expenses with that ID.
        const reportID = company.dice.roll(3) ? pickReport(company)?.reportID : '0';
        return expense && {transactionList: expense.transactionID, reportID: reportID ?? '0'};
    },
    MergeTransaction(company) {
        // Two independent picks, so an expense may be asked to merge with itself.
        const [target, source] = [pickExpense(company), pickExpense(company)];
        return target && source && {transactionID: target.transactionID, transactionIDList: source.transactionID, amount: rollAmount(company)};
    },
    SplitTransaction(company) {
        // Pending expenses are left out; those become available again after the bank has booked
        // them.
        const whole = pickExpense(company, ({status}) => status !== CONST.TRANSACTION.STATUS.PENDING);
        if (!whole) {
            return undefined;
        }
        const {store} = company.server.services;
        const spent = toStoredAmount(store.getReport(whole.reportID ?? ''), Number(whole.modifiedAmount ?? whole.amount));
        // The first part is a whole number of hundreds and the second takes the rest, so the two
        // add up to the amount spent. For 2,500, a roll of 10 gives 1,000 and 1,500. For 50, the
        // lower bound of 2 allows a roll of 1, which gives 100 and -50. A negative amount is
        // measured by its size, so -2,500 with a roll of 10 gives 1,000 and -3,500.
        const first = 100 * company.dice.roll(Math.max(2, Math.floor(Math.abs(spent) / 100)));
        // With || an empty modifiedCreated also falls back to created, which ?? would not do.
        const created = (whole.modifiedCreated || whole.created).slice(0, 10);
        const parts = [first, spent - first].map((amount) => ({...makeIDs(company, 'transactionID', 'reportActionID'), amount, created}));
        const originalID = whole.comment?.originalTransactionID;
        // An expense that itself came from a split names the original about half the time, so that
        // the original is split again instead of the part.
        return {transactionID: originalID && company.dice.roll(2) ? originalID : whole.transactionID, reportID: whole.reportID, splits: JSON.stringify(parts)};
    },
    HoldMoneyRequest: (company) => {
        const expense = pickExpense(company);
        return expense && {transactionID: expense.transactionID, comment: 'Why?', ...makeIDs(company, 'reportActionID', 'commentReportActionID')};
    },
    UnholdMoneyRequest: (company) => {
        // Only an expense on hold qualifies; if there is none, nobody has anything to send.
        const expense = pickExpense(company, ({comment}) => !!comment?.hold);
        return expense && {transactionID: expense.transactionID, reportActionID: company.createID()};
    },
    RejectMoneyRequest(company) {
        const expense = pickExpense(company);
        const ids = makeIDs(company, 'rejectedActionReportActionID', 'rejectedCommentReportActionID');
        return expense && {transactionID: expense.transactionID, reportID: expense.reportID, comment: 'No', ...ids};
    },
    AddTrackedExpenseToPolicy(company) {
        const expense = pickExpense(company, ({reportID}) => reportID === '0');
        const ids = makeIDs(
            company,
            'moneyRequestReportID',
            'moneyRequestPreviewReportActionID',
            'reportPreviewReportActionID',
            'modifiedExpenseReportActionID',
        );
        // The sign is turned round: a stored amount of -1,200 is sent as 1,200. The date is the
        // one first entered, even if it has been changed since.
        return (
            expense && {
                transactionID: expense.transactionID,
                policyID: pickPolicy(company),
                merchant: 'Inn',
                currency: 'USD',
                reimbursable: true,
                ...ids,
                amount: -Number(expense.modifiedAmount ?? expense.amount),
                created: expense.created.slice(0, 10),
            }
        );
    },

    // Reports
    SubmitReport: onReport('owner', [OPEN]),
    ApproveMoneyRequest: onReport('manager', [SUBMITTED], (company, report) => ({
        ...asSeen(company, report),
        approvedReportActionID: company.createID(),
        ...(company.dice.roll(4) === 0 && {full: false, ...makeIDs(company, 'optimisticHoldReportID', 'optimisticHoldActionID')}),
    })),
    AssignReportToMe: onReport('admin', [SUBMITTED]),
    AddReportApprover: onReport('admin', [SUBMITTED], (company) => ({newApproverEmail: pickLogin(company)})),
    UnapproveExpenseReport: onReport('admin', [APPROVED]),
    RetractReport: onReport('owner', [SUBMITTED]),
    ReopenReport: onReport('admin', [SUBMITTED, APPROVED, CLOSED]),
    DeleteAppReport: onReport('owner', [OPEN, SUBMITTED]),
    PayMoneyRequest: onReport('admin', [CLOSED, APPROVED], (company, report) => ({
        iouReportID: report.reportID,
        paymentMethodType: company.dice.roll(4) ? VBBA : ELSEWHERE,
        ...(company.dice.roll(3) && {amount: getAmountDue(report)}),
        ...(company.dice.roll(4) === 0 && {full: false, ...makeIDs(company, 'optimisticHoldReportID', 'optimisticHoldActionID')}),
    })),
    CancelPayment: onReport('admin', [REIMBURSED], (_company, {reportID}) => ({iouReportID: reportID})),
    ChangeReportPolicy: onReport('owner', [OPEN, SUBMITTED, CLOSED, APPROVED, REIMBURSED], (company) => ({
        policyID: pickPolicy(company),
        ...makeIDs(company, 'reportPreviewReportActionID', 'changePolicyReportActionID'),
    })),
    MoveIOUReportToExistingPolicy(company) {
        const debt = pickReport(company, ({type}) => type === TYPE.IOU);
        const ids = makeIDs(company, 'changePolicyReportActionID', 'dmMovedReportActionID');
        return debt && {iouReportID: debt.reportID, policyID: pickPolicy(company), ...ids};
    },
    // Doesn't depend on finding anything, so the first person asked sends it, to a receiver who
    // may be themselves.
    SendInvoice: (company) => ({
        amount: rollAmount(company),
        currency: 'USD',
        date: today(company),
        merchant: 'Show',
        receiverEmail: pickLogin(company),
        senderWorkspaceID: pickPolicy(company),
        invoiceRoomReportID: company.createID(),
        ...makeIDs(company, 'transactionID', 'reportActionID', 'invoiceReportID', 'reportPreviewReportActionID'),
    }),
    PayInvoice(company) {
        const invoice = pickReport(company, ({type}) => type === TYPE.INVOICE);
        // About half the time no account is named. This roll and the next are made even when there
        // is no invoice to pay.
        const paidFrom = company.dice.roll(2) ? {bankAccountID: pickAccount(company)} : {};
        const payAsBusiness = company.dice.roll(3) === 0;
        return invoice && {reportID: invoice.reportID, reportActionID: company.createID(), paymentMethodType: VBBA, payAsBusiness, ...paidFrom};
    },

    // Accounts
    ShareBankAccount: (company, name) => ({bankAccountID: pickAccount(company, name), emailList: pickLogin(company)}),
    // Workspace and account are picked separately, so somebody may offer an account that has
    // nothing to do with the workspace.
    SetWorkspaceReimbursement: (company, name) => ({
        policyID: pickManaged(company, name),
        bankAccountID: pickAccount(company, name),
        reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
    }),
    SetWorkspacePayer: (company, name) => ({policyID: pickManaged(company, name), reimburserEmail: pickLogin(company)}),
    ConfigureLedgerraCardsForPolicy: (company, name) => ({policyID: pickManaged(company, name), bankAccountID: pickAccount(company, name)}),
    MakeDefaultPaymentMethod: (company) => ({bankAccountID: pickAccount(company)}),
    SetInvoicingTransferBankAccount: (company, name) => ({policyID: pickManaged(company, name), bankAccountID: pickAccount(company, name)}),
    // Returning undefined passes the turn to the next person, who rolls afresh; the step ends
    // without a command only if nobody rolls a 0.
    ResetBankAccountSetup: (company) => (company.dice.roll(4) ? undefined : {policyID: company.dice.pick(company.policyIDs)}),
    DeletePaymentBankAccount: (company) => (company.dice.roll(4) ? undefined : {bankAccountID: pickAccount(company)}),

    // Workspaces
    AddBillingCardAndRequestWorkspaceOwnerChange: (company) => (company.dice.roll(2) ? undefined : {policyID: pickPolicy(company), ...BILLING_CARD}),
    CreateWorkspace(company, name) {
        const policyID = company.createID();
        // The ID is noted before the command is sent and stays if that is refused, so policyIDs
        // may hold workspaces that the server doesn't have.
        company.policyIDs.push(policyID);
        return {policyID, policyName: `Side job of ${name}`, currency: 'USD', type: 'corporate'};
    },
    DuplicateWorkspace(company) {
        const policyID = pickPolicy(company);
        const targetPolicyID = company.createID();
        // Noted ahead of the answer, as in CreateWorkspace, so later steps may pick a twin that
        // was never made.
        company.policyIDs.push(targetPolicyID);
        return {policyID, targetPolicyID, policyName: 'Twin', parts: JSON.stringify(['workflows', 'members', 'invoices'])};
    },
    DeleteWorkspace: (company) => (company.dice.roll(3) ? undefined : {policyID: pickPolicy(company)}),
    AddMembersToWorkspace: (company, name) => ({
        policyID: pickManaged(company, name),
        employees: JSON.stringify([{email: pickLogin(company), role: company.dice.roll(2) ? ROLE.ADMIN : ROLE.USER}]),
    }),
    DeleteMembersFromWorkspace: (company, name) => ({policyID: pickManaged(company, name), emailList: pickLogin(company)}),
    UpdateWorkspaceMembersRole: (company, name) => ({
        policyID: pickManaged(company, name),
        employees: JSON.stringify([{email: pickLogin(company), role: company.dice.roll(2) ? ROLE.ADMIN : ROLE.USER}]),
    }),
    // People leave under their own address. The copilot has none in logins, so theirs is
    // undefined.
    LeavePolicy: (company, name) => ({policyID: pickPolicy(company), email: company.logins[name]}),
    SetWorkspaceApprovalMode: (company) => ({
        policyID: pickPolicy(company),
        value: JSON.stringify({approver: pickLogin(company), approvalMode: company.dice.pick([ADVANCED, BASIC, OPTIONAL])}),
    }),
};

/**
 * A returned charge is handed to the auditor by takeStep; undefined means there is nothing to
 * note.
 */
export type Happening = (company: Company) => Promise<{cardID: number; amount: number} | undefined>;

/** What nobody sends. */
export const HAPPENINGS: Record<string, Happening> = {
    async 'a card pays'(company) {
        const {server, people, dice} = company;
        const cards = ['priya', 'tomas'].flatMap((name) => listCards(server.services.store.getOwn(people[name]?.accountID ?? 0, KORUNDKEYS.CARD_LIST)));
        const card = dice.pick(cards.filter(({bank}) => bank === CONST.LEDGERRA_CARD.BANK));
        const amount = rollAmount(company);
        // The list of somebody's cards and the server's own records are asked separately, and a
        // card missing from the latter isn't charged.
        const isActive = !!card && !!findCard(server.services.store, card.cardID);
        const isPaid = isActive && (await company.happen('charge', {cardID: card.cardID, amount, merchant: 'Prop House'}));
        // A declined charge returns undefined, so the auditor hears only of those that went
        // through.
        return isPaid ? {cardID: card.cardID, amount} : undefined;
    },
    async 'the bank books what cards have paid'(company) {
        // The list is drawn up once before the first booking. A booking that is declined only
        // gives false, so the rest still get their turn.
        for (const {transactionID} of listExpenses(company).filter(({status}) => status === CONST.TRANSACTION.STATUS.PENDING)) {
            await company.happen('book', {transactionID});
        }
        return undefined;
    },
    async 'a day passes'(company) {
        if (company.dice.roll(4) === 0) {
            company.story.push('a day passes');
            await control(company.server.url, {do: 'moveClock', milliseconds: DAY_MS});
            // Everybody signs in again after the clock has moved, which also renews the copilot's
            // access.
            await signInAll(company);
        }
        return undefined;
    },
    async 'the banks send payments back'({dice, server: {services}, story}) {
        if (dice.roll(4) === 0) {
            story.push('the banks send payments back');
            // The trouble is ordered before the transfers are settled, so that it is already
            // waiting when the settling begins.
            services.troubles.order('bank', 'returnedPayment', 1);
            settleTransfers(services, Number.POSITIVE_INFINITY);
        }
        return undefined;
    },
};
