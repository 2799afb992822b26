import {useState} from 'react';
import {isEmptyObject} from '@/common/isEmptyObject';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {clearWorkspaceOwnerChangeFlow} from '@/libs/actions/Policy/plan';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {leaveOwnerChange} from './leaveOwnerChange';

const PICTURES = ['Telescope'] as const;

type OutcomePageProps = WorkspacePageProps<{accountID: string}>;

function Success({policy, route}: OutcomePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const leave = () => leaveOwnerChange(route.params);
    // Closing the page clears what has led here.
    const [hasSucceeded] = useState(!!policy.isChangeOwnerSuccessful && isEmptyObject(policy.errorFields?.changeOwner));
    return (
        <PanelPage
            testID="WorkspaceOwnerChangeSuccessPage"
            title={translate('workspace.changeOwner.changeOwnerPageTitle')}
            isAllowed={hasSucceeded}
            onBackButtonPress={leave}
        >
            <ConfirmationPage
                heading={translate('workspace.changeOwner.successTitle')}
                description={translate('workspace.changeOwner.successDescription')}
                descriptionStyle={styles.textSupporting}
                shouldShowButton
                buttonText={translate('common.buttonConfirm')}
                onButtonPress={leave}
            />
        </PanelPage>
    );
}

function Failure({policy, route}: OutcomePageProps) {
    const {translate} = useLocalize();
    const {Telescope} = useMemoizedLazyIllustrations(PICTURES);
    const {accountID, backTo} = route.params;
    const tryAgain = () => {
        clearWorkspaceOwnerChangeFlow(policy.id);
        Navigation.navigate(ROUTES.WORKSPACE_OWNER_CHANGE_CHECK.getRoute(policy.id, accountID, undefined, backTo), {forceReplace: true});
    };
    return (
        <PanelPage
            testID="WorkspaceOwnerChangeErrorPage"
            title={translate('workspace.changeOwner.changeOwnerPageTitle')}
            onBackButtonPress={() => leaveOwnerChange(route.params)}
        >
            <ConfirmationPage
                illustration={Telescope}
                heading={translate('workspace.changeOwner.errorTitle')}
                description={translate('workspace.changeOwner.errorDescription')}
                shouldShowButton
                buttonText={translate('workspace.changeOwner.tryAgain')}
                onButtonPress={tryAgain}
            />
        </PanelPage>
    );
}

export const WorkspaceOwnerChangeSuccessPage = withWorkspace(Success);
export const WorkspaceOwnerChangeErrorPage = withWorkspace(Failure);
