import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {redirectToSignIn} from './Session/redirectToSignIn';
import {hasAuthToken} from './Session/sessionState';

const {CLOSE_ACCOUNT_FORM} = KORUNDKEYS.FORMS;

/** Forgets how the last closing of an account went. */
export function setDefaultData(): void {
    Korund.merge(CLOSE_ACCOUNT_FORM, CONST.DEFAULT_CLOSE_ACCOUNT_DATA);
}

/** The account is closed: nothing of it stays on this device but the farewell, for the sign-in page. */
export async function leaveClosedAccount(farewell: string): Promise<void> {
    if (!hasAuthToken()) {
        return;
    }
    await redirectToSignIn();
    Korund.merge(CLOSE_ACCOUNT_FORM, {success: farewell});
}
