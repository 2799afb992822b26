/*
 * Shows a switch for each workspace feature, in the sections of FEATURE_SECTIONS, and decides what
 * a flip leads to. Whether a switch is on is read from the policy at each render and not kept
 * here. A flip goes to change, which checks access, locks, the plan and the user's consent in that
 * order, and only then calls the row's own onSwitch. A flip that is stopped on the way does not
 * reach onSwitch, so the switch goes on showing what the policy says.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {inWorkspace} from '@/libs/actions/settings';
import {isPolicyFeatureEnabled, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {readMarks} from '@/pages/frames/readMarks';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {isDecisiveFeature, type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {FEATURE_SECTIONS, type FeatureRow} from './featureRows';
import {useFeatureLocks} from './useFeatureLocks';

const PICTURE_SIZE = 48;
/**
 * Built once at module level, so the hook gets the same array at every render. 'Puzzle' is added
 * by hand because it is the icon of the page and belongs to no row.
 */
const PICTURES = [...FEATURE_SECTIONS.flatMap(({rows}) => rows.map(({picture}) => picture)), 'Puzzle'] as const;

/** Switches on and off what a workspace can do. */
function MoreFeatures({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const hasFullAccess = useFullAccess();
    const pictures = useMemoizedLazyIllustrations(PICTURES);
    // Looked up by feature; an entry holds the prompt that explains the lock and the route where
    // it can be dealt with.
    const locks = useFeatureLocks(policy);
    const marks = readMarks(policy, inWorkspace(policy.id));

    // isOn is the state asked for, not the present one. The checks exclude one another in part:
    // locks and disablePrompt matter only when switching off, the plan only when switching on.
    const change = async ({feature, name, onSwitch, upgrade, disablePrompt}: FeatureRow, isOn: boolean) => {
        // Without the rules others may approve, though only some of their pages are about that.
        const isDecision = isDecisiveFeature(feature) || feature === CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED;
        // Comes first and holds for both directions, so somebody without full access sees none of
        // the modals below. It is asked at the moment of the flip rather than during render.
        if (isDecision && !hasFullAccess()) {
            return;
        }
        // A lock only keeps a feature from being switched off, so switching on ignores it.
        const lock = isOn ? undefined : locks[feature];
        if (lock) {
            const {action} = await showConfirmModal({
                title: translate('workspace.moreFeatures.locked.title'),
                prompt: lock.prompt,
                confirmText: translate('workspace.moreFeatures.locked.manage'),
                cancelText: translate('common.cancel'),
            });
            // Confirming here means going to the page where the cause can be managed, not
            // switching off anyway. Whatever the answer, the function ends and the feature stays
            // on.
            if (action === ModalActions.CONFIRM) {
                Navigation.navigate(lock.route);
            }
            return;
        }
        // The feature is not switched on here. The user is taken to the upgrade with the route
        // back to this page. Switching off is not held up by the plan.
        if (isOn && upgrade && !isVorrantPolicy(policy)) {
            Navigation.navigate(getRouteOnUpperPlan(policy, upgrade, ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policy.id)));
            return;
        }
        // Asked only after the lock check, so a locked feature never brings up two modals in a
        // row. Rows without a disablePrompt, such as company cards, skip this and are switched off
        // at once.
        if (!isOn && disablePrompt) {
            const {action} = await showConfirmModal({
                title: translate('workspace.moreFeatures.disableTitle', {feature: translate(`workspace.moreFeatures.${name}.title`)}),
                prompt: translate(disablePrompt),
                confirmText: translate('workspace.moreFeatures.disable'),
                cancelText: translate('common.cancel'),
                danger: true,
            });
            // Dismissing the modal counts as cancelling.
            if (action !== ModalActions.CONFIRM) {
                return;
            }
        }
        // The only call that changes the feature, reached once no check has returned early.
        onSwitch(policy, isOn);
    };

    return (
        <WorkspacePageWithSections
            testID="WorkspaceMoreFeaturesPage"
            policyID={policy.id}
            title={translate('workspace.moreFeatures.title')}
            icon={pictures.Puzzle}
            shouldSkipBankAccount
        >
            <Text style={styles.textSupportingNormal}>{translate('workspace.moreFeatures.subtitle')}</Text>
            {FEATURE_SECTIONS.map(({name: section, rows}) => (
                <Section
                    key={section}
                    isCentralPane
                    subtitleMuted
                    title={translate(`workspace.moreFeatures.${section}.title`)}
                    subtitle={translate(`workspace.moreFeatures.${section}.subtitle`)}
                >
                    <View>
                        {rows.map((row) => {
                            // Also decides which hint the row shows. The badge for the needed plan
                            // appears only while the feature is off, and the lock icon only while
                            // it is on, matching the direction in which change applies each check.
                            const isOn = isPolicyFeatureEnabled(policy, row.feature);
                            return (
                                <ToggleSettingOptionRow
                                    key={row.feature}
                                    {...marks(row.feature)}
                                    picture={<Icon src={pictures[row.picture]} width={PICTURE_SIZE} height={PICTURE_SIZE} />}
                                    title={translate(`workspace.moreFeatures.${row.name}.title`)}
                                    subtitle={translate(`workspace.moreFeatures.${row.name}.subtitle`)}
                                    badge={
                                        row.upgrade && !isOn && !isVorrantPolicy(policy)
                                            ? translate('workspace.moreFeatures.needsPlan', {
                                                  plan: translate(getPlanTranslationKey(CONST.POLICY.TYPE.CORPORATE)),
                                              })
                                            : undefined
                                    }
                                    isActive={isOn}
                                    showLockIcon={isOn && !!locks[row.feature]}
                                    onToggle={(isNowOn) => void change(row, isNowOn)}
                                />
                            );
                        })}
                    </View>
                </Section>
            ))}
        </WorkspacePageWithSections>
    );
}

export const WorkspaceMoreFeaturesPage = withWorkspace(MoreFeatures);
