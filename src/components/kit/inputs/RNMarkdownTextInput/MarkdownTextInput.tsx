/*
 * Draws a text field whose markdown is formatted while it is edited. The parser's ranges split the
 * text into runs, and each formatted run becomes a nested text with its own style. Typing and
 * insertions through `editorRef` both pass through `change`, which keeps the text and tells the
 * parent. The caret is followed in a ref and moved by an effect once the new text has been
 * rendered.
 */
import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import {Text, TextInput, type TextInputInstance, type TextStyle} from 'react-native';
import {getRunTypes, splitIntoRuns} from '@/common/liveMarkdown';
import {useTheme} from '@/hooks/look/useTheme';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {FontUtils, type ThemeColors} from '@/styles';
import {getRunLook} from './getRunLook';
import type {MarkdownTextInputProps, TextSelection} from './types';

/** Off, the field is a plain one: the way out, should some keyboard not get along with formatted text. */
const SHOULD_SHOW_FORMATTING: boolean = true;

function getRunStyle(formats: number, theme: ThemeColors): TextStyle {
    const {paint, isBold, isItalic, isCode} = getRunLook(getRunTypes(formats), theme);
    // Bold code gives "MONOSPACE_BOLD", for instance. The `as const` lets the compiler check the
    // name against the known families.
    const family = `${isCode ? 'MONOSPACE' : 'LEDGERRA_NEUE'}${isBold ? '_BOLD' : ''}${isItalic ? '_ITALIC' : ''}` as const;
    // A run that is neither bold, italic nor code names no font, so it keeps the one around it.
    return isBold || isItalic || isCode ? {...paint, ...FontUtils.fontFamily.platform[family]} : paint;
}

/** On phones the formatted text is the field's children. The toolkit allows no `value` beside them. */
export function MarkdownTextInput({
    parser,
    value,
    defaultValue,
    onChangeText,
    onSelectionChange,
    onPaste,
    forwardedFSClass,
    editorRef,
    ref,
    ...props
}: MarkdownTextInputProps) {
    const theme = useTheme();
    const inputRef = useRef<TextInputInstance>(null);
    const joinedRef = useMergedRefs(inputRef, ref);
    const [ownText, setOwnText] = useState(defaultValue ?? '');
    // A given `value` wins over the field's own text, so a parent that passes one must hand back
    // each change.
    const text = value ?? ownText;
    const selection = useRef<TextSelection>(undefined);
    const [wantedSelection, setWantedSelection] = useState<TextSelection>();

    const change = (newText: string) => {
        setOwnText(newText);
        onChangeText?.(newText);
    };

    // The caret can be put only into a text that the field has got.
    useEffect(() => {
        if (wantedSelection) {
            inputRef.current?.setSelection(wantedSelection.start, wantedSelection.end);
        }
    }, [wantedSelection]);

    // Until the field has reported a selection, the end of the text counts as the caret.
    const getSelection = () => selection.current ?? {start: text.length, end: text.length};
    useImperativeHandle(editorRef, () => ({
        getSelection,
        // With "ab" and the caret at 1, inserting "**" gives "a**b" and puts the caret at 3.
        insertText(inserted, {start, end} = getSelection(), selectionAfter = {start: start + inserted.length, end: start + inserted.length}) {
            change((text.slice(0, start) + inserted + text.slice(end)).slice(0, props.maxLength));
            // Set at once, so that `getSelection` is right before the field reports the move.
            selection.current = selectionAfter;
            // The default selection is a new object at each call, so the effect runs even when the
            // caret's place is the same as last time.
            setWantedSelection(selectionAfter);
        },
        getCaretRect: () => undefined,
        isComposing: () => false,
    }));

    const runs = splitIntoRuns(text, SHOULD_SHOW_FORMATTING ? parser(text) : []);
    return (
        <TextInput
            {...props}
            {...{fsClass: forwardedFSClass}}
            ref={joinedRef}
            onChangeText={change}
            onSelectionChange={(event) => {
                // Noted before the parent's handler runs, which may ask for the selection.
                selection.current = event.nativeEvent.selection;
                onSelectionChange?.(event);
            }}
        >
            <Text>
                {runs.map((run, index) =>
                    run.formats ? (
                        // biome-ignore lint/suspicious/noArrayIndexKey: a run is nothing but its place
                        <Text key={index} style={getRunStyle(run.formats, theme)}>
                            {run.text}
                        </Text>
                    ) : (
                        run.text
                    ),
                )}
            </Text>
        </TextInput>
    );
}
