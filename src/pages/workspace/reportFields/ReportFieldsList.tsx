/*
 * Lists a workspace's report fields, apart from the title, and lets them be searched, opened,
 * ticked and deleted. The ticks are a set of field keys, from which selected is derived on each
 * render; the boxes, the bulk menu and the row for adding a field all depend on it. On a small
 * screen ticking starts by holding a row: its key goes into held, an offer opens, and accepting it
 * makes that key the first tick. Errors of fields that no longer exist are listed below the rows.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {createTextSearch} from '@/common/createTextSearch';
import {Text} from '@/components/kit/basics/Text';
import {Checkbox} from '@/components/kit/buttons/Checkbox';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {SelectionOffer} from '@/components/kit/lists/SelectionOffer';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ImportedNote} from '@/components/workspace/ImportedNote';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {deleteReportFields} from '@/libs/actions/Policy/rules';
import {closeFieldErrors, closeRowErrors, inReportField, inWorkspace} from '@/libs/actions/settings';
import {getReportFieldTypeTranslationKey, isImportedField, REPORT_FIELD_PREFIX} from '@/libs/model/PolicyUtils';
import {isReportFieldOfTypeTitle} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {readRowMarks} from '@/pages/frames/readMarks';
import {BulkMenu} from '@/pages/frames/TablePage/TableControls';
import {ROUTES} from '@/ROUTES';
import type {Policy, PolicyReportField} from '@/types';
import {useOrigin} from '../coding/useOrigin';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The fields in the order in which reports have them. The title has its own place above. */
export function ReportFieldsList({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [searchText, setSearchText] = useState('');
    // Can still contain keys of fields that have since gone, as nothing takes them out. Anything
    // that counts or deletes should therefore go by selected.
    const [ticked, setTicked] = useState<ReadonlySet<string>>(new Set());
    // The key of the row that was held, for as long as the offer is open; undefined means the
    // offer is closed.
    const [held, setHeld] = useState<string>();
    // These defaults stand in for undefined but not for null, hence the further checks where
    // errorFields is read below.
    const {id, errorFields = {}, fieldList = {}} = policy;
    // A field without a weight counts as 0: the weights 2, none and 1 come out as none, 1, 2.
    // Fields of equal weight keep the order they have in the list. Filtering has already made a
    // new array, so sorting leaves the policy alone.
    const fields = Object.entries(fieldList)
        .filter(([, field]) => !isReportFieldOfTypeTitle(field))
        .sort(([, first], [, second]) => (first.orderWeight ?? 0) - (second.orderWeight ?? 0));
    const {areAllImported, nameOrigin} = useOrigin(
        policy,
        fields.map(([, field]) => field),
        isImportedField,
    );
    // Only names are searched, not types or origins.
    const found = createTextSearch(fields, ([, {name}]) => name)(searchText);
    // A field drops out as soon as its deletion is pending, so it is neither counted nor deleted
    // twice. This walks fields and not found: a ticked field that the search hides stays selected
    // and is deleted with the others.
    const selected = fields.flatMap(([key, {pendingAction}]) => (ticked.has(key) && pendingAction !== DELETE ? [key] : []));
    // A phone has no room for boxes until a row was held.
    const hasBoxes = !areAllImported && (!isSmallScreenWidth || selected.length > 0);
    // While this is true a press ticks a row instead of opening it. A wide screen has boxes but
    // never gets here, so a press there opens the field. On a small screen one tick turns it on,
    // and removing the last tick turns it off again.
    const isSelecting = hasBoxes && isSmallScreenWidth;
    const canHold = isSmallScreenWidth && !isSelecting;
    // Returning true marks the press as used up, so the first press clears the ticks and stays on
    // the page. With no selection going on it returns false and going back works as usual.
    useHandleBackButton(() => {
        if (isSelecting) {
            setTicked(new Set());
        }
        return isSelecting;
    });
    const toggle = (key: string) => setTicked(new Set(ticked.has(key) ? [...ticked].filter((other) => other !== key) : [...ticked, key]));
    const open = ({fieldID}: PolicyReportField) => Navigation.navigate(ROUTES.WORKSPACE_REPORT_FIELDS_SETTINGS.getRoute(id, fieldID));
    // The brackets matter: new Set('ab') would hold the letters a and b, new Set(['ab']) holds the
    // one key. With nothing held the set is made from undefined and is empty. Clearing held then
    // closes the offer.
    const select = () => {
        setTicked(new Set(held && [held]));
        setHeld(undefined);
    };
    // Deletes nothing by itself but describes the action for the bulk menu, question included. One
    // selected field gets the wording for a single field, two or more get the plural. It is called
    // only while something is selected, so a count of zero doesn't occur.
    const deleteTicked = () => {
        const isSingle = selected.length === 1;
        const title = translate(isSingle ? 'workspace.reportFields.delete' : 'workspace.reportFields.deleteFields');
        const prompt = translate(isSingle ? 'workspace.reportFields.deleteConfirmation' : 'workspace.reportFields.deleteFieldsConfirmation');
        return {
            text: title,
            icon: 'Trashcan' as const,
            question: {title, prompt, confirmText: translate('common.delete'), danger: true},
            onSelect: () => deleteReportFields({policy, reportFieldsToUpdate: selected}),
        };
    };
    // One that could not be made is gone, but not the reason
    const refused = Object.keys(errorFields ?? {}).filter((key) => key.startsWith(REPORT_FIELD_PREFIX) && !fieldList[key]);

    // The limit for the search box is checked against fields and not found, so the box doesn't
    // vanish while somebody is typing into it. At the bottom there is either the bulk menu or the
    // row for adding a field, never both, as they depend on opposite conditions.
    return (
        <View style={[styles.gap2, styles.mt2]}>
            {areAllImported && <ImportedNote policy={policy} text={translate('workspace.reportFields.importedFromAccountingSoftware')} />}
            {fields.length === 0 && (
                <View style={styles.pv3}>
                    <Text style={styles.textStrong}>{translate('workspace.reportFields.emptyReportFields.title')}</Text>
                    <Text style={styles.textLabelSupporting}>{translate('workspace.reportFields.emptyReportFields.subtitle')}</Text>
                </View>
            )}
            {fields.length >= CONST.STANDARD_LIST_ITEM_LIMIT && (
                <TextInput label={translate('workspace.reportFields.findReportField')} value={searchText} onChangeText={setSearchText} />
            )}
            {fields.length > 0 && found.length === 0 && <Text style={styles.textSupportingNormal}>{translate('common.noResultsFound')}</Text>}
            <View>
                {found.map(([key, field]) => {
                    // A field that is being deleted or was imported can be neither ticked nor
                    // held. A press still opens it, even while other rows are being selected.
                    const isFixed = field.pendingAction === DELETE || isImportedField(policy, field);
                    const typeKey = getReportFieldTypeTranslationKey(field.type);
                    return (
                        <OfflineWithFeedback
                            key={key}
                            pendingAction={readRowMarks(field).pendingAction}
                            errors={errorFields?.[key]}
                            onClose={() => closeRowErrors(inReportField(id, key), field)}
                            errorRowStyles={styles.pb2}
                        >
                            <View style={[styles.flexRow, styles.alignItemsCenter, hasBoxes && styles.gap4]}>
                                {hasBoxes && (
                                    <Checkbox
                                        accessibilityLabel={field.name}
                                        isChecked={selected.includes(key)}
                                        disabled={isFixed}
                                        onPress={() => toggle(key)}
                                    />
                                )}
                                <View style={styles.flex1}>
                                    <MenuItem
                                        title={field.name}
                                        description={nameOrigin(field)}
                                        rightLabel={typeKey && translate(typeKey)}
                                        shouldShowRightIcon={!isSelecting}
                                        wrapperStyle={styles.sectionMenuItemTopDescription}
                                        onPress={() => (isSelecting && !isFixed ? toggle(key) : open(field))}
                                        onSecondaryInteraction={canHold && !isFixed ? () => setHeld(key) : undefined}
                                    />
                                </View>
                            </View>
                        </OfflineWithFeedback>
                    );
                })}
            </View>
            <SelectionOffer isVisible={!!held} onClose={() => setHeld(undefined)} onSelect={select} />
            {refused.map((key) => (
                <ErrorMessageRow key={key} errors={errorFields?.[key]} onDismiss={() => closeFieldErrors(inWorkspace(id), key)} />
            ))}
            {selected.length > 0 && (
                <View style={styles.alignSelfStart}>
                    <BulkMenu
                        testID="WorkspaceReportFieldsPage-header-dropdown-menu-button"
                        count={selected.length}
                        actions={[deleteTicked()]}
                        onDone={() => setTicked(new Set())}
                    />
                </View>
            )}
            {selected.length === 0 && (
                <MenuItem
                    icon="Plus"
                    title={translate('workspace.reportFields.addField')}
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_CREATE_REPORT_FIELD.getRoute(id))}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
            )}
        </View>
    );
}
