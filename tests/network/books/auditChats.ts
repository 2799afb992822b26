import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {canReadReport} from '../../../server/records/access';
import {COLLECTIONS_OF_REPORT} from '../../../server/records/RecordStore';
import {showActionsTo} from '../../../server/records/views';
import {fieldsOf, findDifferences, type Records} from '../compareRecords';
import {OWN_FILLING} from '../compareWithServer';
import {wasRefused} from './audit';
import type {Device, World} from './scene';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {ACTIONS} = CONST.REPORT;

/** What only names the past of a chat, or tells in one place only how an entry and its menu look. */
const UNIMPORTANT = /\.(adminAccountID|childReportNotificationPreference|lastModified|oldPolicyName): /;

/** How far somebody has read counts only as far as it makes a chat unread. */
function withReadMark(report: unknown, metadata?: unknown): Records {
    const {lastReadTime, participants, ...rest} = fieldsOf(report);
    const {lastVisibleActionCreated, lastMessageText} = rest;
    // A refused invitation stays in the list of members until its error is closed, also when somebody else has let them in.
    const entries = [fieldsOf(metadata).pendingChatMembers].flat().map(fieldsOf);
    const refusedIDs = entries.flatMap(({accountID, errors}) => (errors ? String(accountID) : []));
    const members = Object.entries(fieldsOf(participants)).filter(([accountID]) => !refusedIDs.includes(accountID));
    return {
        ...rest,
        participants: Object.fromEntries(members),
        isUnread: !!lastMessageText && String(lastReadTime ?? '') < String(lastVisibleActionCreated ?? ''),
    };
}

/** The device has the chats that the server has for this person, with their messages and marks. */
export async function auditChats(world: World, device: Device): Promise<string[]> {
    const records = await device.readRecords();
    const {store} = world.server.services;
    const reportIDs = new Set(store.listReportsOf(device.accountID));
    const leftOver = Object.entries(records).flatMap(([key, report]) => {
        const {participants, preexistingReportID, reportID} = fieldsOf(report);
        // One that turned out to be there already goes when the screen has come to rest. Whoever has only looked into a thread is not told of it.
        const isTheirs = key.startsWith(REPORT) && !!reportID && !preexistingReportID && !!fieldsOf(participants)[device.accountID] && !wasRefused(report);
        return isTheirs && !canReadReport(store, device.accountID, String(reportID)) ? [`${key} should have gone: ${JSON.stringify(report)}`] : [];
    });
    const differences = [...reportIDs].flatMap((reportID) => {
        const ofReport = COLLECTIONS_OF_REPORT.flatMap((collection) => {
            const key = memberKey<unknown>(collection, reportID);
            const [own, told, metadata] = [records[key], store.getFor(device.accountID, key), records[memberKey(REPORT_METADATA, reportID)]];
            return collection === REPORT ? findDifferences(withReadMark(own, metadata), withReadMark(told, metadata), key) : findDifferences(own, told, key);
        });
        const hasBeenOpened = !!fieldsOf(records[memberKey(REPORT_METADATA, reportID)]).hasOnceLoadedReportActions;
        const ofActions = Object.entries(fieldsOf(records[memberKey(REPORT_ACTIONS, reportID)])).flatMap(([actionID, action]) => {
            const {actionName} = fieldsOf(action);
            // Of an older one that the device has never loaded it hears the changes only.
            if (!actionName || actionName === ACTIONS.TYPE.CREATED) {
                return [];
            }
            const saved = store.actions.get(actionID);
            const shown = saved?.reportID === reportID ? showActionsTo(store, device.accountID, [saved.action])[0] : undefined;
            const reactionsKey = memberKey(REPORT_ACTIONS_REACTIONS, actionID);
            return [
                ...findDifferences(action, shown, `${REPORT_ACTIONS}${reportID}.${actionID}`),
                // They come when the chat is opened. Until then the device knows those only of which it has heard.
                ...(records[reactionsKey] && hasBeenOpened ? findDifferences(records[reactionsKey], store.get(reactionsKey), reactionsKey) : []),
            ];
        });
        return [...ofReport, ...ofActions];
    });
    return [...leftOver, ...differences.filter((line) => !OWN_FILLING.test(line) && !UNIMPORTANT.test(line))].map(
        (line) => `device of ${device.accountID}: ${line}`,
    );
}
