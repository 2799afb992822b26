/** Steps of reports that are taken from the results. Nothing is shown beforehand: the row waits, and then shows what the server has made of it. */
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeCollectionUpdate} from '@/korund';
import {mergeSnapshotUpdate} from '@/libs/actions/IOU/searchUpdate';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils';
import {buildOptimisticExportIntegrationAction, getSpendOfReport, getSubmittedState, type SpendBreakdown} from '@/libs/model/ReportUtils';
import {readReportEntry} from '@/libs/model/SearchUIUtils';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {translateLocal} from '@/libs/text/Localize';
import {Growl} from '@/libs/ui/Growl';
import type {ConnectionName, Errors, Maybe, PaymentType, Policy, Report, SearchKey} from '@/types';
import {findSearchedReport} from './followStore';
import {forgetRefusal} from './requests';

const {REPORT, REPORT_METADATA, SNAPSHOT} = KORUNDKEYS.COLLECTION;
const {APPROVE, EXPORT, PAY, SUBMIT, UNAPPROVED_CARD, UNAPPROVED_CASH} = CONST.SEARCH.SEARCH_KEYS;

export type InvoicePaymentData = {policyID?: string; payAsBusiness?: boolean; bankAccountID?: number; paymentMethod?: string};
export type PaymentData = InvoicePaymentData & {reportID: string; amount: number; paymentType: PaymentType};

/** Time to read a sentence that nobody expects. */
const REFUSAL_MS = 6000;

const isFound = (hash: number, reportID: string) => !!readReportEntry(Korund.get(memberKey(SNAPSHOT, hash))?.data, reportID);

/** Only where the report is: a merge into one that the device lacks would make a report of nothing but its error. */
function putErrors(hash: number, reportID: string, errors: Errors | null): KorundUpdate[] {
    if (!errors) {
        forgetRefusal(memberKey(REPORT, reportID));
    }
    return [
        ...(getReport(reportID) ? [mergeReportUpdate(reportID, {errors})] : []),
        ...(isFound(hash, reportID) ? [mergeSnapshotUpdate(hash, {[memberKey(REPORT, reportID)]: {errors}})] : []),
    ];
}

/** Closes the error that a row shows of its report. */
export function clearReportErrorsOnSearch(hash: number, reportID: string): void {
    Korund.update(putErrors(hash, reportID, null));
}

/** What the results show of each report. A total that waits for an exchange rate, nobody has seen. */
function readSeenAmounts(hash: number, reportIDs: readonly string[]) {
    const {data} = Korund.get(memberKey(SNAPSHOT, hash)) ?? {};
    const seen = reportIDs.flatMap((reportID) => readReportEntry(data, reportID) ?? findSearchedReport(reportID) ?? []);
    const known = seen.filter(({pendingFields, total}) => total !== undefined && !pendingFields?.total);
    const spell = (field: keyof SpendBreakdown) =>
        JSON.stringify(Object.fromEntries(known.map((report) => [report.reportID, getSpendOfReport(report)[field]])));
    return {amounts: spell('totalDisplaySpend'), amountsDue: spell('reimbursableSpend')};
}

const buildStepError = () => getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');

/** For a step that ended before its own command could be sent. */
export function showStepError(hash: number, reportIDs: readonly string[]): void {
    const errors = buildStepError();
    Korund.update(reportIDs.flatMap((reportID) => putErrors(hash, reportID, errors)));
}

/**
 * @param isDone the step is what this search lists reports for, so they leave it
 * @param changes what the results are to show of a step whose command doesn't name them
 */
function buildStep(hash: number, reportIDs: readonly string[], isDone: boolean, changes: KorundUpdate[] = []) {
    const mark = (isActionLoading: boolean) =>
        mergeCollectionUpdate(REPORT_METADATA, Object.fromEntries(reportIDs.map((reportID) => [memberKey(REPORT_METADATA, reportID), {isActionLoading}])));
    const errors = buildStepError();
    const removal = isDone ? [mergeSnapshotUpdate(hash, Object.fromEntries(reportIDs.map((reportID) => [memberKey(REPORT, reportID), null])))] : [];
    return {
        optimisticData: [mark(true), ...reportIDs.flatMap((reportID) => putErrors(hash, reportID, null))],
        successData: [mark(false), ...changes, ...removal],
        failureData: [mark(false), ...reportIDs.flatMap((reportID) => putErrors(hash, reportID, errors))],
    };
}

/** Sends the first report of the list. Call it once for each. */
export function submitMoneyRequestOnSearch(
    hash: number,
    reports: readonly Partial<Pick<Report, 'managerID' | 'reportID'>>[],
    policies: readonly Maybe<Policy>[],
    currentSearchKey?: SearchKey,
): void {
    const [[first], [policy]] = [reports, policies];
    if (!first?.reportID) {
        return;
    }
    const {reportID} = first;
    // A row of an expense, or an entry of the selection, doesn't say whose report it is.
    const report = findSearchedReport(reportID) ?? {...first, reportID};
    const approverID = getSubmitToAccountID(policy, report);
    const managerAccountID = approverID > 0 ? approverID : (report.managerID ?? undefined);
    const submitted = {[memberKey(REPORT, reportID)]: {...getSubmittedState(policy), managerID: managerAccountID}};
    const korundData = buildStep(hash, [reportID], currentSearchKey === SUBMIT, isFound(hash, reportID) ? [mergeSnapshotUpdate(hash, submitted)] : []);
    write(WRITE_COMMANDS.SUBMIT_REPORT, {reportID, managerAccountID, reportActionID: rand64()}, korundData);
}

/** Approves no more than the results show. */
export function approveMoneyRequestOnSearch(hash: number, reportIDList: readonly string[], currentSearchKey?: SearchKey): void {
    const reportIDs = [...new Set(reportIDList)];
    const isDone = currentSearchKey === APPROVE || currentSearchKey === UNAPPROVED_CASH || currentSearchKey === UNAPPROVED_CARD;
    playSound(SOUNDS.SUCCESS);
    write(
        WRITE_COMMANDS.APPROVE_MONEY_REQUEST_ON_SEARCH,
        {hash, reportIDList: reportIDs, ...readSeenAmounts(hash, reportIDs)},
        buildStep(hash, reportIDs, isDone),
    );
}

/** Goes out at once, past the queue. All of the reports are paid, or none. @returns whether they are */
export async function payMoneyRequestOnSearch(hash: number, paymentData: readonly PaymentData[], currentSearchKey?: SearchKey): Promise<boolean> {
    const reportIDs = paymentData.map(({reportID}) => reportID);
    const korundData = buildStep(hash, reportIDs, currentSearchKey === PAY);
    const parameters = {hash, paymentData: JSON.stringify(paymentData)};
    // A sign-out cancels it.
    const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.PAY_MONEY_REQUEST_ON_SEARCH, parameters, korundData).catch(() => undefined);
    const isPaid = response?.jsonCode === CONST.JSON_CODE.SUCCESS;
    if (isPaid) {
        playSound(SOUNDS.SUCCESS);
    } else if (response?.reason) {
        // Somebody else may have paid them. Then their rows, which would say it, are leaving the list.
        Growl.error(translateLocal(`refusals.${response.reason}`), REFUSAL_MS);
    }
    return isPaid;
}

export function exportToIntegrationOnSearch(hash: number, reportID: string, connectionName: ConnectionName, currentSearchKey?: SearchKey): void {
    const action = buildOptimisticExportIntegrationAction(connectionName);
    const {reportActionID} = action;
    const {optimisticData, successData, failureData} = buildStep(hash, [reportID], currentSearchKey === EXPORT);
    write(
        WRITE_COMMANDS.REPORT_EXPORT,
        {reportIDList: reportID, connectionName, type: 'MANUAL', optimisticReportActions: JSON.stringify({[reportID]: reportActionID})},
        {
            optimisticData: [...optimisticData, mergeActionUpdate(reportID, reportActionID, action)],
            successData: [...successData, mergeActionUpdate(reportID, reportActionID, {pendingAction: null})],
            failureData: [...failureData, mergeActionUpdate(reportID, reportActionID, null)],
        },
    );
}
