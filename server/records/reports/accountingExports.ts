import {COMMON_CONST, CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getConnectedIntegration, getPreferredExporters, getValidConnectedIntegration, hasIntegrationAutoSync} from '@/libs/model/PolicyUtils/facts/connections';
import {arePaymentsEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {isFinishedExport} from '@/libs/model/ReportUtils/facts/exports';
import type {ConnectionName, Maybe, Policy, Report} from '@/types';
import type {Services} from '../../Services';
import {buildEvent, createID} from '../builders';
import {getNextTime} from '../chats/chats';
import type {Records} from '../Records';
import {readBooksNotes} from '../workspaces/booksNotes';
import {moveExpenseReport} from './expenseReports';
import {getAmountDue, policyOf} from './moneyReports';
import {letAdminsFollow} from './reportPlaces';

const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;
const {NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
const {CASH} = COMMON_CONST.INTEGRATIONS.ACCOUNTING_METHOD;

/** What can go wrong with an export: the accounting system doesn't want the report. */
export const REFUSED_EXPORT = 'refusedExport';

const DELAY_MS = 500;

const CLOSED_PERIOD = 'The period of this report is closed in your books.';

type Export = {connectionName: ConnectionName; reportActionID?: string; markedManually?: boolean; automaticAction?: boolean};

/** Why the accounting system doesn't take a report, if it doesn't. */
function findObstacle({troubles}: Pick<Services, 'troubles'>, policy: Policy | undefined, name: ConnectionName): string | undefined {
    if (getValidConnectedIntegration(policy) !== name) {
        return CONST.ERROR.INTEGRATION_MESSAGE_INVALID_CREDENTIALS;
    }
    return troubles.take(name, REFUSED_EXPORT) ? CLOSED_PERIOD : undefined;
}

/**
 * Puts a report into the books of its workspace. Its history tells where it went, or why not. No accounting system is behind this server: it
 * notes the export, and sends nothing anywhere.
 */
export function exportReport(
    services: Pick<Services, 'troubles'>,
    records: Records,
    report: Report,
    now: string,
    {connectionName, reportActionID = createID(), ...details}: Export,
): void {
    const {reportID, managerID, stateNum, statusNum} = report;
    const label = NAME_USER_FRIENDLY[connectionName];
    const obstacle = details.markedManually ? undefined : findObstacle(services, policyOf(records, report), connectionName);
    const hasExportError = !!obstacle;
    const read = () => records.store.getReport(reportID) ?? report;
    // What an earlier export has brought there stays in the books.
    const isExportedToIntegration = !hasExportError || !!report.isExportedToIntegration;
    const state = {managerID, stateNum, statusNum, isExportedToIntegration, hasExportError};
    const exported = {label, lastModified: now, inProgress: hasExportError, ...details};
    letAdminsFollow(records, report);
    moveExpenseReport(
        records,
        read(),
        state,
        buildEvent(now, records.accountID, ACTIONS.TYPE.EXPORTED_TO_INTEGRATION, `exported to ${label}`, exported, reportActionID),
    );
    if (obstacle) {
        const reason = {label, result: {messages: [obstacle]}};
        const created = getNextTime(records, reportID, now);
        const complaint = buildEvent(created, records.accountID, ACTIONS.TYPE.INTEGRATIONS_MESSAGE, `failed to export to ${label}`, reason);
        moveExpenseReport(records, read(), state, complaint);
    }
}

/** Expenses that leave an exported report for one of their own are in the books already. */
export function takeExportAlong(records: Records, {reportID: fromID, isExportedToIntegration}: Report, reportID: string, now: string): void {
    const exported = findNewestAction(records.store.actions.listNamed(fromID, ACTIONS.TYPE.EXPORTED_TO_INTEGRATION), isFinishedExport);
    if (isExportedToIntegration && exported) {
        records.addAction(reportID, {...exported, reportActionID: createID(), created: getNextTime(records, reportID, now)});
        records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {isExportedToIntegration});
    }
}

/** Settings lie in the connection itself, in its export settings, or one level deeper. */
function getMethod({connections}: Policy, name: ConnectionName): string | undefined {
    switch (name) {
        case 'netsuite':
            return connections?.netsuite?.options?.config?.accountingMethod;
        case 'quickbooksOnline':
            return connections?.quickbooksOnline?.config?.accountingMethod;
        default:
            return connections?.[name]?.config?.export?.accountingMethod;
    }
}

/** Whether the workspace exports a report by itself, but not before it is paid. Nobody ever pays where payments are off, or where nothing is owed. */
export function waitsForPayment(report: Report, policy: Maybe<Policy>): boolean {
    const name = getConnectedIntegration(policy);
    const isPaid = report.statusNum === STATUS_NUM.REIMBURSED && !report.isWaitingOnBankAccount;
    const isWanted = !!policy && !!name && hasIntegrationAutoSync(policy, name) && getMethod(policy, name) === CASH;
    return isWanted && !isPaid && arePaymentsEnabled(policy) && getAmountDue(report) !== 0;
}

/** Whether the system has refused a report only because it let nobody in, which somebody has mended since. */
function wasLockedOut({store}: Services, {reportID}: Report, policy: Policy, name: ConnectionName): boolean {
    const {INTEGRATIONS_MESSAGE} = ACTIONS.TYPE;
    const refusal = findNewestAction(store.actions.listNamed(reportID, INTEGRATIONS_MESSAGE), () => true);
    const {result} = getOriginalMessageOfType(refusal, INTEGRATIONS_MESSAGE) ?? {};
    return getValidConnectedIntegration(policy) === name && !!result?.messages?.includes(CONST.ERROR.INTEGRATION_MESSAGE_INVALID_CREDENTIALS);
}

function isDue(services: Services, report: Report, policy: Policy, name: ConnectionName): boolean {
    const {APPROVED, CLOSED, REIMBURSED} = STATUS_NUM;
    const isFinished = report.type === TYPE.EXPENSE && [APPROVED, CLOSED, REIMBURSED].some((statusNum) => statusNum === report.statusNum);
    return (
        isFinished &&
        !report.isExportedToIntegration &&
        !waitsForPayment(report, policy) &&
        (!report.hasExportError || wasLockedOut(services, report, policy, name))
    );
}

/**
 * Exports a report that has been approved or paid, where the workspace does that by itself. One that was refused waits for somebody to look at
 * it. Whatever else follows from the same step comes first.
 */
export function exportByItself(services: Services, reportID: string): void {
    const find = () => {
        const report = services.store.getReport(reportID);
        const policy = report && policyOf(services, report);
        const connectionName = getConnectedIntegration(policy);
        return policy && connectionName && hasIntegrationAutoSync(policy, connectionName) ? {report, policy, connectionName} : undefined;
    };
    if (!find()) {
        return;
    }
    services.later(DELAY_MS, (recordsOf, now) => {
        const {report, policy, connectionName} = {...find()};
        if (report && policy && connectionName && isDue(services, report, policy, connectionName)) {
            const [exporter = policy.owner] = getPreferredExporters(policy);
            const records = recordsOf(services.accounts.ensure(exporter).accountID);
            exportReport(services, records, report, getNextTime(records, reportID, now), {connectionName, automaticAction: true});
        }
    });
}

/** When the report was approved, closed or paid, whatever came last. */
function getFinishedTime({store}: Services, {reportID, approved = '', submitted = ''}: Report): string {
    const payments = store.actions.listNamed(reportID, ACTIONS.TYPE.IOU).filter(isPayAction);
    return [approved, submitted, ...payments.map(({created}) => created)].toSorted().at(-1) ?? '';
}

/**
 * Exports what no step has brought into the books, as it was finished while the workspace exported by hand, later or not at all. Reports from before
 * the connection may be there already, so they wait for somebody who knows.
 */
export function exportWhatIsDue(services: Services, policyID: string): void {
    const {store} = services;
    const policy = store.getPolicy(policyID);
    const name = getConnectedIntegration(policy);
    const {connectedAt} = readBooksNotes(store, policyID) ?? {};
    if (!policy || !name || !connectedAt || !hasIntegrationAutoSync(policy, name)) {
        return;
    }
    for (const report of store.listReportsOfPolicy(policyID)) {
        if (isDue(services, report, policy, name) && getFinishedTime(services, report) >= connectedAt) {
            exportByItself(services, report.reportID);
        }
    }
}
