import {useEffect, useEffectEvent, useRef} from 'react';
import type {TextInputInstance} from 'react-native';
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {close} from '@/libs/actions/Modal';
import {submitTypedSearch} from '@/libs/actions/Search';
import {getFocusedReportID} from '@/libs/records/place';
import {Performance, TelemetrySpans, Timing} from '@/libs/services/telemetry';
import {SearchAutocompleteInput} from './SearchAutocompleteInput';
import {SearchAutocompleteList} from './SearchAutocompleteList';
import {SearchRouterLayout} from './SearchRouterLayout';
import {useFocusAfterNav} from './useFocusAfterNav';
import {openChatOfOption, useSearchField} from './useSearchField';

type SearchRouterProps = {
    /** What was typed while this code was on its way, and whether Enter followed. */
    typedAhead: {text: string; isSubmitted: boolean};
    onClose: () => void;
};

/** The router may lie over another dialog, which must not cover the page that opens. */
const leaveFor = (navigate: () => void) => close(navigate, true, true);

/** Finds chats and people, and starts a search, from anywhere in the app. */
export function SearchRouter({typedAhead, onClose}: SearchRouterProps) {
    const input = useRef<TextInputInstance>(null);
    const contextualReportID = useComputed(getFocusedReportID, []);
    const {inputProps, listProps} = useSearchField({
        initialQuery: {text: typedAhead.text, substitutions: CONST.EMPTY_OBJECT},
        contextualReportID,
        onSubmit: (query) => query.text.trim() && leaveFor(() => submitTypedSearch(query)),
        onSelectChat: (option) => leaveFor(() => openChatOfOption(option)),
    });
    useFocusAfterNav(input);

    const start = useEffectEvent(() => {
        Timing.end(CONST.TIMING.OPEN_SEARCH);
        Performance.markEnd(CONST.TIMING.OPEN_SEARCH);
        TelemetrySpans.endSpan(CONST.TELEMETRY.SPAN_OPEN_SEARCH_ROUTER);
        if (typedAhead.isSubmitted) {
            inputProps.onSubmit();
        }
    });
    useEffect(() => start(), []);

    return (
        <SearchRouterLayout input={<SearchAutocompleteInput {...inputProps} ref={input} />} onClose={onClose}>
            <SearchAutocompleteList {...listProps} />
        </SearchRouterLayout>
    );
}
