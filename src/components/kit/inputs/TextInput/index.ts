export {TextInput, type TextInputProps} from './TextInput';
export type {TextInputRef} from './types';
