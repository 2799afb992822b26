/*
 * Builds the page on which a holder sees one card: what is left to spend, the limit, a block for
 * each card listed and the links onward. The card comes from useOwnCard, and a loading indicator
 * stands in until there is one. Then listShownCards adds the companions from the same domain, and
 * OwnCard renders them in that order. Fraud and delegate access are judged once, for the card of
 * the route, and the result is handed to all blocks alike.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AddToWalletButton} from '@/components/cards/AddToWalletButton';
import {CardPreview} from '@/components/cards/CardPreview';
import {RedDotCardSection} from '@/components/cards/RedDotCardSection';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useCurrencyForLedgerraCard} from '@/hooks/cards/useCurrencyForLedgerraCard';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openCardDetailsPage} from '@/libs/actions/Card/ledgerraCards';
import {openPersonalDetails} from '@/libs/actions/User/profile';
import {getDomainCards, isLedgerraCard} from '@/libs/model/CardUtils';
import {buildCannedSearchQuery} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {Card, CardList, Maybe} from '@/types';
import {type OwnCardRoute, useOwnCard} from '../useOwnCard';
import {PhysicalCardBlock, VirtualCardBlock} from './cardBlocks';

const {FRAUD_TYPES, LIMIT_TYPES} = CONST.LEDGERRA_CARD;

/** What a limit is called, and what it means for the holder. */
export function getLimitTypeTranslationKeys(limitType: Maybe<string>) {
    switch (limitType) {
        case LIMIT_TYPES.SMART:
            // The const assertion keeps the keys as literal types, where they would otherwise
            // widen to string.
            return {limitNameKey: 'cardPage.smartLimit.name', limitTitleKey: 'cardPage.smartLimit.title'} as const;
        case LIMIT_TYPES.MONTHLY:
            return {limitNameKey: 'cardPage.monthlyLimit.name', limitTitleKey: 'cardPage.monthlyLimit.title'} as const;
        case LIMIT_TYPES.FIXED:
            return {limitNameKey: 'cardPage.fixedLimit.name', limitTitleKey: 'cardPage.fixedLimit.title'} as const;
        default:
            // A missing or unknown type is no error. Both keys are undefined then, and the page
            // leaves out the sentence about the limit.
            return {limitNameKey: undefined, limitTitleKey: undefined};
    }
}

/**
 * A travel card is not plastic here even without isVirtual. A card with no nameValuePairs at all
 * counts as plastic.
 */
const isPlastic = ({nameValuePairs}: Card) => !nameValuePairs?.isVirtual && !nameValuePairs?.isTravelCard;

/**
 * Takes both marks: a virtual card without issuedBy is one that came along with another card, and
 * may be listed beside it.
 */
const isAdminIssuedVirtual = ({nameValuePairs}: Card) => !!nameValuePairs?.issuedBy && !!nameValuePairs.isVirtual;

/**
 * The card, and the virtual ones of its domain that have come with it. What an administrator has issued has a limit of its own and stands alone,
 * and so does every plastic card: nobody could tell two of them apart on one page.
 */
export function listShownCards(cards: Maybe<CardList>, card: Card): Card[] {
    // A card issued by an administrator skips the lookup and stays alone. A domain without an
    // entry gives an empty list, so the card itself is still shown.
    const others = isAdminIssuedVirtual(card) ? [] : (getDomainCards(cards)[card.domainName ?? ''] ?? []);
    // Take 7 as virtual and issued by an administrator, 8 and 9 as plastic, and 10 as virtual
    // without an issuer, all in one domain. For card 8 the list becomes 8 and 10: 9 is dropped as
    // plastic and 7 for its issuer. Comparing the IDs keeps card 8 from appearing twice, which
    // would also give React two equal keys.
    const isCompanion = (one: Card) => one.cardID !== card.cardID && isLedgerraCard(one) && !isPlastic(one) && !isAdminIssuedVirtual(one);
    // The requested card goes first and past the filter, so the list has at least one entry
    // whatever kind of card it is.
    return [card, ...others.filter(isCompanion)];
}

/**
 * The policy ID is the first group of the pattern, turned to upper case. A domain name that does
 * not match gives an empty ID instead of an error.
 */
const getPolicyIDOf = ({domainName = ''}: Card) => CONST.REGEX.LEDGERRA_POLICY_DOMAIN_NAME.exec(domainName)?.[1]?.toUpperCase() ?? '';

function OwnCard({card, cards, isInChat}: {card: Card; cards: readonly Card[]; isInChat: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isDelegateAccessRestricted} = useDelegateAccess();
    // The amount left and the limit are both printed in this currency, which is looked up by the
    // policy in the card's domain name.
    const currency = useCurrencyForLedgerraCard({policyID: getPolicyIDOf(card)});
    // The default matters for the hold below: without it a card that lacks the field would differ
    // from NONE and count as held.
    const {availableSpend, cardID, fraud = FRAUD_TYPES.NONE, nameValuePairs} = card;
    const {limitNameKey, limitTitleKey} = getLimitTypeTranslationKeys(nameValuePairs?.limitType);
    const holder = useCurrentUserPersonalDetails();
    const isOnHold = fraud !== FRAUD_TYPES.NONE;
    // Spread into each block, so a companion cannot be revealed either while the card of the route
    // is on hold or a delegate is looking. The wallet button follows the same flag.
    const block = {isInChat, canReveal: !isOnHold && !isDelegateAccessRestricted};
    // Depends on the ID, so the details are asked for again if the page is given another card
    // without being mounted anew.
    useEffect(() => openCardDetailsPage(cardID), [cardID]);
    useEffect(() => openPersonalDetails(), []);
    return (
        <>
            <View style={[styles.alignItemsCenter, styles.pv5]}>
                <CardPreview />
            </View>
            {isOnHold && <RedDotCardSection title={translate('cardPage.fraudHold.title')} description={translate('cardPage.fraudHold.text')} />}
            <View style={[styles.ph5, styles.pb5, styles.gap1]}>
                <Text style={styles.textLabelSupporting}>{translate('cardPage.availableSpend')}</Text>
                <Text style={[styles.textHeadlineH1, styles.textTabular]}>{convertToDisplayString(availableSpend, currency)}</Text>
                {!!limitNameKey && !!limitTitleKey && (
                    <Text style={styles.textSupportingNormal}>
                        <Text style={styles.textStrong}>{translate(limitNameKey)}</Text>
                        {'. '}
                        {translate(limitTitleKey, {formattedLimit: convertToDisplayString(nameValuePairs?.unapprovedExpenseLimit, currency)})}
                    </Text>
                )}
            </View>
            {cards.map((one) => {
                // The name needs its capital, because JSX takes a lower-case one for a built-in
                // element. A travel card lands in the virtual block, which knows to show its
                // security code in place of a number.
                const Block = isPlastic(one) ? PhysicalCardBlock : VirtualCardBlock;
                return <Block key={one.cardID} card={one} {...block} />;
            })}
            {block.canReveal && (
                <AddToWalletButton
                    card={card}
                    cardHolderName={holder?.displayName ?? ''}
                    cardDescription={nameValuePairs?.cardTitle || translate('workspace.ledgerraCard.title')}
                    style={[styles.ph5, styles.pv3]}
                />
            )}
            <MenuItem
                icon="Receipt"
                title={translate('cardPage.expenses')}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery({cardID: String(cardID)})}))}
            />
        </>
    );
}

/** A card as its holder sees it: what it may still spend, and how to use it. */
export function LedgerraCardPage({route}: OwnCardRoute) {
    const {translate} = useLocalize();
    const {card, cards, isLoading} = useOwnCard(route.params.cardID);
    const isInChat = route.name === SCREENS.DOMAIN_CARD.DOMAIN_CARD_DETAIL;
    // Loading counts as allowed, so the page is not refused before the cards are there. An empty
    // card title falls back to the general one, for which the double bar is needed: the nullish
    // operator would keep the empty string.
    return (
        <ConnectionLayout
            testID="LedgerraCardPage"
            title={card?.nameValuePairs?.cardTitle || translate('workspace.ledgerraCard.title')}
            isAllowed={!!card || isLoading}
            backTo={isInChat ? undefined : ROUTES.SETTINGS_WALLET}
        >
            {card ? <OwnCard card={card} cards={listShownCards(cards, card)} isInChat={isInChat} /> : <FullScreenLoadingIndicator />}
        </ConnectionLayout>
    );
}
