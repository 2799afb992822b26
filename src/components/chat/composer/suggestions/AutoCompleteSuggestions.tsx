/*
 * Draws suggestions as rows in a scrolling box and keeps the highlighted one in view. Which row is
 * highlighted and what a choice does is up to the parent, as this component only reports the index
 * of the pressed row. The scroll offset lives in a ref that is written both by the user's
 * scrolling and by the effect that follows the highlight. The arithmetic relies on each row having
 * the same fixed height.
 */
import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {Platform, ScrollView, type ScrollViewInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {keepFocus} from '../keepFocus';
import type {Rect} from './placeSuggestions';

const {SUGGESTION_ROW_HEIGHT, SUGGESTER_INNER_PADDING} = CONST.AUTO_COMPLETE_SUGGESTER;

/** Phones have no such role. */
const LIST_ROLE: object = Platform.OS === 'web' ? {role: 'listbox'} : {};

export type Suggestion = {
    /** What picking it writes. No two of a list write the same. */
    insertion: string;
    /** What a screen reader says when the row gets the mark. */
    label: string;
    /**
     * Drawn as it is. The row around it adds the background for hovering and for the highlight.
     */
    content: ReactNode;
};

type AutoCompleteSuggestionsProps = {
    suggestions: readonly Suggestion[];
    highlightedSuggestionIndex: number;
    onSelect: (index: number) => void;
    place: Rect;
};

/** The list over a composer. It never takes the focus from the text. */
export function AutoCompleteSuggestions({suggestions, highlightedSuggestionIndex, onSelect, place}: AutoCompleteSuggestionsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const scroller = useRef<ScrollViewInstance>(null);
    const offset = useRef(0);
    // The padding above and below the rows takes up part of the height but shows none of them.
    const visibleHeight = place.height - 2 * SUGGESTER_INNER_PADDING;

    // Runs before the browser paints, so the list is not seen at its old offset first.
    useLayoutEffect(() => {
        const top = highlightedSuggestionIndex * SUGGESTION_ROW_HEIGHT;
        // Moves the list only as far as needed. With rows 40 high and 120 visible, going from
        // offset 0 to row 4 (top 160) gives 80, which shows rows 2 to 4. Going on to row 1 (top
        // 40) gives 40, which puts that row at the upper edge. A row that is already in full view
        // leaves the offset as it is.
        offset.current = Math.min(top, Math.max(offset.current, top + SUGGESTION_ROW_HEIGHT - visibleHeight));
        scroller.current?.scrollTo({y: offset.current, animated: false});
    }, [highlightedSuggestionIndex, visibleHeight]);

    return (
        <View {...keepFocus} style={[styles.autoCompleteSuggestionsContainer, styles.pointerEventsAuto, place]}>
            <ScrollView
                ref={scroller}
                {...LIST_ROLE}
                aria-label={translate('composer.suggestions')}
                keyboardShouldPersistTaps="always"
                scrollEventThrottle={16}
                onScroll={({nativeEvent}) => {
                    // Records scrolling by hand, without which the next change of the highlight
                    // would start from an outdated offset.
                    offset.current = nativeEvent.contentOffset.y;
                }}
            >
                {suggestions.map(({insertion, content}, index) => (
                    <PressableWithoutFeedback
                        key={insertion}
                        role="option"
                        aria-selected={index === highlightedSuggestionIndex}
                        tabIndex={-1}
                        onPress={() => onSelect(index)}
                        hoverStyle={index !== highlightedSuggestionIndex && styles.hoveredComponentBG}
                        style={[styles.autoCompleteSuggestionContainer, index === highlightedSuggestionIndex && styles.activeComponentBG]}
                    >
                        {content}
                    </PressableWithoutFeedback>
                ))}
            </ScrollView>
        </View>
    );
}
