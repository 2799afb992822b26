import {useMemo} from 'react';
import {useHasOutstandingChildTask} from '@/hooks/chat/useHasOutstandingChildTask';
import {useParentReport} from '@/hooks/chat/useParentReport';
import {useParentReportAction} from '@/hooks/chat/useParentReportAction';
import {useReportIsArchived} from '@/hooks/chat/useReportIsArchived';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getReport} from '@/libs/records/reports';
import type {OnboardingTaskType} from '@/types';

/** A task of the guided set-up with what is needed to complete it, for the page on which it gets done. */
export function useOnboardingTaskInformation(taskType: OnboardingTaskType) {
    const taskReport = useComputed(() => getReport(Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED)?.[taskType]), [taskType]);
    const taskParentReport = useParentReport(taskReport?.reportID);
    const isOnboardingTaskParentReportArchived = useReportIsArchived(taskParentReport?.reportID);
    const hasOutstandingChildTask = useHasOutstandingChildTask(taskReport);
    const parentReportAction = useParentReportAction(taskReport);
    return useMemo(
        () => ({taskReport, taskParentReport, isOnboardingTaskParentReportArchived, hasOutstandingChildTask, parentReportAction}),
        [taskReport, taskParentReport, isOnboardingTaskParentReportArchived, hasOutstandingChildTask, parentReportAction],
    );
}
