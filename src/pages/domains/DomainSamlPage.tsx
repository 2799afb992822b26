/*
 * Shows the single sign-on page of a domain in one of two forms, chosen by `validated`. For a
 * verified domain there are two sections, one for the login switches and one for the metadata and
 * the token; they get the account ID and the name, and do their own reading and saving. Any other
 * domain gets a list of what sign-in would bring, with a button that leads to verification. The
 * page itself keeps no state, so when `validated` changes in the store the next render swaps the
 * forms.
 */
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {FeatureList} from '@/components/kit/layout/FeatureList';
import {Section} from '@/components/kit/layout/Section';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {ROUTES} from '@/ROUTES';
import {colors} from '@/styles';
import {type DomainPageProps, withDomain} from './DomainNotFoundPageWrapper';
import {SamlConfigurationDetailsSectionContent} from './SamlConfigurationDetailsSectionContent';
import {SamlLoginSectionContent} from './SamlLoginSectionContent';

/**
 * Kept outside the component, so that the hook gets the same array at every render; `as const`
 * keeps the names as literal types instead of plain strings.
 */
const PICTURES = ['BlueShield', 'LockClosed', 'ShieldYellow', 'Stopwatch'] as const;

/** How the people of a domain sign in. Only who has proved that it is theirs can say so. */
function DomainSaml({domain: {validated}, domainAccountID, domainName}: DomainPageProps) {
    // The hooks stand above the choice by `validated`, so their order stays the same if the domain
    // is verified while the page is open.
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // LockClosed serves in both forms, as the icon of the frame and as the big picture of the
    // feature list. The other three belong to the list alone.
    const {BlueShield, LockClosed, ShieldYellow, Stopwatch} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <SettingsPageFrame
            testID="DomainSamlPage"
            title={translate('domain.saml')}
            icon={LockClosed}
            onBackButtonPress={() => Navigation.goBack(ROUTES.DOMAIN_INITIAL.getRoute(domainAccountID))}
        >
            {validated ? (
                <>
                    <Section
                        isCentralPane
                        title={translate('domain.samlLogin.title')}
                        subtitle={translate('domain.samlLogin.subtitle', {domainName})}
                        subtitleMuted
                    >
                        <SamlLoginSectionContent domainAccountID={domainAccountID} domainName={domainName} />
                    </Section>
                    <Section
                        isCentralPane
                        title={translate('domain.samlConfigurationDetails.title')}
                        subtitle={translate('domain.samlConfigurationDetails.subtitle')}
                        subtitleMuted
                        childrenStyles={styles.gap5}
                    >
                        <SamlConfigurationDetailsSectionContent domainAccountID={domainAccountID} domainName={domainName} />
                    </Section>
                </>
            ) : (
                <FeatureList
                    illustration={LockClosed}
                    illustrationBackgroundColor={colors.blue700}
                    title={translate('domain.samlFeatures.title')}
                    renderSubtitle={() => <RenderHTML html={translate('domain.subtitle', {domainName})} />}
                    menuItems={[
                        {icon: ShieldYellow, translationKey: 'domain.samlFeatures.oneSignIn'},
                        {icon: BlueShield, translationKey: 'domain.samlFeatures.control'},
                        {icon: Stopwatch, translationKey: 'domain.samlFeatures.noCodes'},
                    ]}
                    ctaText={translate('domain.verifyDomain.title')}
                    onCtaPress={() => Navigation.navigate(ROUTES.DOMAIN_VERIFY.getRoute(domainAccountID))}
                />
            )}
        </SettingsPageFrame>
    );
}

/**
 * As a central page it is not dismissed when the user stops being an admin: the wrapper skips
 * `dismissModal` and shows the not-found page in its place.
 */
export const DomainSamlPage = withDomain(DomainSaml, {isCentralPage: true});
