import type {FormKey} from '@/KORUNDKEYS';
import {setDraftValues} from '@/libs/actions/FormActions';

/** Keeps the day in the draft of a form that knows the input by this ID. */
export function saveDraftDate(formID: FormKey<object>, inputID: string, day: string): void {
    setDraftValues(formID, {[inputID]: day});
}
