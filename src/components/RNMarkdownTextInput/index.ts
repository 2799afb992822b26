export {RNMarkdownTextInputWithRef, type RNMarkdownTextInputWithRefProps} from './RNMarkdownTextInputWithRef';
