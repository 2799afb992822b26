export {TimePicker, type TimePickerHandle, type TimePickerProps} from './TimePicker';
