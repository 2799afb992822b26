import {useMemo} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {getOwnSecurityGroup} from '@/libs/records/securityGroup';

type PreferredPolicy = {
    /** The user's company lets them use this workspace only. */
    isRestrictedToPreferredPolicy: boolean;
    preferredPolicyID: string | undefined;
    isRestrictedPolicyCreation: boolean;
};

/** What the user's company has settled about workspaces, for everybody with an address of its domain. */
export function usePreferredPolicy(): PreferredPolicy {
    const group = useComputed(getOwnSecurityGroup, []);
    const preferredPolicyID = group?.restrictedPrimaryPolicyID;
    const isRestrictedToPreferredPolicy = group?.enableRestrictedPrimaryPolicy === true && !!preferredPolicyID?.trim();
    const isRestrictedPolicyCreation = group?.enableRestrictedPolicyCreation === true;
    return useMemo(
        () => ({isRestrictedToPreferredPolicy, preferredPolicyID, isRestrictedPolicyCreation}),
        [isRestrictedToPreferredPolicy, preferredPolicyID, isRestrictedPolicyCreation],
    );
}
