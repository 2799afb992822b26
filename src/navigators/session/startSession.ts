import {CONST} from '@/CONST';
import {openApp, reconnectApp, redirectThirdPartyDesktopSignIn, setAppLoading, setUpPoliciesAndNavigate} from '@/libs/actions/App';
import {connect} from '@/libs/actions/Delegate';
import {signOutAndRedirectToSignIn} from '@/libs/actions/Session';
import {subscribeToUserEvents} from '@/libs/actions/User';
import {Log} from '@/libs/Log';
import * as ActiveClientManager from '@/libs/network/ActiveClientManager';
import {getLastUpdateIDAppliedToClient} from '@/libs/network/lastUpdateID';
import {listenForReconnect, onReconnect} from '@/libs/network/NetworkConnection';
import * as Pusher from '@/libs/network/Pusher';
import * as PusherConnectionManager from '@/libs/network/PusherConnectionManager';
import {didUserLogInDuringSession, isLoggingInAsNewUser} from '@/libs/SessionUtils';
import {getCurrentUrl} from '@/platform/launchURL';
import {ROUTES} from '@/ROUTES';
import type {Account, Credentials, Session} from '@/types';

const SUPPORT_TOKEN = `authTokenType=${CONST.AUTH_TOKEN_TYPES.SUPPORT}`;
/** The classic app hands over somebody who acts for another person. */
const DELEGATOR_PARAMETER = 'delegatorEmail';

export type SessionRecords = {
    session: Session | undefined;
    account: Account | undefined;
    credentials: Credentials | undefined;
    activePolicyID: string | undefined;
};

function getDelegatorEmail(url: string): string | null {
    return url.includes(DELEGATOR_PARAMETER) ? new URL(url).searchParams.get(DELEGATOR_PARAMETER) : null;
}

async function actAsDelegate(email: string, {session, account, credentials, activePolicyID}: SessionRecords): Promise<void> {
    const isConnected = await connect({email, delegatedAccess: account?.delegatedAccess, credentials, session, activePolicyID, isFromVetus: true});
    setAppLoading(!!isConnected);
}

/** Brings the data of the signed-in person up to date, or loads them. */
function openSession(url: string, records: SessionRecords): void {
    const delegatorEmail = getDelegatorEmail(url);
    if (delegatorEmail) {
        actAsDelegate(delegatorEmail, records);
        return;
    }
    if (!didUserLogInDuringSession()) {
        Log.info('[AuthScreens] Sending ReconnectApp');
        reconnectApp(getLastUpdateIDAppliedToClient());
        return;
    }
    openApp();
}

/**
 * Starts what a signed-in session needs. False when the page's address hands over somebody else: then this session ends instead.
 */
export function startSession(records: SessionRecords): boolean {
    const url = getCurrentUrl();
    const isHandOver = url.includes(ROUTES.TRANSITION_BETWEEN_APPS);
    if (isHandOver && records.session?.email && isLoggingInAsNewUser(url, records.session.email)) {
        signOutAndRedirectToSignIn(false, url.includes(SUPPORT_TOKEN));
        return false;
    }

    listenForReconnect();
    onReconnect(() => {
        reconnectApp(getLastUpdateIDAppliedToClient());
    });
    PusherConnectionManager.init();
    Pusher.init();
    subscribeToUserEvents();
    if (isHandOver && !ActiveClientManager.isClientTheLeader()) {
        ActiveClientManager.init();
    }
    openSession(url, records);
    setUpPoliciesAndNavigate(records.session);
    redirectThirdPartyDesktopSignIn();
    return true;
}
