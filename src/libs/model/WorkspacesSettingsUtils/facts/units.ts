/*
 * Picks the translation key for a distance unit; whatever isn't miles counts as kilometers.
 */
import {CONST} from '@/CONST';
import type {DistanceUnit} from '@/types';

export function getUnitTranslationKey(unit: DistanceUnit): 'common.kilometers' | 'common.miles' {
    return unit === CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES ? 'common.miles' : 'common.kilometers';
}
