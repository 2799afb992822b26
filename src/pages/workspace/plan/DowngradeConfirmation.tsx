import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {hasOtherVorrantWorkspaces} from '@/libs/model/PolicyUtils';
import {activeAdminPoliciesSelector} from '@/libs/model/selectors';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';

const PICTURES = ['MushroomTopHat'] as const;

type DowngradeConfirmationProps = {
    policyID: string;
    onConfirmDowngrade: () => void;
};

/** Others on the upper plan keep the price where it was. */
export function DowngradeConfirmation({policyID, onConfirmDowngrade}: DowngradeConfirmationProps) {
    const {translate} = useLocalize();
    const {MushroomTopHat} = useMemoizedLazyIllustrations(PICTURES);
    const hasOthers = useComputed(() => hasOtherVorrantWorkspaces(activeAdminPoliciesSelector(getAllPolicies(), getCurrentUserEmail()), policyID), [policyID]);
    return (
        <ConfirmationPage
            illustration={MushroomTopHat}
            heading={translate('workspace.downgrade.completed.headline')}
            description={hasOthers ? translate('workspace.downgrade.completed.description') : undefined}
            shouldShowButton
            buttonText={translate('workspace.downgrade.completed.gotIt')}
            onButtonPress={onConfirmDowngrade}
        />
    );
}
