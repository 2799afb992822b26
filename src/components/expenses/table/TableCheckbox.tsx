import {Checkbox, type CheckboxProps} from '@/components/kit/buttons/Checkbox';
import {CHECKBOX_TARGET} from './columnStyles';

/** The box of a row, a group or the heads. A press near it ticks, and never opens the row. */
export function TableCheckbox(props: Omit<CheckboxProps, 'style'>) {
    return <Checkbox {...props} style={CHECKBOX_TARGET} />;
}
