export {TimeModalPicker, TimePanel} from './TimeModalPicker';
export {TimePicker, type TimePickerProps} from './TimePicker';
