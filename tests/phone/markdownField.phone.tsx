/*
 * Types into the Markdown field, inserts text through its editor handle and then swaps in a parser
 * that fails. Texts are matched whole, so `now` is found only while it is drawn as a run without
 * its asterisks.
 */
import {act, createRef} from 'react';
import type {TextInputInstance} from 'react-native';
import {type MarkdownEditor, RNMarkdownTextInputWithRef} from '@/components/kit/inputs/RNMarkdownTextInput';
import {Phone} from './Phone';

test('on a phone, typed and inserted text is drawn in runs, and goes on without them when the parser fails', async () => {
    const phone = new Phone();
    const editor = createRef<MarkdownEditor>();
    const input = createRef<TextInputInstance>();
    const onChangeText = jest.fn();
    const field = {accessibilityLabel: 'Message', multiline: true, ref: input, editorRef: editor, onChangeText};
    await phone.draw(<RNMarkdownTextInputWithRef {...field} />);
    await phone.type('Message', 'pay *now* @h');
    expect(phone.has('now')).toBe(true);

    // The toolkit's stand-in for the field lacks this.
    const setSelection = jest.fn();
    Object.assign(input.current ?? {}, {setSelection});
    await act(async () => editor.current?.insertText('@here ', {start: 10, end: 12}));
    expect(onChangeText).toHaveBeenLastCalledWith('pay *now* @here ');
    expect(setSelection.mock.calls).toEqual([[16, 16]]);
    expect(phone.has('@here')).toBe(true);

    // Parsing a lone brace throws, so the text has to be drawn in one piece.
    await phone.draw(<RNMarkdownTextInputWithRef {...field} parser={() => JSON.parse('{')} />);
    expect([phone.has('pay *now* @here '), phone.has('now')]).toEqual([true, false]);
    await phone.stop();
});
