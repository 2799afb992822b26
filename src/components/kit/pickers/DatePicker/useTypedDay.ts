import {useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {getDefaultMaxDate, getDefaultMinDate, isDaySelectable, parseDay} from '@/components/kit/pickers/CalendarPicker';
import {readTypedDay} from '@/libs/text/DateUtils';

const {BACKSPACE, ENTER} = CONST.KEYBOARD_SHORTCUTS;
const PART_OF_DAY = /^[\d./-]$/;

type TypedDayOptions = {minDate?: Date; maxDate?: Date; onTyped: (day: string) => void};

/** A day that is typed over a date field, or over its open calendar. It counts with the Enter key, or when the field is left. */
export function useTypedDay({minDate = getDefaultMinDate(), maxDate = getDefaultMaxDate(), onTyped}: TypedDayOptions) {
    const [typed, setTyped] = useState('');
    const [isWrong, setIsWrong] = useState(false);
    // Accepting a day closes the calendar, which leaves the field: by then nothing is typed any more.
    const latest = useRef('');
    const setText = (text: string) => {
        latest.current = text;
        setTyped(text);
    };

    const finish = () => {
        if (!latest.current) {
            return;
        }
        const day = readTypedDay(latest.current);
        const date = parseDay(day);
        const isAllowed = !!day && !!date && isDaySelectable(date, {minDate, maxDate});
        setText('');
        setIsWrong(!isAllowed);
        if (isAllowed) {
            onTyped(day);
        }
    };

    /** True for a key that belongs to the day. */
    const press = (key: string): boolean => {
        if (PART_OF_DAY.test(key)) {
            setText(latest.current + key);
            setIsWrong(false);
        } else if (latest.current && key === BACKSPACE.shortcutKey) {
            setText(latest.current.slice(0, -1));
        } else if (latest.current && key === ENTER.shortcutKey) {
            finish();
        } else {
            return false;
        }
        return true;
    };

    return {typed, isWrong, press, finish, forgetFault: () => setIsWrong(false)};
}
