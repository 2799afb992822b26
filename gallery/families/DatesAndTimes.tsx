/*
 * Shows the date, calendar and time pickers so that they can be operated. The date and calendar
 * wrappers keep the value in local state and hand it back to the picker, while the time wrapper
 * prints what the picker submits.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {CalendarPicker, type CalendarPickerProps} from '@/components/kit/pickers/CalendarPicker';
import {DatePicker, type DatePickerProps} from '@/components/kit/pickers/DatePicker';
import {TimePicker, type TimePickerProps} from '@/components/kit/pickers/TimePicker';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {Family} from '../types';

const MARCH = '2026-03-17';

/**
 * The value prop only seeds the state, so a later change of it has no effect. Because value and
 * onInputChange come after the spread, the wrapper's own pair wins over a caller's.
 */
function LiveDatePicker({value: startValue = '', ...props}: DatePickerProps) {
    const [value, setValue] = useState(startValue);
    return <DatePicker {...props} value={value} onInputChange={setValue} />;
}

/**
 * Unlike the date field, there is no default here, so without a value the state starts as
 * undefined.
 */
function LiveCalendar({value: startValue, ...props}: CalendarPickerProps) {
    const [value, setValue] = useState(startValue);
    return (
        <View style={{marginHorizontal: -8}}>
            <CalendarPicker {...props} value={value} onSelected={setValue} />
        </View>
    );
}

function LiveTimePicker(props: Omit<TimePickerProps, 'onSubmit'>) {
    // Empty until the first submit, so the text below the picker stays blank until then.
    const [time, setTime] = useState('');
    return (
        <View style={{height: canUseTouchScreen() ? 600 : 300}}>
            <TimePicker {...props} onSubmit={setTime} />
            <Text testID="chosen-time">{time}</Text>
        </View>
    );
}

/**
 * Months count from 0 in the Date constructor, so new Date(2026, 2, 9) is 9 March in local time.
 * The chosen 17 March lies between the limits of 9 and 25 March, and is also among the selectable
 * days.
 */
export const datesAndTimes: Family = {
    name: 'DatesAndTimes',
    examples: [
        {
            name: 'Date field: chosen, empty, error, disabled',
            render: () => (
                <View style={{gap: 16}}>
                    <LiveDatePicker inputID="date" label="Date" value={MARCH} />
                    <LiveDatePicker label="Start date" />
                    <LiveDatePicker label="Date of birth" errorText="Please enter a date in the past" />
                    <LiveDatePicker label="End date" value={MARCH} disabled />
                </View>
            ),
        },
        {name: 'Calendar', render: () => <LiveCalendar value={MARCH} />},
        {name: 'Limits', render: () => <LiveCalendar value={MARCH} minDate={new Date(2026, 2, 9)} maxDate={new Date(2026, 2, 25)} />},
        {name: 'Some days only', render: () => <LiveCalendar value={MARCH} selectableDates={[MARCH, '2026-03-19', '2026-03-24']} />},
        {name: 'Time', render: () => <LiveTimePicker defaultValue="2026-03-17 09:30:00" shouldValidate={false} />},
        {name: 'Time with seconds', render: () => <LiveTimePicker defaultValue="2026-03-17 21:30:15.250" showFullFormat shouldValidate={false} />},
    ],
};
