import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDefaultExpensePolicy} from '@/libs/model/PolicyUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy} from '@/types';

/** The workspace that a new expense goes to without asking, if there is one. */
export function useDefaultExpensePolicy(): Policy | undefined {
    return useComputed(() => getDefaultExpensePolicy(getAllPolicies(), Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID), getCurrentUserEmail()), []);
}
