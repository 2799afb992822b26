import {CONST} from '@/CONST';
import {parseFloatAnyLocale} from '@/common/NumberUtils';
import type {Question} from '@/hooks/overlays/useConfirmModal';
import type {Translate} from '@/languages';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {convertAmountToDisplayString} from '@/libs/text/CurrencyUtils';
import type {CustomUnit, CustomUnitRate, Policy} from '@/types';
import {toNotice} from '../coding/toNotice';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const OFFSET = CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;

/** "$0.70 / mile" */
export function describePrice({rate, currency = CONST.CURRENCY.USD}: CustomUnitRate, {attributes}: CustomUnit, translate: Translate): string {
    const unit = attributes?.unit ?? CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES;
    return `${convertAmountToDisplayString(rate, currency)} / ${translate(`common.${unit}`)}`;
}

/** What somebody typed, as a rate is stored. The far digits that a product may have are cut off. */
export const toStoredRate = (typed: string): number => Number((parseFloatAnyLocale(typed) * OFFSET).toFixed(CONST.MAX_TAX_RATE_DECIMAL_PLACES));

/** Whether expenses can still be counted without these rates. */
export function isRateLeft({rates}: CustomUnit, goingIDs: readonly string[]): boolean {
    return Object.values(rates).some(
        ({customUnitRateID, enabled, pendingAction}) => enabled && pendingAction !== DELETE && !goingIDs.includes(customUnitRateID),
    );
}

/** Without any rate nobody could file a distance, so the last one stays. */
export function findRateObstacle(unit: CustomUnit | undefined, goingIDs: readonly string[], translate: Translate): Question | undefined {
    return unit && isRateLeft(unit, goingIDs)
        ? undefined
        : toNotice(translate, translate('workspace.distanceRates.oneRateNeeded'), translate('workspace.distanceRates.oneRateNeededPrompt'));
}

/** A rate of the workspace with the unit that it belongs to. */
export function findRate(policy: Policy, rateID: string): {unit: CustomUnit; rate: CustomUnitRate} | undefined {
    const unit = getDistanceRateCustomUnit(policy);
    const rate = unit && Object.hasOwn(unit.rates, rateID) ? unit.rates[rateID] : undefined;
    return unit && rate && {unit, rate};
}
