import {useEffect} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {completeTestDriveTask} from '@/libs/actions/Task/completeTask';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {listFinishedTasks} from './finishedTasks';

/** Ticks the tasks of the first days as soon as their work is done. */
export function useFinishedTasks(): void {
    // The server may know of ticks that this device has missed.
    const finished = useComputed(() => (Korund.get(KORUNDKEYS.IS_LOADING_APP) === false ? listFinishedTasks() : []), []);
    useEffect(() => {
        for (const taskReportID of finished) {
            const task = getReport(taskReportID);
            completeTestDriveTask(
                task,
                getReport(task?.parentReportID),
                undefined,
                undefined,
                getReportAction(task?.parentReportID, task?.parentReportActionID),
            );
        }
    }, [finished]);
}
