/*
 * Follows an expense to its report and from there to the workspace, then uses all three to sift
 * the expense's violations for the current user. What remains is merged where prohibited-expense
 * violations can be shown as one.
 */
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getEmptyArray} from '@/libs/base/getEmptyArray';
import {toMemberID} from '@/libs/base/toMemberID';
import {isViolationDismissed, mergeProhibitedViolations, shouldShowViolation} from '@/libs/model/TransactionUtils';
import type {TransactionViolation, TransactionViolations} from '@/types';

const {POLICY, REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/**
 * One shared array for expenses without violations. A literal `[]` as the default would be new in
 * each render and, being a dependency, would make the computation run again each time.
 */
const NO_VIOLATIONS = getEmptyArray<TransactionViolation>();

/** What the current user is to see of an expense's violations. */
export function useTransactionViolations(transactionID: string | undefined, shouldShowRterForSettledReport = true): TransactionViolations {
    const [transaction] = useKorundWithSnapshot(memberKey(TRANSACTION, toMemberID(transactionID)));
    const [violations = NO_VIOLATIONS] = useKorundWithSnapshot(memberKey(TRANSACTION_VIOLATIONS, toMemberID(transactionID)));
    // Each key depends on the record before it: without the expense there is no report ID, and
    // without the report no workspace ID. The later reads change as the earlier records arrive.
    const [report] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(transaction?.reportID)));
    const [policy] = useKorundWithSnapshot(memberKey(POLICY, toMemberID(report?.policyID)));
    const {accountID, email = ''} = useCurrentUserPersonalDetails();

    // A violation has to pass both tests: not dismissed, and meant to be shown to this user for
    // this report. Merging comes last, so that a violation that was sifted out can't find its way
    // into a merged one.
    return useComputed(() => {
        const visible = violations.filter(
            (violation) =>
                !isViolationDismissed(transaction, violation, email, accountID, report, policy) &&
                shouldShowViolation(report, policy, violation.name, email, shouldShowRterForSettledReport, transaction),
        );
        return mergeProhibitedViolations(visible);
    }, [violations, transaction, email, accountID, report, policy, shouldShowRterForSettledReport]);
}
