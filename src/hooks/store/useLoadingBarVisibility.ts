import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';
import {useNetwork} from './useNetwork';

/** While one of these is on its way, what the user sees may soon change. */
const RELEVANT_COMMANDS: ReadonlySet<string> = new Set([
    WRITE_COMMANDS.OPEN_APP,
    WRITE_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.OPEN_REPORT,
    WRITE_COMMANDS.READ_NEWEST_ACTION,
]);

type WaitingRequest = {command: string; initiatedOffline?: boolean};

const READ_QUEUE = {
    selector: (requests: readonly WaitingRequest[] | undefined) =>
        !!requests?.some(({command, initiatedOffline}) => RELEVANT_COMMANDS.has(command) && !initiatedOffline),
};
const READ_ONGOING = {selector: (request: WaitingRequest | undefined) => !!request && RELEVANT_COMMANDS.has(request.command)};

/** Whether the thin bar under the top bar moves: the app or a chat is being loaded. */
export function useLoadingBarVisibility(): boolean {
    const {isOffline} = useNetwork();
    const [isWaiting = false] = useKorundWithSnapshot(KORUNDKEYS.PERSISTED_REQUESTS, READ_QUEUE);
    const [isOngoing = false] = useKorundWithSnapshot(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS, READ_ONGOING);
    return !isOffline && (isWaiting || isOngoing);
}
