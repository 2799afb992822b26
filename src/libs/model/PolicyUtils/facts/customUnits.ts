/*
 * Finds a workspace's distance and per diem units by name, and their rates by ID. A missing
 * policy, unit or rate comes back as undefined instead of throwing. The same lookups decide
 * whether per diem expenses can be submitted and which units a copy takes over.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {CustomUnit, CustomUnitRate, Maybe, Policy} from '@/types';

/**
 * Units are keyed by ID, so finding one by name takes a search, and the first match wins.
 */
function findCustomUnit(policy: Maybe<Policy>, name: string): CustomUnit | undefined {
    return Object.values(policy?.customUnits ?? {}).find((unit) => unit.name === name);
}

export function getDistanceRateCustomUnit(policy: Maybe<Policy>): CustomUnit | undefined {
    return findCustomUnit(policy, CONST.CUSTOM_UNITS.NAME_DISTANCE);
}

export function getDistanceRateCustomUnitRate(policy: Maybe<Policy>, rateID: string | undefined): CustomUnitRate | undefined {
    return rateID ? getDistanceRateCustomUnit(policy)?.rates?.[rateID] : undefined;
}

export function getPerDiemCustomUnit(policy: Maybe<Policy>): CustomUnit | undefined {
    return findCustomUnit(policy, CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
}

export function getPerDiemRateCustomUnitRate(policy: Maybe<Policy>, rateID: string | undefined): CustomUnitRate | undefined {
    return rateID ? getPerDiemCustomUnit(policy)?.rates?.[rateID] : undefined;
}

export function canSubmitPerDiemExpenseFromWorkspace(policy: Maybe<Policy>): boolean {
    const unit = getPerDiemCustomUnit(policy);
    // Only an explicit false switches the unit off; one without the field counts as enabled.
    return !!policy?.isPolicyExpenseChatEnabled && !!policy.arePerDiemRatesEnabled && !!unit && unit.enabled !== false;
}

export function getCustomUnitsForDuplication(policy: Maybe<Policy>, shouldCopyDistance: boolean, shouldCopyPerDiem: boolean): Policy['customUnits'] {
    if ((!shouldCopyDistance && !shouldCopyPerDiem) || isEmptyObject(policy?.customUnits)) {
        return undefined;
    }
    if (shouldCopyDistance && shouldCopyPerDiem) {
        return policy?.customUnits;
    }
    const unit = shouldCopyDistance ? getDistanceRateCustomUnit(policy) : getPerDiemCustomUnit(policy);
    // Keyed by its ID again, the shape of customUnits.
    return unit && {[unit.customUnitID]: unit};
}
