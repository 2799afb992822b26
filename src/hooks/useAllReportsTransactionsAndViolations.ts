import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [AllReportsTransactionsAndViolationsProvider, , useAllReportsTransactionsAndViolations] = createKorundContext(
    KORUNDKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS,
);
