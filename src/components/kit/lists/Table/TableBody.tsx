/*
 * Chooses what stands below the titles of a table. With no data at all it gives back the caller's
 * own empty content, with data but nothing left in processedData a translated notice, and
 * otherwise a windowed list of the rows. Rows, list ref and list props all come from the table's
 * context.
 */
import {useCallback} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {WindowedList} from '@/components/kit/lists/WindowedList';
import {useTableContext} from '@/hooks/lists/useTableContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

/** The rows that are left, or a word about why there are none. */
export function TableBody() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {processedData, originalDataLength, listRef, listProps} = useTableContext();
    const {renderItem, keyExtractor, rowHeight = StyleVariables.optionRowHeight, listEmptyContent, listFooterContent, style} = listProps;
    // The list works out its offsets again whenever this function changes, so it is kept for as
    // long as the row height is the same.
    const getExpectedLength = useCallback(() => rowHeight, [rowHeight]);
    // Without a keyExtractor the key is the place in processedData, so after a sort it belongs to
    // another row.
    const getKey = useCallback((item: unknown, index: number) => keyExtractor?.(item, index) ?? String(index), [keyExtractor]);

    // Asked first: with both lengths at 0, the check below would show the notice about results
    // instead.
    if (originalDataLength === 0) {
        return listEmptyContent;
    }
    if (processedData.length === 0) {
        return (
            <View role="status" style={[styles.ph5, styles.pv5]}>
                <Text style={[styles.textLabelSupporting, styles.textAlignCenter]}>{translate('common.noResultsFound')}</Text>
            </View>
        );
    }
    return (
        <WindowedList
            ref={listRef}
            data={processedData}
            getKey={getKey}
            getExpectedLength={getExpectedLength}
            renderItem={(item, index) => renderItem?.(item, index)}
            footer={listFooterContent}
            keyboardShouldPersistTaps="handled"
            style={[styles.flex1, style]}
        />
    );
}
