/*
 * Shows the rows of company cards and of Ledgerra Cards, each in a narrow and a table layout, and
 * the icons of the card feeds. The two draw functions take the layout and return the render
 * function, so both layouts show the same cards. Variants are made by spreading changes over a few
 * base objects, which themselves stay unchanged.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {WorkspaceCompanyCardTableItem} from '@/pages/workspace/companyCards/table/WorkspaceCompanyCardTableItem';
import {WorkspaceCardListRow} from '@/pages/workspace/ledgerraCard/list/WorkspaceCardListRow';
import type {Card, CombinedCardFeed} from '@/types';
import {BEN, MAYA} from '../../../tests/builders/people';
import type {Family} from '../../types';

const {VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {BANK, LIMIT_TYPES, STATE} = CONST.LEDGERRA_CARD;
const COLUMN_COUNT = 3;
/**
 * The domainID is the same 5 that the cards carry as fundID, so keep the two equal.
 */
const FEED: CombinedCardFeed = {feed: VISA, domainID: 5, preferredPolicy: 'A'};
/**
 * Spread over a card, it gives a copy with an error while the base card stays without one.
 */
const REFUSED = {errors: {1700000000000000: 'Maya has removed this card already.'}};

const companyCard: Card = {cardID: 1, accountID: MAYA.accountID, fundID: 5, bank: VISA, state: STATE.OPEN};
const ledgerraCard: Card = {
    cardID: 2,
    accountID: MAYA.accountID,
    bank: BANK,
    fundID: 5,
    state: STATE.OPEN,
    lastFourPAN: '7018',
    nameValuePairs: {cardTitle: 'Stage props', isVirtual: true, limitType: LIMIT_TYPES.MONTHLY, unapprovedExpenseLimit: 250_000},
};
/**
 * Takes the place of the whole nameValuePairs object instead of being merged into it, so that card
 * has no limitType and no isVirtual. The long title and the ten-digit limit press on the width of
 * the row.
 */
const longNames = {cardTitle: 'Everything that a stage needs before the doors are opened', unapprovedExpenseLimit: 2_147_483_500};

/**
 * The first call fixes the layout and the second draws. The family therefore calls it once with
 * true or false and stores the function that comes back.
 */
const drawCompanyCards = (isNarrow: boolean) => () => {
    // Holds what the four rows have in common. It is spread first, so a prop written after it on a
    // row wins.
    const row = {policyID: 'A', feed: FEED, shouldUseNarrowTableLayout: isNarrow, columnCount: COLUMN_COUNT, hasNames: true, onPress: () => {}};
    // An unassigned card has neither a cardholder nor an assignedCard. It is drawn twice, with
    // assigning allowed and disabled.
    const free = {keyForList: 'free', cardName: '411111XXXXXX7788', isAssigned: false};
    // assignedCard is added on the rows, so that one can have the plain card and the other the
    // card with an error.
    const assigned = {keyForList: 'assigned', cardName: '411111XXXXXX5561', customCardName: "Maya's card", cardholder: MAYA, isAssigned: true};
    return (
        <View>
            <WorkspaceCompanyCardTableItem {...row} item={free} isAssigningCardDisabled={false} />
            <WorkspaceCompanyCardTableItem {...row} item={{...free, cardName: '411111XXXXXX7796'}} isAssigningCardDisabled />
            <WorkspaceCompanyCardTableItem {...row} item={{...assigned, assignedCard: companyCard}} isAssigningCardDisabled={false} />
            <WorkspaceCompanyCardTableItem {...row} item={{...assigned, assignedCard: {...companyCard, ...REFUSED}}} isAssigningCardDisabled={false} />
        </View>
    );
};

const drawLedgerraCards = (isNarrow: boolean) => () => {
    // The holder is given both as a person and as a name. displayName may be missing, hence the
    // fallback to a string. The second row replaces both, and they have to change together to
    // describe one person.
    const row = {policyID: 'A', fundID: 5, currency: 'USD', isNarrow, isNew: false, cardholder: MAYA, holderName: MAYA.displayName ?? ''};
    return (
        <View>
            <WorkspaceCardListRow {...row} card={ledgerraCard} />
            <WorkspaceCardListRow
                {...row}
                card={{...ledgerraCard, lastFourPAN: '', nameValuePairs: longNames}}
                cardholder={BEN}
                holderName={BEN.displayName ?? ''}
            />
            <WorkspaceCardListRow {...row} card={ledgerraCard} isNew />
            <WorkspaceCardListRow {...row} card={{...ledgerraCard, ...REFUSED}} />
        </View>
    );
};

/**
 * Only the table layouts are marked as wide, to match the false that they pass for isNarrow.
 */
export const cardRows: Family = {
    name: 'CardRows',
    examples: [
        {name: 'Company cards', render: drawCompanyCards(true)},
        {name: 'Company cards in a table', isWide: true, render: drawCompanyCards(false)},
        {name: 'Ledgerra Cards', render: drawLedgerraCards(true)},
        {name: 'Ledgerra Cards in a table', isWide: true, render: drawLedgerraCards(false)},
        {
            name: 'Feeds',
            // The feed doubles as the key, so the list must not repeat one. The last icon stands
            // outside the list because it is chosen by a flag and has no selectedFeed.
            render: () => (
                <View style={{flexDirection: 'row', gap: 12}}>
                    {[VISA, CONST.COMPANY_CARD.FEED_BANK_NAME.CHASE, CONST.COMPANY_CARD.FEED_BANK_NAME.CSV].map((feed) => (
                        <CardFeedIcon key={feed} selectedFeed={feed} />
                    ))}
                    <CardFeedIcon isLedgerraCardFeed />
                </View>
            ),
        },
    ],
};
