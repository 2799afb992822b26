import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import type {Report, ReportAction, Transaction} from '@/types';
import {findShare} from '../../../server/records/banks/accountShares';
import {TRANSFER_STATE, type Transfer} from '../../../server/records/banks/transfers';
import {findCard} from '../../../server/records/cards/cards';
import type {RecordStore} from '../../../server/records/RecordStore';
import {toStoredAmount} from '../../../server/records/reports/moneyReports';
import type {Company} from './people';
import {listExpenses} from './steps';

const {ACTIONS, SPLIT_REPORT_ID, STATUS_NUM, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {APPROVED, MOVED, SUBMITTED_AND_CLOSED} = ACTIONS.TYPE;
const {SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;
const {CANCELED, RETURNED} = TRANSFER_STATE;

const add = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);
const spentOf = (store: RecordStore, {amount, modifiedAmount, reportID = ''}: Transaction) =>
    toStoredAmount(store.getReport(reportID), Number(modifiedAmount ?? amount));

/** What somebody who may has agreed to, of one expense. */
type Agreed = {policyID: string | undefined; amount: number; currency: string};

/** Who could decide what, before a step: afterwards the role may have gone, and the report may lie elsewhere. */
type Before = {
    admins: ReadonlyMap<string, ReadonlySet<number>>;
    managers: ReadonlyMap<string, Report['managerID']>;
};

/** Keeps its own account of a company's money, from what has been sent and what has come of it. */
export class Auditor {
    private readonly agreed = new Map<string, Agreed>();

    private readonly paidIn = new Map<string, number>();

    private readonly charges: Array<{cardID: number; amount: number}> = [];

    private readonly known = new Set<string>();

    private lastTransferID: number;

    private before: Before;

    constructor(private readonly company: Company) {
        this.lastTransferID = this.listTransfers(0).at(-1)?.transferID ?? 0;
        // What the demo's people have approved before.
        for (const expense of this.listReports().flatMap(({reportID}) => this.listExpensesOf(reportID))) {
            this.agree(expense);
        }
        for (const {reportActionID} of this.listReports().flatMap((report) => this.listApprovals(report))) {
            this.known.add(reportActionID);
        }
        this.before = this.look();
    }

    private get store(): RecordStore {
        return this.company.server.services.store;
    }

    private listTransfers(since: number): Transfer[] {
        return this.store.database.all<Transfer>('SELECT * FROM transfers WHERE transferID > ? ORDER BY transferID', since);
    }

    private listReports(): Report[] {
        return this.company.policyIDs.flatMap((policyID) => this.store.listReportsOfPolicy(policyID)).filter(({type}) => type === TYPE.EXPENSE);
    }

    private listExpensesOf(reportID: string): Transaction[] {
        return this.store.listTransactionsOfReport(reportID).flatMap((transactionID) => this.store.getTransaction(transactionID) ?? []);
    }

    private listApprovals({reportID}: Report): ReportAction[] {
        return this.store.actions.listNamed(reportID, APPROVED, SUBMITTED_AND_CLOSED, MOVED);
    }

    private agree(expense: Transaction): void {
        const policyID = this.store.getReport(expense.reportID ?? '')?.policyID;
        const currency = expense.modifiedCurrency || expense.currency;
        this.agreed.set(expense.transactionID, {policyID, currency, amount: expense.reimbursable === false ? 0 : spentOf(this.store, expense)});
    }

    private look(): Before {
        const {policyIDs} = this.company;
        return {
            admins: new Map(policyIDs.map((policyID) => [policyID, new Set(this.store.listPolicyAdmins(policyID))])),
            managers: new Map(this.listReports().map(({reportID, managerID}) => [reportID, managerID])),
        };
    }

    noteCharge(charge: {cardID: number; amount: number}): string[] {
        this.charges.push(charge);
        const card = findCard(this.store, charge.cardID)?.card;
        const {limitType, unapprovedExpenseLimit = 0} = card?.nameValuePairs ?? {};
        const isApproved = (expense: Transaction) => {
            const report = this.store.getReport(expense.reportID ?? '');
            return !!report && report.policyID === expense.payingPolicyID && (report.statusNum ?? 0) >= STATUS_NUM.APPROVED;
        };
        const spent =
            limitType === SMART
                ? add(
                      this.listPaidWith(charge.cardID)
                          .filter((expense) => !isApproved(expense))
                          .map((expense) => spentOf(this.store, expense)),
                  )
                : add(this.charges.filter(({cardID}) => cardID === charge.cardID).map(({amount}) => amount));
        return spent > unapprovedExpenseLimit ? [`card ${charge.cardID} has spent ${spent} of ${unapprovedExpenseLimit}`] : [];
    }

    private listPaidWith(cardID: number): Transaction[] {
        return listExpenses(this.company).filter(({cardID: paidWith, reportID}) => paidWith === cardID && reportID !== SPLIT_REPORT_ID);
    }

    /** After each step. */
    check(): string[] {
        const faults = [...this.checkApprovals(), ...this.checkPayments(), ...this.checkCharges(), ...this.checkAccounts()];
        this.before = this.look();
        return faults;
    }

    private checkApprovals(): string[] {
        return this.listReports().flatMap((report) =>
            this.listApprovals(report)
                .filter(({reportActionID}) => !this.known.has(reportActionID))
                .flatMap((action) => {
                    this.known.add(action.reportActionID);
                    const {actorAccountID = 0, actionName, originalMessage} = action;
                    const {policyID = '', reportID, statusNum = 0} = report;
                    // Friends have settled a debt before it came here, or it still waits.
                    if (statusNum < STATUS_NUM.CLOSED || (actionName === MOVED && statusNum === STATUS_NUM.REIMBURSED)) {
                        return [];
                    }
                    // Where nobody approves, what is handed in or brought along is closed at once.
                    const isUnchecked = actionName === MOVED && isSubmitAndClose(this.store.getPolicy(policyID));
                    const isAutomatic = !!Reflect.get(Object(originalMessage), 'automaticAction') || actionName === SUBMITTED_AND_CLOSED || isUnchecked;
                    const mayDecide = this.before.managers.get(reportID) === actorAccountID || this.before.admins.get(policyID)?.has(actorAccountID);
                    for (const expense of this.listExpensesOf(reportID)) {
                        this.agree(expense);
                    }
                    return isAutomatic || mayDecide ? [] : [`report ${reportID} was approved by ${actorAccountID}`];
                }),
        );
    }

    private checkPayments(): string[] {
        const transfers = this.listTransfers(this.lastTransferID);
        this.lastTransferID = transfers.at(-1)?.transferID ?? this.lastTransferID;
        return transfers.flatMap(({reportID, payerID, amount, transferID}) => {
            const report = this.store.getReport(reportID ?? '');
            if (report?.type === TYPE.INVOICE) {
                return this.checkInvoice(report, payerID);
            }
            if (report?.type !== TYPE.EXPENSE) {
                return [];
            }
            const {policyID = ''} = report;
            const claims = this.listExpensesOf(report.reportID).filter(({reimbursable}) => reimbursable !== false);
            const faults = claims.flatMap((expense) => {
                const {transactionID} = expense;
                const agreed = this.agreed.get(transactionID);
                const earlier = this.store.database.get<Transfer>('SELECT * FROM transfers WHERE transferID = ?', this.paidIn.get(transactionID) ?? 0);
                const isPaidTwice = !!earlier && earlier.state !== CANCELED && earlier.state !== RETURNED;
                this.paidIn.set(transactionID, transferID);
                const spent = spentOf(this.store, expense);
                return [
                    ...(agreed?.policyID === policyID && (spent <= agreed.amount || agreed.currency !== (expense.modifiedCurrency || expense.currency))
                        ? []
                        : [`${spent} paid for expense ${transactionID}, agreed: ${JSON.stringify(agreed)}`]),
                    ...(isPaidTwice ? [`expense ${transactionID} was paid twice`] : []),
                ];
            });
            const isDollar = claims.every((expense) => (expense.modifiedCurrency || expense.currency) === report.currency);
            const sum = add(claims.map((expense) => spentOf(this.store, expense)));
            return [
                ...faults,
                ...(isDollar && sum !== amount ? [`${amount} paid for report ${report.reportID} of ${sum}`] : []),
                ...(this.before.admins.get(policyID)?.has(payerID) ? [] : [`report ${report.reportID} was paid by ${payerID}`]),
            ];
        });
    }

    /** A customer pays with their own money, and a company's account only what the company owes. */
    private checkInvoice({chatReportID = '', reportID}: Report, payerID: number): string[] {
        const payment = this.store.actions.listNamed(reportID, ACTIONS.TYPE.IOU).findLast(({originalMessage}) => 'lastFour' in Object(originalMessage));
        const ending = String(Reflect.get(Object(payment?.originalMessage), 'lastFour'));
        const accounts = Object.entries(this.store.getOwn(payerID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {});
        const [id] = accounts.find(([, {accountData}]) => accountData?.accountNumber?.endsWith(ending)) ?? [];
        const share = id ? findShare(this.store, Number(id), payerID) : undefined;
        const receiver = this.store.getReport(chatReportID)?.invoiceReceiver;
        const customerID = receiver && 'policyID' in receiver ? receiver.policyID : '';
        return share && !this.before.admins.get(customerID)?.has(share.ownerID) ? [`invoice ${reportID} was paid from the account of ${share.ownerID}`] : [];
    }

    /** The company still has each of its charges, as it was, in its own books or in nobody's. */
    private checkCharges(): string[] {
        return [...new Set(this.charges.map(({cardID}) => cardID))].flatMap((cardID) => {
            const expenses = this.listPaidWith(cardID);
            const paid = add(this.charges.filter((charge) => charge.cardID === cardID).map(({amount}) => amount));
            const noted = add(expenses.filter(({payingPolicyID}) => payingPolicyID).map((expense) => spentOf(this.store, expense)));
            const strayed = expenses.filter(({payingPolicyID, reimbursable, reportID = ''}) => {
                const isAtHome = reportID === UNREPORTED_REPORT_ID || this.store.getReport(reportID)?.policyID === payingPolicyID;
                return reimbursable !== false || !isAtHome;
            });
            return [
                ...(noted < paid ? [`card ${cardID} has paid ${paid}, and the books have ${noted}`] : []),
                ...strayed.map(({transactionID}) => `expense ${transactionID} of card ${cardID} has strayed`),
            ];
        });
    }

    /**
     * Workspaces pay only from accounts that one of their admins owns, or was let use there by an owner who may have left since. Nobody loses an account
     * of their own to somebody else.
     */
    private checkAccounts(): string[] {
        const {ownAccounts, policyIDs, server} = this.company;
        const strayed = policyIDs.flatMap((policyID) => {
            const {bankAccountID = 0} = this.store.getPolicy(policyID)?.achAccount ?? {};
            const mayUse = (id: number) => findShare(this.store, bankAccountID, id)?.policyIDs.includes(policyID) ?? this.isHolder(bankAccountID, id);
            const isMeant = !bankAccountID || this.store.listPolicyAdmins(policyID).some(mayUse);
            return isMeant ? [] : [`workspace ${policyID} pays from ${bankAccountID}, whose owner has let nobody there use it`];
        });
        const taken = [...ownAccounts].flatMap(([bankAccountID, openerID]) =>
            server.services.database
                .all<{accountID: number}>('SELECT accountID FROM ownRecords WHERE key = ?', KORUNDKEYS.BANK_ACCOUNT_LIST)
                .filter(({accountID}) => this.isHolder(bankAccountID, accountID) && accountID !== this.findHeir(openerID))
                .map(({accountID}) => `account ${bankAccountID} of ${openerID} belongs to ${accountID}`),
        );
        return [...strayed, ...taken];
    }

    private isHolder(bankAccountID: number, accountID: number): boolean {
        return !!this.store.getOwn(accountID, KORUNDKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID] && !findShare(this.store, bankAccountID, accountID);
    }

    private findHeir(accountID: number): number {
        const heirID = this.company.heirs.get(accountID);
        return heirID ? this.findHeir(heirID) : accountID;
    }
}
