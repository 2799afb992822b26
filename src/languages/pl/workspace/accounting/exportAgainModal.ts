/*
 * Polish texts for the warning shown before reports are exported a second time.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: 'Uważaj!',
    // An unknown connection shows its raw name, not a generic phrase. The blank lines set
    // reportName apart as its own paragraph between the notice and the question.
    description: ({connectionName, reportName}) =>
        `Następujące raporty zostały już wyeksportowane do ${friendlyNames[connectionName] ?? connectionName}:\n\n${reportName}\n\nCzy na pewno chcesz je wyeksportować ponownie?`,
    confirmText: 'Tak, eksportuj ponownie',
    cancelText: 'Anuluj',
};
