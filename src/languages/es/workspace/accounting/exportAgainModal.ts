/*
 * Supplies the Spanish confirmation shown before reports that were already exported are exported
 * once more.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: '¡Cuidado!',
    // An unknown system appears under its raw connectionName. Blank lines set reportName apart, so
    // it can hold several names.
    description: ({connectionName, reportName}) =>
        `Los siguientes informes ya se han exportado a ${friendlyNames[connectionName] ?? connectionName}:\n\n${reportName}\n\n¿Quieres exportarlos de nuevo?`,
    confirmText: 'Sí, exportar de nuevo',
    cancelText: 'Cancelar',
};
