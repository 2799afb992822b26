/*
 * Saves and deletes a person's searches as entries of one record, merged so that the other entries
 * stay.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {command} from '../command';
import {anyText, number, record} from '../parameters';

/** Kept under the hash that the app has made, by which it finds them again. */
export const savedSearchCommands = [
    command({
        name: WRITE_COMMANDS.SAVE_SEARCH,
        parameters: {jsonQuery: record({hash: number, inputQuery: anyText}), newName: anyText},
        // An empty name falls back to the query's own text. Saving under a hash that exists
        // replaces its name and query.
        run: ({records}, {jsonQuery: {hash, inputQuery}, newName}) =>
            records.mergeOwn(KORUNDKEYS.SAVED_SEARCHES, {[hash]: {name: newName || inputQuery, query: inputQuery}}),
    }),

    command({
        name: WRITE_COMMANDS.DELETE_SAVED_SEARCH,
        parameters: {hash: number},
        // Null removes this one entry.
        run: ({records}, {hash}) => records.mergeOwn(KORUNDKEYS.SAVED_SEARCHES, {[hash]: null}),
    }),
];
