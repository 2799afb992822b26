import {CONST} from '@/CONST';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {DistanceUnit, Maybe, Policy, Transaction, TransactionCustomUnit} from '@/types';
import {convertToDistanceInMeters, getDistanceRequestAmount, getRoundedDistance} from './distances';
import {getDefaultMileageRate, getRateByCustomUnitRateID, getRateForP2P} from './rates';

export type Trip = {
    customUnitRateID?: string;
    /** Decides the rate where there is no workspace. */
    currency: string;
    /** Typed in, in the unit of the rate. It wins over the length of a route. */
    quantity?: number;
    meters?: number;
    /** The trip that is priced again. It keeps the rate between people that held when it was made. */
    before?: Maybe<Transaction>;
};

export type PricedTrip = {amount: number; currency: string; rate: number; meters: number; customUnit: TransactionCustomUnit & {distanceUnit: DistanceUnit}};

/** What a trip comes to at the named rate of a workspace, else at its first one, else at the rate between people. The local server prices with this too. */
export function priceTrip(policy: Maybe<Policy>, {before, customUnitRateID, currency: personalCurrency, quantity, meters: routeLength = 0}: Trip): PricedTrip {
    const ofWorkspace = getRateByCustomUnitRateID({policy, customUnitRateID}) ?? getDefaultMileageRate(policy);
    const isPersonal = !ofWorkspace?.customUnitRateID;
    const {unit, rate = 0, currency = policy?.outputCurrency ?? personalCurrency} = isPersonal ? getRateForP2P(personalCurrency, before) : ofWorkspace;
    const meters = quantity === undefined ? routeLength : convertToDistanceInMeters(quantity, unit);
    return {
        amount: getDistanceRequestAmount(meters, unit, rate, currency),
        currency,
        rate,
        meters,
        customUnit: {
            name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
            quantity: getRoundedDistance(meters, unit),
            distanceUnit: unit,
            ...(isPersonal
                ? {customUnitRateID: CONST.CUSTOM_UNITS.FAKE_P2P_ID, defaultP2PRate: rate}
                : {rate, customUnitRateID: ofWorkspace.customUnitRateID, customUnitID: getDistanceRateCustomUnit(policy)?.customUnitID}),
        },
    };
}
