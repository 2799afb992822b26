import {useMemo} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';

type PreferredPolicy = {
    /** The user's company lets them use this workspace only. */
    isRestrictedToPreferredPolicy: boolean;
    preferredPolicyID: string | undefined;
    isRestrictedPolicyCreation: boolean;
};

/** What the user's company has settled about workspaces, for everybody with an address of its domain. */
export function usePreferredPolicy(): PreferredPolicy {
    const [groupIDs] = useKorundWithSnapshot(KORUNDKEYS.MY_DOMAIN_SECURITY_GROUPS);
    const [groups] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.SECURITY_GROUP);
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);

    const domain = session?.email?.split('@').at(-1);
    const groupID = domain && groupIDs?.[domain];
    const group = groupID ? groups?.[memberKey(KORUNDKEYS.COLLECTION.SECURITY_GROUP, groupID)] : undefined;
    const preferredPolicyID = group?.restrictedPrimaryPolicyID;
    const isRestrictedToPreferredPolicy = group?.enableRestrictedPrimaryPolicy === true && !!preferredPolicyID?.trim();
    const isRestrictedPolicyCreation = group?.enableRestrictedPolicyCreation === true;
    return useMemo(
        () => ({isRestrictedToPreferredPolicy, preferredPolicyID, isRestrictedPolicyCreation}),
        [isRestrictedToPreferredPolicy, preferredPolicyID, isRestrictedPolicyCreation],
    );
}
