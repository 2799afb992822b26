/*
 * Decides what of the app may be drawn at a given moment. Migrations, fonts and the first rows
 * each report through a hook, and the navigation appears only when all three are ready. The
 * widgets don't wait for that: they come in a script of their own, once the first interactions are
 * over. A required update takes the place of everything.
 */
import {type ComponentType, lazy, Suspense, useEffect, useState} from 'react';
import {retryLoading} from '@/common/retryLoading';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {UpdateRequiredView} from '@/components/kit/layout/ErrorBoundary';
import {ComposeProviders} from '@/components/providers/ComposeProviders';
import {DelegateNoAccessModalProvider} from '@/components/providers/DelegateNoAccessModalProvider';
import {LockedAccountModalProvider} from '@/components/providers/LockedAccountModalProvider';
import {TendaraPermissionDeniedModalProvider} from '@/components/providers/TendaraPermissionDeniedModalProvider';
import {SearchRouterModal} from '@/components/search/router/SearchRouterModal';
import {ImportedStateIndicator} from '@/components/shell/ImportedStateIndicator';
import {SidePanel} from '@/components/shell/SidePanel';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Log} from '@/libs/base/Log';
import {subscribeToNetInfo} from '@/libs/network/connection/NetworkConnection';
import {NavigationRoot} from '@/navigators';
import type {Session} from '@/types';
import {useAreFontsReady} from './fonts';
import {useAreFirstRowsReady} from './useAreFirstRowsReady';
import {useBootSplash} from './useBootSplash';
import {useMigrations} from './useMigrations';
import {useStartUp} from './useStartUp';

/**
 * Reduces the session to a yes or no, so a token that is replaced by another one leaves the value
 * as it was.
 */
const IS_SIGNED_IN = {selector: (session: Session | undefined) => !!session?.authToken};
const ACCOUNT_ID = {selector: (session: Session | undefined) => session?.accountID};

/** Dialogs that tell people why they may not do something, and every page can ask them. */
const ACCOUNT_DIALOGS = [LockedAccountModalProvider, DelegateNoAccessModalProvider, TendaraPermissionDeniedModalProvider];

/** Without them the app still works, so a failure to fetch them ends nothing. */
const AppWidgets = lazy<ComponentType<{isAuthenticated: boolean}>>(async () => {
    // React keeps the failure of a lazy component and throws it at each render, which would bring
    // down the whole app at the boundary in App. So a failed load gives an empty component
    // instead, and the widgets are missing until the next start.
    try {
        return {default: (await retryLoading(() => import('./AppWidgets'))).AppWidgets};
    } catch (error) {
        Log.hmmm('[AppWidgets] Could not be loaded', {error});
        return {default: () => null};
    }
});

/** The app inside its providers. */
export function Ledgerra() {
    const [isAuthenticated = false, {status}] = useKorundWithSnapshot(KORUNDKEYS.SESSION, IS_SIGNED_IN);
    const [updateRequired] = useKorundWithSnapshot(KORUNDKEYS.UPDATE_REQUIRED);
    const [isSidebarLoaded] = useKorundWithSnapshot(KORUNDKEYS.IS_SIDEBAR_LOADED);
    const [accountID] = useKorundWithSnapshot(KORUNDKEYS.SESSION, ACCOUNT_ID);
    // While the session is still being read, isAuthenticated is already false by default. Only the
    // status tells "signed out" from "not known yet", so the hooks below get both.
    const isSessionKnown = status === 'loaded';
    const isMigrated = useMigrations(isSessionKnown, isAuthenticated);
    const areFontsReady = useAreFontsReady();
    const areFirstRowsReady = useAreFirstRowsReady(isSessionKnown);

    const [hasStarted, setHasStarted] = useState(false);

    // A change of account ends the old subscription through the function given back here, and then
    // begins a new one.
    useEffect(() => subscribeToNetInfo(accountID), [accountID]);
    useEffect(() => runAfterInteractions(() => setHasStarted(true)), []);

    useStartUp(isSessionKnown, isAuthenticated);
    useBootSplash({updateRequired, isSidebarLoaded, isAuthenticated});

    // Stands below all the hooks, because React needs the same hooks in the same order at every
    // render.
    if (updateRequired) {
        return <UpdateRequiredView />;
    }
    // SidePanel is mounted even while the navigation is held back. The search modal and the
    // widgets lie outside ACCOUNT_DIALOGS and can't use those contexts.
    return (
        <>
            <ImportedStateIndicator />
            <ComposeProviders components={ACCOUNT_DIALOGS}>
                <SidePanel>{isMigrated && areFontsReady && areFirstRowsReady && <NavigationRoot />}</SidePanel>
            </ComposeProviders>
            {isAuthenticated && <SearchRouterModal />}
            {hasStarted && (
                <Suspense fallback={null}>
                    <AppWidgets isAuthenticated={isAuthenticated} />
                </Suspense>
            )}
        </>
    );
}
