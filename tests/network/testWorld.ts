import type {Command} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report} from '@/types';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {type ControlOrder, control, type RunningServer, startServer} from '../../server/testing';
import {TestDevice} from './TestDevice';

const DAY_MS = 24 * 60 * 60 * 1000;
/** So shortly before midnight no test begins: what comes with it, such as a bill, would pass for the test's doing. */
const END_OF_DAY_MS = 10_000;

/** The local server with its demo people, and their devices. */
export class TestWorld<Actions> {
    private running: RunningServer | undefined;

    private devices: TestDevice<Actions>[] = [];

    private readonly refusedWriteIDs = new Set<unknown>();

    /** Awaited before each write leaves a device: the place to let something happen in the middle of a chain. */
    beforeWrite: (command: string) => unknown = () => {};

    constructor(private readonly loadActions: () => Actions) {}

    get server(): RunningServer {
        if (!this.running) {
            throw new Error('The server runs only during a test. Ask for it there, or in `beforeEach`.');
        }
        return this.running;
    }

    /** The demo's studio has no bank account. For tests in which it pays its people. */
    giveStudioAccount(): void {
        const {store} = this.server.services;
        const studio = store.getPolicy(WORKSPACE_ID);
        if (studio) {
            const account = {bankAccountID: 61_550, accountNumber: 'XXXXXX6155', state: CONST.BANK_ACCOUNT.STATE.OPEN};
            store.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), {...studio, achAccount: {...studio.achAccount, ...account}});
        }
    }

    async start(): Promise<void> {
        const leftOfDay = DAY_MS - (Date.now() % DAY_MS);
        if (leftOfDay < END_OF_DAY_MS) {
            await new Promise((resolve) => {
                setTimeout(resolve, leftOfDay + 1);
            });
        }
        this.running = await startServer({isDev: true});
        this.beforeWrite = () => {};
        this.refusedWriteIDs.clear();
        const send = globalThis.fetch;
        jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
            // The toolkit's types know the phone's form, which nobody reads.
            const writeID = options?.body instanceof FormData ? (options.body as unknown as Map<string, unknown>).get('writeID') : undefined;
            if (writeID) {
                await this.beforeWrite(/api\/([^?]*)/.exec(String(address))?.[1] ?? '');
            }
            return this.refusedWriteIDs.has(writeID) ? new Response(JSON.stringify({jsonCode: 403})) : send(address, options);
        });
    }

    async stop(): Promise<void> {
        for (const device of this.devices.splice(0)) {
            device.stop();
        }
        await this.running?.close();
        this.running = undefined;
    }

    /** A new device of a demo person, such as "maya" or "elif@crew", with their data loaded. */
    async signIn(name: string): Promise<TestDevice<Actions>> {
        const device = new TestDevice(this.server, this.loadActions);
        this.devices.push(device);
        await device.signIn(name.endsWith('@crew') ? `${name}.example.com` : `${name}@example.com`);
        return device;
    }

    async openWindow(device: TestDevice<Actions>): Promise<TestDevice<Actions>> {
        const window = await device.openWindow();
        this.devices.push(window);
        return window;
    }

    /** Ends a device or a window before the test does. */
    close(device: TestDevice<Actions>): void {
        this.devices = this.devices.filter((other) => other !== device);
        device.stop();
    }

    /** Orders trouble from the server, or another change that no person makes. */
    order(order: ControlOrder): Promise<void> {
        return control(this.server.url, order);
    }

    /** The server refuses the next requests with this command, whoever sends them. */
    refuse(command: Command, times = 1): Promise<void> {
        return this.order({do: 'refuse', command, times});
    }

    /** Of the writes that an action makes on a device that is offline, none will be accepted. Others with the same command are. */
    async refuseWritesOf(device: TestDevice<Actions>, act: () => unknown): Promise<void> {
        const readIDs = async () => Object.values(await device.app.readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE)).map(({writeID}) => writeID);
        const earlier = await readIDs();
        await act();
        for (const writeID of (await readIDs()).filter((id) => !earlier.includes(id))) {
            this.refusedWriteIDs.add(writeID);
        }
    }

    /** Resolves when all devices that are online have sent everything and heard of it. */
    async settle(...devices: TestDevice<Actions>[]): Promise<void> {
        const online = (devices.length ? devices : this.devices).filter(({app}) => !app.isOffline());
        await Promise.all(online.map((device) => device.settle()));
        // What the slowest has written is news to the others.
        await Promise.all(online.map((device) => device.settle()));
    }

    /** The first of a person's reports that fits, as the server has it. */
    findReport({accountID}: TestDevice<Actions>, isWanted: (report: Report) => boolean): Report {
        const report = this.server.services.store.listReportsFor(accountID).find(isWanted);
        if (!report) {
            throw new Error(`Account ${accountID} has no such report.`);
        }
        return report;
    }

    /** The chat of two people. */
    findChat(device: TestDevice<Actions>, other: TestDevice<Actions>): Report {
        return this.findReport(
            device,
            ({type, chatType, parentReportID, participants}) =>
                type === CONST.REPORT.TYPE.CHAT && !chatType && !parentReportID && !!participants?.[other.accountID],
        );
    }

    /** Where a person hands in their expenses to the workspace. */
    findExpenseChat(device: TestDevice<Actions>, workspaceID = WORKSPACE_ID): Report {
        return this.findReport(
            device,
            ({chatType, ownerAccountID, policyID}) =>
                chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === device.accountID && policyID === workspaceID,
        );
    }
}

/**
 * Gives each test of a file a local server of its own, and ends it with all its devices.
 *
 * @param loadActions loads the modules under test. It is called once for each device, which gets copies of its own.
 */
export function setUpTestWorld<Actions>(loadActions: () => Actions): TestWorld<Actions> {
    const world = new TestWorld(loadActions);
    beforeEach(() => world.start());
    afterEach(() => world.stop());
    return world;
}
