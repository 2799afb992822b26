/*
 * Fills one room of the demo workspace with three tasks in different states and marks all of it as
 * read. The room is stored first, since each task is added to it, and the read times come last,
 * when the room and its tasks exist. Every time comes from the `ago` function that the caller
 * hands in, so the order of events rests on the day counts alone.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {buildComment} from '../records/builders';
import {setNotificationPreference, updateLastMessage, updateThreadParents} from '../records/chats/chats';
import {addTask, markTaskDone} from '../records/chats/tasks';
import type {Records} from '../records/Records';
import {buildRoom} from '../records/workspaces/workspace';

/**
 * Fixed IDs, exported so that other code can point at these records without searching. Each must
 * stay different from the others.
 */
export const ERRANDS_ROOM_ID = '7000000000000010';
export const DEMO_TASK_IDS = {done: '7000000000000011', open: '7000000000000012', unassigned: '7000000000000013'};

const DAY_MINUTES = 24 * 60;

type Studio = {policy: Policy; ago: (minutes: number) => string; maya: number; tomas: number; priya: number};

/** A room with a task that is done, one that waits for Priya, and one for nobody yet. */
export function addErrandsRoom(records: Records, {policy, ago, maya, tomas, priya}: Studio): void {
    // `ago` counts in minutes, so 14 days become `ago(20160)`.
    const daysAgo = (days: number) => ago(days * DAY_MINUTES);
    const room = buildRoom(policy, '#errands', [maya, tomas, priya], daysAgo(14), {
        reportID: ERRANDS_ROOM_ID,
        description: 'Small things that somebody has to do.',
    });
    records.createReport(room);

    const done = addTask(records, daysAgo(8), room, {
        reportID: DEMO_TASK_IDS.done,
        reportName: 'Renew the font licences',
        ownerAccountID: maya,
        managerID: tomas,
    });
    markTaskDone(records, daysAgo(7), done, tomas);
    const open = addTask(records, daysAgo(6), room, {
        reportID: DEMO_TASK_IDS.open,
        reportName: 'Order paper samples for the menus',
        description: 'Uncoated, in <strong>120 g</strong> and <strong>170 g</strong>. The printer needs our choice by the end of the month.',
        ownerAccountID: maya,
        managerID: priya,
    });
    // The comment goes in before the two updates below, which get only the report's ID and must
    // find it in the records.
    records.addAction(open.reportID, buildComment(daysAgo(5), priya, 'Two mills have answered. I am waiting for the third.'));
    updateLastMessage(records, open.reportID);
    updateThreadParents(records, open.reportID);
    addTask(records, daysAgo(4), room, {reportID: DEMO_TASK_IDS.unassigned, reportName: 'Find somebody to mend the skylight', ownerAccountID: tomas});

    for (const reportID of [room.reportID, ...Object.values(DEMO_TASK_IDS)]) {
        for (const accountID of [maya, tomas, priya]) {
            // Everybody in the room has had a look.
            if (!records.store.isReportMember(reportID, accountID)) {
                // Members keep the preference they have.
                setNotificationPreference(records, reportID, accountID, CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN);
            }
            // Three days ago is later than the newest entry here, the task of four days ago, so
            // nothing is left unread.
            records.mergeOwn(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {lastReadTime: daysAgo(3)}, accountID);
        }
    }
}
