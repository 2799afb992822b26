import {KORUNDKEYS} from '@/KORUNDKEYS';
import {COLLECTIONS_OF_REPORT} from '../RecordStore';
import type {Audience} from './audience';

export const CHAT_AUDIENCES: readonly Audience[] = [
    ...COLLECTIONS_OF_REPORT.map((collection): Audience => ({collection, listPeople: (store, reportID) => store.listReportListeners(reportID)})),
    {
        collection: KORUNDKEYS.COLLECTION.REPORT_ACTIONS_REACTIONS,
        listPeople: (store, actionID) => {
            const reportID = store.actions.get(actionID)?.reportID;
            return reportID ? store.listReportListeners(reportID) : [];
        },
    },
];
