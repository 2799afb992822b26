import {CONST} from '@/CONST';
import type {KorundKey} from '@/korund';
import type {ReportActions} from '@/types';
import {type RunningServer, TestClient} from '../../server/testing';

/** The app's own modules, loaded anew, so that several devices can run beside each other in one test. */
function loadApp(serverURL: string) {
    // The configuration reads its addresses when it is loaded.
    process.env.EXPO_PUBLIC_LEDGERRA_URL = serverURL;
    const load = () => ({
        ...(require('@/korund') as typeof import('@/korund')),
        ...(require('@/KORUNDKEYS') as typeof import('@/KORUNDKEYS')),
        ...(require('@/COMMANDS') as typeof import('@/COMMANDS')),
        ...(require('@/libs/network') as typeof import('@/libs/network')),
        ...(require('@/libs/actions/User') as typeof import('@/libs/actions/User')),
        isOffline: (require('@/libs/network/NetworkStore') as typeof import('@/libs/network/NetworkStore')).isOffline,
        setShouldForceOffline: (require('@/libs/network/NetworkActions') as typeof import('@/libs/network/NetworkActions')).setShouldForceOffline,
        api: require('@/libs/network/API') as typeof import('@/libs/network/API'),
        connection: require('@/libs/network/NetworkConnection') as typeof import('@/libs/network/NetworkConnection'),
        channel: require('@/libs/network/Pusher') as typeof import('@/libs/network/Pusher'),
        channelManager: require('@/libs/network/PusherConnectionManager') as typeof import('@/libs/network/PusherConnectionManager'),
        queue: require('@/libs/network/SequentialQueue') as typeof import('@/libs/network/SequentialQueue'),
        updateID: require('@/libs/network/lastUpdateID') as typeof import('@/libs/network/lastUpdateID'),
        ...(require('@/libs/records/readOnce') as typeof import('@/libs/records/readOnce')),
    });
    let app: ReturnType<typeof load> | undefined;
    jest.isolateModules(() => {
        app = load();
    });
    if (!app) {
        throw new Error('The modules of the app were not loaded.');
    }
    return app;
}

/** A device with the app on it, as far as it goes without a screen: store, write road and real-time channel, against the local server. */
export class TestDevice {
    readonly app: ReturnType<typeof loadApp>;

    accountID = 0;

    private readonly stopWatchingConnection: () => void;

    constructor(private readonly server: RunningServer) {
        this.app = loadApp(server.url);
        const {Korund, KORUNDKEYS, registerNetworkHandlers, connection, updateID} = this.app;
        Korund.init({keys: KORUNDKEYS, log: () => {}});
        registerNetworkHandlers({
            reconnectApp: (updateIDFrom) => this.reconnect(updateIDFrom),
            authenticatePusher: async (socket_id, channel_name, callback) => {
                const answer = await this.app.api.makeRequestWithSideEffects('AuthenticatePusher', {socket_id, channel_name});
                callback(answer.jsonCode === 200 ? null : new Error(answer.message), {auth: String(answer.auth ?? '')});
            },
        });
        this.stopWatchingConnection = connection.subscribeToNetInfo();
        connection.onReconnect(() => this.reconnect(updateID.getLastUpdateIDAppliedToClient()));
    }

    private reconnect(updateIDFrom?: number): void {
        const {api, WRITE_COMMANDS} = this.app;
        api.writeWithNoDuplicatesConflictAction(WRITE_COMMANDS.RECONNECT_APP, {updateIDFrom: updateIDFrom || undefined});
    }

    /** Signs somebody in, listens to what the server tells them and loads what is theirs. */
    async signIn(login: string): Promise<void> {
        await this.openSession(login);
        await this.listen();
        await this.loadData();
    }

    async openSession(login: string): Promise<void> {
        const {Korund, KORUNDKEYS, startNetwork} = this.app;
        const client = new TestClient(this.server.url);
        await client.signIn(login);
        this.accountID = client.accountID;
        await Korund.multiSet({
            [KORUNDKEYS.SESSION]: {accountID: client.accountID, email: login, authToken: client.authToken},
            [KORUNDKEYS.CREDENTIALS]: client.credentials,
        });
        await startNetwork();
    }

    /** Resolves when the server has let the device listen, so that nothing is missed from here on. */
    async listen(): Promise<void> {
        const {channel, channelManager, subscribeToUserEvents} = this.app;
        channelManager.init();
        channel.init();
        subscribeToUserEvents();
        await channel.subscribe(`${CONST.PUSHER.PRIVATE_USER_CHANNEL_PREFIX}${this.accountID}`, 'anything');
    }

    async loadData(): Promise<void> {
        const {api, queue, WRITE_COMMANDS} = this.app;
        api.write(WRITE_COMMANDS.OPEN_APP, {enablePriorityModeFilter: true});
        await queue.waitForIdle();
    }

    /** As the app does it: first the session goes, then everything that is under way for it. */
    async signOut(): Promise<void> {
        this.app.channel.disconnect();
        await this.app.Korund.clear();
        this.app.resetSync();
    }

    /** Ends the program on the device. */
    stop(): void {
        this.stopWatchingConnection();
        this.app.channel.disconnect();
    }

    goOffline(): void {
        this.app.setShouldForceOffline(true);
    }

    goOnline(): void {
        this.app.setShouldForceOffline(false);
    }

    read<Value>(key: KorundKey<Value>): Promise<Value | undefined> {
        return this.app.readOnce(key);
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
        const {QUEUED_WRITE, HELD_BACK_KORUND_UPDATES} = KORUNDKEYS.COLLECTION;
        const lists = await Promise.all([this.app.readCollectionOnce<unknown>(QUEUED_WRITE), this.app.readCollectionOnce<unknown>(HELD_BACK_KORUND_UPDATES)]);
        return [...lists.flatMap(Object.keys), ...keys.filter((_key, index) => values[index] !== undefined), ...(this.app.queue.isPaused() ? ['paused'] : [])];
    }
}
