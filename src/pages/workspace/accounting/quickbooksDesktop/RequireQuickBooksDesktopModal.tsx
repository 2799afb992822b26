/*
 * Puts an explanation in front of the setup link: two paragraphs and a button that leads on to the
 * setup modal. It requests nothing and changes nothing in the workspace; the policy ID serves to
 * build the route back and the route onwards.
 */
import {Text} from '@/components/kit/basics/Text';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {WorkspacePageProps} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {setUpPage} from './setUpPage';

/**
 * Kept at module level so that the array stays the same object from render to render.
 */
const PICTURES = ['Accounting'] as const;

/** QuickBooks Desktop runs on one computer, and only there it can be connected. */
function RequiredDevice({policy: {id}}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Accounting} = useMemoizedLazyIllustrations(PICTURES);
    // Back leads to the accounting page of the same workspace through `backTo`, where the setup
    // page dismisses the modal with a handler of its own.
    return (
        <PanelPage testID="RequireQuickBooksDesktopModal" title={translate('workspace.qbd.qbdSetup')} backTo={ROUTES.POLICY_ACCOUNTING.getRoute(id)}>
            <ScrollView contentContainerStyle={styles.flexGrow1}>
                <ConfirmationPage
                    illustration={Accounting}
                    heading={translate('workspace.qbd.requiredSetupDevice.title')}
                    description={
                        <>
                            <Text style={[styles.textSupportingNormal, styles.textAlignCenter]}>{translate('workspace.qbd.requiredSetupDevice.body1')}</Text>
                            <Text style={[styles.textSupportingNormal, styles.textAlignCenter, styles.mt4]}>
                                {translate('workspace.qbd.requiredSetupDevice.body2')}
                            </Text>
                        </>
                    }
                    shouldShowButton
                    buttonText={translate('workspace.qbd.showSetupLink')}
                    onButtonPress={() => Navigation.navigate(ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL.getRoute(id))}
                />
            </ScrollView>
        </PanelPage>
    );
}

/**
 * `RequiredDevice` reads the ID of `policy` without a check, so it has to be reached through this
 * wrapped form.
 */
export const RequireQuickBooksDesktopModal = setUpPage(RequiredDevice);
