/*
 * Supplies the Japanese texts for a task: its fields, its history entries and its errors. The
 * entries under messages describe what has happened, while the mark-as labels name an action still
 * to take.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'タスク',
    title: 'タイトル',
    description: '説明',
    assignee: '担当者',
    completed: '完了済み',
    action: '完了にする',
    messages: {
        // The task's title comes first.
        created: ({title}) => `${title} のタスク`,
        completed: '完了としてマークしました',
        canceled: 'タスクを削除しました',
        reopened: '未完了としてマークしました',
        error: 'この操作を行う権限がありません',
    },
    markAsComplete: '完了としてマーク',
    markAsIncomplete: '未完了としてマーク',
    assigneeError: 'このタスクの割り当て中にエラーが発生しました。別の担当者をお試しください。',
    genericCreateTaskFailureMessage: 'このタスクの作成中にエラーが発生しました。後でもう一度お試しください。',
    deleteTask: 'タスクを削除',
    deleteConfirmation: 'このタスクを削除してもよろしいですか？',
};
