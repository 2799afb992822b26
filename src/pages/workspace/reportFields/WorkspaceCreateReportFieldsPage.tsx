/*
 * Collects name, type and initial value for a new report field and creates it together with the
 * list values drafted for it. Type and initial value depend on each other: choosing a type puts in
 * a fitting first value, and committing a text decides between text and formula. Both go through
 * one function that updates the mounted form and its stored draft. List values are edited on a
 * separate page and come back through useListValues, not through the form's inputs. Submitting
 * hands the creation to leaveAfter, which has the reports page as its target.
 */
import {format} from 'date-fns';
import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {type FormRef, InputWrapper} from '@/components/kit/forms/Form';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {TextPicker} from '@/components/kit/pickers/TextPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setDraftValues} from '@/libs/actions/FormActions';
import {createReportField, setInitialCreateReportFieldsForm} from '@/libs/actions/Policy/rules';
import {hasFormulaPartsInInitialValue} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getReportsOfPolicy} from '@/libs/records/reports';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {ReportFieldFormInputIDs, type WorkspaceReportFieldsForm} from '@/types/form';
import {InitialListValueSelector} from './InitialListValueSelector';
import {getEnabledValues, useListValues} from './listValues';
import {getFieldNameError, validateNewField} from './reportFieldRules';
import {TypeSelector} from './TypeSelector';

const FORM = KORUNDKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM;
const {INITIAL_VALUE, NAME, TYPE} = ReportFieldFormInputIDs;
const {DATE, FORMULA, LIST, TEXT} = CONST.REPORT_FIELD_TYPES;
/**
 * Put in when the formula type is chosen. It has to count as a formula for
 * hasFormulaPartsInInitialValue, or committing it unchanged would turn the field into a text
 * field.
 */
const FIRST_FORMULA = '{report:id}';
/**
 * Caps the row that shows the drafted list values joined by commas.
 */
const MOST_LINES = 5;

type FieldType = WorkspaceReportFieldsForm['type'];

/**
 * Gives the initial value that goes with a newly chosen type. Text and list fields start empty: a
 * text is typed by the user, and a list value has to be picked from the enabled ones.
 */
function getFirstValue(type: FieldType): string {
    if (type === DATE) {
        // Takes the current day in the device's time zone. The date type has no input for its
        // initial value, so this is the value that the form submits.
        return format(new Date(), CONST.DATE.FNS_FORMAT_STRING);
    }
    return type === FORMULA ? FIRST_FORMULA : '';
}

/** Makes a field that the workspace's reports have from then on, those that are there already too. */
function CreateReportFields({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Gives change access to resetForm, as the inputs are rendered by a function that gets the
    // values but no way to replace them.
    const formRef = useRef<FormRef<WorkspaceReportFieldsForm>>(null);
    // There is no field ID yet, so undefined is passed. The list page opened from here leaves the
    // ID out as well and so works on the same values.
    const {values: listValues, disabled: disabledListValues} = useListValues(policy, undefined);
    // Decides both whether the initial value selector is shown and whether a chosen value may
    // still be submitted.
    const enabledValues = getEnabledValues(listValues, disabledListValues);
    const backTo = ROUTES.WORKSPACE_REPORTS.getRoute(policy.id);
    const leaveAfter = useLeaveAfter({backTo});
    // The function is returned, not called, so React runs it as the effect's cleanup when the page
    // unmounts. Calling it here instead would reset the form on opening. Opening the list values
    // page must not unmount this one, or the draft would be reset on the way.
    useEffect(() => setInitialCreateReportFieldsForm, []);

    // Builds the action's input from the form values and the drafted list. A list value picked
    // earlier may have been disabled, renamed or deleted since, so it is checked again: with A as
    // the one enabled value, a leftover B is sent as an empty initial value. Other types send
    // their value as it is. Of the workspace's reports, just the IDs of expense reports go along.
    const create = ({name, type, initialValue}: WorkspaceReportFieldsForm) =>
        createReportField({
            policy,
            name,
            type,
            listValues: [...listValues],
            disabledListValues: [...disabledListValues],
            initialValue: type === LIST && !enabledValues.includes(initialValue) ? '' : initialValue,
            policyExpenseReportIDs: getReportsOfPolicy(policy.id).flatMap((report) => (report.type === CONST.REPORT.TYPE.EXPENSE ? [report.reportID] : [])),
        });

    return (
        <PanelPage testID="WorkspaceCreateReportFieldsPage" title={translate('workspace.reportFields.addField')} backTo={backTo}>
            <EditForm<WorkspaceReportFieldsForm>
                ref={formRef}
                formID={FORM}
                style={styles.flexGrow1}
                submitButtonStyles={styles.mh5}
                validate={(values, translateText) => validateNewField(values, {listValues, disabledListValues}, policy.fieldList, translateText)}
                onSubmit={(values) => leaveAfter(() => create(values))}
            >
                {({inputValues}) => {
                    // Selects the inputs below. Text and formula share one input, a date shows a
                    // fixed row, and a list shows its values plus a selector once a value is
                    // enabled. Before a type is chosen, none of these appear.
                    const {type} = inputValues;
                    // Takes type and initial value together, so that one can't be changed while
                    // the other keeps a value from before. Choosing the formula type gives
                    // {report:id} as the value; committing a text without formula parts then sets
                    // the type back to text.
                    const change = (values: {type: FieldType; initialValue: string}) => {
                        // The new values are spread last so that they win over the current ones,
                        // and the spread of inputValues keeps the name typed so far.
                        formRef.current?.resetForm({...inputValues, ...values});
                        // Resetting covers the mounted form; the draft is written too, so that
                        // both hold the same type and value.
                        setDraftValues(FORM, values);
                    };
                    return (
                        <View>
                            <InputWrapper
                                InputComponent={TextPicker}
                                inputID={NAME}
                                label={translate('common.name')}
                                description={translate('common.name')}
                                subtitle={translate('workspace.reportFields.nameInputSubtitle')}
                                rightLabel={translate('common.required')}
                                accessibilityLabel={translate('workspace.editor.nameInputLabel')}
                                maxLength={CONST.WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH}
                                multiline={false}
                                required
                                customValidate={(values: Record<string, string>): Record<string, string> => {
                                    // A name that was never entered is checked as an empty one.
                                    const error = getFieldNameError(values[NAME] ?? '', policy.fieldList, translate);
                                    // The error is keyed by input ID, and an empty object means
                                    // that the name is accepted.
                                    return error ? {[NAME]: error} : {};
                                }}
                                shouldSaveDraft
                            />
                            <InputWrapper
                                InputComponent={TypeSelector}
                                inputID={TYPE}
                                label={translate('common.type')}
                                subtitle={translate('workspace.reportFields.typeInputSubtitle')}
                                rightLabel={translate('common.required')}
                                onTypeSelected={(chosen: FieldType) => change({type: chosen, initialValue: getFirstValue(chosen)})}
                                shouldSaveDraft
                            />
                            {type === LIST && (
                                <MenuItemWithTopDescription
                                    description={translate('workspace.reportFields.listValues')}
                                    title={listValues.join(', ')}
                                    numberOfLinesTitle={MOST_LINES}
                                    shouldShowRightIcon
                                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_REPORT_FIELDS_LIST_VALUES.getRoute(policy.id))}
                                />
                            )}
                            {(type === TEXT || type === FORMULA) && (
                                <InputWrapper
                                    InputComponent={TextPicker}
                                    inputID={INITIAL_VALUE}
                                    label={translate('common.initialValue')}
                                    description={translate('common.initialValue')}
                                    subtitle={translate('workspace.reportFields.initialValueInputSubtitle')}
                                    accessibilityLabel={translate('workspace.editor.initialValueInputLabel')}
                                    maxLength={CONST.WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH}
                                    multiline={false}
                                    onValueCommitted={(initialValue: string) =>
                                        change({initialValue, type: hasFormulaPartsInInitialValue(initialValue) ? FORMULA : TEXT})
                                    }
                                    shouldSaveDraft
                                />
                            )}
                            {type === DATE && (
                                <MenuItemWithTopDescription
                                    description={translate('common.initialValue')}
                                    title={translate('common.currentDate')}
                                    rightLabel={translate('common.required')}
                                    interactive={false}
                                />
                            )}
                            {type === LIST && enabledValues.length > 0 && (
                                <InputWrapper
                                    InputComponent={InitialListValueSelector}
                                    inputID={INITIAL_VALUE}
                                    label={translate('common.initialValue')}
                                    subtitle={translate('workspace.reportFields.listValuesInputSubtitle')}
                                    listValues={listValues}
                                    disabledOptions={disabledListValues}
                                    shouldSaveDraft
                                />
                            )}
                        </View>
                    );
                }}
            </EditForm>
        </PanelPage>
    );
}

export const WorkspaceCreateReportFieldsPage = withWorkspace(CreateReportFields, {feature: CONST.POLICY.MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED});
