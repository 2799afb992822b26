import {getCurrentRawSearchQuery, getCurrentSearchQuery} from '@/libs/records/place';
import type {SearchQueryJSON} from '@/types';
import {buildSearchQueryJSON} from '../facts/queryJSON';

/** The query whose results are shown; nothing outside search. */
export function getCurrentSearchQueryJSON(): SearchQueryJSON | undefined {
    const query = getCurrentSearchQuery();
    return query === undefined ? undefined : buildSearchQueryJSON(query, getCurrentRawSearchQuery());
}
