/*
 * Turns waypoints or a given distance into amount, merchant text and custom unit of an expense.
 * buildJourney picks unit and rate from the workspace's distance unit, finds the quantity and
 * multiplies.
 */
import {CONST} from '@/CONST';
import type {CustomUnitRate, Policy, Transaction, TransactionCustomUnit, WaypointCollection} from '@/types';
import {buildRoutes, readWaypoints} from './routes';

const {DEFAULT_RATE, DISTANCE_UNIT_KILOMETERS, DISTANCE_UNIT_MILES, FAKE_P2P_ID, MILEAGE_IRS_RATE, NAME_DISTANCE} = CONST.CUSTOM_UNITS;
/**
 * Metres in one unit, to convert the length of a route.
 */
const METRES = {[DISTANCE_UNIT_MILES]: 1609.344, [DISTANCE_UNIT_KILOMETERS]: 1000};

type Rate = Pick<CustomUnitRate, 'currency' | 'customUnitRateID' | 'rate'>;

/** Between people the tax office's rate holds. */
const PERSONAL_RATE: Rate = {customUnitRateID: FAKE_P2P_ID, rate: MILEAGE_IRS_RATE * CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET, currency: CONST.CURRENCY.USD};

export type Way = {waypoints?: unknown; distance?: number; customUnitRateID?: string};

type Journey = Required<Pick<Transaction, 'amount' | 'currency' | 'merchant'>> & {
    customUnit: TransactionCustomUnit;
    waypoints?: WaypointCollection;
    routes?: Transaction['routes'];
};

/** What a way costs at a workspace's rate. The amount is what was spent, not as reports keep it. */
export function buildJourney(policy: Policy | undefined, {waypoints, distance, customUnitRateID}: Way): Journey {
    const unit = Object.values(policy?.customUnits ?? {}).find(({name}) => name === NAME_DISTANCE);
    const rates = Object.values(unit?.rates ?? {});
    // The requested rate comes first, then the one with the default name, then the first listed,
    // and last the personal rate, which also serves without a policy.
    const rate: Rate =
        rates.find((known) => known.customUnitRateID === customUnitRateID) ?? rates.find(({name}) => name === DEFAULT_RATE) ?? rates[0] ?? PERSONAL_RATE;
    const distanceUnit = unit?.attributes?.unit ?? DISTANCE_UNIT_MILES;
    const way = waypoints === undefined ? undefined : readWaypoints(waypoints);
    const routes = way && buildRoutes(way);
    // A given distance wins over the route and is taken unrounded. Otherwise 16093.44 metres
    // become 10 miles, and no route gives 0.
    const quantity = distance ?? Number(((routes?.route0?.distance ?? 0) / METRES[distanceUnit]).toFixed(2));
    const {currency = CONST.CURRENCY.USD} = rate;
    const price = ((rate.rate ?? 0) / 100).toFixed(2);
    // The rate counts hundredths of the currency: 12.34 units at 67 are 826.78, rounded to 827,
    // and the text shows the price as 0.67.
    return {
        amount: Math.round(quantity * (rate.rate ?? 0)),
        currency,
        merchant: `${quantity.toFixed(2)} ${distanceUnit} @ ${currency} ${price} / ${distanceUnit}`,
        customUnit: {customUnitID: unit?.customUnitID, customUnitRateID: rate.customUnitRateID, name: NAME_DISTANCE, quantity, distanceUnit},
        ...(way && {waypoints: way, routes}),
    };
}
