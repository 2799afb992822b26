import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getFundIdFromSettingsKey} from '@/libs/model/CardUtils';
import {getPolicy} from '@/libs/records/policies';
import type {LedgerraCardSettings} from '@/types';

/** The funds whose cards a workspace has, by the keys of their settings. One of which only a mark is stored is none. */
export function useLedgerraCardFeeds(policyID: string): Record<string, LedgerraCardSettings> {
    return useComputed(() => {
        const accountID = getPolicy(policyID)?.workspaceAccountID;
        const settings = Object.entries(Korund.getAll(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS));
        const isOfWorkspace = ([key, fund]: (typeof settings)[number]) =>
            fund?.preferredPolicy === policyID || (getFundIdFromSettingsKey(key) === accountID && Object.keys(fund ?? {}).length > 1);
        return Object.fromEntries(settings.filter(isOfWorkspace));
    }, [policyID]);
}
