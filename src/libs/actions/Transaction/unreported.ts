import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {read} from '@/libs/network/API';

/** Brings a page of the user's expenses that are on no report into the store. */
export function fetchUnreportedExpenses(offset: number): void {
    const setLoading = (isLoading: boolean) => [mergeUpdate(KORUNDKEYS.IS_LOADING_UNREPORTED_TRANSACTIONS, isLoading)];
    read(
        READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE,
        {offset},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}
