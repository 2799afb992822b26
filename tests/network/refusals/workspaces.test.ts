/*
 * Checks that an admin's answer to a join request, and switching categories off, are taken back
 * when refused and reach the server's store when accepted. An answer needs a request to exist, so
 * `showJoinRequest` first has Leo ask through a client of his own and then opens the admins' room
 * on the admin's device.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {TestClient} from '../../../server/testing';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const POLICY_ID = 'A1B2C3D4E5F60718';
const loadActions = () => ({
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
    ...(require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding')),
});
const world = setUpTestWorld(loadActions);

type Device = TestDevice<ReturnType<typeof loadActions>>;

/** Leo asks, and the admin has the room open. */
async function showJoinRequest(admin: Device) {
    const leo = new TestClient(world.server.url);
    await leo.signIn('leo@example.com');
    await leo.send('JoinPolicyViaInviteLink', {policyID: POLICY_ID, inviterEmail: 'maya@example.com'});
    const {store} = world.server.services;
    const reportID = store.getPolicy(POLICY_ID)?.chatReportIDAdmins ?? '';
    await admin.openReport(reportID);
    // The two values are the arguments of the join actions, in their order, so callers spread
    // them. The second is undefined when the room holds no join request.
    return [reportID, store.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST)[0]] as const;
}

testRefusals(world, [
    ...(
        [
            [WRITE_COMMANDS.ACCEPT_JOIN_REQUEST, 'acceptJoinRequest'],
            [WRITE_COMMANDS.DECLINE_JOIN_REQUEST, 'declineJoinRequest'],
        ] as const
    ).map(([command, name]) => ({
        command,
        // Leo asks during the preparation, while the device is online, so the request is part of
        // the state that a refused answer must return to.
        prepare: async (device: Device) => {
            const request = await showJoinRequest(device);
            return () => device.actions[name](...request);
        },
        errors: ['reportActions_#.#.errors'],
    })),
    {
        command: WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES,
        prepare: (device) => () => device.actions.enablePolicyCategories(POLICY_ID, false),
        errors: ['policy_#.errorFields.areCategoriesEnabled'],
    },
]);

test('accepted, the asker is a member and the categories are off', async () => {
    const maya = await world.signIn('maya');
    // The arguments are awaited before the action is called, so the request is there by the time
    // it is accepted.
    maya.actions.acceptJoinRequest(...(await showJoinRequest(maya)));
    maya.actions.enablePolicyCategories(POLICY_ID, false);
    await world.settle();
    // The empty object asks only that Leo has an entry, whatever it holds.
    expect(world.server.services.store.getPolicy(POLICY_ID)).toMatchObject({areCategoriesEnabled: false, employeeList: {'leo@example.com': {}}});
});
