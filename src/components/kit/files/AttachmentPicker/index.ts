export {AttachmentPicker} from './AttachmentPicker';
export type {OpenPicker} from './types';
