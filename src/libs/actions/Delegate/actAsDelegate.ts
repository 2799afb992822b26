/*
 * Switches the whole app between the person's own identity and that of somebody they act for, and
 * back. Both directions ask the server for tokens first, then let the write queue run empty, clear
 * the old identity's records, put the new tokens in place and open the app again. The way back
 * lies in the stash records: connect fills them before its request, and disconnect empties them
 * once the own session is restored. Until changeIdentity begins to clear, a failure leaves the
 * current identity's data where it was.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, mergeUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {clearPreservedSearchNavigatorStates} from '@/libs/Navigation';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import {setAuthToken} from '@/libs/network/NetworkStore';
import * as PersistedRequests from '@/libs/network/queue/PersistedRequests';
import {waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {HybridAppModule} from '@/platform/hybridShell';
import type {Credentials, DelegatedAccess, Session} from '@/types';
import {confirmReadyToOpenApp, openApp} from '../App/openApp';
import {readIdentity} from '../Session/identity';
import {getCurrentSession} from '../Session/sessionState';
import {updateSessionAuthTokens} from '../Session/tokens';
import {clearForNextIdentity, EMPTY_STASH, restoreDelegateSession} from './identitySwitch';

type ConnectParameters = {
    /** For whom to act. */
    email: string;
    /**
     * Must list delegators, or connect does nothing, unless isFromVetus is set.
     */
    delegatedAccess: DelegatedAccess | undefined;
    credentials: Credentials | undefined;
    session: Session | undefined;
    /**
     * Needed only inside the hybrid app, where connect fails without it.
     */
    activePolicyID?: string;
    isFromVetus?: boolean;
};

const updateErrors = (errorFields: DelegatedAccess['errorFields'] | null) => mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess: {errorFields}});

/**
 * The step both directions share. It throws before anything is cleared when writes are still
 * queued, and the callers' catch turns that into an error on the account. The records to carry
 * over are passed as a function, so that they are read after the wait and not before it: a draft
 * typed while the queue was emptying is still included.
 */
async function changeIdentity(findRecords: () => Record<string, unknown> | undefined): Promise<void> {
    await waitForIdle();
    // Idle doesn't mean empty: the queue can come to rest with requests left in it, so the length
    // is checked as well.
    if (PersistedRequests.getLength() > 0) {
        throw new Error('The connection was lost before all writes had been sent, and they would be lost with the identity.');
    }
    clearPreservedSearchNavigatorStates();
    await clearForNextIdentity(findRecords());
}

/** Begins to act for somebody else. True when the app shows their data, false or nothing when it stays as it was. */
export async function connect({
    email,
    delegatedAccess,
    credentials,
    session,
    activePolicyID,
    isFromVetus = false,
}: ConnectParameters): Promise<boolean | undefined> {
    // This comes before the stash is written, so a call that isn't allowed leaves no trace.
    if (!delegatedAccess?.delegators && !isFromVetus) {
        return undefined;
    }
    // The way back. It must be on disk before the own identity is given up.
    await isSaved(Korund.multiSet({[KORUNDKEYS.STASHED_CREDENTIALS]: credentials ?? {}, [KORUNDKEYS.STASHED_SESSION]: session ?? {}}));
    // Read while the own session is still in place. After changeIdentity the current session is no
    // longer this person's, and switchAccount needs the ID at the end.
    const {accountID} = getCurrentSession();

    // Used for both the optimistic and the success update: it takes away the error of an earlier
    // attempt for this one email.
    const success = [updateErrors({connect: {[email]: null}})];
    // Shared by the refusals below and by the catch. It logs, empties the stash that was filled
    // above, and leaves an error under the email.
    const fail = (message: string, error?: unknown): void => {
        Log.alert(message, error === undefined ? {} : {error});
        // Nobody acts for anybody, so there is nothing to come back from.
        Korund.multiSet(EMPTY_STASH);
        Korund.update([updateErrors({connect: {[email]: getMicroSecondKorundErrorWithTranslationKey('delegate.genericError')}})]);
    };

    try {
        const response = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE,
            {to: email},
            {optimisticData: success, successData: success},
        );
        // The restricted token replaces any authToken in the answer, because it is written after
        // the spread. It is the one used for acting as somebody else.
        const {authToken, encryptedAuthToken} = readIdentity({...response, authToken: response.restrictedToken});
        if (!authToken || !encryptedAuthToken) {
            fail('[Delegate] No auth token returned while connecting as a delegate');
            return undefined;
        }
        // Checked before changeIdentity, while the person's own data is still there to stay with.
        // Like the missing token it ends in undefined, whereas an exception ends in false.
        if (HybridAppModule.isHybridApp() && !activePolicyID) {
            fail('[Delegate] Unable to access activePolicyID');
            return undefined;
        }
        // What they have begun to write waits for their return.
        await changeIdentity(() => ({[KORUNDKEYS.STASHED_DRAFTS]: {...Korund.getAll(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT)}}));
        // The tokens go in only after the clearing, and into both the session record and the
        // network store before openApp asks for the new identity's data.
        updateSessionAuthTokens(authToken, encryptedAuthToken);
        setAuthToken(authToken);
        confirmReadyToOpenApp();
        await openApp();
        if (HybridAppModule.isHybridApp() && activePolicyID) {
            HybridAppModule.switchAccount({nuvoCurrentAccountEmail: email, authToken, policyID: activePolicyID, accountID: String(accountID ?? '')});
        }
        return true;
    } catch (error) {
        fail('[Delegate] Error connecting as delegate', error);
        return false;
    }
}

/**
 * Builds a fresh error on each call: one for the request's failureData and one for the catch.
 */
const disconnectFailed = () => updateErrors({disconnect: {error: getMicroSecondKorundErrorWithTranslationKey('delegate.genericError')}});

/** Goes back to the person's own account. */
export async function disconnect({
    stashedCredentials,
    stashedSession,
}: {
    /**
     * Spread under the new account ID, so the other stored login fields survive the way back.
     */
    stashedCredentials: Credentials | undefined;
    /**
     * The base of the restored session, and the whole of it when the answer lacks tokens or the
     * requester.
     */
    stashedSession: Session | undefined;
}): Promise<void> {
    try {
        const response = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.DISCONNECT_AS_DELEGATE,
            {},
            {
                optimisticData: [updateErrors({disconnect: null})],
                successData: [updateErrors(null)],
                failureData: [disconnectFailed()],
            },
        );
        // An answer without a code is treated as a lost connection. Without this throw it would
        // look like missing tokens below, and the app would go back to the stashed session
        // although the server had confirmed nothing.
        if (response.jsonCode === undefined) {
            throw new Error('The server gave no answer.');
        }
        // The own account comes as requesterID and requesterEmail, so both are moved to the names
        // that readIdentity is given for an identity.
        const {authToken, encryptedAuthToken, accountID, email} = readIdentity({
            ...response,
            accountID: response.requesterID,
            email: response.requesterEmail,
        });
        // The server did answer, so the app goes back all the same, with the tokens from the stash
        // instead of new ones.
        if (!authToken || !encryptedAuthToken) {
            Log.alert('[Delegate] No auth token returned while disconnecting as a delegate');
            restoreDelegateSession(stashedSession ?? {});
            return;
        }
        if (!accountID || !email) {
            Log.alert('[Delegate] No requester data returned while disconnecting as a delegate');
            restoreDelegateSession(stashedSession ?? {});
            return;
        }
        // Drafts put aside by connect return in the same step that clears the other person's
        // records.
        await changeIdentity(() => Korund.get(KORUNDKEYS.STASHED_DRAFTS));
        Korund.set(KORUNDKEYS.CREDENTIALS, {...stashedCredentials, accountID});
        // The order of the spread matters: the fresh tokens, ID and email must win over the older
        // ones in the stash.
        Korund.set(KORUNDKEYS.SESSION, {...stashedSession, accountID, email, authToken, encryptedAuthToken});
        Korund.merge(KORUNDKEYS.ACCOUNT, {primaryLogin: email});
        // Emptied only now that credentials and session have been written from it.
        Korund.multiSet(EMPTY_STASH);
        setAuthToken(authToken);
        confirmReadyToOpenApp();
        await openApp();
        if (HybridAppModule.isHybridApp()) {
            HybridAppModule.switchAccount({nuvoCurrentAccountEmail: email, authToken, policyID: '', accountID: ''});
        }
    } catch (error) {
        // Unlike connect, this doesn't empty the stash: after a failure before the switch, such as
        // unsent writes, the way back is still there for another try.
        Log.alert('[Delegate] Error disconnecting as a delegate', {error});
        Korund.update([disconnectFailed()]);
    }
}
