/*
 * Joins the stored report with the expenses and violations derived for it, then drops expenses by
 * pending deletion and connection. Each step keeps its result while its inputs are unchanged.
 */
import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getTransactionsAndViolationsOfReport} from '@/libs/KorundDerived';
import type {Report, Transaction, TransactionViolations} from '@/types';

type ReportWithTransactionsAndViolations = readonly [
    report: Report | undefined,
    transactions: readonly Transaction[],
    violations: Readonly<Record<string, TransactionViolations>>,
];

/** A report, its expenses and all their violations. What is being deleted stays in sight only while the server can't be told. */
export function useReportWithTransactionsAndViolations(reportID: string | undefined): ReportWithTransactionsAndViolations {
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)));
    const {isOffline} = useNetwork();
    const {transactions, violations} = useComputed(() => getTransactionsAndViolationsOfReport(reportID), [reportID]);

    // Of three expenses with one waiting to be deleted, two are given online and all three
    // offline. A change of connection alone therefore changes the list.
    const visible = useMemo(
        () => Object.values(transactions).filter(({pendingAction}) => isOffline || pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE),
        [transactions, isOffline],
    );
    // The violations are passed on unfiltered, so they may hold entries for an expense that the
    // list leaves out. The tuple stays the same object until one of its parts changes, so it can
    // serve as a dependency.
    return useMemo(() => [report, visible, violations], [report, visible, violations]);
}
