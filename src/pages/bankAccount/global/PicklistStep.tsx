/*
 * Turns questions into picker rows whose options come from the provider's lists. Each question
 * names its list, `usePicklists` resolves that name, and the rows go on to `PushRowFieldsStep`
 * with the remaining step props. Until lists are there, `WaitForProvider` takes the place of the
 * form.
 */
import {PushRowFieldsStep, type PushRowFieldsStepProps} from '@/components/kit/forms/SubStepForms';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getCorpayOnboardingFields} from '@/libs/actions/BankAccounts';
import type {CorpayOnboardingFields} from '@/types';
import {usePicklists} from './picklists';
import {WaitForProvider} from './WaitForProvider';

type PicklistStepProps<Values> = Omit<PushRowFieldsStepProps<Values>, 'pushRowFields'> & {
    /** For asking once more. */
    country: string | undefined;
    questions: ReadonlyArray<{
        inputID: keyof Values & string;
        list: keyof NonNullable<CorpayOnboardingFields['picklists']>;
        description: string;
        defaultValue: string | undefined;
        /** Not asked where the provider has nothing to choose from. */
        isOptional?: boolean;
    }>;
};

/** A question whose answers the provider lists. */
export function PicklistStep<Values extends Readonly<Record<string, unknown>>>({country, questions, ...step}: PicklistStepProps<Values>) {
    const {translate} = useLocalize();
    const {isLoading, hasLists, getOptions} = usePicklists();
    // The name of the list is swapped for its options here. Further down, an optional question
    // with 0 options loses its row, while a required one keeps it even when empty.
    const fields = questions.map(({list, ...question}) => ({...question, optionsList: getOptions(list)}));
    const problem = {
        text: translate('bankAccount.fieldsFailedToLoad'),
        buttonText: translate('bankAccount.tryAgain'),
        onPress: () => getCorpayOnboardingFields(country),
    };
    // Lists already held win over a running reload, so the form stays mounted. Without lists,
    // `isLoading` decides between placeholder and retry.
    return (
        <WaitForProvider isLoading={!hasLists && isLoading} problem={hasLists ? undefined : problem}>
            <PushRowFieldsStep<Values>
                {...step}
                pushRowFields={fields.flatMap(({isOptional, ...field}) => (isOptional && Object.keys(field.optionsList).length === 0 ? [] : [field]))}
            />
        </WaitForProvider>
    );
}
