import {useEffect} from 'react';
import {OpenAppFailureModal, OpenConfirmNavigateLedgerraClassicModal, UpdateAppModal} from '@/components/AppModals';
import {ComposeProviders} from '@/components/ComposeProviders';
import {DelegateNoAccessModalProvider} from '@/components/DelegateNoAccessModalProvider';
import {UpdateRequiredView} from '@/components/ErrorBoundary';
import {GrowlNotification} from '@/components/GrowlNotification';
import {LockedAccountModalProvider} from '@/components/LockedAccountModalProvider';
import {ProactiveAppReviewModalManager} from '@/components/ProactiveAppReviewModal';
import {SidePanel} from '@/components/SidePanel';
import {TendaraPermissionDeniedModalProvider} from '@/components/TendaraPermissionDeniedModalProvider';
import {useKorundWithSnapshot} from '@/hooks/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {subscribeToNetInfo} from '@/libs/network/NetworkConnection';
import {NavigationRoot} from '@/navigators';
import type {Session} from '@/types';
import {useBootSplash} from './useBootSplash';
import {useMigrations} from './useMigrations';
import {useStartUp} from './useStartUp';

const CAN_BE_MISSING = {canBeMissing: true};
const IS_SIGNED_IN = {selector: (session: Session | undefined) => !!session?.authToken, canBeMissing: true};
const ACCOUNT_ID = {selector: (session: Session | undefined) => session?.accountID, canBeMissing: true};

/** They tell people why they may not do something, and every page can ask them. */
const ACCOUNT_DIALOGS = [LockedAccountModalProvider, DelegateNoAccessModalProvider, TendaraPermissionDeniedModalProvider];

/** The app inside its providers. */
export function Ledgerra() {
    const [isAuthenticated = false, {status}] = useKorundWithSnapshot(KORUNDKEYS.SESSION, IS_SIGNED_IN);
    const [updateRequired] = useKorundWithSnapshot(KORUNDKEYS.UPDATE_REQUIRED, CAN_BE_MISSING);
    const [isSidebarLoaded] = useKorundWithSnapshot(KORUNDKEYS.IS_SIDEBAR_LOADED, CAN_BE_MISSING);
    const [accountID] = useKorundWithSnapshot(KORUNDKEYS.SESSION, ACCOUNT_ID);
    const isSessionKnown = status === 'loaded';
    const isMigrated = useMigrations(isSessionKnown, isAuthenticated);

    useEffect(() => subscribeToNetInfo(accountID), [accountID]);

    useStartUp(isSessionKnown, isAuthenticated);
    useBootSplash(isSessionKnown && isMigrated, {updateRequired, isSidebarLoaded, isAuthenticated});

    if (updateRequired) {
        return <UpdateRequiredView />;
    }
    return (
        <>
            <ComposeProviders components={ACCOUNT_DIALOGS}>
                <SidePanel>{isMigrated && <NavigationRoot />}</SidePanel>
            </ComposeProviders>
            <GrowlNotification />
            <UpdateAppModal />
            <OpenConfirmNavigateLedgerraClassicModal />
            {isAuthenticated && (
                <>
                    <OpenAppFailureModal />
                    <ProactiveAppReviewModalManager />
                </>
            )}
        </>
    );
}
