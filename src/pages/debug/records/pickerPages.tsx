/*
 * Two pages that let a field of the debug form be filled in elsewhere. Both read the field's name,
 * value and backTo from the route, and answer through returnChoice under that name. The first
 * offers a searchable list of constants or workspace values, the second a calendar with a time
 * picker. Neither writes to the record: the choice goes back to the form's field.
 */
import {format, isValid, parse} from 'date-fns';
import {useState} from 'react';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {Text} from '@/components/kit/basics/Text';
import {CalendarPicker} from '@/components/kit/pickers/CalendarPicker';
import {PushRowList} from '@/components/kit/pickers/PushRowWithModal';
import {TimePicker} from '@/components/kit/pickers/TimePicker';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {returnChoice} from '@/hooks/navigation/useReturnedChoice';
import {useComputed} from '@/hooks/store/useComputed';
import type {ScreenRoute} from '@/libs/Navigation';
import {extractDate} from '@/libs/text/DateUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {SCREENS} from '@/SCREENS';
import {listFieldOptions} from './fieldOptions';

const {FNS_DB_FORMAT_STRING, FNS_FORMAT_STRING} = CONST.DATE;
/** A day, and the time as its picker gives it. */
const PICKED_FORMAT = `${FNS_FORMAT_STRING} hh:mm:ss.SSS a`;

/** Stands for no value, which a list of choices can't have as a key. */
const NONE = '(none)';

/** Chooses the value of a field among those that it can have. */
export function DebugDetailsConstantPickerPage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.DETAILS_CONSTANT_PICKER_PAGE>}) {
    const {translate} = useLocalize();
    const {formType, fieldName, fieldValue = '', policyID, backTo} = route.params;
    const options = useComputed(() => listFieldOptions(formType, fieldName, policyID), [formType, fieldName, policyID]);
    // A table entry can itself be a table, and its values are then lifted into the list. This goes
    // one level deep.
    const values = Object.values(options ?? {}).flatMap((one) => (isRecord(one) ? Object.values(one) : [one]));
    // Keys and labels are both text, so a number is offered as its digits and equal values fall
    // together into one choice.
    const optionsList = Object.fromEntries(values.map((one) => [String(one), String(one)]));
    // The page is allowed when there is a table of options. Because the choices are keys of one
    // object, a current value that is also among the options isn't listed twice.
    return (
        <PanelPage testID="DebugDetailsConstantPickerPage" title={fieldName} isAllowed={!!options} backTo={backTo}>
            <PushRowList
                selectedOption={fieldValue}
                searchInputTitle={translate('common.search')}
                // A value that isn't among them is shown all the same: it is what is wrong with the record.
                optionsList={{[NONE]: translate('debug.none'), ...(fieldValue && {[fieldValue]: fieldValue}), ...optionsList}}
                onOptionChange={(choice) => returnChoice(backTo, fieldName, choice === NONE ? '' : choice)}
            />
        </PanelPage>
    );
}

/** Chooses a moment, to the millisecond. */
export function DebugDetailsDateTimePickerPage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.DETAILS_DATE_TIME_PICKER_PAGE>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {fieldName, fieldValue = '', backTo} = route.params;
    // Starts from the day in the stored value, or from today when no date can be taken from it.
    const [day, setDay] = useState(extractDate(fieldValue) || format(new Date(), FNS_FORMAT_STRING));
    // Runs when the time is submitted. Selecting a day just updates the state, so the two are
    // joined here and a day alone returns nothing.
    const choose = (time: string) => {
        // The time is on a twelve-hour clock: 02:30:15.250 PM is read as 14:30:15.250 on the
        // chosen day, and is returned in the database format.
        const moment = parse(`${day} ${time}`, PICKED_FORMAT, new Date());
        // format throws on an invalid date, so an unreadable time returns nothing.
        if (isValid(moment)) {
            returnChoice(backTo, fieldName, format(moment, FNS_DB_FORMAT_STRING));
        }
    };
    return (
        <PanelPage testID="DebugDetailsDateTimePickerPage" title={fieldName} backTo={backTo}>
            <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap5]}>
                <Text style={styles.textHeadline}>{translate('debug.date')}</Text>
                <CalendarPicker value={day} onSelected={setDay} />
                <Text style={styles.textHeadline}>{translate('debug.time')}</Text>
                <TimePicker showFullFormat defaultValue={fieldValue} onSubmit={choose} shouldValidate={false} />
            </ScrollView>
        </PanelPage>
    );
}
