export {DatePicker, type DatePickerProps} from './DatePicker';
export {DatePickerModal} from './DatePickerModal';
