import type {MouseEvent} from 'react';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {TextInputInstance} from 'react-native';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {SearchAutocompleteInput} from '@/components/search/router/SearchAutocompleteInput';
import {SearchAutocompleteList} from '@/components/search/router/SearchAutocompleteList';
import {openChatOfOption, useSearchField} from '@/components/search/router/useSearchField';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {submitTypedSearch} from '@/libs/actions/Search';
import type {ReadableQuery} from '@/libs/model/SearchQueryUtils';
import {buildReadableQuery} from '@/libs/model/SearchQueryUtils';
import type {SearchQueryJSON} from '@/types';

const MOST_LIST_HEIGHT = 400;

/** The shown search as text. While it has the keyboard, the router's suggestions hang beneath it. */
export function SearchPageQueryInput({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {windowHeight} = useWindowDimensions();
    const input = useRef<TextInputInstance>(null);
    const [isListOpen, setIsListOpen] = useState(false);
    const shown = useComputed(() => {
        const {text, substitutions} = buildReadableQuery(queryJSON);
        return {text: text && `${text} `, substitutions};
    }, [queryJSON]);

    const leave = () => input.current?.blur();
    const {setQuery, inputProps, listProps} = useSearchField({
        initialQuery: shown,
        isListOpen,
        isOnPage: true,
        onSubmit: (query) => {
            leave();
            submitTypedSearch(query, queryJSON);
        },
        onSelectChat: (option) => {
            leave();
            openChatOfOption(option);
        },
    });

    // Names come later than the address, but never overwrite what is being typed.
    const showQuery = useEffectEvent((query: ReadableQuery) => !isListOpen && query.text !== inputProps.value && setQuery(query));
    useEffect(() => void showQuery(shown), [shown]);
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ESCAPE, leave, {isActive: isListOpen});

    // A press on a suggestion leaves the keyboard in the field.
    const keepFocus: object = {onMouseDown: (event: MouseEvent) => event.preventDefault()};
    return (
        <View style={styles.flex1}>
            <SearchAutocompleteInput {...inputProps} ref={input} onFocus={() => setIsListOpen(true)} onBlur={() => setIsListOpen(false)} />
            {isListOpen && (listProps.isLoading || !!inputProps.listID) && (
                <View
                    {...keepFocus}
                    style={[
                        styles.pAbsolute,
                        styles.w100,
                        styles.mt1,
                        styles.appBG,
                        styles.border,
                        styles.overflowHidden,
                        styles.borderRadiusComponentNormal,
                        {top: '100%', maxHeight: Math.min(MOST_LIST_HEIGHT, windowHeight / 2), boxShadow: theme.shadow},
                    ]}
                >
                    <SearchAutocompleteList {...listProps} />
                </View>
            )}
        </View>
    );
}
