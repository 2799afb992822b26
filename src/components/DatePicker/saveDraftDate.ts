import type {FormKey} from '@/KORUNDKEYS';
import type {MergeInput} from '@/korund';
import {setDraftValues} from '@/libs/actions/FormActions';

/** Keeps the day in the draft of a form that knows the input by this ID. */
export function saveDraftDate<Values>(formID: FormKey<Values>, inputID: string, day: string): void {
    setDraftValues(formID, {[inputID]: day} as MergeInput<Partial<Values>>);
}
