/*
 * Draws the pages that the other two groups of paths and the accounting pages leave over.
 */
import {drawPages, isOfAccounting, isOfSettings, isOfWorkspace} from './drawPages';
import {setUpPhoneApp} from './phoneApp';

const app = setUpPhoneApp();

test('pages outside of workspaces and settings draw on a phone', async () => {
    const {count, faults} = await drawPages(app, (path) => !isOfAccounting(path) && !isOfWorkspace(path) && !isOfSettings(path));
    // Guards against an empty selection, which has no faults either.
    expect(count).toBeGreaterThan(20);
    expect(faults).toEqual([]);
});
