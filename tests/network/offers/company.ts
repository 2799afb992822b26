/*
 * Brings expense reports and debts of the festival's workspace into named states, by sending the
 * server commands as the people in PEOPLE. `open` has to run first, since it signs people in and
 * sets up who approves for whom. SETTINGS are meant to be laid over the workspace by `arrange`,
 * and KINDS over new expenses by way of `kind`. STATES and DEBTS hold recipes that take a company
 * and an owner and give back a report's ID, the longer ones building on the shorter. They share
 * the server's store, so a call finds what earlier ones have changed.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Policy, Report, Transaction} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {buildChat, createID} from '../../../server/records/builders';
import {Records} from '../../../server/records/Records';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {Changes} from '../../../server/updates/Changes';
import {Actors} from './Actors';

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;
const {POLICY, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** Leo approves first and Maya after him. Tomas and Maya are admins, and Emil acts for two people, but may only submit for them. */
export const PEOPLE = ['priya', 'leo', 'maya', 'tomas', 'emil for leo', 'emil for tomas'] as const;
export type Name = (typeof PEOPLE)[number];
export const OWNERS = ['priya', 'tomas'] as const;

/**
 * Each holds only what differs from the workspace as `open` leaves it. `arrange` lays it over what
 * is there at that moment, so the empty one takes back nothing that an earlier setting has
 * changed.
 */
export const SETTINGS: Record<string, Partial<Policy>> = {
    'two approvers': {},
    'nobody approves their own': {preventSelfApproval: true},
    'no approval': {approvalMode: APPROVAL_MODE.OPTIONAL},
    'submitted at once': {autoReporting: true, autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.INSTANT},
    'done at once': {approvalMode: APPROVAL_MODE.OPTIONAL, autoReporting: true, autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.INSTANT},
    'nothing is repaid': {reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO},
    'the smaller plan': {type: CONST.POLICY.TYPE.TEAM},
};

/** What an expense can be beside money that somebody has laid out. */
export const KINDS: Record<string, Partial<Transaction>> = {
    cash: {},
    'with a receipt': {receipt: {receiptID: '7', source: '/receipt.png', filename: 'receipt.png', state: CONST.IOU.RECEIPT_STATE.OPEN}},
    'being scanned': {receipt: {receiptID: '7', source: '/receipt.png', filename: 'receipt.png', state: CONST.IOU.RECEIPT_STATE.SCANNING}},
    'paid with a card': {managedCard: true, cardID: 7, bank: 'vcf', reimbursable: false, comment: {liabilityType: CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT}},
    'not booked yet': {managedCard: true, cardID: 7, bank: 'vcf', status: CONST.TRANSACTION.STATUS.PENDING},
    'a trip': {comment: {customUnit: {name: CONST.CUSTOM_UNITS.NAME_DISTANCE, customUnitRateID: 'F0E1D2C3B4A50011', quantity: 12, distanceUnit: 'mi'}}},
    'a per diem': {
        comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit: {name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, subRates: []}},
    },
};

/** The festival with its people. */
export class Company extends Actors<Name> {
    /** Two of the same would be duplicates, which get steps of their own. */
    private lastAmount = 2000;
    /** What all expenses are from now on. */
    kind: Partial<Transaction> = {};

    async open(): Promise<void> {
        await this.enter('priya', 'leo', 'maya', 'tomas');
        const {database} = this.server.services;
        const emil = await this.signIn('emil@example.com');
        for (const name of ['leo', 'tomas'] as const) {
            const ownerID = this.findAccountID(name);
            // The role is written straight into the database, before Emil asks to connect as this
            // person.
            database.run('INSERT INTO delegates (ownerID, delegateID, role) VALUES (?, ?, ?)', ownerID, emil.accountID, CONST.DELEGATE_ROLE.SUBMITTER);
            const {restrictedToken} = await emil.send('ConnectAsDelegate', {to: `${name}@example.com`});
            // The key is spelled as in PEOPLE, such as 'emil for leo', so that Emil counts as a
            // separate person for each one he acts for, with a token for each.
            this.tokens.set(`emil for ${name}`, String(restrictedToken));
        }
        // Leo has to be among the employees before `arrange` runs below, because it passes over
        // logins that the workspace doesn't have.
        this.send('maya', 'AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: 'leo@example.com', role: 'user'}])});
        // A report of Priya's goes to Leo first, and from him to Maya. That is why `approve` has
        // to be called twice to get it through.
        const employeeList = {'priya@example.com': {submitsTo: 'leo@example.com'}, 'leo@example.com': {forwardsTo: 'maya@example.com'}};
        const title = {fieldID: CONST.POLICY.FIELDS.FIELD_LIST_TITLE, name: 'title', type: CONST.REPORT_FIELD_TYPES.FORMULA, deletable: true};
        this.arrange({employeeList, fieldList: {[title.fieldID]: {...title, defaultValue: '{report:type}'}}});
    }

    /** Changes the workspace's settings, whoever might do that. */
    arrange({employeeList = {}, ...settings}: Partial<Policy>): void {
        // Employees are merged one by one, so a patch with only `submitsTo` keeps a person's role.
        // All other settings replace the old value as a whole: a patch with `fieldList` drops the
        // fields that were there. Without the workspace nothing happens.
        const policy = this.store.getPolicy(FESTIVAL_ID);
        if (policy) {
            // Only employees who are there already are gone through, so a patch for an unknown
            // login has no effect and adds nobody.
            const people = Object.entries({...policy.employeeList}).map(([login, employee]) => [login, {...employee, ...employeeList[login]}]);
            this.store.set(memberKey(POLICY, FESTIVAL_ID), {...policy, ...settings, employeeList: Object.fromEntries(people)});
        }
    }

    /**
     * Throws for an unknown report, so that a recipe that went wrong stops here with the ID and
     * the steps after it needn't check.
     */
    getReport(reportID: string): Report {
        const report = this.store.getReport(reportID);
        if (!report) {
            throw new Error(`There is no report "${reportID}".`);
        }
        return report;
    }

    private nameOf(accountID: Report['managerID']): Name {
        const login = this.store.accounts.get(accountID ?? 0).login;
        return PEOPLE.find((name) => login === `${name}@example.com`) ?? 'maya';
    }

    /**
     * Adds one expense and returns the ID of its report. Without an ID it starts a new report;
     * with the ID from an earlier claim the expense joins that one, which is how 'open, two
     * expenses' is made.
     */
    claim(owner: Name, iouReportID = createID()): string {
        const transactionID = createID();
        const accountID = this.findAccountID(owner);
        // The first claim is for 2100, the second for 2200 and so on, whoever makes it.
        this.lastAmount += 100;
        this.mustSend(owner, 'RequestMoney', {
            transactionID,
            iouReportID,
            reportActionID: createID(),
            transactionThreadReportID: createID(),
            createdReportActionIDForThread: createID(),
            amount: this.lastAmount,
            currency: 'USD',
            created: '2026-12-01',
            merchant: 'Paper & Co',
            category: 'Production',
            chatReportID: findExpenseChat(this.store, FESTIVAL_ID, accountID)?.reportID,
        });
        const transaction = this.store.getTransaction(transactionID);
        if (transaction) {
            // The command above says nothing of cards, trips or the like, so the kind is laid over
            // the stored expense afterwards. The merge is shallow: a kind with a `comment`
            // replaces the whole comment of the expense.
            this.store.set(memberKey(TRANSACTION, transactionID), {...transaction, ...this.kind});
        }
        return iouReportID;
    }

    remove(name: Name): void {
        this.mustSend('maya', 'DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: `${name}@example.com`});
    }

    /**
     * Writes the chat into the store directly instead of sending a command. The first of the names
     * counts as the one who makes it.
     */
    private openChat(...names: Name[]): string {
        const accountIDs = names.map((name) => this.findAccountID(name));
        const chat = buildChat(this.server.services.clock.text(), accountIDs);
        new Records(this.store, new Changes(), accountIDs[0] ?? 0).createReport(chat);
        return chat.reportID;
    }

    /** In a chat only one debt of two people is open at a time, so each that isn't there yet gets a chat of its own. */
    lend(lender: Name, debtor: Name, amount: number, iouReportID = createID()): string {
        // A known report keeps its chat, so a second debt with lender and debtor swapped lands
        // beside the first. An unknown ID leads to a new chat.
        const chatReportID = this.store.getReport(iouReportID)?.chatReportID ?? this.openChat(lender, debtor);
        const sent = {amount, currency: 'USD', created: '2026-12-01', merchant: 'Lunch', debtorEmail: `${debtor}@example.com`, chatReportID, iouReportID};
        const ids = {transactionID: createID(), reportActionID: createID(), transactionThreadReportID: createID(), createdReportActionIDForThread: createID()};
        this.mustSend(lender, 'RequestMoney', {...sent, ...ids});
        return iouReportID;
    }

    /** Of both people, and brought to the festival. */
    bringDebt(lender: Name): string {
        // The inner call runs first: the lender lends Leo 3000, and then Leo lends 500 back into
        // the same report. That leaves 3000 - 500 = 2500 in the lender's favour.
        const iouReportID = this.lend('leo', lender, 500, this.lend(lender, 'leo', 3000));
        this.mustSend(lender, 'MoveIOUReportToExistingPolicy', {
            iouReportID,
            policyID: FESTIVAL_ID,
            changePolicyReportActionID: createID(),
            dmMovedReportActionID: createID(),
        });
        return iouReportID;
    }

    /**
     * Sent by the report's owner, and only while it is open. With a setting like 'submitted at
     * once' a report may be past that already, and then it is left as it is.
     */
    submit(reportID: string): void {
        const {ownerAccountID, statusNum} = this.getReport(reportID);
        if (statusNum === CONST.REPORT.STATUS_NUM.OPEN) {
            this.mustSend(this.nameOf(ownerAccountID), 'SubmitReport', {reportID, reportActionID: createID()});
        }
    }

    /**
     * One step of approval, sent by whoever the report is with now. It does nothing if the report
     * isn't submitted or has come to its own owner, so a recipe can call it under every setting.
     * The response isn't looked at, so the report may also stay where it was.
     */
    approve(reportID: string): void {
        const {managerID, ownerAccountID, statusNum} = this.getReport(reportID);
        if (statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED && managerID !== ownerAccountID) {
            this.send(this.nameOf(managerID), 'ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
        }
    }

    /**
     * Maya pays, whatever state the report is in. As the response isn't looked at, a refusal
     * leaves the report unpaid and the recipe goes on.
     */
    pay(reportID: string): void {
        const {chatReportID} = this.getReport(reportID);
        this.send('maya', 'PayMoneyRequest', {iouReportID: reportID, chatReportID, reportActionID: createID(), paymentMethodType: 'elsewhere', full: true});
    }

    /**
     * The owner puts the first expense of the report on hold; others in the same report stay as
     * they are.
     */
    hold(reportID: string): void {
        const [transactionID] = this.store.listTransactionsOfReport(reportID);
        this.mustSend(this.nameOf(this.getReport(reportID).ownerAccountID), 'HoldMoneyRequest', {
            transactionID,
            comment: 'Wait',
            reportActionID: createID(),
            commentReportActionID: createID(),
        });
    }
}

/**
 * Makes a report for the owner and returns its ID. The name of a recipe tells the way that was
 * taken, not the status at the end, which also depends on the workspace's settings.
 */
type MakeReport = (company: Company, owner: Name) => string;

/** How money between people has come to where it is. */
export const DEBTS: Record<string, MakeReport> = {
    owed: (company, owner) => company.lend(owner, 'leo', 3000),
    'of both': (company, owner) => company.lend('leo', owner, 500, company.lend(owner, 'leo', 3000)),
    'owed, on hold': (company, owner) => {
        const reportID = company.lend(owner, 'leo', 3000);
        company.hold(reportID);
        return reportID;
    },
    'brought along': (company, owner) => company.bringDebt(owner),
    'brought along and taken back': (company, owner) => {
        // The debt keeps its ID when it moves to the workspace, so the same one can be used to
        // retract it.
        const reportID = company.bringDebt(owner);
        company.send(owner, 'RetractReport', {reportID, reportActionID: createID()});
        return reportID;
    },
};

/** How a report has come to where it is. */
export const STATES: Record<string, MakeReport> = {
    open: (company, owner) => company.claim(owner),
    'open, two expenses': (company, owner) => company.claim(owner, company.claim(owner)),
    'open, on hold': (company, owner) => {
        const reportID = company.claim(owner);
        company.hold(reportID);
        return reportID;
    },
    submitted: (company, owner) => {
        const reportID = company.claim(owner);
        company.submit(reportID);
        return reportID;
    },
    'submitted, on hold': (company, owner) => {
        // The hold comes before the submission here. The other recipe is looked up only when this
        // one runs, when STATES is complete.
        const reportID = STATES['open, on hold']?.(company, owner) ?? '';
        company.submit(reportID);
        return reportID;
    },
    retracted: (company, owner) => {
        const reportID = STATES.submitted?.(company, owner) ?? '';
        company.send(owner, 'RetractReport', {reportID, reportActionID: createID()});
        return reportID;
    },
    forwarded: (company, owner) => {
        // After one approval a report of Priya's is with Maya and still submitted. Where no
        // approval is needed, `approve` may find nothing to do.
        const reportID = STATES.submitted?.(company, owner) ?? '';
        company.approve(reportID);
        return reportID;
    },
    approved: (company, owner) => {
        // The second approval, by Maya for a report of Priya's. If the first one was enough
        // already, this changes nothing.
        const reportID = STATES.forwarded?.(company, owner) ?? '';
        company.approve(reportID);
        return reportID;
    },
    paid: (company, owner) => {
        const reportID = STATES.approved?.(company, owner) ?? '';
        company.pay(reportID);
        return reportID;
    },
};
