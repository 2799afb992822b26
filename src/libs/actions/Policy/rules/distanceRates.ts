import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {Korund} from '@/korund';
import {goBackWhenEnableFeature} from '@/libs/actions/Policy/categories';
import {buildAdditionUpdates, buildFieldUpdates, buildRemovalUpdates, closeFieldErrors} from '@/libs/actions/settings/buildFieldUpdates';
import {inCustomUnit, inCustomUnitRate, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {keepFirstRateEnabled} from '@/libs/model/PolicyUtils';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists, type UpdateLists} from '@/libs/records/updateLists';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import type {CustomUnit, CustomUnitRate} from '@/types';

type RateField = 'enabled' | 'name' | 'rate' | 'taxClaimablePercentage' | 'taxRateExternalID';

type RateCommand =
    | typeof WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED
    | typeof WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE
    | typeof WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME
    | typeof WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE
    | typeof WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE;

/** Without what only this device knows of the rate. */
function getStoredRate({pendingAction: _action, pendingFields: _fields, errors: _errors, errorFields: _errorFields, ...rate}: CustomUnitRate): CustomUnitRate {
    return rate;
}

/** The updates for one field of some rates. @param changedRates as they shall be. One that the unit doesn't have is left out. */
export function buildKorundDataForPolicyDistanceRateUpdates(
    policyID: string,
    {customUnitID, rates}: CustomUnit,
    changedRates: readonly CustomUnitRate[],
    field: RateField,
): UpdateLists {
    const known = changedRates.filter(({customUnitRateID}) => Object.hasOwn(rates, customUnitRateID));
    return joinUpdateLists(
        ...known.map((rate) => buildFieldUpdates(inCustomUnitRate(policyID, customUnitID, rate.customUnitRateID), getStoredRate(rate), {marks: [field]})),
    );
}

function saveRates(command: RateCommand, policyID: string, customUnit: CustomUnit, changedRates: readonly CustomUnitRate[], field: RateField): void {
    const lists = buildKorundDataForPolicyDistanceRateUpdates(policyID, customUnit, changedRates, field);
    const customUnitRateArray = JSON.stringify(changedRates.map(getStoredRate));
    write(command, {policyID, customUnitID: customUnit.customUnitID, customUnitRateArray}, lists);
}

type SaveRates = (policyID: string, customUnit: CustomUnit, changedRates: readonly CustomUnitRate[]) => void;

/** @param changedRates those whose switch was pressed, with `enabled` as wanted */
export const setPolicyDistanceRatesEnabled: SaveRates = (...change) => saveRates(WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED, ...change, 'enabled');

export const updatePolicyDistanceRateName: SaveRates = (...change) => saveRates(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME, ...change, 'name');

export const updatePolicyDistanceRateValue: SaveRates = (...change) => saveRates(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE, ...change, 'rate');

export const updateDistanceTaxRate: SaveRates = (...change) => saveRates(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE, ...change, 'taxRateExternalID');

export const updateDistanceTaxClaimableValue: SaveRates = (...change) =>
    saveRates(WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE, ...change, 'taxClaimablePercentage');

/** @param customUnitRate with a new ID, and its name from `getOptimisticRateName` */
export function createPolicyDistanceRate(policyID: string, customUnitID: string, customUnitRate: CustomUnitRate): void {
    const lists = buildAdditionUpdates(inCustomUnitRate(policyID, customUnitID, customUnitRate.customUnitRateID), customUnitRate);
    write(WRITE_COMMANDS.CREATE_POLICY_DISTANCE_RATE, {policyID, customUnitID, customUnitRate: JSON.stringify(customUnitRate)}, lists);
}

export function deletePolicyDistanceRates(policyID: string, {customUnitID}: CustomUnit, rateIDs: readonly string[]): void {
    const removals = rateIDs.map((rateID) => buildRemovalUpdates(inCustomUnitRate(policyID, customUnitID, rateID), {change: {enabled: false}}));
    const lists = joinUpdateLists(...removals);
    write(WRITE_COMMANDS.DELETE_POLICY_DISTANCE_RATES, {policyID, customUnitID, customUnitRateID: [...rateIDs]}, lists);
}

/** Switched off, the feature leaves the workspace its first rate. */
export function enablePolicyDistanceRates(policyID: string, enabled: boolean, customUnit?: CustomUnit): void {
    const customUnits = !enabled && customUnit && {[customUnit.customUnitID]: {rates: keepFirstRateEnabled(customUnit)}};
    const change = {areDistanceRatesEnabled: enabled, ...(customUnits && {customUnits})};
    const lists = buildFieldUpdates(inWorkspace(policyID), change, {marks: ['areDistanceRatesEnabled']});
    write(WRITE_COMMANDS.ENABLE_POLICY_DISTANCE_RATES, {policyID, enabled}, lists);
    if (enabled && getIsNarrowLayout()) {
        goBackWhenEnableFeature(policyID);
    }
}

/** @param customUnit with its `attributes` as wanted */
export function setPolicyDistanceRatesUnit(policyID: string, customUnit: CustomUnit): void {
    const {customUnitID, attributes, pendingFields: _fields, errorFields: _errors, ...unit} = customUnit;
    const lists = buildFieldUpdates(inCustomUnit(policyID, customUnitID), {attributes});
    write(WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_UNIT, {policyID, customUnit: JSON.stringify({...unit, customUnitID, attributes})}, lists);
}

/** Removes a rate that could not be made. */
export function clearCreateDistanceRateItemAndError(policyID: string, customUnitID: string, rateID: string): void {
    Korund.update(inCustomUnitRate(policyID, customUnitID, rateID)(null));
}

export function clearDeleteDistanceRateError(policyID: string, customUnitID: string, rateID: string): void {
    Korund.update(inCustomUnitRate(policyID, customUnitID, rateID)({}, {errors: null}));
}

export function clearPolicyDistanceRateErrorFields(policyID: string, customUnitID: string, rateID: string, ...fields: readonly string[]): void {
    closeFieldErrors(inCustomUnitRate(policyID, customUnitID, rateID), ...fields);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function clearPolicyDistanceRatesErrorFields(policyID: string, customUnitID: string, ...fields: readonly string[]): void {
    closeFieldErrors(inCustomUnit(policyID, customUnitID), ...fields);
}

export function openPolicyDistanceRatesPage(policyID: string): void {
    if (policyID) {
        read(READ_COMMANDS.OPEN_POLICY_DISTANCE_RATES_PAGE, {policyID});
    }
}
