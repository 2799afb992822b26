/*
 * Shows the Markdown field in two ways: inside the app's text input with a label, and bare with a
 * button that inserts text. Both keep their text in local state and pass it back as `value`. The
 * bare one also holds a handle to its editor, through which it asks for the caret's place and
 * inserts a mention.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {type CaretRect, type MarkdownEditor, RNMarkdownTextInputWithRef} from '@/components/kit/inputs/RNMarkdownTextInput';
import {TextInput, type TextInputProps} from '@/components/kit/inputs/TextInput';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Family} from '../types';

/**
 * Joined by line breaks because the heading, the quote and the code fence each have to begin on a
 * line of their own.
 */
const EVERY_FORMAT = [
    '# Spring meeting',
    'The hotel is *paid*, the taxi is _still open_ and the dinner ~cancelled~ 🎉',
    '@here ask @maya@example.com in #travel-costs about `INV-204`',
    '> See [the rules](https://example.com/rules) or example.com',
    '```\ntotal = nights * 120\n```',
].join('\n');

/**
 * The `value` passed in is only the starting text; a later change of it is ignored. The other
 * props are spread first, so `type`, `value` and `onChangeText` set here win over any that a
 * caller passes.
 */
function LiveInput({value: firstValue = '', ...props}: TextInputProps) {
    const [value, setValue] = useState(firstValue);
    return <TextInput {...props} type="markdown" value={value} onChangeText={setValue} />;
}

/** The bare field, as a chat uses it: it grows up to a height, takes insertions, and tells where its caret is. */
function BareField() {
    const styles = useThemeStyles();
    // Null until the field has mounted, hence the optional calls below.
    const editor = useRef<MarkdownEditor>(null);
    const [value, setValue] = useState('');
    // Measured again whenever the selection changes, and undefined before the first change.
    const [caret, setCaret] = useState<CaretRect>();
    return (
        <View style={styles.gap2} {...{dataSet: {caret: caret && JSON.stringify(caret)}}}>
            <View style={styles.textInputContainer}>
                <RNMarkdownTextInputWithRef
                    accessibilityLabel="Message"
                    placeholder="Write something..."
                    multiline
                    value={value}
                    onChangeText={setValue}
                    onSelectionChange={() => setCaret(editor.current?.getCaretRect())}
                    editorRef={editor}
                    style={[styles.baseTextInput, styles.textInputMultiline, styles.pv2, {maxHeight: 120}]}
                />
            </View>
            <Button small text="Mention everybody" onPress={() => editor.current?.insertText('@here ')} />
        </View>
    );
}

/**
 * The right-to-left value stands in braces because a plain quoted JSX attribute would keep `\n` as
 * two characters instead of a line break.
 */
export const markdownInputs: Family = {
    name: 'MarkdownInputs',
    examples: [
        {name: 'Every format', isWide: true, render: () => <LiveInput label="Description" value={EVERY_FORMAT} autoGrowHeight maxAutoGrowHeight={240} />},
        {name: 'Empty', render: () => <LiveInput label="Rules" multiline />},
        {name: 'One line', render: () => <LiveInput label="Title" value="Book *two* rooms in _Lisbon_" />},
        {name: 'Right to left', render: () => <LiveInput label="Note" value={'שלום *עולם* יפה\nمرحبا *بالعالم* الجميل\nand *back* again'} autoGrowHeight />},
        {name: 'Without mentions', render: () => <LiveInput label="Task" value="*Ask* @here" excludedMarkdownStyles={['mention-here']} />},
        {name: 'Disabled', render: () => <LiveInput label="Terms" value="Receipts are *required*" disabled />},
        {name: 'Bare, growing', render: () => <BareField />},
    ],
};
