/*
 * Draws a controlled field: the text comes in as `value` and each edit goes out through
 * `onSearchQueryChange`, so what it shows changes only when the owner passes a new value. The one
 * piece of state kept here is the focus, which colours the frame. While the owner names a list,
 * the arrow keys go out as steps through `onMoveMark`, and the row they lead to comes back as
 * `markedRowID` for screen readers.
 */
import {type Ref, useState} from 'react';
import {type TextInputInstance, type TextInputProps, View} from 'react-native';
import {CONST} from '@/CONST';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {RNMarkdownTextInputWithRef} from '@/components/kit/inputs/RNMarkdownTextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {parseForLiveMarkdown} from '@/libs/model/SearchAutocompleteUtils';
import type {SubstitutionMap} from '@/types';
import {SearchInputFrame} from './SearchInputFrame';

const {ARROW_DOWN, ARROW_UP} = CONST.KEYBOARD_SHORTCUTS;

export type SearchAutocompleteInputProps = {
    value: string;
    substitutionMap: SubstitutionMap;
    /** Why the text can't be read. */
    errorText?: string;
    /** The list that the field steers, while it shows, and its marked row. */
    listID?: string;
    markedRowID?: string;
    onSearchQueryChange: (text: string) => void;
    /**
     * 1 for the arrow down, −1 for the arrow up. What happens past either end is up to the owner.
     */
    onMoveMark: (step: 1 | -1) => void;
    /**
     * Takes no text: the owner decides from its own state what Enter means, such as a marked row
     * or the typed query.
     */
    onSubmit: () => void;
    onFocus?: () => void;
    onBlur?: () => void;
    ref?: Ref<TextInputInstance>;
};

/** The field of a search. It paints keys and the values that it knows, and keeps the keyboard while the arrows move through the list. */
export function SearchAutocompleteInput(props: SearchAutocompleteInputProps) {
    const {value, substitutionMap, errorText, listID, markedRowID, onSearchQueryChange, onMoveMark, onSubmit, onFocus, onBlur, ref} = props;
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isFocused, setIsFocused] = useState(false);
    // The parser given to the field ignores the text that it is handed and returns these ranges,
    // because painting a known value also needs the map, which the field itself doesn't get.
    const ranges = useComputed(() => parseForLiveMarkdown(value, substitutionMap), [value, substitutionMap]);

    const pressKey: TextInputProps['onKeyPress'] = (event) => {
        const {key} = event.nativeEvent;
        // While an input method composes a word, the arrows choose among its candidates and must
        // not move the mark. Not each platform's event has this property, hence the check with
        // `in`.
        const isComposing = 'isComposing' in event.nativeEvent && event.nativeEvent.isComposing;
        if (listID && !isComposing && (key === ARROW_DOWN.shortcutKey || key === ARROW_UP.shortcutKey)) {
            // A browser would otherwise move the caret to the start or the end of the text.
            // Without a `listID` this branch is skipped and the arrows keep that usual effect.
            event.preventDefault();
            onMoveMark(key === ARROW_DOWN.shortcutKey ? 1 : -1);
        }
    };

    return (
        <View>
            <SearchInputFrame isFocused={isFocused} hasError={!!errorText}>
                <RNMarkdownTextInputWithRef
                    ref={ref}
                    value={value}
                    parser={() => ranges}
                    onChangeText={onSearchQueryChange}
                    onKeyPress={pressKey}
                    onSubmitEditing={onSubmit}
                    onFocus={() => {
                        setIsFocused(true);
                        onFocus?.();
                    }}
                    onBlur={() => {
                        setIsFocused(false);
                        onBlur?.();
                    }}
                    submitBehavior="submit"
                    // The toolkit for browsers knows only this older name
                    blurOnSubmit={false}
                    enterKeyHint="search"
                    autoCapitalize="none"
                    autoComplete="off"
                    autoCorrect={false}
                    spellCheck={false}
                    placeholder={translate('search.searchPlaceholder')}
                    placeholderTextColor={theme.textSupporting}
                    role="combobox"
                    aria-label={translate('common.search')}
                    aria-expanded={!!listID}
                    aria-autocomplete="list"
                    aria-controls={listID}
                    aria-activedescendant={listID && markedRowID}
                    aria-invalid={!!errorText}
                    style={styles.searchRouterTextInput}
                    testID="search-autocomplete-text-input"
                />
            </SearchInputFrame>
            <FormHelpMessage message={errorText} />
        </View>
    );
}
