import {useMemo} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {KYCWall} from '@/components/payments/KYCWall';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import {useSearchContext} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import type {SearchQueryJSON} from '@/types';
import {listBulkActions, listTouchedReports} from './selection';
import {useBulkEntries} from './useBulkEntries';

const {DROPDOWN_BUTTON_SIZE, MODAL} = CONST;
const TOP_LEFT: AnchorAlignment = {horizontal: MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: MODAL.ANCHOR_ORIGIN_VERTICAL.TOP};

/** Stands in place of the filters while rows are ticked: their number, and what may be done with all of them. */
export function SearchBulkActionsButton({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {selectedReports, selectedTransactions, areAllMatchingItemsSelected, showSelectAllMatchingItems, selectAllMatchingItems} = useSearchContext();
    const selection = useMemo(
        () => ({selectedReports, selectedTransactions, areAllMatchingItemsSelected}),
        [selectedReports, selectedTransactions, areAllMatchingItemsSelected],
    );
    const allowed = useComputed(() => listBulkActions(selection), [selection]);
    const {entries, explanationModal, wallProps} = useBulkEntries(queryJSON, selection);

    const listsReports = queryJSON.type === CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT;
    const count = listsReports ? listTouchedReports(selection).length : Object.keys(selectedTransactions).length;
    const text = areAllMatchingItemsSelected ? translate('search.exportAll.allMatchingItemsSelected') : translate('expenseTable.selected', {count});

    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5]}>
            <KYCWall {...wallProps}>
                {(_trigger, buttonRef) => (
                    <ButtonWithDropdownMenu
                        testID="SearchBulkActionsButton"
                        buttonRef={buttonRef}
                        buttonSize={shouldUseNarrowLayout ? DROPDOWN_BUTTON_SIZE.MEDIUM : DROPDOWN_BUTTON_SIZE.SMALL}
                        wrapperStyle={shouldUseNarrowLayout && styles.flex1}
                        customText={text}
                        options={allowed.map((value) => ({...entries[value], value, shouldCallAfterModalHide: true}))}
                        isDisabled={allowed.length === 0}
                        isSplitButton={false}
                        shouldAlwaysShowDropdownMenu
                        shouldPopoverUseScrollView
                        anchorAlignment={TOP_LEFT}
                        onPress={() => {}}
                    />
                )}
            </KYCWall>
            {showSelectAllMatchingItems && !areAllMatchingItemsSelected && (
                <Button link small text={translate('search.exportAll.selectAllMatchingItems')} onPress={() => selectAllMatchingItems(true)} />
            )}
            {explanationModal}
        </View>
    );
}
