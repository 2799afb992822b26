/*
 * Changes the tax rates of a workspace, in the local store and on the server. Each writing action
 * builds lists of updates for the places it touches and hands them to `write` together with the
 * command's parameters. Rates are kept under their code, so a new code means moving a record,
 * while a new name or value changes one field of it. Changing a code looks the workspace up in the
 * store, whereas switching and deleting work on the `Policy` that the caller passes, which should
 * therefore be current.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {buildAdditionUpdates, buildFieldUpdates, buildRemovalUpdates, closeFieldErrors, closeRowErrors} from '@/libs/actions/settings/buildFieldUpdates';
import {inCustomUnitRate, inTaxRate, inTaxSettings} from '@/libs/actions/settings/workspacePlaces';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {read, write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {Policy, TaxRate} from '@/types';
import {buildRenamingUpdates} from './buildRenamingUpdates';
import {getTaxValueWithPercentage} from './taxForms';

/**
 * Shared by the changes to a rate that exists already: its name, value, code and whether it is
 * enabled. Creating and deleting have messages of their own.
 */
const UPDATE_ERROR = 'workspace.taxes.error.updateFailureMessage';

/** @param rate with its code from `getNextTaxCode` */
export function createPolicyTax(policyID: string, rate: TaxRate): void {
    const {name, value, code: taxCode} = rate;
    // The code is the key of the new row. Without one there is no place to put it, so nothing is
    // stored or sent.
    if (!taxCode) {
        return;
    }
    const lists = buildAdditionUpdates(inTaxRate(policyID, taxCode), rate, {error: 'workspace.taxes.error.createFailureMessage'});
    // The server's form of a rate differs from the stored one: it says `taxCode` and `enabled`
    // where the record has `code` and `isDisabled`.
    write(WRITE_COMMANDS.CREATE_POLICY_TAX, {policyID, taxFields: JSON.stringify({name, value, enabled: true, taxCode})}, lists);
}

export function renamePolicyTax(policyID: string, taxCode: string, newName: string): void {
    const lists = buildFieldUpdates(inTaxRate(policyID, taxCode), {name: newName}, {error: UPDATE_ERROR});
    write(WRITE_COMMANDS.RENAME_POLICY_TAX, {policyID, taxCode, newName}, lists);
}

/** @param newValue as typed, without the percent sign */
export function updatePolicyTaxValue(policyID: string, taxCode: string, newValue: string): void {
    // Converted once, so that the store and the request hold the same text. The parameter for it
    // is called `taxRate`.
    const value = getTaxValueWithPercentage(newValue);
    const lists = buildFieldUpdates(inTaxRate(policyID, taxCode), {value}, {error: UPDATE_ERROR});
    write(WRITE_COMMANDS.UPDATE_POLICY_TAX_VALUE, {policyID, taxCode, taxRate: value}, lists);
}

/** The defaults and the distance rates that have the rate go along, on the server also expenses and the rules of categories. */
export function setPolicyTaxCode(policyID: string, oldTaxCode: string, newTaxCode: string): void {
    const policy = getPolicy(policyID);
    const {taxes = {}, defaultExternalID, foreignTaxDefault} = policy?.taxRates ?? {};
    // A plain lookup would find inherited members for a code such as `constructor`, which the form
    // accepts. Only the workspace's own rates count.
    const record = Object.hasOwn(taxes, oldTaxCode) ? taxes[oldTaxCode] : undefined;
    if (!record) {
        return;
    }
    const distanceUnit = getDistanceRateCustomUnit(policy);
    // Compared with the old code, so this has to be worked out from the workspace as it is before
    // the change.
    const taxedRates = Object.values(distanceUnit?.rates ?? {}).filter(({attributes}) => attributes?.taxRateExternalID === oldTaxCode);
    // A condition that is false spreads to nothing. With A as the default, C for foreign
    // currencies and A renamed to N, the settings get `{defaultExternalID: 'N'}` alone. Each
    // distance rate found gets just the new code, and its other attributes stay out of the update.
    const alsoShownBy = [
        ...inTaxSettings(policyID)({
            ...(defaultExternalID === oldTaxCode && {defaultExternalID: newTaxCode}),
            ...(foreignTaxDefault === oldTaxCode && {foreignTaxDefault: newTaxCode}),
        }),
        ...taxedRates.flatMap(({customUnitRateID}) =>
            inCustomUnitRate(policyID, distanceUnit?.customUnitID ?? '', customUnitRateID)({attributes: {taxRateExternalID: newTaxCode}}),
        ),
    ];
    // The record moves from the old key to the new one, and `previousTaxCode` keeps where it came
    // from. The places in `alsoShownBy` are handed over in the same call, so that they change
    // together with the rate.
    const lists = buildRenamingUpdates<TaxRate>({
        getPlace: (code) => inTaxRate(policyID, code),
        oldKey: oldTaxCode,
        newKey: newTaxCode,
        record,
        change: {code: newTaxCode, previousTaxCode: oldTaxCode},
        mark: 'code',
        error: UPDATE_ERROR,
        alsoShownBy,
    });
    // `taxID` carries the rate's name, not its code, and is empty for a rate without a name.
    write(WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE, {policyID, oldTaxCode, newTaxCode, taxID: record.name ?? ''}, lists);
}

export function setPolicyTaxesEnabled(policy: Policy, taxCodes: readonly string[], enabled: boolean): void {
    // However many rates are switched, one request goes out, with one set of updates for each.
    // Enabling B sends `{taxCode: 'B', enabled: true}` and stores `isDisabled: false`, the
    // opposite flag.
    write(
        WRITE_COMMANDS.SET_POLICY_TAXES_ENABLED,
        {policyID: policy.id, taxFieldsArray: JSON.stringify(taxCodes.map((taxCode) => ({taxCode, enabled})))},
        joinUpdateLists(...taxCodes.map((taxCode) => buildFieldUpdates(inTaxRate(policy.id, taxCode), {isDisabled: !enabled}, {error: UPDATE_ERROR}))),
    );
}

/** Distance rates lose a deleted tax, and another one becomes the default for foreign currencies. */
export function deletePolicyTaxes(policy: Policy, taxCodes: readonly string[], compare: (a: string, b: string) => number): void {
    const {taxes = {}, foreignTaxDefault} = policy.taxRates ?? {};
    const distanceUnit = getDistanceRateCustomUnit(policy);
    // A distance rate without a tax is compared as an empty code, so it is left alone as long as
    // the list holds real codes.
    const taxedRates = Object.values(distanceUnit?.rates ?? {}).filter(({attributes}) => taxCodes.includes(attributes?.taxRateExternalID ?? ''));
    // Rates that already wait for their deletion are passed over, or the default could move to one
    // that is about to vanish. `compare` orders the codes, not the names. Deleting B and C out of
    // A, B and C gives A; deleting all of them gives undefined.
    const firstLeft = Object.keys(taxes)
        .filter((code) => !taxCodes.includes(code) && taxes[code]?.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE)
        .sort(compare)[0];

    // The request lists names, while the rows are found by code. The foreign default is touched
    // only when it is among the deleted rates. For the distance rates, null removes both
    // attributes, since a claimable part means nothing without its tax, and each of the two gets
    // its own mark.
    write(
        WRITE_COMMANDS.DELETE_POLICY_TAXES,
        {policyID: policy.id, taxNames: JSON.stringify(taxCodes.map((code) => taxes[code]?.name))},
        joinUpdateLists(
            foreignTaxDefault && taxCodes.includes(foreignTaxDefault) ? buildFieldUpdates(inTaxSettings(policy.id), {foreignTaxDefault: firstLeft}) : undefined,
            ...taxCodes.map((code) =>
                buildRemovalUpdates(inTaxRate(policy.id, code), {change: {isDisabled: true}, error: 'workspace.taxes.error.deleteFailureMessage'}),
            ),
            ...taxedRates.map(({customUnitRateID}) =>
                buildFieldUpdates(
                    inCustomUnitRate(policy.id, distanceUnit?.customUnitID ?? '', customUnitRateID),
                    {attributes: {taxRateExternalID: null, taxClaimablePercentage: null}},
                    {marks: ['taxRateExternalID', 'taxClaimablePercentage']},
                ),
            ),
        ),
    );
}

/** Closes what is wrong with a rate. One that could not be made goes with it. */
export function clearTaxRateError(policyID: string, taxCode: string, pendingAction: TaxRate['pendingAction']): void {
    // The caller passes the rate's pending action, because no workspace is looked up here.
    closeRowErrors(inTaxRate(policyID, taxCode), {pendingAction});
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function clearTaxRateFieldError(policyID: string, taxCode: string, field: keyof TaxRate): void {
    closeFieldErrors(inTaxRate(policyID, taxCode), field);
}

export function openPolicyTaxesPage(policyID: string): void {
    read(READ_COMMANDS.OPEN_POLICY_TAXES_PAGE, {policyID});
}
