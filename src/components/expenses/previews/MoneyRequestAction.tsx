/*
 * Shows one expense or split bill as a preview card and decides where a press on it leads. The
 * order of the checks matters: a host's own handler comes first, then the context menu may swallow
 * the press, and only then does the card navigate by its kind.
 */
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openExpense} from '@/libs/actions/IOU';
import {isSplitBillAction} from '@/libs/model/ReportActionsUtils';
import {Navigation} from '@/libs/Navigation';
import {contextMenuRef} from '@/libs/ui/ReportActionContextMenu';
import {ROUTES} from '@/ROUTES';
import type {ReportAction} from '@/types';
import {TransactionPreview} from './TransactionPreview';

type MoneyRequestActionProps = {
    action: ReportAction;
    chatReportID: string;
    /** For a host that opens the expense's thread itself. */
    onPreviewPressed?: (childReportID: string) => void;
};

/** An expense or a split bill that stands alone in a chat. */
export function MoneyRequestAction({action, chatReportID, onPreviewPressed}: MoneyRequestActionProps) {
    const styles = useThemeStyles();
    const isBillSplit = isSplitBillAction(action);

    const open = () => {
        // Both are needed: an action without a childReportID goes on to the steps below even when
        // the host gave a handler.
        if (onPreviewPressed && action.childReportID) {
            onPreviewPressed(action.childReportID);
            return;
        }
        // While the context menu is opening, the same touch must not also leave the chat.
        if (contextMenuRef.current?.isContextMenuOpening) {
            return;
        }
        if (isBillSplit) {
            Navigation.navigate(ROUTES.SPLIT_BILL_DETAILS.getRoute(chatReportID, action.reportActionID, Navigation.getReportRHPActiveRoute()));
        } else {
            openExpense(action);
        }
    };

    return (
        <TransactionPreview
            action={action}
            chatReportID={chatReportID}
            isBillSplit={isBillSplit}
            shouldHidePendingState={!!action.pendingAction}
            containerStyles={styles.expenseCardAlone}
            onPreviewPressed={open}
        />
    );
}
