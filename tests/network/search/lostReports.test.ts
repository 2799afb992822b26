import {KORUNDKEYS} from '@/KORUNDKEYS';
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
        return [JSON.stringify(data).includes('New type scale'), Object.keys(data[0] ?? {}).some((key) => key.startsWith('reportActions_'))];
    };
    expect(await readResults()).toEqual([true, true]);
    await priya.restart();
    maya.actions.removeFromRoom(reportID, [priya.accountID]);
    await world.settle();
    expect(await readResults()).toEqual([false, true]);
});
