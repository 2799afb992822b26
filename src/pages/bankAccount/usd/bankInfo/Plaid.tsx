/*
 * Lets people pick one of the accounts their bank reports after signing in. The picked ID goes
 * into the draft and comes back as the selected account, while the full details travel only on
 * submit, through onNext. Leaving the bank's dialogue leads back to the country step.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {HelpLinks} from '@/components/kit/forms/SubStepForms';
import {AddPlaidBankAccount} from '@/components/payments/bankLinking';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {goToWithdrawalAccountSetupStep, updateReimbursementAccountDraft} from '@/libs/actions/BankAccounts';
import {getReceivedRedirectURI} from '@/platform/bankLinking';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {useSetUp, useSubStepValues} from '../../form/useSetUp';

const {PLAID_ACCOUNT_ID} = ReimbursementAccountInputIDs.BANK_INFO_STEP;

/** The bank itself says which accounts there are. */
export function Plaid({onNext}: SubStepProps<Partial<ReimbursementAccountForm>>) {
    const {translate} = useLocalize();
    const {achData, isLoading, error} = useSetUp();
    // This is the draft that onSelect writes, so the selection lives in the store and not in this
    // component.
    const {plaidAccountID} = useSubStepValues({PLAID_ACCOUNT_ID});
    // Kept from the first render, as in BankInfo, so that both go by the value they found on
    // mount.
    const [receivedRedirectURI] = useState(getReceivedRedirectURI);
    return (
        <AddPlaidBankAccount
            title={translate('bankAccount.chooseAccount')}
            submitButtonText={translate('common.next')}
            selectedPlaidAccountID={plaidAccountID}
            onSelect={(accountID) => updateReimbursementAccountDraft({plaidAccountID: accountID})}
            onSubmit={(account) => {
                // Seven fields are picked by name, so anything else the account carries stays
                // behind. The ID is renamed here because plaidAccountID already means the selected
                // one.
                const {routingNumber, accountNumber, bankName, plaidAccountID: accountID, plaidAccessToken, mask, isSavings} = account;
                // The names match what connect in BankInfo takes apart; a field renamed here would
                // arrive there as an empty text.
                onNext({routingNumber, accountNumber, bankName, plaidAccountID: accountID, plaidAccessToken, mask, isSavings});
            }}
            isLoading={isLoading}
            error={error}
            allowDebit
            bankAccountID={achData?.bankAccountID}
            receivedRedirectURI={receivedRedirectURI}
            onExit={() => goToWithdrawalAccountSetupStep(CONST.BANK_ACCOUNT.STEP.COUNTRY)}
            footer={<HelpLinks />}
        />
    );
}
