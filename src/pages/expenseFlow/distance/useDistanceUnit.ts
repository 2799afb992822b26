import {useComputed} from '@/hooks/store/useComputed';
import {getRate} from '@/libs/model/DistanceRequestUtils';
import type {DistanceUnit} from '@/types';
import type {Step} from '../frame';
import {findDefaultWorkspace} from './goOn';

/** That of the rate which the trip has, or is going to get. */
export function useDistanceUnit({transaction, policy, iouType, backTo}: Step): DistanceUnit {
    return useComputed(
        () => getRate({transaction, policy: policy ?? findDefaultWorkspace({iouType, backTo})?.policy}).unit,
        [transaction, policy, iouType, backTo],
    );
}
