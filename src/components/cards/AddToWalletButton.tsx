/*
 * Offers to add a card to the phone's wallet and shows when it is already there. Two questions are
 * put to the phone: whether a wallet is available, and whether this card is in it. The second is
 * asked again when the card changes, when the app returns to the front and after a successful add.
 * Nothing is drawn until both are answered, and a card that isn't open draws nothing.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Alert, Platform, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getPaymentMethods} from '@/libs/actions/PaymentMethods';
import {Log} from '@/libs/base/Log';
import {addAppStateListener} from '@/platform/appState';
import {hasWalletButton, AddToWalletButton as NativeWalletButton} from '@/platform/phoneWallet';
import type {Card} from '@/types';
import {checkIfWalletIsAvailable, handleAddCardToWallet, isCardInWallet} from './phoneWallet';

/** Calls back each time the app comes to the front. */
export function useAppFocusEvent(callback: () => void): void {
    // The effect below subscribes once, yet the event calls the callback of the latest render, so
    // it never works with an outdated card.
    const call = useEffectEvent(callback);
    // The effect returns what addAppStateListener returns, which React calls as the cleanup.
    useEffect(() => addAppStateListener((state) => state === CONST.APP_STATE.ACTIVE && call()), []);
}

type AddToWalletButtonProps = {card: Card; cardHolderName: string; cardDescription: string; style?: StyleProp<ViewStyle>};

/** Puts an open card into the phone's wallet, where there is one. */
export function AddToWalletButton({card, cardHolderName, cardDescription, style}: AddToWalletButtonProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isOpen = card.state === CONST.LEDGERRA_CARD.STATE.OPEN;
    const [isAvailable, setIsAvailable] = useState(false);
    // Undefined means not asked yet. It differs from false, which would show the button before the
    // answer is in.
    const [isInWallet, setIsInWallet] = useState<boolean>();
    const [isBusy, setIsBusy] = useState(false);
    // Only fills the name into the texts; every system but iOS gets the second one.
    const platform = Platform.OS === 'ios' ? 'Apple' : 'Google';

    const checkWallet = async () => {
        if (isOpen) {
            // A failed check counts as not in the wallet, so the card can still be offered.
            setIsInWallet(await isCardInWallet(card).catch(() => false));
            // Comes after the answer, so the spinner gives way to the right content. This also
            // ends the busy state when the person comes back to the app.
            setIsBusy(false);
        }
    };
    // Lets the effect run on a change of card alone, although checkWallet is a new function on
    // each render.
    const checkCard = useEffectEvent(checkWallet);
    // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the card may have brought it into the wallet
    useEffect(() => void checkCard(), [card, isOpen]);
    useAppFocusEvent(() => void checkWallet());
    useEffect(() => {
        if (isOpen) {
            // A check that fails hides the button, just like a plain no.
            checkIfWalletIsAvailable().then(setIsAvailable, () => setIsAvailable(false));
        }
    }, [isOpen]);

    // Each way out ends the busy state: another status and an error do so here, success through
    // checkWallet.
    const add = async () => {
        setIsBusy(true);
        try {
            // The callback lets the spinner end before the promise has settled.
            const status = await handleAddCardToWallet(card, cardHolderName, cardDescription, () => setIsBusy(false));
            // Any status but success ends quietly; the alert is kept for thrown errors.
            if (status !== 'success') {
                setIsBusy(false);
                return;
            }
            Log.info('Card added to wallet');
            // Not awaited: the refreshed payment methods are not needed for the check that
            // follows.
            getPaymentMethods();
            // The app may never have left the front, and then nothing else would ask again.
            await checkWallet();
        } catch (error) {
            setIsBusy(false);
            Log.warn(`Error while adding card to wallet: ${error instanceof Error ? error.message : String(error)}`);
            Alert.alert('Failed to add card to wallet', 'Please try again later.');
        }
    };
    // isOpen is tested here too, since both answers stay in state if the card is closed later.
    if (!isAvailable || isInWallet === undefined || !isOpen) {
        return null;
    }
    // The spinner takes the button's place, so a second press can't start another add meanwhile.
    if (isBusy) {
        return <ActivityIndicator size="large" />;
    }
    const text = translate('cardPage.addToWallet', {platform});
    // The platform's own wallet button where there is one, otherwise an ordinary button with the
    // same text and action.
    const offer = hasWalletButton() ? (
        <NativeWalletButton
            buttonType="badge"
            buttonStyle="blackOutline"
            accessibilityLabel={text}
            style={styles.addToWalletButtonStyles}
            onPress={() => void add()}
        />
    ) : (
        <Button large icon="Wallet" text={text} onPress={() => void add()} />
    );
    return (
        <View style={style}>{isInWallet ? <Text style={styles.textLabelSupporting}>{translate('cardPage.cardAddedToWallet', {platform})}</Text> : offer}</View>
    );
}
