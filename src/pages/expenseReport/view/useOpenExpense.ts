import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {ensureExpenseThreadID} from '@/libs/actions/IOU';
import {createTransactionThreadReport} from '@/libs/actions/Report';
import {clearActiveTransactionIDs, setActiveTransactionIDs} from '@/libs/actions/Transaction';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import {listSelectableIDs, type ReportTable} from './table/useReportTable';

/**
 * Opens an expense in the panel, where previous and next follow the order of the table.
 *
 * @param isLoadingActions the action of an expense may still be on its way, and with it a thread that must not be made a second time
 */
export function useOpenExpense(reportID: string, {actions, sorted, groups}: ReportTable, isLoadingActions: boolean) {
    const [waitingID, setWaitingID] = useState<string>();
    const hasOpened = useRef(false);
    useEffect(
        () => () => {
            if (hasOpened.current) {
                clearActiveTransactionIDs();
            }
        },
        [],
    );

    const open = useStableCallback((transactionID: string) => {
        const action = actions[transactionID];
        setWaitingID(!action && isLoadingActions ? transactionID : undefined);
        if (!action && isLoadingActions) {
            return;
        }
        const threadID = action
            ? ensureExpenseThreadID(action)
            : createTransactionThreadReport(getReport(reportID), undefined, getTransaction(transactionID))?.reportID;
        if (threadID) {
            hasOpened.current = true;
            setActiveTransactionIDs(listSelectableIDs(groups?.flatMap(({transactions}) => transactions) ?? sorted));
            Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID: threadID, backTo: Navigation.getActiveRoute()}));
        }
    });

    const dueID = waitingID && (actions[waitingID] || !isLoadingActions) ? waitingID : undefined;
    const openDue = useEffectEvent(open);
    useEffect(() => {
        if (dueID) {
            openDue(dueID);
        }
    }, [dueID]);

    return open;
}
