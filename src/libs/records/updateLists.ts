import type {KorundUpdate} from '@/korund';
import {buildFailureUpdates} from './buildFailureData';

/** What a write changes: at once, when the server has accepted it, and when it has refused. */
export type UpdateLists = Record<'optimisticData' | 'successData' | 'failureData', KorundUpdate[]>;

/** The lists of several changes that ride on one command, in their order. */
export function joinUpdateLists(...parts: ReadonlyArray<Partial<UpdateLists> | undefined>): UpdateLists {
    return {
        optimisticData: parts.flatMap((part) => part?.optimisticData ?? []),
        successData: parts.flatMap((part) => part?.successData ?? []),
        failureData: parts.flatMap((part) => part?.failureData ?? []),
    };
}

/** Changes that a refusal simply takes back. They are read from the records as they are now, so call it before the write. */
export function takenBack(optimisticData: KorundUpdate[], successData: KorundUpdate[] = []): UpdateLists {
    return {optimisticData, successData, failureData: buildFailureUpdates(optimisticData)};
}
