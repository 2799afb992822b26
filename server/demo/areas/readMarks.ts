/*
 * Marks older reports as read for the demo's people and the accountant. It relies on the reports
 * being there already, which is why it stands last in DEMO_AREAS.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {DAY_MINUTES, type DemoArea} from '../stage';
import {ACCOUNTANT} from './coding';

/** People have seen what is older than some days, but for the assistant's greeting. */
export const addReadMarks: DemoArea = ({records, people, ago}) => {
    const limit = ago(3 * DAY_MINUTES);
    for (const accountID of [...Object.values(people).map((person) => person.accountID), records.accountIDOf(ACCOUNTANT)]) {
        const greetingID = records.store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID);
        for (const {reportID, lastVisibleActionCreated = ''} of records.store.listReportsFor(accountID)) {
            // Times are compared as text. A report without a last action counts as old and is
            // marked too.
            if (reportID !== greetingID && lastVisibleActionCreated < limit) {
                records.mergeOwn(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {lastReadTime: limit}, accountID);
            }
        }
    }
};
