/*
 * Computes the default card feeds with the current language's comparison, and anew whenever that
 * comparison changes.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {type DefaultCardFeeds, getDefaultCardFeeds} from '@/libs/model/CardUtils';

export function useCardFeedsForDisplay(): DefaultCardFeeds {
    const {localeCompare} = useLocalize();
    return useComputed(() => getDefaultCardFeeds(localeCompare), [localeCompare]);
}
