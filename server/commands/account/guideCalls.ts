import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {listTimeSlots} from '../../outside/guideCalls';
import {command} from '../command';
import {id, number} from '../parameters';

export const guideCallCommands = [
    command({
        name: READ_COMMANDS.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE,
        parameters: {reportID: id},
        run: (call, {reportID}) => {
            const {accountID, records} = call;
            records.report(reportID);
            const guides = [{accountID: CONST.ACCOUNT_ID.GUIDES, email: CONST.EMAIL.GUIDES, timeSlots: listTimeSlots(call, {accountID, reportID})}];
            return {korundData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID), {calendlySchedule: {guides}})]};
        },
    }),

    /** A real server would remind the specialist. */
    command({
        name: WRITE_COMMANDS.SEND_SCHEDULE_CALL_NUDGE,
        parameters: {accountID: number, reportID: id},
        run: ({records}, {reportID}) => void records.report(reportID),
    }),
];
