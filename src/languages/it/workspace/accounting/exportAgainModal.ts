import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: 'Attenzione!',
    description: ({connectionName, reportName}) =>
        `I seguenti report sono già stati esportati in ${friendlyNames[connectionName] ?? connectionName}:\n\n${reportName}\n\nVuoi esportarli di nuovo?`,
    confirmText: 'Sì, esporta di nuovo',
    cancelText: 'Annulla',
};
