import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {read} from '@/libs/network/API';

export function OpenWorkspacePlanPage(policyID: string | undefined): void {
    if (!policyID) {
        Log.warn('OpenWorkspacePlanPage invalid params', {policyID});
        return;
    }
    const setLoading = (isLoading: boolean) => [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {isLoading})];
    read(
        READ_COMMANDS.OPEN_WORKSPACE_PLAN_PAGE,
        {policyID},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}
