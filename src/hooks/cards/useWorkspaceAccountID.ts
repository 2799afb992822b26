/*
 * Reads one field of a stored policy and gives the default number when it is missing.
 */
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Policy} from '@/types';

/**
 * Created once, so every render passes the same selector.
 */
const READ_OPTIONS = {selector: (policy: Policy | undefined) => policy?.workspaceAccountID};

/** The account under which a workspace's cards are kept. */
export function useWorkspaceAccountID(policyID: string | undefined): number {
    const [accountID] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID ?? ''), READ_OPTIONS);
    return accountID ?? CONST.DEFAULT_NUMBER_ID;
}
