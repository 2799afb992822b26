/*
 * Gathers the records that one page of search results needs and returns them as one object, keyed
 * like the app's store. The add methods take the found items and pull in what their rows depend
 * on: an expense brings its report, a report its chat and export steps, a place its workspace.
 * Meanwhile three collections fill up: plain records, actions by report, and the IDs of people.
 * Calling finish comes last, since it looks up the people and files the actions under their keys.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getIOUActionForTransactionID} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {canDeleteCardTransactionByLiabilityType} from '@/libs/model/ReportUtils/facts/expenses';
import {GROUP_KEY_PREFIX} from '@/libs/model/SearchUIUtils/facts/entries';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {getTransactionType} from '@/libs/model/TransactionUtils/facts/kinds';
import type {Report, ReportAction, SearchReportAction, SearchTransaction} from '@/types';
import {isForwarded} from '../commands/expenses/expenseRights';
import {convert} from '../records/reports/exchangeRates';
import {toStoredAmount} from '../records/reports/moneyReports';
import {remember} from '../remember';
import {type Group, getWorth} from './groups';
import type {Query} from './query';
import type {Expense, Message, Reader} from './Reader';

const {COLLECTION, PERSONAL_DETAILS_LIST} = KORUNDKEYS;
const {ACTIONS, STATUS_NUM} = CONST.REPORT;

/** Enough digits for a rate between any two currencies. */
const RATE_UNIT = 1e10;

/** The records of one page, with all that its rows need, under the keys of the app's store. */
export class Results {
    private readonly data: Record<string, unknown> = {};
    private readonly actions = new Map<string, Record<string, SearchReportAction>>();
    /**
     * May hold null, undefined or 0, so callers can add IDs unchecked; finish drops them.
     */
    private readonly people = new Set<number | null | undefined>();

    constructor(
        private readonly reader: Reader,
        private readonly currency: string,
        private readonly query: Query,
    ) {}

    /**
     * Expenses on the same report share one list of actions, so it is fetched once for each place.
     */
    private readonly listExpenseActions = remember((placeID: string) => this.reader.call.store.actions.listNamed(placeID, ACTIONS.TYPE.IOU));
    /**
     * A missing status counts as 0. Remembered by the report object, not by its ID.
     */
    private readonly isOpenToOwner = remember((report: Report) => (report.statusNum ?? 0) <= STATUS_NUM.SUBMITTED && !isForwarded(this.reader.call, report));

    private addAction(reportID: string, action: SearchReportAction): void {
        // Copies what the report has so far, so several rows can add to it. An action added twice
        // stands once, in its later form.
        this.actions.set(reportID, {...this.actions.get(reportID), [action.reportActionID]: action});
        this.people.add(action.actorAccountID);
    }

    private addPolicy(policyID: string | undefined): void {
        const [policy, role] = [this.reader.policy(policyID), this.reader.role(policyID)];
        // Without a role in the workspace the reader gets nothing of it, and rows have to do
        // without.
        if (policy && role) {
            this.data[memberKey(COLLECTION.POLICY, policy.id)] ??= {...policy, role};
        }
    }

    /** @returns false when it was there already, or is not for this reader */
    private addPlace(reportID: string | undefined, fields?: object): boolean {
        const {accountID, records, store} = this.reader.call;
        const key = memberKey(COLLECTION.REPORT, reportID ?? '');
        // The cheap checks stand first: rights are asked for only when there is an ID whose record
        // is not in yet.
        const report = reportID && !this.data[key] && records.canRead(reportID) ? store.getFor(accountID, key) : undefined;
        if (!report) {
            return false;
        }
        this.data[key] = {...report, ...fields};
        const pairsKey = memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, report.reportID);
        this.data[pairsKey] = store.get(pairsKey);
        this.addPolicy(report.policyID);
        // An invoice can go to a workspace instead of a person, and then that one is needed too.
        this.addPolicy(report.invoiceReceiver && 'policyID' in report.invoiceReceiver ? report.invoiceReceiver.policyID : undefined);
        this.people.add(report.ownerAccountID).add(report.managerID);
        return true;
    }

    addMoneyReport(report: Report): void {
        // Several expenses may bring the same report. Its chat and export steps are added only
        // with the first, and not at all when the reader may not see it.
        if (this.addPlace(report.reportID)) {
            this.addPlace(report.chatReportID);
            for (const action of this.reader.history(report).listExportSteps()) {
                this.addAction(report.reportID, action);
            }
        }
    }

    addExpense(expense: Expense): void {
        const {transaction, ownerID, report} = expense;
        const {accountID, store} = this.reader.call;
        const {transactionID, comment} = transaction;
        // An expense on no report has its action in the owner's self chat.
        const placeID = report?.reportID ?? store.findSelfChat(ownerID) ?? '';
        const action: ReportAction | undefined = getIOUActionForTransactionID(this.listExpenseActions(placeID), transactionID);
        const hold = comment?.hold ? store.actions.get(comment.hold) : undefined;
        // For the exchange rate a large amount is converted and divided back: at a rate of 0.5,
        // 1e10 becomes 5e9 and then 0.5. An owner can delete an unreported expense, or one whose
        // report is still open to them, if the card's liability allows it.
        const found: SearchTransaction = {
            ...transaction,
            accountID: ownerID,
            managerID: report?.managerID ?? undefined,
            policyID: report?.policyID,
            canDelete: ownerID === accountID && (!report || this.isOpenToOwner(report)) && canDeleteCardTransactionByLiabilityType(transaction),
            groupAmount: toStoredAmount(report, getWorth(expense, this.currency, this.query)),
            groupCurrency: this.currency,
            groupExchangeRate: convert(RATE_UNIT, getCurrency(transaction), this.currency) / RATE_UNIT,
            isFromOneTransactionReport: report?.transactionCount === 1,
            transactionThreadReportID: action?.childReportID,
            transactionType: getTransactionType(transaction),
            withdrawalID: this.reader.withdrawalFor(expense)?.entryID,
        };
        const violationsKey = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
        this.data[memberKey(COLLECTION.TRANSACTION, transactionID)] = found;
        this.data[violationsKey] = store.get(violationsKey);
        this.people.add(ownerID);
        if (report) {
            this.addMoneyReport(report);
        }
        if (action) {
            this.addAction(placeID, action);
        }
        if (hold) {
            // The hold's action is filed under the report it was found on, which need not be the
            // expense's own.
            this.addAction(hold.reportID, hold.action);
        }
    }

    addMessage({action, report}: Message): void {
        if (this.addPlace(report.reportID)) {
            // A chat without a name is called after those who are in it.
            for (const accountID of report.reportName ? [] : Object.keys(report.participants ?? {})) {
                // Object keys are texts, while the set holds numbers; unconverted, one person
                // could be in it twice.
                this.people.add(Number(accountID));
            }
        }
        // Stands outside the condition, because a second message of the same chat finds the place
        // already there.
        this.addAction(report.reportID, {...action, accountID: action.actorAccountID, reportID: report.reportID});
    }

    addTask(task: Report): void {
        this.addPlace(task.reportID, {accountID: task.ownerAccountID});
    }

    addGroup({id, entry}: Group): void {
        this.data[`${GROUP_KEY_PREFIX}${id}`] = entry;
        // Not every kind of group stands for a person, so the entry is asked first.
        this.people.add('accountID' in entry ? entry.accountID : undefined);
    }

    finish(): Record<string, unknown> {
        // Each person is looked up once, however many rows name them.
        const accountIDs = [...this.people].filter((accountID): accountID is number => !!accountID);
        return {
            ...this.data,
            ...Object.fromEntries([...this.actions].map(([reportID, actions]) => [memberKey(COLLECTION.REPORT_ACTIONS, reportID), actions])),
            [PERSONAL_DETAILS_LIST]: Object.fromEntries(this.reader.call.store.listDetails(accountIDs).map((details) => [details.accountID, details])),
        };
    }
}
