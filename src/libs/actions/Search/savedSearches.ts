import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import type {SavedSearch, SearchQueryJSON} from '@/types';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const change = (hash: number, search: Partial<SavedSearch> | null) => [mergeUpdate(KORUNDKEYS.SAVED_SEARCHES, {[hash]: search})];

/** Saving a search again renames it. Without a name it is shown by its filters. */
export function saveSearch({queryJSON, newName}: {queryJSON: SearchQueryJSON; newName?: string}): void {
    const {hash, inputQuery: query} = queryJSON;
    const name = newName || query;
    const before = Korund.get(KORUNDKEYS.SAVED_SEARCHES)?.[hash];
    const restored = before && before.pendingAction !== DELETE ? {name: before.name, query: before.query, pendingAction: null} : null;
    write(
        WRITE_COMMANDS.SAVE_SEARCH,
        {jsonQuery: JSON.stringify(queryJSON), newName: name},
        {
            optimisticData: change(hash, {name, query, pendingAction: ADD}),
            successData: change(hash, {pendingAction: null}),
            failureData: change(hash, restored),
        },
    );
}

export function deleteSavedSearch(hash: number): void {
    write(
        WRITE_COMMANDS.DELETE_SAVED_SEARCH,
        {hash},
        {optimisticData: change(hash, {pendingAction: DELETE}), successData: change(hash, null), failureData: change(hash, {pendingAction: null})},
    );
}
