import type {Upload} from '../commands/parameters';
import {canReadReport} from '../records/access';
import type {RecordStore} from '../records/RecordStore';
import type {Database} from '../storage/Database';
import {createToken} from '../storage/Secrets';
import {cleanFileName, getContentType} from './names';

/**
 * Who may fetch a file: the members of a report, or everybody who knows the address, as for profile pictures. A receipt is for those who see an
 * expense that shows it.
 */
export type FileAudience = {reportID: string; reportActionID?: string} | 'everybody' | 'receipt';

export type StoredFile = {fileID: string; name: string; type: string; ownerID: number; reportID: string | null; isReceipt: number; content: Uint8Array};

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
        const {reportID, reportActionID} = typeof audience === 'string' ? {} : audience;
        this.database.run(
            'INSERT INTO files (fileID, name, type, ownerID, reportID, actionID, isReceipt, content) VALUES (?, ?, ?, ?, ?, ?, ?, ?)',
            fileID,
            cleanName,
            getContentType(cleanName),
            ownerID,
            reportID ?? null,
            reportActionID ?? null,
            Number(audience === 'receipt'),
            content,
        );
        return buildPath(fileID, cleanName, reportActionID);
    }

    /** @param content what is left of the message, which may still show some of them */
    removeFilesOf(reportActionID: string, content = ''): void {
        this.database.run("DELETE FROM files WHERE actionID = ? AND instr(?, '/' || fileID || '/') = 0", reportActionID, content);
    }

    /** For a picture that has been replaced or taken back. One of the app's own lies elsewhere. */
    removePicture(path: string | undefined): void {
        this.database.run('DELETE FROM files WHERE fileID = ?', readFileID(path ?? '') ?? '');
    }

    /** The file at a path, or nothing when there is none or this person may not have it. */
    find(path: string, accountID: number | undefined): StoredFile | undefined {
        const file = this.database.get<StoredFile>('SELECT * FROM files WHERE fileID = ?', readFileID(path) ?? '');
        return file && this.maySee(file, accountID) ? file : undefined;
    }

    private maySee({fileID, isReceipt, name, ownerID, reportID}: StoredFile, accountID: number | undefined): boolean {
        if (accountID === undefined) {
            return !isReceipt && reportID === null;
        }
        if (isReceipt) {
            const places = this.store.listPlacesOfReceipt(`/${buildPath(fileID, name)}`);
            return places.some((place) => place.ownerID === accountID || canReadReport(this.store, accountID, place.reportID));
        }
        return reportID === null || ownerID === accountID || canReadReport(this.store, accountID, reportID);
    }
}

function buildPath(fileID: string, name: string, reportActionID?: string): string {
    // By this part of the address the app knows which download is whose.
    const ofMessage = reportActionID ? `chat-attachments/${reportActionID}/` : '';
    return `${FOLDER}/${fileID}/${ofMessage}${encodeURIComponent(name)}`;
}

function readFileID(path: string): string | undefined {
    const [folder, fileID] = path.replace(/^\/+/, '').split('/');
    return folder === FOLDER ? fileID : undefined;
}
