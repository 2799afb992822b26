import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {removeTextMark} from '@/common/textMark';
import type {MergeInput} from '@/korund/types';
import {buildPerDiemUnit, keepFirstRateEnabled} from '@/libs/model/PolicyUtils/facts/customUnitEdits';
import {getDistanceRateCustomUnit, getPerDiemCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {CustomUnit, CustomUnitRate, Policy, SubRate} from '@/types';
import {toNumberCell, writeCSV} from '../../files/csv';
import {createID} from '../../records/builders';
import {describePolicy} from '../../records/views';
import {getOwn} from '../../records/workspaces/coding';
import {getLocale, getWords} from '../../words';
import {command} from '../command';
import {anyText, currency, flag, id, listOf, mapOf, number, oneOf, optional, record, text, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {workspaceSetting} from '../settings';

const {DISTANCE_UNIT_KILOMETERS, DISTANCE_UNIT_MILES} = CONST.CUSTOM_UNITS;

function requireUnit({customUnits}: Policy, customUnitID: string): CustomUnit {
    const unit = getOwn(customUnits, customUnitID);
    if (!unit) {
        throw Refusal.notFound('custom unit', customUnitID);
    }
    return unit;
}

const changeRates = (customUnitID: string, rates: MergeInput<CustomUnit['rates']>): MergeInput<Policy> => ({customUnits: {[customUnitID]: {rates}}});

const sentRate = record({
    customUnitRateID: id,
    name: optional(text),
    rate: optional(number),
    currency: optional(currency),
    enabled: optional(flag),
    attributes: optional(record({taxRateExternalID: optional(text), taxClaimablePercentage: optional(number)})),
});

type SentRate = ReturnType<typeof sentRate.read>;

type RateCommand =
    | typeof WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED
    | typeof WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE
    | typeof WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME
    | typeof WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE
    | typeof WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE;

/** The rates travel whole. Each command changes only what it is about, as another admin may have changed the rest. */
function rateSetting(name: RateCommand, pick: (rate: SentRate) => MergeInput<CustomUnitRate>) {
    return workspaceSetting(name, {customUnitID: id, customUnitRateArray: listOf(sentRate)}, ({customUnitID, customUnitRateArray}, policy) => {
        const {rates} = requireUnit(policy, customUnitID);
        for (const {customUnitRateID} of customUnitRateArray) {
            if (!getOwn(rates, customUnitRateID)) {
                throw Refusal.notFound('rate', customUnitRateID);
            }
        }
        return changeRates(customUnitID, Object.fromEntries(customUnitRateArray.map((rate) => [rate.customUnitRateID, pick(rate)])));
    });
}

const subRates = listOf(record({id: text, name: anyText, rate: number}));

const destination = {name: text, currency, subRates};

const sentDestination = record(destination);
type SentDestination = ReturnType<typeof sentDestination.read>;

const perDiemUnit = record({customUnitID: id, rates: mapOf(sentDestination)});

/** What the other devices have, and this one hasn't any more, is gone. */
function replaceDestinations({rates}: CustomUnit, sent: ReturnType<typeof perDiemUnit.read>['rates']): MergeInput<CustomUnit['rates']> {
    const gone = Object.keys(rates).filter((rateID) => !sent.some(([name]) => name === rateID));
    return {...Object.fromEntries(gone.map((rateID) => [rateID, null])), ...Object.fromEntries(sent)};
}

/** The sheet knows only names. Expenses want IDs, which stay. */
function importDestination({subRates: parts, ...sent}: SentDestination, known: readonly CustomUnitRate[]): [string, CustomUnitRate] {
    const name = removeTextMark(sent.name);
    const before = known.find((rate) => rate.name === name);
    const customUnitRateID = before?.customUnitRateID ?? createID();
    const knownParts = [...(before?.subRates ?? [])];
    const withKnownID = (part: SubRate) => {
        const named = {...part, name: removeTextMark(part.name)};
        const place = knownParts.findIndex((knownPart) => knownPart.name === named.name);
        return place < 0 ? named : {...named, id: knownParts.splice(place, 1)[0]?.id ?? named.id};
    };
    return [customUnitRateID, {...sent, name, customUnitRateID, rate: 0, enabled: true, subRates: parts.map(withKnownID)}];
}

export const rateCommands = [
    // Distances
    workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_DISTANCE_RATES, {enabled: flag}, ({enabled}, policy): MergeInput<Policy> => {
        const unit = enabled ? undefined : getDistanceRateCustomUnit(policy);
        return {areDistanceRatesEnabled: enabled, ...(unit && changeRates(unit.customUnitID, keepFirstRateEnabled(unit)))};
    }),
    workspaceSetting(
        WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_UNIT,
        {customUnit: record({customUnitID: id, attributes: record({unit: oneOf(DISTANCE_UNIT_KILOMETERS, DISTANCE_UNIT_MILES)})})},
        ({customUnit: {customUnitID, attributes}}, policy): MergeInput<Policy> => {
            requireUnit(policy, customUnitID);
            return {customUnits: {[customUnitID]: {attributes}}};
        },
    ),
    /** One that is there already stays as it is. */
    workspaceSetting(
        WRITE_COMMANDS.CREATE_POLICY_DISTANCE_RATE,
        {customUnitID: id, customUnitRate: record({customUnitRateID: id, name: text, rate: number, currency, enabled: flag})},
        ({customUnitID, customUnitRate}, policy) => {
            const known = getOwn(requireUnit(policy, customUnitID).rates, customUnitRate.customUnitRateID);
            return changeRates(customUnitID, {[customUnitRate.customUnitRateID]: known ?? customUnitRate});
        },
    ),
    workspaceSetting(WRITE_COMMANDS.DELETE_POLICY_DISTANCE_RATES, {customUnitID: id, customUnitRateID: textList}, (sent, policy) => {
        const {rates} = requireUnit(policy, sent.customUnitID);
        const known = sent.customUnitRateID.filter((rateID) => getOwn(rates, rateID));
        return changeRates(sent.customUnitID, Object.fromEntries(known.map((rateID) => [rateID, null])));
    }),
    rateSetting(WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED, ({enabled}) => ({enabled})),
    rateSetting(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME, ({name}) => ({name})),
    rateSetting(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE, ({rate}) => ({rate})),
    rateSetting(WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE, ({attributes}) => ({attributes})),
    rateSetting(WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE, ({attributes}) => ({attributes})),

    // Days
    workspaceSetting(WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM, {enabled: flag, customUnitID: id}, ({enabled, customUnitID}, policy): MergeInput<Policy> => {
        return {arePerDiemRatesEnabled: enabled, ...(!getPerDiemCustomUnit(policy) && {customUnits: {[customUnitID]: buildPerDiemUnit(customUnitID)}})};
    }),
    workspaceSetting(WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT, {customUnit: perDiemUnit}, ({customUnit: {customUnitID, rates}}, policy) =>
        changeRates(customUnitID, replaceDestinations(requireUnit(policy, customUnitID), rates)),
    ),
    /** A destination that is there already gets the amounts of the sheet. */
    workspaceSetting(
        WRITE_COMMANDS.IMPORT_PER_DIEM_RATES,
        {customUnitID: id, customUnitRates: listOf(sentDestination)},
        ({customUnitID, customUnitRates}, policy) => {
            const known = Object.values(requireUnit(policy, customUnitID).rates);
            return changeRates(customUnitID, Object.fromEntries(customUnitRates.map((sent) => importDestination(sent, known))));
        },
    ),
    command({
        name: WRITE_COMMANDS.EXPORT_PER_DIEM_CSV,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            const {amount, currency, destination, subrate} = getWords(store, accountID).sheet;
            const destinations = Object.values(getPerDiemCustomUnit(records.policyToManage(policyID))?.rates ?? {});
            const rows = destinations.flatMap(({name = '', currency: paidIn = '', subRates: parts = []}) =>
                parts.map((part) => [name, part.name, toNumberCell(part.rate), paidIn]),
            );
            return {csv: writeCSV([[destination, subrate, amount, currency], ...rows], getLocale(store, accountID))};
        },
    }),
    command({
        name: READ_COMMANDS.OPEN_DRAFT_PER_DIEM_EXPENSE,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => ({korundData: describePolicy(store, accountID, records.policy(policyID).id)}),
    }),
];
