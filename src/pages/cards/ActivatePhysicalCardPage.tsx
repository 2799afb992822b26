/*
 * Takes the last four digits of a plastic card, sends them off to activate it and shows the PIN
 * that arrives in the store. What is on screen depends on that stored PIN: without one it is the
 * form for the digits, with one it is the PIN. The typed digits and the complaint about their
 * length are local state, while loading and refusal are read from the card record. Leaving with a
 * PIN on show removes it from the store, and a PIN found on arrival at a card that still waits for
 * activation is removed too.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {CardPreview} from '@/components/cards/CardPreview';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {MagicCodeInput, type MagicCodeInputHandle} from '@/components/kit/inputs/MagicCodeInput';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {activatePhysicalLedgerraCard, forgetActivatedCardPin} from '@/libs/actions/Card/ownCards';
import {isCardPendingActivate} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import {type OwnCardRoute, useOwnCard} from './useOwnCard';

/**
 * Sets the length of the input and the check before sending, which have to agree.
 */
const DIGITS = 4;
/**
 * Stands outside the component, so that the wrapper gets the same array on every render.
 */
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE];

/** The PIN of a card that has just been activated. It lies in memory, and goes with this page. */
function ShownPIN({pin, onLeave}: {pin: string; onLeave: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The PIN is masked for session recordings. Its label puts a space between the digits, so that
    // 4321 is read out as 4 3 2 1 and not as one large number.
    return (
        <>
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.ph5, styles.gap5]}>
                <Text style={styles.textHeadlineH1}>{translate('activateCardPage.pinTitle')}</Text>
                <View {...{fsClass: CONST.FULLSTORY.CLASS.MASK}}>
                    <Text accessibilityLabel={[...pin].join(' ')} style={[styles.textTabular, {fontSize: 48, lineHeight: 60, letterSpacing: 12}]}>
                        {pin}
                    </Text>
                </View>
                <Text style={[styles.textSupportingNormal, styles.textAlignCenter]}>{translate('activateCardPage.pinText')}</Text>
            </View>
            <FixedFooter>
                <Button success large pressOnEnter text={translate('activateCardPage.gotIt')} onPress={onLeave} />
            </FixedFooter>
        </>
    );
}

function ActivatePhysicalCardPageBase({cardID, navigateBackTo}: {cardID: string; navigateBackTo: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {card, isLoading: isLoadingCard} = useOwnCard(cardID);
    // The key holds a single PIN and does not say whose it is. Whether it may belong to this card
    // has to be judged from the state of the card.
    const [pin] = useKorundWithSnapshot(KORUNDKEYS.ACTIVATED_CARD_PIN);
    const [lastFour, setLastFour] = useState('');
    // Stands for too few digits alone. A refusal of the digits that were sent comes with the
    // errors of the card.
    const [hasError, setHasError] = useState(false);
    const input = useRef<MagicCodeInputHandle>(null);
    // False while the card is still loading, because there is no record to ask yet.
    const isWaiting = !!card && isCardPendingActivate(card);
    useSceneChange(!!pin);

    const forgetOther = useEffectEvent(() => {
        // A card that still has to be activated cannot have a PIN to show, so a stored one is not
        // its own. For a card that is already open the PIN stays, as it may be the one this page
        // was opened for.
        if (isWaiting && Korund.get(KORUNDKEYS.ACTIVATED_CARD_PIN)) {
            forgetActivatedCardPin(cardID);
        }
    });
    // A PIN that is still there belongs to another card.
    useEffect(() => forgetOther(), []);

    // Navigation comes first. With the PIN removed before it, the form for the digits would be
    // rendered again while the page is on its way out.
    const leave = () => {
        Navigation.goBack(navigateBackTo);
        // Whoever leaves before the answer may have activated it all the same, and still wants the PIN.
        if (pin) {
            forgetActivatedCardPin(cardID);
        }
    };
    const activate = () => {
        // Placeholders for empty positions do not count as digits. Two digits and two placeholders
        // give a length of 2, which sets the error and sends nothing.
        const digits = lastFour.replaceAll(CONST.MAGIC_CODE_EMPTY_CHAR, '');
        input.current?.blur();
        setHasError(digits.length !== DIGITS);
        // The card may be undefined while it loads. Nothing is sent then, and the digits stay in
        // the field for another press.
        if (digits.length === DIGITS && card) {
            // The promise is not awaited, since the page learns the outcome from the store:
            // loading and errors from the card, success from the PIN.
            void activatePhysicalLedgerraCard(digits, card.cardID);
        }
    };
    const refusal = getLatestErrorMessage(card);
    // Waiting for activation is not the only reason to be here. A PIN on show, one that the holder
    // has not seen yet and a refusal each keep the page allowed for a card that no longer waits,
    // and loading keeps it allowed until the card is known.
    return (
        <PanelPage
            testID="ActivatePhysicalCardPage"
            title={translate('activateCardPage.title')}
            subtitle={card?.nameValuePairs?.cardTitle}
            isAllowed={isLoadingCard || isWaiting || !!pin || !!card?.hasUnseenPIN || !!refusal}
            onBackButtonPress={leave}
        >
            {pin ? (
                <ShownPIN pin={pin} onLeave={leave} />
            ) : (
                <>
                    <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap5]} keyboardShouldPersistTaps="handled">
                        <View style={styles.alignItemsCenter}>
                            <CardPreview />
                        </View>
                        <Text style={styles.textSupportingNormal}>{translate('activateCardPage.pleaseEnterLastFour')}</Text>
                        <MagicCodeInput
                            ref={input}
                            autoFocus
                            autoComplete="off"
                            maxLength={DIGITS}
                            shouldSubmitOnComplete={false}
                            value={lastFour}
                            accessibilityLabel={translate('activateCardPage.lastFour')}
                            errorText={hasError ? translate('activateCardPage.error.thatDidNotMatch') : ''}
                            isDisabled={!!card?.isLoading}
                            onChangeText={(typed) => {
                                setLastFour(typed);
                                // The complaint goes with the next keystroke and can come back
                                // when the digits are sent.
                                setHasError(false);
                            }}
                            onFulfill={activate}
                        />
                        {!!refusal && !card?.isLoading && <DotIndicatorMessage type="error" messages={{refusal}} />}
                    </ScrollView>
                    <FixedFooter>
                        <Button
                            success
                            large
                            text={translate('activateCardPage.activate')}
                            isLoading={!!card?.isLoading}
                            isDisabled={isOffline}
                            onPress={activate}
                        />
                    </FixedFooter>
                </>
            )}
        </PanelPage>
    );
}

/** Activates a card that has come by mail, out of the wallet or out of the chat that has announced it. */
export function ActivatePhysicalCardPage({route}: OwnCardRoute<{reportID?: string}>) {
    const {cardID = '', reportID = ''} = route.params;
    // Two routes lead to this page. The name of the route decides where back goes, and the report
    // ID is used just for the one out of the chat.
    const isInChat = route.name === SCREENS.CARD_ACTIVATION.ROOT;
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <ActivatePhysicalCardPageBase
                cardID={cardID}
                navigateBackTo={isInChat ? ROUTES.REPORT_WITH_ID.getRoute(reportID) : ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(cardID)}
            />
        </DelegateNoAccessWrapper>
    );
}
