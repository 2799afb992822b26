import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, memberKey, mergeCollectionUpdate} from '@/korund';
import {readCollectionOnce} from '@/libs/records/readOnce';
import {getSession} from '@/libs/records/SessionUtils';
import type {Report} from '@/types';

export type DraftComments = Readonly<Record<string, string | null | undefined>>;

const PUBLIC: ReadonlySet<string | undefined> = new Set([CONST.REPORT.VISIBILITY.PUBLIC, CONST.REPORT.VISIBILITY.PUBLIC_ANNOUNCE]);

const {REPORT, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;

const getReports = () => Korund.getAll(REPORT);

/** The chats that somebody is in the middle of: public rooms, and those with a comment that was not sent yet. */
export function findReportsToKeep(shouldKeepPublicRooms: boolean, draftComments: DraftComments = {}): Record<string, Report> {
    const reports = getReports();
    const roomKeys = shouldKeepPublicRooms ? Object.keys(reports).filter((key) => PUBLIC.has(reports[key]?.visibility)) : [];
    const draftKeys = Object.entries(draftComments).flatMap(([key, draft]) =>
        draft == null ? [] : [memberKey(REPORT, key.slice(REPORT_DRAFT_COMMENT.length))],
    );
    return Object.fromEntries(
        [...roomKeys, ...draftKeys].flatMap((key) => {
            const report = reports[key];
            return report?.reportID ? [[key, report]] : [];
        }),
    );
}

/** Offline that may take days. A sign-out ends it too. */
function waitUntilAppHasOpened(): Promise<void> {
    return new Promise((resolve) => {
        const connection = Korund.connectWithoutView({
            key: KORUNDKEYS.IS_LOADING_APP,
            callback: (isLoading) => {
                if (!isLoading) {
                    Korund.disconnect(connection);
                    resolve();
                }
            },
        });
    });
}

/** Puts back those that the server's answer took away. What it told anew stays as it told it. */
export async function restoreReports(kept: Record<string, Report>): Promise<void> {
    if (Object.keys(kept).length === 0) {
        return;
    }
    const ownerID = getSession()?.accountID;
    await waitUntilAppHasOpened();
    const reports = await readCollectionOnce(REPORT);
    const missing = Object.fromEntries(Object.entries(kept).filter(([key]) => !reports[key]));
    // What a sign-out took away must not come back for the next person.
    if (Object.keys(missing).length > 0 && getSession()?.accountID === ownerID) {
        await isSaved(Korund.update([mergeCollectionUpdate(REPORT, missing)]));
    }
}
