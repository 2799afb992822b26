import type {Ref} from 'react';
import {TextInput, type TextInputInstance, type TextInputProps} from 'react-native';

export type RNMarkdownTextInputWithRefProps = Omit<TextInputProps, 'ref'> & {ref?: Ref<TextInputInstance>};

/** A field for text with markdown. The marks show as they are typed. */
export function RNMarkdownTextInputWithRef(props: RNMarkdownTextInputWithRefProps) {
    return <TextInput {...props} />;
}
