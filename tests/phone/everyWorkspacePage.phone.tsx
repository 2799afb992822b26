/*
 * Draws the pages that isOfWorkspace picks; the count above 20 keeps an empty selection from
 * passing.
 */
import {drawPages, isOfWorkspace} from './drawPages';
import {setUpPhoneApp} from './phoneApp';

const app = setUpPhoneApp();

test('pages of a workspace draw on a phone', async () => {
    const {count, faults} = await drawPages(app, isOfWorkspace);
    expect(count).toBeGreaterThan(20);
    expect(faults).toEqual([]);
});
