import type {Upload} from '../commands/parameters';
import {canReadReport} from '../records/access';
import type {RecordStore} from '../records/RecordStore';
import type {Database} from '../storage/Database';
import {createToken} from '../storage/Secrets';
import {cleanFileName, getContentType} from './names';

/** Who may fetch a file: the members of a report, or everybody who knows the address, as for profile pictures. */
export type FileAudience = {reportID: string; reportActionID?: string} | 'everybody';

export type StoredFile = {fileID: string; name: string; type: string; ownerID: number; reportID: string | null; content: Uint8Array};

const FOLDER = 'files';

/** Receipts, attachments and pictures that were sent to the server. */
export class FileStore {
    constructor(
        private readonly database: Database,
        private readonly store: RecordStore,
    ) {}

    /** Keeps a file and returns its path on this server. */
    save({name, content}: Upload, ownerID: number, audience: FileAudience): string {
        const fileID = createToken();
        const cleanName = cleanFileName(name);
        this.database.run(
            'INSERT INTO files (fileID, name, type, ownerID, reportID, actionID, content) VALUES (?, ?, ?, ?, ?, ?, ?)',
            fileID,
            cleanName,
            getContentType(cleanName),
            ownerID,
            audience === 'everybody' ? null : audience.reportID,
            audience === 'everybody' ? null : (audience.reportActionID ?? null),
            content,
        );
        // By this part of the address the app knows which download is whose.
        const ofMessage = audience !== 'everybody' && audience.reportActionID ? `chat-attachments/${audience.reportActionID}/` : '';
        return `${FOLDER}/${fileID}/${ofMessage}${encodeURIComponent(cleanName)}`;
    }

    removeFilesOf(reportActionID: string): void {
        this.database.run('DELETE FROM files WHERE actionID = ?', reportActionID);
    }

    /** A receipt goes along when its expense moves to another report, so that the people there can see it. */
    giveToReport(path: string, reportID: string): void {
        this.database.run('UPDATE files SET reportID = ? WHERE fileID = ? AND reportID IS NOT NULL', reportID, readFileID(path) ?? '');
    }

    /** The file at a path, or nothing when there is none or this person may not have it. */
    find(path: string, accountID: number | undefined): StoredFile | undefined {
        const file = this.database.get<StoredFile>('SELECT * FROM files WHERE fileID = ?', readFileID(path) ?? '');
        if (!file || file.reportID === null) {
            return file;
        }
        return accountID !== undefined && (file.ownerID === accountID || canReadReport(this.store, accountID, file.reportID)) ? file : undefined;
    }
}

function readFileID(path: string): string | undefined {
    const [folder, fileID] = path.replace(/^\/+/, '').split('/');
    return folder === FOLDER ? fileID : undefined;
}
