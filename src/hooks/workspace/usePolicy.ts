import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import type {Policy} from '@/types';

/** A workspace. Chats that belong to none carry a made-up ID, which gives nothing. */
export function usePolicy(policyID: string | undefined): Policy | undefined {
    const memberID = toMemberID(policyID === CONST.POLICY.OWNER_EMAIL_FAKE ? undefined : policyID);
    const [policy] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, memberID));
    return policy;
}
