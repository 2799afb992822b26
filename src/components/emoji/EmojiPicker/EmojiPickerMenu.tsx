/*
 * Lets one search field drive a grid of emoji: the focus can stay in the field while the arrow
 * keys move a mark over the cells. Typed text goes to useEmojiPickerMenu, whose term and entries
 * follow after a pause and feed the category bar, the grid and the mark. A key press does not wait
 * for that pause, because steer asks searchNow for the current results. Enter and a press on a
 * cell both end in select, which applies the skin tone and reports to onEmojiSelected.
 */
import {useEffect, useId, useRef, useState} from 'react';
import {Platform, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {TextInput, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {usePreferredEmojiSkinTone} from '@/hooks/chat/usePreferredEmojiSkinTone';
import {useKeyboardState} from '@/hooks/layout/useKeyboardState';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {type Emoji, getEmojiCodeWithSkinColor, isEmojiEntry} from '@/libs/text/EmojiUtils';
import type {OnEmojiSelected} from '@/libs/ui/EmojiPickerAction';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {CategoryShortcutBar} from './CategoryShortcutBar';
import {EmojiGrid, type EmojiGridHandle} from './EmojiGrid';
import {EmojiSkinToneList} from './EmojiSkinToneList';
import {getCellForKey, getRow, NO_CELL} from './grid';
import {useEmojiPickerMenu} from './useEmojiPickerMenu';

type EmojiPickerMenuProps = {
    onEmojiSelected: OnEmojiSelected;
    activeEmoji?: string;
};

/**
 * The part of a key event that steer reads. While isComposing is true, Enter and the arrows belong
 * to the input method, which uses them to pick or confirm characters.
 */
type KeyPress = {nativeEvent: {key: string; isComposing?: boolean}; preventDefault: () => void};

/**
 * Tested before searchNow is called, since that call sets state: a typed letter must pass through
 * without starting a search ahead of the pause.
 */
const GRID_KEYS = /^(?:Enter|Arrow\w+)$/;

/** The search field, the shortcuts to the categories, the grid and the skin tone. */
export function EmojiPickerMenu({onEmojiSelected, activeEmoji}: EmojiPickerMenuProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {windowHeight} = useWindowDimensions();
    const {keyboardHeight} = useKeyboardState();
    const [skinTone] = usePreferredEmojiSkinTone();
    const {isLoading, hasFailed, headerEmojis, filteredEmojis, term, searchText, setSearchText, searchNow} = useEmojiPickerMenu();
    const gridID = useId();
    const grid = useRef<EmojiGridHandle>(null);
    const input = useRef<TextInputRef>(null);
    // Asked once per mount, so the answer can't change between the render that marks a cell and
    // the key press that acts on it.
    const [hasKeys] = useState(() => !canUseTouchScreen());

    // A frame later: the dialog around the menu first notes where the focus came from.
    useEffect(() => {
        const frame = requestAnimationFrame(() => hasKeys && input.current?.focus());
        // A menu that is gone before the frame comes must not pull the focus to itself.
        return () => cancelAnimationFrame(frame);
    }, [hasKeys]);

    // Both belong to the list of one search, and count for no other.
    const [keyboard, setKeyboard] = useState({term: '', index: NO_CELL});
    // Reported by the grid as it scrolls, and read here to find the category at the top.
    const [topRow, setTopRow] = useState(0);
    const [shownTerm, setShownTerm] = useState(term);
    // Set during the render, so React starts over before it draws the children. The grid for a new
    // term is a new one that begins at its top, and an old row number would name the wrong
    // category once the search is cleared.
    if (shownTerm !== term) {
        setShownTerm(term);
        setTopRow(0);
    }
    // A position counts just for the term it was steered under. Index 9 reached under "cat" reads
    // as NO_CELL as soon as the term is "cats", with no reset needed.
    const getSteeredIndex = (searched: string) => (keyboard.term === searched ? keyboard.index : NO_CELL);
    // Enter takes the best result until the arrows have led to another.
    const keyboardIndex = term && hasKeys ? Math.max(0, getSteeredIndex(term)) : getSteeredIndex(term);
    // The last header at or above the top row wins. If a row had 8 cells, headers at 0 and 40
    // would lie in rows 0 and 5: top row 4 gives the first category, top row 5 the second. Search
    // results have no category.
    const category = term ? undefined : headerEmojis.findLast(({index}) => getRow(index) <= topRow)?.code;

    const select = useStableCallback((emoji: Emoji) => onEmojiSelected(getEmojiCodeWithSkinColor(emoji, skinTone), emoji, skinTone));

    const steer = (event: KeyPress) => {
        const {key, isComposing} = event.nativeEvent;
        if (!hasKeys || isComposing || !GRID_KEYS.test(key)) {
            return;
        }
        // The term from the last render may lag behind the field. Taking the term and the entries
        // from one call keeps the index and its list together.
        const now = searchNow();
        const steered = getSteeredIndex(now.term);
        // The same rule as for keyboardIndex, applied to the current text. Both must agree, or
        // Enter would choose another cell than the marked one.
        const marked = now.term ? Math.max(0, steered) : steered;
        const entry = now.entries[marked];
        if (key === 'Enter' && isEmojiEntry(entry)) {
            event.preventDefault();
            select(entry);
            return;
        }
        // Until the arrows have been in the grid, the left one is for the text.
        const index = key === 'ArrowLeft' && steered === NO_CELL ? undefined : getCellForKey(now.entries, marked, key);
        // In a search the first result is marked before any arrow is pressed, so the right arrow
        // could mean the text or the grid. It moves the caret until that stands at the end, and
        // then goes from cell 0 to the next.
        if (index !== undefined && !(key === 'ArrowRight' && steered === NO_CELL && !isCaretAtEnd(input.current))) {
            event.preventDefault();
            setKeyboard({term: now.term, index});
            // Up from the first row gives NO_CELL, which is -1 and no place to scroll to, so the
            // top of the list is revealed instead.
            grid.current?.reveal(Math.max(0, index));
        }
    };

    const goToCategory = (headerIndex: number) => {
        grid.current?.scrollToEntry(headerIndex);
        // The arrows go on from there.
        if (hasKeys) {
            // One full row further is the first row below the header, in the same column. The term
            // is empty because the bar is shown just when there is no search.
            setKeyboard({term: '', index: headerIndex + CONST.EMOJI_NUM_PER_ROW});
            input.current?.focus();
        }
    };

    const hasBar = !term && filteredEmojis.length > 0;
    // The message or spinner shown without entries gets this same height as the grid. The
    // on-screen keyboard's share is taken off the window first.
    const height = StyleUtils.getEmojiPickerListHeight(hasBar, windowHeight - keyboardHeight);
    const hasEntries = filteredEmojis.length > 0;
    // The focus stays in the field, so a screen reader learns of the marked cell through its id,
    // made of gridID and the index: index 4 gives gridID followed by 4. Without entries no grid is
    // rendered, and aria-controls is left out rather than name a missing element.
    const comboboxProps: object =
        Platform.OS === 'web'
            ? {
                  role: 'combobox',
                  'aria-expanded': hasEntries,
                  'aria-controls': hasEntries ? gridID : undefined,
                  'aria-activedescendant': isEmojiEntry(filteredEmojis[keyboardIndex]) ? `${gridID}${keyboardIndex}` : undefined,
              }
            : {};

    return (
        <View style={[styles.emojiPickerContainer, StyleUtils.getEmojiPickerStyle(isSmallScreenWidth)]}>
            <View style={[styles.ph4, styles.pb2, isSmallScreenWidth ? styles.pt2 : styles.pt4]}>
                <TextInput
                    {...comboboxProps}
                    ref={input}
                    label={translate('common.search')}
                    accessibilityLabel={translate('common.search')}
                    sentryLabel={CONST.SENTRY_LABEL.EMOJI_PICKER.SEARCH_INPUT}
                    autoCapitalize="none"
                    autoCorrect={false}
                    submitBehavior={hasEntries && !hasKeys ? 'blurAndSubmit' : 'submit'}
                    blurOnSubmit={hasEntries && !hasKeys}
                    value={searchText}
                    onChangeText={setSearchText}
                    onKeyPress={steer}
                />
            </View>
            {hasBar && <CategoryShortcutBar headerEmojis={headerEmojis} currentCategory={category} onPress={goToCategory} />}
            {hasEntries ? (
                <EmojiGrid
                    // Each list begins at its top.
                    key={term}
                    ref={grid}
                    id={gridID}
                    entries={filteredEmojis}
                    height={height}
                    skinTone={skinTone}
                    activeEmoji={activeEmoji}
                    keyboardIndex={keyboardIndex}
                    stickyCategory={category}
                    onTopRowChange={setTopRow}
                    onSelect={select}
                />
            ) : (
                <View aria-live="polite" style={[styles.alignItemsCenter, styles.justifyContentCenter, styles.ph5, {height}]}>
                    {isLoading ? (
                        <ActivityIndicator size="large" />
                    ) : (
                        <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                            {translate(hasFailed ? 'emojiPicker.notLoaded' : 'common.noResultsFound')}
                        </Text>
                    )}
                </View>
            )}
            <EmojiSkinToneList />
        </View>
    );
}

/**
 * Compares the start of the selection: in "cat" a caret after the t gives 3 === 3, while a caret
 * after the c, or the whole word selected, gives false. Anything but an HTML input counts as being
 * at the end.
 */
function isCaretAtEnd(field: unknown): boolean {
    return !(field instanceof HTMLInputElement) || field.selectionStart === field.value.length;
}
