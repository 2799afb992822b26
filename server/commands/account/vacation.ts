import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Policy} from '@/types';
import {isLogin} from '../../accounts/logins';
import {handOverApprovals, takeBackApprovals} from '../../records/people/vacations';
import {type Call, command} from '../command';
import {flag, login, optional, text} from '../parameters';
import {Refusal} from '../Refusal';

const {NVP_PRIVATE_VACATION_DELEGATE} = KORUNDKEYS;

/** The person's workspaces in which the delegate could not approve anything. */
function listWorkspacesWithout(call: Call, delegate: string): Policy[] {
    const delegateID = call.accounts.findByLogin(delegate)?.accountID;
    return call.store
        .listPoliciesOf(call.accountID)
        .filter((policyID) => !delegateID || !call.store.getPolicyRole(policyID, delegateID))
        .map((policyID) => call.records.policy(policyID));
}

function askAdmins(call: Call, policies: readonly Policy[], delegate: string): void {
    for (const {name, employeeList = {}} of policies) {
        for (const [recipient, {role}] of Object.entries(employeeList)) {
            if (role === CONST.POLICY.ROLE.ADMIN) {
                const body = `${call.account.login} is away and wants ${delegate} to approve reports meanwhile. Please invite ${delegate} to ${name}.`;
                call.mailbox.send({recipient, subject: `A vacation delegate for ${name}`, body});
            }
        }
    }
}

export const vacationCommands = [
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.SET_VACATION_DELEGATE,
        parameters: {creator: text, vacationDelegateEmail: login, overridePolicyDiffWarning: optional(flag)},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {vacationDelegateEmail: delegate, overridePolicyDiffWarning}) => {
            if (!isLogin(delegate) || call.accounts.findByLogin(delegate)?.accountID === call.accountID) {
                throw new Refusal(`"${delegate}" cannot stand in for this account.`);
            }
            const others = listWorkspacesWithout(call, delegate);
            if (others.length > 0 && !overridePolicyDiffWarning) {
                throw new Refusal(`"${delegate}" is not in all of the person's workspaces.`, {jsonCode: CONST.JSON_CODE.NOT_IN_ALL_WORKSPACES});
            }
            askAdmins(call, others, delegate);
            takeBackApprovals(call.records, call.accountID, call.now);
            // Their first address: another one can be given up, and then be a stranger's.
            const {login: first} = call.accounts.findByLogin(delegate) ?? {login: delegate};
            call.records.setOwn(NVP_PRIVATE_VACATION_DELEGATE, {creator: call.account.login, delegate: first});
            handOverApprovals(call.records, call.accountID, call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_VACATION_DELEGATE,
        parameters: {},
        isForOwnerOnly: true,
        run: ({accountID, now, records}) => {
            takeBackApprovals(records, accountID, now);
            records.setOwn(NVP_PRIVATE_VACATION_DELEGATE, null);
        },
    }),
];
