import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate, setUpdate} from '@/korund/types';
import type {JoinablePolicy} from '@/types';
import {createError, requireCode} from '../../accounts/SignIn';
import {idAfter} from '../../records/RecordStore';
import {type Answer, type Call, command} from '../command';
import {text} from '../parameters';
import {isOfColleagues, letsColleaguesIn} from './joining';

/** Workspaces of people with an address of the same company. */
function describeJoinable(call: Call): Answer {
    const {accountID, store} = call;
    const found = store.listKeys(KORUNDKEYS.COLLECTION.POLICY).flatMap((key): Array<[string, JoinablePolicy]> => {
        const policy = store.getPolicy(idAfter(key, KORUNDKEYS.COLLECTION.POLICY) ?? '');
        if (!policy || !isOfColleagues(call, policy) || store.getPolicyRole(policy.id, accountID)) {
            return [];
        }
        const {id: policyID, name: policyName, owner: policyOwner, employeeList = {}} = policy;
        const joining = {
            automaticJoiningEnabled: letsColleaguesIn(store, policy),
            hasPendingAccess: !!store.getOwn(accountID, memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID)),
        };
        return [[policyID, {policyID, policyName, policyOwner, employeeCount: Object.keys(employeeList).length, ...joining}]];
    });
    return {korundData: [setUpdate(KORUNDKEYS.JOINABLE_POLICIES, Object.fromEntries(found))]};
}

export const joinableCommands = [
    command({name: WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES, parameters: {}, run: describeJoinable}),

    command({
        name: WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES,
        parameters: {validateCode: text},
        run: (call, {validateCode}) => {
            const describeError = (message: string) => mergeUpdate(KORUNDKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES, {errors: createError(message)});
            requireCode(call, call.accountID, 'action', validateCode, describeError);
            call.accounts.update(call.accountID, {isValidated: 1});
            return describeJoinable(call);
        },
    }),
];
