import {WRITE_COMMANDS} from '@/COMMANDS';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import type {PlainTranslationKey} from '@/languages';
import type {Account} from '../../accounts/Accounts';
import type {CodePurpose} from '../../accounts/Codes';
import {describeLogins} from '../../accounts/describeAccount';
import {isLogin, normalizeLogin} from '../../accounts/logins';
import {createError, type DescribeError, markAsConfirmed, requireCode} from '../../accounts/SignIn';
import {getDomain} from '../../records/people/colleagues';
import {noteFormerLogin} from '../../records/people/formerLogins';
import {renameLogin} from '../../records/people/loginChange';
import {findSignOnCompany} from '../../records/workspaces/domains';
import {type Call, command} from '../command';
import {flag, optional, text} from '../parameters';
import {Refusal} from '../Refusal';
import {joinInvitation} from './accountSafety';
import {leaveInvitations} from './closing';

type ErrorField = 'addedLogin' | 'validateLogin';

function describeLoginError(login: string, field: ErrorField) {
    return (error: PlainTranslationKey) => mergeUpdate(KORUNDKEYS.LOGIN_LIST, {[login]: {errorFields: {[field]: createError(error)}}});
}

function findOwnLogin(call: Call, login: string) {
    const other = call.accounts.findOtherLogin(login);
    if (other?.accountID !== call.accountID) {
        throw Refusal.notFound('contact method', login);
    }
    return other;
}

/** A code that reached the login by which the person signs in confirms that login, whatever it was asked for. */
function getPurpose(call: Call, login: string): CodePurpose {
    return login === call.account.login ? 'action' : `contactMethod:${login}`;
}

function sendCode(call: Call, login: string): void {
    const code = call.codes.create(call.accountID, getPurpose(call, login));
    call.mailbox.send({
        recipient: login,
        subject: 'Your magic code',
        body: 'Type this code into the app to confirm that this contact method is yours.',
        code,
    });
}

/** A code that was sent to the login by which the person signs in has come back. */
function confirmPrimary(call: Call): void {
    if (!call.account.isValidated) {
        markAsConfirmed(call, call.accountID);
        call.records.tell(call.accountID, mergeUpdate(KORUNDKEYS.ACCOUNT, {validated: true}));
    }
}

/** Checks a code that was sent to one of the person's logins. With it all is theirs that others have given to that login. */
export function confirmOwnLogin(call: Call, login: string, code: string, describeError: DescribeError): void {
    const purpose = getPurpose(call, login);
    requireCode(call, call.accountID, purpose, code, describeError);
    call.codes.spend(call.accountID, purpose);
    if (login === call.account.login) {
        confirmPrimary(call);
        return;
    }
    const inviteFormer = leaveInvitations(call, call.account);
    joinInvitation(call, login, describeError);
    call.accounts.addOtherLogin(call.accountID, login, true);
    // The former one may be somebody else's.
    if (!call.account.isValidated) {
        makePrimary(call, login);
        inviteFormer();
    }
}

/** The login that others see, and under which workspaces know the person. */
function makePrimary(call: Call, login: string): void {
    const former = call.account.login;
    call.codes.endSentTo(call.accountID, former);
    const account: Account = call.accounts.update(call.accountID, {login});
    call.accounts.removeOtherLogin(login);
    call.accounts.addOtherLogin(call.accountID, former, Boolean(call.account.isValidated));
    call.accounts.update(call.accountID, {isValidated: 1});
    const {displayName = '', firstName, lastName} = call.store.getDetails(call.accountID);
    const isNameless = !firstName && !lastName && [former, login].map(Str.removeSMSDomain).includes(displayName);
    // Nobody goes on being called by an address that they have left.
    call.records.mergePerson(call.accountID, {login, ...(isNameless && {displayName: Str.removeSMSDomain(login)})});
    renameLogin(call.records, call.accountID, former, login);
    call.records.tell(
        call.accountID,
        mergeUpdate(KORUNDKEYS.ACCOUNT, {primaryLogin: login, validated: true}),
        mergeUpdate(KORUNDKEYS.SESSION, {email: login}),
        mergeUpdate(KORUNDKEYS.LOGIN_LIST, describeLogins(call, account)),
    );
}

export const contactMethodCommands = [
    command({
        name: WRITE_COMMANDS.ADD_NEW_CONTACT_METHOD,
        parameters: {partnerUserID: text, validateCode: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {partnerUserID, validateCode}) => {
            const login = normalizeLogin(partnerUserID);
            const describeError = describeLoginError(partnerUserID, 'addedLogin');
            // Others may have named its owner before they have come here. The code shows that this is they.
            if (!isLogin(login) || call.accounts.findByLogin(login)?.isJoined) {
                throw new Refusal(`"${partnerUserID}" is no login, or belongs to an account.`, {
                    korundData: [describeError('accessErrors.cannotAddContactMethod')],
                });
            }
            requireCode(call, call.accountID, 'action', validateCode, describeError);
            call.codes.spend(call.accountID, 'action');
            confirmPrimary(call);
            call.accounts.addOtherLogin(call.accountID, login, false);
            sendCode(call, login);
            call.records.tell(call.accountID, mergeUpdate(KORUNDKEYS.LOGIN_LIST, describeLogins(call, call.accounts.get(call.accountID))));
        },
    }),

    command({
        name: WRITE_COMMANDS.REQUEST_CONTACT_METHOD_VALIDATE_CODE,
        parameters: {email: text, shouldKeepLast: optional(flag)},
        isForOwnerOnly: true,
        run: (call, {email, shouldKeepLast}) => {
            const login = normalizeLogin(email) === call.account.login ? call.account.login : findOwnLogin(call, email).login;
            if (!shouldKeepLast || !call.codes.isGood(call.accountID, getPurpose(call, login))) {
                sendCode(call, login);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.VALIDATE_SECONDARY_LOGIN,
        parameters: {partnerUserID: text, validateCode: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {partnerUserID, validateCode}) => {
            const login = normalizeLogin(partnerUserID);
            const isPrimary = login === call.account.login;
            if (!isPrimary) {
                findOwnLogin(call, login);
            }
            confirmOwnLogin(call, login, validateCode, describeLoginError(partnerUserID, 'validateLogin'));
            call.records.tell(call.accountID, mergeUpdate(KORUNDKEYS.LOGIN_LIST, describeLogins(call, call.accounts.get(call.accountID))));
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT,
        parameters: {partnerUserID: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {partnerUserID}) => {
            const other = findOwnLogin(call, partnerUserID);
            if (!other.isValidated) {
                throw Refusal.notAllowed(`"${partnerUserID}" has not been confirmed yet.`);
            }
            const name = getDomain(call.account.login);
            const company = findSignOnCompany(call.store, call.account);
            // Otherwise it could be removed after that, and the company's own page would be out of the way.
            if (company?.settings.samlRequired && getDomain(company.domain.email) === name && getDomain(other.login) !== name) {
                throw Refusal.notAllowed("Whoever signs in on their company's page keeps its address as the default.");
            }
            makePrimary(call, other.login);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_CONTACT_METHOD,
        parameters: {partnerUserID: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {partnerUserID}) => {
            const {login} = findOwnLogin(call, partnerUserID);
            call.accounts.removeOtherLogin(login);
            call.codes.endSentTo(call.accountID, login);
            noteFormerLogin(call.store, login, call.accountID);
            call.records.tell(call.accountID, mergeUpdate(KORUNDKEYS.LOGIN_LIST, {[login]: null}));
        },
    }),
];
