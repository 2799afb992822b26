/*
 * Shows one imported custom field entry and lets a single field of it be changed. Both pages
 * resolve their entry through useEntry, which finds its current position even when the list has
 * shifted since the page was opened. The view lists the fields of the kind as rows that lead to
 * the edit page, and offers removal after a confirmation. The edit page picks a choice screen or a
 * text form by the field's name, and writes the whole entry back with that one field replaced.
 */
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {removeNetSuiteCustomField, updateNetSuiteCustomField} from '@/libs/actions/connections/netsuiteCustomFields';
import {Navigation} from '@/libs/Navigation';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ROUTES} from '@/ROUTES';
import type {NetsuiteCustomFieldForm} from '@/types/form';
import {connectionPage} from '../../kinds';
import {NETSUITE} from '../parts';
import {
    FIELDS,
    type FieldName,
    findFieldError,
    getEntryRoute,
    getListRoute,
    isFixed,
    listMappings,
    nameEntryOf,
    nameField,
    nameMapping,
    type OfEntry,
    readField,
    useEntry,
} from './entries';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** One custom segment, record or list. */
export const NetSuiteImportCustomFieldView = connectionPage<typeof NETSUITE, OfEntry>(NETSUITE, ({page}) => {
    const {policyID, translate} = page;
    const styles = useThemeStyles();
    const {showConfirmModal} = useConfirmModal();
    const {kind, entry, isRefused, isThere, marks, position} = useEntry(page);
    const {errors, onCloseError, pendingAction} = marks;
    // Leads to the list of the same kind, both for the back button and after a removal.
    const backTo = getListRoute(policyID, kind);
    const texts = `workspace.netsuite.import.importCustomFields.${kind}` as const;
    // An entry waiting for its deletion can still be looked at, but its rows lose their routes and
    // the remove item disappears.
    const isLeaving = pendingAction === DELETE;
    // Navigation comes first, so the page is already on its way out when the entry goes. The same
    // function dismisses the error of a refused entry, there without asking.
    const remove = () => {
        Navigation.goBack(backTo);
        removeNetSuiteCustomField(policyID, kind, position);
    };
    const ask = async () => {
        const {action} = await showConfirmModal({
            title: translate(`${texts}.removeTitle`),
            prompt: translate(`${texts}.removePrompt`),
            confirmText: translate('common.remove'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Any other outcome, such as cancelling, leaves the entry untouched.
        if (action === ModalActions.CONFIRM) {
            remove();
        }
    };
    // Access depends on isThere and not on entry, because useEntry keeps returning the last known
    // entry after it has gone. For a custom list, the name and internal ID rows have no route,
    // while the transaction field ID and mapping rows do.
    return (
        <ConnectionLayout testID="NetSuiteImportCustomFieldView" title={entry ? nameEntryOf(entry) : ''} isAllowed={isThere} backTo={backTo}>
            <ErrorMessageRow
                errors={errors}
                // The server has never taken it, so it goes with its reason.
                onDismiss={isRefused ? remove : onCloseError}
                errorRowStyles={[styles.ph5, styles.pb3]}
            />
            {!!entry &&
                FIELDS[kind].map((field) => (
                    <SettingRow
                        key={field}
                        description={nameField(translate, kind, field)}
                        title={field === 'mapping' ? nameMapping(translate, entry.mapping) : readField(entry, field)}
                        route={
                            !isFixed(kind, field) &&
                            !isLeaving &&
                            ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_FIELD_EDIT.getRoute(policyID, kind, position, field)
                        }
                    />
                ))}
            {!!entry && !isLeaving && (
                <MenuItem
                    icon="Trashcan"
                    title={translate('common.remove')}
                    accessibilityLabel={translate(`${texts}.removeTitle`)}
                    onPress={() => void ask()}
                />
            )}
        </ConnectionLayout>
    );
});

/** One field of it. */
export const NetSuiteImportCustomFieldEdit = connectionPage<typeof NETSUITE, OfEntry & {fieldName: string}>(NETSUITE, ({page}) => {
    const {params, policyID, translate} = page;
    const {kind, entry, isRefused, isThere, position} = useEntry(page);
    // The name comes from the address, so it is checked against the fields of the kind. For a
    // list, 'mapping' is found, but 'scriptID' is not one of its fields and 'listName' is fixed:
    // both give undefined, and the page is not allowed.
    const field = FIELDS[kind].find((name: FieldName) => name === params.fieldName && !isFixed(kind, name));
    // Shared by both screens below. The way back uses the index from the address, whereas saving
    // uses the position found now.
    const frame = {
        testID: 'NetSuiteImportCustomFieldEdit',
        title: field ? nameField(translate, kind, field) : '',
        isAllowed: isThere && !!field,
        backTo: getEntryRoute(policyID, kind, Number(params.valueIndex)),
    };
    // Checking entry alone would not do, since it outlives its removal. The spread keeps the other
    // fields as they are, and the computed key replaces just the edited one.
    const save = (value: string) => {
        if (isThere && entry && field) {
            updateNetSuiteCustomField(policyID, kind, position, {...entry, [field]: value});
        }
    };
    // The mapping is one of two fixed values, so it is chosen from a list and needs no check of
    // typed text.
    if (field === 'mapping') {
        return <SelectionScreen {...frame} choices={listMappings(translate)} value={entry?.mapping} onChoose={save} />;
    }
    // An unknown field also ends up here, with 'internalID' as a mere placeholder for the input,
    // because the frame already denies access. The position goes to findFieldError so that an
    // entry is not reported as a duplicate of itself.
    return (
        <ValuePage<NetsuiteCustomFieldForm>
            {...frame}
            formID={KORUNDKEYS.FORMS.NETSUITE_CUSTOM_FIELD_FORM}
            inputID={field ?? 'internalID'}
            label={frame.title}
            value={entry && field ? readField(entry, field) : ''}
            // Saving is how a refused one is tried again.
            shouldSaveUnchanged={isRefused}
            findError={(value, translateText) => field && findFieldError(page, kind, field, value, position, translateText)}
            onSave={save}
        />
    );
});
