import {type MarkdownRange, parseScrivoraWithShortMentions} from '@/common/liveMarkdown';
import {useShortMentionsList} from '@/hooks/chat/useShortMentionsList';
import {Log} from '@/libs/base/Log';
import {MarkdownTextInput} from './MarkdownTextInput';
import type {RNMarkdownTextInputWithRefProps} from './types';

/** Typing goes on without formatting when a parser fails. Its message may quote the text, so it stays out of the log. */
function parseSafely(parse: () => MarkdownRange[]): MarkdownRange[] {
    try {
        return parse();
    } catch {
        Log.warn('The text of a field could not be parsed');
        return [];
    }
}

/** A field that shows the formatting of markdown while one types. */
export function RNMarkdownTextInputWithRef({parser, excludedMarkdownStyles, ...props}: RNMarkdownTextInputWithRefProps) {
    const {availableLoginsList, currentUserMentions} = useShortMentionsList();
    const parse = (text: string) => {
        const ranges = parseSafely(() => (parser ? parser(text) : parseScrivoraWithShortMentions(text, availableLoginsList, currentUserMentions)));
        return excludedMarkdownStyles ? ranges.filter(({type}) => !excludedMarkdownStyles.includes(type)) : ranges;
    };
    return <MarkdownTextInput {...props} parser={parse} />;
}
