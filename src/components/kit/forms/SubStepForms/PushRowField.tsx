/*
 * Connects PushRowWithModal to the form through InputWrapper and uses one description as the
 * default for the row, the modal's header and its search input.
 */
import {View} from 'react-native';
import {InputWrapper} from '@/components/kit/forms/Form';
import {PushRowWithModal, type PushRowWithModalProps} from '@/components/kit/pickers/PushRowWithModal';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type PushRowFieldProps = Pick<PushRowWithModalProps, 'optionsList' | 'searchInputTitle'> & {
    inputID: string;
    /**
     * Has to come before the two titles when the props are destructured, because their defaults
     * read it. A default applies to undefined alone, so an empty title stays empty.
     */
    description: string;
    /** The description, unless another is given. */
    modalHeaderTitle?: string;
    defaultValue?: string;
    onValueChange?: (value: unknown) => void;
    shouldSaveDraft?: boolean;
};

/** A choice among the fields of a step. Its row runs from edge to edge. */
export function PushRowField({description, modalHeaderTitle = description, searchInputTitle = description, ...props}: PushRowFieldProps) {
    // The negative margin mhn5 takes back the side margin mh5 that StepForm gives its form.
    const styles = useThemeStyles();
    return (
        <View style={styles.mhn5}>
            <InputWrapper
                {...props}
                InputComponent={PushRowWithModal}
                description={description}
                modalHeaderTitle={modalHeaderTitle}
                searchInputTitle={searchInputTitle}
            />
        </View>
    );
}
