import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {clearIssueNewCardFlow, clearIssueNewCardFormData, setIssueNewCardStepAndData} from '@/libs/actions/Card/issuing';
import {getWorkspaceAccountID} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Begins to issue a card, and comes back here. Nothing of an earlier run is left. Where the bank account has gone, another one is chosen first. */
export function useIssueCard(policyID: string, fundID: number): () => void {
    const isUnlocked = useUnlockedAccess();
    const hasOwnerAccess = useOwnerAccess();
    return () => {
        clearIssueNewCardFormData();
        if (!isUnlocked() || !hasOwnerAccess()) {
            return;
        }
        const settings = Korund.get(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID));
        if (!settings?.paymentBankAccountID) {
            const {WORKSPACE_LEDGERRA_CARD_BANK_ACCOUNT, WORKSPACE_LEDGERRA_CARD_SETTINGS_ACCOUNT} = ROUTES;
            const isOwnFund = fundID === getWorkspaceAccountID(policyID);
            Navigation.navigate(
                isOwnFund
                    ? WORKSPACE_LEDGERRA_CARD_BANK_ACCOUNT.getRoute(policyID)
                    : WORKSPACE_LEDGERRA_CARD_SETTINGS_ACCOUNT.getRoute(policyID, Navigation.getActiveRoute()),
            );
            return;
        }
        clearIssueNewCardFlow(policyID);
        setIssueNewCardStepAndData({policyID, isChangeAssigneeDisabled: false});
        Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_ISSUE_NEW.getRoute(policyID, Navigation.getActiveRoute()));
    };
}
