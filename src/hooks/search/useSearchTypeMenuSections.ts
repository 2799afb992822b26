/*
 * Builds the search menu's sections from the card feeds and the network state.
 */
import {useCardFeedsForDisplay} from '@/hooks/cards/useCardFeedsForDisplay';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {startExpenseFromSearch} from '@/libs/actions/Search';
import {createTypeMenuSections, type SearchTypeMenuSection} from '@/libs/model/SearchUIUtils';

/** The sections stay the same objects while nothing that they show changes. */
export function useSearchTypeMenuSections(): {typeMenuSections: SearchTypeMenuSection[]} {
    const feeds = useCardFeedsForDisplay();
    const {isOffline} = useNetwork();
    // Both values come from hooks outside the computation, so they must be listed as dependencies;
    // the imported action never changes and needs no entry.
    return {typeMenuSections: useComputed(() => createTypeMenuSections(feeds, isOffline, startExpenseFromSearch), [feeds, isOffline])};
}
