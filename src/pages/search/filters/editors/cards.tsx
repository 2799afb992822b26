/*
 * Lets the user choose single cards and whole card feeds for a search. The working choice is one
 * flat list of card IDs: the stored feeds and cards are turned into it, and a feed row counts as
 * ticked when its cards are all in the list. Saving folds the list back into ticked feeds plus the
 * cards that those feeds don't cover. Ticks and resets stay in local state until then.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {type ListItemProps, SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    buildCardFeedsData,
    buildCardsData,
    type CardFilterItem,
    type CardFilterItems,
    COMPANY_CARD_FEED_ICON_NAMES,
    generateSelectedCards,
    getDomainFeedData,
    getSelectedCardsFromFeeds,
} from '@/libs/model/CardUtils';
import {FILTER_KEYS} from '@/libs/model/SearchQueryUtils';
import {useFilterForm} from '../form/useFilterForm';
import {includesText, readList} from '../form/values';
import {saveFilter} from '../navigation';
import {FilterScreen} from '../parts/FilterScreen';
import {SearchFilterPageFooterButtons} from '../parts/SearchFilterPageFooterButtons';

const PICTURE = {width: 40, height: 26};

/** A card has the avatar of its holder, a feed the picture of its bank. */
export function CardListItem(props: ListItemProps<CardFilterItem>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {item, onSelectRow} = props;
    // Set only for a row that asks for the avatar and whose holder is known. It also places the
    // picture: beside an avatar the bank's picture moves to the right, otherwise it takes the
    // left.
    const accountID = item.shouldShowOwnersAvatar ? item.cardOwnerPersonalDetails?.accountID : undefined;
    // The name is left out when the row's text already shows it. Missing parts are false or
    // undefined and are filtered out before the join, so a card with nothing but its last digits
    // gets no stray separator.
    const details = [item.cardName !== item.text && item.cardName, item.lastFourPAN, item.isVirtual && translate('workspace.ledgerraCard.virtual')];
    const picture = <Icon src={item.bankIcon.icon} {...PICTURE} additionalStyles={accountID ? styles.ml3 : styles.mr3} />;
    const row = {
        ...item,
        text: item.text ?? translate('common.card'),
        accountID,
        alternateText: details.filter(Boolean).join(' • '),
        ...(accountID ? {rightElement: picture} : {leftElement: picture}),
    };
    // The spread comes first so that `item` and `onSelectRow` replace those in the props. The
    // handler gets the item as it came in, without the texts that were made here for display.
    return <UserListItem<CardFilterItem> {...props} item={row} onSelectRow={() => onSelectRow(item)} shouldUseDefaultRightHandSideCheckmark />;
}

const inOrder = ({selected, unselected}: CardFilterItems) => [...selected, ...unselected];

function CardChoice() {
    const {translate} = useLocalize();
    const form = useFilterForm();
    const illustrations = useThemeIllustrations();
    const feedIcons = useMemoizedLazyIllustrations(COMPANY_CARD_FEED_ICON_NAMES);
    const [ownCards] = useKorund(KORUNDKEYS.CARD_LIST);
    const [workspaceFeeds] = useKorund(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST);
    const [searchText, setSearchText] = useState('');
    // Undefined until the first tick or reset, so the stored choice shows through and still
    // follows cards that load late. An empty array is different: it means that nothing is chosen.
    const [choice, setChoice] = useState<string[]>();
    // Unticking every row by hand also ends in an empty choice, so a reset needs its own flag for
    // `save` to tell the two apart.
    const [isReset, setIsReset] = useState(false);

    // Rows keep the places that the stored choice gives them
    const {storedIDs, feeds, cards, closedCards} = useComputed(() => {
        const ids = generateSelectedCards(ownCards, workspaceFeeds, readList(form, FILTER_KEYS.FEED), readList(form, FILTER_KEYS.CARD_ID));
        return {
            storedIDs: ids,
            feeds: inOrder(buildCardFeedsData(workspaceFeeds, getDomainFeedData(workspaceFeeds), ids, translate, illustrations, feedIcons)),
            cards: inOrder(buildCardsData(workspaceFeeds, ownCards, ids, illustrations, feedIcons)),
            closedCards: inOrder(buildCardsData(workspaceFeeds, ownCards, ids, illustrations, feedIcons, true)),
        };
    }, [form, ownCards, workspaceFeeds, translate, illustrations, feedIcons]);

    const cardIDs = choice ?? storedIDs;
    // A feed row stands for all of its cards, a card row for itself, so ticking and unticking need
    // no separate case for feeds.
    const listCardsOf = (row: CardFilterItem) => row.correspondingCards ?? [row.keyForList];
    const isTicked = (row: CardFilterItem) => listCardsOf(row).every((cardID) => cardIDs.includes(cardID));
    // With card 1 ticked in a feed of 1, 2 and 3, the feed isn't ticked yet: a press adds 2 and 3,
    // and the Set drops the second 1. The next press takes out all three, which unticks their own
    // rows too.
    const toggle = (row: CardFilterItem) =>
        setChoice(isTicked(row) ? cardIDs.filter((cardID) => !listCardsOf(row).includes(cardID)) : [...new Set([...cardIDs, ...listCardsOf(row)])]);
    const save = () => {
        // Goes through the full list of feeds and not the rows on screen, so a ticked feed that
        // the search text hides is still saved.
        const feed = feeds.filter(isTicked).map(({cardFeedKey}) => cardFeedKey);
        const covered = getSelectedCardsFromFeeds(ownCards, workspaceFeeds, feed);
        // A feed whose cards the device doesn't know has no row, and only a reset takes it out of the search
        const unlisted = isReset ? [] : readList(form, FILTER_KEYS.FEED).filter((key) => !feeds.some(({cardFeedKey}) => cardFeedKey === key));
        // If cards 1, 2 and 9 are chosen and the ticked feed covers 1 and 2, only 9 is saved as a
        // card. Feeds without a row are added back here, as they can't be found by their ticks.
        saveFilter({cardID: cardIDs.filter((cardID) => !covered.includes(cardID)), feed: [...feed, ...unlisted]});
    };
    const reset = () => {
        // Setting undefined instead would bring the stored choice back.
        setChoice([]);
        setIsReset(true);
    };

    // One matching part is enough. The translated word for a virtual card counts as a part because
    // the row shows it.
    const matches = ({text, lastFourPAN, cardName, isVirtual}: CardFilterItem) =>
        [text, lastFourPAN, cardName, isVirtual ? translate('workspace.ledgerraCard.virtual') : undefined].some((part) => includesText(part, searchText));
    // Ticks are added here from the current choice, after the lists are built, so a press changes
    // the marks without building or sorting the lists again.
    const toRows = (rows: CardFilterItem[]) => rows.filter(matches).map((row) => ({...row, isSelected: isTicked(row)}));
    const sections = [
        {title: translate('searchFilters.cards.feeds'), data: toRows(feeds)},
        {title: translate('searchFilters.cards.single'), data: toRows(cards)},
        {title: translate('searchFilters.cards.closed'), data: toRows(closedCards)},
    ].filter(({data}) => data.length > 0);

    // The search field depends on the number of rows before filtering. Counting the matches would
    // take the field away while the user types.
    return (
        <SelectionListWithSections<CardFilterItem>
            sections={sections}
            ListItem={CardListItem}
            canSelectMultiple
            onSelectRow={toggle}
            textInputLabel={feeds.length + cards.length + closedCards.length >= CONST.STANDARD_LIST_ITEM_LIMIT ? translate('common.search') : undefined}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={sections.length === 0 ? translate('common.noResultsFound') : ''}
            footerContent={<SearchFilterPageFooterButtons resetChanges={reset} applyChanges={save} />}
            shouldShowTooltips
            shouldStopPropagation
        />
    );
}

export function SearchFiltersCardPage() {
    return (
        <FilterScreen testID="SearchFiltersCardPage" filterKey={FILTER_KEYS.CARD_ID}>
            <CardChoice />
        </FilterScreen>
    );
}
