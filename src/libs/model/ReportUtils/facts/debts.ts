import type {Maybe, Report} from '@/types';
import {isIOUReport} from './kinds';
import {isProcessingReport} from './states';

export function isOpenDebt(report: Maybe<Report>): boolean {
    return isIOUReport(report) && isProcessingReport(report);
}

/** What two people share goes on the debt that is open between them, whichever of them has begun it. */
export function findOpenDebt(debts: readonly Report[]): Report | undefined {
    return debts.filter(isOpenDebt).sort((one, other) => (other.created ?? '').localeCompare(one.created ?? ''))[0];
}
