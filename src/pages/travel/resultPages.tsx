/*
 * Two pages that tell why travel can't be set up as things stand, each with a picture, a message
 * and one button. The page about permission closes the modal, and the one about private addresses
 * leads to the contact methods. DomainPermissionInfo takes the domain as a plain property, so it
 * can be rendered without a route of its own, and DomainPermissionInfoPage merely feeds it from
 * the route.
 */
import {CONST} from '@/CONST';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';

/**
 * One list serves both pages, and each takes the picture it needs from the result.
 */
const PICTURES = ['LockClosed', 'PendingTravel'] as const;

/** For people who may not set up travel for a company. */
export function DomainPermissionInfo({domain}: {domain: string | undefined}) {
    const {translate} = useLocalize();
    const {LockClosed} = useMemoizedLazyIllustrations(PICTURES);
    // The default domain counts as unknown, just like a missing one, and both lead to the sentence
    // that names no domain. With "mill.example" the sentence names it. This has to stay a const:
    // TypeScript then knows, in the branch that passes the domain on, that it is a string and not
    // undefined.
    const isDomainKnown = !!domain && domain !== CONST.TRAVEL.DEFAULT_DOMAIN;
    return (
        <PanelPage testID="DomainPermissionInfoPage" title={translate('travel.header')}>
            <ConfirmationPage
                illustration={LockClosed}
                heading={translate('travel.domainPermission.title')}
                description={
                    isDomainKnown ? translate('travel.domainPermission.subtitle', {domain}) : translate('travel.domainPermission.subtitleWithoutDomain')
                }
                shouldShowButton
                buttonText={translate('common.buttonConfirm')}
                onButtonPress={() => Navigation.dismissModal()}
            />
        </PanelPage>
    );
}

export function DomainPermissionInfoPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.DOMAIN_PERMISSION_INFO>}) {
    return <DomainPermissionInfo domain={route.params.domain} />;
}

/** For workspaces whose admins all have private addresses. */
export function PublicDomainErrorPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.PUBLIC_DOMAIN_ERROR>}) {
    const {translate} = useLocalize();
    const {PendingTravel} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <PanelPage testID="PublicDomainErrorPage" title={translate('travel.header')} backTo={route.params.backTo}>
            <ConfirmationPage
                illustration={PendingTravel}
                heading={translate('travel.publicDomain.title')}
                description={translate('travel.publicDomain.subtitle')}
                shouldShowButton
                buttonText={translate('travel.publicDomain.addEmail')}
                // Whoever comes back from there has seen to it, and can press the same button again.
                onButtonPress={() => Navigation.navigate(ROUTES.SETTINGS_CONTACT_METHODS.getRoute(route.params.backTo), {forceReplace: true})}
            />
        </PanelPage>
    );
}
