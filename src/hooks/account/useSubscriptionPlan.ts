import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getOwnedPaidPolicies, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;

/** The highest plan among the workspaces that the user pays for. */
export function useSubscriptionPlan(): typeof CORPORATE | typeof TEAM | null {
    return useComputed(() => {
        const owned = getOwnedPaidPolicies(getAllPolicies(), getCurrentUserAccountID());
        return owned.length === 0 ? null : owned.some(isVorrantPolicy) ? CORPORATE : TEAM;
    }, []);
}

/** Whether the user pays for workspaces, or still owes for one that is gone. */
export function useHasSubscription(): boolean {
    const [amountOwed = 0] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED);
    return !!useSubscriptionPlan() || amountOwed > 0;
}
