import {startTimer} from '@/common/timers';
import {Computation, Korund} from '@/korund';
import {getOptionData} from '@/libs/model/SidebarUtils';
import {getReport} from '@/libs/records/reports';
import {type InboxOrder, inboxEntries} from './inbox';

/** As many as the tallest window shows. */
const ROWS = 30;

/** After a burst of messages the rows are looked at once. */
const DELAY_MS = 1000;

/** Takes a note of what the inbox's first rows are made of whenever other chats stand there. Returns what ends it. */
export function noteFirstRows(order: InboxOrder): () => void {
    const rows = new Computation(() => order.getReportIDs().slice(0, ROWS));
    const draw = () => {
        for (const reportID of rows.get()) {
            inboxEntries.get(reportID);
            getOptionData(getReport(reportID));
        }
    };
    let cancel = () => {};
    const stopWatching = rows.watch(() => {
        cancel();
        cancel = startTimer(() => Korund.noteFirstScreen(draw), DELAY_MS);
    });
    return () => {
        cancel();
        stopWatching();
    };
}
