import {useMemo} from 'react';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getTransactionViolations} from '@/libs/model/TransactionUtils';
import type {ReportTransactionsAndViolations, TransactionViolations} from '@/types';
import {useAllReportsTransactionsAndViolations} from './useAllReportsTransactionsAndViolations';

const {POLICY, REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

const READ_OPTIONS = {canBeMissing: true};

/** Shared by all reports without expenses, so that nobody is drawn again for another empty object. */
export const EMPTY_TRANSACTIONS_AND_VIOLATIONS: ReportTransactionsAndViolations[string] = {transactions: {}, violations: {}};

/** The expenses of a report, and those of their violations that the current user is to see. */
export function useTransactionsAndViolationsForReport(reportID: string | undefined): ReportTransactionsAndViolations[string] {
    const ofReports = useAllReportsTransactionsAndViolations();
    const [report] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(reportID)), READ_OPTIONS);
    const [policy] = useKorundWithSnapshot(memberKey(POLICY, toMemberID(report?.policyID)), READ_OPTIONS);
    const {accountID, email = ''} = useCurrentUserPersonalDetails();
    const {transactions, violations} = (reportID && ofReports?.[reportID]) || EMPTY_TRANSACTIONS_AND_VIOLATIONS;

    return useMemo(() => {
        const visible: Record<string, TransactionViolations> = {};
        for (const key of Object.keys(violations)) {
            const transaction = transactions[key.replace(TRANSACTION_VIOLATIONS, TRANSACTION)];
            visible[key] = getTransactionViolations(transaction, violations, email, accountID, report, policy) ?? [];
        }
        return {transactions, violations: visible};
    }, [transactions, violations, email, accountID, report, policy]);
}
