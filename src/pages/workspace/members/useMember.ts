import {useComputed} from '@/hooks/store/useComputed';
import {getReasonToStay, type ReasonToStay} from '@/libs/model/PolicyUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import type {PersonalDetails, Policy, PolicyEmployee} from '@/types';

export type Member = {
    person: PersonalDetails;
    login: string;
    /** Absent when they don't belong to the workspace any more. */
    member: PolicyEmployee | undefined;
    /** Why they can't be removed. */
    reasonToStay: ReasonToStay | undefined;
    isSelf: boolean;
    /** One's own role and the owner's are fixed. */
    canChangeRole: boolean;
};

/** Somebody's place in a workspace. Nothing for an account that this device doesn't know. */
export function useMember(policy: Policy, accountID: number | string): Member | undefined {
    return useComputed(() => {
        const person = getPersonalDetail(accountID);
        const login = person?.login;
        if (!login) {
            return undefined;
        }
        const ownLogin = getCurrentUserEmail();
        return {
            person,
            login,
            member: policy.employeeList?.[login],
            reasonToStay: getReasonToStay(policy, login, ownLogin),
            isSelf: login === ownLogin,
            canChangeRole: login !== policy.owner && login !== ownLogin,
        };
    }, [policy, accountID]);
}
