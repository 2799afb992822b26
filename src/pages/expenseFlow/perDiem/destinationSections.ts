/*
 * Turns the rates of a per diem unit into the sections of the destination list. Rates that are
 * switched off or being deleted drop out first, and the rest become rows sorted by name. A search
 * or a short list gives one untitled section, while a long list is split into chosen, recent and
 * all others, without empty sections.
 */
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import type {useLocalize} from '@/hooks/look/useLocalize';
import type {CustomUnitRate} from '@/types';

export type DestinationRow = {keyForList: string; text: string; currency: string; isSelected: boolean};

type DestinationQuery = Pick<ReturnType<typeof useLocalize>, 'localeCompare' | 'translate'> & {
    destinations: readonly CustomUnitRate[];
    searchValue: string;
    selectedDestination?: string;
    /** Rate IDs, the latest first. */
    recentlyUsedDestinations?: readonly string[];
};

/** A short list stands as it is. A long one begins with the chosen destination and the recent ones. */
export function getDestinationListSections(query: DestinationQuery): Array<{title: string; data: readonly DestinationRow[]}> {
    const {destinations, searchValue, selectedDestination, recentlyUsedDestinations = [], localeCompare, translate} = query;
    // A rate without the enabled flag counts as enabled, since only an explicit false removes it.
    // A missing name becomes empty text and a missing currency USD.
    const rows = destinations
        .filter(({enabled, pendingAction}) => enabled !== false && pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE)
        .map(({customUnitRateID: keyForList, name: text = '', currency = CONST.CURRENCY.USD}) => ({
            keyForList,
            text,
            currency,
            isSelected: keyForList === selectedDestination,
        }))
        .sort((left, right) => localeCompare(left.text, right.text));
    // This branch can return a section without rows, when a search finds nothing.
    if (searchValue || rows.length < CONST.STANDARD_LIST_ITEM_LIMIT) {
        return [{title: '', data: tokenizedSearch(rows, searchValue, ({text}) => [text])}];
    }
    // The recent ones are looked up among these, so the chosen destination can't appear a second
    // time.
    const others = rows.filter(({isSelected}) => !isSelected);
    // The order of use is kept, not the alphabet. IDs that match no row vanish before the cut, so
    // they don't take up places: with 3 chosen, the IDs 5, gone, 3, 1 give 5 and 1.
    const recent = recentlyUsedDestinations
        .flatMap((rateID) => others.find(({keyForList}) => keyForList === rateID) ?? [])
        .slice(0, CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW);
    return [
        {title: '', data: rows.filter(({isSelected}) => isSelected)},
        {title: translate('common.recent'), data: recent},
        {title: translate('common.all'), data: others.filter((row) => !recent.includes(row))},
    ].filter(({data}) => data.length > 0);
}
