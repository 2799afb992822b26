import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getFundIdFromSettingsKey} from '@/libs/model/CardUtils';
import {getMember} from '@/libs/records/getMember';
import {getPolicy} from '@/libs/records/policies';

const {LAST_SELECTED_LEDGERRA_CARD_FEED, PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;

/** The fund that pays for the app's own cards of a workspace: the one chosen last, one that names the workspace, or its own. */
export function useDefaultFundID(policyID: string): number {
    return useComputed(() => {
        const lastFundID = getMember(LAST_SELECTED_LEDGERRA_CARD_FEED, policyID);
        if (lastFundID && getMember(PRIVATE_LEDGERRA_CARD_SETTINGS, lastFundID)?.paymentBankAccountID) {
            return lastFundID;
        }
        const {workspaceAccountID = CONST.DEFAULT_NUMBER_ID} = getPolicy(policyID) ?? {};
        const preferring = Object.entries(Korund.getAll(PRIVATE_LEDGERRA_CARD_SETTINGS)).find(
            ([key, settings]) => settings?.preferredPolicy === policyID && getFundIdFromSettingsKey(key) !== workspaceAccountID,
        );
        return getFundIdFromSettingsKey(preferring?.[0]) || workspaceAccountID;
    }, [policyID]);
}
