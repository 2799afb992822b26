import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {runAfterPaint} from '@/common/runAfterPaint';
import {getCollectionsWithRule, getKeysOfWindow, getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log, type LogParameters} from '@/libs/base/Log';
import {OUTLINES} from '@/libs/records/reportActionsOutline';
import {createSealer} from '@/platform/keyStore';
import {createRecordStorage} from '@/platform/recordStorage';
import {SECRETS} from '@/SECRETS';

const MAX_CACHED_KEYS = 50_000;

const HIDDEN_MODAL = {isVisible: false, willAlertModalBecomeVisible: false};

const reportedProblems = new Set<string>();

/** A full disk fails at every write. The first failure of a kind is told at once, the others with the next packet. */
function reportProblem(message: string, parameters: LogParameters): void {
    if (reportedProblems.has(message)) {
        Log.hmmm(message, parameters);
        return;
    }
    reportedProblems.add(message);
    Log.alert(message, parameters);
}

/** Resolves when the inbox has been painted. */
function waitForInbox(): Promise<void> {
    return new Promise((resolve) => {
        Korund.connectWithoutView({key: KORUNDKEYS.IS_SIDEBAR_LOADED, callback: (isLoaded) => void (isLoaded && runAfterPaint(resolve))});
    });
}

/** Opens the records on this device. Everything that reads them may have subscribed before. */
export function startStore(): void {
    Korund.init({
        keys: KORUNDKEYS,
        storage: createRecordStorage(CONST.DEFAULT_DB_NAME, CONST.DEFAULT_TABLE_NAME),
        enableDevTools: CONFIG.USE_REDUX_DEVTOOLS,
        maxCachedKeysCount: MAX_CACHED_KEYS,
        evictableKeys: getCollectionsWithRule('evictable'),
        lateKeys: getCollectionsWithRule('late'),
        outlines: OUTLINES,
        firstScreen: {key: KORUNDKEYS.FIRST_SCREEN, isShown: waitForInbox()},
        memoryOnlyKeys: [...getKeysWithRule('inMemoryOnly'), ...getCollectionsWithRule('inMemoryOnly')],
        windowRecords: {keys: getKeysOfWindow(), clearingKey: KORUNDKEYS.LAST_CLEARING},
        initialKeyStates: {
            [KORUNDKEYS.SESSION]: {loading: false},
            [KORUNDKEYS.ACCOUNT]: CONST.DEFAULT_ACCOUNT_DATA,
            [KORUNDKEYS.NETWORK]: CONST.DEFAULT_NETWORK_DATA,
            [KORUNDKEYS.IS_SIDEBAR_LOADED]: false,
            [KORUNDKEYS.SHOULD_SHOW_COMPOSE_INPUT]: true,
            [KORUNDKEYS.MODAL]: HIDDEN_MODAL,
            [KORUNDKEYS.TENDARA_PERMISSION_DENIED]: null,
            [KORUNDKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN]: false,
        },
        skippableCollectionMemberIDs: CONST.SKIPPABLE_COLLECTION_MEMBER_IDS,
        sealedFields: SECRETS.SEALED_FIELDS,
        sealer: createSealer(),
        log: reportProblem,
    });

    // What the last run left behind when it was ended in the middle.
    Korund.merge(KORUNDKEYS.SESSION, {loading: false});
    Korund.set(KORUNDKEYS.IS_SIDEBAR_LOADED, false);
    Korund.set(KORUNDKEYS.MODAL, HIDDEN_MODAL);
    Korund.set(KORUNDKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN, false);
}
