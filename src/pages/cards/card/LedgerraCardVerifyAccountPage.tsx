/*
 * Ties the page for the magic code to the revealing of one card. The typed code goes through
 * reveal into revealVirtualCardDetails, and the rest of what the hook returns flows back into the
 * page as its state.
 */
import {revealVirtualCardDetails} from '@/libs/actions/Card/ownCards';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import {CardCodePage} from '../CardCodePage';
import {type OwnCardRoute, useOwnCard} from '../useOwnCard';
import {useRevealCard} from '../useRevealCard';

/** Shows the details of a card to whoever has the code that was just sent. */
export function LedgerraCardVerifyAccountPage({route}: OwnCardRoute) {
    const {cardID} = route.params;
    const isInChat = route.name === SCREENS.DOMAIN_CARD.DOMAIN_CARD_CONFIRM_MAGIC_CODE;
    const backTo = (isInChat ? ROUTES.SETTINGS_DOMAIN_CARD_DETAIL : ROUTES.SETTINGS_WALLET_DOMAIN_CARD).getRoute(cardID);
    const {reveal, ...state} = useRevealCard(cardID, backTo);
    const {card, isLoading} = useOwnCard(cardID);
    // A card is gone only once loading has ended without it. Testing for the card alone would show
    // the not-found page while the list is still on its way.
    return (
        <CardCodePage
            {...state}
            isGone={!card && !isLoading}
            textKey="cardPage.enterMagicCode"
            validateCodeActionErrorField="revealLedgerraCardDetails"
            backTo={backTo}
            handleSubmitForm={(validateCode) => void reveal(() => revealVirtualCardDetails(Number.parseInt(cardID, 10), validateCode))}
        />
    );
}
