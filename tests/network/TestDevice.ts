import {CONST} from '@/CONST';
import type {KorundKey} from '@/korund';
import type {ReportActions} from '@/types';
import {type RunningServer, TestClient} from '../../server/testing';
import {pause} from '../setup/pause';
import {type Records, readRecords} from './compareRecords';
import {findDifferencesFromServer} from './compareWithServer';
import {type App, loadApp} from './loadApp';
import {OPENING_APP} from './parameters';
import {TestDisk} from './TestDisk';
import {waitUntil} from './waitUntil';

/** A device with the app on it, as far as it goes without a screen: store, write road and real-time channel, against the local server. */
export class TestDevice<Actions = unknown> {
    /** Others after a restart, so don't keep them. */
    app: App;

    /** What the test has asked to be loaded. They act on this device's store. */
    actions: Actions;

    accountID = 0;

    private endRun: () => void;

    private readonly tab = new Map<string, string>();

    constructor(
        private readonly server: RunningServer,
        private readonly loadActions: () => Actions,
        private readonly disk = new TestDisk(),
    ) {
        ({app: this.app, actions: this.actions, endRun: this.endRun} = this.launch());
    }

    private launch() {
        const place = this.disk.open(this.tab);
        const {app, actions} = loadApp(this.server.url, place, this.loadActions);
        const {Korund, KORUNDKEYS, api, connection, WRITE_COMMANDS} = app;
        Korund.init({
            keys: KORUNDKEYS,
            storage: place.storage,
            evictableKeys: app.getCollectionsWithRule('evictable'),
            lateKeys: app.getCollectionsWithRule('late'),
            outlines: app.OUTLINES,
            memoryOnlyKeys: [...app.getKeysWithRule('inMemoryOnly'), ...app.getCollectionsWithRule('inMemoryOnly')],
            windowRecords: {keys: app.getKeysOfWindow(), clearingKey: KORUNDKEYS.LAST_CLEARING},
            log: () => {},
        });
        const reconnectApp = (updateIDFrom?: number) =>
            api.writeWithNoDuplicatesConflictAction(WRITE_COMMANDS.RECONNECT_APP, {policyIDList: [], updateIDFrom: updateIDFrom || undefined});
        app.registerNetworkHandlers({
            reconnectApp,
            authenticatePusher: (socket_id, channel_name, callback) =>
                api.makeRequestWithSideEffects('AuthenticatePusher', {socket_id, channel_name, shouldRetry: false, forceNetworkRequest: true}).then(
                    (answer) => callback(answer.jsonCode === 200 ? null : new Error(answer.message), {auth: String(answer.auth ?? '')}),
                    (error: Error) => callback(error, {auth: ''}),
                ),
        });
        app.connectReports();
        const stopWatchingConnection = connection.subscribeToNetInfo();
        connection.onReconnect(() => reconnectApp(app.updateID.getLastUpdateIDAppliedToClient()));
        const endRun = () => {
            // The disk first: what follows only keeps the ended app from going on in this process.
            place.close();
            stopWatchingConnection();
            app.channel.disconnect();
            app.resetSync();
            app.clearProcessQueueInterval();
        };
        return {app, actions, endRun};
    }

    /** Signs somebody in, listens to what the server tells them and loads what is theirs. */
    async signIn(login: string): Promise<void> {
        await this.openSession(login);
        await this.listen();
        await this.loadData();
    }

    async openSession(login: string): Promise<void> {
        const {Korund, KORUNDKEYS} = this.app;
        const client = new TestClient(this.server.url);
        await client.signIn(login);
        this.accountID = client.accountID;
        await Korund.multiSet({
            [KORUNDKEYS.SESSION]: {accountID: client.accountID, email: login, authToken: client.authToken},
            [KORUNDKEYS.CREDENTIALS]: client.credentials,
        });
        await this.startApp();
    }

    private async startApp(): Promise<void> {
        await this.app.IntlStore.load('en');
        await this.app.startNetwork();
    }

    /** Resolves when the server has let the device listen, so that nothing is missed from here on. Offline it doesn't wait for that. */
    async listen(): Promise<void> {
        const {channel, channelManager, subscribeToUserEvents, isOffline} = this.app;
        channelManager.init();
        channel.init();
        subscribeToUserEvents();
        if (!isOffline()) {
            await channel.subscribe(`${CONST.PUSHER.PRIVATE_USER_CHANNEL_PREFIX}${this.accountID}`, 'anything');
        }
    }

    async loadData(): Promise<void> {
        const {api, queue, WRITE_COMMANDS} = this.app;
        api.write(WRITE_COMMANDS.OPEN_APP, OPENING_APP);
        await queue.waitForIdle();
    }

    /** Brings a report's actions and expenses onto the device, as opening it does. */
    async openReport(reportID: string): Promise<void> {
        this.app.api.write(this.app.WRITE_COMMANDS.OPEN_REPORT, {reportID});
        await this.settle();
    }

    /** As the app does it: first the session goes, then everything that is under way for it. */
    async signOut(): Promise<void> {
        this.app.channel.disconnect();
        await this.app.Korund.clear();
        this.app.resetSync();
    }

    /** Ends the program on the device, in the middle of whatever it does. */
    stop(): void {
        this.endRun();
    }

    /** Kills the app once the present turn is over, and starts it again with what has reached the disk. */
    async restart(): Promise<void> {
        await pause(5);
        this.stop();
        ({app: this.app, actions: this.actions, endRun: this.endRun} = this.launch());
        await this.resume();
    }

    /** A second window of the same browser. It takes the lead when this one stops. */
    async openWindow(): Promise<TestDevice<Actions>> {
        const window = new TestDevice(this.server, this.loadActions, this.disk);
        window.accountID = this.accountID;
        await window.resume();
        return window;
    }

    private async resume(): Promise<void> {
        await this.app.Korund.load();
        await this.startApp();
        await this.listen();
    }

    async goOffline(): Promise<void> {
        this.app.setShouldForceOffline(true);
        await waitUntil('the device knows that it is offline', async () => !!(await this.read(this.app.KORUNDKEYS.NETWORK))?.isOffline);
    }

    async goOnline(): Promise<void> {
        this.app.setShouldForceOffline(false);
        await waitUntil('the device is online', () => !this.app.isOffline());
    }

    /** Resolves when every write has been answered, and the store has the answers and all that the server has to tell. */
    async settle(): Promise<void> {
        await this.waitForQuiet(() => true);
        await this.app.fetchUpdatesSinceLast();
        await this.waitForQuiet(() => !this.app.queue.isRunning());
    }

    private async waitForQuiet(isDone: () => boolean): Promise<void> {
        let leftovers: string[] = [];
        await waitUntil('nothing waits on the device', async () => {
            leftovers = await this.findLeftovers();
            return leftovers.length === 0 && isDone();
        }).catch((error: Error) => {
            throw new Error(`${error.message} Left: ${leftovers.join(', ')}`);
        });
    }

    read<Value>(key: KorundKey<Value>): Promise<Value | undefined> {
        return this.app.readOnce(key);
    }

    /** The whole store, for `findDifferences` and `findErrors`. */
    readRecords(): Promise<Records> {
        return readRecords(this.app.Korund);
    }

    /** Empty when the device has these reports, their actions and their expenses as the server has them. */
    async findDifferencesFromServer(...reportIDs: string[]): Promise<string[]> {
        const records = await this.readRecords();
        return reportIDs.flatMap((reportID) => findDifferencesFromServer(records, this.server, this.accountID, reportID));
    }

    /** The messages of a chat by their IDs, without what is only true on this device. */
    async readMessages(reportID: string): Promise<Record<string, string>> {
        const {KORUNDKEYS, memberKey} = this.app;
        const actions: ReportActions = (await this.read(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID))) ?? {};
        return Object.fromEntries(Object.entries(actions).map(([id, action]) => [id, [action?.message].flat()[0]?.html ?? '']));
    }

    /** Writes into a chat. The message shows at once, like one of a person would. */
    comment(reportID: string, reportActionID: string, text: string): void {
        const {api, KORUNDKEYS, memberKey, mergeUpdate, WRITE_COMMANDS} = this.app;
        const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID);
        const action = {
            reportActionID,
            actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT,
            message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: text, text}],
            pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        };
        api.write(
            WRITE_COMMANDS.ADD_COMMENT,
            {reportID, reportActionID, reportComment: text},
            {
                optimisticData: [mergeUpdate(key, {[reportActionID]: action})],
                successData: [mergeUpdate(key, {[reportActionID]: {pendingAction: null}})],
                failureData: [mergeUpdate(key, {[reportActionID]: null})],
            },
        );
    }

    /** Everything in the store that still waits for something. */
    async findLeftovers(): Promise<string[]> {
        const {KORUNDKEYS} = this.app;
        const keys = [
            KORUNDKEYS.PERSISTED_REQUESTS,
            KORUNDKEYS.PERSISTED_ONGOING_REQUESTS,
            KORUNDKEYS.DEFERRED_KORUND_UPDATES,
            KORUNDKEYS.KORUND_UPDATES_FROM_SERVER,
            KORUNDKEYS.QUEUE_FLUSHED_DATA,
        ];
        const values = await Promise.all(keys.map((key) => this.read<unknown>(key as KorundKey<unknown>)));
        const {QUEUED_WRITE, HELD_BACK_KORUND_UPDATES, CHAIN_NOTE} = KORUNDKEYS.COLLECTION;
        const lists = await Promise.all([QUEUED_WRITE, HELD_BACK_KORUND_UPDATES, CHAIN_NOTE].map((key) => this.app.readCollectionOnce<unknown>(key)));
        return [...lists.flatMap(Object.keys), ...keys.filter((_key, index) => values[index] !== undefined), ...(this.app.queue.isPaused() ? ['paused'] : [])];
    }
}
