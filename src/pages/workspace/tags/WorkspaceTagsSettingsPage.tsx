/*
 * Draws the settings that concern tags as a whole: the name of the only list, whether a tag is
 * required, and whether billable expenses are tracked. Tracking is stored the other way round, as
 * a disabled field, and the switch, its marks and its toggle all read it through isBillingOff so
 * that they agree.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {setPolicyRequiresTag} from '@/libs/actions/Policy/coding';
import {disableWorkspaceBillableExpenses, setPolicyBillableMode} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {getCleanedTagName, getTagLists, hasEnabledTags, isMultiLevelTags} from '@/libs/model/PolicyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import type {Policy} from '@/types';
import {type TagsPageProps, withTags} from './withTags';

/**
 * Without disabledFields this is false, so tracking counts as on until the field is disabled.
 */
const isBillingOff = ({disabledFields}: Policy) => !!disabledFields?.defaultBillable;

/**
 * The direction comes from the policy and not from the switch's argument, so the policy passed in
 * must be the current one.
 */
function toggleBillableExpenses(policy: Policy): void {
    if (isBillingOff(policy)) {
        // This branch switches tracking back on. The false is the billable mode being set and does
        // not mean off.
        setPolicyBillableMode(policy.id, false);
    } else {
        disableWorkspaceBillableExpenses(policy.id);
    }
}

/** Switching it off is marked on the group of fields, switching it on also on the field. */
function getBillingMarks(policy: Policy) {
    const marks = readMarks(policy, inWorkspace(policy.id));
    // With billing off both disabledFields and defaultBillable are read, with billing on only
    // disabledFields.
    return marks('disabledFields', ...(isBillingOff(policy) ? ['defaultBillable'] : []));
}

function TagsSettings({policy, lists, road}: TagsPageProps) {
    const {translate} = useLocalize();
    const {id, requiresTag = false, areTagsEnabled} = policy;
    // The switch for requiring a tag looks at the enabled tags of all lists, whereas the name row
    // concerns only the first. That row is left out where there are several levels, and its route
    // falls back to order weight 0 when there is no list.
    const allLists = getTagLists(lists);
    const [firstList] = allLists;
    return (
        <ConnectionLayout testID="WorkspaceTagsSettingsPage" title={translate('common.settings')} needsConnection={!firstList} backTo={road.all}>
            {!isMultiLevelTags(lists) && (
                <SettingRow
                    pendingAction={firstList?.pendingAction}
                    errors={firstList?.errors ?? undefined}
                    description={translate('workspace.tags.customTagName')}
                    title={getCleanedTagName(firstList?.name)}
                    route={road.toList('listName', firstList?.orderWeight ?? 0)}
                />
            )}
            <SettingSwitch
                {...readMarks(policy, inWorkspace(id))('requiresTag')}
                title={translate('workspace.tags.requiresTag')}
                isActive={requiresTag}
                disabled={!areTagsEnabled || !hasEnabledTags(allLists)}
                onToggle={(isRequired) => setPolicyRequiresTag(id, isRequired)}
            />
            <SettingSwitch
                {...getBillingMarks(policy)}
                title={translate('workspace.tags.trackBillable')}
                isActive={!isBillingOff(policy)}
                disabled={!areTagsEnabled}
                onToggle={() => toggleBillableExpenses(policy)}
            />
        </ConnectionLayout>
    );
}

export const WorkspaceTagsSettingsPage = withTags(TagsSettings);
