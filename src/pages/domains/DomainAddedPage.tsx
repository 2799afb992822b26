import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import {type DomainPageProps, withDomain} from './DomainNotFoundPageWrapper';

const leave = () => Navigation.dismissModal();

/** A new domain, and the way to what it needs next. */
function DomainAdded({domainAccountID, domainName}: DomainPageProps) {
    const {translate} = useLocalize();
    return (
        <PanelPage testID="DomainAddedPage" title={translate('domain.add.title')} onBackButtonPress={leave}>
            <ConfirmationPage
                illustration={LottieAnimations.Fireworks}
                heading={translate('domain.add.addedTitle')}
                description={translate('domain.add.addedSubtitle', {domainName})}
                shouldShowButton
                buttonText={translate('domain.verifyDomain.title')}
                onButtonPress={() => Navigation.navigate(ROUTES.WORKSPACES_VERIFY_DOMAIN.getRoute(domainAccountID), {forceReplace: true})}
                shouldShowSecondaryButton
                secondaryButtonText={translate('domain.add.later')}
                onSecondaryButtonPress={leave}
            />
        </PanelPage>
    );
}

export const DomainAddedPage = withDomain(DomainAdded);
