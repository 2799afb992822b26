/*
 * Holds the steps for adding a custom list from NetSuite: choose the list, give the transaction
 * field ID, choose the mapping, and confirm. Each step puts its answer into the shared draft and
 * gets the earlier ones back as `netSuiteCustomFieldFormValues`, which the summary reads.
 * `AddCustomField` runs the steps and calls `buildEntry` with the answers when they are done.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useNetSuiteImportAddCustomListFormSubmit} from '@/hooks/input/useStepFormSubmit';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import type {NetSuiteData} from '@/types';
import {NetSuiteCustomFieldInputIDs, type NetsuiteCustomFieldForm} from '@/types/form';
import {connectionPage} from '../../kinds';
import {NETSUITE} from '../parts';
import {AddCustomField} from './AddCustomField';
import {nameField, nameMapping} from './entries';
import {ChoiceStep, FORMS, NetSuiteCustomFieldMappingPicker, type StepProps, Summary, TextStep} from './steps';

const {CUSTOM_LISTS} = CONST.NETSUITE_CONFIG.IMPORT_CUSTOM_FIELDS;
const {TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
/**
 * The places of the steps in `STEPS`, by which the summary says where each answer can be changed.
 */
const STEP = CONST.NETSUITE_CUSTOM_FIELD_SUBSTEP_INDEXES.CUSTOM_LISTS;
const {INTERNAL_ID, LIST_NAME, MAPPING, TRANSACTION_FIELD_ID} = NetSuiteCustomFieldInputIDs;
/**
 * The fields that belong to each step's submit. Choosing a list answers two of them through one
 * input, so the internal ID has to be named here beside the list name.
 */
const FIELDS = {list: [LIST_NAME, INTERNAL_ID], mapping: [MAPPING]} as const;

/**
 * `value` is the name of the chosen list and not its ID, because the name is what the form's input
 * holds.
 */
type NetSuiteCustomListPickerProps = {
    lists: NonNullable<NetSuiteData['customLists']>;
    value?: string;
    errorText?: string;
    /** Gets the name, and then the ID for the input that is named. */
    onInputChange?: (value: string, inputID?: string) => void;
};

/** A row that shows the chosen list, and opens all that NetSuite has. */
function NetSuiteCustomListPicker({lists, value, errorText, onInputChange}: NetSuiteCustomListPickerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const close = () => setIsVisible(false);
    const label = nameField(translate, CUSTOM_LISTS, LIST_NAME);
    // The choice comes as an ID, but the input holds a name, so both are passed on. For a list
    // with ID '7' and name 'Regions', the first call sets 'Regions' for this input and the second
    // sets '7' for the internal ID. Leaving out the second would keep the ID of an earlier choice.
    // An ID that fits no list changes nothing, and the panel closes all the same.
    const choose = (id: string) => {
        const list = lists.find((one) => one.id === id);
        if (list) {
            onInputChange?.(list.name);
            onInputChange?.(list.id, INTERNAL_ID);
        }
        close();
    };
    // Inside the panel the stored name is turned back into an ID to mark the present choice. If
    // two lists share a name, the first is marked. With no lists, a text takes the place of the
    // choices.
    return (
        <View style={styles.mhn5}>
            <MenuItemWithTopDescription
                description={label}
                title={value}
                shouldShowRightIcon
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                errorText={errorText || undefined}
                onPress={() => setIsVisible(true)}
            />
            <PanelModal
                testID="NetSuiteCustomListSelectorModal"
                title={label}
                isVisible={isVisible}
                onClose={close}
                onModalHide={close}
                onBackdropPress={() => Navigation.dismissModal()}
            >
                {lists.length > 0 ? (
                    <ChoiceList
                        choices={lists.map(({id, name}) => ({value: id, label: name}))}
                        value={lists.find(({name}) => name === value)?.id}
                        onChoose={choose}
                    />
                ) : (
                    <EmptyPage
                        title={translate('workspace.netsuite.import.importCustomFields.customLists.addForm.noListsFound')}
                        subtitle={translate('workspace.netsuite.import.importCustomFields.customLists.addForm.noListsFoundDescription')}
                    />
                )}
            </PanelModal>
        </View>
    );
}

/**
 * Only the list name is checked, since the picker sets the internal ID along with it. The error is
 * put under LIST_NAME, so it appears on the picker's row. Missing data counts as an empty array,
 * and the picker then says that no lists were found.
 */
function ChooseCustomListStep({isEditing, onNext, page, netSuiteCustomFieldFormValues: values}: StepProps) {
    const {translate} = useLocalize();
    const submit = useNetSuiteImportAddCustomListFormSubmit({fieldIds: FIELDS.list, onNext, shouldSaveDraft: true});
    return (
        <StepForm<NetsuiteCustomFieldForm>
            formID={FORMS[CUSTOM_LISTS]}
            isEditing={isEditing}
            title={translate('workspace.netsuite.import.importCustomFields.customLists.addForm.listNameTitle')}
            validate={(typed, translateText) => (isRequiredFulfilled(typed.listName) ? {} : {[LIST_NAME]: translateText('common.error.pleaseSelectOne')})}
            onSubmit={submit}
        >
            <InputWrapper InputComponent={NetSuiteCustomListPicker} inputID={LIST_NAME} lists={page.data?.customLists ?? []} defaultValue={values.listName} />
        </StepForm>
    );
}

/**
 * The spread passes on everything the step was given; `kind` and `field` come after it, so that
 * they win over props of the same name.
 */
function TransactionFieldIDStep(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <TextStep
            {...step}
            kind={CUSTOM_LISTS}
            field={TRANSACTION_FIELD_ID}
            title={translate('workspace.netsuite.import.importCustomFields.customLists.addForm.transactionFieldIDTitle')}
            help={translate('workspace.netsuite.import.importCustomFields.customLists.addForm.transactionFieldIDHelp')}
        />
    );
}

function CustomListMappingStep({isEditing, onNext, netSuiteCustomFieldFormValues: values}: StepProps) {
    const {translate} = useLocalize();
    // Submits the mapping alone, so the list and its ID from the first step are not among the
    // fields handled here.
    const submit = useNetSuiteImportAddCustomListFormSubmit({fieldIds: FIELDS.mapping, onNext, shouldSaveDraft: true});
    return (
        <ChoiceStep
            kind={CUSTOM_LISTS}
            field={MAPPING}
            title={translate('workspace.netsuite.import.importCustomFields.customLists.addForm.mappingTitle')}
            Picker={NetSuiteCustomFieldMappingPicker}
            defaultValue={values.mapping}
            isEditing={isEditing}
            onSubmit={submit}
        />
    );
}

/**
 * Asks for nothing new: it shows the answers so far, each with the index of the step it came from.
 * The internal ID has no row, as it follows from the chosen list and cannot be changed apart from
 * it.
 */
function ConfirmCustomListStep(step: StepProps) {
    const {translate} = useLocalize();
    const {listName = '', transactionFieldID = '', mapping} = step.netSuiteCustomFieldFormValues;
    // Accepts just the three fields that have a row, so a wrong field is caught by the type.
    const name = (field: typeof LIST_NAME | typeof MAPPING | typeof TRANSACTION_FIELD_ID) => nameField(translate, CUSTOM_LISTS, field);
    return (
        <Summary
            {...step}
            items={[
                {description: name(LIST_NAME), title: listName, stepIndex: STEP.CUSTOM_LIST_PICKER},
                {description: name(TRANSACTION_FIELD_ID), title: transactionFieldID, stepIndex: STEP.TRANSACTION_FIELD_ID},
                {description: name(MAPPING), title: nameMapping(translate, mapping), stepIndex: STEP.MAPPING},
            ]}
        />
    );
}

/**
 * The order has to agree with the indexes in `STEP`. If two steps changed places here alone, a row
 * of the summary would point to the wrong one.
 */
const STEPS = [ChooseCustomListStep, TransactionFieldIDStep, CustomListMappingStep, ConfirmCustomListStep];

/**
 * The fallbacks in `buildEntry` give each field a value. The mapping uses `||`, so an empty string
 * becomes TAG just as a missing one does: with the name 'Regions', the ID '7' and no mapping, the
 * entry keeps both and is mapped to TAG.
 */
export const NetSuiteImportAddCustomListPage = connectionPage(NETSUITE, ({page}) => (
    <AddCustomField
        page={page}
        kind={CUSTOM_LISTS}
        testID="NetSuiteImportAddCustomListPage"
        steps={STEPS}
        buildEntry={({listName = '', internalID = '', transactionFieldID = '', mapping}) => ({
            listName,
            internalID,
            transactionFieldID,
            mapping: (mapping as typeof TAG | undefined) || TAG,
        })}
    />
));
