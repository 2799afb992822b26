import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {read} from '@/libs/network/API';

/** Brings a page of the user's expenses that are on no report into the store. */
export function fetchUnreportedExpenses(offset: number): void {
    const setLoading = (isLoading: boolean, hasError = false) => [
        mergeUpdate(KORUNDKEYS.IS_LOADING_UNREPORTED_TRANSACTIONS, isLoading),
        mergeUpdate(KORUNDKEYS.HAS_LOADING_UNREPORTED_TRANSACTIONS_ERROR, hasError),
    ];
    read(
        READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE,
        {offset},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false, true)},
    );
}
