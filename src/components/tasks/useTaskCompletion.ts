import {useComputed} from '@/hooks/store/useComputed';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {completeTask, isActiveTaskEditRoute, reopenTask} from '@/libs/actions/Task';
import {isCompletedTaskReport} from '@/libs/model/ReportUtils';
import {canActionTask} from '@/libs/model/TaskUtils';
import type {Report} from '@/types';

/** What each box and button needs that ticks a task off or opens it again. */
export function useTaskCompletion(task: Report | undefined) {
    const isCompleted = isCompletedTaskReport(task);
    const canToggle = useComputed(() => !task?.errorFields?.createChat && canActionTask(task), [task]);
    const toggle = callFunctionIfActionIsAllowed(() => {
        // A task that is done cannot be edited: what is being typed beside it would be lost.
        if (isActiveTaskEditRoute(task?.reportID)) {
            return;
        }
        if (isCompleted) {
            reopenTask(task);
        } else {
            completeTask(task);
        }
    });
    return {isCompleted, canToggle, toggle};
}
