import '../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setIsOffline} from '@/libs/network/NetworkActions';
import {read, server, settle, setUpTestApp} from '../../../tests/network/testApp';
import {closeSidePanel, openSidePanel} from './SidePanel';

setUpTestApp();

const panel = () => read(KORUNDKEYS.NVP_SIDE_PANEL);

test('the panel opens at once, and the server learns of it', async () => {
    openSidePanel(false);
    expect(await panel()).toEqual({open: true});

    await settle();
    expect(server.received(WRITE_COMMANDS.SET_NAME_VALUE_PAIR)).toMatchObject([{parameters: {name: 'nvp_sidePanel', value: '{"open":true}'}}]);
});

test('when the server refuses, the panel is as it was before', async () => {
    server.answer(() => ({jsonCode: 403}));
    openSidePanel(false);
    await settle();
    expect(await panel()).toBeUndefined();
});

test('of several changes without a connection only the last is sent', async () => {
    setIsOffline(true);
    openSidePanel(false);
    await panel();
    closeSidePanel(false);
    expect(await panel()).toEqual({open: false});
    expect(server.requests).toEqual([]);

    setIsOffline(false);
    await panel();
    await settle();
    expect(server.requests.map(({parameters}) => parameters.value)).toEqual(['{"open":false}']);
});
