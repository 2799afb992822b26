/*
 * Offers the enabled values of a report field's list as choices, in the order of the reader's
 * language, and hands the chosen one to onInputChange. The values and their disabled flags come in
 * as two arrays, which getEnabledValues brings together. The remaining props pass straight through
 * to ChoiceField.
 */
import type {Ref} from 'react';
import type {PressableInstance} from 'react-native';
import {ChoiceField} from '@/components/workspace/ChoiceField';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getEnabledValues} from './listValues';

type InitialListValueSelectorProps = {
    value?: string;
    label?: string;
    subtitle?: string;
    errorText?: string;
    listValues: readonly string[];
    disabledOptions: readonly boolean[];
    /**
     * May be left out; a choice is then passed to nobody.
     */
    onInputChange?: (value: string) => void;
    ref?: Ref<PressableInstance>;
};

/** The value of a list that a report begins with. */
export function InitialListValueSelector({listValues, disabledOptions, onInputChange, ...field}: InitialListValueSelectorProps) {
    const {localeCompare} = useLocalize();
    return (
        <ChoiceField
            {...field}
            testID="InitialListValueSelector"
            choices={getEnabledValues(listValues, disabledOptions)
                .sort(localeCompare)
                .map((value) => ({value, label: value}))}
            onChoose={(value) => onInputChange?.(value)}
        />
    );
}
