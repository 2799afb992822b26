import {isEqual, type KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {ApiRequest, ConflictAction} from '@/types';
import {queueKorundUpdates} from '../answers/QueuedKorundUpdates';
import {noteAcceptance} from '../refusals/ChainNotes';
import * as PersistedRequests from './PersistedRequests';

/** Writes that undo each other are never sent. They count as done, or what they have marked as pending would stay so for good. */
function settleUnsent(requests: readonly ApiRequest[]): void {
    const updates = requests.flatMap(({successData = [], finallyData = []}) => [...successData, ...finallyData]);
    noteAcceptance(updates);
    queueKorundUpdates(updates);
}

/** The optimistic data of writes that give way stay in the store. When the one that stands for them is refused, it takes those back too. */
function standingFor(replaced: readonly ApiRequest[], request: ApiRequest): ApiRequest {
    const newestFirst = [...replaced, request].reverse().flatMap(({failureData = []}) => failureData);
    // Of equal changes only the last has an effect, and some writes are repeated by the hundred.
    const isRepeated = (update: KorundUpdate, index: number) => newestFirst.some((later, laterIndex) => laterIndex > index && isEqual(update, later));
    const failureData = newestFirst.filter((update, index) => !isRepeated(update, index));
    // What they have changed is a part of its own change now.
    const unchanged = replaced.find(({command}) => command === request.command)?.unchanged ?? request.unchanged;
    return {...request, ...(failureData.length > 0 && {failureData}), ...(unchanged && {unchanged})};
}

const getWaitingAt = (indices: readonly number[]) => PersistedRequests.getAll().filter((_waiting, index) => indices.includes(index));

/** Puts a write into the queue as its rule for conflicts has decided. */
export function queueWithConflictAction(action: ConflictAction, request: ApiRequest): void {
    switch (action.type) {
        case 'push':
            PersistedRequests.save(request);
            break;
        case 'replace':
            PersistedRequests.update(action.index, action.request ?? standingFor(getWaitingAt([action.index]), request));
            break;
        case 'delete': {
            const deleted = getWaitingAt(action.indices);
            if (!action.pushNewRequest && !action.nextAction) {
                settleUnsent([...deleted, request]);
            }
            PersistedRequests.deleteRequestsByIndices(action.indices);
            if (action.pushNewRequest) {
                PersistedRequests.save(standingFor(deleted, request));
            }
            if (action.nextAction) {
                queueWithConflictAction(action.nextAction, standingFor(deleted, request));
            }
            break;
        }
        default:
            Log.info(`[SequentialQueue] No action performed to command ${request.command} and it will be ignored.`);
    }
}
