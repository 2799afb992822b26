import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {readOnce} from '@/libs/records/readOnce';
import {getSession} from '@/libs/records/SessionUtils';

/** Whether the signed-in person wants to hear nothing of a report. True for reports that they don't take part in. */
export async function isChannelMuted(reportID: string): Promise<boolean> {
    const report = await readOnce(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID));
    const accountID = getSession()?.accountID;
    const preference = accountID === undefined ? undefined : report?.participants?.[accountID]?.notificationPreference;
    const {MUTE, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;
    return !preference || preference === MUTE || preference === HIDDEN;
}
