/*
 * Lets the person pick the account that receives the wallet balance. The list is built from the
 * bank accounts and funds in the store, narrowed by the type that the transfer asks for. A choice
 * is saved to the transfer by type and ID, and the selected row is worked out again from the
 * store.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openPersonalBankAccountSetupView} from '@/libs/actions/BankAccounts';
import {saveWalletTransferAccountTypeAndID} from '@/libs/actions/PaymentMethods';
import {getPaymentMethodDescription} from '@/libs/model/PaymentUtils';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ROUTES} from '@/ROUTES';
import {useMoneyAccess} from '../useMoneyAccess';
import {findTransferAccount, listTransferAccounts} from './accounts';

/** To which account the balance goes. */
export function ChooseTransferAccountPage() {
    const {translate} = useLocalize();
    // Asked when the button of the empty list is pressed, not while drawing. The bank account
    // setup opens only if it agrees.
    const mayMoveMoney = useMoneyAccess();
    const [transfer] = useKorund(KORUNDKEYS.WALLET_TRANSFER);
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    const [bankAccounts] = useKorund(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const [funds] = useKorund(KORUNDKEYS.FUND_LIST);
    const accounts = listTransferAccounts(transfer?.filterPaymentMethodType, bankAccounts, funds);
    const choose = (methodID: string) => {
        // The screen hands back the row's value, which is a string, so the IDs are compared as
        // strings.
        const chosen = accounts.find((account) => String(account.methodID) === methodID);
        // The ID alone doesn't say whether it belongs to a bank account or a card, so the type is
        // saved with it.
        saveWalletTransferAccountTypeAndID(chosen?.accountType, methodID);
    };
    return (
        <SelectionScreen
            testID="ChooseTransferAccountPage"
            title={translate('walletPage.chooseAccount')}
            backTo={ROUTES.SETTINGS_WALLET_TRANSFER_BALANCE}
            choices={accounts.map((account) => ({
                value: String(account.methodID),
                label: account.title || account.accountData?.addressName || '',
                description: getPaymentMethodDescription(account.accountType, account.accountData, translate),
            }))}
            value={String(findTransferAccount(transfer, wallet, bankAccounts, funds)?.methodID ?? CONST.DEFAULT_NUMBER_ID)}
            // The default has been chosen by nobody yet.
            isDefault
            empty={{
                title: translate('transferBalancePage.noAccount'),
                button: {text: translate('bankAccount.addBankAccount'), onPress: () => mayMoveMoney() && openPersonalBankAccountSetupView()},
            }}
            onChoose={choose}
        />
    );
}
