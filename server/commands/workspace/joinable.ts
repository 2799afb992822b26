/*
 * Answers which workspaces of colleagues somebody could join, either directly or after they have
 * confirmed their address at work with a code. Both commands end in describeJoinable, which turns
 * the workspaces found into one record by workspace ID. Joining itself happens elsewhere, and
 * letsIn tells here whether it would work without asking.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate, setUpdate} from '@/korund/types';
import type {JoinablePolicy} from '@/types';
import {describeAccount} from '../../accounts/describeAccount';
import {createError} from '../../accounts/SignIn';
import {isPublicDomain, listWorkspacesOfColleagues} from '../../records/people/colleagues';
import {confirmOwnLogin} from '../account/contactMethods';
import {type Answer, type Call, command} from '../command';
import {text} from '../parameters';
import {letsIn} from './joining';

/** Workspaces of people with an address of the same company. */
function describeJoinable(call: Call, account = call.account): Answer {
    const found = listWorkspacesOfColleagues(call, account).map((policy): [string, JoinablePolicy] => {
        const {id: policyID, name: policyName, owner: policyOwner, employeeList = {}} = policy;
        // A pending request is recognised by the person's own entry under the workspace's key,
        // which is what beginWaiting stores.
        const joining = {
            automaticJoiningEnabled: letsIn(call.store, policy, call.accountID),
            hasPendingAccess: !!call.store.getOwn(call.accountID, memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID)),
        };
        return [policyID, {policyID, policyName, policyOwner, employeeCount: Object.keys(employeeList).length, ...joining}];
    });
    // Set and not merged, so workspaces that are no longer offered vanish from the device. If none
    // is found, an empty record replaces the old one.
    return {korundData: [setUpdate(KORUNDKEYS.JOINABLE_POLICIES, Object.fromEntries(found))]};
}

/** The code was sent to the address at work: the one that somebody signed up with, or the one that they have added since. */
function findUnconfirmedWorkLogin({account, accountID, accounts}: Call): string {
    const added = accounts.otherLogins(accountID).find(({isValidated, login}) => !isValidated && !isPublicDomain(login));
    // Somebody who signed up with a public mail address and added one at work gets the added one.
    // Without such an addition, or with a company address from the start, it is the address of the
    // account.
    return isPublicDomain(account.login) && added ? added.login : account.login;
}

export const joinableCommands = [
    command({name: WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES, parameters: {}, run: (call) => describeJoinable(call)}),

    command({
        name: WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES,
        parameters: {validateCode: text},
        run: (call, {validateCode}) => {
            const describeError = (message: string) => mergeUpdate(KORUNDKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES, {errors: createError(message)});
            confirmOwnLogin(call, findUnconfirmedWorkLogin(call), validateCode, describeError);
            // Read again after the confirmation, so that both the account's description and the
            // search for colleagues start from the confirmed state.
            const account = call.accounts.get(call.accountID);
            call.records.tell(call.accountID, ...describeAccount(call, account));
            return describeJoinable(call, account);
        },
    }),
];
