import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {ReportTransactionsAndViolations} from '@/types';

/**
 * Walks over all expenses after each change of one. What shows one report takes `useTransactionsAndViolationsForReport`.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useAllReportsTransactionsAndViolations(): ReportTransactionsAndViolations | undefined {
    return useKorund(KORUNDKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS)[0];
}
