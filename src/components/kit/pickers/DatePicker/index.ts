export {DatePicker, type DatePickerProps} from './DatePicker';
export {DatePickerModal, type DatePickerModalProps} from './DatePickerModal';
