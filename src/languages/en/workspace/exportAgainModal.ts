/*
 * Supplies the English texts of the dialog that asks before a report is exported a second time.
 */
import {CONST} from '@/CONST';

/**
 * Widened to string keys so that an arbitrary connection name can be looked up, with undefined as
 * a declared outcome.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal = {
    title: 'Careful!',
    // An empty reportName gives "This report", a filled one appears in quotes. A connection
    // without a friendly name is shown under the name passed in.
    description: ({connectionName, reportName}: {connectionName: string; reportName: string}) =>
        `${reportName ? `"${reportName}"` : 'This report'} has already been exported to ${friendlyNames[connectionName] ?? connectionName}. Do you want to export it again?`,
    confirmText: 'Yes, export again',
    cancelText: 'Cancel',
};
