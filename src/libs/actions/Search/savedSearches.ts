import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import type {SavedSearch, SearchQueryJSON} from '@/types';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const change = (hash: number, search: Partial<SavedSearch> | null) => [mergeUpdate(KORUNDKEYS.SAVED_SEARCHES, {[hash]: search})];

/** All of it, since a later write may have taken it away meanwhile. */
function restore(hash: number) {
    const saved = Korund.get(KORUNDKEYS.SAVED_SEARCHES)?.[hash];
    return change(hash, saved ? {name: saved.name, query: saved.query, pendingAction: null} : null);
}

/** Saving a search again renames it. Without a name it is shown by its filters. */
export function saveSearch({queryJSON, newName}: {queryJSON: SearchQueryJSON; newName?: string}): void {
    const {hash, inputQuery: query} = queryJSON;
    const name = newName || query;
    const isBeingDeleted = Korund.get(KORUNDKEYS.SAVED_SEARCHES)?.[hash]?.pendingAction === DELETE;
    write(
        WRITE_COMMANDS.SAVE_SEARCH,
        {jsonQuery: JSON.stringify(queryJSON), newName: name},
        {
            optimisticData: change(hash, {name, query, pendingAction: ADD}),
            successData: change(hash, {pendingAction: null}),
            failureData: isBeingDeleted ? change(hash, null) : restore(hash),
        },
    );
}

export function deleteSavedSearch(hash: number): void {
    write(
        WRITE_COMMANDS.DELETE_SAVED_SEARCH,
        {hash},
        {optimisticData: change(hash, {pendingAction: DELETE}), successData: change(hash, null), failureData: restore(hash)},
    );
}
