export {ArrowIcon} from './ArrowIcon';
export {CalendarPicker, type CalendarPickerProps} from './CalendarPicker';
export {formatDay, getDefaultMaxDate, getDefaultMinDate, isDaySelectable, parseDay} from './calendarDates';
export {Day, type DayProps} from './Day';
export {generateMonthMatrix} from './generateMonthMatrix';
export {YearPickerModal} from './YearPickerModal';
