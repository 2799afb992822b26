import {useEffect, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import {
    StyleSheet,
    Text,
    TextInput,
    type TextInputInstance,
    type TextInputProps,
    type TextInstance,
    type TextStyle,
    View,
    type ViewInstance,
} from 'react-native';
import {type MarkdownRange, splitIntoRuns} from '@/common/liveMarkdown';
import {useTheme} from '@/hooks/look/useTheme';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {FontUtils, StyleVariables, webStyle} from '@/styles';
import {getCaretRect, getSelection, insertText, isField, revealCaret, toggleFormat} from './browserField';
import {Mirror} from './Mirror';
import type {MarkdownTextInputProps} from './types';
import {useFieldEvents} from './useFieldEvents';

const FORMAT_KEYS = new Map([
    ['b', 'formatBold'],
    ['i', 'formatItalic'],
]);

/** What places and frames the field goes to the box around it; the rest is the look of the text. */
const BOX_STYLE =
    /^(flex|margin|border|background|inset|(min|max)(Width|Height)$|(width|height|position|top|right|bottom|left|alignSelf|zIndex|opacity|display)$)/;

/** A browser's own selection is opaque, and would bring the field's letters to light. */
const SELECTION_RULE = '[data-markdown-field] ::selection{color:transparent;background:rgba(70,140,255,0.38)}';

const styles = StyleSheet.create({
    linesBox: webStyle({overflowX: 'hidden', overflowY: 'auto'}),
    lineBox: webStyle({overflowX: 'auto', overflowY: 'hidden', scrollbarWidth: 'none'}),
    sheet: {flexGrow: 1},
    lineSheet: {justifyContent: 'center', minWidth: '100%', ...webStyle({width: 'max-content'})},
    // Pairs of letters would be drawn closer in the field than across two runs of the mirror.
    letters: webStyle({fontKerning: 'none', fontVariantLigatures: 'none', unicodeBidi: 'plaintext'}),
    mirror: {pointerEvents: 'none', userSelect: 'none', zIndex: 1},
    lineMirror: webStyle({whiteSpace: 'pre'}),
    field: {color: 'transparent', height: '100%', left: 0, overflow: 'hidden', position: 'absolute', top: 0, width: '100%'},
});

function splitStyle(style: TextInputProps['style']): {boxStyle: TextStyle; textStyle: TextStyle} {
    const entries = Object.entries(StyleSheet.flatten(style) ?? {});
    return {
        boxStyle: Object.fromEntries(entries.filter(([name]) => BOX_STYLE.test(name))),
        textStyle: Object.fromEntries(entries.filter(([name]) => !BOX_STYLE.test(name))),
    };
}

function getHeightOfLines(
    lines: number,
    {lineHeight, padding, paddingVertical = padding, paddingTop = paddingVertical, paddingBottom = paddingVertical}: TextStyle,
) {
    return lines * (lineHeight ?? StyleVariables.fontSizeNormalHeight) + Number(paddingTop ?? 0) + Number(paddingBottom ?? 0);
}

/**
 * The browser's own field with invisible letters, under a mirror that draws them. Undo, input methods, selection and spelling stay the browser's.
 * The mirror gives the field its height, and the box around both scrolls.
 */
export function MarkdownTextInput({
    parser,
    value,
    defaultValue,
    style,
    multiline,
    numberOfLines,
    onChangeText,
    onKeyPress,
    onPaste,
    onLayout,
    forwardedFSClass,
    editorRef,
    ref,
    ...props
}: MarkdownTextInputProps) {
    const theme = useTheme();
    const inputRef = useRef<TextInputInstance>(null);
    const joinedRef = useMergedRefs(inputRef, ref);
    const boxRef = useRef<ViewInstance>(null);
    const mirrorRef = useRef<TextInstance>(null);
    const {isComposing, composition} = useFieldEvents(inputRef, multiline, onPaste);
    const [ownText, setOwnText] = useState(defaultValue ?? '');
    // As the browser's field holds it, so that both count their letters alike.
    const text = (value ?? ownText).replace(multiline ? /\r\n?/g : /[\r\n]/g, multiline ? '\n' : '');

    const getField = () => (isField(inputRef.current) ? inputRef.current : undefined);
    const findCaret = (position?: number) => {
        const field = getField();
        return field && mirrorRef.current instanceof Element ? getCaretRect(mirrorRef.current, field.value, position ?? getSelection(field).end) : undefined;
    };

    useImperativeHandle(editorRef, () => ({
        getSelection: () => {
            const field = getField();
            return field ? getSelection(field) : {start: 0, end: 0};
        },
        insertText: (...change) => {
            const field = getField();
            if (field) {
                insertText(field, ...change);
            }
        },
        getCaretRect: findCaret,
        isComposing,
    }));

    // The toolkit's `clear` tells nobody, and the mirror would keep the text.
    // biome-ignore lint/correctness/useExhaustiveDependencies: once for each element
    useEffect(() => {
        const field = getField();
        const clear = () => {
            field?.setRangeText('', 0, field.value.length);
            setOwnText('');
        };
        Object.assign(field ?? {}, {clear});
    }, [multiline, joinedRef]);

    // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the text moves the view
    useLayoutEffect(() => {
        const field = getField();
        if (field && field === document.activeElement && boxRef.current instanceof Element) {
            field.scrollTop = 0;
            revealCaret(boxRef.current, findCaret());
        }
    }, [text]);

    const pressKey: TextInputProps['onKeyPress'] = (event) => {
        onKeyPress?.(event);
        const key: unknown = event.nativeEvent;
        const field = getField();
        if (!field || !(key instanceof KeyboardEvent) || key.defaultPrevented || key.isComposing || key.shiftKey || key.altKey) {
            return;
        }
        // On a Mac, Control and B moves the caret.
        const command = (/Mac|iPhone|iPad/.test(navigator.userAgent) ? key.metaKey : key.ctrlKey) ? FORMAT_KEYS.get(key.key.toLowerCase()) : undefined;
        if (command) {
            event.preventDefault();
            toggleFormat(field, command);
        }
    };

    const {boxStyle, textStyle} = splitStyle(style);
    const {fontFamily, fontWeight} = FontUtils.fontFamily.platform.LEDGERRA_NEUE;
    const canSlant = textStyle.fontFamily === fontFamily && (textStyle.fontWeight ?? fontWeight) === fontWeight;
    // The browser underlines a composition in the colour of the letters, which have none.
    const composedRanges: MarkdownRange[] =
        composition && text.startsWith(composition.text, composition.start)
            ? [{type: 'composition', start: composition.start, length: composition.text.length}]
            : [];
    const hasFixedLines = multiline && !!numberOfLines && boxStyle.position !== 'absolute';
    return (
        <View
            ref={boxRef}
            onLayout={onLayout}
            {...{fsClass: forwardedFSClass, dataSet: {markdownField: true}}}
            style={[multiline ? styles.linesBox : styles.lineBox, hasFixedLines && {height: getHeightOfLines(numberOfLines, textStyle)}, boxStyle]}
        >
            <style href="markdown-field" precedence="default">
                {SELECTION_RULE}
            </style>
            <View style={[styles.sheet, !multiline && styles.lineSheet]}>
                <Text ref={mirrorRef} aria-hidden style={[{color: theme.text}, textStyle, styles.letters, styles.mirror, !multiline && styles.lineMirror]}>
                    <Mirror runs={splitIntoRuns(text, [...parser(text), ...composedRanges])} canSlant={canSlant} />
                </Text>
                <TextInput
                    {...props}
                    ref={joinedRef}
                    multiline={multiline}
                    value={text}
                    onChangeText={(typedText) => {
                        setOwnText(typedText);
                        onChangeText?.(typedText);
                    }}
                    onKeyPress={pressKey}
                    style={[textStyle, styles.letters, styles.field, webStyle({caretColor: String(textStyle.color ?? theme.text)})]}
                />
            </View>
        </View>
    );
}
