import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {runAfterPaint} from '@/common/runAfterPaint';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useInitialURL} from '@/hooks/navigation/useInitialURL';
import {useSearchRouterContext} from '@/hooks/search/useSearchRouterContext';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {confirmReadyToOpenApp, openApp, setAppLoading, setSidebarLoaded} from '@/libs/actions/App';
import {setDefaultData as forgetFarewell, leaveClosedAccount} from '@/libs/actions/CloseAccount';
import {cleanupSession, isAnonymousUser} from '@/libs/actions/Session';
import {clearCustomStatus} from '@/libs/actions/User';
import {waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {runAfterFirstScreen} from '@/libs/records/runAfterFirstScreen';
import {fetchPagesAhead} from '../laterPage';
import {followCurrentDate} from './currentDate';
import {registerAppShortcuts} from './shortcuts';
import {startSession} from './startSession';
import {scheduleStatusClearing} from './statusTimer';
import {useAskVisitorsToSignIn} from './useAskVisitorsToSignIn';
import {useLeaveChatsOfOthers} from './useLeaveChatsOfOthers';

/** A visitor has only the public room that they read. These screens stay when they sign in, and so does the room. */
async function openAppOfVisitor(): Promise<void> {
    // What has been loaded is the visitor's.
    setAppLoading(true);
    await waitForIdle();
    openApp(true);
}

/** Runs the services of a signed-in session for as long as the signed-in screens are there. */
export function useSignedInSession(): void {
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [credentials] = useKorundWithSnapshot(KORUNDKEYS.CREDENTIALS);
    const [activePolicyID] = useKorundWithSnapshot(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    const [introSelected] = useKorundWithSnapshot(KORUNDKEYS.NVP_INTRO_SELECTED);
    const [closeAccountForm] = useKorundWithSnapshot(KORUNDKEYS.FORMS.CLOSE_ACCOUNT_FORM);
    const [hasLoadedApp] = useKorundWithSnapshot(KORUNDKEYS.HAS_LOADED_APP);
    const {status, timezone} = useCurrentUserPersonalDetails();
    const appStart = useInitialURL();
    const {toggleSearch} = useSearchRouterContext();

    const start = useEffectEvent(() => startSession({session, account, credentials, activePolicyID, introSelected}, appStart));
    const searchOrClose = useEffectEvent(() => toggleSearch?.());

    // Before all else: the first chat may have the keyboard already.
    useEffect(() => registerAppShortcuts({toggleSearch: () => searchOrClose()}), []);

    useEffect(() => {
        let end = () => {};
        // Connecting takes as long as drawing a good part of the first page
        const cancelStart = runAfterPaint(() => {
            if (start()) {
                end = cleanupSession;
                confirmReadyToOpenApp();
                setSidebarLoaded();
            }
        });
        return () => {
            cancelStart();
            end();
        };
    }, []);

    const isVisitor = isAnonymousUser(session);
    useAskVisitorsToSignIn(isVisitor);
    const [wasVisitor] = useState(isVisitor);
    const hasJustSignedIn = wasVisitor && !isVisitor && !!session?.authToken;
    useEffect(() => {
        if (hasJustSignedIn) {
            openAppOfVisitor();
        }
    }, [hasJustSignedIn]);

    // On a slow line the person's data and the page that they wait for come first
    useEffect(() => (hasLoadedApp ? fetchPagesAhead() : undefined), [hasLoadedApp]);
    useLeaveChatsOfOthers(account);

    const farewell = closeAccountForm?.success;
    // The sign-in page still had it for whoever has used this device before.
    const isOfLastPerson = useRef(!!farewell);
    useEffect(() => {
        if (!farewell) {
            isOfLastPerson.current = false;
        } else if (isOfLastPerson.current) {
            forgetFarewell();
        } else {
            leaveClosedAccount(farewell);
        }
    }, [farewell]);

    const clearAfter = status?.clearAfter;
    const timeSkew = useComputed(() => Korund.getField(KORUNDKEYS.NETWORK, 'timeSkew'), []);
    useEffect(() => scheduleStatusClearing(clearAfter, clearCustomStatus, timeSkew), [clearAfter, timeSkew]);
    useEffect(() => {
        // The first question about a zone takes a browser 25 ms.
        let stop = runAfterFirstScreen(() => {
            stop = followCurrentDate(timezone?.selected);
        });
        return () => stop();
    }, [timezone?.selected]);
}
