/*
 * Supplies the Japanese texts for creating a task, including the prompts for a missing title or
 * share destination.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'タスクを割り当てる',
    assignMe: '自分に割り当てる',
    confirmTask: 'タスクを確認',
    confirmError: 'タイトルを入力し、共有先を選択してください',
    descriptionOptional: '説明（任意）',
    pleaseEnterTaskName: 'タイトルを入力してください',
    pleaseEnterTaskDestination: 'このタスクの共有先を選択してください',
};
