import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {isMoneyRequestAction, isReportPreviewAction} from '@/libs/model/ReportActionsUtils';
import {isIOUReport, updateReportPreview} from '@/libs/model/ReportUtils';
import {isTransactionPendingDelete, wasNeverMade} from '@/libs/model/TransactionUtils';
import {judgeExpense, readCircumstances, readWorkspaceRules, withHoldMark} from '@/libs/model/ViolationsUtils';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getPolicy} from '@/libs/records/policies';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions, getStoredViolations, getTransaction} from '@/libs/records/transactions';
import type {UpdateLists} from '@/libs/records/updateLists';
import {createErrorKey, getMicroSecondKorundErrorWithTranslationKey, isReceiptError} from '@/libs/text/ErrorUtils';
import type {Errors, Policy, Report, ReportAction, Transaction, TransactionViolations} from '@/types';
import type {PolicyParams} from '../newExpense/types';
import {isBlocking, isUserAwaited, predictNextStep, setNextStepUpdate, waitsForUser} from '../newExpense/verdicts';
import {findSpender} from './place';
import {countsOn, recount} from './totals';

const {REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * What one command does to expenses that exist. Say how each will be; `finish` works out what follows for their reports: violations, totals,
 * who owes, the next step, the preview and the chat's mark. Nothing is written, and a refusal takes everything back.
 */
export class Ledger {
    /** The errors of one refusal have one key, so closing one closes the others. */
    private readonly errorKey = createErrorKey();

    private readonly expenses = new Map<string, Transaction>();

    private readonly violations = new Map<string, TransactionViolations>();

    private readonly clearedErrors = new Map<string, Record<string, null> | null>();

    private readonly reports = new Map<string, Report>();

    private readonly droppedReportIDs = new Set<string>();

    private readonly changed: KorundUpdate[] = [];

    private readonly accepted: KorundUpdate[] = [];

    private readonly refused: KorundUpdate[] = [];

    /** @param given what the screen has of the workspace */
    constructor(private readonly given: PolicyParams = {}) {}

    // Records as they will be

    getExpense(transactionID: string): Transaction | undefined {
        return this.expenses.get(transactionID) ?? getTransaction(transactionID);
    }

    getViolations(transactionID: string): TransactionViolations {
        return this.violations.get(transactionID) ?? getStoredViolations(transactionID) ?? [];
    }

    getReport(reportID: string | undefined): Report | undefined {
        return this.reports.get(reportID ?? '') ?? getReport(reportID);
    }

    getPolicy(report: Report | undefined): Policy | undefined {
        const {policy} = this.given;
        return isIOUReport(report) ? undefined : policy && policy.id === report?.policyID ? policy : getPolicy(report?.policyID);
    }

    // Changes

    /** One that waits to be deleted leaves its report at once, and the device when the server agrees. */
    putExpense(transaction: Transaction): void {
        this.expenses.set(transaction.transactionID, transaction);
    }

    /** Marks the whole expense as on its way. One that is still to be made keeps that mark. */
    putPendingExpense(transaction: Transaction): void {
        this.putExpense({...transaction, pendingAction: transaction.pendingAction ?? UPDATE});
        this.onSuccess(mergeUpdate(memberKey(TRANSACTION, transaction.transactionID), {pendingAction: null}));
    }

    putViolations(transactionID: string, violations: TransactionViolations): void {
        this.violations.set(transactionID, violations);
    }

    /** A new report, or one in another state. Its totals are those before this command. */
    putReport(report: Report): void {
        this.reports.set(report.reportID, report);
    }

    dropReport(reportID: string): void {
        this.droppedReportIDs.add(reportID);
        this.change(setUpdate(memberKey(REPORT, reportID), null), setNextStepUpdate(reportID, null));
    }

    addAction(reportID: string, action: ReportAction): void {
        this.change(mergeActionUpdate(reportID, action.reportActionID, action));
        this.onSuccess(mergeActionUpdate(reportID, action.reportActionID, {pendingAction: null, isOptimisticAction: null}));
        if (getReport(reportID)) {
            // An event is told in the expense's own chat, where it is no news to whoever has caused it.
            const read = !isMoneyRequestAction(action) && {lastReadTime: action.created};
            this.change(mergeReportUpdate(reportID, {lastVisibleActionCreated: action.created, ...read}));
        }
    }

    change(...updates: KorundUpdate[]): void {
        this.changed.push(...updates);
    }

    onSuccess(...updates: KorundUpdate[]): void {
        this.accepted.push(...updates);
    }

    onFailure(...updates: KorundUpdate[]): void {
        this.refused.push(...updates);
    }

    buildErrors(message: PlainTranslationKey): Errors {
        return getMicroSecondKorundErrorWithTranslationKey(message, this.errorKey);
    }

    /** Says on the expense why the command was refused. What an earlier one was refused for goes. */
    showErrorOn(transactionID: string, message: PlainTranslationKey): void {
        const stored = getTransaction(transactionID);
        if (!stored) {
            return;
        }
        // A receipt that could not be sent, and an expense that was never made, still wait for the user.
        const errors = Object.entries(stored.errors ?? {});
        const settled = wasNeverMade(stored) ? [] : errors.filter(([, error]) => !isReceiptError(error));
        const cleared = Object.fromEntries(settled.map(([key]) => [key, null]));
        this.onFailure(mergeUpdate(memberKey(TRANSACTION, transactionID), {errors: {...cleared, ...this.buildErrors(message)}}));
        if (settled.length > 0) {
            this.clearedErrors.set(transactionID, settled.length < errors.length ? cleared : null);
        }
    }

    /** Call it once, right before the write. */
    finish(): UpdateLists {
        for (const transaction of this.expenses.values()) {
            this.saveExpense(transaction);
        }
        for (const [transactionID, errors] of this.clearedErrors) {
            this.change(mergeUpdate(memberKey(TRANSACTION, transactionID), {errors}));
        }
        for (const [transactionID, violations] of this.violations) {
            if (!isEqual(violations, getStoredViolations(transactionID) ?? [])) {
                this.change(setUpdate(memberKey(TRANSACTION_VIOLATIONS, transactionID), violations));
            }
        }
        const touchedIDs = [...this.expenses.keys(), ...this.violations.keys()];
        const reportIDs = touchedIDs.flatMap((transactionID) => [getTransaction(transactionID)?.reportID, this.getExpense(transactionID)?.reportID]);
        for (const reportID of new Set([...this.reports.keys(), ...reportIDs])) {
            const report = this.getReport(reportID);
            if (report && !this.droppedReportIDs.has(report.reportID)) {
                this.saveReport(report);
            }
        }
        return {optimisticData: this.changed, successData: this.accepted, failureData: [...buildFailureUpdates(this.changed), ...this.refused]};
    }

    private saveExpense(transaction: Transaction): void {
        const {transactionID} = transaction;
        const key = memberKey(TRANSACTION, transactionID);
        this.change(setUpdate(key, transaction));
        if (isTransactionPendingDelete(transaction)) {
            this.putViolations(transactionID, []);
            this.onSuccess(setUpdate(key, null), setUpdate(memberKey(TRANSACTION_VIOLATIONS, transactionID), null));
            return;
        }
        const report = this.getReport(transaction.reportID);
        const policy = this.getPolicy(report);
        if (policy) {
            const expense = {...readWorkspaceRules(policy, this.given), ...readCircumstances(report, transaction), transaction};
            this.putViolations(transactionID, judgeExpense(expense, withHoldMark(this.getViolations(transactionID), transaction)));
        }
    }

    private saveReport(before: Report): void {
        const {reportID} = before;
        const counts = (transaction: Transaction) => countsOn(before, transaction);
        const coming = [...this.expenses.values()].filter(counts);
        const going = [...this.expenses.keys()].flatMap((transactionID) => getTransaction(transactionID) ?? []).filter(counts);
        const listAll = () => [...getReportTransactions(reportID).filter((other) => !this.expenses.has(other.transactionID) && counts(other)), ...coming];
        const {report: counted, isExact} = recount(before, {
            coming,
            going,
            listAll,
            findSpender: (transaction) => findSpender(getTransaction(transaction.transactionID) ?? transaction),
        });
        const hasViolations = () => listAll().some(({transactionID}) => isBlocking(this.getViolations(transactionID)));
        const {keyed, inParts} = predictNextStep(counted, this.getPolicy(counted), hasViolations);
        const report = {...counted, nextStep: keyed, ...(!isExact && {pendingFields: {...counted.pendingFields, total: UPDATE}})};
        this.change(setUpdate(memberKey(REPORT, reportID), report), setNextStepUpdate(reportID, inParts));
        if (!isExact) {
            this.onSuccess(mergeReportUpdate(reportID, {pendingFields: {total: null}}));
        }
        this.saveInChat(report);
    }

    private saveInChat(report: Report): void {
        const chat = getReport(report.chatReportID);
        if (!chat) {
            return;
        }
        const stored = getReport(report.reportID);
        if (waitsForUser(report) !== waitsForUser(stored)) {
            this.change(mergeReportUpdate(chat.reportID, {hasOutstandingChildRequest: isUserAwaited(chat, report, stored)}));
        }
        const preview = getReportAction(chat.reportID, report.parentReportActionID);
        if (isReportPreviewAction(preview)) {
            this.change(
                mergeActionUpdate(chat.reportID, preview.reportActionID, {
                    ...(report.total !== stored?.total && {message: updateReportPreview(report, preview).message}),
                    childMoneyRequestCount: report.transactionCount,
                    childOwnerAccountID: report.ownerAccountID,
                    childManagerAccountID: report.managerID ?? undefined,
                    childStateNum: report.stateNum,
                    childStatusNum: report.statusNum,
                }),
            );
        }
    }
}
