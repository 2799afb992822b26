import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {read} from '@/libs/network/API';

export function openPublicProfilePage(accountID: number): void {
    const setLoading = (isLoading: boolean) => [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_METADATA, {[accountID]: {isLoading}})];
    read(
        READ_COMMANDS.OPEN_PUBLIC_PROFILE_PAGE,
        {accountID},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}
