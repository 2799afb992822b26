/*
 * Walks the user through adding one custom segment or record: type, name, internal ID, script ID,
 * mapping, then a summary. Each question submits its own field with the draft saved, and later
 * steps read the answers back from the form values in their props. The chosen type also travels
 * beside the form, as customSegmentType, because the text keys of the steps after the first are
 * built from it. The page at the end hands the ordered steps to AddCustomField, with a function
 * that turns the answers into the entry to store.
 */
import {CONST} from '@/CONST';
import {useNetSuiteImportAddCustomSegmentFormSubmit} from '@/hooks/input/useStepFormSubmit';
import {useLocalize} from '@/hooks/look/useLocalize';
import {NetSuiteCustomFieldInputIDs} from '@/types/form';
import {connectionPage} from '../../kinds';
import {NETSUITE} from '../parts';
import {AddCustomField} from './AddCustomField';
import {nameField, nameMapping, nameSegmentType} from './entries';
import {ChoiceStep, NetSuiteCustomFieldMappingPicker, NetSuiteCustomSegmentMappingPicker, type SegmentType, type StepProps, Summary, TextStep} from './steps';

const {CUSTOM_SEGMENTS} = CONST.NETSUITE_CONFIG.IMPORT_CUSTOM_FIELDS;
const {TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const STEP = CONST.NETSUITE_CUSTOM_FIELD_SUBSTEP_INDEXES.CUSTOM_SEGMENTS;
const {INTERNAL_ID, MAPPING, SCRIPT_ID, SEGMENT_NAME, SEGMENT_TYPE} = NetSuiteCustomFieldInputIDs;
/**
 * The two choice steps name their field here for the submit hook; the typed steps pass theirs
 * through TextStep.
 */
const FIELDS = {type: [SEGMENT_TYPE], mapping: [MAPPING]} as const;
const TEXTS = 'workspace.netsuite.import.importCustomFields.customSegments.addForm';

/** What it is steers the texts of all further questions, and is kept at once. */
function ChooseSegmentTypeStep({isEditing, onNext, netSuiteCustomFieldFormValues: values, setCustomSegmentType}: StepProps) {
    const {translate} = useLocalize();
    // The wrapper calls onNext without arguments, so whatever the submit hook hands over does not
    // reach the step flow.
    const save = useNetSuiteImportAddCustomSegmentFormSubmit({fieldIds: FIELDS.type, onNext: () => onNext(), shouldSaveDraft: true});
    return (
        <ChoiceStep
            kind={CUSTOM_SEGMENTS}
            field={SEGMENT_TYPE}
            title={translate(`${TEXTS}.segmentRecordType`)}
            Picker={NetSuiteCustomSegmentMappingPicker}
            defaultValue={values.segmentType}
            shouldSaveDraft
            isEditing={isEditing}
            onSubmit={(chosen) => {
                // The type is set before saving, since saving leads on to the name step, which
                // needs it to build its text keys.
                setCustomSegmentType(chosen.segmentType as SegmentType);
                save(chosen);
            }}
        />
    );
}

// Each question is a component of its own, so that its field begins anew.

function CustomSegmentNameStep(step: StepProps) {
    const {translate} = useLocalize();
    // For a type value T the keys end in TNameTitle and TNameHelp, so each type value needs both
    // texts. The const assertion keeps the literal key type that translate checks.
    const texts = `${TEXTS}.${step.customSegmentType}Name` as const;
    return <TextStep {...step} kind={CUSTOM_SEGMENTS} field={SEGMENT_NAME} title={translate(`${texts}Title`)} help={translate(`${texts}Help`)} />;
}

function CustomSegmentInternalIdStep(step: StepProps) {
    const {translate} = useLocalize();
    const texts = `${TEXTS}.${step.customSegmentType}InternalID` as const;
    return <TextStep {...step} kind={CUSTOM_SEGMENTS} field={INTERNAL_ID} title={translate(`${texts}Title`)} help={translate(`${texts}Help`)} />;
}

function CustomSegmentScriptIdStep(step: StepProps) {
    const {translate} = useLocalize();
    const texts = `${TEXTS}.${step.customSegmentType}ScriptID` as const;
    return <TextStep {...step} kind={CUSTOM_SEGMENTS} field={SCRIPT_ID} title={translate(`${texts}Title`)} help={translate(`${texts}Help`)} />;
}

function CustomSegmentMappingStep({isEditing, onNext, netSuiteCustomFieldFormValues: values, customSegmentType}: StepProps) {
    const {translate} = useLocalize();
    const submit = useNetSuiteImportAddCustomSegmentFormSubmit({fieldIds: FIELDS.mapping, onNext, shouldSaveDraft: true});
    return (
        <ChoiceStep
            kind={CUSTOM_SEGMENTS}
            field={MAPPING}
            title={translate(`${TEXTS}.${customSegmentType}MappingTitle`)}
            Picker={NetSuiteCustomFieldMappingPicker}
            defaultValue={values.mapping}
            isEditing={isEditing}
            onSubmit={submit}
        />
    );
}

function ConfirmCustomSegmentStep(step: StepProps) {
    const {translate} = useLocalize();
    // Unanswered texts become empty strings, but mapping may stay undefined: nameMapping then
    // shows the tag label, which agrees with the fallback in buildEntry.
    const {segmentName = '', internalID = '', scriptID = '', mapping} = step.netSuiteCustomFieldFormValues;
    // The segment type has no label among the entry's fields, so its row below takes a text of the
    // form instead.
    const name = (field: typeof INTERNAL_ID | typeof MAPPING | typeof SCRIPT_ID | typeof SEGMENT_NAME) => nameField(translate, CUSTOM_SEGMENTS, field);
    return (
        <Summary
            {...step}
            items={[
                {description: translate(`${TEXTS}.segmentType`), title: nameSegmentType(translate, step.customSegmentType), stepIndex: STEP.SEGMENT_TYPE},
                {description: name(SEGMENT_NAME), title: segmentName, stepIndex: STEP.SEGMENT_NAME},
                {description: name(INTERNAL_ID), title: internalID, stepIndex: STEP.INTERNAL_ID},
                {description: name(SCRIPT_ID), title: scriptID, stepIndex: STEP.SCRIPT_ID},
                {description: name(MAPPING), title: nameMapping(translate, mapping), stepIndex: STEP.MAPPING},
            ]}
        />
    );
}

/**
 * The order must agree with the indexes in STEP, because the summary rows use those to point back
 * at a question.
 */
const STEPS = [
    ChooseSegmentTypeStep,
    CustomSegmentNameStep,
    CustomSegmentInternalIdStep,
    CustomSegmentScriptIdStep,
    CustomSegmentMappingStep,
    ConfirmCustomSegmentStep,
];

/**
 * The segment type is left out of the entry: it only steers the wording. An undefined or empty
 * mapping becomes TAG, while a report field choice passes through unchanged, as the cast has no
 * effect at run time.
 */
export const NetSuiteImportAddCustomSegmentPage = connectionPage(NETSUITE, ({page}) => (
    <AddCustomField
        page={page}
        kind={CUSTOM_SEGMENTS}
        testID="NetSuiteImportAddCustomSegmentPage"
        steps={STEPS}
        buildEntry={({segmentName = '', internalID = '', scriptID = '', mapping}) => ({
            segmentName,
            internalID,
            scriptID,
            mapping: (mapping as typeof TAG | undefined) || TAG,
        })}
    />
));
