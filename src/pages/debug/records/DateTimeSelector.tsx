/*
 * Links a picker row to the date and time page: a press opens that page with the label and value,
 * and a moment returned under that label goes to onInputChange, while an empty one is ignored.
 */
import {useReturnedChoice} from '@/hooks/navigation/useReturnedChoice';
import {ROUTES} from '@/ROUTES';
import {PickerRow, type PickerRowProps} from './PickerRow';

/** A field for a moment, to the millisecond. */
export function DateTimeSelector(row: PickerRowProps) {
    const {label, value, onInputChange} = row;
    useReturnedChoice(label, (moment) => moment && onInputChange?.(moment));
    return <PickerRow {...row} getRoute={(backTo) => ROUTES.DETAILS_DATE_TIME_PICKER_PAGE.getRoute(label, value, backTo)} />;
}
