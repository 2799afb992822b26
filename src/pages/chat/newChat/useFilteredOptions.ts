import {useState} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createFilteredOptionList, DEFAULT_MAX_RECENT_REPORTS} from '@/libs/model/OptionsListUtils';

/** The people, and only the latest reports: a page that needs no more opens as quickly in a large account as in a small one. */
export function useFilteredOptions({maxRecentReports = DEFAULT_MAX_RECENT_REPORTS, enabled = true, includeP2P = true, batchSize = 100} = {}) {
    const [limit, setLimit] = useState(maxRecentReports);
    const {options, hasMore} = useComputed(() => {
        // Without a connection nobody else will come, but an address can be typed.
        const arePeopleComing = !Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) && !Korund.getField(KORUNDKEYS.NETWORK, 'isOffline');
        if (!enabled || arePeopleComing) {
            return {options: null, hasMore: false};
        }
        return {
            options: createFilteredOptionList({maxRecentReports: limit, includeP2P}),
            hasMore: limit < Object.keys(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).length,
        };
    }, [enabled, limit, includeP2P]);

    const loadMore = () => {
        if (hasMore) {
            setLimit(limit + batchSize);
        }
    };
    return {options, isLoading: !options, hasMore, loadMore};
}
