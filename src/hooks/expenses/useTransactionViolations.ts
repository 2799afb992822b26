import {useMemo} from 'react';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getEmptyArray} from '@/libs/base/getEmptyArray';
import {toMemberID} from '@/libs/base/toMemberID';
import {isViolationDismissed, mergeProhibitedViolations, shouldShowViolation} from '@/libs/model/TransactionUtils';
import type {TransactionViolation, TransactionViolations} from '@/types';

const {POLICY, REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

const READ_OPTIONS = {canBeMissing: true};
const NO_VIOLATIONS = getEmptyArray<TransactionViolation>();

/** What the current user is to see of an expense's violations. */
export function useTransactionViolations(transactionID: string | undefined, shouldShowRterForSettledReport = true): TransactionViolations {
    const [transaction] = useKorundWithSnapshot(memberKey(TRANSACTION, toMemberID(transactionID)), READ_OPTIONS);
    const [violations = NO_VIOLATIONS] = useKorundWithSnapshot(memberKey(TRANSACTION_VIOLATIONS, toMemberID(transactionID)), READ_OPTIONS);
    const [report] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(transaction?.reportID)), READ_OPTIONS);
    const [policy] = useKorundWithSnapshot(memberKey(POLICY, toMemberID(report?.policyID)), READ_OPTIONS);
    const {accountID, email = ''} = useCurrentUserPersonalDetails();

    return useMemo(() => {
        const visible = violations.filter(
            (violation) =>
                !isViolationDismissed(transaction, violation, email, accountID, report, policy) &&
                shouldShowViolation(report, policy, violation.name, email, shouldShowRterForSettledReport, transaction),
        );
        return mergeProhibitedViolations(visible);
    }, [violations, transaction, email, accountID, report, policy, shouldShowRterForSettledReport]);
}
