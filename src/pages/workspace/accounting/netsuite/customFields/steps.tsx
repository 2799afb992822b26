/*
 * Provides the building blocks for the flows that add a custom field: a typed question, a choice
 * question, the two pickers for it, and the summary. A question is given its kind and field; the
 * kind selects the form that holds the answers, and the field selects the input within it.
 * Validation runs in the form before the submit handler, which saves the answer and moves on. The
 * props common to all steps are defined here too, so that a step component can pass its own on to
 * these blocks.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {ConfirmationStep, StepForm, type SummaryItem} from '@/components/kit/forms/SubStepForms';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FormKey} from '@/KORUNDKEYS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {CustomFieldKind} from '@/libs/actions/connections/netsuiteCustomFields';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import {type Choice, ChoiceList} from '@/pages/frames/ChoiceList';
import type {NetsuiteCustomFieldForm} from '@/types/form';
import {Instructions} from '../Instructions';
import type {Page} from '../parts';
import {type FieldName, findFieldError, listMappings, nameField, nameSegmentType, SEGMENT_TYPES} from './entries';

const {CUSTOM_LISTS, CUSTOM_SEGMENTS} = CONST.NETSUITE_CONFIG.IMPORT_CUSTOM_FIELDS;

type Values = NetsuiteCustomFieldForm;
export type SegmentType = (typeof CONST.NETSUITE_CUSTOM_RECORD_TYPES)[keyof typeof CONST.NETSUITE_CUSTOM_RECORD_TYPES];

/**
 * What a step gets on top of the usual sub-step props. The page is among them because the check
 * for duplicates needs the entries already in its config.
 */
export type StepExtra = {
    page: Page;
    /** What has been answered so far. It stays when the page is closed, and is there again the next time. */
    netSuiteCustomFieldFormValues: Partial<Values>;
    /** The last one that was confirmed. */
    customSegmentType: SegmentType;
    /**
     * Kept apart from the form values: the step that asks for the type calls this on submit, not
     * while a choice is merely being tapped.
     */
    setCustomSegmentType: (type: SegmentType) => void;
};
/**
 * The values are partial because a step can be shown before later questions have been answered.
 */
export type StepProps = SubStepProps<Partial<Values>> & StepExtra;

/** Each kind has a form with its own fields, which are among those of the one type. */
export const FORMS = {
    [CUSTOM_LISTS]: KORUNDKEYS.FORMS.NETSUITE_CUSTOM_LIST_ADD_FORM as unknown as FormKey<Values>,
    [CUSTOM_SEGMENTS]: KORUNDKEYS.FORMS.NETSUITE_CUSTOM_SEGMENT_ADD_FORM as unknown as FormKey<Values>,
};

/**
 * Title and help arrive already translated, since their keys differ by flow and by segment type.
 */
type TextStepProps = StepProps & {kind: CustomFieldKind; field: FieldName; title: string; help: string};

/** One typed answer. */
export function TextStep({kind, field, title, help, isEditing, onNext, page, netSuiteCustomFieldFormValues: values}: TextStepProps) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const formId = FORMS[kind];
    const label = nameField(translate, kind, field);
    // The submit hook is called inside this JSX, so it must run on every render: an early return
    // above it would change the order of hooks.
    return (
        <StepForm<Values>
            formID={formId}
            isEditing={isEditing}
            title={title}
            validate={(typed, translateText) => {
                // The position -1 matches no index, so a new answer is compared with every entry
                // of the kind that is not pending deletion. For segments, typing " abc " collides
                // with a stored "ABC", since the input is trimmed and case is ignored. For lists
                // only blank input is refused.
                const error = findFieldError(page, kind, field, typed[field] ?? '', -1, translateText);
                // The error is keyed by the field so that the form can show it at this input; an
                // empty object means the answer is valid.
                return error ? {[field]: error} : {};
            }}
            onSubmit={useStepFormSubmit<Values>({formId, onNext, fieldIds: [field], shouldSaveDraft: true})}
        >
            <InputWrapper
                InputComponent={TextInput}
                inputID={field}
                label={label}
                accessibilityLabel={label}
                defaultValue={values[field]}
                ref={inputCallbackRef}
            />
            <Instructions text={help} />
        </StepForm>
    );
}

/**
 * All are optional because the steps never pass them: the form's input wrapper supplies them to
 * whichever picker it renders.
 */
type PickerProps = {
    value?: string;
    errorText?: string;
    onInputChange?: (value: string) => void;
};

/** All values at once, as the field of a form. */
function ChoicePicker({choices, value, errorText, onInputChange}: PickerProps & {choices: ReadonlyArray<Choice<string>>}) {
    // Keeps no state of its own. The selected choice comes in as value, and a tap only reports the
    // new one through onInputChange.
    const styles = useThemeStyles();
    return (
        <>
            <ChoiceList choices={choices} value={value} onChoose={(chosen) => onInputChange?.(chosen)} />
            {!!errorText && <FormHelpMessage message={errorText} style={styles.ph5} />}
        </>
    );
}

/** Tags or report fields. */
export function NetSuiteCustomFieldMappingPicker(field: PickerProps) {
    // The choices are rebuilt on each render, so their labels follow the current language.
    const {translate} = useLocalize();
    return <ChoicePicker {...field} choices={listMappings(translate)} />;
}

/** A custom segment or a custom record. */
export function NetSuiteCustomSegmentMappingPicker(field: PickerProps) {
    const {translate} = useLocalize();
    // These choices have only a label, unlike the mappings, which carry a description too.
    return <ChoicePicker {...field} choices={SEGMENT_TYPES.map((type) => ({value: type, label: nameSegmentType(translate, type)}))} />;
}

type ChoiceStepProps = Pick<StepProps, 'isEditing'> & {
    kind: CustomFieldKind;
    /**
     * Spelled out because segmentType is not a FieldName: it is asked in the form but is no field
     * of a stored entry.
     */
    field: 'mapping' | 'segmentType';
    title: string;
    /**
     * Typed after one picker, but the other takes the same props and fits as well. A new picker
     * must accept PickerProps.
     */
    Picker: typeof NetSuiteCustomFieldMappingPicker;
    defaultValue: string | undefined;
    /** Each choice is kept at once, not only with the button. */
    shouldSaveDraft?: boolean;
    /**
     * Called with the form's values once a choice has been made. The caller decides what happens
     * then, such as remembering the segment type before saving.
     */
    onSubmit: (values: Values) => void;
};

/** One answer out of a few. */
export function ChoiceStep({kind, field, title, Picker, defaultValue, shouldSaveDraft, isEditing, onSubmit}: ChoiceStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Submitting without a choice puts an error on the field and does not reach onSubmit. The
    // button reads as a confirmation when an answer is being edited, and as a step forward
    // otherwise.
    return (
        <FormProvider<Values>
            formID={FORMS[kind]}
            validate={(values, translateText) => (isRequiredFulfilled(values[field]) ? {} : {[field]: translateText('common.error.pleaseSelectOne')})}
            onSubmit={onSubmit}
            submitButtonText={translate(isEditing ? 'common.confirm' : 'common.next')}
            submitButtonStyles={styles.mh5}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            shouldUseScrollView={false}
            submitFlexEnabled={false}
            addBottomSafeAreaPadding
        >
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5]}>
                {title}
            </Text>
            <Text style={[styles.textSupporting, styles.ph5, styles.mv3]}>{translate('workspace.netsuite.import.importCustomFields.chooseOptionBelow')}</Text>
            <InputWrapper InputComponent={Picker} inputID={field} defaultValue={defaultValue} shouldSaveDraft={shouldSaveDraft} />
        </FormProvider>
    );
}

/** All answers, each of which can be changed. */
export function Summary({onNext, onMove, items}: StepProps & {items: readonly SummaryItem[]}) {
    // Takes the full step props so that callers can spread theirs, but uses just onNext and
    // onMove. The rows come ready made from the flow, which knows the step index of each question.
    const {translate} = useLocalize();
    return (
        <ConfirmationStep
            pageTitle={translate('workspace.netsuite.import.importCustomFields.confirmTitle')}
            summaryItems={items}
            enabledWhenOffline
            onNext={onNext}
            onMove={onMove}
        />
    );
}
