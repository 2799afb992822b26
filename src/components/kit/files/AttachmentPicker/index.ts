export {AttachmentPicker} from './AttachmentPicker';
export type {AttachmentPickerProps, OpenPicker} from './types';
