/*
 * Reads the whole collection of domain members, combines it into the feeds of one workspace and
 * picks out the member of the workspace's own account.
 */
import {useMemo} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundMetadata, memberKey} from '@/korund';
import {combineCardFeeds} from '@/libs/model/CardUtils';
import type {CombinedCardFeeds, DomainMember} from '@/types';
import {useWorkspaceAccountID} from './useWorkspaceAccountID';

const {SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;

/**
 * The feeds are undefined both without a policyID and while there are no members, so that value
 * alone does not tell which. The third entry does not check policyID.
 */
type CardFeeds = readonly [feeds: CombinedCardFeeds | undefined, result: KorundMetadata, ofWorkspace: DomainMember | undefined];

/** The company card feeds that a workspace can use, whether they have been read, and what the workspace's own account has. */
export function useCardFeeds(policyID: string | undefined): CardFeeds {
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    const [members, result] = useKorundWithSnapshot(SHARED_NVP_PRIVATE_DOMAIN_MEMBER);
    // Combines again only when an input changes.
    return useMemo(
        () => [
            policyID && members ? combineCardFeeds(members, policyID, workspaceAccountID) : undefined,
            result,
            members?.[memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, workspaceAccountID)],
        ],
        [members, result, policyID, workspaceAccountID],
    );
}
