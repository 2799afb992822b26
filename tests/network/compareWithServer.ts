import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';
import {describeReport, PAGE_SIZE} from '../../server/records/views';
import type {RunningServer} from '../../server/testing';
import {fieldsOf, findDifferences, type Records} from './compareRecords';

const {COLLECTION} = KORUNDKEYS;

const ALL_ACTIONS = 100_000;

/** What the app writes into a record that it makes and the server leaves out, because it says nothing new: defaults, and the author's name and picture. */
export const OWN_FILLING = /(: (false|0|"_FAKE_OWNER_")|^reportActions_\d+\.\d+\.(person|avatar|reportID): .*), not undefined$/;

/** Where a device differs from the server about one report: the report itself, its actions and its expenses. */
export function findDifferencesFromServer(records: Records, server: RunningServer, accountID: number, reportID: string): string[] {
    const {store} = server.services;
    const onDevice = fieldsOf(records[memberKey(COLLECTION.REPORT_ACTIONS, reportID)]);
    const newestIDs = new Set(store.actions.readPage(reportID, PAGE_SIZE).actions.map(({reportActionID}) => reportActionID));
    const page = store.actions.readPage(reportID, ALL_ACTIONS);
    // Older pages need not have been loaded.
    const actions = page.actions.filter(({reportActionID}) => newestIDs.has(reportActionID) || reportActionID in onDevice);
    const told = groupByRecord(describeReport(store, accountID, reportID, {...page, actions}));
    const isExpense = (key: string) => key.startsWith(COLLECTION.TRANSACTION);
    const keys = new Set([
        memberKey(COLLECTION.REPORT, reportID),
        memberKey(COLLECTION.REPORT_ACTIONS, reportID),
        ...[...told.keys()].filter(isExpense),
        // An expense that names no report is what is left of one.
        ...Object.keys(records).filter((key) => isExpense(key) && (fieldsOf(records[key]).reportID ?? reportID) === reportID),
    ]);
    return [...keys].flatMap((key) => findDifferences(records[key], applyToRecord(undefined, told.get(key)), key)).filter((line) => !OWN_FILLING.test(line));
}
