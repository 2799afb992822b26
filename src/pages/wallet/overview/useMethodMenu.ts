/*
 * Turns the selected method into popover entries. A card given by a workspace gets a single entry
 * for its expenses; for accounts and debit cards the list is put together from kind, setup state,
 * sharing and currency, with deletion at the end. Those entries pass through one helper that asks
 * for money access at the moment of the press. Making a method the default looks up the stored
 * lists then too, so it works with what is current and not with what was there when the menu was
 * drawn.
 */
import {CONST} from '@/CONST';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {navigateToBankAccountRoute} from '@/libs/actions/BankAccounts';
import {makeDefaultPaymentMethod, type PaymentMethodID} from '@/libs/actions/PaymentMethods';
import {isBankAccountPartiallySetup} from '@/libs/model/BankAccountUtils';
import {buildCannedSearchQuery} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {ROUTES} from '@/ROUTES';
import {useMoneyAccess} from '../useMoneyAccess';
import type {SelectedPaymentMethod} from './usePaymentMethodState';

const {DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
const {STATE, TYPE} = CONST.BANK_ACCOUNT;

/** Numbers of bank accounts and of cards are counted apart, so the kind counts too. */
function makeDefault({methodID, selectedPaymentMethod, selectedPaymentMethodType}: SelectedPaymentMethod): void {
    // Read on demand and not subscribed to, as the lists matter only at the press. A missing list
    // counts as empty.
    const methods: PaymentMethodID[] = [
        ...Object.values(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {}),
        ...Object.values(Korund.get(KORUNDKEYS.FUND_LIST) ?? {}),
    ];
    // May be undefined when nothing is the default yet. The 'in' test is needed because not each
    // member of the union has the field.
    const previous = methods.find((method) => 'isDefault' in method && method.isDefault);
    // An account and a card may both have the number 12. With the card selected, the account
    // matches on methodID but fails on accountType, so the search goes on to the card.
    const current = methods.find((method) => method.methodID === methodID && method.accountType === selectedPaymentMethodType);
    // The action takes the bank account's ID first and the card's second, with 0 for the one that
    // does not apply. Card 12 is sent as 0 and 12. Other kinds send nothing.
    if (selectedPaymentMethodType === PERSONAL_BANK_ACCOUNT) {
        makeDefaultPaymentMethod(selectedPaymentMethod.bankAccountID ?? CONST.DEFAULT_NUMBER_ID, 0, previous, current);
    } else if (selectedPaymentMethodType === DEBIT_CARD) {
        makeDefaultPaymentMethod(0, selectedPaymentMethod.fundID ?? CONST.DEFAULT_NUMBER_ID, previous, current);
    }
}

/** What can be done with a bank account or card of the wallet page. */
export function useMethodMenu(method: SelectedPaymentMethod, {onDelete, onDone}: {onDelete: () => void; onDone: () => void}): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const mayMoveMoney = useMoneyAccess();
    const {isSelectedPaymentMethodDefault, methodID, selectedPaymentMethod, selectedPaymentMethodType} = method;
    // An empty type marks an assigned card, whose methodID is the card's ID and becomes the search
    // filter. Looking at expenses moves no money, so this entry skips the access check.
    if (!selectedPaymentMethodType) {
        const showExpenses = () => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery({cardID: String(methodID)})}));
        return [{text: translate('walletPage.viewExpenses'), icon: 'Receipt', shouldCallAfterModalHide: true, onSelected: showExpenses}];
    }
    const {additionalData, bankAccountID, sharees, state, type} = selectedPaymentMethod;
    const policyID = additionalData?.policyID;
    // Business accounts are left out, and so are never offered as the default.
    const isOwn = selectedPaymentMethodType === PERSONAL_BANK_ACCOUNT || selectedPaymentMethodType === DEBIT_CARD;
    const isOpenBusinessAccount = type === TYPE.BUSINESS && state === STATE.OPEN;
    // The setup route is opened for a workspace, so a half-finished account without a policyID
    // gets no entry to continue.
    const canContinue = isBankAccountPartiallySetup(state) && !!policyID;
    // Until the server marks it as done.
    const canPayAbroad =
        isOpenBusinessAccount && !!bankAccountID && additionalData?.currency === CONST.CURRENCY.USD && !additionalData.corpay?.isGlobalReimbursementEnabled;
    // Actions wait until the menu has been hidden, which matters most for deletion, as that opens
    // another modal.
    const item = (text: string, icon: PopoverMenuItem['icon'], action: () => void): PopoverMenuItem => ({
        text,
        icon,
        shouldCallAfterModalHide: true,
        // Access is checked on the press, so the entries are listed even for somebody who will be
        // stopped.
        onSelected: () => mayMoveMoney() && action(),
    });
    // The reset comes second and has to be asked for here, since no confirmation closes afterwards
    // to do it.
    const setDefault = () => {
        makeDefault(method);
        onDone();
    };
    // The conditional spreads keep the order fixed whichever entries drop out. An open business
    // account 14 without policyID, currency or sharees yields sharing and then deletion: a missing
    // list of sharees counts as not containing the user.
    return [
        ...(canContinue ? [item(translate('walletPage.finishSetup'), 'ArrowRight', () => navigateToBankAccountRoute(policyID, ROUTES.SETTINGS_WALLET))] : []),
        ...(isOwn && !isSelectedPaymentMethodDefault && !isBankAccountPartiallySetup(state)
            ? [item(translate('walletPage.makeDefault'), 'Star', setDefault)]
            : []),
        // Whoever was only let use an account lets nobody else.
        ...(isOpenBusinessAccount && bankAccountID && !sharees?.includes(getCurrentUserEmail())
            ? [
                  item(translate('walletPage.shareBankAccount'), 'UserPlus', () =>
                      Navigation.navigate(ROUTES.SETTINGS_WALLET_SHARE_BANK_ACCOUNT.getRoute(bankAccountID)),
                  ),
              ]
            : []),
        ...(canPayAbroad
            ? [
                  item(translate('globalReimbursements.enable'), 'Globe', () =>
                      Navigation.navigate(ROUTES.SETTINGS_WALLET_ENABLE_GLOBAL_REIMBURSEMENTS.getRoute(bankAccountID)),
                  ),
              ]
            : []),
        item(translate('common.delete'), 'Trashcan', onDelete),
    ];
}
