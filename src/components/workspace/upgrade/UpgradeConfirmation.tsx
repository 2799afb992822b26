import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {ROUTES} from '@/ROUTES';

type UpgradeConfirmationProps = {
    policyName: string;
    /** What a workspace that has just been made lets the user do. Without it the workspace has moved to the upper plan. */
    createdMessage?: string;
    onConfirm: () => void;
};

export function UpgradeConfirmation({policyName, createdMessage, onConfirm}: UpgradeConfirmationProps) {
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const subscriptionLink = `${environmentURL}/${ROUTES.SETTINGS_SUBSCRIPTION.route}`;
    return (
        <ConfirmationPage
            heading={translate(createdMessage ? 'workspace.upgrade.completed.createdWorkspace' : 'workspace.upgrade.completed.headline')}
            description={createdMessage ?? translate('workspace.upgrade.completed.successMessage', {policyName, subscriptionLink})}
            shouldShowButton
            buttonText={translate('workspace.upgrade.completed.gotIt')}
            onButtonPress={onConfirm}
        />
    );
}
