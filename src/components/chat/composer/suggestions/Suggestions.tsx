/*
 * Offers completions for the word at the caret and writes the chosen one into the editor. Text and
 * selection give the typed word, the word gives the list, and the measured frame of the composer
 * gives the list its place in a portal. Keys come in through the handle, whose result tells the
 * caller whether the list has used them. Two pieces of state, the settled word and the marked row,
 * are corrected during rendering, so that no outdated list or mark reaches the screen.
 */
import {type Ref, type RefObject, useImperativeHandle, useLayoutEffect, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import type {MarkdownEditor, TextSelection} from '@/components/kit/inputs/RNMarkdownTextInput';
import {Portal} from '@/components/kit/wrappers/Portal';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useKeyboardState} from '@/hooks/layout/useKeyboardState';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {hasModifier, type Key} from '../text/keys';
import {AutoCompleteSuggestions} from './AutoCompleteSuggestions';
import {placeSuggestions, type Rect} from './placeSuggestions';
import {findTypedWord, findWordEnd} from './typedWord';
import {useSuggestionList} from './useSuggestionList';

const {ARROW_DOWN, ARROW_UP, ENTER, ESCAPE, TAB} = CONST.KEYBOARD_SHORTCUTS;

export type SuggestionsHandle = {
    /** Whether an open list has taken the key. */
    triggerHotkeyActions: (event: Key) => boolean;
};

type SuggestionsProps = {
    reportID: string;
    text: string;
    selection: TextSelection;
    isComposerFocused: boolean;
    editorRef: RefObject<MarkdownEditor | null>;
    /** The frame of the composer, above which the list stands. */
    boxRef: RefObject<ViewInstance | null>;
    ref?: Ref<SuggestionsHandle>;
};

/** Offers people, rooms and emoji for the word at the caret. */
export function Suggestions({reportID, text, selection, isComposerFocused, editorRef, boxRef, ref}: SuggestionsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {windowWidth, windowHeight} = useWindowDimensions();
    const {keyboardHeight} = useKeyboardState();
    /** A word that was picked or closed with Escape gets no list while one writes on behind it. */
    const [settled, setSettled] = useState<{index: number; text: string}>();
    // The query is kept with the index, so that a mark made for another query can be recognised.
    const [marked, setMarked] = useState({query: '', index: 0});
    const [place, setPlace] = useState<Rect>();

    const isSettledThere = !!settled && text.startsWith(settled.text, settled.index);
    if (settled && !isSettledThere) {
        setSettled(undefined);
    }
    // Without the focus there is no word and hence no list.
    const typedWord = isComposerFocused ? findTypedWord(text, selection) : undefined;
    // Only the settled word is left out. A word that starts elsewhere gets its list.
    const word = isSettledThere && typedWord?.index === settled.index ? undefined : typedWord;
    const suggestions = useSuggestionList(reportID, word);
    const count = suggestions.length;
    // It goes when a row is picked, and messages lie beneath.
    useSceneChange(count > 0);
    const wordIndex = word?.index;
    const query = word ? word.prefixType + word.prefix : '';
    // A new query starts again at the first row. The condition is false once the state is set, so
    // the render does not repeat without end.
    if (marked.query !== query) {
        setMarked({query, index: 0});
    }
    // The list can get shorter while the query stays the same: index 4 with three rows left
    // becomes 2. An empty list gives -1, for which there is no highlighted suggestion.
    const highlightedIndex = Math.min(marked.index, count - 1);
    const highlighted = suggestions[highlightedIndex];

    // biome-ignore lint/correctness/useExhaustiveDependencies: the box moves with its text, the window and the keyboard
    useLayoutEffect(() => {
        // An empty list has no box, which also clears the old place.
        const box = count > 0 ? boxRef.current?.getBoundingClientRect() : undefined;
        // The caret is asked for at the start of the word and not where one is typing, so the list
        // does not wander along with each letter.
        setPlace(box && placeSuggestions(box, editorRef.current?.getCaretRect(wordIndex), count));
    }, [count, wordIndex, text, windowWidth, windowHeight, keyboardHeight]);

    const pick = (index: number) => {
        const picked = suggestions[index];
        if (word && picked) {
            const insertion = `${picked.insertion} `;
            const wordEnd = findWordEnd(text, selection.end, word, picked.label);
            const end = wordEnd + (text[wordEnd] === ' ' ? 1 : 0);
            editorRef.current?.insertText(insertion, {start: word.index, end});
            // Must be exactly the inserted text, including the space, or the comparison with the
            // text would fail and the word would not count as settled.
            setSettled({index: word.index, text: insertion});
        }
    };

    // As a shortcut, so that it comes before the Escape of a panel or of the editor.
    useKeyboardShortcut(ESCAPE, () => setSettled(word && {index: word.index, text: query}), {isActive: count > 0, shouldStopPropagation: true});

    useImperativeHandle(ref, () => ({
        triggerHotkeyActions(event) {
            // With a modifier held, or without a list, the key is left to the caller.
            if (count === 0 || hasModifier(event)) {
                return false;
            }
            if (event.key === ENTER.shortcutKey || event.key === TAB.shortcutKey) {
                pick(highlightedIndex);
            } else if (event.key === ARROW_DOWN.shortcutKey || event.key === ARROW_UP.shortcutKey) {
                // Wraps around at both ends. With three rows, up from 0 gives (0 + 2) % 3 = 2, and
                // down from 2 gives (2 + 1) % 3 = 0. It counts from the limited index, so a mark
                // beyond the end of a shortened list does not skip rows.
                setMarked({query, index: (highlightedIndex + (event.key === ARROW_UP.shortcutKey ? count - 1 : 1)) % count});
            } else {
                // Other keys are not used up, so typing goes on while the list is open.
                return false;
            }
            return true;
        },
    }));

    // The focus stays in the text, so a screen reader would not notice the mark moving. This
    // hidden region speaks it instead, and it is present even without a list, so that it already
    // exists when its text changes.
    return (
        <>
            <View aria-live="polite" style={styles.forScreenReaderOnly}>
                {!!highlighted && (
                    <Text>{translate('composer.markedSuggestion', {label: highlighted.label, position: highlightedIndex + 1, total: count})}</Text>
                )}
            </View>
            {count > 0 && !!place && (
                <Portal>
                    <AutoCompleteSuggestions suggestions={suggestions} highlightedSuggestionIndex={highlightedIndex} onSelect={pick} place={place} />
                </Portal>
            )}
        </>
    );
}
