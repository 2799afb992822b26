import {useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {useEmojiList} from '@/hooks/chat/useEmojiList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useDebouncedState} from '@/hooks/react/useDebouncedState';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeEmojisWithFrequentlyUsedEmojis, type PickerEntry, processFrequentlyUsedEmojis, suggestEmojis} from '@/libs/text/EmojiUtils';
import {findHeaders} from './grid';

/** People type "Thumbs up" or ":thumbs_up:" for what is stored as "thumbs_up". */
const toSearchTerm = (text: string) => text.replaceAll(':', '').trim().toLowerCase().replace(/\s+/g, '_');

/** What the picker shows: all emoji with the frequently used ones first, or those that a search has found. */
export function useEmojiPickerMenu() {
    const {preferredLocale = CONST.LOCALES.DEFAULT} = useLocalize();
    const {emojis, hasFailed} = useEmojiList();
    const [usage] = useKorundWithSnapshot(KORUNDKEYS.FREQUENTLY_USED_EMOJIS);
    const [searchText, restedText, setSearchText] = useDebouncedState('');
    // A key that acts on the results does not wait for the pause after typing.
    const [hurriedText, setHurriedText] = useState<string>();
    const term = toSearchTerm(hurriedText ?? restedText);
    if (hurriedText !== undefined && restedText === searchText) {
        setHurriedText(undefined);
    }

    const allEmojis = useMemo(() => (emojis ? mergeEmojisWithFrequentlyUsedEmojis(emojis, processFrequentlyUsedEmojis(usage)) : []), [emojis, usage]);
    const search = useMemo(
        () =>
            (searched: string): readonly PickerEntry[] =>
                searched && emojis ? suggestEmojis(`:${searched}`, preferredLocale, emojis.length) : allEmojis,
        [allEmojis, emojis, preferredLocale],
    );
    const filteredEmojis = useMemo(() => search(term), [search, term]);

    return {
        isLoading: !emojis && !hasFailed,
        hasFailed: !emojis && hasFailed,
        headerEmojis: findHeaders(allEmojis),
        filteredEmojis,
        term,
        searchText,
        setSearchText,
        /** The results for what stands in the field at this moment. */
        searchNow: () => {
            setHurriedText(searchText);
            const termNow = toSearchTerm(searchText);
            return {term: termNow, entries: termNow === term ? filteredEmojis : search(termNow)};
        },
    };
}
