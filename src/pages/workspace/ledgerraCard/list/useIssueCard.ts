import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useLockedAccount} from '@/hooks/account/useLockedAccount';
import {clearIssueNewCardFlow, clearIssueNewCardFormData, setIssueNewCardStepAndData} from '@/libs/actions/Card/issuing';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Begins to issue a card, and comes back here. Nothing of an earlier run is left. */
export function useIssueCard(policyID: string): () => void {
    const {isAccountLocked, showLockedAccountModal} = useLockedAccount();
    const {isDelegateAccessRestricted, isActingAsDelegate, showDelegateNoAccessModal} = useDelegateAccess();
    return () => {
        clearIssueNewCardFormData();
        if (isAccountLocked) {
            showLockedAccountModal();
            return;
        }
        if (isActingAsDelegate || isDelegateAccessRestricted) {
            showDelegateNoAccessModal();
            return;
        }
        clearIssueNewCardFlow(policyID);
        setIssueNewCardStepAndData({policyID, isChangeAssigneeDisabled: false});
        Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_ISSUE_NEW.getRoute(policyID, Navigation.getActiveRoute()));
    };
}
