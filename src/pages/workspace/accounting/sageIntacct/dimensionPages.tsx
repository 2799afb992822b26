/*
 * Lists, adds, edits and removes the user-defined dimensions of a Sage Intacct connection. The
 * pages read the dimensions from the connection's config through getDimensions and change them
 * through the imported actions, so they keep no copy of their own. Adding and editing share one
 * form, which checks the input, hands name and mapping to its onSave callback and names the list
 * as the place to go back to. A dimension has no separate id: its name identifies it in the route,
 * in the list and in the lookup of its errors, which is why names must not repeat.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Button} from '@/components/kit/buttons/Button';
import {RadioButtons, type RadioButtonsProps} from '@/components/kit/buttons/RadioButtons';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    addSageIntacctUserDimensions,
    closeSageIntacctDimensionError,
    editSageIntacctUserDimensions,
    getDimensionKey,
    getDimensions,
    hasDimension,
    removeSageIntacctUserDimensions,
} from '@/libs/actions/connections/sageIntacctDimensions';
import {Navigation} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SettingRow} from '@/pages/frames/SettingRow';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import type {SageIntacctDimension} from '@/types';
import {type SageIntacctDimensionForm, SageIntacctUserDimensionFormInputIDs} from '@/types/form';
import {DeleteEntryRow} from '../../coding/DeleteEntryRow';
import {connectionPage, nameImport} from '../kinds';
import {INTACCT, type Page} from './parts';

/**
 * These constants are both the IDs of the inputs and the keys of the errors that validate returns.
 * The two uses have to agree, or an error would not reach its field.
 */
const {INTEGRATION_NAME, DIMENSION_TYPE} = SageIntacctUserDimensionFormInputIDs;
/**
 * The order here is the order of the radio buttons. The type cast in DimensionForm relies on this
 * list holding nothing but valid mappings, and each value needs a label in the translations under
 * displayedAsValues.
 */
const TYPES = [CONST.SAGE_INTACCT_MAPPING_VALUE.TAG, CONST.SAGE_INTACCT_MAPPING_VALUE.REPORT_FIELD] as const;

/**
 * The common way back: adding, saving, deleting and closing an error can all end at the list.
 */
const getListRoute = ({policyID}: Page) => ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_USER_DIMENSIONS.getRoute(policyID);

/** Dimensions that the company has defined itself. Only it knows their names. */
export const SageIntacctUserDimensionsPage = connectionPage(INTACCT, ({page}) => {
    const styles = useThemeStyles();
    const {config, marks, policyID, translate} = page;
    // Whether this list is empty decides between the empty page and the rows, and also whether the
    // instructions are centred.
    const dimensions = getDimensions(config);
    // Shared by the button of the empty page and the one in the footer, so that text and target
    // are the same in both states.
    const add = {
        text: translate('workspace.intacct.addUserDefinedDimension'),
        onPress: () => Navigation.navigate(ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ADD_USER_DIMENSION.getRoute(policyID)),
    };
    // Built once and placed in whichever branch is drawn. The translated rest is trimmed because
    // the space after the link is written out: " to learn more" and "to learn more" both end up
    // with a single space before them.
    const instructions = (
        <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3, dimensions.length === 0 && styles.textAlignCenter]}>
            <TextLink href={CONST.SAGE_INTACCT_DIMENSIONS_HELP_URL}>{translate('workspace.intacct.detailedInstructionsLink')}</TextLink>{' '}
            {translate('workspace.intacct.detailedInstructionsRestOfSentence').trim()}
        </Text>
    );
    // The dimension's name is the React key, the source of the marks key and part of the edit
    // route. Two entries with one name would clash in all three, which the check in DimensionForm
    // prevents for names entered there.
    return (
        <PanelPage
            testID="SageIntacctUserDimensionsPage"
            title={translate('workspace.intacct.userDefinedDimensions')}
            backTo={ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT.getRoute(policyID)}
        >
            {dimensions.length === 0 ? (
                <EmptyPage
                    title={translate('workspace.intacct.addAUserDefinedDimension')}
                    subtitle={translate('workspace.intacct.noDimensionsDescription')}
                    button={add}
                >
                    {instructions}
                </EmptyPage>
            ) : (
                <>
                    <ScrollView style={styles.flex1}>
                        {instructions}
                        {dimensions.map(({dimension, mapping}) => (
                            <SettingRow
                                key={dimension}
                                {...marks(getDimensionKey(dimension))}
                                title={dimension}
                                description={nameImport(page, mapping)}
                                route={ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_EDIT_USER_DIMENSION.getRoute(policyID, dimension)}
                            />
                        ))}
                    </ScrollView>
                    <FixedFooter style={styles.pt3}>
                        <Button success large {...add} />
                    </FixedFooter>
                </>
            )}
        </PanelPage>
    );
});

/**
 * The selected value reaches the form through the props that are spread into RadioButtons, so a
 * press has nothing more to do here.
 */
const ignore = () => {};

/** Whether the entries of a dimension are tags or report fields. */
function DimensionTypeSelector(props: Omit<RadioButtonsProps, 'items' | 'onPress'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Used twice: as the visible caption and as the accessible name of the group, since the
    // caption is a separate Text element.
    const label = translate('workspace.connection.displayedAs');
    return (
        <View style={styles.mt5}>
            <Text style={styles.textLabelSupporting}>{label}</Text>
            <RadioButtons
                {...props}
                accessibilityLabel={label}
                items={TYPES.map((type) => ({value: type, label: translate(`workspace.connection.displayedAsValues.${type}.label`)}))}
                onPress={ignore}
            />
        </View>
    );
}

/**
 * Without a dimension the form starts empty and serves for adding; with one it starts from its
 * name and mapping. The onSave callback gets values that have passed validate and returns nothing,
 * so it can't report a failure to the form.
 */
type DimensionFormProps = {
    page: Page;
    dimension?: SageIntacctDimension;
    onSave: (name: string, mapping: SageIntacctDimension['mapping']) => void;
    /** Below the fields. */
    children?: ReactNode;
};

function DimensionForm({page, dimension, onSave, children}: DimensionFormProps) {
    const {translate} = page;
    const {inputCallbackRef} = useAutoFocusInput();
    const leaveAfter = useLeaveAfter({backTo: getListRoute(page)});
    // Undefined when adding, so that any existing name counts as taken.
    const former = dimension?.dimension;
    const validate = ({integrationName, dimensionType}: SageIntacctDimensionForm) => {
        // A dimension may keep its own name. When "Region" is edited, "Region" passes, while
        // "Team" is refused if another entry has it.
        const isTaken = integrationName !== former && hasDimension(getDimensions(page.config), integrationName);
        // Spreading false adds no key, so valid input gives an empty object. The required error
        // comes after the one for a taken name and would replace it, as both use the same key.
        return {
            ...(isTaken && {[INTEGRATION_NAME]: translate('workspace.intacct.dimensionExists')}),
            ...(!integrationName && {[INTEGRATION_NAME]: translate('common.error.fieldRequired')}),
            ...(!dimensionType && {[DIMENSION_TYPE]: translate('common.error.fieldRequired')}),
        };
    };
    // The children are drawn inside the form, after both inputs; the edit page puts its delete row
    // there.
    return (
        <EditForm<SageIntacctDimensionForm>
            formID={KORUNDKEYS.FORMS.SAGE_INTACCT_DIMENSION_FORM}
            validate={validate}
            onSubmit={({integrationName, dimensionType}) =>
                // One of the two that are offered
                leaveAfter(() => onSave(integrationName, dimensionType as SageIntacctDimension['mapping']))
            }
        >
            <InputWrapper
                InputComponent={TextInput}
                inputID={INTEGRATION_NAME}
                label={translate('workspace.intacct.integrationName')}
                defaultValue={former}
                spellCheck={false}
                autoCorrect={false}
                ref={inputCallbackRef}
            />
            <InputWrapper InputComponent={DimensionTypeSelector} inputID={DIMENSION_TYPE} defaultValue={dimension?.mapping} />
            {children}
        </EditForm>
    );
}

/**
 * No dimension is passed, so both fields start blank and each name already in the config is
 * refused.
 */
export const SageIntacctAddUserDimensionPage = connectionPage(INTACCT, ({page}) => (
    <PanelPage testID="SageIntacctAddUserDimensionPage" title={page.translate('workspace.intacct.addUserDefinedDimension')} backTo={getListRoute(page)}>
        <DimensionForm page={page} onSave={(name, mapping) => addSageIntacctUserDimensions(page.policyID, name, mapping)} />
    </PanelPage>
));

export const SageIntacctEditUserDimensionPage = connectionPage<typeof INTACCT, {dimensionName: string}>(INTACCT, ({page}) => {
    const styles = useThemeStyles();
    const {config, marks, params, policyID, translate} = page;
    // This stays the old name while the user types a new one. The actions below need it to find
    // the entry.
    const name = params.dimensionName;
    // Undefined if the address names a dimension that isn't in the config, such as one removed
    // meanwhile. In that case isAllowed is false, and the uses below have to cope with undefined.
    const dimension = getDimensions(config).find((one) => one.dimension === name);
    const {errors} = marks(getDimensionKey(name));
    // Goes back to the list if the action returns a truthy value; otherwise the page stays open
    // with its form.
    const closeError = () => {
        if (closeSageIntacctDimensionError(policyID, name)) {
            Navigation.goBack(getListRoute(page));
        }
    };
    // Saving "Region" as a tag, unchanged and without errors, sends nothing. A new name, a new
    // mapping or an error left from before is enough to send the edit.
    const save = (newName: string, mapping: SageIntacctDimension['mapping']) => {
        // What was refused can be tried again as it is.
        if (!isEmptyObject(errors) || newName !== name || mapping !== dimension?.mapping) {
            // The old name comes before the new one. Both are strings, so a swap would go
            // unnoticed by the compiler.
            editSageIntacctUserDimensions(policyID, name, newName, mapping);
        }
    };
    // Deleting leads back to the list rather than staying here, as the page has nothing to edit
    // once its dimension is gone from the config.
    return (
        <PanelPage
            testID="SageIntacctEditUserDimensionPage"
            title={translate('workspace.intacct.userDefinedDimension')}
            isAllowed={!!dimension}
            backTo={getListRoute(page)}
        >
            <ErrorMessageRow errors={errors} onDismiss={closeError} errorRowStyles={[styles.ph5, styles.pb3]} />
            <DimensionForm page={page} dimension={dimension} onSave={save}>
                <View style={[styles.mhn5, styles.mt3]}>
                    <DeleteEntryRow
                        title={translate('workspace.intacct.removeDimension')}
                        text={translate('workspace.intacct.removeDimension')}
                        prompt={translate('workspace.intacct.removeDimensionPrompt')}
                        onDelete={() => removeSageIntacctUserDimensions(policyID, name)}
                        backTo={getListRoute(page)}
                    />
                </View>
            </DimensionForm>
        </PanelPage>
    );
});
