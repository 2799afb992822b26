import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {convertAmountToDisplayString} from '@/libs/text/CurrencyUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import type {DistanceUnit} from '@/types';
import {getRoundedDistanceInUnits} from '../facts/distances';

function getUnitWord(unit: DistanceUnit, isOne: boolean, translate: Translate): string {
    if (unit === CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES) {
        return translate(isOne ? 'common.mile' : 'common.miles');
    }
    return translate(isOne ? 'common.kilometer' : 'common.kilometers');
}

/** "$0.725 / mile" */
export function getRateForDisplay(
    unit: DistanceUnit | undefined,
    rate: number | undefined,
    currency: string | undefined,
    translate: Translate,
    isDefaultRate = false,
    useShortFormUnit = false,
): string {
    if (!rate || !currency || !unit) {
        return translate(isDefaultRate && !rate ? 'iou.defaultRate' : 'iou.fieldPending');
    }
    return `${convertAmountToDisplayString(rate, currency)} / ${useShortFormUnit ? unit : getUnitWord(unit, true, translate)}`;
}

/** "12.5 miles" */
export function getDistanceForDisplay(
    isRouteKnown: boolean,
    meters: number,
    unit: DistanceUnit | undefined,
    _rate: number | undefined,
    translate: Translate,
    useShortFormUnit = false,
): string {
    if (!isRouteKnown || !unit || !meters) {
        return translate('iou.fieldPending');
    }
    const distance = getRoundedDistanceInUnits(meters, unit);
    return `${toLocaleDecimal(distance)} ${useShortFormUnit ? unit : getUnitWord(unit, distance === '1', translate)}`;
}

/** "12.5 mi @ $0.725 / mi" */
export function getDistanceMerchant(
    isKnown: boolean,
    meters: number,
    unit: DistanceUnit | undefined,
    rate: number | undefined,
    currency: string,
    translate: Translate,
): string {
    if (!isKnown || !meters || !unit || !rate) {
        return translate('iou.fieldPending');
    }
    return `${getDistanceForDisplay(true, meters, unit, rate, translate, true)} @ ${getRateForDisplay(unit, rate, currency, translate, false, true)}`;
}
