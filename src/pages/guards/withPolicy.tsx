/*
 * Passes a page the workspace named by its route, the draft of that workspace and a loading flag,
 * and records the visit. It blocks nothing: the page renders at once and must handle an undefined
 * workspace itself.
 */
import type {ComponentType} from 'react';
import {useEffect} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {updateLastAccessedWorkspace} from '@/libs/actions/Policy';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {toMemberID} from '@/libs/base/toMemberID';
import type {Policy} from '@/types';

export type WithPolicyProps = {
    policy: Policy | undefined;
    policyDraft: Policy | undefined;
    isLoadingPolicy: boolean;
};

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const policyDefaultProps = {policy: {}, policyDraft: {}, isLoadingPolicy: false} as const;

/**
 * Route and params are both optional, so a page may be rendered without a workspace ID.
 */
type PolicyRoute = {route?: {params?: {policyID?: string}}};

/** Hands a page the workspace that its route names. */
export function withPolicy<Props extends PolicyRoute>(Page: ComponentType<Props & WithPolicyProps>): ComponentType<Props> {
    function WithPolicy(props: Props) {
        const policyID = props.route?.params?.policyID;
        const storedID = toMemberID(policyID);
        const [hasLoadedApp = false] = useKorundWithSnapshot(KORUNDKEYS.HAS_LOADED_APP);
        const [policy, policyMetadata] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, storedID));
        const [policyDraft, draftMetadata] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_DRAFTS, storedID));

        // Runs on mount and when the ID changes, not on each update of the workspace; without an
        // ID nothing is recorded.
        useEffect(() => {
            if (policyID) {
                updateLastAccessedWorkspace(policyID);
            }
        }, [policyID]);

        // Loading stays true until the app has loaded, even if the workspace is already stored,
        // and beyond that while either record is still being read.
        return (
            <Page {...props} policy={policy} policyDraft={policyDraft} isLoadingPolicy={!hasLoadedApp || isLoadingKorundValue(policyMetadata, draftMetadata)} />
        );
    }
    return WithPolicy;
}
