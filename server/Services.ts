import type {Accounts} from './accounts/Accounts';
import type {Codes} from './accounts/Codes';
import type {Mailbox} from './accounts/Mailbox';
import type {Sessions} from './accounts/Sessions';
import type {Clock} from './Clock';
import type {ChannelServer} from './channel/ChannelServer';
import type {FileStore} from './files/FileStore';
import type {Troubles} from './outside/Troubles';
import type {RecordStore} from './records/RecordStore';
import type {Records} from './records/Records';
import type {Database} from './storage/Database';
import type {Secrets} from './storage/Secrets';
import type {UpdateLog} from './updates/UpdateLog';

export type LaterWork = (recordsOf: (accountID: number) => Records, now: string) => void;

/** The parts of the running server. */
export type Services = {
    database: Database;
    secrets: Secrets;
    clock: Clock;
    accounts: Accounts;
    codes: Codes;
    sessions: Sessions;
    mailbox: Mailbox;
    store: RecordStore;
    updateLog: UpdateLog;
    channel: ChannelServer;
    files: FileStore;
    /** What tests want to go wrong in the systems outside. */
    troubles: Troubles;
    /** Changes records some time after the command, as when a receipt has been read. */
    later: (milliseconds: number, work: LaterWork) => void;
    log: (line: string) => void;
};
