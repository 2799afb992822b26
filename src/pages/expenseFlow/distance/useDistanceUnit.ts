import {useComputed} from '@/hooks/store/useComputed';
import {getRate} from '@/libs/model/DistanceRequestUtils';
import type {DistanceUnit} from '@/types';
import type {Step} from '../frame';
import {findWorkspaceOfTrip} from './goOn';

/** That of the rate which the trip has, or is going to get. */
export function useDistanceUnit({transaction, policy, iouType, backTo}: Step): DistanceUnit {
    return useComputed(
        () => getRate({transaction, policy: policy ?? findWorkspaceOfTrip({iouType, backTo})?.policy}).unit,
        [transaction, policy, iouType, backTo],
    );
}
