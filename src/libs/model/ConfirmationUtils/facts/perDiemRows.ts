import {roundQuotient} from '@/common/exactMath';
import {canSubmitPerDiemExpenseFromWorkspace, getPerDiemRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import {isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import type {CustomUnit, Maybe, Policy, Transaction, TransactionSubRate} from '@/types';

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

/** The lines of a per-diem expense, and an empty one while its destination has more to offer. */
export function getSubratesFields(unit: Maybe<CustomUnit>, transaction: Maybe<Transaction>): Array<TransactionSubRate | undefined> {
    const {customUnitRateID = '', subRates = []} = transaction?.comment?.customUnit ?? {};
    const offered = unit?.rates?.[customUnitRateID]?.subRates?.length ?? 0;
    return subRates.length < offered ? [...subRates, undefined] : subRates;
}

/** What a new per diem claims and its workspace no longer has: the destination, or one of the lines. */
export function findLostAllowance(policy: Maybe<Policy>, transaction: Maybe<Transaction>): {row: 'destination' | 'subrates'; place: number} | undefined {
    const {customUnitRateID, subRates = []} = transaction?.comment?.customUnit ?? {};
    if (!policy || transaction?.linkedTrackedExpenseReportAction || !isPerDiemRequest(transaction)) {
        return undefined;
    }
    const destination = canSubmitPerDiemExpenseFromWorkspace(policy) ? getPerDiemRateCustomUnitRate(policy, customUnitRateID) : undefined;
    if (!destination || destination.enabled === false) {
        return {row: 'destination', place: 0};
    }
    const place = subRates.findIndex((line) => !destination.subRates?.some(({id}) => id === line.id));
    return place < 0 ? undefined : {row: 'subrates', place};
}

/** The days that a trip touches. */
export function countTripDays(transaction: Maybe<Transaction>): number {
    const {firstDay, tripDays, lastDay} = getTimeDifferenceIntervals(transaction);
    return Number(firstDay > 0) + tripDays + Number(lastDay > 0);
}

/** The hours of a trip's first and last day, and the whole days between them. */
export function getTimeDifferenceIntervals(transaction: Maybe<Transaction>): {firstDay: number; tripDays: number; lastDay: number} {
    const dates = transaction?.comment?.customUnit?.attributes?.dates;
    // Times of the wall clock, read without a zone: a change to summer time must not move them.
    const [start = 0, end = 0] = [dates?.start, dates?.end].map((time) => Date.parse(`${time?.replace(' ', 'T')}Z`));
    const toHours = (span: number) => roundQuotient([span, 100], [HOUR_MS]) / 100;
    if (!(end > start)) {
        return {firstDay: 0, tripDays: 0, lastDay: 0};
    }
    const days = Math.floor(end / DAY_MS) - Math.floor(start / DAY_MS);
    return days === 0
        ? {firstDay: toHours(end - start), tripDays: 0, lastDay: 0}
        : {firstDay: toHours(DAY_MS - (start % DAY_MS)), tripDays: days - 1, lastDay: toHours(end % DAY_MS)};
}
