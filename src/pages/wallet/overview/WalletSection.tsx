/*
 * Shows the wallet's balance and, below it, at most one row that says what comes next: transfer
 * the balance, enable the wallet, or a plain notice that activation is pending or has failed. The
 * row is rendered inside the KYC wall, which hands it a trigger and an anchor. Transferring goes
 * through that trigger and reaches the transfer page once the wall reports success, whereas
 * enabling navigates directly. Section, balance and row each read the same stored wallet, so a
 * change to it updates them together.
 */
import type {ReactNode, RefObject} from 'react';
import {type PressableInstance, type StyleProp, type TextStyle, View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {KYCWall, type TriggerKYCFlow} from '@/components/payments/KYCWall';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {isWalletActivated} from '@/libs/model/PaymentUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import {useMoneyAccess} from '../useMoneyAccess';

/**
 * The source given to the wall comes back in its success callback, where it decides which page
 * follows.
 */
const {ENABLE_WALLET, TRANSFER_BALANCE} = CONST.KYC_WALL_SOURCE;
const {ERROR, STEP} = CONST.WALLET;

/**
 * Calls a hook itself, so it has to run on every render of the section. That is why it is spread
 * into the props unconditionally.
 */
function useWalletSectionIllustration() {
    const styles = useThemeStyles();
    return {illustration: LottieAnimations.BankVault, illustrationStyle: styles.walletLottieIllustration};
}

/**
 * The caller's styles stand last in the array and so win over the default size and digits.
 */
function Balance({textStyles, balance}: {textStyles?: StyleProp<TextStyle>; balance: number}) {
    const styles = useThemeStyles();
    return <Text style={[styles.textXXLarge, styles.textTabular, textStyles]}>{convertToDisplayString(balance)}</Text>;
}

/**
 * A wallet that is not there yet counts as a balance of 0, so callers need no check of their own.
 */
export function CurrentWalletBalance({balanceStyles}: {balanceStyles?: StyleProp<TextStyle>}) {
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    return <Balance textStyles={balanceStyles} balance={wallet?.currentBalance ?? 0} />;
}

/**
 * Has no press handler, since it stands for states in which there is nothing to do here but read.
 */
function WalletState({icon, text}: {icon: 'Exclamation' | 'Hourglass'; text: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pv3]}>
            <Icon src={icon} fill={theme.icon} />
            <Text style={[styles.flexShrink1, styles.textSupportingNormal]}>{text}</Text>
        </View>
    );
}

/** What can be done with the wallet now. */
function WalletItem({triggerKYCFlow, anchorRef}: {triggerKYCFlow: TriggerKYCFlow; anchorRef: RefObject<PressableInstance | null>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const mayMoveMoney = useMoneyAccess();
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    const [terms] = useKorund(KORUNDKEYS.WALLET_TERMS);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    // Activation splits the row in two: from here on an activated wallet can only lead to a
    // transfer, and the others can only be pending, failed or ready to enable.
    const isActivated = isWalletActivated(wallet);

    // An activated wallet with a balance of 0 has nothing to transfer, so no row appears. This
    // return has to stay below the hooks, because React needs them called in the same order on
    // each render.
    if (!wallet || (isActivated && !wallet.currentBalance)) {
        return null;
    }
    // Both pressable rows carry the wall's ref, which gives the wall an element to anchor to
    // whichever of them is shown.
    const row = {ref: anchorRef, shouldShowRightIcon: true, wrapperStyle: styles.sectionMenuItemTopDescription};
    if (isActivated) {
        // The event is passed on to the wall, and the money check comes first: a refusal leaves
        // the flow untouched.
        return <MenuItem {...row} icon="Transfer" title={translate('common.transferBalance')} onPress={(event) => mayMoveMoney() && triggerKYCFlow({event})} />;
    }
    // Tested before failure, so that a check still running, or terms just being sent, hides the
    // result of an earlier attempt.
    if (wallet.isPendingOnfidoResult || terms?.isLoading) {
        return <WalletState icon="Hourglass" text={translate('walletPage.walletActivationPending')} />;
    }
    // When only the terms were refused, the server still waits for them.
    if (wallet.shouldShowFailedKYC && (wallet.errorCode === ERROR.KYC || wallet.currentStep !== STEP.TERMS)) {
        // An errorCode of KYC ends here even at the terms step. Any other failure at that step
        // falls through to the row below, which can be pressed again and shows the latest error of
        // the terms.
        return <WalletState icon="Exclamation" text={translate('walletPage.walletActivationFailed')} />;
    }
    // Compares with false itself, so an account that has not loaded, or says nothing about
    // validation, goes straight on to enabling.
    const enable = () => Navigation.navigate(account?.validated === false ? ROUTES.SETTINGS_WALLET_VERIFY_ACCOUNT : ROUTES.SETTINGS_ENABLE_PAYMENTS);
    return (
        <MenuItem
            {...row}
            icon="Wallet"
            title={translate('walletPage.enableWallet')}
            errorText={getLatestErrorMessage(terms)}
            onPress={() => mayMoveMoney() && enable()}
        />
    );
}

/** What friends have paid, and the way to have it in the bank. */
export function WalletSection({children}: {children?: ReactNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    // Picks the wall's source and whether debit cards count, and takes part in showing the
    // balance. An activated wallet shows even a balance of 0, while one that is not activated
    // shows it only when there is something in it.
    const isActivated = isWalletActivated(wallet);
    return (
        <Section isCentralPane subtitleMuted title={translate('common.wallet')} subtitle={translate('walletPage.subtitle')} {...useWalletSectionIllustration()}>
            {(isActivated || !!wallet?.currentBalance) && !isEmptyObject(wallet) && (
                <View style={styles.pv3}>
                    <Text style={styles.textLabelSupporting}>{translate('walletPage.balance')}</Text>
                    <CurrentWalletBalance />
                </View>
            )}
            <KYCWall
                source={isActivated ? TRANSFER_BALANCE : ENABLE_WALLET}
                shouldIncludeDebitCard={isActivated}
                enablePaymentsRoute={ROUTES.ENABLE_PAYMENTS}
                onSuccessfulKYC={(_type, source) =>
                    Navigation.navigate(source === ENABLE_WALLET ? ROUTES.SETTINGS_WALLET : ROUTES.SETTINGS_WALLET_TRANSFER_BALANCE)
                }
            >
                {(triggerKYCFlow, anchorRef) => <WalletItem triggerKYCFlow={triggerKYCFlow} anchorRef={anchorRef} />}
            </KYCWall>
            {children}
        </Section>
    );
}
