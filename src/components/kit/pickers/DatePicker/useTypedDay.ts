import {useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {getDefaultMaxDate, getDefaultMinDate, isDaySelectable, parseDay} from '@/components/kit/pickers/CalendarPicker';
import {readTypedDay} from '@/libs/text/DateUtils';

const {BACKSPACE, ENTER, SPACE} = CONST.KEYBOARD_SHORTCUTS;
const PART_OF_DAY = /^[\d./-]$/;

type TypedDayOptions = {minDate?: Date; maxDate?: Date; onTyped: (day: string) => void};

/**
 * A day that is typed over a date field, or over its open calendar. It counts with the Enter key, or when the field is left. A text that is no day,
 * or none that can be chosen, stays in the field until another one takes its place.
 */
export function useTypedDay({minDate = getDefaultMinDate(), maxDate = getDefaultMaxDate(), onTyped}: TypedDayOptions) {
    const [typed, setTyped] = useState('');
    const [isWrong, setIsWrong] = useState(false);
    // Accepting a day closes the calendar, which leaves the field: by then nothing is typed any more.
    const latest = useRef('');
    const setText = (text: string) => {
        latest.current = text;
        setTyped(text);
        setIsWrong(false);
    };

    /** False when the text is no day that can be chosen. */
    const finish = (): boolean => {
        if (!latest.current) {
            return true;
        }
        const day = readTypedDay(latest.current, maxDate.getFullYear());
        const date = parseDay(day);
        if (!day || !date || !isDaySelectable(date, {minDate, maxDate})) {
            setIsWrong(true);
            return false;
        }
        setText('');
        onTyped(day);
        return true;
    };

    /** True for a key that belongs to the day. */
    const press = (key: string): boolean => {
        if (PART_OF_DAY.test(key)) {
            setText(isWrong ? key : latest.current + key);
        } else if (latest.current && key === BACKSPACE.shortcutKey) {
            setText(latest.current.slice(0, -1));
        } else if (latest.current && key === ENTER.shortcutKey) {
            finish();
        } else {
            // Many write "24. 12. 2026"
            return !!latest.current && key === SPACE.shortcutKey;
        }
        return true;
    };

    return {typed, isWrong, press, finish, forget: () => setText('')};
}
