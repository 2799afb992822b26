import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund} from '@/korund';
import {resetSyncForNextAccount} from '@/libs/network';
import {setAuthToken, setIsAuthenticating} from '@/libs/network/NetworkStore';
import type {DelegatedAccess} from '@/types';
import {confirmReadyToOpenApp, openApp} from '../App/openApp';
import type {Identity} from '../Session/identity';
import {getStash} from '../Session/sessionState';
import {updateSessionAuthTokens, updateSessionUser} from '../Session/tokens';

/** What stays when the app changes to another identity. */
export const KEYS_TO_PRESERVE_DELEGATE_ACCESS: readonly string[] = getKeysWithRule('keptAtDelegateSwitch');

/** Nothing is held aside. */
export const EMPTY_STASH = {[KORUNDKEYS.STASHED_CREDENTIALS]: {}, [KORUNDKEYS.STASHED_SESSION]: {}, [KORUNDKEYS.STASHED_DRAFTS]: null};

/** Whether the person acts for somebody else at this moment. */
export function isConnectedAsDelegate({delegatedAccess}: {delegatedAccess: DelegatedAccess | undefined}): boolean {
    return !!delegatedAccess?.delegate;
}

/**
 * Forgets the data of one identity, and what is on its way for it, before the app takes on another.
 *
 * @param records are there at once in their place
 */
export async function clearForNextIdentity(records: Record<string, unknown> = {}): Promise<void> {
    resetSyncForNextAccount();
    const clearing = Korund.clear(KEYS_TO_PRESERVE_DELEGATE_ACCESS);
    // In the same moment: a page in any window whose record goes must see that everything does, and that more is to come.
    Korund.multiSet({...records, [KORUNDKEYS.IS_LOADING_APP]: true});
    await isSaved(clearing);
}

/** Goes back to the person's own account, whose tokens these are. */
export async function restoreDelegateSession({authToken, encryptedAuthToken, accountID, email}: Identity): Promise<void> {
    const {credentials} = getStash();
    await clearForNextIdentity(Korund.get(KORUNDKEYS.STASHED_DRAFTS));
    // The device needs its own login again, or the next expired token would end on the sign-in page.
    Korund.multiSet({[KORUNDKEYS.CREDENTIALS]: credentials, ...EMPTY_STASH});
    updateSessionAuthTokens(authToken, encryptedAuthToken);
    updateSessionUser(accountID, email);
    setAuthToken(authToken ?? null);
    setIsAuthenticating(false);
    confirmReadyToOpenApp();
    await openApp();
}
