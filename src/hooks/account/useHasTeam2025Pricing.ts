import {differenceInDays, parseISO} from 'date-fns';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';

/** Whether the user pays for every member, and not only for the active ones. */
export function useHasTeam2025Pricing(): boolean {
    const [isSetByHand] = useKorund(KORUNDKEYS.NVP_PRIVATE_MANUAL_TEAM_2025_PRICING);
    const [firstPolicyDate] = useKorund(KORUNDKEYS.NVP_PRIVATE_FIRST_POLICY_CREATED_DATE);
    return !!isSetByHand || !firstPolicyDate || differenceInDays(parseISO(firstPolicyDate), CONST.SUBSCRIPTION.TEAM_2025_PRICING_START_DATE) >= 0;
}
