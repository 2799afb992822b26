/*
 * Sets whether expenses in a workspace need a category, and which category each merchant group
 * gets by default. The groups come from the policy and are shown as rows; pressing one stores its
 * ID and opens a single shared picker, whose choice is written for that group. Both parts depend
 * on the workspace having enabled categories: without them the requirement cannot be switched on
 * and the groups are hidden.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {setWorkspaceRequiresCategory} from '@/libs/actions/Policy/coding';
import {setWorkspaceDefaultSpendCategory} from '@/libs/actions/Policy/rules';
import {closeRowErrors, inSpendGroup, inWorkspace} from '@/libs/actions/settings';
import {getOfferedCategory} from '@/libs/model/CategoryUtils';
import {hasEnabledOptions} from '@/libs/model/OptionsListUtils';
import {getCurrentConnectionName} from '@/libs/model/PolicyUtils';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {CategorySelectorModal} from './CategorySelectorModal';
import {getCategoryRoad} from './categoryRoad';
import {SpendCategorySelectorListItem} from './SpendCategorySelectorListItem';

function CategoriesSettings({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    // The requirement counts as off when the policy does not state it. The groups may be missing
    // too, which gives an empty list and hides the whole section.
    const {id, mccGroup, requiresCategory = false} = policy;
    // A category that is gone, or switched off, is given to nothing.
    const groups = useComputed(
        () => Object.entries(mccGroup ?? {}).map(([groupID, group]) => ({...group, groupID, category: getOfferedCategory(id, group.category)})),
        [id, mccGroup],
    );
    // False until the categories are there, so the switch cannot be turned on and the groups do
    // not show before that. The selector reduces the collection member to this one answer.
    const [hasChoices = false] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, id), {selector: hasEnabledOptions});
    // Has two uses: it adds the subtitle about exporting, and it locks the switch once the
    // requirement is on. While the requirement is off, a connection does not stop anyone from
    // turning it on.
    const connectionName = getCurrentConnectionName(policy);
    // Kept apart from the open flag and not reset on closing, so the panel's title and marked
    // category stay in place while it hides. Before the first press it is empty and matches no
    // group.
    const [groupID, setGroupID] = useState('');
    // Read from the prepared groups and not from the policy, so a category that is no longer
    // offered counts as none and is not marked in the picker.
    const currentCategory = groups.find((group) => group.groupID === groupID)?.category ?? '';
    const [isPicking, setIsPicking] = useState(false);
    // Leaves the group ID alone and may run more than once for one closing, as the picker panel
    // calls it both on request and after hiding.
    const close = () => setIsPicking(false);

    return (
        <ConnectionLayout testID="WorkspaceCategoriesSettingsPage" title={translate('common.settings')} backTo={getCategoryRoad(route).list}>
            <SettingSwitch
                {...readMarks(policy, inWorkspace(id))('requiresCategory')}
                title={translate('workspace.categories.requiresCategory')}
                subtitle={connectionName && translate('workspace.categories.needCategoryForExportToIntegration', {connectionName})}
                isActive={requiresCategory}
                // An accounting system takes no expense without a category, and nobody can choose one where there is none
                disabled={requiresCategory ? !!connectionName : !hasChoices}
                onToggle={(isRequired) => setWorkspaceRequiresCategory(id, isRequired)}
            />
            {hasChoices && groups.length > 0 && (
                <View>
                    <View style={[styles.ph5, styles.pt5, styles.pb2, styles.gap1]}>
                        <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textStrong}>
                            {translate('workspace.categories.defaultSpendCategories')}
                        </Text>
                        <Text style={styles.textLabelSupporting}>{translate('workspace.categories.spendCategoriesDescription')}</Text>
                    </View>
                    {groups.map((group) => (
                        <SpendCategorySelectorListItem
                            key={group.groupID}
                            group={group}
                            onCloseError={() => closeRowErrors(inSpendGroup(id, group.groupID), undefined)}
                            onSelectRow={() => {
                                // The group is set together with the flag, so the shared picker
                                // opens with this group's title and category.
                                setGroupID(group.groupID);
                                setIsPicking(true);
                            }}
                        />
                    ))}
                    <CategorySelectorModal
                        policyID={id}
                        label={groupID.charAt(0).toUpperCase() + groupID.slice(1)}
                        isVisible={isPicking}
                        currentCategory={currentCategory}
                        onClose={close}
                        onCategorySelected={({keyForList}) => {
                            // A row without a key names no category. It is ignored and the picker
                            // stays open.
                            if (!keyForList) {
                                return;
                            }
                            // Picking the category that the group already has writes nothing but
                            // still closes the picker.
                            if (keyForList !== currentCategory) {
                                setWorkspaceDefaultSpendCategory(id, groupID, keyForList);
                            }
                            // The order matters: the keyboard goes first, then running
                            // interactions finish, and only then does the panel close. The write
                            // above does not wait for this.
                            void KeyboardUtils.dismiss().then(() => runAfterInteractions(close));
                        }}
                    />
                </View>
            )}
        </ConnectionLayout>
    );
}

export const WorkspaceCategoriesSettingsPage = withWorkspace(CategoriesSettings, {feature: CONST.POLICY.MORE_FEATURES.ARE_CATEGORIES_ENABLED});
