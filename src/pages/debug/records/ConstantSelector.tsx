/*
 * A form row that opens a page with the allowed constants and hands the choice made there to
 * onInputChange.
 */
import {useReturnedChoice} from '@/hooks/navigation/useReturnedChoice';
import {ROUTES} from '@/ROUTES';
import type {FormType} from '../DebugUtils/fields';
import {PickerRow, type PickerRowProps} from './PickerRow';

type ConstantSelectorProps = PickerRowProps & {formType: FormType; policyID?: string};

/** A field whose value is one of a table's. */
export function ConstantSelector({formType, policyID, ...row}: ConstantSelectorProps) {
    const {label, value, onInputChange} = row;
    // The label ties both ends together: the route carries it out, and the choice is awaited under
    // it.
    useReturnedChoice(label, (choice) => onInputChange?.(choice));
    return <PickerRow {...row} getRoute={(backTo) => ROUTES.DETAILS_CONSTANT_PICKER_PAGE.getRoute(formType, label, value, policyID, backTo)} />;
}
