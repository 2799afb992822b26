import {useComputed} from '@/hooks/store/useComputed';
import {getPersonalPolicy} from '@/libs/model/PolicyUtils';
import type {Policy} from '@/types';

/** Only the fields that callers need, so that other changes of the workspace draw nothing. */
export function usePersonalPolicy(): Pick<Policy, 'autoReporting' | 'id' | 'type'> | undefined {
    return useComputed(() => {
        const policy = getPersonalPolicy();
        return policy && {id: policy.id, type: policy.type, autoReporting: policy.autoReporting};
    }, []);
}
