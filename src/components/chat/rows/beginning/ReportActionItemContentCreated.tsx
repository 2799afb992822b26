import {memo} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TaskView} from '@/components/tasks/TaskView';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getReportName, isChatReport, isReportTransactionThread, isTaskReport} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {ReportActionItemCreated} from './ReportActionItemCreated';

type ReportActionItemContentCreatedProps = {reportID: string; shouldHideThreadDividerLine?: boolean};

/** What stands above the history of a report: a task, the name of an expense or an expense report, or the welcome of a chat. */
export const ReportActionItemContentCreated = memo(function ReportActionItemContentCreated({
    reportID,
    shouldHideThreadDividerLine = false,
}: ReportActionItemContentCreatedProps) {
    const styles = useThemeStyles();
    const {task, title} = useComputed(() => {
        const report = getReport(reportID);
        if (isTaskReport(report)) {
            return {task: report};
        }
        return report?.type && (!isChatReport(report) || isReportTransactionThread(report)) ? {title: getReportName(report)} : {};
    }, [reportID]);

    if (!task && title === undefined) {
        return <ReportActionItemCreated reportID={reportID} />;
    }
    return (
        <View style={styles.pt3}>
            {task ? (
                <TaskView report={task} />
            ) : (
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
