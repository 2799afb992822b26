import {useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils';

/** Whether the user may give away the cards of the feed that is shown. Those of a domain's feed are for the admins of the domain. */
export function useIsAllowedToIssueCompanyCard({policyID}: {policyID: string | undefined}): boolean {
    const policy = usePolicy(policyID);
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    const {feed} = useCompanyCards({policyID});
    const [adminAccess] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.SHARED_NVP_PRIVATE_ADMIN_ACCESS, feed?.domainID ?? ''));
    return feed?.domainID === workspaceAccountID ? isPolicyAdmin(policy) : !!adminAccess;
}
