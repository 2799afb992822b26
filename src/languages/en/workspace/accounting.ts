/*
 * Words two messages about an accounting connection, the failed sync and the question before
 * disconnecting, choosing the system's name by its identifier.
 */
import {CONST} from '@/CONST';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

export const accounting = {
    syncError: ({connectionName}: {connectionName: string}) => {
        switch (connectionName) {
            case NAME.QBO:
                return "Can't connect to QuickBooks Online";
            case NAME.XERO:
                return "Can't connect to Xero";
            case NAME.NETSUITE:
                return "Can't connect to NetSuite";
            case NAME.QBD:
                return "Can't connect to QuickBooks Desktop";
            // Connections without a case of their own get this general message.
            default:
                return "Can't connect to integration";
        }
    },
    // Can be called with no argument; a missing or empty friendly name reads 'this integration'.
    disconnectPrompt: ({connectionName = ''}: {connectionName?: string} = {}) =>
        `Are you sure you want to disconnect ${friendlyNames[connectionName] || 'this integration'}?`,
};
