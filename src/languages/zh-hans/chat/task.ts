/*
 * Supplies the Simplified Chinese texts for tasks, their states and their errors.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: '任务',
    title: '标题',
    description: '描述',
    assignee: '负责人',
    completed: '已完成',
    action: '完成',
    messages: {
        // The title is placed before the noun, so "Plan" gives "Plan 的任务"; the neighbouring
        // messages take no values.
        created: ({title}) => `${title} 的任务`,
        completed: '标记为完成',
        canceled: '已删除任务',
        reopened: '标记为未完成',
        error: '您无权执行所请求的操作',
    },
    markAsComplete: '标记为完成',
    markAsIncomplete: '标记为未完成',
    assigneeError: '分配此任务时发生错误。请尝试选择其他被分配人。',
    genericCreateTaskFailureMessage: '创建此任务时出错。请稍后重试。',
    deleteTask: '删除任务',
    deleteConfirmation: '您确定要删除此任务吗？',
};
