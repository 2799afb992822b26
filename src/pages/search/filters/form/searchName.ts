import {CONST} from '@/CONST';
import {joinByColon} from '@/libs/text/Localize';
import type {FilterKey} from './table';

const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT} = CONST.SEARCH;

/** Filters whose values say by themselves what they are about. */
const TELLING: ReadonlySet<string> = new Set([ROOT.TYPE, FILTER.CATEGORY, FILTER.DATE, FILTER.FROM, FILTER.KEYWORD, FILTER.MERCHANT, FILTER.STATUS]);

type FilterRow = {key: FilterKey; description: string; title: string};

/** What a search is called until somebody renames it, such as "Expense, Priya Raman, Billable: Yes". */
export function nameSearch(rows: readonly FilterRow[]): string {
    return rows.flatMap(({key, description, title}) => (title ? (TELLING.has(key) ? title : joinByColon(description, title)) : [])).join(', ');
}
