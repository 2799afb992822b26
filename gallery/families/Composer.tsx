/*
 * Shows the composer's footer, its status line, its suggestion lists and the banners that replace
 * the box. The footer example gets its content through the Korund store: an effect writes the
 * report, the draft and the typing flag, and ReportFooter receives just the report ID. The
 * suggestion lists take their rows directly as props.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {FooterBanner} from '@/components/chat/composer/banners/FooterBanner';
import {ReportFooter} from '@/components/chat/composer/ReportFooter';
import {ComposerStatusLine} from '@/components/chat/composer/status/ComposerStatusLine';
import {AutoCompleteSuggestions, type Suggestion} from '@/components/chat/composer/suggestions/AutoCompleteSuggestions';
import {toEmojiSuggestion, toMentionSuggestion} from '@/components/chat/composer/suggestions/rows';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {ADA, BEN} from '../../tests/builders/people';
import {aDM} from '../../tests/builders/reports';
import {putRecords} from '../../tests/builders/store';
import {example} from '../chatExamples';
import type {Family} from '../types';

const {REPORT_DRAFT_COMMENT, REPORT_USER_IS_TYPING} = KORUNDKEYS.COLLECTION;
const REASONS = ['anonymous', 'archived', 'blocked', 'adminsOnly', 'readOnly', 'systemChat'] as const;

export function Footer({reportID, draft = '', isBenTyping = false}: {reportID: string; draft?: string; isBenTyping?: boolean}) {
    // The writes run after the first render, so ReportFooter mounts before its records are stored
    // and must pick them up from there. The dependencies are plain strings and a boolean, so a
    // parent's re-render with equal props doesn't write again.
    useEffect(() => {
        putRecords({reports: [aDM({reportID})]});
        Korund.set(memberKey(REPORT_DRAFT_COMMENT, reportID), draft);
        Korund.set(memberKey(REPORT_USER_IS_TYPING, reportID), {[BEN.accountID]: isBenTyping});
    }, [reportID, draft, isBenTyping]);
    return <ReportFooter reportID={reportID} />;
}

function List({suggestions}: {suggestions: Suggestion[]}) {
    // The place is worked out from the row count, at 40 per row plus 16: three people give 136,
    // two emojis give 96. The wrapper takes the same height, so the list has its room in the page.
    const place = {left: 0, top: 0, width: 300, height: suggestions.length * 40 + 16};
    return (
        <View style={{height: place.height}}>
            <AutoCompleteSuggestions suggestions={suggestions} highlightedSuggestionIndex={0} onSelect={() => {}} place={place} />
        </View>
    );
}

const PEOPLE = [
    {text: '@here', alternateText: 'Notify everyone in this conversation', handle: '@here'},
    ...[BEN, ADA].map((person) => ({text: person.displayName ?? '', alternateText: `@${person.login}`, handle: `@${person.login}`, person})),
];
const EMOJIS = [
    {name: 'wave', code: '👋'},
    {name: 'water_wave', code: '🌊'},
];

/**
 * Each Footer needs a report ID of its own, because the draft and typing records are stored under
 * it and a shared ID would mix two examples. The long draft repeats 46 characters 220 times, which
 * makes 10,120.
 */
export const composer: Family = {
    name: 'Composer',
    examples: [
        example('Empty', <Footer reportID="711" />),
        example('With a draft, while the other person types', <Footer reportID="712" draft="Lunch at *one*, @here? 🍜" isBenTyping />),
        example('Grown and too long', <Footer reportID="713" draft={'The hotel is paid and the taxi is still open. '.repeat(220)} />),
        example('The agent at work', <ComposerStatusLine reportID="714" agentLabel="Reading the receipt..." />),
        {name: 'People', render: () => <List suggestions={PEOPLE.map((mention) => toMentionSuggestion(mention, 'e'))} />},
        {name: 'Emoji', render: () => <List suggestions={EMOJIS.map((emoji) => toEmojiSuggestion(emoji, 'wav', -1))} />},
        example(
            'In place of the box',
            REASONS.map((reason) => <FooterBanner key={reason} reportID="714" reason={reason} />),
        ),
    ],
};
