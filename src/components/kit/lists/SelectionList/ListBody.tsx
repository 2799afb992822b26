/*
 * Joins search field, windowed rows and footer, and leaves it to the caller what stands between
 * the rows. Focus, keys and the handle count rows, while the windowed list counts entries;
 * `getEntryIndex` and `getRowIndex` lead from one to the other. `useListBody` supplies focus and
 * row handling, and its results go into the search field, the rows and the windowed list. The
 * caller's `renderEntry` gets `drawRow` to call for entries that are rows, which merges common and
 * own props.
 */
import {type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import type {TextInputRef} from '@/components/kit/inputs/TextInput';
import {WindowedList, type WindowedListProps} from '@/components/kit/lists/WindowedList';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {Footer} from './Footer';
import {ListItemRenderer, type ListItemRendererProps} from './ListItemRenderer';
import {LoadingRows} from './LoadingRows';
import {hasErrors} from './rowTraits';
import {SearchInput} from './SearchInput';
import type {ConfirmButtonOptions, ListItem, ListProps, TextInputOptions} from './types';
import {useListBody} from './useListBody';

/** What one kind of list says about a row, beside what all lists say. */
type OwnRowProps<Item extends ListItem> = Partial<ListItemRendererProps<Item>> & {canShowFocus: boolean};

export type DrawRow<Item extends ListItem> = (item: Item, rowIndex: number, ownProps: OwnRowProps<Item>) => ReactNode;

type ListBodyProps<Item extends ListItem, Entry> = ListProps<Item> &
    Pick<WindowedListProps<Entry>, 'getKey' | 'getKind' | 'getExpectedLength' | 'stickyHeader' | 'renderScrollComponent' | 'shouldDrawAll'> & {
        /** What can be chosen, in its order. */
        rows: readonly Item[];
        /** Rows that the keys skip. */
        disabledIndexes: readonly number[];
        /** What is drawn: the rows, and whatever stands between them. */
        entries: readonly Entry[];
        getEntryIndex: (rowIndex: number) => number;
        /**
         * Undefined for an entry that isn't a row, such as a title; the pointer then counts as
         * being over no row.
         */
        getRowIndex: (entryIndex: number) => number | undefined;
        renderEntry: (entry: Entry, entryIndex: number, drawRow: DrawRow<Item>) => ReactNode;
        isDisabled?: boolean;
        initiallyFocusedKey?: string | null;
        isFocusedItemKeptAtTop?: boolean;
        textInputOptions?: TextInputOptions;
        textInputStyle?: StyleProp<ViewStyle>;
        textInputRef?: Ref<TextInputRef>;
        confirmButtonOptions?: ConfirmButtonOptions;
        containerStyle?: StyleProp<ViewStyle>;
        listStyle?: StyleProp<ViewStyle>;
        onScrollBeginDrag?: () => void;
    };

/** What the flat list and the one with sections have in common: search field, rows, keys and footer. */
export function ListBody<Item extends ListItem, Entry>({
    rows,
    disabledIndexes,
    entries,
    getKey,
    getKind,
    getExpectedLength,
    getEntryIndex,
    getRowIndex,
    renderEntry,
    onSelectRow,
    canSelectMultiple = false,
    isDisabled = false,
    textInputOptions,
    textInputStyle,
    textInputRef,
    shouldShowTextInput = !!textInputOptions,
    isLoadingNewOptions = false,
    showLoadingPlaceholder = false,
    shouldUseUserSkeletonView = false,
    initiallyFocusedKey,
    isFocusedItemKeptAtTop,
    shouldUpdateFocusedIndex = false,
    shouldSingleExecuteRowSelect = false,
    shouldStopPropagation = false,
    disableKeyboardShortcuts = false,
    shouldShowTooltips = true,
    hasControlsInRows = false,
    showScrollIndicator = true,
    shouldDrawAll,
    stickyHeader,
    listHeaderContent,
    listFooterContent,
    listEmptyContent,
    footerContent,
    confirmButtonOptions,
    addBottomSafeAreaPadding = false,
    containerStyle,
    listStyle,
    renderScrollComponent,
    onEndReached,
    onScrollBeginDrag,
    ref,
    ...rowOptions
}: ListBodyProps<Item, Entry>) {
    const styles = useThemeStyles();
    const input = useRef<TextInputRef>(null);
    const joinedInputRef = useMergedRefs(input, textInputRef);
    const listID = useId();
    // The search field is told the marked row by this id, and `useId` keeps the ids of two lists
    // on one page apart.
    const getRowID = (rowIndex: number) => `${listID}${rowIndex}`;

    // Whoever chooses several types one name after the other. On a touch screen the keyboard would cover the rows.
    const [isFieldKept] = useState(() => canSelectMultiple && !canUseTouchScreen());
    // Selects the text after a choice, so that the next name typed replaces the last one. The
    // answer of `onSelectRow` is handed back to whoever called.
    const choose = (item: Item) => {
        const answer = onSelectRow(item);
        // The empty object stands in when there is no field, and both methods are optional in the
        // type, so the calls below do nothing where a method is absent.
        const field: {isFocused?: () => boolean; select?: () => void} = input.current ?? {};
        if (isFieldKept && field.isFocused?.()) {
            field.select?.();
        }
        return answer;
    };

    const {list, initialEntryIndex, focusedIndex, tabStopIndex, selectFocusedRow, isInputFocused, onInputFocusChange, takeCharge, onPointerOver, rowProps} =
        useListBody({
            rows,
            disabledIndexes,
            getEntryIndex,
            onSelectRow: choose,
            canSelectMultiple,
            isDisabled,
            shouldUpdateFocusedIndex,
            shouldSingleExecuteRowSelect,
            initiallyFocusedKey,
            isFocusedItemKeptAtTop,
            searchText: textInputOptions?.value ?? '',
            isLoadingNewOptions,
            isActive: !disableKeyboardShortcuts,
            shouldStopPropagation,
        });

    // Callers count rows, so the index becomes an entry index before the list scrolls. The text
    // belongs to the caller, so it is cleared through `onChangeText`.
    useImperativeHandle(ref, () => ({
        scrollToIndex: (index, animated) => list.current?.scrollToIndex(getEntryIndex(index), {animated}),
        focusTextInput: () => input.current?.focus(),
        clearInputAfterSelect: () => textInputOptions?.onChangeText?.(''),
    }));

    // A single row with errors is enough to make the whole list plain.
    const isPlainList = hasControlsInRows || rows.some(hasErrors);
    // The order of the props counts: `rowOptions` can replace the first one, `rowProps` come after
    // them, and `ownProps` come last, so that one kind of list can set, say, `isDisabled` for a
    // row. `canShowFocus` is taken out and only narrows `isFocused`; the tab stop doesn't depend
    // on it.
    const drawRow: DrawRow<Item> = (item, rowIndex, {canShowFocus, ...ownProps}) => (
        <ListItemRenderer
            shouldPreventDefaultFocusOnSelectRow={isFieldKept && isInputFocused}
            {...rowOptions}
            {...rowProps}
            item={item}
            keyForList={item.keyForList}
            nativeID={getRowID(rowIndex)}
            normalizedIndex={rowIndex}
            isFocused={rowIndex === focusedIndex && canShowFocus}
            isTabStop={rowIndex === tabStopIndex}
            showTooltip={shouldShowTooltips}
            canSelectMultiple={canSelectMultiple}
            shouldStopMouseLeavePropagation={false}
            isInPlainList={isPlainList}
            {...ownProps}
        />
    );

    // Built once and placed either above the list or in its header, as `isInputInside` says.
    // `markedRowID` stays undefined when no row has the focus or `focusMark` is 'none'.
    const searchInput = (
        <SearchInput
            ref={joinedInputRef}
            options={textInputOptions}
            style={textInputStyle}
            shouldShowTextInput={shouldShowTextInput}
            dataLength={rows.length}
            isLoading={isLoadingNewOptions}
            isKeptAfterChoice={isFieldKept}
            showLoadingPlaceholder={showLoadingPlaceholder}
            markedRowID={focusedIndex >= 0 && rowProps.focusMark !== 'none' ? getRowID(focusedIndex) : undefined}
            onSubmit={selectFocusedRow}
            onFocusChange={onInputFocusChange}
        />
    );
    const isInputInside = !!textInputOptions?.shouldBeInsideList;

    // These stand in the list and not in its place, so that a search field in its header keeps the keyboard when nothing is found.
    const isEmpty = rows.length === 0;
    // Loading goes before the empty content. With 0 rows and the placeholder on, `LoadingRows`
    // stand in; with 0 rows otherwise, `listEmptyContent` does, if there is any. With 5 rows
    // nothing stands in, even if the placeholder is asked for.
    const isLoading = isEmpty && showLoadingPlaceholder;
    const standIn = isLoading ? <LoadingRows hasAvatars={shouldUseUserSkeletonView} /> : isEmpty && listEmptyContent;
    // ARIA treats what is inside an option as presentational, so a control in a row of a listbox
    // could be lost to a screen reader; a group has no such rule.
    const role = isPlainList ? 'group' : 'listbox';

    return (
        <View style={[styles.flex1, containerStyle]} onFocus={takeCharge}>
            {!isInputInside && searchInput}
            <WindowedList
                ref={list}
                data={standIn ? CONST.EMPTY_ARRAY : entries}
                getKey={getKey}
                getKind={getKind}
                getExpectedLength={getExpectedLength}
                renderItem={(entry, index) => renderEntry(entry, index, drawRow)}
                header={
                    <>
                        {isInputInside && searchInput}
                        {listHeaderContent}
                    </>
                }
                stickyHeader={stickyHeader}
                footer={standIn || listFooterContent}
                footerStyle={isLoading ? styles.flex1 : !!standIn && styles.flexGrow1}
                contentContainerStyle={isLoading ? styles.flex1 : !!standIn && styles.flexGrow1}
                initialIndex={initialEntryIndex}
                shouldDrawAll={shouldDrawAll}
                onEndReached={onEndReached}
                onPointerOver={(index) => onPointerOver(index === undefined ? undefined : getRowIndex(index))}
                onScrollBeginDrag={onScrollBeginDrag}
                renderScrollComponent={renderScrollComponent}
                keyboardShouldPersistTaps="always"
                showsVerticalScrollIndicator={showScrollIndicator}
                addBottomSafeAreaPadding={addBottomSafeAreaPadding && !footerContent && !confirmButtonOptions?.showButton}
                style={[styles.flex1, listStyle]}
                role={isEmpty ? undefined : role}
                isMultiselectable={canSelectMultiple}
                accessibilityLabel={isEmpty ? undefined : textInputOptions?.label}
            />
            <Footer footerContent={footerContent} confirmButtonOptions={confirmButtonOptions} addBottomSafeAreaPadding={addBottomSafeAreaPadding} />
        </View>
    );
}
