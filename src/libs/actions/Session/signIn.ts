import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {getDeviceInfoWithID} from '@/libs/services/DeviceInfo';
import type {Locale} from '@/types';
import {buildAccountRequest} from './accountRequest';
import {getCurrentCredentials, getCurrentSession, isAnonymousUser} from './sessionState';
import {signInAttemptState} from './signInAttempt';

/** Removes what a visitor of a public room leaves behind who turns into somebody with an account. */
export function buildKorundDataToCleanUpAnonymousUser(): KorundUpdate {
    const {accountID} = getCurrentSession();
    return mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, isAnonymousUser() && accountID ? {[accountID]: null} : {});
}

/** First step: who wants to sign in. The answer says how this person can, and sends a code where that is the way. */
export function beginSignIn(login: string): void {
    read(READ_COMMANDS.BEGIN_SIGNIN, {email: login}, signInAttemptState());
}

const buildCodeCheck = (twoFactorAuthCode: string) =>
    buildAccountRequest(twoFactorAuthCode ? CONST.FORMS.VALIDATE_TFA_CODE_FORM : CONST.FORMS.VALIDATE_CODE_FORM);

/** Second step: the magic code. With two-factor authentication there is a third, which sends the same magic code again. */
export async function signIn(validateCode: string, preferredLocale: Locale | undefined, twoFactorAuthCode = ''): Promise<void> {
    const deviceInfo = await getDeviceInfoWithID();
    const {login = '', validateCode: acceptedCode} = getCurrentCredentials();
    const code = validateCode || (twoFactorAuthCode ? acceptedCode : undefined);
    write(
        WRITE_COMMANDS.SIGN_IN_USER,
        {
            twoFactorAuthCode,
            email: login,
            preferredLocale: preferredLocale ?? null,
            deviceInfo,
            ...(code && {validateCode: code}),
        },
        joinUpdateLists(buildCodeCheck(twoFactorAuthCode), {
            successData: [...(code ? [mergeUpdate(KORUNDKEYS.CREDENTIALS, {validateCode: code})] : []), buildKorundDataToCleanUpAnonymousUser()],
        }),
    );
}

/** Signs in somebody who came by the link of a sign-in mail: it names the account, not the login. */
export async function signInWithValidateCode(
    accountID: number,
    validateCode: string,
    preferredLocale: Locale | undefined,
    twoFactorAuthCode = '',
): Promise<void> {
    const deviceInfo = await getDeviceInfoWithID();
    const code = twoFactorAuthCode ? getCurrentCredentials().validateCode : validateCode;
    const setState = (autoAuthState: (typeof CONST.AUTO_AUTH_STATE)[keyof typeof CONST.AUTO_AUTH_STATE]) => mergeUpdate(KORUNDKEYS.SESSION, {autoAuthState});
    write(
        WRITE_COMMANDS.SIGN_IN_USER_WITH_LINK,
        {accountID, validateCode: code, twoFactorAuthCode, preferredLocale: preferredLocale ?? null, deviceInfo},
        joinUpdateLists(buildCodeCheck(twoFactorAuthCode), {
            optimisticData: [setState(CONST.AUTO_AUTH_STATE.SIGNING_IN)],
            successData: [
                mergeUpdate(KORUNDKEYS.CREDENTIALS, {accountID, validateCode: code}),
                setState(CONST.AUTO_AUTH_STATE.JUST_SIGNED_IN),
                buildKorundDataToCleanUpAnonymousUser(),
            ],
            failureData: [setState(CONST.AUTO_AUTH_STATE.FAILED)],
        }),
    );
}

/** Creates the account of a login that has none yet. */
export function signUpUser(preferredLocale: Locale | undefined): void {
    write(
        WRITE_COMMANDS.SIGN_UP_USER,
        {email: getCurrentCredentials().login, preferredLocale: preferredLocale ?? null},
        joinUpdateLists(buildAccountRequest(), {successData: [buildKorundDataToCleanUpAnonymousUser()]}),
    );
}
