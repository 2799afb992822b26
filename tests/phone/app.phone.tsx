import {SERVER_PORT} from '../network/serverAddress';
import '../../index';
import {Platform} from 'react-native';
import {CONST} from '@/CONST';
import {type RunningServer, startServer, TestClient} from '../../server/testing';
import {pause} from '../setup/pause';
import {Phone} from './Phone';

// The first run after a change also translates the sources.
jest.setTimeout(180_000);

const MAYA = 'maya@example.com';
const phone = new Phone();
let server: RunningServer;

beforeAll(async () => {
    server = await startServer({port: SERVER_PORT, isDev: true});
    await phone.start();
});

afterAll(async () => {
    // The log lines of the sign-out leave with the next tick of their queue, and must not outlive the test.
    await phone.during(() => pause(CONST.NETWORK.PROCESS_REQUEST_DELAY_MS * 1.5));
    await phone.stop();
    await server.close();
});

/** iPhones have no button for it, so a page has one of its own. */
const goBack = () => (Platform.OS === 'android' ? phone.pressBack() : phone.press('Back'));

test('the app starts on a phone and takes somebody from the sign-in to the sign-out', async () => {
    await phone.type('Email or phone number', MAYA);
    await phone.press('Continue');
    await phone.see('Magic code');
    await phone.type('Magic code', await phone.during(() => new TestClient(server.url).readCode(MAYA)));
    await phone.see('NavigationTabBar');

    // Tabs, a page, and a list in which one chooses
    await phone.press('Reports');
    await phone.press('Account');
    await phone.press('Preferences');
    await phone.press('Theme');
    await phone.press('Dark');
    await phone.see('App preferences');
    await goBack();
    await phone.seeNo('App preferences');

    // The way back closes a dialog, and only then its page
    await phone.press('Security');
    await phone.press('Report suspicious activity');
    await phone.press('Lock account');
    await phone.see('Cancel');
    await (Platform.OS === 'android' ? phone.pressBack() : phone.press('Cancel'));
    await phone.seeNo('Cancel');
    await phone.see('Lock account');
    await goBack();
    await phone.seeNo('Lock account');
    await phone.see('Security options');
    await goBack();

    await phone.setConnected(false);
    await phone.see('You appear to be offline.');
    await phone.setConnected(true);
    await phone.seeNo('You appear to be offline.');
    expect(phone.findBadStyles()).toEqual([]);

    await phone.press('Sign out');
    await phone.see('Email or phone number');
    expect(phone.has(MAYA)).toBe(false);
});
