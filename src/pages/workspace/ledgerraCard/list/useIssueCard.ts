import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {clearIssueNewCardFlow, clearIssueNewCardFormData, setIssueNewCardStepAndData} from '@/libs/actions/Card/issuing';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Begins to issue a card, and comes back here. Nothing of an earlier run is left. */
export function useIssueCard(policyID: string): () => void {
    const isUnlocked = useUnlockedAccess();
    const hasOwnerAccess = useOwnerAccess();
    return () => {
        clearIssueNewCardFormData();
        if (!isUnlocked() || !hasOwnerAccess()) {
            return;
        }
        clearIssueNewCardFlow(policyID);
        setIssueNewCardStepAndData({policyID, isChangeAssigneeDisabled: false});
        Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_ISSUE_NEW.getRoute(policyID, Navigation.getActiveRoute()));
    };
}
