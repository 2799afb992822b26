export {TimeModalPicker, TimePanel} from './TimeModalPicker';
export {TimePicker, type TimePickerHandle, type TimePickerProps} from './TimePicker';
