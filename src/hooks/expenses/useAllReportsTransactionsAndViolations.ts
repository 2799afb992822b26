import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [AllReportsTransactionsAndViolationsProvider, , useAllReportsTransactionsAndViolations] = createKorundContext(
    KORUNDKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS,
);
