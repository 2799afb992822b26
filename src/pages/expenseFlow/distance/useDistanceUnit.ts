import {useComputed} from '@/hooks/store/useComputed';
import {getRate} from '@/libs/model/DistanceRequestUtils';
import type {DistanceUnit} from '@/types';
import type {Step} from '../frame';
import {findPricingPolicy} from './goOn';

/** That in which a saved trip was entered, and for a new one that of the rate which it has or is going to get. */
export function useDistanceUnit({transaction, policy, iouType, backTo, place}: Step): DistanceUnit {
    return useComputed(
        () => getRate({transaction, policy: findPricingPolicy({transaction, policy, iouType, backTo}), useTransactionDistanceUnit: place !== 'draft'}).unit,
        [transaction, policy, iouType, backTo, place],
    );
}
