import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {read} from '@/libs/network/API';
import {isOffline} from '@/libs/network/NetworkStore';
import {cancelPendingRequests} from '@/libs/network/sending/HttpUtils';

/** Asks for chats and people that the device may not have. With a workspace, for its rooms only. What is found comes into the store. */
export function searchForReports(shouldSkip: boolean, searchInput: string, policyID?: string): void {
    if (shouldSkip) {
        Korund.set(KORUNDKEYS.IS_SEARCHING_FOR_REPORTS, false);
        return;
    }
    const setSearching = (isSearching: boolean) => [mergeUpdate(KORUNDKEYS.IS_SEARCHING_FOR_REPORTS, isSearching)];
    const korundData = {optimisticData: setSearching(true), successData: setSearching(false), failureData: setSearching(false)};
    const query = searchInput.toLowerCase();
    if (policyID) {
        read(READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION, {query, policyID}, korundData);
        return;
    }
    cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
    read(READ_COMMANDS.SEARCH_FOR_REPORTS, {searchInput: query, canCancel: true}, korundData);
}

/** What pickers call with their text, once the typing has paused. */
export function searchInServer(searchInput: string, policyID?: string): void {
    const text = searchInput.trim();
    searchForReports(!text || isOffline(), text, policyID);
}
