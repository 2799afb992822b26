import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate, setUpdate} from '@/korund/types';
import type {JoinablePolicy} from '@/types';
import {describeAccount} from '../../accounts/describeAccount';
import {createError, markAsConfirmed, requireCode} from '../../accounts/SignIn';
import {isPublicDomain, listWorkspacesOfColleagues} from '../../records/people/colleagues';
import {joinInvitation} from '../account/accountSafety';
import {type Answer, type Call, command} from '../command';
import {text} from '../parameters';
import {letsIn} from './joining';

/** Workspaces of people with an address of the same company. */
function describeJoinable(call: Call, account = call.account): Answer {
    const found = listWorkspacesOfColleagues(call, account).map((policy): [string, JoinablePolicy] => {
        const {id: policyID, name: policyName, owner: policyOwner, employeeList = {}} = policy;
        const joining = {
            automaticJoiningEnabled: letsIn(call.store, policy, call.accountID),
            hasPendingAccess: !!call.store.getOwn(call.accountID, memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID)),
        };
        return [policyID, {policyID, policyName, policyOwner, employeeCount: Object.keys(employeeList).length, ...joining}];
    });
    return {korundData: [setUpdate(KORUNDKEYS.JOINABLE_POLICIES, Object.fromEntries(found))]};
}

/** The code was sent to the address at work: the one that somebody signed up with, or the one that they have added since. */
function findUnconfirmedWorkLogin({account, accountID, accounts}: Call): string {
    const added = accounts.otherLogins(accountID).find(({isValidated, login}) => !isValidated && !isPublicDomain(login));
    return isPublicDomain(account.login) && added ? added.login : account.login;
}

export const joinableCommands = [
    command({name: WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES, parameters: {}, run: (call) => describeJoinable(call)}),

    command({
        name: WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES,
        parameters: {validateCode: text},
        run: (call, {validateCode}) => {
            const describeError = (message: string) => mergeUpdate(KORUNDKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES, {errors: createError(message)});
            const login = findUnconfirmedWorkLogin(call);
            const isPrimary = login === call.account.login;
            const purpose = isPrimary ? 'action' : (`contactMethod:${login}` as const);
            requireCode(call, call.accountID, purpose, validateCode, describeError);
            call.codes.spend(call.accountID, purpose);
            if (isPrimary) {
                markAsConfirmed(call, call.accountID);
            } else {
                joinInvitation(call, login);
                call.accounts.addOtherLogin(call.accountID, login, true);
            }
            const account = call.accounts.get(call.accountID);
            call.records.tell(call.accountID, ...describeAccount(call, account));
            return describeJoinable(call, account);
        },
    }),
];
