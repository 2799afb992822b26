/*
 * Words the confirmation before reports are exported a second time.
 */
import {CONST} from '@/CONST';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal = {
    title: 'Careful!',
    // A connection without a friendly name shows its identifier; reportName is one string, so
    // several names must come already joined.
    description: ({connectionName, reportName}: {connectionName: string; reportName: string}) =>
        `The following reports have already been exported to ${friendlyNames[connectionName] ?? connectionName}:\n\n${reportName}\n\nDo you want to export them again?`,
    confirmText: 'Yes, export again',
    cancelText: 'Cancel',
};
