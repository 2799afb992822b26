/*
 * Checks which workspaces findOwnWorkspace accepts as the user's own when they return to
 * onboarding. Each row overrides fields of a built workspace, signs in with it and compares the ID
 * found.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Policy} from '@/types';
import {ADA, aWorkspace, MAYA, signInWith} from '../../../tests/builders';
import {findOwnWorkspace} from './onwards';

const {ADMIN, USER} = CONST.POLICY.ROLE;

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
});

// The flag is the expected result: the accepted row has a single member, while the two rejected
// rows list a second person, even where Maya is admin or owner.
test.each<[string, boolean, Partial<Policy>]>([
    ['the workspace that they have made on another device', true, {owner: MAYA.login, employeeList: {[MAYA.login]: {role: ADMIN}}}],
    ["their company's, of which they are an admin by now", false, {employeeList: {[ADA.login]: {role: ADMIN}, [MAYA.login]: {role: ADMIN}}}],
    ['one that was passed on to them', false, {owner: MAYA.login, employeeList: {[ADA.login]: {role: USER}, [MAYA.login]: {role: ADMIN}}}],
])('whoever comes back to the first steps goes on with %s: %s', async (_, isOwn, fields) => {
    const workspace = aWorkspace(fields);
    await signInWith({workspaces: [workspace]});
    expect(findOwnWorkspace()?.id).toBe(isOwn ? workspace.id : undefined);
});
