import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {type DigitConverter, getUnitRateValue} from '@/libs/model/PolicyUtils/facts/rateValues';
import {getCurrencySymbol} from '@/libs/text/CurrencyUtils';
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
    toLocaleDigit: DigitConverter,
    isDefaultRate = false,
    useShortFormUnit = false,
): string {
    if (!rate || !currency || !unit) {
        return translate(isDefaultRate && !rate ? 'iou.defaultRate' : 'iou.fieldPending');
    }
    const symbol = getCurrencySymbol(currency) || `${currency} `;
    return `${symbol}${getUnitRateValue(toLocaleDigit, {rate}, true)} / ${useShortFormUnit ? unit : getUnitWord(unit, true, translate)}`;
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
    return `${distance} ${useShortFormUnit ? unit : getUnitWord(unit, distance === '1', translate)}`;
}

/** "12.5 mi @ $0.725 / mi" */
export function getDistanceMerchant(
    isKnown: boolean,
    meters: number,
    unit: DistanceUnit | undefined,
    rate: number | undefined,
    currency: string,
    translate: Translate,
    toLocaleDigit: DigitConverter,
): string {
    if (!isKnown || !meters || !unit || !rate) {
        return translate('iou.fieldPending');
    }
    const distance = getDistanceForDisplay(true, meters, unit, rate, translate, true).replace('.', toLocaleDigit('.'));
    return `${distance} @ ${getRateForDisplay(unit, rate, currency, translate, toLocaleDigit, false, true)}`;
}
