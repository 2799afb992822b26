import type {Ref} from 'react';
import {View, type ViewInstance, type ViewProps} from 'react-native';

export type FormElementProps = Omit<ViewProps, 'ref'> & {ref?: Ref<ViewInstance>};

/** The box around the inputs of a form. */
export function FormElement(props: FormElementProps) {
    return <View {...props} />;
}
