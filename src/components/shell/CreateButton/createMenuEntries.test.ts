/*
 * Checks when the travel entry is offered to a plain member and which workspace it leads to. Each
 * case signs in with its own workspaces, starts the entry if it is offered, and compares the first
 * navigation step.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ADA, aWorkspace, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {CREATE_MENU_ENTRIES} from './createMenuEntries';

Korund.init({keys: KORUNDKEYS});

const employeeList = {[ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.USER}};

// Members see no page of the workspace, and the empty search for trips is gone with their first trip.
test.each([
    ['without travel, nobody books it', [aWorkspace({employeeList})], undefined],
    ['members book from here', [aWorkspace({id: 'A', employeeList}), aWorkspace({id: 'B', employeeList, isTravelEnabled: true})], 'travel?policyID=B'],
    ['so they do where it was begun without the switch', [aWorkspace({id: 'C', employeeList, travelSettings: {hasAcceptedTerms: true}})], 'travel?policyID=C'],
])('%s', async (_title, workspaces, route) => {
    await signInWith({workspaces}, ADA);
    const {steps} = watchNavigation();
    const entry = CREATE_MENU_ENTRIES.find(({text}) => text === 'travel.header');
    if (entry?.isOffered?.(false)) {
        entry.start({createReport: jest.fn(), asDecider: jest.fn()});
    }
    // An entry that is not offered is not started, so there is no first step and undefined matches
    // the first case.
    expect(steps[0]).toBe(route);
});
