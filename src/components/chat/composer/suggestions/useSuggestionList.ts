/*
 * Gives the entries for the word at the caret, with its sign choosing the source: emojis for ":",
 * people for "@", rooms for "#". People go through two steps, first the ordered candidates of the
 * chat, then those that match the prefix. Before that their names are prepared, and until this is
 * done the list is empty.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {useEmojiList} from '@/hooks/chat/useEmojiList';
import {usePreferredEmojiSkinTone} from '@/hooks/chat/usePreferredEmojiSkinTone';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {searchInServer} from '@/libs/actions/Report';
import {isReportInGroupPolicy} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {suggestEmojis} from '@/libs/text/EmojiUtils';
import {isValidRoomName} from '@/libs/text/ValidationUtils';
import type {Suggestion} from './AutoCompleteSuggestions';
import {buildRoomMentionOptions, buildUserMentionOptions, getMentionCandidates, prepareMentions} from './mentionOptions';
import {toEmojiSuggestion, toMentionSuggestion} from './rows';
import type {TypedWord} from './typedWord';

/** What the word at the caret may become: an emoji, a person or a room of the chat's workspace. */
export function useSuggestionList(reportID: string, word: TypedWord | undefined): Suggestion[] {
    const {localeCompare, preferredLocale} = useLocalize();
    const [skinTone] = usePreferredEmojiSkinTone();
    const {emojis} = useEmojiList();
    const prefixType = word?.prefixType;
    const prefix = word?.prefix ?? '';

    // A bare "#" counts too, so the rooms show before a letter is typed. Capitals are lowered
    // first, so "#Des" is checked as "#des".
    const isRoom = prefixType === '#' && (!prefix || isValidRoomName(`#${prefix.toLowerCase()}`));
    // Undefined switches off both the search in the server and the list of rooms.
    const policyID = useComputed(() => {
        const report = isRoom ? getReport(reportID) : undefined;
        return report && isReportInGroupPolicy(report) ? report.policyID : undefined;
    }, [reportID, isRoom]);

    // The device has only the rooms that the user is in.
    useEffect(
        () => (policyID && prefix ? startTimer(() => searchInServer(prefix, policyID), CONST.TIMING.SEARCH_OPTION_LIST_DEBOUNCE_TIME) : undefined),
        [policyID, prefix],
    );

    const isPerson = prefixType === '@';
    const [areNamesReady, setAreNamesReady] = useState(false);
    const isPreparing = isPerson && !areNamesReady;
    // Leaving the "@" word before the names are ready runs the cleanup, which stops the remaining
    // slices. Once ready, they count as ready for as long as the hook lives.
    useEffect(() => (isPreparing ? prepareMentions(localeCompare, () => setAreNamesReady(true)) : undefined), [isPreparing, localeCompare]);
    // The prefix is no input here, so a further letter filters the candidates without grouping
    // them again.
    const candidates = useComputed(
        () => (isPerson && areNamesReady ? getMentionCandidates(reportID, localeCompare) : undefined),
        [isPerson, areNamesReady, reportID, localeCompare],
    );
    // Candidates and policyID are not set together, since a word has one sign.
    const mentions = useComputed(() => {
        if (candidates) {
            return buildUserMentionOptions(candidates, prefix);
        }
        return policyID ? buildRoomMentionOptions(policyID, prefix, localeCompare) : [];
    }, [candidates, policyID, prefix, localeCompare]);

    // The search wants the colon back, but the row draws its own and marks the prefix without it.
    if (prefixType === ':' && emojis) {
        return suggestEmojis(`:${prefix}`, preferredLocale).map((emoji) => toEmojiSuggestion(emoji, prefix, skinTone));
    }
    return mentions.map((mention) => toMentionSuggestion(mention, prefix));
}
