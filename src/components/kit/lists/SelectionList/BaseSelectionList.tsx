/*
 * Draws a flat list by handing `ListBody` the same array as rows and as entries, so that an index
 * means the same in both and needs no conversion. The settings for the whole list are merged with
 * those of the item for each row; a selected row can show the focus even in a disabled list.
 */
import {webStyle} from '@/styles';
import {ListBody} from './ListBody';
import {getExpectedRowHeight, getRowKind} from './rowTraits';
import type {ListItem, SelectionListProps} from './types';

export type BaseSelectionListProps<Item extends ListItem> = SelectionListProps<Item> & {onScrollBeginDrag?: () => void};

const getKey = (item: ListItem) => item.keyForList;
const getSameIndex = (index: number) => index;
/**
 * Turns off the browser's scroll anchoring, which would otherwise adjust the scroll position to
 * hold visible rows still when content above them changes.
 */
const STAY_PUT_NEVER = webStyle({overflowAnchor: 'none'});

function getDisabledIndexes(data: readonly ListItem[]): number[] {
    // A disabled row that is selected stays within reach of the keys: given a disabled row, a
    // plain one and a disabled, selected one, the result is [0].
    return data.flatMap((item, index) => (item.isDisabled && !item.isSelected ? [index] : []));
}

export function BaseSelectionList<Item extends ListItem>({
    data,
    isDisabled = false,
    initiallyFocusedItemKey,
    disableMaintainingScrollPosition = false,
    isRowMultilineSupported = false,
    alternateNumberOfSupportedLines = 0,
    style,
    listEmptyContent,
    showListEmptyContent = true,
    ...props
}: BaseSelectionListProps<Item>) {
    return (
        <ListBody<Item, Item>
            {...props}
            rows={data}
            disabledIndexes={getDisabledIndexes(data)}
            entries={data}
            getKey={getKey}
            getKind={getRowKind}
            getExpectedLength={getExpectedRowHeight}
            getEntryIndex={getSameIndex}
            getRowIndex={getSameIndex}
            renderEntry={(item, index, drawRow) =>
                drawRow(item, index, {
                    canShowFocus: !isDisabled || !!item.isSelected,
                    isDisabled: isDisabled || !!item.isDisabled,
                    isMultilineSupported: isRowMultilineSupported,
                    isAlternateTextMultilineSupported: alternateNumberOfSupportedLines > 1,
                    alternateTextNumberOfLines: alternateNumberOfSupportedLines,
                    wrapperStyle: style?.listItemWrapperStyle,
                    titleStyles: style?.listItemTitleStyles,
                })
            }
            isDisabled={isDisabled}
            initiallyFocusedKey={initiallyFocusedItemKey}
            listEmptyContent={showListEmptyContent && listEmptyContent}
            listStyle={[disableMaintainingScrollPosition && STAY_PUT_NEVER, style?.listStyle]}
        />
    );
}
