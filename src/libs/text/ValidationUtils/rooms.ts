import {CONST} from '@/CONST';
import type {Report} from '@/types';

const ROOM_NAME = /^#[\p{Ll}\p{Lo}\d-]+$/u;

/** "#" and then small letters, digits and hyphens. */
export const isValidRoomNameWithoutLimits = (name: string): boolean => ROOM_NAME.test(name);

export const isValidRoomName = (name: string): boolean => isValidRoomNameWithoutLimits(name) && name.length <= CONST.TITLE_CHARACTER_LIMIT;

/** The names of the rooms that every workspace has. */
export const isReservedRoomName = (name: string): boolean => Object.values<string>(CONST.REPORT.WORKSPACE_CHAT_ROOMS).includes(name);

export function isExistingRoomName(name: string, reports: readonly Report[], policyID: string | undefined): boolean {
    return reports.some((report) => !!report.reportID && report.policyID === policyID && report.reportName === name);
}
