/*
 * Shows the stored bank accounts and cards in one list, the assigned cards in a second, and the
 * wallet section under them. A press on a row stores that row as the selected method and then
 * opens one shared popover beside it, whose entries are built from the selection. Deleting takes a
 * second step: the menu entry raises a confirmation, and its handler reads the same selection
 * again. The selection therefore has to outlive the menu, and it is cleared when the confirmation
 * has been hidden or a new default has been set.
 */
import {type RefObject, useEffect, useRef, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Section} from '@/components/kit/layout/Section';
import {PopoverMenu} from '@/components/kit/menus/PopoverMenu';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {AssignedCardList, type AssignedCardPress, PaymentMethodList, type PaymentMethodPress} from '@/components/payments/PaymentMethodList';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {deletePaymentBankAccount, openPersonalBankAccountSetupView} from '@/libs/actions/BankAccounts';
import {clearWalletError, deletePaymentCard, getPaymentMethods} from '@/libs/actions/PaymentMethods';
import {filterInactiveCards, isLedgerraCard, listCards} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {ROUTES} from '@/ROUTES';
import {useMoneyAccess} from '../useMoneyAccess';
import {useMethodMenu} from './useMethodMenu';
import {selectAssignedCard, selectMethod, usePaymentMethodState} from './usePaymentMethodState';
import {WalletSection} from './WalletSection';

const PICTURES = ['PiggyBank'] as const;
/**
 * Used both to measure the position and to place the popover. The two have to agree, or the menu
 * would open away from the corner that was measured.
 */
const MENU_ALIGNMENT = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP};
/**
 * Fills the required position while the menu is closed. It is not seen, because the same missing
 * position makes the menu invisible.
 */
const NOWHERE: AnchorPosition = {horizontal: 0, vertical: 0};

/** The accounts and cards that money goes to and comes from, and the wallet in which friends pay. */
export function WalletPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const pictures = useMemoizedLazyIllustrations(PICTURES);
    const {isOffline} = useNetwork();
    const mayMoveMoney = useMoneyAccess();
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    const [cards] = useKorund(KORUNDKEYS.CARD_LIST);
    // The spinner needs three things together: no list, a request under way and the status
    // 'loaded'. An empty list is still an object and so counts as a list, which keeps the rows in
    // place during a refresh.
    const [bankAccounts, {status}] = useKorund(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const [isLoading] = useKorund(KORUNDKEYS.IS_LOADING_PAYMENT_METHODS);
    const {paymentMethod, setPaymentMethod, resetSelectedPaymentMethodData} = usePaymentMethodState();
    const {calculatePopoverPosition} = usePopoverPosition();
    const anchorRef = useRef<PressableInstance>(null);
    // Doubles as the open flag: undefined means closed. The lists get a blank active ID unless it
    // is set, so a selection that outlives its menu highlights no row.
    const [menuPosition, setMenuPosition] = useState<AnchorPosition>();
    const [isDeleting, setIsDeleting] = useState(false);
    // Without a card left after filtering, the whole section is dropped, title included.
    const hasAssignedCards = listCards(filterInactiveCards(cards)).length > 0;

    // Runs on mount and again whenever the connection changes. Offline it does nothing, so the
    // methods are requested as soon as the device is back online.
    useEffect(() => {
        if (!isOffline) {
            getPaymentMethods(true);
        }
    }, [isOffline]);

    const openMenu = async (anchor: RefObject<PressableInstance | null>) => {
        // The popover holds on to this one ref for the life of the page, so the pressed row's
        // element is copied into it. This has to come before measuring, which reads the same ref.
        anchorRef.current = anchor.current;
        // Measuring is asynchronous, and the menu becomes visible only when the position arrives.
        // Setting the flag earlier would show it at the position of the previous row or at zero.
        setMenuPosition(await calculatePopoverPosition(anchorRef, MENU_ALIGNMENT));
    };
    const pressMethod = (press: PaymentMethodPress) => {
        // A press without a type is ignored. An empty type in the selection stands for an assigned
        // card, so letting it through would give the row the wrong menu.
        if (press.accountType) {
            // Selected before the menu is opened, so that the entries already belong to this row
            // when the popover appears.
            setPaymentMethod(selectMethod(press, translate));
            void openMenu(press.anchorRef);
        }
    };
    const pressCard = (press: AssignedCardPress) => {
        // These cards have a page of their own and never touch the selection. The other assigned
        // cards get the popover.
        if (isLedgerraCard(press.cardData)) {
            Navigation.navigate(ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(press.cardID));
            return;
        }
        setPaymentMethod(selectAssignedCard(press));
        void openMenu(press.anchorRef);
    };
    // Works on the selection rather than on an argument, since the confirmation knows nothing of
    // the row. For the account with bankAccountID 13 the first test fails, the second finds 13,
    // and that number goes to the bank account action.
    const deleteMethod = () => {
        const {selectedPaymentMethod, selectedPaymentMethodType} = paymentMethod;
        if (selectedPaymentMethodType === CONST.PAYMENT_METHODS.DEBIT_CARD) {
            // Cards are deleted by their fundID, not by the methodID that the menu and the
            // highlighting use.
            deletePaymentCard(selectedPaymentMethod.fundID ?? CONST.DEFAULT_NUMBER_ID);
        } else if (selectedPaymentMethod.bankAccountID) {
            // Chosen by the presence of an ID and not by type, so personal and business accounts
            // both come this way. Without an ID nothing is sent and the question just closes.
            deletePaymentBankAccount(selectedPaymentMethod.bankAccountID);
        }
        // Hides the question but leaves the selection alone. Confirming and cancelling both end in
        // onModalHide, which resets it once the modal has gone.
        setIsDeleting(false);
    };
    // The two callbacks differ on purpose: deleting must keep the selection for the question that
    // follows, while onDone may clear it at once because no modal comes after it.
    const menuItems = useMethodMenu(paymentMethod, {onDelete: () => setIsDeleting(true), onDone: resetSelectedPaymentMethodData});

    return (
        <SettingsPageFrame testID="WalletPage" title={translate('common.wallet')} icon={pictures.PiggyBank}>
            <OfflineWithFeedback errors={wallet?.errors} onClose={clearWalletError} contentContainerStyle={styles.gap5}>
                <Section isCentralPane subtitleMuted title={translate('walletPage.bankAccounts')} subtitle={translate('walletPage.bankAccountsSubtitle')}>
                    {!bankAccounts && isLoading && status === 'loaded' ? (
                        <ActivityIndicator />
                    ) : (
                        <PaymentMethodList
                            // The card that pays a subscription has a page of its own.
                            isShown={(row) => !row.isCard || !!row.accountData?.additionalData?.isP2PDebitCard}
                            activeMethodID={menuPosition ? paymentMethod.methodID : ''}
                            onPress={pressMethod}
                            onAddBankAccount={() => mayMoveMoney() && openPersonalBankAccountSetupView()}
                        />
                    )}
                </Section>
                {hasAssignedCards && (
                    <Section
                        isCentralPane
                        subtitleMuted
                        title={translate('walletPage.assignedCards')}
                        subtitle={translate('walletPage.assignedCardsDescription')}
                    >
                        <AssignedCardList onPress={pressCard} activeMethodID={menuPosition ? paymentMethod.methodID : ''} />
                    </Section>
                )}
                <WalletSection />
            </OfflineWithFeedback>
            <PopoverMenu
                isVisible={!!menuPosition}
                onClose={() => setMenuPosition(undefined)}
                anchorRef={anchorRef}
                anchorPosition={menuPosition ?? NOWHERE}
                anchorAlignment={MENU_ALIGNMENT}
                menuItems={menuItems}
            />
            <ConfirmModal
                isVisible={isDeleting}
                title={translate('walletPage.deleteAccount')}
                prompt={translate('walletPage.deleteConfirmation')}
                confirmText={translate('common.delete')}
                cancelText={translate('common.cancel')}
                shouldShowCancelButton
                danger
                onConfirm={deleteMethod}
                onCancel={() => setIsDeleting(false)}
                onModalHide={resetSelectedPaymentMethodData}
            />
        </SettingsPageFrame>
    );
}
