import {CONST} from '@/CONST';
import type {ReportAttributes} from '@/types';

type AttributesByReport = Readonly<Record<string, ReportAttributes>> | undefined;
type BrickRoad = ReportAttributes['brickRoadStatus'];

export function getBrickRoadForPolicy(reportID: string, reportAttributes: AttributesByReport): BrickRoad {
    return reportAttributes?.[reportID]?.brickRoadStatus;
}

/** The chat that the dot of the inbox stands for: the first with an error, otherwise the last in which something waits for the user. */
export function getChatTabBrickRoadReportID(reportIDs: readonly string[], reportAttributes: AttributesByReport): string | undefined {
    const hasStatus = (status: BrickRoad) => (reportID: string) => getBrickRoadForPolicy(reportID, reportAttributes) === status;
    const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    return reportIDs.find(hasStatus(ERROR)) ?? reportIDs.findLast(hasStatus(INFO));
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getChatTabBrickRoad(reportIDs: readonly string[], reportAttributes: AttributesByReport): BrickRoad {
    const reportID = getChatTabBrickRoadReportID(reportIDs, reportAttributes);
    return reportID === undefined ? undefined : getBrickRoadForPolicy(reportID, reportAttributes);
}
