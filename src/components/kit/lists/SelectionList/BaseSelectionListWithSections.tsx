/*
 * Flattens sections into one run of titles and rows and has `ListBody` draw it. Two numberings run
 * side by side: options are counted without titles, entries with them, and `getEntryIndex` and
 * `getRowIndex` translate between the two. The handle given to the caller wraps that of `ListBody`
 * and adds a highlight, which lives in state here and is ended by a timer.
 */
import {useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react';
import {StyleVariables} from '@/styles';
import {flattenSections, type ListEntry} from './flattenSections';
import {type DrawRow, ListBody} from './ListBody';
import {SectionHeader, SelectAllHeader} from './ListHeaders';
import {getExpectedRowHeight, getRowKind} from './rowTraits';
import type {ListItem, SelectionListHandle, SelectionListWithSectionsProps} from './types';

export type BaseSelectionListWithSectionsProps<Item extends ListItem> = Omit<SelectionListWithSectionsProps<Item>, 'shouldHideKeyboardOnScroll'> & {
    onScrollBeginDrag?: () => void;
    isRowMultilineSupported?: boolean;
};

const HIGHLIGHT_MS = 2000;

const getKey = <Item extends ListItem>(entry: ListEntry<Item>) => entry.key;
/**
 * A title that a section draws itself is a kind apart from the plain titles.
 */
const getKind = <Item extends ListItem>(entry: ListEntry<Item>) => {
    if (entry.type === 'header') {
        return entry.section.CustomSectionHeader ? 'own header' : 'header';
    }
    return getRowKind(entry.item);
};
const getExpectedLength = <Item extends ListItem>(entry: ListEntry<Item>) =>
    entry.type === 'header' ? StyleVariables.optionsListSectionHeaderHeight : getExpectedRowHeight(entry.item);

export function BaseSelectionListWithSections<Item extends ListItem>({
    sections,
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
    textInputAutoFocus,
    inputMode,
    autoCorrect,
    onChangeText,
    errorText,
    shouldTextInputInterceptSwipe,
    headerMessage,
    headerMessageStyle,
    shouldUseUserSkeletonView = true,
    initiallyFocusedOptionKey,
    shouldKeepFocusedItemAtTopOfViewableArea = false,
    isRowMultilineSupported = false,
    isAlternateTextMultilineSupported = false,
    alternateTextNumberOfLines,
    shouldShowRightCaret = false,
    isPercentageMode,
    canShowProductTrainingTooltip,
    sectionTitleStyles,
    listItemWrapperStyle,
    listItemTitleStyles,
    listItemTitleContainerStyles,
    listHeaderWrapperStyle,
    selectAllStyle,
    customListHeader,
    removeClippedSubviews = true,
    listEmptyContent,
    shouldShowListEmptyContent = true,
    ref,
    ...props
}: BaseSelectionListWithSectionsProps<Item>) {
    // Read without being taken out of `props`, because `ListBody` gets them too, through the
    // spread.
    const {canSelectMultiple = false, listHeaderContent} = props;
    const body = useRef<SelectionListHandle>(null);
    const [highlightedKeys, setHighlightedKeys] = useState<readonly string[]>([]);

    // Runs again when one of the three changes identity, so an `isSelected` made anew in each
    // render flattens the sections in each render.
    const flattened = useMemo(() => flattenSections(sections, canSelectMultiple, isSelected), [sections, canSelectMultiple, isSelected]);
    const {allOptions, disabledArrowKeyOptionsIndexes} = flattened;
    const hasPlainTitles = !listHeaderContent;
    // With `listHeaderContent` the plain titles drop out, while rows and the sections' own headers
    // stay. This shifts entry indexes but leaves the `flatIndex` of a row alone.
    const entries = useMemo(
        () => flattened.entries.filter((entry) => hasPlainTitles || entry.type === 'row' || !!entry.section.CustomSectionHeader),
        [flattened, hasPlainTitles],
    );
    /** The first row brings the title above it along. */
    const getEntryIndex = (flatIndex: number) => (flatIndex === 0 ? 0 : entries.findIndex((entry) => entry.type === 'row' && entry.flatIndex === flatIndex));
    // For the entries title, row 0, row 1, title, row 2, entry 4 gives 2 and entry 3 gives
    // undefined. The other way, row 2 gives entry 4, but row 0 gives entry 0, its title.
    const getRowIndex = (entryIndex: number) => {
        const entry = entries[entryIndex];
        return entry?.type === 'row' ? entry.flatIndex : undefined;
    };

    useEffect(() => {
        if (highlightedKeys.length === 0) {
            return;
        }
        // The cleanup drops the older timer, so a second highlight within the 2000 ms gets its
        // full time. Emptying the keys runs the effect once more, and the check above ends it
        // there.
        const timer = setTimeout(() => setHighlightedKeys([]), HIGHLIGHT_MS);
        return () => clearTimeout(timer);
    }, [highlightedKeys]);

    // Without a dependency list the handle is made again after each render, so it searches the
    // current `allOptions`.
    useImperativeHandle(ref, () => ({
        scrollToIndex: (index, animated) => body.current?.scrollToIndex(index, animated),
        focusTextInput: () => body.current?.focusTextInput(),
        clearInputAfterSelect: () => body.current?.clearInputAfterSelect?.(),
        scrollAndHighlightItem: (keys) => {
            // Takes the first match in the order of the list, not of `keys`: with options a, b, c
            // and keys c, b it scrolls to 1. Without a match nothing scrolls or lights up.
            const firstIndex = allOptions.findIndex(({keyForList}) => keys.includes(keyForList));
            if (firstIndex >= 0) {
                body.current?.scrollToIndex(firstIndex, true);
                // The copy is a new array even for the same keys, so the effect runs again and the
                // time starts over.
                setHighlightedKeys([...keys]);
            }
        },
    }));

    const renderEntry = (entry: ListEntry<Item>, _entryIndex: number, drawRow: DrawRow<Item>) => {
        if (entry.type === 'header') {
            return <SectionHeader section={entry.section} style={sectionTitleStyles} />;
        }
        // The row gets `flatIndex` and not the entry index, since focus and disabled indexes count
        // options. A disabled row can show the focus only while it is selected.
        return drawRow(entry.item, entry.flatIndex, {
            canShowFocus: !entry.isDisabled || entry.isSelected,
            isDisabled: entry.isDisabled,
            isSelected: entry.isSelected,
            isHighlighted: highlightedKeys.includes(entry.item.keyForList),
            onCheckboxPress,
            onLongPressRow,
            isMultilineSupported: isRowMultilineSupported,
            isAlternateTextMultilineSupported,
            alternateTextNumberOfLines,
            shouldShowRightCaret,
            isPercentageMode,
            canShowProductTrainingTooltip,
            wrapperStyle: listItemWrapperStyle,
            titleStyles: listItemTitleStyles,
            titleContainerStyles: listItemTitleContainerStyles,
        });
    };

    const renderStickyHeader = () => {
        if (headerMessage || allOptions.length === 0) {
            return null;
        }
        if (canSelectMultiple && onSelectAll) {
            return (
                <SelectAllHeader
                    flattened={flattened}
                    onSelectAll={onSelectAll}
                    customListHeader={customListHeader}
                    shouldPreventDefaultFocusOnSelectRow={props.shouldPreventDefaultFocusOnSelectRow}
                    style={listHeaderWrapperStyle}
                    textStyle={selectAllStyle}
                />
            );
        }
        // With multiple choice but no `onSelectAll`, `customListHeader` isn't drawn either.
        return canSelectMultiple ? null : customListHeader;
    };

    // The spread comes first, so that the props named after it win. `textInputOptions` is an
    // object even when no field is wanted, hence `shouldShowTextInput` is passed as well: if it
    // were left out, `ListBody` would derive true from that object.
    return (
        <ListBody<Item, ListEntry<Item>>
            {...props}
            ref={body}
            rows={allOptions}
            disabledIndexes={disabledArrowKeyOptionsIndexes}
            entries={entries}
            getKey={getKey}
            getKind={getKind}
            getExpectedLength={getExpectedLength}
            getEntryIndex={getEntryIndex}
            getRowIndex={getRowIndex}
            renderEntry={renderEntry}
            initiallyFocusedKey={initiallyFocusedOptionKey}
            isFocusedItemKeptAtTop={shouldKeepFocusedItemAtTopOfViewableArea}
            shouldShowTextInput={shouldShowTextInput}
            textInputOptions={{
                label: textInputLabel,
                hint: textInputHint,
                value: textInputValue,
                placeholder: textInputPlaceholder,
                maxLength: textInputMaxLength,
                iconLeft: textInputIconLeft,
                shouldAutoFocus: textInputAutoFocus,
                inputMode,
                autoCorrect,
                onChangeText,
                errorText,
                headerMessage,
                headerMessageStyle,
                shouldInterceptSwipe: shouldTextInputInterceptSwipe,
            }}
            shouldUseUserSkeletonView={shouldUseUserSkeletonView}
            shouldDrawAll={!removeClippedSubviews}
            stickyHeader={renderStickyHeader()}
            listEmptyContent={shouldShowListEmptyContent && listEmptyContent}
        />
    );
}
