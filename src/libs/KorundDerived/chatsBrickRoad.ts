/*
 * Keeps a set of report IDs per status in step with the inbox's changes, and takes the tab's dot
 * from the first set that isn't empty, errors before infos.
 */
import {CONST} from '@/CONST';
import {TrackedValue} from '@/korund';
import type {ReportAttributes} from '@/types';
import {inboxEntries} from './inbox';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

const gravestStatus = new TrackedValue<ReportAttributes['brickRoadStatus']>(undefined);

/** The dot on the inbox's tab: the gravest status among the reports that have a row. */
export function getChatsBrickRoad(): ReportAttributes['brickRoadStatus'] {
    return gravestStatus.get();
}

export function startChatsBrickRoad(): void {
    const reportIDs = {[ERROR]: new Set<string>(), [INFO]: new Set<string>()};
    inboxEntries.subscribe((changes) => {
        for (const [reportID, state] of changes) {
            // The former status isn't known here, so the report leaves both sets before it joins
            // one. A removed row joins none.
            reportIDs[ERROR].delete(reportID);
            reportIDs[INFO].delete(reportID);
            if (state?.brickRoadStatus) {
                reportIDs[state.brickRoadStatus].add(reportID);
            }
        }
        gravestStatus.set([ERROR, INFO].find((status) => reportIDs[status].size > 0));
    });
}
