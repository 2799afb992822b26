import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import type {Report} from '@/types';
import {canConvert} from '../../records/reports/exchangeRates';
import {isWorkspaceReport} from '../../records/reports/moneyReports';
import {Refusal} from '../Refusal';

// What can be spent, owed and paid.

export function requireOwable(report: Report | undefined, spent: number): void {
    if (report && !isWorkspaceReport(report) && spent < 0) {
        throw new Refusal('Between people only an amount above zero can be owed.');
    }
}

/** Nobody can pay a part of the smallest coin. */
export function requirePayable(amount: number, paidIn: string): void {
    if (amount % getSmallestStoredAmount(paidIn) !== 0) {
        throw new Refusal(`${amount} hundredths is no amount that can be paid in ${paidIn}.`);
    }
}

export function requireConvertible(report: Report | undefined, paidIn: string): void {
    const {currency: wanted = paidIn} = report ?? {};
    if (!canConvert(paidIn, wanted)) {
        throw new Refusal(`This server has no exchange rate between ${paidIn} and ${wanted}.`, {reason: CONST.REFUSAL_REASON.NO_EXCHANGE_RATE});
    }
}
