/*
 * Sets up the general Table for the cards of one feed: which columns it has, how it compares and
 * searches rows, and how it draws them. Comparing and searching are left to cardRows. A wide
 * screen has a header to sort by; a narrow one has none, so a hook takes over the order through
 * the table's ref.
 */
import {type RefObject, useEffect, useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Table} from '@/components/kit/lists/Table';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import type {ActiveSorting, TableMethods} from '@/hooks/lists/useTableContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {CombinedCardFeed} from '@/types';
import {type CompanyCardRow, compareCompanyCards, isCompanyCardInSearch} from './cardRows';
import {WorkspaceCompanyCardTableItem} from './WorkspaceCompanyCardTableItem';

/** Where there are no titles to press, the cards stand by member. The order from before comes back with the titles. */
function useNarrowSorting(table: RefObject<TableMethods | null>, isNarrow: boolean): void {
    // Holds the wide order while the screen is narrow, and by being set also tells that the switch
    // has been made.
    const saved = useRef<ActiveSorting | undefined>(undefined);
    useEffect(() => {
        // Without the second check another run in the narrow layout would save the member order
        // over the one to be brought back. The order has to be read before it is replaced.
        if (isNarrow && !saved.current) {
            saved.current = table.current?.getActiveSorting();
            table.current?.updateSorting({columnKey: 'member', order: 'asc'});
        } else if (!isNarrow && saved.current) {
            // Cleared after the order is back, so that the next narrow turn saves afresh.
            table.current?.updateSorting(saved.current);
            saved.current = undefined;
        }
    }, [table, isNarrow]);
}

type WorkspaceCompanyCardsTableProps = {
    policyID: string;
    feed: CombinedCardFeed;
    cards: readonly CompanyCardRow[];
    isAssigningCardDisabled: boolean;
    onAssignCard: (card: CompanyCardRow) => void;
};

/** The cards of one feed, with the members who have them. */
export function WorkspaceCompanyCardsTable({policyID, feed, cards, isAssigningCardDisabled, onAssignCard}: WorkspaceCompanyCardsTableProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const table = useRef<TableMethods>(null);
    const isNarrow = !isLargeScreenWidth;
    // The ref is still empty on the first render. That does no harm, as the effect inside runs
    // after the table has been mounted.
    useNarrowSorting(table, isNarrow);

    // A single named card brings the third column for all rows; an empty name does not count.
    const hasNames = cards.some(({customCardName}) => customCardName);
    // The order must match that of the cells in the row. The keys reach compareCompanyCards
    // through the sorting, and 'member' is also the one that the narrow layout asks for.
    const columns = [
        {key: 'member', label: translate('common.member')},
        {key: 'card', label: translate('workspace.companyCards.card.number')},
        ...(hasNames ? [{key: 'customCardName', label: translate('workspace.companyCards.cardName')}] : []),
    ];
    // Translated, so that a search for the status works in the language on the screen.
    const words = {assigned: translate('workspace.companyCards.assigned'), unassigned: translate('workspace.companyCards.unassigned')};
    return (
        <Table
            ref={table}
            data={cards}
            columns={columns}
            compareItems={(one, other, sorting) => compareCompanyCards(one, other, sorting, localeCompare)}
            isItemInSearch={(card, text) => isCompanyCardInSearch(card, text, words)}
            keyExtractor={({keyForList}) => keyForList}
            renderItem={(item) => (
                <WorkspaceCompanyCardTableItem
                    item={item}
                    policyID={policyID}
                    feed={feed}
                    shouldUseNarrowTableLayout={isNarrow}
                    columnCount={columns.length}
                    hasNames={hasNames}
                    isAssigningCardDisabled={isAssigningCardDisabled}
                    onPress={onAssignCard}
                />
            )}
        >
            {cards.length >= CONST.STANDARD_LIST_ITEM_LIMIT && (
                <View style={[styles.ph5, styles.pb3]}>
                    <Table.SearchBar />
                </View>
            )}
            {!isNarrow && <Table.Header />}
            <Table.Body />
        </Table>
    );
}
