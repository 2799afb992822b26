/*
 * Renders a flat selectable list with an optional search field, a windowed body and a footer.
 * useListBody holds the focus state: it takes the rows, the disabled indexes and the search text,
 * and returns the focused index, the list ref and the handlers that are spread over the field, the
 * rows and the container. Submitting the field therefore selects the row that this hook has in
 * focus. The body is loading rows, the caller's empty content or the windowed list, tested in that
 * order. The field is drawn either above the body or inside it, never in both places.
 */
import {useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';
import type {TextInputRef} from '@/components/TextInput';
import {WindowedList} from '@/components/WindowedList';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {webStyle} from '@/styles';
import {Footer} from './Footer';
import {ListItemRenderer} from './ListItemRenderer';
import {LoadingRows} from './LoadingRows';
import {getExpectedRowHeight, getRowKind, hasErrors} from './rowTraits';
import {SearchInput} from './SearchInput';
import type {ListItem, SelectionListProps} from './types';
import {useListBody} from './useListBody';

export type BaseSelectionListProps<Item extends ListItem> = SelectionListProps<Item> & {onScrollBeginDrag?: () => void};

const getKey = (item: ListItem) => item.keyForList;
/**
 * Turns off the browser's scroll anchoring, which otherwise shifts the scroll offset to hold
 * visible content still when rows above it change.
 */
const STAY_PUT_NEVER = webStyle({overflowAnchor: 'none'});

/**
 * A disabled row that is selected is left out of the result, so it can still take the focus. For a
 * plain row, a disabled row and a row both disabled and selected, the result is [1].
 */
function getDisabledIndexes(data: readonly ListItem[]): number[] {
    return data.flatMap((item, index) => (item.isDisabled && !item.isSelected ? [index] : []));
}

export function BaseSelectionList<Item extends ListItem>({
    data,
    ListItem: Row,
    onSelectRow,
    canSelectMultiple = false,
    isDisabled = false,
    textInputOptions,
    shouldShowTextInput = !!textInputOptions,
    isLoadingNewOptions = false,
    showLoadingPlaceholder = false,
    shouldUseUserSkeletonView = false,
    initiallyFocusedItemKey,
    shouldUpdateFocusedIndex = false,
    shouldSingleExecuteRowSelect = false,
    shouldStopPropagation = false,
    disableKeyboardShortcuts = false,
    disableMaintainingScrollPosition = false,
    shouldShowTooltips = true,
    isRowMultilineSupported = false,
    alternateNumberOfSupportedLines = 0,
    showScrollIndicator = true,
    style,
    listHeaderContent,
    listFooterContent,
    listEmptyContent,
    showListEmptyContent = true,
    footerContent,
    confirmButtonOptions,
    addBottomSafeAreaPadding = false,
    onEndReached,
    onScrollBeginDrag,
    ref,
    ...rowOptions
}: BaseSelectionListProps<Item>) {
    const styles = useThemeStyles();
    const input = useRef<TextInputRef>(null);

    // The data holds no headers, so a row's index is also its place in the list and no
    // getEntryIndex is passed, unlike in the list with sections.
    const {list, initialIndex, isWaiting, focusedIndex, tabStopIndex, selectFocusedRow, setIsInputFocused, takeCharge, onPointerOver, rowProps} = useListBody({
        rows: data,
        disabledIndexes: getDisabledIndexes(data),
        onSelectRow,
        isDisabled,
        shouldUpdateFocusedIndex,
        initiallyFocusedKey: initiallyFocusedItemKey,
        searchText: textInputOptions?.value ?? '',
        isActive: !disableKeyboardShortcuts,
        shouldStopPropagation,
    });

    // Clearing goes through onChangeText because the caller owns the text of the field. That is
    // why textInputOptions is a dependency: a caller that builds the object inline gets a new
    // handle on each render.
    useImperativeHandle(
        ref,
        () => ({
            scrollToIndex: (index, animated) => list.current?.scrollToIndex(index, {animated}),
            focusTextInput: () => input.current?.focus(),
            clearInputAfterSelect: () => textInputOptions?.onChangeText?.(''),
        }),
        [textInputOptions, list],
    );

    /** Drawn in one of two places, which the caller chooses. */
    const renderInput = (shouldBeInsideList: boolean) =>
        shouldBeInsideList === !!textInputOptions?.shouldBeInsideList && (
            <SearchInput
                ref={input}
                options={textInputOptions}
                accessibilityLabel={textInputOptions?.label}
                shouldShowTextInput={shouldShowTextInput}
                dataLength={data.length}
                isLoading={isLoadingNewOptions}
                showLoadingPlaceholder={showLoadingPlaceholder}
                onSubmit={selectFocusedRow}
                onFocusChange={setIsInputFocused}
            />
        );

    // One row with errors changes the role of the whole list from listbox to group. The rows are
    // told through isInPlainList, so that they can match their container.
    const isPlainList = data.some(hasErrors);
    // The spreads come first, so the props named after them win. A row of a disabled list, which
    // isDisabled describes, shows the focus just when it is selected. Line counts of 0 and 1 both
    // leave the alternate text single-line.
    const renderRow = (item: Item, index: number) => (
        <ListItemRenderer
            {...rowOptions}
            {...rowProps}
            ListItem={Row}
            item={item}
            keyForList={item.keyForList}
            index={index}
            normalizedIndex={index}
            isFocused={index === focusedIndex && (!isDisabled || !!item.isSelected)}
            isDisabled={isDisabled || !!item.isDisabled}
            showTooltip={shouldShowTooltips}
            canSelectMultiple={canSelectMultiple}
            shouldSingleExecuteRowSelect={shouldSingleExecuteRowSelect}
            isMultilineSupported={isRowMultilineSupported}
            isAlternateTextMultilineSupported={alternateNumberOfSupportedLines > 1}
            alternateTextNumberOfLines={alternateNumberOfSupportedLines}
            wrapperStyle={style?.listItemWrapperStyle}
            titleStyles={style?.listItemTitleStyles}
            isTabStop={index === tabStopIndex}
            shouldStopMouseLeavePropagation={false}
            isInPlainList={isPlainList}
        />
    );

    const isEmpty = data.length === 0;
    // The branches draw the inside field themselves, because the field has to stay available when
    // there are no rows, for instance after a search without results.
    const renderContent = () => {
        // Loading rows stand in for an empty list alone; rows that are already there stay visible
        // while more are loaded.
        if (isEmpty && showLoadingPlaceholder) {
            return (
                <>
                    {renderInput(true)}
                    <LoadingRows hasAvatars={shouldUseUserSkeletonView} />
                </>
            );
        }
        // Without empty content the code falls through to the windowed list, which then has no
        // rows but still receives its header and footer.
        if (isEmpty && showListEmptyContent && listEmptyContent) {
            return (
                <>
                    {renderInput(true)}
                    {listEmptyContent}
                </>
            );
        }
        // The key changes when the wait ends, so React mounts a new list and initialIndex meets a
        // fresh one instead of a list already laid out. Bottom padding goes to the list just when
        // neither footer content nor a confirm button follows; otherwise it would open a gap above
        // them.
        return (
            <WindowedList
                key={isWaiting ? 'waiting' : 'rows'}
                ref={list}
                data={data}
                getKey={getKey}
                getKind={getRowKind}
                getExpectedLength={getExpectedRowHeight}
                renderItem={renderRow}
                header={
                    <>
                        {renderInput(true)}
                        {listHeaderContent}
                    </>
                }
                footer={listFooterContent}
                initialIndex={initialIndex}
                onEndReached={onEndReached}
                onPointerOver={onPointerOver}
                onScrollBeginDrag={onScrollBeginDrag}
                keyboardShouldPersistTaps="always"
                showsVerticalScrollIndicator={showScrollIndicator}
                addBottomSafeAreaPadding={addBottomSafeAreaPadding && !footerContent && !confirmButtonOptions?.showButton}
                style={[styles.flex1, disableMaintainingScrollPosition && STAY_PUT_NEVER, style?.listStyle]}
                role={isPlainList ? 'group' : 'listbox'}
                isMultiselectable={canSelectMultiple}
                accessibilityLabel={textInputOptions?.label}
            />
        );
    };

    // Focus events bubble in React, so this one handler hears of focus landing on the field or on
    // a row.
    return (
        <View style={styles.flex1} onFocus={takeCharge}>
            {renderInput(false)}
            {renderContent()}
            <Footer footerContent={footerContent} confirmButtonOptions={confirmButtonOptions} addBottomSafeAreaPadding={addBottomSafeAreaPadding} />
        </View>
    );
}
