import {CONST} from '@/CONST';

/** A room's name as it is stored: "#travel-costs" for "travel costs". */
export function modifyRoomName(text: string): string {
    return CONST.POLICY.ROOM_PREFIX + text.replaceAll(' ', '-').replaceAll('—', '--');
}
