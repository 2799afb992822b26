/*
 * Shows one upload field for each requested paper and will not pass the form while one of them is
 * empty. PapersStep reads the earlier choice for each input out of `values` and hands it to
 * PaperQuestion, which registers PaperField with the form through InputWrapper. From then on the
 * form supplies the field's value and takes each new file array back through `onInputChange`. On
 * validation the missing papers are looked up first, then the caller's own findings are added.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {UploadFile} from '@/components/kit/files/UploadFile';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FormKey} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import type {UploadedFiles} from '@/types/form';
import {findMissingPapers, LARGEST_PAPER, PAPER_TYPES, type Paper, type PaperInput, readPapers} from './papers';

/**
 * All but the button text is optional, because InputWrapper is given no `value`, `onInputChange`
 * or `errorText` where it is used here and has to supply them itself.
 */
type PaperFieldProps = {
    buttonText: string;
    accessibilityLabel?: string;
    value?: UploadedFiles;
    onInputChange?: (files: UploadedFiles) => void;
    errorText?: string;
};

/** Takes one file, which can be taken out again. */
export function PaperField({buttonText, accessibilityLabel, value, onInputChange, errorText}: PaperFieldProps) {
    // Before a first choice the value may be undefined. Reading it as an empty array lets the
    // spread on upload and the filter on removal work without checks. Removal compares by
    // identity, so the file handed back has to be the very object from this array; an equal copy
    // would stay in the list.
    const files = readPapers(value);
    return (
        <UploadFile
            buttonText={buttonText}
            accessibilityLabel={accessibilityLabel}
            uploadedFiles={files}
            onUpload={(added) => onInputChange?.([...files, ...added])}
            onRemove={(removed) => onInputChange?.(files.filter((file) => file !== removed))}
            fileLimit={1}
            totalFilesSizeLimit={LARGEST_PAPER}
            acceptedFileTypes={PAPER_TYPES}
            errorText={errorText}
        />
    );
}

/**
 * `inputID` says where the files are kept and `paper` which texts are shown, so the same kind of
 * paper can be asked for under different inputs.
 */
function PaperQuestion({inputID, paper, defaultValue, shouldSaveDraft}: PaperInput & {defaultValue: UploadedFiles; shouldSaveDraft: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Each kind needs two texts: 'copyOfID' is looked up as identityPapers.copyOfID for the name
    // and identityPapers.copyOfIDHint for the hint.
    const name = (kind: Paper) => translate(`identityPapers.${kind}`);
    return (
        <View style={styles.gap3} {...{fsClass: CONST.FULLSTORY.CLASS.MASK}}>
            <View>
                <Text style={styles.textStrong}>{name(paper)}</Text>
                <Text style={styles.textSupporting}>{translate(`identityPapers.${paper}Hint`)}</Text>
            </View>
            <InputWrapper
                InputComponent={PaperField}
                inputID={inputID}
                buttonText={translate('identityPapers.chooseFile')}
                accessibilityLabel={`${translate('identityPapers.chooseFile')}: ${name(paper)}`}
                defaultValue={defaultValue}
                shouldSaveDraft={shouldSaveDraft}
            />
        </View>
    );
}

type PapersStepProps<Values> = {
    formID: FormKey<Values>;
    /**
     * While editing, the inputs don't save drafts, so a changed choice reaches the caller through
     * `onSubmit`.
     */
    isEditing: boolean;
    inputs: readonly PaperInput[];
    /** What was chosen so far. */
    values: object | undefined;
    /** Stands below the papers, with what may be wrong there. */
    children?: ReactNode;
    /**
     * Its errors are spread after those for missing papers, so for the same input its message
     * replaces the other. Left out, it adds nothing.
     */
    findMore?: (values: Values, translate: Translate) => FormInputErrors<Values>;
    onSubmit: (values: Values) => void;
};

/** Asks for the papers by which a bank knows somebody. They stay on the device until they are sent. */
export function PapersStep<Values extends object>({formID, isEditing, inputs, values, children, findMore, onSubmit}: PapersStepProps<Values>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <StepForm<Values>
            formID={formID}
            isEditing={isEditing}
            title={translate('identityPapers.uploadPapers')}
            disclaimer={translate('identityPapers.fileLimits')}
            validate={(typed, translateText) =>
                ({...findMissingPapers(inputs, typed, translateText), ...findMore?.(typed, translateText)}) as FormInputErrors<Values>
            }
            onSubmit={onSubmit}
        >
            <View style={styles.gap6}>
                {inputs.map((input) => (
                    <PaperQuestion
                        key={input.inputID}
                        {...input}
                        defaultValue={readPapers(Reflect.get(values ?? {}, input.inputID))}
                        shouldSaveDraft={!isEditing}
                    />
                ))}
                {children}
            </View>
        </StepForm>
    );
}
