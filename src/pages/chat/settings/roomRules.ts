/*
 * Holds the rules for rooms: what makes a name unacceptable, and which visibilities and write
 * capabilities can be chosen. The checks return a translated text, or undefined when there is
 * nothing to object to, and a name is reported for its first fault only.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getReportsOfPolicy} from '@/libs/records/reports';
import {isExistingRoomName, isReservedRoomName, isValidRoomNameWithoutLimits} from '@/libs/text/ValidationUtils';

const {VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;

/**
 * The limit itself is still allowed: with a limit of 100, a length of 100 gives undefined and 101
 * gives the error.
 */
export function getLengthError(length: number, limit: number, translate: Translate): string | undefined {
    return length > limit ? translate('common.error.characterLimitExceedCounter', length, limit) : undefined;
}

/** The first thing that is wrong with the name for a room of a workspace. */
export function getRoomNameError(roomName: string, policyID: string | undefined, translate: Translate): string | undefined {
    // The prefix alone counts as no name, so it asks for a name instead of calling it invalid.
    if (!roomName || roomName === CONST.POLICY.ROOM_PREFIX) {
        return translate('newRoomPage.pleaseEnterRoomName');
    }
    if (!isValidRoomNameWithoutLimits(roomName)) {
        return translate('newRoomPage.roomNameInvalidError');
    }
    if (isReservedRoomName(roomName)) {
        return translate('newRoomPage.roomNameReservedError', {reservedName: roomName});
    }
    // Only the reports of this workspace are searched for the same name.
    if (isExistingRoomName(roomName, getReportsOfPolicy(policyID), policyID)) {
        return translate('newRoomPage.roomAlreadyExistsError');
    }
    // The prefix counts towards the length.
    return getLengthError(roomName.length, CONST.TITLE_CHARACTER_LIMIT, translate);
}

/** A public announce room is made by the server only. */
export function getVisibilityChoices(translate: Translate) {
    return [VISIBILITY.RESTRICTED, VISIBILITY.PRIVATE, VISIBILITY.PUBLIC].map((value) => ({
        value,
        label: translate(`newRoomPage.visibilityOptions.${value}`),
        description: translate(`newRoomPage.${value}Description`),
    }));
}

export function getWriteCapabilityChoices(translate: Translate) {
    return [WRITE_CAPABILITIES.ALL, WRITE_CAPABILITIES.ADMINS].map((value) => ({value, label: translate(`reportSettingsPage.writeCapabilities.${value}`)}));
}
