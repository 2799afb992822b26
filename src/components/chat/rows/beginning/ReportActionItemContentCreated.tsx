/*
 * Draws what stands above a report's history. One computed read sorts the report into at most one
 * case (task, trip, expense or plain title), and the matching block is drawn with a divider line
 * below it. When no case fits, the welcome of a chat is drawn instead, and only that branch
 * receives isTabStop.
 */
import {memo} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TaskView} from '@/components/tasks/TaskView';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {getExpenseShownIn} from '@/libs/model/ReportActionsUtils';
import {getReportName, isChatReport, isReportTransactionThread, isTaskReport, isTripRoom} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {LateTripSummary} from '../content/lateTrips';
import {expenseView} from './expenseView';
import {ReportActionItemCreated} from './ReportActionItemCreated';

type ReportActionItemContentCreatedProps = {reportID: string; shouldHideThreadDividerLine?: boolean; isTabStop?: boolean};

/** What stands above the history of a report: a task, an expense, a trip, the name of an expense report, or the welcome of a chat. */
export const ReportActionItemContentCreated = memo(function ReportActionItemContentCreated({
    reportID,
    shouldHideThreadDividerLine = false,
    isTabStop = false,
}: ReportActionItemContentCreatedProps) {
    const styles = useThemeStyles();
    // Each branch returns just its own field, and the defaults fill in the flags. The order
    // matters: the first match wins, so a trip room is never tested for an expense or given a
    // title.
    const {
        task,
        title,
        isExpense = false,
        isTrip = false,
    } = useComputed(() => {
        const report = getReport(reportID);
        if (isTaskReport(report)) {
            return {task: report};
        }
        if (isTripRoom(report)) {
            return {isTrip: true};
        }
        if (getExpenseShownIn(report)) {
            return {isExpense: true};
        }
        // A transaction thread reaches this point only if no expense was found for it, and then
        // shows its name. Any other chat, or a report with no type, yields an empty object and so
        // the welcome.
        return report?.type && (!isChatReport(report) || isReportTransactionThread(report)) ? {title: getReportName(report)} : {};
    }, [reportID]);
    // Called before the early return below, because hooks must run in the same order on every
    // render. Until the module has arrived, an expense shows just the divider.
    const loaded = useLateModule(expenseView, isExpense);

    // The title is compared with undefined, not tested for truth, so even an empty name keeps the
    // heading block and doesn't switch to the welcome.
    if (!task && !isExpense && !isTrip && title === undefined) {
        return <ReportActionItemCreated reportID={reportID} isTabStop={isTabStop} />;
    }
    // An expense gets no top padding, unlike the other cases. The hidden line is made transparent
    // and not removed, so it keeps its place and the rows don't shift.
    return (
        <View style={!isExpense && styles.pt3}>
            {!!task && <TaskView report={task} />}
            {isExpense && !!loaded && <loaded.MoneyRequestView reportID={reportID} />}
            {isTrip && <LateTripSummary reportID={reportID} />}
            {title !== undefined && (
                <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.ph5, styles.pv2]}>
                    {title}
                </Text>
            )}
            <View style={styles.threadDivider}>
                <View style={[styles.threadDividerLine, shouldHideThreadDividerLine && styles.opacity0]} />
            </View>
        </View>
    );
});
