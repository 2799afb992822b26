import {CONST} from '@/CONST';
import type {InitialURLContextValue} from '@/hooks/navigation/useInitialURL';
import {openApp, reconnectApp, redirectThirdPartyDesktopSignIn, setAppLoading, setUpPoliciesAndNavigate} from '@/libs/actions/App';
import {connect} from '@/libs/actions/Delegate';
import {clearDownloads} from '@/libs/actions/Download';
import {openReport} from '@/libs/actions/Report';
import {signOutForHandOver} from '@/libs/actions/Session';
import {subscribeToUserEvents} from '@/libs/actions/User';
import {Log} from '@/libs/base/Log';
import {getReportIDFromLink} from '@/libs/model/ReportUtils';
import * as ActiveClientManager from '@/libs/network/ActiveClientManager';
import {listenForReconnect, onReconnect} from '@/libs/network/connection/NetworkConnection';
import * as Pusher from '@/libs/network/Pusher';
import * as PusherConnectionManager from '@/libs/network/Pusher/PusherConnectionManager';
import {getLastUpdateIDAppliedToClient} from '@/libs/network/updates/lastUpdateID';
import {didUserLogInDuringSession, isLoggingInAsNewUser} from '@/libs/records/SessionUtils';
import {getCurrentUrl} from '@/platform/launchURL';
import {ROUTES} from '@/ROUTES';
import type {Account, Credentials, IntroSelected, Session} from '@/types';

/** Only the path tells: a search or a message may hold the same word. */
const HAND_OVER_LINK = new RegExp(`^[^?#]*/${ROUTES.TRANSITION_BETWEEN_APPS}/*(?:[?#]|$)`);
const SUPPORT_TOKEN = `authTokenType=${CONST.AUTH_TOKEN_TYPES.SUPPORT}`;
/** The classic app hands over somebody who acts for another person. */
const DELEGATOR_PARAMETER = 'delegatorEmail';

export type SessionRecords = {
    session: Session | undefined;
    account: Account | undefined;
    credentials: Credentials | undefined;
    activePolicyID: string | undefined;
    introSelected: IntroSelected | undefined;
};

/** How the app was opened. */
type AppStart = Pick<InitialURLContextValue, 'initialURL' | 'isAuthenticatedAtStartup' | 'setIsAuthenticatedAtStartup'>;

function getDelegatorEmail(url: string): string | null {
    return url.includes(DELEGATOR_PARAMETER) ? new URL(url).searchParams.get(DELEGATOR_PARAMETER) : null;
}

async function actAsDelegate(email: string, {session, account, credentials, activePolicyID}: SessionRecords): Promise<void> {
    const isConnected = await connect({email, delegatedAccess: account?.delegatedAccess, credentials, session, activePolicyID, isFromVetus: true});
    setAppLoading(!!isConnected);
}

/** Brings the data of the signed-in person up to date, or loads them. */
function openSession(url: string, records: SessionRecords, {initialURL, isAuthenticatedAtStartup, setIsAuthenticatedAtStartup}: AppStart): void {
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
    const linkedReportID = getReportIDFromLink(initialURL);
    if (linkedReportID && !isAuthenticatedAtStartup) {
        // What somebody signed in for comes before everything else
        openReport(linkedReportID);
        setIsAuthenticatedAtStartup(true);
    }
    openApp();
}

/**
 * Starts what a signed-in session needs. False when the page's address hands over somebody else: then this session ends instead.
 */
export function startSession(records: SessionRecords, appStart: AppStart): boolean {
    const url = getCurrentUrl();
    const isHandOver = HAND_OVER_LINK.test(url);
    if (isHandOver && records.session?.email && isLoggingInAsNewUser(url, records.session.email)) {
        signOutForHandOver(url.includes(SUPPORT_TOKEN));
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
    openSession(url, records, appStart);
    setUpPoliciesAndNavigate(records.session, records.introSelected);
    redirectThirdPartyDesktopSignIn();
    clearDownloads();
    return true;
}
