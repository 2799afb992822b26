import {useEffect} from 'react';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {LottieAnimations} from '@/styles';
import type {DomainPageProps} from './DomainNotFoundPageWrapper';

/** Says that a domain is the company's own. */
export function BaseDomainVerifiedPage({domain: {validated}, domainName, redirectTo}: Omit<DomainPageProps, 'route'> & {redirectTo: string}) {
    const {translate} = useLocalize();
    useEffect(() => {
        if (!validated) {
            Navigation.navigate(redirectTo, {forceReplace: true});
        }
    }, [validated, redirectTo]);
    const leave = () => Navigation.dismissModal();
    return (
        <PanelPage testID="BaseDomainVerifiedPage" title={translate('domain.verifyDomain.title')} onBackButtonPress={leave}>
            {!!validated && (
                <ConfirmationPage
                    illustration={LottieAnimations.Fireworks}
                    heading={translate('domain.verifyDomain.verifiedTitle')}
                    description={translate('domain.verifyDomain.verifiedSubtitle', {domainName})}
                    shouldShowButton
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={leave}
                />
            )}
        </PanelPage>
    );
}
