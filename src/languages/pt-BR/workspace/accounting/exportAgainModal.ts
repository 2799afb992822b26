/*
 * Holds the warning shown before reports that were already exported are exported a second time.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: 'Cuidado!',
    // An unknown connection appears under its raw key instead of a generic phrase. Blank lines set
    // the report names apart from the question.
    description: ({connectionName, reportName}) =>
        `Os seguintes relatórios já foram exportados para ${friendlyNames[connectionName] ?? connectionName}:\n\n${reportName}\n\nTem certeza de que deseja exportá-los novamente?`,
    confirmText: 'Sim, exportar novamente',
    cancelText: 'Cancelar',
};
