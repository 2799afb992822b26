export {RNMarkdownTextInputWithRef} from './RNMarkdownTextInput';
export type {CaretRect, MarkdownEditor, RNMarkdownTextInputWithRefProps, TextSelection} from './types';
