import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getCardFeedsForDisplay} from '@/libs/model/CardUtils';
import {isFilterSupported} from '@/libs/model/SearchQueryUtils';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {isFilterAvailable} from '../form/availability';
import {FILTER_NAMES, type FilterKey, getFilterSections} from '../form/table';
import {getFilterTitle} from '../form/titles';
import {getRowKeyOfField, listSetFields, readType} from '../form/values';

const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT, DATA_TYPES, NOT_MODIFIER, REPORT_FIELD, STATUS} = CONST.SEARCH;

export type BarItem = {filterKey: FilterKey; label: string; value: string};

/** An exclusion alone doesn't count. */
function listSetKeys(form: SearchAdvancedFiltersForm): Set<string> {
    const fields = listSetFields(form).filter((field) => !field.endsWith(NOT_MODIFIER) && !field.startsWith(REPORT_FIELD.NOT_PREFIX));
    return new Set(fields.map(getRowKeyOfField));
}

function listBarKeys(form: SearchAdvancedFiltersForm): FilterKey[] {
    const type = readType(form);
    const set = listSetKeys(form);
    const conditions: [FilterKey, boolean][] = [
        [ROOT.TYPE, true],
        [ROOT.GROUP_BY, set.has(ROOT.GROUP_BY)],
        [FILTER.GROUP_CURRENCY, set.has(ROOT.GROUP_BY)],
        [FILTER.FEED, set.has(FILTER.FEED) && Object.keys(getCardFeedsForDisplay()).length > 1],
        [FILTER.POSTED, set.has(FILTER.FEED) && set.has(FILTER.POSTED)],
        [FILTER.WITHDRAWAL_TYPE, set.has(FILTER.WITHDRAWAL_TYPE)],
        [FILTER.WITHDRAWN, set.has(FILTER.WITHDRAWN)],
        [FILTER.STATUS, true],
        [FILTER.HAS, type === DATA_TYPES.CHAT],
        [FILTER.IS, type === DATA_TYPES.CHAT],
        [FILTER.DATE, true],
        [FILTER.FROM, true],
        [FILTER.POLICY_ID, isFilterAvailable(FILTER.POLICY_ID, form)],
    ];
    return conditions.flatMap(([key, isShown]) => (isShown && isFilterSupported(key, type) ? key : []));
}

/** The buttons of the bar, and how many filters are set besides. */
export function getBarItems(form: SearchAdvancedFiltersForm, translate: Translate): {items: BarItem[]; hiddenCount: number} {
    const shownKeys = listBarKeys(form);
    const set = listSetKeys(form);
    // A feed without a button of its own is chosen on the page of the cards
    if (set.has(FILTER.FEED) && !shownKeys.includes(FILTER.FEED)) {
        set.add(FILTER.CARD_ID);
    }
    const told = form.status === STATUS.EXPENSE.ALL ? {...form, status: null} : form;
    return {
        items: shownKeys.map((filterKey) => ({filterKey, label: translate(FILTER_NAMES[filterKey]), value: getFilterTitle(filterKey, told, translate)})),
        hiddenCount: getFilterSections(readType(form))
            .flatMap(({keys}) => keys)
            .filter((key) => set.has(key) && !shownKeys.includes(key)).length,
    };
}
