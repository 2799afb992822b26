/*
 * Stores named searches for Tomas and for the accountant, each among the person's own data.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import type {DemoArea} from '../stage';
import {ACCOUNTANT} from './coding';

/** Both who keep books have searches that they come back to. */
export const addSavedSearches: DemoArea = ({records, people: {tomas}}) => {
    for (const [accountID, name, query] of [
        [tomas.accountID, 'Travel this month', 'type:expense category:Travel date:this-month'],
        [tomas.accountID, 'Larger card charges', 'type:expense expense-type:card amount>10000'],
        [records.accountIDOf(ACCOUNTANT), 'Waiting for approval', 'type:expense-report status:outstanding'],
    ] as const) {
        // The parsed query supplies the key, so the same query saved twice for one person would
        // leave one entry, with the later name.
        const {hash, inputQuery} = readSearchQuery(query);
        records.mergeOwn(KORUNDKEYS.SAVED_SEARCHES, {[hash]: {name, query: inputQuery}}, accountID);
    }
};
