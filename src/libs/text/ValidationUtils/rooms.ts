import {CONST} from '@/CONST';

const ROOM_NAME = /^#[\p{Ll}\p{Lo}\d-]+$/u;

/** "#" and then small letters, digits and hyphens. */
export const isValidRoomNameWithoutLimits = (name: string): boolean => ROOM_NAME.test(name);

export const isValidRoomName = (name: string): boolean => isValidRoomNameWithoutLimits(name) && name.length <= CONST.TITLE_CHARACTER_LIMIT;
