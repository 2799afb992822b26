import {type RefObject, useLayoutEffect, useRef, useState} from 'react';
import {Platform} from 'react-native';
import {isRecord} from '@/common/isRecord';
import type {MarkdownEditor, TextSelection} from '@/components/kit/inputs/RNMarkdownTextInput';
import {usePreferredEmojiSkinTone} from '@/hooks/chat/usePreferredEmojiSkinTone';
import {useLocalize} from '@/hooks/look/useLocalize';
import {findDifference, rewriteChange} from './textChange';

type Content = {text: string; selection: TextSelection};
type Rewrite = {typed: string; text: string; caret: number};

/** What a browser says about a change. */
type Cause = {inputType?: string; isComposing?: boolean};

const caretAt = (position: number): TextSelection => ({start: position, end: position});

/**
 * The text and the selection of a composer. The field first takes a change as it was made. What the composer makes of it follows as a change of
 * its own before the next frame, so that it can be undone.
 */
export function useComposerText(editor: RefObject<MarkdownEditor | null>, initialText: string, onChangeText: (text: string) => void) {
    const {preferredLocale} = useLocalize();
    const [skinTone] = usePreferredEmojiSkinTone();
    const [content, setContent] = useState<Content>({text: initialText, selection: caretAt(initialText.length)});
    const [rewrite, setRewrite] = useState<Rewrite>();
    /** Keys can come faster than drawings. */
    const latest = useRef(content);
    const cause = useRef<Cause>({});
    const isRewriting = useRef(false);

    const update = (next: Content) => {
        latest.current = next;
        setContent(next);
    };

    const noteCause = ({nativeEvent}: {nativeEvent: unknown}) => {
        const {inputType, isComposing} = isRecord(nativeEvent) ? nativeEvent : {inputType: undefined, isComposing: false};
        cause.current = {inputType: typeof inputType === 'string' ? inputType : undefined, isComposing: !!isComposing};
    };

    const updateComment = (typed: string) => {
        const {text: before, selection} = latest.current;
        const {inputType, isComposing} = cause.current;
        cause.current = {};
        const {range, inserted} = findDifference(before, typed, selection);
        // A phone tells of the caret a moment later.
        const selectionNow = Platform.OS === 'web' ? editor.current?.getSelection() : undefined;
        update({text: typed, selection: selectionNow ?? caretAt(range.start + inserted.length)});
        onChangeText(typed);

        // An input method loses its word when the text changes under it, and what was undone must not be done again.
        if (isRewriting.current || isComposing || inputType?.startsWith('history')) {
            return;
        }
        const mayBePaste = !inputType || inputType === 'insertFromPaste';
        const result = rewriteChange({before, after: typed, selection, mayBePaste, skinTone, locale: preferredLocale});
        if (result.text !== typed) {
            setRewrite({typed, ...result});
        }
    };

    useLayoutEffect(() => {
        if (!rewrite) {
            return;
        }
        // Not at once: a browser refuses an insertion while another is still under way.
        Promise.resolve().then(() => {
            if (latest.current.text !== rewrite.typed) {
                return;
            }
            const {range, inserted} = findDifference(rewrite.typed, rewrite.text);
            isRewriting.current = true;
            editor.current?.insertText(inserted, range, caretAt(rewrite.caret));
            isRewriting.current = false;
            latest.current = {text: latest.current.text, selection: caretAt(rewrite.caret)};
            setContent(latest.current);
        });
    }, [rewrite, editor]);

    const updateSelection = (selection: TextSelection) => {
        const known = latest.current;
        if (selection.start !== known.selection.start || selection.end !== known.selection.end) {
            update({text: known.text, selection});
        }
    };

    return {
        ...content,
        getText: () => latest.current.text,
        getSelection: () => latest.current.selection,
        /** Another text altogether. It is taken as it is, and nobody is told. */
        setText: (text: string) => update({text, selection: caretAt(text.length)}),
        noteCause,
        updateComment,
        updateSelection,
    };
}
