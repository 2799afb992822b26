/*
 * Picks one status for the indicator out of the faults of many workspaces. The hook subscribes to
 * workspaces and sync progress, computes the places with card feed errors, and runs an ordered
 * list of tests over the workspaces. The first test that finds one settles status, workspace and
 * colour together.
 */
import {CONST} from '@/CONST';
import {useTheme} from '@/hooks/look/useTheme';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isConnectionInProgress} from '@/libs/actions/connections';
import {hasCardFeedError, listPlacesWithCardFeedErrors} from '@/libs/model/CardUtils';
import {
    getUberConnectionErrorDirectlyFromPolicy,
    shouldShowCustomUnitsError,
    shouldShowEmployeeListError,
    shouldShowPolicyError,
    shouldShowQBOReimbursableExportDestinationAccountError,
    shouldShowSyncError,
} from '@/libs/model/PolicyUtils';
import type {Policy, ValueOf} from '@/types';

/**
 * `status` and `policyIDWithErrors` are either both set or both undefined.
 */
type WorkspacesTabIndicatorStatus = {
    indicatorColor: string;
    status: ValueOf<typeof CONST.INDICATOR_STATUS> | undefined;
    policyIDWithErrors: string | undefined;
};

/** The gravest fault among the user's workspaces, and the first workspace that has it. */
export function useWorkspacesTabIndicatorStatus(): WorkspacesTabIndicatorStatus {
    const theme = useTheme();
    const [policies] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.POLICY);
    const [syncProgress] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS);

    const cardPlaces = useComputed(listPlacesWithCardFeedErrors, []);

    // The sync test needs to know whether a connection is still running, which is kept in another
    // collection under the same policy ID.
    const isSyncing = (policy: Policy) =>
        isConnectionInProgress(syncProgress?.[memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id)], policy);
    // The order is the ranking: a test further up beats those below it, so a new fault belongs
    // where its gravity puts it.
    const tests: ReadonlyArray<[ValueOf<typeof CONST.INDICATOR_STATUS>, (policy: Policy) => boolean]> = [
        [CONST.INDICATOR_STATUS.HAS_POLICY_ERRORS, shouldShowPolicyError],
        [CONST.INDICATOR_STATUS.HAS_CUSTOM_UNITS_ERROR, shouldShowCustomUnitsError],
        [CONST.INDICATOR_STATUS.HAS_EMPLOYEE_LIST_ERROR, shouldShowEmployeeListError],
        [CONST.INDICATOR_STATUS.HAS_SYNC_ERRORS, (policy) => shouldShowSyncError(policy, isSyncing(policy))],
        [CONST.INDICATOR_STATUS.HAS_QBO_EXPORT_ERROR, shouldShowQBOReimbursableExportDestinationAccountError],
        [CONST.INDICATOR_STATUS.HAS_UBER_CREDENTIALS_ERROR, (policy) => !!getUberConnectionErrorDirectlyFromPolicy(policy)],
        [CONST.INDICATOR_STATUS.HAS_CARD_FEED_ERROR, (policy) => hasCardFeedError(policy, cardPlaces)],
    ];

    // Drops absent entries and those without an ID, since the tests and the result rely on one.
    const ownPolicies = Object.values(policies ?? {}).flatMap((policy) => (policy?.id ? [policy] : []));
    // Tests are the outer loop, so gravity goes before the order of workspaces. If the first
    // workspace has a sync error and the second a policy error, the second is returned with
    // `HAS_POLICY_ERRORS`.
    for (const [status, hasFault] of tests) {
        const policy = ownPolicies.find(hasFault);
        if (policy) {
            return {status, policyIDWithErrors: policy.id, indicatorColor: theme.danger};
        }
    }
    return {status: undefined, policyIDWithErrors: undefined, indicatorColor: theme.success};
}
