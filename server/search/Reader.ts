import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {getDayIn} from '@/common/localDay';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isFinishedExport} from '@/libs/model/ReportUtils/facts/exports';
import type {Policy, Report, ReportAction, Transaction} from '@/types';
import type {Call} from '../commands/command';
import {isActionFor} from '../records/access';
import {listFeedsOf} from '../records/cards/companyCards';
import {isDeleted} from '../records/chats/chats';
import {isWorkspaceReport} from '../records/reports/moneyReports';
import {remember} from '../remember';
import {getLocale} from '../words';
import {listFormerNames} from './formerNames';
import {getSettlementKey, getWithdrawalKey, type Withdrawal} from './withdrawals';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, SPLIT_REPORT_ID, STATUS_NUM, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;

export type Expense = {transaction: Transaction; ownerID: number; report: Report | undefined};
export type Message = {action: ReportAction; report: Report};

/** What one person's search may look at. It lives for one command, and reads nothing twice and nothing that no filter asks for. */
export class Reader {
    private readonly joined: ReadonlySet<string>;

    constructor(readonly call: Call) {
        this.joined = new Set(call.store.listReportsOf(call.accountID));
    }

    /** Sorts texts as the reader's app does. */
    readonly compareTexts = (one: string, other: string) => this.collator().compare(one, other);
    private readonly collator = remember<void, Intl.Collator>(
        () => new Intl.Collator(getLocale(this.call.store, this.call.accountID), {numeric: true, caseFirst: 'upper'}),
    );

    /** The day where the reader lives: at a moment, or now. */
    getDay(time = this.call.now): string {
        return getDayIn(this.timezone(), parseStoredTime(time).getTime());
    }
    private readonly timezone = remember<void, string | undefined>(() => this.call.store.getDetails(this.call.accountID).timezone?.selected);

    readonly role = remember((policyID: string | undefined) => (policyID ? this.call.store.getPolicyRole(policyID, this.call.accountID) : undefined));
    readonly policy = remember((policyID: string | undefined): Policy | undefined => (policyID ? this.call.store.getPolicy(policyID) : undefined));
    readonly feeds = remember((policyID: string | undefined) => (policyID ? listFeedsOf(this.call.store, policyID) : []));
    readonly report = remember((reportID: string | undefined) => (reportID ? this.call.store.getReport(reportID) : undefined));
    readonly name = remember((accountID: number | null | undefined) => (accountID ? (this.call.store.getDetails(accountID).displayName ?? '') : ''));
    readonly ownFields = remember((reportID: string) => this.call.store.getOwn(this.call.accountID, memberKey(COLLECTION.REPORT, reportID)));

    /** Saved searches and links name categories and tags as they were called then. */
    readonly formerNames = remember((policyID: string = '') => {
        const {store} = this.call;
        return {
            category: listFormerNames(store, policyID, 'categories', store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policyID))),
            tags: Object.values(store.get(memberKey(COLLECTION.POLICY_TAGS, policyID)) ?? {})
                .toSorted((one, other) => one.orderWeight - other.orderWeight)
                .map(({tags}, level) => listFormerNames(store, policyID, level, tags)),
        };
    });

    /** The payment that stands, and the exports, the oldest first. */
    readonly history = remember((report: Report) => {
        const {IOU, MARKED_REIMBURSED, REIMBURSED, EXPORTED_TO_CSV, EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE} = ACTIONS.TYPE;
        const list = (...names: ReportAction['actionName'][]) =>
            this.call.store.actions.listNamed(report.reportID, ...names).toSorted((one, other) => one.created.localeCompare(other.created));
        const listExportSteps = remember<void, ReportAction[]>(() => list(EXPORTED_TO_CSV, EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE));
        return {
            findPayment: remember<void, ReportAction | undefined>(() =>
                report.statusNum === STATUS_NUM.REIMBURSED
                    ? list(IOU, MARKED_REIMBURSED, REIMBURSED).findLast((action) => action.actionName !== IOU || isPayAction(action))
                    : undefined,
            ),
            /** Also those that have failed, and why. */
            listExportSteps,
            listExports: remember<void, ReportAction[]>(() => listExportSteps().filter(isFinishedExport)),
        };
    });

    /** The company's bank account is not its members' business. */
    readonly withdrawal = remember((report: Report | undefined) =>
        report && this.overlooks(report) ? this.call.store.get(getWithdrawalKey(report.reportID)) : undefined,
    );

    private readonly settlement = remember((chargeID: string | undefined) => (chargeID ? this.call.store.get(getSettlementKey(chargeID)) : undefined));

    /** What somebody is paid back leaves the bank with the payout of their report, and what a company card has paid with the card's bill. */
    withdrawalFor({transaction, report}: Expense): Withdrawal | undefined {
        const settlement = report && this.overlooks(report) ? this.settlement(transaction.chargeID) : undefined;
        const withdrawal = settlement ?? this.withdrawal(report);
        const isPaidBack = transaction.reimbursable !== false;
        return withdrawal && (withdrawal.type === CONST.SEARCH.WITHDRAWAL_TYPE.REIMBURSEMENT) === isPaidBack ? withdrawal : undefined;
    }

    /** Admins and auditors see all expenses of their workspace. */
    private overlooks(report: Report): boolean {
        const role = this.role(report.policyID);
        return isWorkspaceReport(report) && !!role && role !== CONST.POLICY.ROLE.USER;
    }

    /** Less than they may read: rooms that are open to them but which they have not joined are not searched. */
    private isTheirs(report: Report): boolean {
        const visited = new Set<string>();
        for (let place: Report | undefined = report; place && !visited.has(place.reportID); place = this.report(place.parentReportID)) {
            if (this.joined.has(place.reportID) || this.overlooks(place)) {
                return true;
            }
            visited.add(place.reportID);
        }
        return false;
    }

    listReports(...types: string[]): Report[] {
        const rows = this.call.database.all<{value: string}>(
            "SELECT value FROM records WHERE key >= ?1 AND key < ?1 || '~' AND json_extract(value, '$.type') IN (SELECT types.value FROM json_each(?2) types)",
            COLLECTION.REPORT,
            JSON.stringify(types),
        );
        // The key says what the value is.
        return rows.map(({value}) => JSON.parse(value) as Report).filter((report) => this.isTheirs(report));
    }

    /** The expenses on these reports, and when asked the reader's own on none. Bills and what has been split count through their parts. */
    listExpenses(reports: readonly Report[], withUnreported: boolean): Expense[] {
        const {accountID, store} = this.call;
        const expenses: Expense[] = [];
        for (const report of withUnreported ? [...reports, undefined] : reports) {
            for (const {transaction, ownerID} of store.expenses.listOn(report?.reportID ?? UNREPORTED_REPORT_ID)) {
                if ((report || ownerID === accountID) && transaction.reportID !== SPLIT_REPORT_ID) {
                    expenses.push({transaction, ownerID, report});
                }
            }
        }
        return expenses;
    }

    /** What people have written, wherever it stands. */
    listMessages(): Message[] {
        const {accountID, store} = this.call;
        return this.listReports(...Object.values(TYPE)).flatMap((report) =>
            store.actions
                .listNamed(report.reportID, ACTIONS.TYPE.ADD_COMMENT)
                .filter((action) => isActionFor(accountID, action) && !isDeleted(action))
                .map((action) => ({action, report})),
        );
    }
}
