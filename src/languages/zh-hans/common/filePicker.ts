/*
 * Error title and message for a failed file selection.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: '选择文件时出错。请重试。',
    fileError: '文件错误',
};
