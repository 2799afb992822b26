/*
 * Supplies what the list shows when there are no workspaces or no domains, and the action that
 * starts a new workspace. The workspace version fills the page when it is the list's only row and
 * otherwise stands as a row above the domains. The domain version is a banner under the domains
 * header. The header button shares startNewWorkspace, so both entry points lead to the same
 * confirmation screen.
 */
import {View} from 'react-native';
import {BillingBanner} from '@/components/account/BillingBanner';
import {Button} from '@/components/kit/buttons/Button';
import {EmptyStateComponent, type EmptyStateComponentProps} from '@/components/kit/layout/EmptyStateComponent';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {colors, LottieAnimations, StyleVariables} from '@/styles';
import {WorkspaceRowSkeleton} from './WorkspaceRowSkeleton';

/**
 * Kept outside the component so that each render passes the same array to the lazy loading hook.
 * The const assertion keeps the literal name, which types the BlueShield result.
 */
const PICTURES = ['BlueShield'] as const;

/**
 * The list's own route goes along as the argument of the confirmation route, and the navigation
 * runs only if interceptAnonymousUser lets the callback through.
 */
export const startNewWorkspace = () => interceptAnonymousUser(() => Navigation.navigate(ROUTES.WORKSPACE_CONFIRMATION.getRoute(ROUTES.WORKSPACES_LIST.route)));

/** The picture above a word about workspaces, for who has none. */
export function useWorkspacesEmptyStateIllustration(): Pick<EmptyStateComponentProps, 'headerContentStyles' | 'headerMedia' | 'lottieWebViewStyles'> {
    // One style serves both the header content and the animation view, which keeps the two the
    // same size.
    const {emptyWorkspaceListLottieIllustrationStyle: style} = useThemeStyles();
    return {headerMedia: LottieAnimations.WorkspacePlanet, headerContentStyles: style, lottieWebViewStyles: style};
}

export function WorkspacesEmptyStateComponent() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // A restricted user still sees the picture and the text, but gets an empty button array and so
    // no way to create a workspace from here.
    const {isRestrictedPolicyCreation} = usePreferredPolicy();
    const illustration = useWorkspacesEmptyStateIllustration();
    return (
        <EmptyStateComponent
            {...illustration}
            SkeletonComponent={WorkspaceRowSkeleton}
            headerStyles={[styles.overflowHidden, {backgroundColor: colors.pink800, height: StyleVariables.sectionIllustrationHeight}]}
            title={translate('workspace.emptyWorkspace.title')}
            titleStyles={styles.pt2}
            subtitle={translate('workspace.emptyWorkspace.subtitle')}
            buttons={isRestrictedPolicyCreation ? [] : [{success: true, buttonText: translate('workspace.new.newWorkspace'), buttonAction: startNewWorkspace}]}
        />
    );
}

/** Tells the admins of a company what they gain by adding its domain. */
export function DomainsEmptyStateComponent() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {BlueShield} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <View style={styles.ph5}>
            <BillingBanner
                icon={BlueShield}
                title={translate('domain.enhancedSecurity.title')}
                subtitle={translate('domain.enhancedSecurity.subtitle')}
                subtitleStyle={styles.textLabelSupporting}
                style={[styles.borderRadiusComponentLarge, styles.hoveredComponentBG]}
                rightComponent={
                    <Button success text={translate('domain.enhancedSecurity.enable')} onPress={() => Navigation.navigate(ROUTES.WORKSPACES_ADD_DOMAIN)} />
                }
            />
        </View>
    );
}
