export {Button, type ButtonProps} from './Button';
export {getButtonRole} from './getButtonRole';
export {KeyboardShortcutComponent} from './KeyboardShortcutComponent';
