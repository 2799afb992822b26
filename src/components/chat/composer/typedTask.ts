import {createTaskAndNavigate} from '@/libs/actions/Task';
import {canCreateTaskInReport} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';

const EMPTY_CHECK_BOX = /^\s*\[\]\s+(?=\S)/;

/** The title of the task that a text stands for, in one line: it begins with an empty check box. Where no task can be made, it is a message. */
export function readTaskTitle(reportID: string, text: string): string | undefined {
    return EMPTY_CHECK_BOX.test(text) && canCreateTaskInReport(getReport(reportID)) ? text.replace(EMPTY_CHECK_BOX, '').replace(/\s+/g, ' ').trim() : undefined;
}

export function submitTask(reportID: string, title: string): void {
    createTaskAndNavigate({parentReport: getReport(reportID), title, isCreatedUsingMarkdown: true});
}
