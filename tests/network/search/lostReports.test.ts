/*
 * Checks what a device still holds of earlier search results once its user has lost the right to
 * see them. In each test one person searches and restarts, another takes rights away, and after
 * the world has settled the stored snapshots are looked through for telltale texts. Both signs
 * must be there before the loss, as their absence afterwards would otherwise prove nothing.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {TestClient} from '../../../server/testing';
import {setUpTestWorld} from '../testWorld';
import {loadSearchActions, openSearch} from './searchActions';

const world = setUpTestWorld(() => ({
    ...loadSearchActions(),
    removeFromRoom: (require('@/libs/actions/Report') as typeof import('@/libs/actions/Report')).removeFromRoom,
}));

test('whoever is removed from a room loses what an earlier search has found in it, and nothing else', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID} = world.findReport(maya, ({reportName}) => reportName === '#design');
    await openSearch(priya, 'type:chat clinic');
    const readResults = async () => {
        await priya.app.Korund.load([KORUNDKEYS.COLLECTION.SNAPSHOT]);
        const data = Object.values(priya.app.Korund.getAll(KORUNDKEYS.COLLECTION.SNAPSHOT)).map((snapshot) => snapshot?.data);
        // The snapshots are searched as text, so the first sign turns false only when no snapshot
        // holds the message any more. The second shows that the first snapshot still has report
        // actions of some kind, so the removal has not simply emptied it.
        return [JSON.stringify(data).includes('New type scale'), Object.keys(data[0] ?? {}).some((key) => key.startsWith('reportActions_'))];
    };
    expect(await readResults()).toEqual([true, true]);
    await priya.restart();
    maya.actions.removeFromRoom(reportID, [priya.accountID]);
    await world.settle();
    expect(await readResults()).toEqual([false, true]);
});

// The last value is whether the person still belongs to the workspace: a demoted admin keeps the
// policy in the results and loses the payroll ID, a removed one loses both.
test.each([
    ['demoted', 'UpdateWorkspaceMembersRole', {employees: JSON.stringify([{email: 'tomas@example.com', role: 'user'}])}, true],
    ['removed', 'DeleteMembersFromWorkspace', {emailList: 'tomas@example.com'}, false],
] as const)("an admin who is %s loses what earlier results hold for the workspace's admins", async (_end, command, parameters, isMember) => {
    const [maya, tomas] = [new TestClient(world.server.url), await world.signIn('tomas')];
    await maya.signIn('maya@example.com');
    await openSearch(tomas, 'type:expense');
    const readResults = async () => {
        await tomas.app.Korund.load([KORUNDKEYS.COLLECTION.SNAPSHOT]);
        const results = JSON.stringify(tomas.app.Korund.getAll(KORUNDKEYS.COLLECTION.SNAPSHOT));
        return ['"employeePayrollID":"7103"', `"policy_${WORKSPACE_ID}"`].map((text) => results.includes(text));
    };
    expect(await readResults()).toEqual([true, true]);
    await tomas.restart();
    // The command goes out through a bare client, so its answer can be checked here before
    // anything is expected of the other device.
    expect((await maya.send(command, {policyID: WORKSPACE_ID, ...parameters})).jsonCode).toBe(200);
    await world.settle();
    expect(await readResults()).toEqual([false, isMember]);
});
