import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund/types';
import type {Account} from '../../accounts/Accounts';
import {hideFromCopilot} from '../../accounts/copilotView';
import {describeAccount} from '../../accounts/describeAccount';
import {isLogin, isPhoneLogin, normalizeLogin} from '../../accounts/logins';
import type {HandOverKind} from '../../accounts/Sessions';
import {confirmLogin, describeAccountError, requireCode, requireTwoFactorCode, signIn} from '../../accounts/SignIn';
import {readChannelName} from '../../channel/names';
import {canReadReport} from '../../records/access';
import {getSingleSignOn} from '../../records/workspaces/domains';
import {type Answer, command, publicCommand, type SignedOutCall} from '../command';
import {anyText, flag, number, oneOf, optional, text} from '../parameters';
import {REFUSAL_CODE, Refusal} from '../Refusal';

const locale = optional(oneOf(...Object.values(CONST.LOCALES)));

/** Whoever opens a link has typed no code that could be wrong. */
const LINK_EXPIRED = 'session.linkExpired';

function refuseWithoutCompany(call: SignedOutCall, account: Account, codeAddress?: string): void {
    if (getSingleSignOn(call, account, codeAddress) === 'required') {
        throw new Refusal(`"${account.login}" can sign in through the company's own sign-in page only.`, {
            jsonCode: REFUSAL_CODE.NOT_ALLOWED,
            korundData: [describeAccountError('accessErrors.needsSingleSignOn')],
        });
    }
}

/** The answer says when no code went out. The last one still opens the account. */
function sendSignInCode(call: SignedOutCall, account: Account, recipient: string): KorundUpdate[] {
    refuseWithoutCompany(call, account, recipient);
    if (!call.codes.canCreate(account.accountID, 'signIn')) {
        return [describeAccountError('refusals.tooManyCodes')];
    }
    const code = call.codes.create(account.accountID, 'signIn');
    call.mailbox.send({
        recipient,
        subject: 'Your magic code',
        body: 'Type this code into the app, or open the link. Both work for ten minutes.',
        code,
        link: `/v/${account.accountID}/${code}`,
    });
    return [];
}

function findAccount(call: SignedOutCall, login: string): Account {
    const account = call.accounts.findByLogin(login);
    if (!account || account.isClosed) {
        throw new Refusal(`Nobody has the login "${login}".`, {
            jsonCode: CONST.JSON_CODE.NOT_FOUND,
            korundData: [describeAccountError('accessErrors.unknownLogin')],
        });
    }
    return account;
}

/** Magic code first, then the second factor where the account has one. Nothing is spent until both are right. */
function signInWithCode(
    call: SignedOutCall,
    account: Account,
    codeAddress: string,
    code: string,
    twoFactorCode: string | undefined,
    preferredLocale: Parameters<typeof signIn>[2],
    describeError = describeAccountError,
): Answer {
    requireCode(call, account.accountID, 'signIn', code, describeError);
    refuseWithoutCompany(call, account, codeAddress);
    if (account.isTwoFactorOn && !twoFactorCode) {
        // No refusal: the app goes on to its second form.
        return {korundData: [{korundMethod: 'merge', key: KORUNDKEYS.ACCOUNT, value: {requiresTwoFactorAuth: true}}]};
    }
    if (account.isTwoFactorOn && twoFactorCode) {
        requireTwoFactorCode(call, account, twoFactorCode);
    }
    call.codes.spend(account.accountID, 'signIn');
    return signIn(call, confirmLogin(call, account), preferredLocale);
}

/** Whose token another app, or the page of an outside sign-in service, has handed over. */
function takeIdentity(call: SignedOutCall, token: string, kinds: readonly HandOverKind[]): {account: Account; kind: string} {
    const identity = call.sessions.takeHandOverToken(token, kinds);
    if (!identity) {
        throw new Refusal('The identity token is unknown, expired or used.', {
            jsonCode: CONST.JSON_CODE.INCORRECT_MAGIC_CODE,
            korundData: [describeAccountError('accessErrors.signInFailed')],
        });
    }
    return {account: call.accounts.get(identity.accountID), kind: identity.kind};
}

/** Tells how a login can sign in, and sends a code where that is the way. */
function beginSignIn(call: SignedOutCall, login: string): Answer {
    // An address that somebody added but never confirmed proves nothing: its owner has to confirm or unlink it.
    const other = call.accounts.findByPrimaryLogin(login) ? undefined : call.accounts.findOtherLogin(login);
    const account = other ? call.accounts.get(other.accountID) : call.accounts.findByLogin(login);
    const credentials = mergeUpdate(KORUNDKEYS.CREDENTIALS, {login});
    if (!account || account.isClosed) {
        return {korundData: [credentials, mergeUpdate(KORUNDKEYS.ACCOUNT, {accountExists: false, validated: false, primaryLogin: login})]};
    }
    if (other && !other.isValidated) {
        return {korundData: [credentials, mergeUpdate(KORUNDKEYS.ACCOUNT, {accountExists: true, validated: false, primaryLogin: account.login})]};
    }
    const hasFailure = Boolean(account.hasDeliveryFailure);
    const singleSignOn = getSingleSignOn(call, account, login);
    const isSAMLRequired = singleSignOn === 'required';
    const ways = mergeUpdate(KORUNDKEYS.ACCOUNT, {
        accountExists: true,
        validated: Boolean(other ?? account.isValidated),
        primaryLogin: account.login,
        isSAMLEnabled: singleSignOn !== 'off',
        isSAMLRequired,
        hasEmailDeliveryFailure: hasFailure && !isPhoneLogin(login),
        smsDeliveryFailureStatus: {hasSMSDeliveryFailure: hasFailure && isPhoneLogin(login), message: hasFailure ? '{}' : ''},
        // Told once the right code is there, so that nobody can ask about strangers.
        requiresTwoFactorAuth: false,
    });
    return {korundData: [credentials, ways, ...(hasFailure || isSAMLRequired ? [] : sendSignInCode(call, account, login))]};
}

export const signInCommands = [
    publicCommand({
        name: READ_COMMANDS.BEGIN_SIGNIN,
        parameters: {email: text},
        run: (call, {email}) => {
            if (!isLogin(email)) {
                throw new Refusal(`"${email}" is no e-mail address or phone number.`, {
                    korundData: [describeAccountError('loginForm.error.invalidFormatEmailLogin')],
                });
            }
            return beginSignIn(call, normalizeLogin(email));
        },
    }),

    publicCommand({
        name: WRITE_COMMANDS.REQUEST_NEW_VALIDATE_CODE,
        parameters: {email: text},
        run: (call, {email}) => ({korundData: sendSignInCode(call, findAccount(call, email), normalizeLogin(email))}),
    }),

    publicCommand({
        name: WRITE_COMMANDS.SIGN_IN_USER,
        parameters: {email: text, validateCode: optional(text), twoFactorAuthCode: optional(text), preferredLocale: locale},
        run: (call, {email, validateCode = '', twoFactorAuthCode, preferredLocale}) =>
            signInWithCode(call, findAccount(call, email), email, validateCode, twoFactorAuthCode, preferredLocale),
    }),

    publicCommand({
        name: WRITE_COMMANDS.SIGN_IN_USER_WITH_LINK,
        parameters: {accountID: number, validateCode: text, twoFactorAuthCode: optional(text), preferredLocale: locale},
        run: (call, {accountID, validateCode, twoFactorAuthCode, preferredLocale}) => {
            const account = call.accounts.find(accountID);
            if (!account || account.isClosed) {
                throw new Refusal(`There is no account ${accountID}.`, {
                    jsonCode: CONST.JSON_CODE.NOT_FOUND,
                    korundData: [describeAccountError(LINK_EXPIRED)],
                });
            }
            return signInWithCode(call, account, account.login, validateCode, twoFactorAuthCode, preferredLocale, () => describeAccountError(LINK_EXPIRED));
        },
    }),

    publicCommand({
        name: WRITE_COMMANDS.SIGN_UP_USER,
        parameters: {email: text, preferredLocale: locale},
        run: (call, {email, preferredLocale}) => {
            // Others may have written to this person already. Only a code shows whose those messages are.
            if (!isLogin(email) || call.accounts.findByLogin(email) || call.accounts.findOtherLogin(email)) {
                throw new Refusal(`"${email}" cannot sign up: it is no login, or has an account. Sign in with a code instead.`, {
                    korundData: [describeAccountError('accessErrors.loginTaken')],
                });
            }
            return signIn(call, call.accounts.ensure(email), preferredLocale);
        },
    }),

    publicCommand({
        name: READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN,
        parameters: {authToken: text},
        run: (call, {authToken}) => {
            const {account, kind} = takeIdentity(call, authToken, ['handOver', 'company']);
            // Whoever is signed in can have a token handed over. That shows nothing about the login.
            return signIn(call, kind === 'company' ? confirmLogin(call, account) : account);
        },
    }),

    ...[WRITE_COMMANDS.SIGN_IN_WITH_APPLE, WRITE_COMMANDS.SIGN_IN_WITH_GOOGLE].map((name) =>
        publicCommand({
            name,
            parameters: {idToken: text, preferredLocale: locale},
            run: (call, {idToken, preferredLocale}) => {
                const {account} = takeIdentity(call, idToken, ['identity']);
                // These services stand in neither for the company nor for a second factor: such people take their usual way.
                refuseWithoutCompany(call, account);
                return account.isTwoFactorOn ? beginSignIn(call, account.login) : signIn(call, confirmLogin(call, account), preferredLocale);
            },
        }),
    ),

    publicCommand({
        name: READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN,
        parameters: {authToken: text},
        run: (call, {authToken}) => {
            const token = call.sessions.takeHandOverToken(authToken);
            if (!token) {
                throw Refusal.notAuthenticated('The support token is unknown, expired or used.');
            }
            const {accountID, login} = call.accounts.get(token.accountID);
            const session = {...call.sessions.createTokens('support', accountID), accountID, email: login, authTokenType: CONST.AUTH_TOKEN_TYPES.SUPPORT};
            return {korundData: [{korundMethod: 'merge', key: KORUNDKEYS.SESSION, value: session}]};
        },
    }),

    publicCommand({
        name: WRITE_COMMANDS.REQUEST_UNLINK_VALIDATION_LINK,
        parameters: {email: text},
        run: (call, {email}) => {
            const other = call.accounts.findOtherLogin(email);
            if (!other || other.isValidated) {
                throw new Refusal(`"${email}" is not an unconfirmed login of another account.`, {
                    korundData: [describeAccountError('accessErrors.cannotUnlink')],
                });
            }
            const code = call.codes.create(other.accountID, `unlink:${other.login}`);
            call.mailbox.send({
                recipient: other.login,
                subject: 'Unlink your login',
                body: `Somebody added ${other.login} to their account. Open the link to use it for an account of your own.`,
                link: `/u/${other.accountID}/${code}`,
            });
        },
    }),

    publicCommand({
        name: WRITE_COMMANDS.UNLINK_LOGIN,
        parameters: {accountID: number, validateCode: text},
        run: (call, {accountID, validateCode}) => {
            // The link does not say which login it is about, but its code belongs to one.
            const unlinked = call.accounts.otherLogins(accountID).find(({login}) => call.codes.check(accountID, `unlink:${login}`, validateCode) === 'right');
            if (!unlinked) {
                throw new Refusal('This link is wrong, expired or used.', {
                    korundData: [describeAccountError('session.linkExpired')],
                    keepsChanges: true,
                });
            }
            call.accounts.removeOtherLogin(unlinked.login);
            call.recordsOf(accountID).tell(accountID, mergeUpdate(KORUNDKEYS.LOGIN_LIST, {[unlinked.login]: null}));
        },
    }),

    publicCommand({
        name: WRITE_COMMANDS.RESET_SMS_DELIVERY_FAILURE_STATUS,
        parameters: {login: text},
        run: (call, {login}) => {
            const account = findAccount(call, login);
            call.accounts.update(account.accountID, {hasDeliveryFailure: 0});
            return {
                korundData: [
                    {korundMethod: 'merge', key: KORUNDKEYS.ACCOUNT, value: {smsDeliveryFailureStatus: {hasSMSDeliveryFailure: false, isReset: true}}},
                    // The app goes on to the form that asks for it.
                    ...sendSignInCode(call, account, normalizeLogin(login)),
                ],
            };
        },
    }),

    /** A device signs itself in again when its token has expired. */
    publicCommand({
        name: 'Authenticate',
        parameters: {partnerName: text, partnerPassword: optional(anyText), partnerUserID: text, partnerUserSecret: text},
        run: (call, {partnerName, partnerPassword = '', partnerUserID, partnerUserSecret}) => {
            const {PARTNER_NAME, PARTNER_PASSWORD, LEGACY_PARTNER_NAME, LEGACY_PARTNER_PASSWORD} = CONFIG.LEDGERRA;
            const partners = new Map([
                [PARTNER_NAME, PARTNER_PASSWORD],
                [LEGACY_PARTNER_NAME, LEGACY_PARTNER_PASSWORD],
            ]);
            const expected = partners.get(partnerName);
            // Builds without a partner password exist on developers' machines only, where this server runs.
            if (expected === undefined || (expected !== '' && !call.secrets.matches(partnerPassword, call.secrets.hash(expected)))) {
                throw new Refusal(`The partner "${partnerName}" or its password is wrong.`, {jsonCode: CONST.JSON_CODE.INCORRECT_MAGIC_CODE});
            }
            const accountID = call.sessions.findDeviceOwner(partnerUserID, partnerUserSecret);
            if (accountID === undefined) {
                throw new Refusal('This device has been signed out.', {jsonCode: CONST.JSON_CODE.NOT_FOUND});
            }
            return {...call.sessions.createTokens('session', accountID, accountID, partnerUserID), accountID, email: call.accounts.get(accountID).login};
        },
    }),

    /** Also with a token that has expired. Only the device itself knows its login, which is as hard to guess as a token. */
    publicCommand({
        name: SIDE_EFFECT_REQUEST_COMMANDS.LOG_OUT,
        parameters: {partnerUserID: optional(text), authToken: optional(text)},
        run: ({sessions}, {partnerUserID = '', authToken = ''}) => {
            sessions.endToken(authToken);
            sessions.signOutDevice(partnerUserID);
        },
    }),

    /** Lets a connection of the real-time channel listen, where this person may hear. */
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER,
        parameters: {socket_id: text, channel_name: text, forceNetworkRequest: optional(flag)},
        isForVisitors: true,
        run: (call, {socket_id: socketID, channel_name: channelName}) => {
            const subject = readChannelName(channelName);
            const {accountID, sessions, store, token} = call;
            const mayHear = () =>
                sessions.isStillSignedIn(token) &&
                (subject?.kind === 'user' ? subject.accountID === accountID : subject !== undefined && canReadReport(store, accountID, subject.reportID));
            if (!mayHear()) {
                throw Refusal.notAllowed(`You may not listen to the channel "${channelName}".`);
            }
            const maySpeak = subject?.kind === 'report' && token.kind !== 'visitor';
            const choose = token.actorID === accountID ? undefined : (updates: KorundUpdate[]) => hideFromCopilot(call.accounts, token, updates);
            return {auth: call.channel.sign(socketID, channelName, {accountID: token.actorID, mayHear, choose, maySpeak}), shared_secret: ''};
        },
    }),

    command({
        name: WRITE_COMMANDS.RESEND_VALIDATE_CODE,
        parameters: {},
        isForOwnerOnly: true,
        run: (call) => {
            const code = call.codes.create(call.accountID, 'action');
            call.mailbox.send({
                recipient: call.account.login,
                subject: 'Your magic code',
                body: 'Type this code into the app to confirm what you are about to do.',
                code,
            });
            return {korundData: describeAccount(call, call.account)};
        },
    }),
];
