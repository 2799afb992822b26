import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import {getCurrency, getRateID} from '@/libs/model/TransactionUtils/facts/fields';
import {isCustomUnitRateIDForP2P} from '@/libs/model/TransactionUtils/facts/kinds';
import type {CustomUnitRate, DistanceUnit, Maybe, Policy, Transaction} from '@/types';

export type MileageRate = Partial<Pick<CustomUnitRate, 'currency' | 'customUnitRateID' | 'enabled' | 'index' | 'name' | 'rate'>> & {unit: DistanceUnit};

export type RateQuery = {
    transaction: Maybe<Transaction>;
    policy: Maybe<Policy>;
    policyDraft?: Maybe<Policy>;
    /** An expense keeps the rate and the unit by which its sum was made when its workspace changes them. False gives the present ones. */
    useTransactionDistanceUnit?: boolean;
};

const {DISTANCE_UNIT_MILES: MILES, FAKE_P2P_ID} = CONST.CUSTOM_UNITS;
const {USD} = CONST.CURRENCY;

const PERSONAL_RATES: Readonly<Partial<Record<string, MileageRate>>> = CONST.CURRENCY_TO_DEFAULT_MILEAGE_RATE;

/** By rate ID. */
export function getMileageRates(policy: Maybe<Policy>, includeDisabledRates = false, selectedRateID?: string): Record<string, MileageRate> {
    const {attributes, rates = {}} = getDistanceRateCustomUnit(policy) ?? {};
    if (!attributes) {
        return {};
    }
    const unit = attributes.unit ?? MILES;
    return Object.fromEntries(
        Object.entries(rates)
            .filter(([rateID, {enabled}]) => includeDisabledRates || enabled !== false || rateID === selectedRateID)
            .map(([rateID, {rate, currency, name, customUnitRateID, enabled, index}]) => [
                rateID,
                {rate, currency, unit, name, customUnitRateID, enabled, index},
            ]),
    );
}

/** The first enabled rate. Only the unit when none is enabled. */
export function getDefaultMileageRate(policy: Maybe<Policy>): MileageRate | undefined {
    const {attributes, rates} = getDistanceRateCustomUnit(policy) ?? {};
    if (!attributes || !rates) {
        return undefined;
    }
    const placeOf = ({index}: MileageRate) => index ?? CONST.DEFAULT_NUMBER_ID;
    return Object.values(getMileageRates(policy)).sort((first, second) => placeOf(first) - placeOf(second))[0] ?? {unit: attributes.unit ?? MILES};
}

export function getRateByCustomUnitRateID({policy, customUnitRateID}: {policy: Maybe<Policy>; customUnitRateID: string | undefined}): MileageRate | undefined {
    return customUnitRateID ? getMileageRates(policy, true)[customUnitRateID] : undefined;
}

export function ensureRateDefined(rate: number | undefined): asserts rate is number {
    if (rate === undefined) {
        throw new Error('A default mileage rate has no value. Give it one in CURRENCY_TO_DEFAULT_MILEAGE_RATE.');
    }
}

/** The rate between people without a workspace. An expense keeps the one that held when it was made. */
export function getRateForP2P(currency: string, transaction: Maybe<Transaction>): MileageRate & {currency: string; rate: number} {
    const known = PERSONAL_RATES[currency];
    const defaultRate: MileageRate = known ?? CONST.CURRENCY_TO_DEFAULT_MILEAGE_RATE.USD;
    ensureRateDefined(defaultRate.rate);
    const remembered = getCurrency(transaction) === currency ? transaction?.comment?.customUnit?.defaultP2PRate : undefined;
    return {...defaultRate, currency: known ? currency : USD, rate: remembered || defaultRate.rate};
}

export function getDistanceUnit(transaction: Maybe<Transaction>, mileageRate: Maybe<MileageRate>): DistanceUnit {
    return transaction?.comment?.customUnit?.distanceUnit ?? mileageRate?.unit ?? MILES;
}

/** The unit that an expense has after an edit: that of its rate in the workspace, else its own. */
export function getUpdatedDistanceUnit({transaction, policy}: Pick<RateQuery, 'policy' | 'transaction'>): DistanceUnit {
    const rate = getRateByCustomUnitRateID({policy, customUnitRateID: getRateID(transaction)});
    const fallback = isCustomUnitRateIDForP2P(transaction) ? getRateForP2P(getCurrency(transaction), transaction) : getDefaultMileageRate(policy);
    return rate?.unit ?? getDistanceUnit(transaction, fallback);
}

/**
 * The rate that has priced an expense, also when it has been changed, switched off or deleted since.
 *
 * @param personalCurrency that of the expense's owner, for an expense without a workspace
 */
export function getRateOfTransaction(query: RateQuery, personalCurrency: string = USD): MileageRate & {currency: string} {
    const {transaction, policy, policyDraft, useTransactionDistanceUnit = true} = query;
    const fallbackCurrency = policy?.outputCurrency ?? personalCurrency;
    const own = getMileageRates(policy, true);
    const rates = isEmptyObject(own) ? getMileageRates(policyDraft, true) : own;
    const isPersonal = isCustomUnitRateIDForP2P(transaction);
    const rate = isPersonal ? getRateForP2P(fallbackCurrency, transaction) : (rates[getRateID(transaction) ?? ''] ?? getDefaultMileageRate(policy));
    const paidRate = useTransactionDistanceUnit && !isPersonal ? transaction?.comment?.customUnit?.rate : undefined;
    if (paidRate) {
        return {...rate, rate: paidRate, unit: getDistanceUnit(transaction, rate), currency: getCurrency(transaction)};
    }
    return {...rate, unit: getDistanceUnit(useTransactionDistanceUnit ? transaction : undefined, rate), currency: rate?.currency ?? fallbackCurrency};
}

type Destination = {
    reportID: string | undefined;
    isPolicyExpenseChat: boolean;
    policy: Maybe<Policy>;
    /** By workspace ID. */
    lastSelectedDistanceRates?: Maybe<Readonly<Record<string, string>>>;
};

/** The rate that a new distance expense starts with. */
export function getCustomUnitRateID(destination: Destination): string {
    const {policy, lastSelectedDistanceRates} = destination;
    if (!destination.reportID || !destination.isPolicyExpenseChat || !policy) {
        return FAKE_P2P_ID;
    }
    const lastSelected = getMileageRates(policy)[lastSelectedDistanceRates?.[policy.id] ?? ''];
    return (lastSelected ?? getDefaultMileageRate(policy))?.customUnitRateID ?? FAKE_P2P_ID;
}
