import {act, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {aWorkspace, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {ADA, BEN} from '../../../../tests/builders/people';
import {testPages} from '../../../../tests/pages/testPages';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {listWorkspaces} from './listItems';
import {WorkspacesListPage} from './WorkspacesListPage';

const {POLICY} = KORUNDKEYS.COLLECTION;
const {REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;
const errors = {1: 'There are too many'};

/** Ben's. Ada is one of its admins. */
const aFestival = (fields?: Partial<Policy>) => aWorkspace({id: 'F', name: 'Festival', owner: BEN.login, ownerAccountID: BEN.accountID, ...fields});

const readPolicies = () => Korund.getAll(POLICY);

testPages({records: () => ({workspaces: [aWorkspace(), aFestival()]}), read: readPolicies}, [
    ['a row opens its workspace', WorkspacesListPage, ['button Studio'], [], /workspaces\/A1B2C3D4E5F60718\/overview$/],
    ['a new one', WorkspacesListPage, ['button New', 'menuitem New workspace'], [], /workspace\/confirmation\?backTo=/],
    [
        'the owner deletes it after a question',
        WorkspacesListPage,
        ['button More about Studio', 'menuitem Delete workspace', 'button Delete'],
        ['DeleteWorkspace'],
        '',
        {[memberKey(POLICY, WORKSPACE_ID)]: {pendingAction: 'delete'}},
    ],
    ['no deletion without the answer', WorkspacesListPage, ['button More about Studio', 'menuitem Delete workspace', 'button Cancel'], [], ''],
    [
        'somebody else leaves it after a question',
        WorkspacesListPage,
        ['button More about Festival', 'menuitem Leave', 'button Leave'],
        ['LeavePolicy'],
        '',
        {[memberKey(POLICY, 'F')]: {pendingAction: 'delete'}},
    ],
    [
        'new expenses go there from now on',
        WorkspacesListPage,
        ['button More about Festival', 'menuitem Set as default workspace'],
        [['SetNameValuePair', {name: KORUNDKEYS.NVP_ACTIVE_POLICY_ID, value: '"F"'}]],
        '',
    ],
]);

describe('of a workspace', () => {
    testPages({records: () => ({workspaces: [aFestival({reimbursementChoice: REIMBURSEMENT_YES, reimburser: ADA.login})]}), read: readPolicies}, [
        ['who pays its reports can’t leave', WorkspacesListPage, ['button More about Festival', 'menuitem Leave', 'button Got it'], [], ''],
    ]);
    testPages({records: () => ({workspaces: [aWorkspace({pendingAction: 'add', errors})]}), read: () => Object.keys(readPolicies()).length}, [
        ['that was refused nothing stays once the reason is closed', WorkspacesListPage, ['button Dismiss'], [], ''],
    ]);
});

const JOINING = memberKey(KORUNDKEYS.COLLECTION.POLICY_JOIN_MEMBER, 'F');
testPages({records: () => ({workspaces: [aWorkspace()]}), others: {[JOINING]: {policyID: 'F', errors}}, read: () => [Korund.get(JOINING)]}, [
    [
        'a workspace that has let nobody in is told of until somebody has read it',
        WorkspacesListPage,
        [() => screen.getByText(/couldn't join that workspace/), 'button Dismiss'],
        [],
        '',
        [undefined],
    ],
]);

test('a refused workspace says why in its row', async () => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace({pendingAction: 'add', errors})]}, ADA);
    await Korund.multiSet({[KORUNDKEYS.HAS_LOADED_APP]: true, [KORUNDKEYS.IS_LOADING_REPORT_DATA]: false});
    await renderInApp(<WorkspacesListPage />);
    expect(screen.getByText('There are too many')).toBeTruthy();
});

test('the rows are one stop of the Tab key, and the arrow keys move among them', async () => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace(), aFestival()]}, ADA);
    await Korund.multiSet({[KORUNDKEYS.HAS_LOADED_APP]: true, [KORUNDKEYS.IS_LOADING_REPORT_DATA]: false});
    await renderInApp(<WorkspacesListPage />);
    const controls = [/^Festival/, 'More about Festival', /^Studio/, 'More about Studio'].map((name) => screen.getByRole('button', {name}));
    const [festival, , studio] = controls;
    const readStops = () => controls.map(({tabIndex}) => tabIndex);
    expect(readStops()).toEqual([0, 0, -1, -1]);
    act(() => festival?.focus());
    fireEvent.keyDown(document.activeElement ?? document.body, {key: 'ArrowDown'});
    expect(document.activeElement).toBe(studio);
    expect(readStops()).toEqual([-1, -1, 0, 0]);
});

test('rows are in the order of their names, with a dot for admins only and no menu for who has just asked to join', async () => {
    await startTestApp();
    const employeeList = {[ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.USER, errors}};
    const details = {J: {name: 'Joined soon', ownerAccountID: BEN.accountID, ownerEmail: BEN.login, type: CONST.POLICY.TYPE.TEAM}};
    await signInWith(
        {
            workspaces: [
                aWorkspace({employeeList: {[ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.ADMIN, errors}}}),
                aFestival({employeeList}),
                {id: 'J', isJoinRequestPending: true, policyDetailsForNonMembers: {details}} as unknown as Policy,
            ],
        },
        ADA,
    );
    expect(listWorkspaces(false, (left, right) => left.localeCompare(right))).toMatchObject([
        {title: 'Festival', isAdmin: false, brickRoadIndicator: undefined},
        {title: 'Joined soon', policyID: 'J', isJoinRequestPending: true, disabled: true},
        {title: 'Studio', isOwner: true, brickRoadIndicator: 'error'},
    ]);
});

test('the menu key on a row opens its menu', async () => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace()]}, ADA);
    await renderInApp(<WorkspacesListPage />);
    fireEvent.contextMenu(await screen.findByRole('button', {name: /^Studio/}));
    expect(await screen.findByRole('menuitem', {name: 'Duplicate workspace'})).toBeTruthy();
});
