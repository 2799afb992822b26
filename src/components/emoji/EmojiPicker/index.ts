export {EmojiPicker} from './EmojiPicker';
export {EmojiPickerMenu} from './EmojiPickerMenu';
