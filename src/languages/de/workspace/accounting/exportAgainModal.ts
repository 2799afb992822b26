/*
 * German texts for the warning before reports are exported a second time.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: 'Vorsicht!',
    // An unlisted connection appears under its internal name. `reportName` stands between blank
    // lines, so it may hold several names.
    description: ({connectionName, reportName}) =>
        `Die folgenden Berichte wurden bereits nach ${friendlyNames[connectionName] ?? connectionName} exportiert:\n\n${reportName}\n\nMöchtest du sie erneut exportieren?`,
    confirmText: 'Ja, erneut exportieren',
    cancelText: 'Abbrechen',
};
