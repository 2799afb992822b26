/*
 * Renders the rows for one card on its holder's page, with one block for virtual and travel cards
 * and another for plastic. The virtual block reads details, failures and loading from a shared
 * context under the card's ID. Its button does not fetch anything itself: it leads to the page for
 * the magic code, and the row turns into the details once the context has them. The plastic block
 * follows the state of the card, from waiting for issue over activation to being open. Without
 * canReveal, revealing, reporting, adding shipping details, activating and replacing are not
 * offered.
 */
import {CONST} from '@/CONST';
import {CardDetails} from '@/components/cards/CardDetails';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useLedgerraCardContext} from '@/hooks/cards/useLedgerraCardContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {RevealFailure} from '@/libs/actions/Card/ownCards';
import {resetValidateActionCodeSent} from '@/libs/actions/User';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {formatCardExpiration, isCardPendingActivate, isCardPendingIssue, maskCard} from '@/libs/model/CardUtils';
import {arePersonalDetailsMissing} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Card} from '@/types';
import {describeHomeAddress} from '../describeHomeAddress';

const HIDDEN_CVV = '•••';

type CardBlockProps = {
    card: Card;
    /** The card was opened out of a chat. */
    isInChat: boolean;
    /** False for those who act for somebody, and while something is the matter with the card. */
    canReveal: boolean;
};

/** The number of a virtual card, or the security code of a travel card, behind a button that shows them. */
export function VirtualCardBlock({card: {cardID, nameValuePairs}, isInChat, canReveal}: CardBlockProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // Gives a function, so that the lock is checked at the moment of a press and not when the
    // block is rendered.
    const isUnlocked = useUnlockedAccess();
    const {cardsDetails, cardsDetailsErrors, isCardDetailsLoading} = useLedgerraCardContext();
    const [personalDetails] = useKorundWithSnapshot(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    const isTravelCard = !!nameValuePairs?.isTravelCard;
    // The context has no entry for a card that has not been revealed. The empty object lets the
    // fields come out as undefined then.
    const {cvv, expiration = '', pan} = cardsDetails[cardID] ?? {};
    // The flag is part of the test, so details that are already in the context disappear again
    // when the card is put on hold. A travel card needs just its security code to count as
    // revealed, any other card its number.
    const isRevealed = canReveal && !!(isTravelCard ? cvv : pan);
    // Both undefined and the empty string mean that nothing failed, which is why the messages
    // below check for a truthy value before they translate it.
    const failure = cardsDetailsErrors[cardID] as RevealFailure | '' | undefined;
    const isLoading = !!isCardDetailsLoading[cardID];

    const reveal = () => {
        // The lock is asked about first, so a locked account gets neither to the form for missing
        // details nor to the code.
        if (!isUnlocked()) {
            return;
        }
        // A travel card is let through, since its details are shown without an address. Personal
        // details that are not in the store yet do not count as missing: the request goes on, and
        // the failure for missing details is handled further down.
        if (!isTravelCard && personalDetails && arePersonalDetailsMissing(personalDetails)) {
            Navigation.navigate(ROUTES.SETTINGS_WALLET_CARD_MISSING_DETAILS.getRoute(cardID));
            return;
        }
        // The next page sends a code of its own.
        resetValidateActionCodeSent();
        // Chat and wallet have separate routes to the same page. Taking the matching one matters
        // for the way back, which that page works out from the name of its route.
        const route = isInChat ? ROUTES.SETTINGS_DOMAIN_CARD_CONFIRM_MAGIC_CODE : ROUTES.SETTINGS_WALLET_DOMAIN_CARD_CONFIRM_MAGIC_CODE;
        Navigation.navigate(route.getRoute(cardID));
    };
    // Stops at a locked account just as revealing does, but does not look at the personal details:
    // a report must be possible without them.
    const report = () => {
        if (!isUnlocked()) {
            return;
        }
        Navigation.navigate((isInChat ? ROUTES.SETTINGS_DOMAIN_CARD_REPORT_FRAUD : ROUTES.SETTINGS_REPORT_FRAUD).getRoute(cardID));
    };
    const updateAddress = () => {
        // Called from the address of revealed details, which a travel card does not have.
        const route = isInChat ? ROUTES.SETTINGS_DOMAIN_CARD_UPDATE_ADDRESS : ROUTES.SETTINGS_WALLET_CARD_DIGITAL_DETAILS_UPDATE_ADDRESS;
        Navigation.navigate(route.getRoute(cardID));
    };
    // Revealed details and the masked row exclude each other, and a failure is shown just beside
    // the masked row. Missing personal details get a message of their own, because that text
    // carries a link: it is rendered as HTML and needs the full URL, environment included. Other
    // failures are plain translated text.
    return (
        <>
            {isRevealed && isTravelCard && <CardDetails cvv={cvv} />}
            {isRevealed && !isTravelCard && (
                <CardDetails
                    pan={pan}
                    expiration={formatCardExpiration(expiration)}
                    cvv={cvv}
                    address={describeHomeAddress(personalDetails, translate)}
                    onUpdateAddressPress={updateAddress}
                />
            )}
            {!isRevealed && (
                <MenuItemWithTopDescription
                    description={translate(isTravelCard ? 'cardPage.travelCardCvv' : 'cardPage.virtualCardNumber')}
                    title={isTravelCard ? HIDDEN_CVV : maskCard('')}
                    interactive={false}
                    shouldShowRightComponent={canReveal}
                    rightComponent={
                        <Button
                            small
                            text={translate(isTravelCard ? 'cardPage.cardDetails.revealCvv' : 'cardPage.cardDetails.revealDetails')}
                            isLoading={isLoading}
                            isDisabled={isLoading || isOffline}
                            onPress={reveal}
                        />
                    }
                />
            )}
            {!isRevealed && failure === 'cardPage.missingPrivateDetails' && (
                <MessageText
                    isHTML
                    message={translate('cardPage.missingPrivateDetails', {
                        missingDetailsLink: `${getKnownEnvironmentURL()}/${ROUTES.SETTINGS_WALLET_CARD_MISSING_DETAILS.getRoute(cardID)}`,
                    })}
                    style={[styles.ph5, styles.pb3, styles.textLabelError]}
                />
            )}
            {!isRevealed && !!failure && failure !== 'cardPage.missingPrivateDetails' && (
                <DotIndicatorMessage type="error" messages={{failure: translate(failure)}} style={[styles.ph5, styles.pb3]} />
            )}
            {canReveal && (
                <MenuItem
                    icon="Flag"
                    title={translate(isTravelCard ? 'cardPage.reportTravelFraud' : 'cardPage.reportFraud')}
                    shouldShowRightIcon
                    onPress={report}
                />
            )}
        </>
    );
}

/** The plastic card, with the one thing that is to be done about it. */
export function PhysicalCardBlock({card, canReveal}: CardBlockProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isUnlocked = useUnlockedAccess();
    const [pin] = useKorundWithSnapshot(KORUNDKEYS.ACTIVATED_CARD_PIN);
    const {cardID, hasUnseenPIN, lastFourPAN, state} = card;
    // These are two different waits. Before the card is issued the holder may have to add shipping
    // details, and once it is on its way what remains is to activate it.
    const isWaiting = isCardPendingIssue(card);
    const isOnItsWay = isCardPendingActivate(card);
    // Serves the row for the PIN as well, since the activation page shows a stored PIN, or asks
    // for the digits again when the card has one that was not seen.
    const activate = () => Navigation.navigate(ROUTES.SETTINGS_WALLET_CARD_ACTIVATE.getRoute(cardID));
    // The row for the PIN is held back while the card is on its way, as a stored PIN must then
    // belong to another card. After that, either the PIN in the store or the mark on the card
    // brings it up. Replacing is offered for an open card and checks the lock on the press.
    return (
        <>
            {!!lastFourPAN && (
                <MenuItemWithTopDescription description={translate('cardPage.physicalCard.number')} title={maskCard(lastFourPAN)} interactive={false} />
            )}
            {isWaiting && <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('cardPage.physicalCard.waitingForDetails')}</Text>}
            {isWaiting && canReveal && (
                <MenuItem
                    icon="Home"
                    title={translate('cardPage.physicalCard.addShippingDetails')}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.MISSING_PERSONAL_DETAILS)}
                />
            )}
            {isOnItsWay && <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('cardPage.physicalCard.onItsWay')}</Text>}
            {isOnItsWay && canReveal && (
                <Button success large text={translate('cardPage.physicalCard.activate')} onPress={activate} style={[styles.mh5, styles.mb3]} />
            )}
            {!isOnItsWay && (!!pin || hasUnseenPIN) && (
                <MenuItem icon="Key" title={translate('cardPage.physicalCard.showPIN')} shouldShowRightIcon onPress={activate} />
            )}
            {state === CONST.LEDGERRA_CARD.STATE.OPEN && canReveal && (
                <MenuItem
                    icon="Flag"
                    title={translate('cardPage.physicalCard.replace')}
                    shouldShowRightIcon
                    onPress={() => isUnlocked() && Navigation.navigate(ROUTES.SETTINGS_WALLET_REPORT_CARD_LOST_OR_DAMAGED.getRoute(cardID))}
                />
            )}
        </>
    );
}
