import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {describeDelegates} from '../../accounts/describeAccount';
import {isLogin, normalizeLogin} from '../../accounts/logins';
import {createError, type DescribeError, requireCode} from '../../accounts/SignIn';
import {getUserChannelName} from '../../channel/names';
import {findAmong} from '../../records/people/formerLogins';
import {type Call, command} from '../command';
import {oneOf, text} from '../parameters';
import {REFUSAL_CODE, Refusal} from '../Refusal';

type DelegateErrorField = 'addDelegate' | 'updateDelegateRole' | 'removeDelegate';

const role = oneOf(...Object.values(CONST.DELEGATE_ROLE));

/** The error text stands on the row of the delegate that it is about. */
function describeDelegateError(field: DelegateErrorField, email: string): DescribeError {
    return (error) => mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess: {errorFields: {[field]: {[email]: createError(error)}}}});
}

function tellBoth(call: Call, delegateID: number): void {
    for (const accountID of [call.accountID, delegateID]) {
        call.records.tell(accountID, mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess: describeDelegates(call, accountID)}));
    }
}

function findDelegateID(call: Call, email: string, field: DelegateErrorField): number {
    const delegate = findAmong(call.store, normalizeLogin(email), (accountID) => !!call.accounts.getDelegateRole(call.accountID, accountID));
    if (!delegate) {
        throw new Refusal(`"${email}" does not act for this account.`, {
            jsonCode: REFUSAL_CODE.NOT_FOUND,
            korundData: [describeDelegateError(field, email)('accessErrors.noLongerCopilot')],
        });
    }
    return delegate.accountID;
}

export const delegateCommands = [
    command({
        name: READ_COMMANDS.OPEN_SECURITY_SETTINGS_PAGE,
        parameters: {},
        run: (call) => ({korundData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess: describeDelegates(call, call.accountID)})]}),
    }),

    command({
        name: WRITE_COMMANDS.ADD_DELEGATE,
        parameters: {delegateEmail: text, role, validateCode: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {delegateEmail, role: delegateRole, validateCode}) => {
            const describeError = describeDelegateError('addDelegate', delegateEmail);
            if (!isLogin(delegateEmail) || call.accounts.findByLogin(delegateEmail)?.accountID === call.accountID) {
                throw new Refusal(`"${delegateEmail}" cannot act for this account.`, {korundData: [describeError('accessErrors.cannotBeCopilot')]});
            }
            requireCode(call, call.accountID, 'action', validateCode, describeError);
            call.codes.spend(call.accountID, 'action');
            const delegate = call.accounts.ensure(delegateEmail);
            call.database.run(
                'INSERT OR REPLACE INTO delegates (ownerID, delegateID, role) VALUES (?, ?, ?)',
                call.accountID,
                delegate.accountID,
                delegateRole,
            );
            tellBoth(call, delegate.accountID);
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_DELEGATE_ROLE,
        parameters: {delegateEmail: text, role, validateCode: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {delegateEmail, role: delegateRole, validateCode}) => {
            requireCode(call, call.accountID, 'action', validateCode, describeDelegateError('updateDelegateRole', delegateEmail));
            call.codes.spend(call.accountID, 'action');
            const delegateID = findDelegateID(call, delegateEmail, 'updateDelegateRole');
            call.database.run('UPDATE delegates SET role = ? WHERE ownerID = ? AND delegateID = ?', delegateRole, call.accountID, delegateID);
            tellBoth(call, delegateID);
            // Their open window has what they could see until now, so it loads everything anew.
            call.records.setOwn(KORUNDKEYS.NVP_RECONNECT_APP_IF_FULL_RECONNECT_BEFORE, call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.REMOVE_DELEGATE,
        parameters: {delegateEmail: text},
        isForOwnerOnly: true,
        run: (call, {delegateEmail}) => {
            const delegateID = findDelegateID(call, delegateEmail, 'removeDelegate');
            call.database.run('DELETE FROM delegates WHERE ownerID = ? AND delegateID = ?', call.accountID, delegateID);
            call.sessions.endDelegation(call.accountID, delegateID);
            call.channel.turnAway(getUserChannelName(call.accountID), delegateID);
            tellBoth(call, delegateID);
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE,
        parameters: {to: text},
        isForOwnerOnly: true,
        run: (call, {to}) => {
            const owner = call.accounts.findByLogin(to);
            // The right was given to a login. Who has not confirmed it may have signed up with somebody else's.
            if (!owner || !call.account.isValidated || !call.accounts.getDelegateRole(owner.accountID, call.accountID)) {
                throw Refusal.notAllowed(`You may not act for "${to}".`);
            }
            const {authToken, encryptedAuthToken} = call.sessions.createTokens('delegate', owner.accountID, call.accountID, call.token.partnerUserID);
            return {restrictedToken: authToken, encryptedAuthToken};
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.DISCONNECT_AS_DELEGATE,
        parameters: {},
        run: (call) => {
            if (call.token.kind !== 'delegate') {
                throw Refusal.notAllowed('Only somebody who acts for another person can go back to their own account.');
            }
            const requester = call.accounts.get(call.token.actorID);
            const tokens = call.sessions.createTokens('session', requester.accountID, requester.accountID, call.token.partnerUserID);
            return {...tokens, requesterID: requester.accountID, requesterEmail: requester.login};
        },
    }),
];
