import {CONST} from '@/CONST';
import type {TransactionViolation} from '@/types';

/** In whole currency units. NaN for a violation without a limit. */
export function getViolationAmountLimit(violation: TransactionViolation): number {
    return Number.parseFloat(violation.data?.formattedLimit?.replace(CONST.VIOLATION_LIMIT_REGEX, '') ?? '');
}
