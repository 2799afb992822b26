/*
 * Renders a selectable list split into sections, where positions are counted in two ways.
 * flattenSections yields the options, numbered by flat index, and the entries, which also contain
 * headers. Focus, selection and the ref's methods use flat indexes, while WindowedList uses entry
 * indexes, so getEntryIndex translates one way and the pointer handler the other. useListBody owns
 * the focus and shares it with the field, the rows and the container. Highlighting is separate
 * state, set through the ref and ended by a timer.
 */
import {useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react';
import {View} from 'react-native';
import type {TextInputRef} from '@/components/TextInput';
import {WindowedList} from '@/components/WindowedList';
import {useMergedRefs} from '@/hooks/useMergedRefs';
import {useStableCallback} from '@/hooks/useStableCallback';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {StyleVariables} from '@/styles';
import {Footer} from './Footer';
import {flattenSections, type ListEntry} from './flattenSections';
import {SectionHeader, SelectAllHeader} from './ListHeaders';
import {ListItemRenderer} from './ListItemRenderer';
import {LoadingRows} from './LoadingRows';
import {getExpectedRowHeight, getRowKind, hasErrors} from './rowTraits';
import {SearchInput} from './SearchInput';
import type {ListItem, SelectionListWithSectionsProps} from './types';
import {useListBody} from './useListBody';

/**
 * shouldHideKeyboardOnScroll is taken out here; this component knows just the plain
 * onScrollBeginDrag callback.
 */
export type BaseSelectionListWithSectionsProps<Item extends ListItem> = Omit<SelectionListWithSectionsProps<Item>, 'shouldHideKeyboardOnScroll'> & {
    onScrollBeginDrag?: () => void;
    isRowMultilineSupported?: boolean;
};

/**
 * How long a highlight lasts, counted from the latest call of scrollAndHighlightItem.
 */
const HIGHLIGHT_MS = 2000;

const getKey = <Item extends ListItem>(entry: ListEntry<Item>) => entry.key;
/**
 * Headers drawn by a section's own component form a separate kind, since their content need not
 * resemble the plain title.
 */
const getKind = <Item extends ListItem>(entry: ListEntry<Item>) => {
    if (entry.type === 'header') {
        return entry.section.CustomSectionHeader ? 'own header' : 'header';
    }
    return getRowKind(entry.item);
};
/**
 * Custom headers are estimated at the plain header's height too; the real height may differ.
 */
const getExpectedLength = <Item extends ListItem>(entry: ListEntry<Item>) =>
    entry.type === 'header' ? StyleVariables.optionsListSectionHeaderHeight : getExpectedRowHeight(entry.item);

export function BaseSelectionListWithSections<Item extends ListItem>({
    sections,
    ListItem: Row,
    onSelectRow,
    canSelectMultiple = false,
    onSelectAll,
    onCheckboxPress,
    onLongPressRow,
    isSelected,
    textInputLabel,
    shouldShowTextInput = !!textInputLabel,
    textInputHint,
    textInputValue = '',
    textInputPlaceholder,
    textInputMaxLength,
    textInputIconLeft,
    textInputStyle,
    textInputRef,
    inputMode,
    autoCorrect,
    onChangeText,
    errorText,
    shouldTextInputInterceptSwipe,
    headerMessage,
    headerMessageStyle,
    isLoadingNewOptions = false,
    showLoadingPlaceholder = false,
    shouldUseUserSkeletonView = true,
    initiallyFocusedOptionKey,
    shouldUpdateFocusedIndex = false,
    shouldKeepFocusedItemAtTopOfViewableArea = false,
    shouldSingleExecuteRowSelect = false,
    shouldStopPropagation = false,
    disableKeyboardShortcuts = false,
    shouldShowTooltips = true,
    isRowMultilineSupported = false,
    isAlternateTextMultilineSupported = false,
    alternateTextNumberOfLines,
    shouldShowRightCaret = false,
    showScrollIndicator = true,
    containerStyle,
    sectionTitleStyles,
    listItemWrapperStyle,
    listItemTitleStyles,
    listItemTitleContainerStyles,
    listHeaderWrapperStyle,
    selectAllStyle,
    customListHeader,
    listHeaderContent,
    listFooterContent,
    listEmptyContent,
    shouldShowListEmptyContent = true,
    footerContent,
    addBottomSafeAreaPadding = false,
    onEndReached,
    renderScrollComponent,
    onScrollBeginDrag,
    ref,
    ...rowOptions
}: BaseSelectionListWithSectionsProps<Item>) {
    const styles = useThemeStyles();
    const input = useRef<TextInputRef>(null);
    // The component needs the field for focusTextInput, and the caller may want it as well, so
    // both refs are attached to it.
    const joinedInputRef = useMergedRefs(input, textInputRef);
    // Holds item keys instead of indexes, so a highlight stays with its item when rows move.
    const [highlightedKeys, setHighlightedKeys] = useState<ReadonlySet<string>>(new Set());

    // Flattening is repeated when one of these inputs changes identity, so an inline sections
    // array or isSelected function defeats the memo.
    const flattened = useMemo(() => flattenSections(sections, canSelectMultiple, isSelected), [sections, canSelectMultiple, isSelected]);
    const {allOptions, disabledArrowKeyOptionsIndexes} = flattened;
    // Once the caller supplies listHeaderContent, plain section titles are dropped, while custom
    // section headers stay. Dropping titles shifts entry indexes but leaves flat indexes as they
    // were.
    const hasPlainTitles = !listHeaderContent;
    const entries = useMemo(
        () => flattened.entries.filter((entry) => hasPlainTitles || entry.type === 'row' || !!entry.section.CustomSectionHeader),
        [flattened, hasPlainTitles],
    );
    // Turns a flat index into an entry index, or -1 if no row has it. With the entries header, row
    // 0, row 1, header, row 2, flat index 2 is found at entry 4; with both plain headers dropped
    // it is found at entry 2. The search has to run on the filtered entries, because those are
    // what the list receives.
    const getEntryIndex = (flatIndex: number) => entries.findIndex((entry) => entry.type === 'row' && entry.flatIndex === flatIndex);

    const {list, initialIndex, isWaiting, focusedIndex, tabStopIndex, selectFocusedRow, setIsInputFocused, takeCharge, onPointerOver, rowProps} = useListBody({
        rows: allOptions,
        disabledIndexes: disabledArrowKeyOptionsIndexes,
        onSelectRow,
        shouldUpdateFocusedIndex,
        initiallyFocusedKey: initiallyFocusedOptionKey,
        searchText: textInputValue,
        isActive: !disableKeyboardShortcuts,
        shouldStopPropagation,
        // The first row maps to entry 0 and not to its own place, so that scrolling to it also
        // brings a header above it into view.
        getEntryIndex: (flatIndex) => (flatIndex === 0 ? 0 : getEntryIndex(flatIndex)),
        isFocusedItemKeptAtTop: shouldKeepFocusedItemAtTopOfViewableArea,
    });

    const highlightTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
    // Stops a running highlight timer on unmount. clearTimeout accepts undefined, so it does not
    // matter whether one was ever started.
    useEffect(() => () => clearTimeout(highlightTimer.current), []);
    // Scrolls to the match that comes first in the list, not first in keys: for rows a, b, c and
    // keys ['c', 'a'] that is a. If no key matches, nothing happens and an earlier highlight runs
    // on.
    const scrollAndHighlightItem = useStableCallback((keys: readonly string[]) => {
        const firstIndex = allOptions.findIndex(({keyForList}) => keys.includes(keyForList));
        if (firstIndex < 0) {
            return;
        }
        list.current?.scrollToIndex(getEntryIndex(firstIndex), {animated: true});
        setHighlightedKeys(new Set(keys));
        // Without this, the timer of an earlier call would cut the new highlight short. For calls
        // at 0 and 1500 ms the highlight would end at 2000; with the old timer stopped, it ends at
        // 3500.
        clearTimeout(highlightTimer.current);
        highlightTimer.current = setTimeout(() => setHighlightedKeys(new Set()), HIGHLIGHT_MS);
    });
    // Callers pass a flat index, without counting headers. Index 0 goes to the very top, as it
    // does for the focus.
    const scrollToIndex = useStableCallback((index: number, animated?: boolean) =>
        list.current?.scrollToIndex(index === 0 ? 0 : getEntryIndex(index), {animated}),
    );
    // The text belongs to the caller, so clearing means reporting an empty one; without
    // onChangeText nothing happens.
    const clearInputAfterSelect = useStableCallback(() => onChangeText?.(''));
    useImperativeHandle(ref, () => ({scrollToIndex, focusTextInput: () => input.current?.focus(), clearInputAfterSelect, scrollAndHighlightItem}), [
        scrollToIndex,
        clearInputAfterSelect,
        scrollAndHighlightItem,
    ]);

    // Errors in a single row of any section switch the whole list from listbox to group.
    const isPlainList = allOptions.some(hasErrors);
    const renderEntry = (entry: ListEntry<Item>) => {
        if (entry.type === 'header') {
            return <SectionHeader section={entry.section} style={sectionTitleStyles} />;
        }
        // flatIndex is the number that focus and tab stop are compared with, so it must be the one
        // from flattenSections and not the entry's place in the list. Selected and disabled are
        // read from the entry too, not from the item. As in the flat list, a disabled row shows
        // the focus just when it is selected.
        const {item, flatIndex, index} = entry;
        return (
            <ListItemRenderer
                {...rowOptions}
                {...rowProps}
                ListItem={Row}
                item={item}
                isSelected={entry.isSelected}
                isHighlighted={highlightedKeys.has(item.keyForList)}
                keyForList={item.keyForList}
                index={index}
                normalizedIndex={flatIndex}
                isFocused={flatIndex === focusedIndex && (!entry.isDisabled || entry.isSelected)}
                isDisabled={entry.isDisabled}
                showTooltip={shouldShowTooltips}
                canSelectMultiple={canSelectMultiple}
                onCheckboxPress={onCheckboxPress}
                onLongPressRow={onLongPressRow}
                shouldSingleExecuteRowSelect={shouldSingleExecuteRowSelect}
                isMultilineSupported={isRowMultilineSupported}
                isAlternateTextMultilineSupported={isAlternateTextMultilineSupported}
                alternateTextNumberOfLines={alternateTextNumberOfLines}
                shouldShowRightCaret={shouldShowRightCaret}
                wrapperStyle={listItemWrapperStyle}
                titleStyles={listItemTitleStyles}
                titleContainerStyles={listItemTitleContainerStyles}
                isTabStop={flatIndex === tabStopIndex}
                shouldStopMouseLeavePropagation={false}
                isInPlainList={isPlainList}
            />
        );
    };

    const renderStickyHeader = () => {
        // A message or an empty list leaves nothing to select or to put a heading over, so the
        // sticky header is dropped.
        if (headerMessage || allOptions.length === 0) {
            return null;
        }
        // SelectAllHeader receives customListHeader, so in this case the two share one sticky
        // header.
        if (canSelectMultiple && onSelectAll) {
            return (
                <SelectAllHeader
                    flattened={flattened}
                    onSelectAll={onSelectAll}
                    customListHeader={customListHeader}
                    shouldPreventDefaultFocusOnSelectRow={rowOptions.shouldPreventDefaultFocusOnSelectRow}
                    style={listHeaderWrapperStyle}
                    textStyle={selectAllStyle}
                />
            );
        }
        // With multiple selection but no onSelectAll, customListHeader is not shown at all; a
        // single-choice list shows it alone.
        return canSelectMultiple ? null : customListHeader;
    };

    const renderContent = () => {
        // This branch draws the loading rows alone, without listHeaderContent.
        if (allOptions.length === 0 && showLoadingPlaceholder) {
            return <LoadingRows hasAvatars={shouldUseUserSkeletonView} />;
        }
        // No WindowedList is mounted here to draw listHeaderContent as its header, so it is placed
        // by hand above the empty content.
        if (allOptions.length === 0 && shouldShowListEmptyContent && listEmptyContent) {
            return (
                <>
                    {listHeaderContent}
                    {listEmptyContent}
                </>
            );
        }
        // A negative initialIndex means no starting row and is passed on as -1, while other values
        // are translated to entries. The key mounts a new list once the wait is over, so that the
        // starting position applies to a fresh one. The list takes the bottom padding just when no
        // footer content follows.
        return (
            <WindowedList
                key={isWaiting ? 'waiting' : 'rows'}
                ref={list}
                data={entries}
                getKey={getKey}
                getKind={getKind}
                getExpectedLength={getExpectedLength}
                renderItem={renderEntry}
                header={listHeaderContent}
                stickyHeader={renderStickyHeader()}
                footer={listFooterContent}
                initialIndex={initialIndex < 0 ? -1 : getEntryIndex(initialIndex)}
                onEndReached={onEndReached}
                onPointerOver={(index) => {
                    // Translates back from entry to flat index. With the entries header, row 0,
                    // row 1, header, row 2, pointing at entry 4 reports 2, while entry 3 is a
                    // header and reports undefined, just like leaving the rows.
                    const entry = index === undefined ? undefined : entries[index];
                    onPointerOver(entry?.type === 'row' ? entry.flatIndex : undefined);
                }}
                onScrollBeginDrag={onScrollBeginDrag}
                renderScrollComponent={renderScrollComponent}
                keyboardShouldPersistTaps="always"
                showsVerticalScrollIndicator={showScrollIndicator}
                addBottomSafeAreaPadding={addBottomSafeAreaPadding && !footerContent}
                style={styles.flex1}
                role={isPlainList ? 'group' : 'listbox'}
                isMultiselectable={canSelectMultiple}
                accessibilityLabel={textInputLabel}
            />
        );
    };

    // The field sits outside renderContent, so it stays mounted and keeps its focus while a search
    // switches the body between loading rows, empty content and results.
    return (
        <View style={[styles.flex1, containerStyle]} onFocus={takeCharge}>
            <SearchInput
                ref={joinedInputRef}
                options={{
                    label: textInputLabel,
                    hint: textInputHint,
                    value: textInputValue,
                    placeholder: textInputPlaceholder,
                    maxLength: textInputMaxLength,
                    iconLeft: textInputIconLeft,
                    inputMode,
                    autoCorrect,
                    onChangeText,
                    errorText,
                    headerMessage,
                    headerMessageStyle,
                    shouldInterceptSwipe: shouldTextInputInterceptSwipe,
                }}
                style={textInputStyle}
                accessibilityLabel={textInputLabel}
                shouldShowTextInput={shouldShowTextInput}
                dataLength={allOptions.length}
                isLoading={isLoadingNewOptions}
                showLoadingPlaceholder={showLoadingPlaceholder}
                onSubmit={selectFocusedRow}
                onFocusChange={setIsInputFocused}
            />
            {renderContent()}
            <Footer footerContent={footerContent} addBottomSafeAreaPadding={addBottomSafeAreaPadding} />
        </View>
    );
}
