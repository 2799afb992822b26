/*
 * Supplies the French confirmation text for exporting reports a second time, inserting the
 * connection's display name and the report names.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * The undefined in the type makes a missing name explicit, so the description falls back to the
 * raw connectionName.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: 'Attention !',
    description: ({connectionName, reportName}) =>
        `Les rapports suivants ont déjà été exportés vers ${friendlyNames[connectionName] ?? connectionName} :\n\n${reportName}\n\nVoulez-vous les exporter de nouveau ?`,
    confirmText: 'Oui, exporter de nouveau',
    cancelText: 'Annuler',
};
