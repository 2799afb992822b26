/*
 * Gathers the faults that the menu's red dots need but the policy doesn't hold: a running sync,
 * and errors on categories, tags and card feeds. Each is boiled down to a boolean, which
 * hasRowError hands to the rows that ask for it.
 */
import {isEmptyObject} from '@/common/isEmptyObject';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isConnectionInProgress} from '@/libs/actions/connections';
import {hasCardFeedError, listPlacesWithCardFeedErrors} from '@/libs/model/CardUtils';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import type {OfflineFeedback, Policy} from '@/types';
import type {MenuFaults} from './menuRows';

const isRefused = ({errors, errorFields}: OfflineFeedback) => !isEmptyObject(errors) || !isEmptyObject(errorFields);

/** What went wrong with the parts of a workspace that have records of their own. */
export function useMenuFaults(policy: Policy): MenuFaults {
    const {id} = policy;
    const [syncProgress] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, id));
    const hasCategoryError = useComputed(() => Object.values(getPolicyCategories(id) ?? {}).some(isRefused), [id]);
    // Errors can sit on a tag list or on a single tag inside it, so both levels are searched. A
    // list without tags is still checked itself.
    const hasTagError = useComputed(
        () => Object.values(getPolicyTags(id) ?? {}).some((list) => isRefused(list) || Object.values(list.tags ?? {}).some(isRefused)),
        [id],
    );
    // Takes the whole policy, so it depends on that and not just on the ID.
    const hasCardError = useComputed(() => hasCardFeedError(policy, listPlacesWithCardFeedErrors()), [policy]);
    return {isSyncing: isConnectionInProgress(syncProgress, policy), hasCategoryError, hasTagError, hasCardError};
}
