import {SERVER_PORT} from '../network/serverAddress';
import '../../index';
import {type RunningServer, startServer, TestClient} from '../../server/testing';
import {Phone} from './Phone';

const MAYA = 'maya@example.com';
const phone = new Phone();
let server: RunningServer;

beforeAll(async () => {
    server = await startServer({port: SERVER_PORT, isDev: true, log: (l) => process.stderr.write(l + '\n')});
    await phone.start();
});

afterAll(async () => {
    await phone.stop();
    await server.close();
});

test('somebody signs in with the code from the inbox', async () => {
    await phone.type('Email or phone number', MAYA);
    await phone.press('Continue');
    await phone.see('Magic code');
    await phone.type('Magic code', await new TestClient(server.url).readCode(MAYA));
    await phone.see('NavigationTabBar');
    await phone.wait(1000);
    console.log(phone.readScreen());
}, 30_000);
