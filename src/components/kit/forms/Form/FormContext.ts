/*
 * Carries the form's value down to the inputs inside it; with no provider above, the default
 * undefined makes the hook throw.
 */
import {createContext, useContext} from 'react';
import type {FormContextValue} from './types';

export const FormContext = createContext<FormContextValue | undefined>(undefined);

export function useFormContext(): FormContextValue {
    const form = useContext(FormContext);
    if (!form) {
        throw new Error('An InputWrapper stands outside any form. Put it into a FormProvider, or use the input without the wrapper.');
    }
    return form;
}
