/*
 * Builds the popover menu of one accounting connection and decides which repair action it offers.
 * The hook gathers translation, network state, the confirm modal and the integration flow, then
 * returns the items in display order: reinstall for QBD alone, then either the credentials item or
 * the sync item, then disconnect. The choice between the middle two rests on mustSignInAgain, a
 * plain function that uses no hooks and so can also be called outside a component.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useNetwork} from '@/hooks/store/useNetwork';
import {isAuthenticationError, isConnectionUnverified} from '@/libs/actions/connections';
import {removePolicyConnection, syncConnection} from '@/libs/actions/connections/connection';
import type {ConnectionName, Policy} from '@/types';
import {useAccountingContext} from './AccountingContext';

const {QBD, QBO, XERO} = CONST.POLICY.CONNECTIONS.NAME;

/** Whether the accounting system has locked the workspace out, so that only new credentials help. QuickBooks Desktop has none. */
export function mustSignInAgain(policy: Policy, name: ConnectionName, isSyncInProgress: boolean): boolean {
    // While a sync is running the verdict is withheld, so the menu shows the sync item, which is
    // itself disabled then, and not the credentials item. A policy without this connection has
    // nothing to sign in to.
    if (isSyncInProgress || name === QBD || !policy.connections?.[name]) {
        return false;
    }
    // An unverified connection counts as locked out just for QBO and XERO, and only when lastSync
    // holds something. With an empty lastSync, only an authentication error can bring up the
    // credentials item.
    const isLockedOut = (name === QBO || name === XERO) && !isEmptyObject(policy.connections[name]?.lastSync) && isConnectionUnverified(policy, name);
    return isAuthenticationError(policy, name) || isLockedOut;
}

/** What can be done with the connected system. Only disconnecting works without a network. */
export function useConnectionMenu(policy: Policy, name: ConnectionName, isSyncInProgress: boolean): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {showConfirmModal} = useConfirmModal();
    const {startIntegrationFlow} = useAccountingContext();

    const disconnect = async () => {
        // Waits until the modal is answered; any action other than CONFIRM leaves the connection
        // in place.
        const {action} = await showConfirmModal({
            title: translate('workspace.accounting.disconnect'),
            prompt: translate('workspace.accounting.disconnectPrompt', {connectionName: name}),
            confirmText: translate('workspace.accounting.disconnect'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action === ModalActions.CONFIRM) {
            removePolicyConnection(policy, name);
        }
    };
    const reinstall: PopoverMenuItem = {
        text: translate('workspace.accounting.reinstall'),
        icon: 'CircularArrowBackwards',
        shouldCallAfterModalHide: true,
        disabled: isOffline,
        onSelected: () => startIntegrationFlow({name: QBD}),
    };
    const enterCredentials: PopoverMenuItem = {
        text: translate('workspace.accounting.enterCredentials'),
        icon: 'Key',
        shouldCallAfterModalHide: true,
        disabled: isOffline,
        onSelected: () => startIntegrationFlow({name}),
    };
    // Also disabled during a sync, so that a second one can't be started from here on top of the
    // first.
    const syncNow: PopoverMenuItem = {
        text: translate('workspace.accounting.syncNow'),
        icon: 'Sync',
        disabled: isOffline || isSyncInProgress,
        onSelected: () => syncConnection(policy, name),
    };
    return [
        ...(name === QBD ? [reinstall] : []),
        mustSignInAgain(policy, name, isSyncInProgress) ? enterCredentials : syncNow,
        {text: translate('workspace.accounting.disconnect'), icon: 'Trashcan', shouldCallAfterModalHide: true, onSelected: disconnect},
    ];
}
