import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {command} from '../command';
import {id, number} from '../parameters';

const DAY_MS = 24 * 60 * 60 * 1000;
const DAYS = 14;
const HOURS = [9, 10.5, 13, 15.5];

/** Free on working days, from tomorrow on. */
function listTimeSlots(now: number) {
    const today = now - (now % DAY_MS);
    const days = Array.from({length: DAYS}, (_, index) => today + (index + 1) * DAY_MS).filter((day) => new Date(day).getUTCDay() % 6 !== 0);
    return days.flatMap((day) =>
        HOURS.map((hour) => {
            const startTime = getDBTime(day + hour * 60 * 60 * 1000);
            return {startTime, scheduleURL: `${CONST.CALENDLY_URL}ledgerra-guides/setup/${encodeURIComponent(startTime)}`};
        }),
    );
}

export const guideCallCommands = [
    command({
        name: READ_COMMANDS.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE,
        parameters: {reportID: id},
        run: ({clock, records}, {reportID}) => {
            records.report(reportID);
            const guides = [{accountID: CONST.ACCOUNT_ID.GUIDES, email: CONST.EMAIL.GUIDES, timeSlots: listTimeSlots(clock.now())}];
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
