import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import type {Translate} from '@/languages';
import {getDefaultMileageRate} from '@/libs/model/DistanceRequestUtils';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Policy} from '@/types';
import {describePrice} from './distanceRates';

/** The price of the first rate, where the workspace pays for distances. */
export function describeKeptPrice(policy: Maybe<Policy>, translate: Translate): string | undefined {
    const unit = getDistanceRateCustomUnit(policy);
    const rate = unit?.rates[getDefaultMileageRate(policy)?.customUnitRateID ?? ''];
    return policy?.areDistanceRatesEnabled && rate ? describePrice(rate, unit, translate) : undefined;
}

/**
 * For after a change of the currency or the unit: the distance rates keep their numbers, and by these a trip may suddenly cost half as much again.
 * Tells the price of the first rate, and gives whether the admin wants to see them.
 */
export function useRatesKept(): (policyID: string) => Promise<boolean> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    return async (policyID) => {
        const price = describeKeptPrice(getPolicy(policyID), translate);
        if (!price) {
            return false;
        }
        const {action} = await showConfirmModal({
            title: translate('workspace.distanceRates.ratesKept.title'),
            prompt: translate('workspace.distanceRates.ratesKept.prompt', {price}),
            confirmText: translate('workspace.distanceRates.ratesKept.show'),
            cancelText: translate('workspace.distanceRates.ratesKept.later'),
        });
        return action === ModalActions.CONFIRM;
    };
}
