/*
 * Supplies the Simplified Chinese labels for creating a task, with errors for a missing title or
 * destination.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: '分配任务',
    assignMe: '分配给我',
    confirmTask: '确认任务',
    confirmError: '请输入标题并选择分享目标',
    descriptionOptional: '描述（可选）',
    pleaseEnterTaskName: '请输入标题',
    pleaseEnterTaskDestination: '请选择你要将此任务分享到哪里',
};
