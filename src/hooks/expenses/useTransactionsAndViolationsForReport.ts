import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getTransactionsAndViolationsOfReport} from '@/libs/KorundDerived';
import {getTransactionViolations} from '@/libs/model/TransactionUtils';
import type {ReportTransactionsAndViolations, TransactionViolations} from '@/types';

const {POLICY, REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/** The expenses of a report, and those of their violations that the current user is to see. */
export function useTransactionsAndViolationsForReport(reportID: string | undefined): ReportTransactionsAndViolations[string] {
    const [report] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(reportID)));
    const [policy] = useKorundWithSnapshot(memberKey(POLICY, toMemberID(report?.policyID)));
    const {accountID, email = ''} = useCurrentUserPersonalDetails();

    return useComputed(() => {
        const {transactions, violations} = getTransactionsAndViolationsOfReport(reportID);
        const visible: Record<string, TransactionViolations> = {};
        for (const key of Object.keys(violations)) {
            const transaction = transactions[key.replace(TRANSACTION_VIOLATIONS, TRANSACTION)];
            visible[key] = getTransactionViolations(transaction, violations, email, accountID, report, policy) ?? [];
        }
        return {transactions, violations: visible};
    }, [reportID, email, accountID, report, policy]);
}
