/*
 * Supplies the Dutch confirmation text for sending already exported reports to an accounting
 * connection again.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * Typed with string keys and possibly undefined values, so an unlisted `connectionName` falls back
 * to itself through `??`.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: 'Let op!',
    description: ({connectionName, reportName}) =>
        `De volgende rapporten zijn al geëxporteerd naar ${friendlyNames[connectionName] ?? connectionName}:\n\n${reportName}\n\nWil je ze opnieuw exporteren?`,
    confirmText: 'Ja, opnieuw exporteren',
    cancelText: 'Annuleren',
};
