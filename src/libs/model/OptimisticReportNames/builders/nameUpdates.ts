import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund';
import {memberKey, mergeUpdate} from '@/korund';
import {mergeValues} from '@/korund/merge';
import {Log} from '@/libs/base/Log';
import {readsChangeOfPolicy} from '@/libs/model/ReportTitleFormula/facts/reads';
import {FORMULA_PART_TYPES, parse} from '@/libs/model/ReportTitleFormula/facts/syntax';
import type {FormulaContext} from '@/libs/model/ReportTitleFormula/texts/compute';
import {compute, requiresBackendComputation} from '@/libs/model/ReportTitleFormula/texts/compute';
import {getTitleReportField} from '@/libs/model/ReportUtils/facts/reportFields';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {isAmountUnknown} from '@/libs/model/TransactionUtils/facts/states';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfPolicy} from '@/libs/records/reports';
import {getReportTransactions, getTransaction} from '@/libs/records/transactions';
import type {UpdateLists} from '@/libs/records/updateLists';
import type {Maybe, Report} from '@/types';
import type {UpdateContext} from '../relations/context';
import {canUseCustomReportNames} from '../relations/context';
import {removesTitleField, shouldUpdateTitleField, updateTitleFieldToMatchPolicy} from './titleField';

const {COLLECTION} = KORUNDKEYS;
const {STATE_NUM, TYPE, UNSUPPORTED_TYPE} = CONST.REPORT;

const TYPES_WITH_TITLE: readonly unknown[] = [TYPE.EXPENSE, TYPE.INVOICE, UNSUPPORTED_TYPE.BILL, UNSUPPORTED_TYPE.PAYCHECK, 'trip'];

const COLLECTIONS = [
    ['report', COLLECTION.REPORT],
    ['policy', COLLECTION.POLICY],
    ['transaction', COLLECTION.TRANSACTION],
] as const;

type NewName = {name: string; isPending?: boolean};

/** A request may come without the other lists. */
type NamedLists = Pick<UpdateLists, 'optimisticData'> & Partial<UpdateLists>;

/** The record that an update changes. Nothing for a removal, and for records that no title is made of. */
function getSubject({key, value}: KorundUpdate) {
    const match = isRecord(value) ? COLLECTIONS.find(([, prefix]) => key.startsWith(prefix)) : undefined;
    return match && {kind: match[0], id: key.slice(match[1].length)};
}

/** A list of updates has forgotten the types of its values: the key has told which one this is. */
const afterUpdate = <Value>(stored: Value | undefined, update: KorundUpdate) => mergeValues(stored ?? {}, update.value) as Value;

function getFormula(report: Maybe<Report>): string | undefined {
    return TYPES_WITH_TITLE.includes(report?.type) ? getTitleReportField(getPolicy(report?.policyID)?.fieldList ?? {})?.defaultValue : undefined;
}

/** Whether the report's workspace names it by a formula. */
export function shouldComputeReportName(report: Maybe<Report>): boolean {
    return !!getFormula(report);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getReportByTransactionID(transactionID: string | undefined): Report | undefined {
    return getReport(getTransaction(transactionID)?.reportID);
}

/** @param updates what is about to change: maybe it brings the report's first expense */
function isTotalUnknown({reportID, total}: Report, updates: readonly KorundUpdate[]): boolean {
    if (total) {
        return false;
    }
    const expenses = new Map(getReportTransactions(reportID).map((expense) => [expense.transactionID, expense]));
    for (const update of updates) {
        const subject = getSubject(update);
        if (subject?.kind === 'transaction') {
            expenses.set(subject.id, afterUpdate(getTransaction(subject.id), update));
        }
    }
    return [...expenses.values()].some((expense) => expense.reportID === reportID && isAmountUnknown(expense));
}

function getFormulaContext(report: Report, updates: readonly KorundUpdate[] = []): FormulaContext {
    return {
        report,
        policy: getPolicy(report.policyID),
        reportTransactions: getReportTransactions(report.reportID),
        isTotalUnknown: isTotalUnknown(report, updates),
        submitterPersonalDetails: getPersonalDetail(report.ownerAccountID),
        managerPersonalDetails: getPersonalDetail(report.managerID),
    };
}

/** A report without a title field of its own was named by hand, unless it is called just what the formula says. */
function wasNamedByHand(report: Report): boolean {
    return !shouldUpdateTitleField(report) && report.reportName !== compute(getFormula(report), getFormulaContext(report));
}

/** The title that a report has after an update, when that is another one. Without a stored report the update creates it. */
export function computeReportNameIfNeeded(
    stored: Report | undefined,
    update: KorundUpdate,
    context: UpdateContext,
    updates: readonly KorundUpdate[] = [update],
): NewName | undefined {
    const subject = getSubject(update);
    const before = stored ?? afterUpdate<Report>(undefined, update);
    const formula = getFormula(before);
    const parts = parse(formula);
    if (!subject || !parts.some(({type}) => type === FORMULA_PART_TYPES.REPORT || (type === FORMULA_PART_TYPES.FIELD && subject.kind === 'report'))) {
        return undefined;
    }

    const report = subject.kind === 'report' && subject.id === before.reportID ? afterUpdate(before, update) : before;
    const policy = getPolicy(before.policyID);
    const formulaContext: FormulaContext = {
        ...getFormulaContext(report, updates),
        policy: subject.kind === 'policy' && subject.id === before.policyID ? afterUpdate(policy, update) : policy,
        transaction: subject.kind === 'transaction' ? afterUpdate(getTransaction(subject.id), update) : undefined,
    };
    if (requiresBackendComputation(parts, formulaContext)) {
        return context.isOffline ? {name: before.reportName ?? '', isPending: true} : undefined;
    }
    const name = compute(formula, formulaContext);
    if (!name || name === before.reportName || (stored && wasNamedByHand(stored))) {
        return undefined;
    }
    Log.info('[OptimisticReportNames] Report name computed', false, {updateType: subject.kind, isNewReport: !stored});
    return {name};
}

/** Paid and archived reports keep the title that they had. */
function followsWorkspace(report: Report): boolean {
    return TYPES_WITH_TITLE.includes(report.type) && (report.stateNum ?? STATE_NUM.OPEN) <= STATE_NUM.APPROVED && !isReportIDArchived(report.reportID);
}

function changesTitles(policyID: string, value: unknown): boolean {
    const formula = getTitleReportField(getPolicy(policyID)?.fieldList ?? {})?.defaultValue;
    return readsChangeOfPolicy(formula, (field) => isRecord(value) && field in value);
}

/** The IDs of the reports whose title an update may change. */
function findTouchedReports(update: KorundUpdate): string[] {
    const subject = getSubject(update);
    switch (subject?.kind) {
        case 'report':
            return [subject.id];
        case 'policy':
            return subject.id !== CONST.POLICY.ID_FAKE && changesTitles(subject.id, update.value)
                ? getReportsOfPolicy(subject.id)
                      .filter(followsWorkspace)
                      .map(({reportID}) => reportID)
                : [];
        case 'transaction': {
            const report = getReport(afterUpdate(getTransaction(subject.id), update).reportID);
            return report ? [report.reportID] : [];
        }
        default:
            return [];
    }
}

/** A report that an update creates follows the formula from then on. */
function giveTitleField(update: KorundUpdate): KorundUpdate[] {
    const subject = getSubject(update);
    const created = subject?.kind === 'report' && !getReport(subject.id) ? afterUpdate<Report>(undefined, update) : undefined;
    return shouldComputeReportName(created) ? updateTitleFieldToMatchPolicy(subject?.id, getPolicy(created?.policyID)) : [];
}

/** A merge behind a removal would bring the report back as a record that holds only a name. */
function unlessRemovedBy(own: readonly KorundUpdate[] = [], added: readonly KorundUpdate[]): KorundUpdate[] {
    const lastValues = new Map(own.map(({key, value}) => [key, value]));
    return added.filter(({key}) => lastValues.get(key) !== null);
}

/** A request's lists of updates with the titles that follow from them. The server has the last word; this shows them at once. */
export function updateOptimisticReportNamesFromUpdates(
    optimisticData: KorundUpdate[],
    context: UpdateContext,
    successData?: KorundUpdate[],
    failureData?: KorundUpdate[],
): NamedLists {
    if (!canUseCustomReportNames(context) || !context.hasRecords) {
        return {optimisticData, successData, failureData};
    }
    Log.info('[OptimisticReportNames] Processing optimistic updates for report names', false, {updatesCount: optimisticData.length});

    const names = optimisticData.flatMap(giveTitleField);
    const onSuccess: KorundUpdate[] = [];
    const onFailure: KorundUpdate[] = buildFailureUpdates(names);
    for (const update of optimisticData) {
        for (const reportID of findTouchedReports(update).filter((id) => !removesTitleField(optimisticData, id))) {
            const stored = getReport(reportID);
            const result = computeReportNameIfNeeded(stored, update, context, optimisticData);
            const key = memberKey(COLLECTION.REPORT, reportID);
            if (result?.isPending) {
                const settled = mergeUpdate(key, {pendingFields: {reportName: null}});
                names.push(mergeUpdate(key, {reportName: result.name, pendingFields: {reportName: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}));
                onSuccess.push(settled);
                onFailure.push(settled);
            } else if (result) {
                names.push(mergeUpdate(key, {reportName: result.name}));
                onFailure.push(...(stored ? [mergeUpdate(key, {reportName: stored.reportName ?? null})] : []));
            }
        }
    }

    const optimistic = unlessRemovedBy(optimisticData, names);
    const success = unlessRemovedBy([...optimisticData, ...(successData ?? [])], onSuccess);
    const failure = unlessRemovedBy([...optimisticData, ...(failureData ?? [])], onFailure);
    Log.info('[OptimisticReportNames] Processing completed', false, {
        additionalOptimisticUpdatesCount: optimistic.length,
        additionalSuccessUpdatesCount: success.length,
        additionalFailureUpdatesCount: failure.length,
    });
    return {
        optimisticData: [...optimisticData, ...optimistic],
        successData: [...(successData ?? []), ...success],
        failureData: [...(failureData ?? []), ...failure],
    };
}
