/*
 * Draws the page for one tag: a switch, rows that lead to its name, GL code and approver, and a
 * row that deletes it. The page keeps no state of its own; on each render it derives what it shows
 * from the policy, the tag and the list that withTag hands in, and changes leave through the
 * policy actions. One check, whether this is the last enabled tag, guards both the switch and the
 * deletion with the same notice. For dependent tags the switch is disabled, the name has no route
 * and the delete row is gone.
 */
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {clearPolicyTagErrors, deletePolicyTags, setWorkspaceTagEnabled} from '@/libs/actions/Policy/coding';
import {inTag} from '@/libs/actions/settings';
import {isDisablingOrDeletingLastEnabledTag} from '@/libs/model/OptionsListUtils';
import {getCleanedTagName, getTagApproverRule, isImportedEntry, isSubmitAndClose} from '@/libs/model/PolicyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {useApproverName} from '../coding/ApproverChoice';
import {DeleteEntryRow} from '../coding/DeleteEntryRow';
import {toNotice} from '../coding/toNotice';
import {type TagPageProps, withTag} from './withTags';

/**
 * The level tells the actions which list to change, while the routes carry list.orderWeight.
 * Deletion is offered at level 0 only, so deletePolicyTags needs no level.
 */
function TagSettings({policy, tag, list, level, areDependent, road, backTo}: TagPageProps) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const {showConfirmModal} = useConfirmModal();
    const {id} = policy;
    // This is the stored name, where a colon is escaped: "Two\: weddings" is shown as "Two:
    // weddings". Marks, the approver rule, routes and actions are all given the stored form; the
    // cleaned one is for display only.
    const {name, enabled, errors} = tag;
    const marks = readMarks(tag, inTag(id, list.name, name));
    // A hook has to run on every render, so it is called even when the approver row is hidden, and
    // a tag without a rule passes undefined.
    const approver = useApproverName(getTagApproverRule(policy, name)?.approver);
    // What an accounting system or an import has brought keeps its name.
    const isFixed = areDependent || isImportedEntry(policy, tag);
    // While this holds, a toggle opens the notice and saves nothing, and the delete row receives
    // the notice as its obstacle.
    const isLast = isDisablingOrDeletingLastEnabledTag(list, [tag]);
    const notice = toNotice(
        translate,
        translate('workspace.tags.cannotDeleteOrDisableAllTags.title'),
        translate('workspace.tags.cannotDeleteOrDisableAllTags.description'),
    );
    return (
        <ConnectionLayout testID="TagSettingsPage" title={getCleanedTagName(name)} backTo={backTo}>
            <ErrorMessageRow
                errors={errors}
                onDismiss={() => clearPolicyTagErrors({policyID: id, tagName: name, tagListIndex: level})}
                errorRowStyles={[styles.ph5, styles.pb3]}
            />
            <SettingSwitch
                {...marks('enabled')}
                title={translate('workspace.tags.enableTag')}
                isActive={enabled}
                disabled={areDependent}
                showLockIcon={isLast}
                onToggle={(isOn) => (isLast ? void showConfirmModal(notice) : setWorkspaceTagEnabled(id, {[name]: {name, enabled: isOn}}, level))}
            />
            <SettingRow
                {...marks('name')}
                description={translate('common.name')}
                title={getCleanedTagName(name)}
                route={!isFixed && road.toTag('name', list.orderWeight, name)}
            />
            <SettingRow
                {...marks('GL Code')}
                description={translate('workspace.categories.glCode')}
                title={tag['GL Code']}
                route={getRouteOnUpperPlan(policy, CONST.UPGRADE_FEATURE_INTRO_MAPPING.glCodes, road.toTag('glCode', list.orderWeight, name))}
            />
            {!!policy.areWorkflowsEnabled && !isSubmitAndClose(policy) && (
                <SettingRow description={translate('workflowsPage.approver')} title={approver} route={road.toTag('approver', list.orderWeight, name)} />
            )}
            {level === 0 && !isFixed && (
                <DeleteEntryRow
                    title={translate('workspace.tags.deleteTag')}
                    prompt={translate('workspace.tags.deleteTagConfirmation')}
                    findObstacle={() => (isLast ? notice : undefined)}
                    onDelete={() => deletePolicyTags(id, [name])}
                    backTo={backTo}
                />
            )}
        </ConnectionLayout>
    );
}

export const TagSettingsPage = withTag(TagSettings);
