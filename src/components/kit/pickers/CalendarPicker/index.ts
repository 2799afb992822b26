export {CalendarPicker, type CalendarPickerProps} from './CalendarPicker';
export {formatDay, getDefaultMaxDate, getDefaultMinDate, isDaySelectable, parseDay} from './calendarDates';
export type {DayProps} from './Day';
