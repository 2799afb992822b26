/*
 * Asks the server for a public profile, and sends a time zone that the store shows at once.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {formatToSupportedTimezone} from '@/libs/text/DateUtils';
import type {Timezone} from '@/types';

export function openPublicProfilePage(accountID: number): void {
    // Success and failure both end the loading, so a failed read doesn't leave the profile
    // waiting.
    const setLoading = (isLoading: boolean) => [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_METADATA, {[accountID]: {isLoading}})];
    read(
        READ_COMMANDS.OPEN_PUBLIC_PROFILE_PAGE,
        {accountID},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}

export function updateAutomaticTimezone(timezone: Timezone, accountID: number | undefined): void {
    // An ID of 0 counts as none too, so nothing is merged under a key that belongs to nobody.
    if (!accountID) {
        return;
    }
    const supported = formatToSupportedTimezone(timezone);
    write(
        WRITE_COMMANDS.UPDATE_AUTOMATIC_TIMEZONE,
        {timezone: JSON.stringify(supported)},
        {optimisticData: [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {timezone: supported}})]},
    );
}
