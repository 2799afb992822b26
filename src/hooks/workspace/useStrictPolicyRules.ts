/*
 * Finds the user's security group in two steps, from the domain of their email to a group ID and
 * from that to the group. A missing ID or group, or a setting other than exactly `true`, gives
 * false.
 */
import {Str} from '@/common/Str';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getCurrentUserEmail} from '@/libs/records/currentUser';

/** A company can forbid its people to submit expenses that break its rules. */
export function useStrictPolicyRules(): {areStrictPolicyRulesEnabled: boolean} {
    const areStrictPolicyRulesEnabled = useComputed(() => {
        const groupID = Korund.get(KORUNDKEYS.MY_DOMAIN_SECURITY_GROUPS)?.[Str.extractEmailDomain(getCurrentUserEmail())];
        return !!groupID && Korund.get(memberKey(KORUNDKEYS.COLLECTION.SECURITY_GROUP, groupID))?.enableStrictPolicyRules === true;
    }, []);
    return {areStrictPolicyRulesEnabled};
}
