export {BaseTextInput} from './BaseTextInput';
export {TextInput, type TextInputProps} from './TextInput';
export {TextInputClearButton} from './TextInputClearButton';
export {TextInputLabel} from './TextInputLabel';
export type {TextInputRef} from './types';
