import '../../index';
import {CONST} from '@/CONST';
import {TestClient} from '../../server/testing/TestClient';
import {pause} from '../setup/pause';
import {Phone} from './Phone';
import {type ServerProcess, startServerProcess} from './serverProcess';

// The first run after a change also translates the sources.
jest.setTimeout(300_000);

export type PhoneApp = {
    phone: Phone;
    /** Through the sign-in page, as a person does. */
    signIn: (login: string) => Promise<void>;
    /** Somebody else, who talks to the same server. */
    signInElsewhere: (login: string) => Promise<TestClient>;
};

/** The whole app on a phone, with a local server, for all tests of a file. */
export function setUpPhoneApp(): PhoneApp {
    const phone = new Phone();
    let server: ServerProcess;

    beforeAll(async () => {
        server = await startServerProcess();
        await phone.start();
    });

    afterAll(async () => {
        // The last log lines leave with the next tick of their queue, and must not outlive the test.
        await phone.during(() => pause(CONST.NETWORK.PROCESS_REQUEST_DELAY_MS * 1.5));
        await phone.stop();
        // Leaving the screens may send something too.
        await pause(CONST.NETWORK.PROCESS_REQUEST_DELAY_MS * 1.5);
        await server.close();
    });

    return {
        phone,
        async signIn(login) {
            await phone.type('Email or phone number', login);
            await phone.pressWhenEnabled('Continue');
            await phone.see('Magic code');
            await phone.type('Magic code', await phone.during(() => new TestClient(server.url).readCode(login)));
            await phone.see('NavigationTabBar');
        },
        async signInElsewhere(login) {
            const client = new TestClient(server.url);
            await phone.during(() => client.signIn(login));
            return client;
        },
    };
}
