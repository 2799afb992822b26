/*
 * Explains a plan to somebody who opened an upgrade or downgrade page without naming a workspace.
 * The plan passed in is the only input: it picks one of two groups of texts for the title, the
 * benefits and the closing sentence. Nothing is changed from here. The way on is the link in that
 * sentence, which closes the panel and opens the list of workspaces.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {endSentence, getGap} from '@/common/joinTexts';
import {BulletList} from '@/components/kit/basics/BulletList';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PaidPlan} from '@/libs/model/SubscriptionUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';

/**
 * The keys are kept as literals so that the template strings below form exact translation keys.
 * Both groups of texts need an entry for each of them.
 */
const BENEFITS = ['benefit1', 'benefit2', 'benefit3', 'benefit4'] as const;

/** Leads to the list of workspaces, where each plan is changed. */
export function WorkspacesNote({plan}: {plan: PaidPlan}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The list is opened from the callback of the dismissal, not by a second call beside it, so
    // dismissModal decides when the panel is far enough gone.
    const showWorkspaces = () => Navigation.dismissModal({callback: () => Navigation.navigate(ROUTES.WORKSPACES_LIST.getRoute())});
    // The first text stands before the link, the second between the link and the name of the plan.
    // Any plan other than CORPORATE gets the downgrade words.
    const [begin, end] =
        plan === CONST.POLICY.TYPE.CORPORATE
            ? ([
                  translate('workspace.upgrade.commonFeatures.benefits.toUpgrade'),
                  translate('workspace.upgrade.commonFeatures.benefits.selectWorkspace'),
              ] as const)
            : ([
                  translate('workspace.downgrade.commonFeatures.benefits.multiWorkspaceNote'),
                  translate('workspace.downgrade.commonFeatures.benefits.selectStep'),
              ] as const);
    // The name stands last and in bold, which is why the full stop is rendered apart from it.
    const [link, name] = [translate('common.workspaces'), translate(getPlanTranslationKey(plan))];
    // The name of a plan is the same in every script, so the words before it tell which full stop follows
    const fullStop = endSentence(end).slice(-1);
    return (
        <Text>
            {begin}
            {getGap(begin, link)}
            <TextLink onPress={showWorkspaces}>{link}</TextLink>
            {getGap(link, end)}
            {end}
            {getGap(end, name)}
            <Text style={styles.textStrong}>{name}</Text>
            {fullStop}
        </Text>
    );
}

/** Tells somebody who hasn't said which workspace they mean where its plan is changed. */
export function PlanWithoutWorkspace({plan}: {plan: PaidPlan}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isUpgrade = plan === CONST.POLICY.TYPE.CORPORATE;
    // For the team plan this gives keys such as
    // workspace.downgrade.commonFeatures.benefits.benefit2.
    const group = isUpgrade ? 'upgrade' : 'downgrade';
    // The test IDs are those of the pages that do have a workspace, so either form of a page is
    // found under one ID.
    return (
        <PanelPage testID={isUpgrade ? 'WorkspaceUpgradePage' : 'WorkspaceDowngradePage'} title={translate('workspace.common.planType')}>
            <View style={[styles.ph5, styles.gap4]}>
                <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                    {translate(`workspace.${group}.commonFeatures.title`)}
                </Text>
                <BulletList
                    header={translate(`workspace.${group}.commonFeatures.note`)}
                    items={BENEFITS.map((benefit) => translate(`workspace.${group}.commonFeatures.benefits.${benefit}`))}
                />
                <WorkspacesNote plan={plan} />
            </View>
        </PanelPage>
    );
}
