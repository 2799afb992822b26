export {RNMarkdownTextInputWithRef} from './RNMarkdownTextInput';
export type {CaretRect, MarkdownEditor, TextSelection} from './types';
