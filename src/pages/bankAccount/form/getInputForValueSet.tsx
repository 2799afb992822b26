/*
 * Builds one form row that opens a picker for a field with a fixed list of values. The field's id
 * ties the row to its form value, and `getValueSetOptions` supplies the choices.
 */
import {View} from 'react-native';
import {InputWrapper} from '@/components/kit/forms/Form';
import {PushRowWithModal} from '@/components/kit/pickers/PushRowWithModal';
import type {ThemeStyles} from '@/styles';
import type {CorpayFormField} from '@/types';
import {getValueSetOptions} from './values';

/** The choice for a field that the provider gives a list for. Its row runs from edge to edge. */
export function getInputForValueSet(field: CorpayFormField, defaultValue: unknown, isEditing: boolean, styles: Pick<ThemeStyles, 'mhn5' | 'mb6'>) {
    // The option keys are strings, so the default is made one too: 5 becomes '5', and null or
    // undefined becomes an empty text instead of the word "null".
    const {id, label} = field;
    return (
        <View key={id} style={[styles.mb6, styles.mhn5]}>
            <InputWrapper
                InputComponent={PushRowWithModal}
                inputID={id}
                optionsList={getValueSetOptions(field)}
                description={label}
                modalHeaderTitle={label}
                searchInputTitle={label}
                defaultValue={String(defaultValue ?? '')}
                shouldSaveDraft={!isEditing}
            />
        </View>
    );
}
