import type {SearchQueryJSON} from '@/types';

/** The query whose results are shown. The search page shows no results yet, so there is none. */
export function getCurrentSearchQueryJSON(): SearchQueryJSON | undefined {
    return undefined;
}
