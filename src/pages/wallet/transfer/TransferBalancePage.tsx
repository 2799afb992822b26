import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openPersonalBankAccountSetupView} from '@/libs/actions/BankAccounts';
import {beginWalletTransfer, resetWalletTransferData, transferWalletBalance} from '@/libs/actions/PaymentMethods';
import {calculateWalletTransferBalanceFee, getPaymentMethodDescription} from '@/libs/model/PaymentUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {PaymentMethodType} from '@/types';
import {useMoneyAccess} from '../useMoneyAccess';
import {findTransferAccount, listTransferAccounts, navigateToChooseTransferAccount} from './accounts';

const {DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
const {TRANSFER_METHOD_TYPE, TRANSFER_METHOD_TYPE_FEE} = CONST.WALLET;

const backToWallet = () => Navigation.goBack(ROUTES.SETTINGS_WALLET);

function TransferForm() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const mayMoveMoney = useMoneyAccess();
    const [transfer] = useKorund(KORUNDKEYS.WALLET_TRANSFER);
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    const [bankAccounts] = useKorund(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const [funds] = useKorund(KORUNDKEYS.FUND_LIST);
    const balance = wallet?.currentBalance ?? 0;
    const account = findTransferAccount(transfer, wallet, bankAccounts, funds);
    const type = account?.accountType ?? transfer?.filterPaymentMethodType ?? PERSONAL_BANK_ACCOUNT;
    const isInstant = type === DEBIT_CARD;
    const fee = calculateWalletTransferBalanceFee(balance, isInstant ? TRANSFER_METHOD_TYPE.INSTANT : TRANSFER_METHOD_TYPE.ACH);
    const arriving = balance - fee;
    const {MINIMUM_FEE, RATE} = TRANSFER_METHOD_TYPE_FEE.INSTANT;

    const ways: Array<{kind: PaymentMethodType; title: string; description: string; icon: 'Bank' | 'CreditCard'}> = [
        {kind: PERSONAL_BANK_ACCOUNT, icon: 'Bank', title: translate('transferBalancePage.toBank'), description: translate('transferBalancePage.toBankHint')},
    ];
    // Nobody can add a debit card, so others aren't offered that way.
    if (listTransferAccounts(DEBIT_CARD, bankAccounts, funds).length > 0) {
        const description = translate('transferBalancePage.toCardHint', {rate: RATE, least: convertToDisplayString(MINIMUM_FEE)});
        ways.push({kind: DEBIT_CARD, icon: 'CreditCard', title: translate('transferBalancePage.toCard'), description});
    }
    const findObstacle = () => {
        if (balance <= 0) {
            return translate('transferBalancePage.empty');
        }
        if (!account) {
            return translate('transferBalancePage.noAccount');
        }
        return arriving <= 0 ? translate('transferBalancePage.feeTakesAll') : undefined;
    };
    const obstacle = findObstacle();
    const description = getPaymentMethodDescription(account?.accountType, account?.accountData, translate);
    return (
        <>
            <ScrollView style={styles.flex1}>
                <View style={[styles.ph5, styles.pv5, styles.alignItemsCenter]}>
                    <Text style={styles.textLabelSupporting}>{translate('walletPage.balance')}</Text>
                    <Text style={[styles.textXXLarge, styles.textTabular]}>{convertToDisplayString(balance)}</Text>
                </View>
                {ways.map(({kind, ...way}) => (
                    <MenuItem
                        key={kind}
                        {...way}
                        numberOfLinesDescription={2}
                        iconRight={LedgerraIcons.Checkmark}
                        shouldShowRightIcon={kind === type}
                        isSelected={kind === type}
                        disabled={!!transfer?.loading}
                        onPress={() => navigateToChooseTransferAccount(kind)}
                    />
                ))}
                {!!account && (
                    <MenuItemWithTopDescription
                        description={translate('transferBalancePage.account')}
                        title={[account.title, description].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)}
                        shouldShowRightIcon
                        disabled={!!transfer?.loading}
                        onPress={() => navigateToChooseTransferAccount(isInstant ? DEBIT_CARD : PERSONAL_BANK_ACCOUNT)}
                    />
                )}
                <MenuItemWithTopDescription description={translate('transferBalancePage.fee')} title={convertToDisplayString(fee)} interactive={false} />
                <MenuItemWithTopDescription
                    description={translate('transferBalancePage.arrives')}
                    title={convertToDisplayString(Math.max(arriving, 0))}
                    interactive={false}
                />
            </ScrollView>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                <FormHelpMessage message={obstacle ?? getLatestErrorMessage(transfer)} isError={!obstacle} />
                {account ? (
                    <Button
                        success
                        large
                        pressOnEnter
                        text={translate('transferBalancePage.transfer', {amount: convertToDisplayString(Math.max(arriving, 0))})}
                        isLoading={!!transfer?.loading && !isOffline}
                        isDisabled={!!obstacle || isOffline}
                        onPress={() => mayMoveMoney() && !transfer?.loading && transferWalletBalance(account)}
                    />
                ) : (
                    <Button success large text={translate('bankAccount.addBankAccount')} onPress={() => mayMoveMoney() && openPersonalBankAccountSetupView()} />
                )}
            </FixedFooter>
        </>
    );
}

/** Takes everything out of the wallet. */
export function TransferBalancePage() {
    const {translate} = useLocalize();
    const [transfer] = useKorund(KORUNDKEYS.WALLET_TRANSFER);
    const [isFresh, setIsFresh] = useState(false);
    const isDone = isFresh && !!transfer?.shouldShowSuccess;
    useSceneChange(isDone);
    // An answer that came after somebody had left tells nothing about the next transfer.
    useEffect(() => {
        beginWalletTransfer();
        setIsFresh(true);
        return resetWalletTransferData;
    }, []);
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
            <PanelPage testID="TransferBalancePage" title={translate('common.transferBalance')} onBackButtonPress={backToWallet}>
                {isDone ? (
                    <ConfirmationPage
                        heading={translate('transferBalancePage.sent')}
                        description={translate(transfer.paymentMethodType === DEBIT_CARD ? 'transferBalancePage.sentToCard' : 'transferBalancePage.sentToBank')}
                        shouldShowButton
                        buttonText={translate('common.done')}
                        onButtonPress={backToWallet}
                    />
                ) : (
                    <TransferForm />
                )}
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}
