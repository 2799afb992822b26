export {TextPicker, type TextPickerProps} from './TextPicker';
export {TextSelectorModal, type TextSelectorModalProps} from './TextSelectorModal';
