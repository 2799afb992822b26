import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import type {ApiRequest, ApiRequestData, ApiResponse} from '@/types';
import {getNetworkHandlers, type ParticipantsToRemove} from '../../handlers';
import * as PersistedRequests from '../../queue/PersistedRequests';
import type {Middleware} from '../Request';

/** People who were put into a new report before the server had named them, by report ID. */
const preparedCleanUps = new Map<string, ParticipantsToRemove>();

/** A copy in which one ID stands for another, as a key and as a value at every depth. IDs inside longer texts stay. */
function replaceID(value: unknown, oldID: string, newID: string): unknown {
    if (value === oldID) {
        return newID;
    }
    if (Array.isArray(value)) {
        return value.map((item) => replaceID(item, oldID, newID));
    }
    // Files are no plain objects and have to stay what they are.
    if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype) {
        return value;
    }
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key === oldID ? newID : key, replaceID(item, oldID, newID)]));
}

function withReplacedID(request: ApiRequest, oldID: string, newID: string): ApiRequest {
    // A record keeps its kind when its IDs change.
    return request.data ? {...request, data: replaceID(request.data, oldID, newID) as ApiRequestData} : request;
}

function replaceInQueue(oldID: string, newID: string, isFromSequentialQueue: boolean): void {
    const ongoing = PersistedRequests.getOngoingRequest();
    const ongoingReportID = ongoing?.data?.reportID ?? ongoing?.data?.optimisticReportID;
    if (isFromSequentialQueue && ongoing && ongoingReportID === oldID) {
        PersistedRequests.updateOngoingRequest(withReplacedID(ongoing, oldID, newID));
    }
    PersistedRequests.updateAll((request) => withReplacedID(request, oldID, newID));
}

/** Reports of an answer that were there before under another ID than the one made up on this device. */
function findReplacedReports(response: ApiResponse): {optimisticID: string; existingID: string}[] {
    return (response.korundData ?? []).flatMap(({key, value}) => {
        const existingID = typeof value === 'object' && value !== null && 'preexistingReportID' in value ? value.preexistingReportID : undefined;
        return key.startsWith(KORUNDKEYS.COLLECTION.REPORT) && existingID
            ? [{optimisticID: key.slice(KORUNDKEYS.COLLECTION.REPORT.length), existingID: String(existingID)}]
            : [];
    });
}

/** A person may start a chat that exists already. Then the requests behind it have to name the real one. */
export const HandleUnusedOptimisticID: Middleware = async (responsePromise, request, isFromSequentialQueue) => {
    const response = await responsePromise;
    const reportID = typeof request.data?.reportID === 'string' ? request.data.reportID : undefined;
    const isOpeningReport = request.command === WRITE_COMMANDS.OPEN_REPORT;
    const isCreatingReport = isOpeningReport && !!request.data?.createdReportActionID && !!reportID;

    if (isCreatingReport) {
        const cleanUp = getNetworkHandlers().prepareKorundDataForCleanUpOptimisticParticipants?.(reportID);
        if (cleanUp) {
            preparedCleanUps.set(reportID, cleanUp);
        }
    }
    if (!response) {
        return response;
    }

    for (const {optimisticID, existingID} of findReplacedReports(response)) {
        const cleanUp = isCreatingReport && reportID === optimisticID ? preparedCleanUps.get(optimisticID) : undefined;
        if (cleanUp) {
            preparedCleanUps.delete(optimisticID);
            preparedCleanUps.set(existingID, cleanUp);
        }
        replaceInQueue(optimisticID, existingID, isFromSequentialQueue);
    }

    const cleanUp = isOpeningReport && reportID && response.korundData ? preparedCleanUps.get(reportID) : undefined;
    if (!cleanUp || !reportID) {
        return response;
    }
    preparedCleanUps.delete(reportID);
    const {settledPersonalDetails, redundantParticipants} = cleanUp;
    if (!Object.keys(settledPersonalDetails).length || !Object.keys(redundantParticipants).length) {
        return response;
    }
    return {
        ...response,
        korundData: [
            ...(response.korundData ?? []),
            mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants: redundantParticipants}),
            mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, redundantParticipants),
        ],
    };
};
