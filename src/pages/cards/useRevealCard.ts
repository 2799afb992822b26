/*
 * Runs a request for a card's details that the caller hands in, and files its outcome by card ID
 * in the card context: the details, an error key and a loading flag. One kind of failure travels
 * back with the person through that context. Every other failure stays in this hook's own state,
 * for the page that asked.
 */
import {useState} from 'react';
import {useLedgerraCardContext} from '@/hooks/cards/useLedgerraCardContext';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {RevealedCardDetails, RevealFailure} from '@/libs/actions/Card/ownCards';
import {Navigation} from '@/libs/Navigation';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Errors} from '@/types';

/** Whatever has failed: the key of a text, or something that nobody has foreseen. */
const toFailure = (error: unknown) => (typeof error === 'string' ? (error as RevealFailure) : 'cardPage.cardDetailsLoadingFailure');

/** Asks for the details of a card, keeps them in memory and leads back to the card. A wrong code keeps the page. */
export function useRevealCard(cardID: string, backTo: string) {
    const {isCardDetailsLoading, setCardsDetails, setCardsDetailsErrors, setIsCardDetailsLoading} = useLedgerraCardContext();
    const [validateError, setValidateError] = useState<Errors>({});
    const isFocused = useIsScreenFocused();
    // The answer may come after the person has moved to another screen, and going back then would
    // close the wrong one.
    const leave = useStableCallback(() => {
        if (isFocused) {
            Navigation.goBack(backTo);
        }
    });
    const reveal = async (ask: () => Promise<RevealedCardDetails>) => {
        // The updater form spreads what is known at that moment, so entries of other cards survive
        // even if they changed during the request.
        setIsCardDetailsLoading((known) => ({...known, [cardID]: true}));
        try {
            const {cvv, expiration, pan} = await ask();
            setCardsDetails((known) => ({...known, [cardID]: {cvv, expiration, pan}}));
            setCardsDetailsErrors((known) => ({...known, [cardID]: ''}));
            leave();
        } catch (error) {
            const failure = toFailure(error);
            // This failure leaves the page just as success does, so its key goes to the context,
            // because the state of this hook ends with the page.
            if (failure === 'cardPage.missingPrivateDetails') {
                setCardsDetailsErrors((known) => ({...known, [cardID]: failure}));
                leave();
            } else {
                setValidateError(getMicroSecondKorundErrorWithTranslationKey(failure));
            }
        } finally {
            // Runs after success and failure alike, so a rejected request can't leave the card
            // loading.
            setIsCardDetailsLoading((known) => ({...known, [cardID]: false}));
        }
    };
    return {reveal, validateError, clearError: () => setValidateError({}), isLoading: !!isCardDetailsLoading[cardID]};
}
