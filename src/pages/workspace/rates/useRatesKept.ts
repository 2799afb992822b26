import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {getDefaultMileageRate} from '@/libs/model/DistanceRequestUtils';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {getPolicy} from '@/libs/records/policies';
import {describePrice} from './distanceRates';

/**
 * For after a change of the currency or the unit: the distance rates keep their numbers, and by these a trip may suddenly cost half as much again.
 * Tells the price of the first rate, and gives whether the admin wants to see them.
 */
export function useRatesKept(): (policyID: string) => Promise<boolean> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    return async (policyID) => {
        const policy = getPolicy(policyID);
        const unit = getDistanceRateCustomUnit(policy);
        const rate = unit?.rates[getDefaultMileageRate(policy)?.customUnitRateID ?? ''];
        if (!policy?.areDistanceRatesEnabled || !rate) {
            return false;
        }
        const {action} = await showConfirmModal({
            title: translate('workspace.distanceRates.ratesKept.title'),
            prompt: translate('workspace.distanceRates.ratesKept.prompt', {price: describePrice(rate, unit, translate)}),
            confirmText: translate('workspace.distanceRates.ratesKept.show'),
            cancelText: translate('workspace.distanceRates.ratesKept.later'),
        });
        return action === ModalActions.CONFIRM;
    };
}
