export {AttachmentPicker, type AttachmentPickerProps, type OpenPicker} from './AttachmentPicker';
