import {draftKeyOf, type FormKey} from '@/KORUNDKEYS/keys';
import {Korund, type KorundKey, type MergeInput} from '@/korund';
import type {Errors, FormState} from '@/types';

/** The state that every form has, whatever its values are. */
const stateKeyOf = <Values>(formID: FormKey<Values>): KorundKey<FormState> => formID;

export function setIsLoading<Values>(formID: FormKey<Values>, isLoading: boolean): void {
    Korund.merge(stateKeyOf(formID), {isLoading});
}

/** Errors of the form as a whole. */
export function setErrors<Values>(formID: FormKey<Values>, errors: Errors | null | undefined): void {
    Korund.merge(stateKeyOf(formID), {errors});
}

export function clearErrors<Values>(formID: FormKey<Values>): void {
    Korund.merge(stateKeyOf(formID), {errors: null});
}

/** Errors of single inputs, by input ID. */
export function setErrorFields<Values>(formID: FormKey<Values>, errorFields: FormState['errorFields']): void {
    Korund.merge(stateKeyOf(formID), {errorFields});
}

export function clearErrorFields<Values>(formID: FormKey<Values>): void {
    Korund.merge(stateKeyOf(formID), {errorFields: null});
}

/** Keeps what has been typed, so that it is there again when the form is opened the next time. */
export function setDraftValues<Values>(formID: FormKey<Values>, draftValues: MergeInput<Partial<Values>> | null | undefined): Promise<void> {
    return Korund.merge(draftKeyOf(formID), draftValues ?? null);
}

/** Begins or goes on. What was answered for another workspace, and left there, is forgotten. */
export function openDraftOfWorkspace<Values extends {policyID?: string}>(formID: FormKey<Values>, policyID: string): void {
    const key: KorundKey<{policyID?: string}> = draftKeyOf(formID);
    if (Korund.get(key)?.policyID !== policyID) {
        Korund.set(key, {policyID});
    }
}

export function clearDraftValues<Values>(formID: FormKey<Values>): void {
    Korund.set(draftKeyOf(formID), null);
}
