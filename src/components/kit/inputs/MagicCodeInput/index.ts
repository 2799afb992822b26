export {MagicCodeInput, type MagicCodeInputHandle, type MagicCodeInputProps} from './MagicCodeInput';
