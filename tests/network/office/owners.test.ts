/*
 * Lets two officers share bank accounts, pay from them, and change who belongs to which workspace,
 * with both making and deleting workspaces on the way. findStep draws a workspace that the
 * device's user manages and gathers the accounts and the other officer into a Scene; the steps
 * check there whether they apply. After each run audit looks at the server itself, for an account
 * that pays although its owner no longer manages the workspace.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Policy} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {findShare} from '../../../server/records/banks/accountShares';
import type {Dice} from '../chains/runChains';
import {setUpTestWorld} from '../testWorld';
import {type FindStep, runSitting, SITTINGS} from './runOffice';

const {POLICY} = KORUNDKEYS.COLLECTION;
const {ADMIN, USER} = CONST.POLICY.ROLE;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const OFFICERS = ['maya@example.com', 'tomas@example.com'];

const loadOwnerActions = () => ({
    ...(require('@/libs/actions/BankAccounts') as typeof import('@/libs/actions/BankAccounts')),
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
    ...(require('@/libs/actions/Policy/rules') as typeof import('@/libs/actions/Policy/rules')),
});

type Actions = ReturnType<typeof loadOwnerActions>;
/** What somebody has before them: a workspace that they manage, their accounts, and the other officer. */
type Scene = {actions: Actions; dice: Dice; policy: Policy; accountIDs: number[]; ownIDs: number[]; other: string; otherID: number};

const world = setUpTestWorld(loadOwnerActions);

/**
 * Draws from all accounts that the device knows, shared ones included, so that an account may pay
 * for a workspace which its owner doesn't manage. The request names the owner of the workspace as
 * the one who repays.
 */
const payFrom = ({actions, dice, policy: {id, owner}, accountIDs}: Scene) => {
    const bankAccountID = dice.pick(accountIDs);
    return (
        bankAccountID &&
        actions.setWorkspaceReimbursement({
            policyID: id,
            bankAccountID,
            reimburserEmail: owner,
            reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
        })
    );
};

/**
 * A step whose conditions don't hold returns something falsy and sends nothing. Role changes and
 * removals spare the owner, and the festival workspace can't be deleted, so there is one left to
 * go on with.
 */
const STEPS: Record<string, (scene: Scene) => unknown> = {
    'share an account': ({actions, dice, ownIDs, other}) => {
        const bankAccountID = dice.pick(ownIDs);
        return bankAccountID && actions.shareBankAccount(bankAccountID, [other]);
    },
    'pay from an account': payFrom,
    'change a role': ({actions, policy: {id, employeeList, owner}, other}) =>
        other !== owner && employeeList?.[other] && actions.updateWorkspaceMembersRole(id, [other], employeeList[other].role === ADMIN ? USER : ADMIN),
    remove: ({actions, policy: {id, employeeList, owner}, other}) => other !== owner && employeeList?.[other] && actions.removeMembers(id, [other]),
    invite: ({actions, policy: {id, employeeList}, other, otherID}) =>
        !employeeList?.[other] && actions.addMembersToWorkspace({[other]: otherID}, 'Welcome', id, ADMIN),
    // If the other officer is the owner, this one is not, and may go.
    leave: ({actions, policy: {id, owner}, other}) => other === owner && actions.leaveWorkspace(id),
    'open a workspace': ({actions, dice}) => actions.createWorkspace({policyName: `Side job ${dice.roll(9)}`}),
    'delete a workspace': ({actions, policy: {id, owner}, other}) => id !== FESTIVAL_ID && other !== owner && actions.deleteWorkspace(id),
};

const findStep: FindStep<Actions> = ({accountID, actions, app: {Korund}}, dice) => {
    // Nobody but its owner is in a workspace of one's own.
    const isManaged = ({type, role, pendingAction, errors}: Policy) =>
        type !== CONST.POLICY.TYPE.PERSONAL && role === ADMIN && pendingAction !== DELETE && !errors;
    const managed = Object.values(Korund.getAll(POLICY)).filter(isManaged);
    // Sorted by ID, so that the draw doesn't depend on the order in which the device got its
    // workspaces. The filter has made a new array, which can be sorted in place.
    const policy = dice.pick(managed.sort((one, another) => one.id.localeCompare(another.id)));
    const {store, accounts} = world.server.services;
    const accountIDs = Object.keys(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {}).map(Number);
    // An account is somebody's own if the server knows of no share of it for them. This asks the
    // server even while the device is offline.
    const ownIDs = accountIDs.filter((id) => !findShare(store, id, accountID));
    // For both devices of one person this is the same other officer, as it goes by account and not
    // by device.
    const other = OFFICERS.find((login) => accounts.findByLogin(login)?.accountID !== accountID) ?? '';
    const [name, step] = dice.pick(Object.entries(STEPS)) ?? [];
    const otherID = accounts.findByLogin(other)?.accountID ?? 0;
    return name && step && policy ? {name, act: () => step({actions, dice, policy, accountIDs, ownIDs, other, otherID})} : undefined;
};

/** Workspaces pay only from accounts whose owners manage them. */
function audit(): string[] {
    const {database, store} = world.server.services;
    // Taken from the members, so a workspace without any is not looked at.
    const policyIDs = database.all<{policyID: string}>('SELECT DISTINCT policyID FROM policyMembers').map(({policyID}) => policyID);
    return policyIDs.flatMap((policyID) => {
        const bankAccountID = store.getPolicy(policyID)?.achAccount?.bankAccountID;
        // Having the account in one's list isn't enough, since shared accounts are there too. Say
        // account 7 belongs to Maya and is shared with Tomas: once Maya is no longer an admin,
        // Tomas has 7 in his list but also a share, so nobody passes and the workspace is
        // reported.
        const isOwners = (id: number) => !!store.getOwn(id, KORUNDKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID ?? 0] && !findShare(store, bankAccountID ?? 0, id);
        // A workspace that pays from no account is in order, and one admin who owns the account is
        // enough.
        return !bankAccountID || store.listPolicyAdmins(policyID).some(isOwners) ? [] : [`workspace ${policyID} pays from ${bankAccountID} of nobody`];
    });
}

// There is no prepare, so each run starts from what the last one left. To see a failure again,
// play its sitting from the first seed.
test.each(process.env.OFFICE ? SITTINGS : SITTINGS.slice(0, 1))(
    'two owners share accounts, come, go and delete workspaces at random, and all have the same in the end (from seed %d)',
    (firstSeed) => runSitting({world, findStep, audit, keys: [POLICY, KORUNDKEYS.BANK_ACCOUNT_LIST]}, firstSeed),
    300_000,
);
