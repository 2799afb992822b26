/*
 * Changes or removes the signed-in person's picture, and clears what a failed change has left.
 * Both changes go through inPersonalDetails and buildFieldUpdates, so that the local record
 * changes along with the request, and both do nothing without an accountID in the session.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {getDefaultAvatarURL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import {write} from '@/libs/network/API';
import {getSession} from '@/libs/records/SessionUtils';
import type {FileObject} from '@/types';
import {inPersonalDetails} from '../../settings/accountPlaces';
import {buildFieldUpdates} from '../../settings/buildFieldUpdates';

/** One of the pictures that the app offers. */
export type PresetAvatar = {uri: string; name: string; customLedgerraAvatarID: string};

/**
 * Both kinds of picture can have a uri and a name, so only a string customLedgerraAvatarID tells a
 * preset. A preset is sent as its id, anything else as the file itself.
 */
const isPreset = (picture: FileObject | PresetAvatar): picture is PresetAvatar =>
    'customLedgerraAvatarID' in picture && typeof picture.customLedgerraAvatarID === 'string';

export function updateAvatar(picture: FileObject | PresetAvatar): void {
    const accountID = getSession()?.accountID;
    if (!accountID) {
        return;
    }
    const {uri = '', name = ''} = picture;
    const place = inPersonalDetails(accountID);
    const lists = buildFieldUpdates(
        place,
        {avatar: uri, avatarThumbnail: uri, fallbackIcon: uri, originalFileName: name},
        {marks: ['avatar'], error: 'avatarPage.uploadFailed'},
    );
    // successData stands after the spread and so replaces the one in lists: success only clears
    // the pending mark and does not write the local uri again.
    write(
        WRITE_COMMANDS.UPDATE_USER_AVATAR,
        isPreset(picture) ? {customLedgerraAvatarID: picture.customLedgerraAvatarID} : {file: picture},
        // The answer has the address under which everybody finds it
        {...lists, successData: place({}, {pendingFields: {avatar: null}})},
    );
}

/** Back to the creature that everybody begins with. */
export function deleteAvatar(): void {
    // The empty object lets the destructuring work without a session; accountID is then undefined
    // and nothing is sent.
    const {accountID, email} = getSession() ?? {};
    if (accountID) {
        write(
            WRITE_COMMANDS.DELETE_USER_AVATAR,
            null,
            buildFieldUpdates(
                inPersonalDetails(accountID),
                {avatar: getDefaultAvatarURL({accountID, accountEmail: email}), avatarThumbnail: null, fallbackIcon: null, originalFileName: null},
                {marks: ['avatar']},
            ),
        );
    }
}

export function clearAvatarErrors(accountID: number): void {
    // Error and pending mark go together, and the picture fields are left as they are.
    Korund.update([mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {errorFields: {avatar: null}, pendingFields: {avatar: null}}})]);
}
