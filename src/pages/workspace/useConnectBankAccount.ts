/*
 * Gives a function that starts connecting a bank account with a workspace, and picks the way there
 * when it is called. Its checks run in order: locked access ends it, an unsupported currency leads
 * to a question, an existing account that fits is offered, and otherwise the set-up begins.
 * Whether there is such an account is worked out during render, while access is asked for at the
 * press.
 */
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {navigateToBankAccountRoute} from '@/libs/actions/BankAccounts';
import {getEligibleExistingBusinessBankAccounts, isBankAccountPartiallySetup} from '@/libs/model/BankAccountUtils';
import {isCurrencySupportedForGlobalReimbursement} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

/** Whether somebody has an account already from which the workspace could pay, and hasn't begun with another one. */
function canOfferExistingAccount({id, achAccount, outputCurrency}: Policy): boolean {
    const setUp = Korund.get(KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData;
    // A set-up under way counts just when it belongs to this workspace; a half-finished one for
    // another workspace doesn't stop the offer.
    const isUnderWay = setUp?.policyID === id && isBankAccountPartiallySetup(setUp.state);
    const accounts = getEligibleExistingBusinessBankAccounts(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST), outputCurrency ?? '', true);
    // All three must hold. An account already connected to the policy rules the offer out, even
    // where others would fit.
    return accounts.length > 0 && !achAccount?.bankAccountID && !isUnderWay;
}

/** Starts to connect a bank account with a workspace, where that can be done. @param backTo the page to which the set-up returns */
export function useConnectBankAccount(policy: Policy, backTo: string): () => Promise<void> {
    const {translate} = useLocalize();
    const isUnlocked = useUnlockedAccess();
    const {showConfirmModal} = useConfirmModal();
    const hasExistingAccount = useComputed(() => canOfferExistingAccount(policy), [policy]);
    const {id, outputCurrency = ''} = policy;
    // The currency comes before the accounts because neither way of connecting is reached without
    // a supported one. A policy without a currency is checked with an empty text.
    return async () => {
        if (!isUnlocked()) {
            return;
        }
        if (!isCurrencySupportedForGlobalReimbursement(outputCurrency)) {
            const {action} = await showConfirmModal({
                title: translate('workflowsPage.currencyTitle'),
                prompt: translate('workflowsPage.currencyPrompt', {currency: outputCurrency}),
                confirmText: translate('workflowsPage.changeCurrency'),
                cancelText: translate('common.cancel'),
            });
            // Anything but a confirmation ends here. After a confirmation the user is taken to the
            // currency page, and connecting has to be started again from there.
            if (action === ModalActions.CONFIRM) {
                Navigation.navigate(ROUTES.WORKSPACE_OVERVIEW_CURRENCY.getRoute(id, true));
            }
        } else if (hasExistingAccount) {
            Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT.getRoute(id));
        } else {
            // This is the one branch that uses backTo; the pages for the currency and for existing
            // accounts are opened without it.
            navigateToBankAccountRoute(id, backTo);
        }
    };
}
