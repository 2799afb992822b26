/*
 * Offers the cards of the feed that are still free and stores the chosen one in the assignment.
 * The feed key from the address is split into a feed name and an account, with which the server is
 * asked for fresh data, while the list itself is computed from the store. From here the way leads
 * to the start date or, when that is settled, to the confirmation.
 */
import {useEffect} from 'react';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {openAssignFeedCardPage, setAssignCardStepAndData} from '@/libs/actions/Card';
import {getCustomOrFormattedFeedName, getFeedListKeyOf, getFilteredCardList, maskCardNumber, parseCompanyCardFeed} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {ChoiceStep} from '../ChoiceStep';
import {type AssignmentStepProps, withAssignment} from './withAssignment';

/** Which of the feed's free cards the member gets. */
function CardSelection({feed: feedKey, card, place}: AssignmentStepProps) {
    const {translate} = useLocalize();
    const [feeds] = useCardFeeds(place.policyID);
    const feed = feeds?.[feedKey];
    // The whole key finds the feed and its card list; the name alone serves for the request, the
    // icon, the masking and the title.
    const {feed: feedName, accountID} = parseCompanyCardFeed(feedKey);
    // Another admin may have given one away meanwhile.
    useEffect(() => openAssignFeedCardPage(place.policyID, feedName, accountID), [place.policyID, feedName, accountID]);
    // The result has the card number for display as its key and the encrypted number as its value.
    // The choices and the lookup in choose both rely on this direction.
    const freeCards = useComputed(
        () => getFilteredCardList(Korund.get(getFeedListKeyOf(feedKey)), feed?.accountList, Korund.getAll(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST)),
        [feedKey, feed?.accountList],
    );
    // Shared by the list and the empty page, so that header and way back are the same whether or
    // not cards are left.
    const page = {testID: 'CardSelectionStep', title: translate('workspace.companyCards.assignCard'), onBackButtonPress: () => Navigation.goBack()};

    const choose = (encryptedCardNumber: string) => {
        // ChoiceStep hands back the encrypted number, so the number for display is looked up in
        // reverse. With {'1234': 'abc'}, choosing 'abc' gives '1234'; if the entry has gone from
        // the list meanwhile, the number is an empty string.
        const [cardNumber = ''] = Object.entries(freeCards).find(([, sent]) => sent === encryptedCardNumber) ?? [];
        setAssignCardStepAndData({cardToAssign: {encryptedCardNumber, cardNumber}, isEditing: false});
        const {WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_CONFIRMATION: confirmation, WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_TRANSACTION_START_DATE: startDate} = ROUTES;
        // A dateOption in the assignment means that the start date is settled, so its page is
        // skipped.
        Navigation.navigate((card.dateOption ? confirmation : startDate).getRoute(place));
    };
    const choices = Object.entries(freeCards).map(([cardNumber, value]) => ({
        value,
        text: maskCardNumber(cardNumber, feedName),
        leftElement: <CardFeedIcon selectedFeed={feedName} />,
    }));
    return choices.length > 0 ? (
        <ChoiceStep
            {...page}
            question={translate('workspace.companyCards.assignment.chooseCard')}
            text={translate('workspace.companyCards.assignment.chooseCardText', {
                name: getCustomOrFormattedFeedName(feedName, feed?.customFeedName) ?? feedName,
            })}
            choices={choices}
            initialValue={card.encryptedCardNumber}
            error={translate('workspace.companyCards.assignment.chooseCardError')}
            onNext={choose}
        />
    ) : (
        <PanelPage {...page}>
            <EmptyPage
                title={translate('workspace.companyCards.assignment.noFreeCards')}
                subtitle={translate('workspace.companyCards.assignment.noFreeCardsText')}
            />
        </PanelPage>
    );
}

export const CardSelectionStepPage = withAssignment(CardSelection);
