import {type ComponentType, type Ref, useState} from 'react';
import {TextInput, type TextInputProps} from 'react-native';
import type {MarkdownType} from '@/common/liveMarkdown';
import {RNMarkdownTextInputWithRef} from '@/components/kit/inputs/RNMarkdownTextInput';
import {applyMask} from './applyMask';
import type {TextInputKind, TextInputRef} from './types';

export type NativeInputProps = Omit<TextInputProps, 'ref'> & {mask?: string; excludedMarkdownStyles?: readonly MarkdownType[]; ref?: Ref<TextInputRef>};

function PlainInput({mask, excludedMarkdownStyles, ...props}: NativeInputProps) {
    return <TextInput {...props} />;
}

function MaskedInput({mask = '', excludedMarkdownStyles, value, defaultValue, onChangeText, ...props}: NativeInputProps) {
    const [ownText, setOwnText] = useState(defaultValue ?? '');
    const change = (typedText: string) => {
        const text = mask ? applyMask(typedText, mask) : typedText;
        setOwnText(text);
        onChangeText?.(text);
    };
    return <TextInput {...props} value={value ?? ownText} onChangeText={change} />;
}

function MarkdownInput({mask, ...props}: NativeInputProps) {
    return <RNMarkdownTextInputWithRef {...props} />;
}

/** The field that each kind of text is typed into. */
export const INPUT_KINDS: Readonly<Record<TextInputKind, ComponentType<NativeInputProps>>> = {
    default: PlainInput,
    mask: MaskedInput,
    markdown: MarkdownInput,
};
