/*
 * Provides the texts of the dialog that asks for confirmation before reports that were already
 * exported are exported again.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * Widened to a string-keyed record with possibly undefined values, so any connectionName can be
 * looked up and the compiler expects a fallback.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: 'ご注意ください！',
    // A connectionName without a friendly name is shown as it is. The blank lines around
    // reportName set it off as a block of its own.
    description: ({connectionName, reportName}) =>
        `次のレポートはすでに ${friendlyNames[connectionName] ?? connectionName} にエクスポートされています：\n\n${reportName}\n\nもう一度エクスポートしますか？`,
    confirmText: 'はい、もう一度エクスポートします',
    cancelText: 'キャンセル',
};
