/*
 * Chooses what one row of a report's list draws. A created action goes to FirstRow, which looks at
 * the report and shows either the ancestors of a thread or the usual item; other actions go
 * straight to ReportActionItem. The row is drawn again from above only when isEqual finds its
 * props changed.
 */
import {memo} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {isEqual} from '@/korund';
import {isCreatedAction} from '@/libs/model/ReportActionsUtils';
import {isChatThread, isReportTransactionThread, isTripRoom} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {ReportActionItem, type ReportActionItemProps} from './ReportActionItem';
import {ReportActionItemParentAction} from './ReportActionItemParentAction';

export type ReportActionsListItemRendererProps = ReportActionItemProps & {
    /** The thread has replies. */
    shouldDisplayReplyDivider?: boolean;
};

/**
 * A component of its own, so the report is looked up for the created row and not for every
 * message.
 */
function FirstRow({shouldDisplayReplyDivider, ...props}: ReportActionsListItemRendererProps) {
    const {reportID, shouldHideThreadDividerLine, isTabStop} = props;
    // Transaction threads and trip rooms are excluded even if they count as chat threads; they
    // fall through to ReportActionItem, which has its own heading for them.
    const isThreadOfMessage = useComputed(() => {
        const report = getReport(reportID);
        return isChatThread(report) && !isReportTransactionThread(report) && !isTripRoom(report);
    }, [reportID]);
    return isThreadOfMessage ? (
        <ReportActionItemParentAction
            reportID={reportID}
            shouldDisplayReplyDivider={shouldDisplayReplyDivider}
            shouldHideThreadDividerLine={shouldHideThreadDividerLine}
            isTabStop={isTabStop}
        />
    ) : (
        <ReportActionItem {...props} />
    );
}

/** One row of a report's list. A thread begins with the messages from which it hangs. */
export const ReportActionsListItemRenderer = memo(function ReportActionsListItemRenderer({
    shouldDisplayReplyDivider,
    ...props
}: ReportActionsListItemRendererProps) {
    // The divider flag is taken out of the props, since ReportActionItem has no such prop.
    return isCreatedAction(props.action) ? <FirstRow {...props} shouldDisplayReplyDivider={shouldDisplayReplyDivider} /> : <ReportActionItem {...props} />;
}, isEqual);
