/*
 * Opens and closes the panel for both layouts, and checks the stored state and that the server got
 * no request.
 */
import '../../../tests/network/serverAddress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {read, server, settle, setUpTestApp} from '../../../tests/network/testApp';
import {closeSidePanel, openSidePanel} from './SidePanel';

setUpTestApp();

test('each kind of layout has its panel, and other devices hear nothing of it', async () => {
    openSidePanel(false);
    openSidePanel(true);
    closeSidePanel(false);
    expect(await read(KORUNDKEYS.NVP_SIDE_PANEL)).toEqual({open: false, openNarrowScreen: true});
    // Closing on a narrow screen clears both flags, whereas the wide close above left
    // openNarrowScreen true.
    closeSidePanel(true);
    expect(await read(KORUNDKEYS.NVP_SIDE_PANEL)).toEqual({open: false, openNarrowScreen: false});
    await settle();
    expect(server.requests).toEqual([]);
});
