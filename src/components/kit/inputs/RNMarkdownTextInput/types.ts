import type {Ref} from 'react';
import type {TextInputInstance, TextInputProps} from 'react-native';
import type {MarkdownRange, MarkdownType} from '@/common/liveMarkdown';

export type TextSelection = {start: number; end: number};

/** In the window's coordinates. */
export type CaretRect = {x: number; y: number; height: number};

/** What a field can do beyond the toolkit's own. */
export type MarkdownEditor = {
    getSelection: () => TextSelection;
    /**
     * Changes the text as typing would: `onChangeText` is called, and in a browser it is one step of undo. A new `value` ends the undo history.
     * @param range what is replaced; the selection by default
     * @param selectionAfter behind the new text by default
     */
    insertText: (text: string, range?: TextSelection, selectionAfter?: TextSelection) => void;
    /** Where the caret stands, or would stand at a place of the text. Phones don't tell. */
    getCaretRect: (position?: number) => CaretRect | undefined;
    /** Whether an input method is at work. Enter, Escape and the arrows then belong to it. Phones don't tell. */
    isComposing: () => boolean;
};

type SharedProps = Omit<TextInputProps, 'ref' | 'children'> & {
    ref?: Ref<TextInputInstance>;
    editorRef?: Ref<MarkdownEditor>;
    /** In a browser. Preventing the event's default keeps the clipboard's text out of the field. */
    onPaste?: (event: ClipboardEvent) => void;
    /** How recordings of a session treat the text. */
    forwardedFSClass?: string;
};

export type MarkdownTextInputProps = SharedProps & {parser: (text: string) => MarkdownRange[]};

export type RNMarkdownTextInputWithRefProps = SharedProps & {
    /** In place of the parser of messages. */
    parser?: (text: string) => MarkdownRange[];
    excludedMarkdownStyles?: readonly MarkdownType[];
};
