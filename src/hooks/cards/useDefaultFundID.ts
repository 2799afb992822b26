import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getFundIdFromSettingsKey, isFundInUse} from '@/libs/model/CardUtils';
import {getMember} from '@/libs/records/getMember';
import {getPolicy} from '@/libs/records/policies';

const {LAST_SELECTED_LEDGERRA_CARD_FEED, PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;

/**
 * The fund that pays for the app's own cards of a workspace: the one chosen last, one of a domain that names the workspace, or its own. One without
 * cards and without an account is passed over.
 */
export function useDefaultFundID(policyID: string): number {
    return useComputed(() => {
        const {workspaceAccountID = CONST.DEFAULT_NUMBER_ID} = getPolicy(policyID) ?? {};
        const preferring = Object.entries(Korund.getAll(PRIVATE_LEDGERRA_CARD_SETTINGS)).flatMap(([key, settings]) =>
            settings?.preferredPolicy === policyID ? getFundIdFromSettingsKey(key) : [],
        );
        const ofDomains = preferring.filter((fundID) => fundID !== workspaceAccountID);
        return [getMember(LAST_SELECTED_LEDGERRA_CARD_FEED, policyID), ...ofDomains].find(isFundInUse) ?? workspaceAccountID;
    }, [policyID]);
}
