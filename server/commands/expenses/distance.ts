import {CONST} from '@/CONST';
import {getRateOptions, STORED_UNITS} from '@/common/currency';
import {convertDistanceUnit, convertToDistanceInMeters} from '@/libs/model/DistanceRequestUtils/facts/distances';
import {priceTrip} from '@/libs/model/DistanceRequestUtils/facts/price';
import {getTripTax} from '@/libs/model/DistanceRequestUtils/facts/tax';
import {getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {DistanceUnit, Policy, Transaction, TransactionCustomUnit, WaypointCollection} from '@/types';
import {Refusal} from '../Refusal';
import type {EnteredExpense} from './expenseFields';
import {buildRoutes, findRouteProblem, readWaypoints} from './routes';

export type Way = {
    waypoints?: unknown;
    distance?: number;
    /** The unit that the rate had when the distance was typed. By default the present one. */
    distanceUnit?: DistanceUnit;
    /** The length of a way that was measured before. */
    meters?: number;
    customUnitRateID?: string;
    /** Decides the rate between people. */
    currency?: string;
    /** The trip as it was. */
    before?: Transaction;
};

type Journey = Required<Pick<Transaction, 'amount' | 'currency' | 'merchant'>> & {
    customUnit: TransactionCustomUnit;
    waypoints?: WaypointCollection;
    routes?: Transaction['routes'];
    /** Why there is no route. */
    problem?: string;
};

const {LONGEST_DISTANCE} = CONST.IOU;
const {FAKE_P2P_ID} = CONST.CUSTOM_UNITS;

/** What a way costs at a workspace's rate. The amount is what was spent, not as reports keep it. */
export function buildJourney(policy: Policy | undefined, sent: Way): Journey {
    const {waypoints, distance, distanceUnit: typedUnit, customUnitRateID, currency: personalCurrency = CONST.CURRENCY.USD} = sent;
    const length = distance ?? convertDistanceUnit(sent.meters ?? 0, CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES);
    if (length < 0 || length > LONGEST_DISTANCE) {
        throw new Refusal(`A distance lies between 0 and ${LONGEST_DISTANCE}.`);
    }
    const way = waypoints === undefined ? undefined : readWaypoints(waypoints);
    const problem = way && findRouteProblem(way);
    const routes = way && !problem ? buildRoutes(way) : undefined;
    const typed = typedUnit && distance !== undefined ? {meters: convertToDistanceInMeters(distance, typedUnit)} : {quantity: distance};
    const {amount, currency, customUnit, rate} = priceTrip(policy, {
        customUnitRateID,
        currency: personalCurrency,
        before: sent.before,
        meters: sent.meters ?? routes?.route0?.distance ?? 0,
        ...typed,
    });
    // A rate that was deleted meanwhile stays named, so that the trip is marked and its owner can choose another.
    const isRateGone = !!policy && !!customUnitRateID && customUnitRateID !== FAKE_P2P_ID && !getDistanceRateCustomUnitRate(policy, customUnitRateID);
    const {quantity, distanceUnit} = customUnit;
    const price = new Intl.NumberFormat('en', getRateOptions(currency)).format(rate / STORED_UNITS);
    return {
        amount,
        currency,
        merchant: `${quantity} ${distanceUnit} @ ${price} / ${distanceUnit}`,
        problem,
        customUnit: isRateGone ? {...customUnit, customUnitRateID} : customUnit,
        ...(way && {waypoints: way, routes}),
    };
}

/** What the app has worked out, or somebody has typed in, holds only for the price that it knew. */
export function findTripTax(policy: Policy | undefined, sent: Omit<EnteredExpense, 'transactionID'>, {amount, currency, customUnit, routes}: Journey) {
    if (amount === sent.amount && currency === sent.currency) {
        return {};
    }
    const trip = {
        transactionID: '',
        amount,
        currency,
        created: sent.created,
        merchant: '',
        comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit},
        routes,
    };
    const tax = getTripTax(policy, trip, sent.taxCode);
    return tax ? {...tax, taxValue: undefined} : {};
}
