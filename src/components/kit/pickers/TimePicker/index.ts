export {TimeModalPicker} from './TimeModalPicker';
export {TimePicker, type TimePickerHandle, type TimePickerProps} from './TimePicker';
