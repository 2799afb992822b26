import {type CommandParameters, READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {getAccountIDsByLogins, getNewAccountIDsAndLogins, getPersonalDetailsKorundDataForOptimisticUsers} from '@/libs/model/PersonalDetailsUtils';
import {buildOptimisticCreatedReportAction} from '@/libs/model/ReportUtils';
import {paginate, resolveDuplicationConflictAction, waitForWrites} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {ApiRequest, ConflictActionData, FileObject, Report, ReportMetadata, Transaction, TransactionViolation} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';

const {COLLECTION} = KORUNDKEYS;

type OpenReportParameters = CommandParameters[typeof WRITE_COMMANDS.OPEN_REPORT];
type Updates = Record<'optimisticData' | 'successData' | 'failureData', KorundUpdate[]>;

function mergeMetadata(reportID: string, change: ReportMetadata): KorundUpdate {
    return mergeUpdate(memberKey(COLLECTION.REPORT_METADATA, reportID), change);
}

/** A chat that is being made is opened by that, and one that waits to be opened needs it only once. */
function resolveOpeningConflicts(waiting: readonly ApiRequest[], {reportID, reportActionID, createdReportActionID}: OpenReportParameters): ConflictActionData {
    const opensReport = ({command, data}: ApiRequest) => command === WRITE_COMMANDS.OPEN_REPORT && data?.reportID === reportID;
    if (waiting.some((request) => opensReport(request) && request.data?.createdReportActionID)) {
        return {conflictAction: {type: 'noAction'}};
    }
    return createdReportActionID
        ? {conflictAction: {type: 'push'}}
        : resolveDuplicationConflictAction(waiting, (request) => opensReport(request) && request.data?.reportActionID === reportActionID);
}

function sendOpening(parameters: OpenReportParameters, {optimisticData = [], successData = [], failureData = []}: Partial<Updates>): void {
    const {reportID, reportActionID} = parameters;
    const loading = {
        isLoadingInitialReportActions: true,
        isLoadingOlderReportActions: false,
        hasLoadingOlderReportActionsError: false,
        isLoadingNewerReportActions: false,
        hasLoadingNewerReportActionsError: false,
    };
    paginate(
        CONST.API_REQUEST_TYPE.WRITE,
        WRITE_COMMANDS.OPEN_REPORT,
        parameters,
        {
            optimisticData: [mergeMetadata(reportID, loading), ...optimisticData],
            successData: [mergeMetadata(reportID, {hasOnceLoadedReportActions: true}), ...successData],
            failureData,
            finallyData: [mergeMetadata(reportID, {isLoadingInitialReportActions: false})],
        },
        {resourceID: reportID, cursorID: reportActionID},
        {checkAndFixConflictingRequest: (waiting) => resolveOpeningConflicts(waiting, parameters)},
    );
}

/** A refused chat stays with its error, and with what has been written in it, until the error is closed. */
function buildCreation(report: Report, logins: readonly string[], parentReportActionID: string | undefined): Updates & {createdReportActionID: string} {
    const {reportID, parentReportID} = report;
    const createdAction = buildOptimisticCreatedReportAction(getCurrentUserEmail());
    const {newLogins, newAccountIDs} = getNewAccountIDsAndLogins(logins, getAccountIDsByLogins(logins));
    const newPeople = newLogins.length ? getPersonalDetailsKorundDataForOptimisticUsers(newLogins, newAccountIDs, formatPhoneNumber).optimisticData : [];
    const parentLink =
        parentReportID && parentReportActionID && getReportAction(parentReportID, parentReportActionID)
            ? [mergeActionUpdate(parentReportID, parentReportActionID, {childReportID: reportID, childType: CONST.REPORT.TYPE.CHAT})]
            : [];
    return {
        createdReportActionID: createdAction.reportActionID,
        optimisticData: [
            setUpdate(memberKey(COLLECTION.REPORT, reportID), {
                ...report,
                pendingFields: {...report.pendingFields, createChat: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD},
            }),
            mergeActionUpdate(reportID, createdAction.reportActionID, createdAction),
            // There is nothing to wait for in a chat that has just begun.
            mergeMetadata(reportID, {isOptimisticReport: true, isLoadingInitialReportActions: false}),
            ...newPeople,
            ...parentLink,
        ],
        successData: [
            mergeReportUpdate(reportID, {pendingFields: {createChat: null}, errorFields: {createChat: null}}),
            mergeActionUpdate(reportID, createdAction.reportActionID, {pendingAction: null}),
            mergeMetadata(reportID, {isOptimisticReport: false}),
        ],
        failureData: [
            ...buildFailureUpdates(parentLink),
            mergeReportUpdate(reportID, {errorFields: {createChat: getMicroSecondKorundErrorWithTranslationKey('report.genericCreateReportFailureMessage')}}),
        ],
    };
}

interface NewReportOptions {
    logins?: readonly string[];
    /** For people whose logins the user doesn't know. */
    accountIDs?: readonly number[];
    /** The message that the thread hangs from; "0" stands for none. */
    parentReportActionID?: string;
    avatar?: FileObject;
    /** The expense that the thread is about. */
    transaction?: Transaction;
    transactionViolations?: TransactionViolation[];
    /** The user's own space, when the thread hangs there and the space isn't on the device yet. */
    selfDM?: Report;
}

/** An expense that was found by a search is not on the device yet, and neither may be the place where it lies. */
function buildExpenseContext({transaction, transactionViolations, selfDM}: NewReportOptions): KorundUpdate[] {
    const isMissing = transaction && !getTransaction(transaction.transactionID);
    return [
        ...(isMissing ? [mergeUpdate(memberKey(COLLECTION.TRANSACTION, transaction.transactionID), transaction)] : []),
        ...(isMissing && transactionViolations
            ? [setUpdate(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID), transactionViolations)]
            : []),
        ...(selfDM ? [mergeReportUpdate(selfDM.reportID, selfDM)] : []),
    ];
}

/** Makes a chat, a group or a thread, on the device at once. */
export function openNewReport(report: Report, options: NewReportOptions): void {
    const {logins = [], accountIDs = [], parentReportActionID, avatar, transaction} = options;
    const parentID = parentReportActionID === '0' ? undefined : parentReportActionID || undefined;
    const {createdReportActionID, ...updates} = buildCreation(report, logins, parentID);
    const isGroupChat = report.chatType === CONST.REPORT.CHAT_TYPE.GROUP && !parentID;
    sendOpening(
        {
            reportID: report.reportID,
            createdReportActionID,
            emailList: logins.join(',') || undefined,
            accountIDList: accountIDs.join(',') || undefined,
            parentReportActionID: parentID,
            transactionID: transaction?.transactionID,
            ...(isGroupChat && {chatType: report.chatType, reportName: report.reportName || undefined, file: avatar}),
        },
        {...updates, optimisticData: [...updates.optimisticData, ...buildExpenseContext(options)]},
    );
}

/**
 * Loads a report with the newest of its messages, or those around one. `newReport` is made first: `openNewReport` says it by name.
 *
 * @param _isFromDeepLink a visitor's link goes through `openPublicRoom`
 * @param _isNewThread the parent action tells that
 */
export function openReport(
    reportID: string | undefined,
    reportActionID?: string,
    participantLogins: readonly string[] = [],
    newReport?: Report,
    parentReportActionID?: string,
    _isFromDeepLink?: boolean,
    participantAccountIDs: readonly number[] = [],
    avatar?: FileObject,
    _isNewThread?: boolean,
    transaction?: Transaction,
    transactionViolations?: TransactionViolation[],
    selfDMReportID?: string,
    optimisticSelfDM?: Report,
): void {
    if (!reportID) {
        return;
    }
    if (newReport) {
        const selfDM = selfDMReportID && optimisticSelfDM ? {...optimisticSelfDM, reportID: selfDMReportID} : undefined;
        const people = {logins: participantLogins, accountIDs: participantAccountIDs};
        openNewReport({...newReport, reportID}, {...people, parentReportActionID, avatar, transaction, transactionViolations, selfDM});
        return;
    }
    const {errorFields, preexistingReportID} = getReport(reportID) ?? {};
    const {createChat, addWorkspaceRoom, notFound} = errorFields ?? {};
    // The server has not made these. Its "not found" would hide the reason, and what has been written there.
    if (!createChat && !addWorkspaceRoom && !preexistingReportID) {
        sendOpening(
            {reportID, reportActionID: reportActionID || undefined},
            {successData: notFound ? [mergeReportUpdate(reportID, {errorFields: {notFound: null}})] : []},
        );
    }
}

/** Resolves when these reports have come with their expenses, and offline at once. */
export async function fetchReports(reportIDs: readonly string[]): Promise<void> {
    for (const reportID of reportIDs) {
        openReport(reportID);
    }
    if (reportIDs.length > 0) {
        await waitForWrites(WRITE_COMMANDS.OPEN_REPORT);
    }
}

function loadPage(direction: 'Older' | 'Newer', reportID: string | undefined, reportActionID: string | undefined): void {
    if (!reportID || !reportActionID) {
        return;
    }
    const [isLoading, hasError] = [`isLoading${direction}ReportActions`, `hasLoading${direction}ReportActionsError`] as const;
    paginate(
        CONST.API_REQUEST_TYPE.READ,
        direction === 'Older' ? READ_COMMANDS.GET_OLDER_ACTIONS : READ_COMMANDS.GET_NEWER_ACTIONS,
        {reportID, reportActionID},
        {
            optimisticData: [mergeMetadata(reportID, {[isLoading]: true, [hasError]: false})],
            successData: [mergeMetadata(reportID, {[isLoading]: false})],
            failureData: [mergeMetadata(reportID, {[isLoading]: false, [hasError]: true})],
        },
        {resourceID: reportID, cursorID: reportActionID},
    );
}

/** Loads the page of messages before one. */
export function getOlderActions(reportID: string | undefined, reportActionID: string | undefined): void {
    loadPage('Older', reportID, reportActionID);
}

/** Loads the page of messages after one. */
export function getNewerActions(reportID: string | undefined, reportActionID: string | undefined): void {
    loadPage('Newer', reportID, reportActionID);
}
