/*
 * Gives tests of rooms and reports their actions and their starting points. `loadRoomActions`
 * merges the action modules into one object, whose type `RoomDevice` carries to the helpers below.
 * Two helpers find a report that the device already has and open it there, while `makeRoom`
 * creates a new one on the device.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {PolicyReportField, Report} from '@/types';
import type {TestDevice} from './TestDevice';
import type {TestWorld} from './testWorld';
import {watchNavigation} from './watchNavigation';

export const loadRoomActions = () => ({
    ...(require('@/libs/actions/ExpenseReport/reportFields') as typeof import('@/libs/actions/ExpenseReport/reportFields')),
    ...(require('@/libs/actions/Report') as typeof import('@/libs/actions/Report')),
    ...(require('@/libs/actions/ReportLayout') as typeof import('@/libs/actions/ReportLayout')),
    buildOptimisticChatReport: (require('@/libs/model/ReportUtils') as typeof import('@/libs/model/ReportUtils')).buildOptimisticChatReport,
});

export type RoomActions = ReturnType<typeof loadRoomActions>;
export type RoomDevice = TestDevice<RoomActions>;

/**
 * The test of report fields relies on this list: "Tea" and "Clinic" are accepted, and a value
 * outside it is refused.
 */
export const CUSTOMER_FIELD: PolicyReportField = {
    fieldID: 'customer',
    name: 'Customer',
    type: CONST.REPORT_FIELD_TYPES.LIST,
    values: ['Tea', 'Clinic'],
    deletable: true,
};

/** Puts a chat of the demo on a device's screen. */
export async function openChatNamed(world: TestWorld<RoomActions>, device: RoomDevice, name: string): Promise<Report> {
    const report = world.findReport(device, ({reportName}) => reportName === name);
    watchNavigation(`/r/${report.reportID}`, device.app.Navigation);
    await device.openReport(report.reportID);
    return report;
}

/** An open expense report whose workspace has the field "Client". Only the server knows of the field. */
export async function openReportWithField(world: TestWorld<RoomActions>, device: RoomDevice): Promise<Report> {
    const report = world.findReport(device, ({type, statusNum}) => type === CONST.REPORT.TYPE.EXPENSE && statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED);
    const {store} = world.server.services;
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, report.policyID ?? '');
    const policy = store.get(key);
    // The field lies under its own `fieldID`, beside those the workspace already has. A workspace
    // that is not found stays absent instead of becoming an object with nothing but fields. This
    // comes before the report is opened, so that opening it can bring the field to the device.
    store.set(key, policy && {...policy, fieldList: {...policy.fieldList, customer: CUSTOMER_FIELD}});
    await device.openReport(report.reportID);
    return report;
}

/**
 * Builds the room on the device and returns its ID without waiting for the server, so a caller can
 * go on changing the room while offline. The maker is its only participant, and it starts out
 * private, which later calls that state the old visibility have to match.
 */
export function makeRoom({accountID, actions}: RoomDevice, policyID: string | undefined, reportName: string): string {
    const room = actions.buildOptimisticChatReport({
        participantList: [accountID],
        reportName,
        chatType: CONST.REPORT.CHAT_TYPE.POLICY_ROOM,
        policyID,
        visibility: CONST.REPORT.VISIBILITY.PRIVATE,
        notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.DAILY,
    });
    actions.addPolicyReport(room);
    return room.reportID;
}
