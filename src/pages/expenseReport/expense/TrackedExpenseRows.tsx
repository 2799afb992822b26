/*
 * Lists the moves open to a tracked expense, one row for each, or nothing if the expense cannot
 * leave the personal space. The conditions are checked once for all the rows, and a press hands
 * the expense, its parent report and the chosen move to startMovingTrackedExpense.
 */
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {startMovingTrackedExpense} from '@/libs/actions/IOU';
import {getExpenseShownIn, getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {isTrackExpenseReport} from '@/libs/model/ReportUtils';
import {canLeavePersonalSpace, isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getTransaction} from '@/libs/records/transactions';
import type {Report} from '@/types';

const {CATEGORIZE, SHARE, SUBMIT} = CONST.IOU.ACTION;

const ICONS = ['Send', 'Folder', 'UserPlus'] as const;
/**
 * The order here is that of the rows. The action serves as the key, as the end of the translation
 * key and as the argument of the move.
 */
const MOVES = [
    {action: SUBMIT, icon: 'Send'},
    {action: CATEGORIZE, icon: 'Folder'},
    {action: SHARE, icon: 'UserPlus'},
] as const;

/** In the details of a tracked expense: the ways out of the personal space. They stay when its whisper has been dismissed. */
export function TrackedExpenseRows({report}: {report: Report}) {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    // An ID comes out only for a tracked expense that exists, may leave and is not being deleted.
    const transactionID = useComputed(() => {
        const action = isTrackExpenseReport(report) ? getExpenseShownIn(report) : undefined;
        const expense = getTransaction(action && getLinkedTransactionID(action));
        return expense && canLeavePersonalSpace(expense) && !isTransactionPendingDelete(expense) ? expense.transactionID : undefined;
    }, [report]);
    // Held in a constant, so that the check below still counts for TypeScript inside onPress.
    const {parentReportID} = report;
    if (!transactionID || !parentReportID) {
        return null;
    }
    return MOVES.map(({action, icon}) => (
        <MenuItem
            key={action}
            title={translate(`trackedExpense.${action}`)}
            icon={icons[icon]}
            shouldShowRightIcon
            onPress={() => startMovingTrackedExpense(transactionID, parentReportID, action)}
        />
    ));
}
