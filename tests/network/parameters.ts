import type {CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';

/** For tests of the write road itself, which need some write and don't mind which. */
export function renaming(reportID = '1', policyRoomName = '#new'): CommandParameters[typeof WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME] {
    return {reportID, policyRoomName, renamedRoomReportActionID: '1'};
}

export const OPENING_APP: CommandParameters[typeof WRITE_COMMANDS.OPEN_APP] = {enablePriorityModeFilter: true, policyIDList: []};
