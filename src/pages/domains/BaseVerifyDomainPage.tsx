import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {CopyableTextField} from '@/components/kit/inputs/CopyableTextField';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getDomainValidationCode, resetDomainValidationError, validateDomain} from '@/libs/actions/Domain';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {DomainPageProps} from './DomainNotFoundPageWrapper';
import {FormHelpMessageRowWithRetryButton, OrderedListRow} from './rows';

const ICONS = ['Exclamation'] as const;

/** Tells an admin what to publish, and has the server look for it. */
export function BaseVerifyDomainPage({domain, domainAccountID, domainName, forwardTo}: Omit<DomainPageProps, 'route'> & {forwardTo: string}) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const {Exclamation} = useMemoizedLazyLedgerraIcons(ICONS);
    const {validated, validateCode, validateCodeError, domainValidationError, isValidationPending} = domain;
    const codeError = getLatestErrorMessage({errors: validateCodeError});

    const begin = useEffectEvent(() => {
        resetDomainValidationError(domainAccountID);
        getDomainValidationCode(domainAccountID, domainName);
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: another domain has another code
    useEffect(() => begin(), [domainAccountID]);
    useNetwork({onReconnect: () => getDomainValidationCode(domainAccountID, domainName)});

    // Another admin may have been quicker.
    useEffect(() => {
        if (validated) {
            Navigation.navigate(forwardTo, {forceReplace: true});
        }
    }, [validated, forwardTo]);

    const code = validateCode ? <CopyableTextField value={validateCode} /> : <ActivityIndicator />;
    return (
        <PanelPage testID="BaseVerifyDomainPage" title={translate('domain.verifyDomain.title')}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap5]}>
                <RenderHTML html={translate('domain.verifyDomain.prompt', {domainName})} />
                <OrderedListRow index={1}>
                    <RenderHTML html={translate('domain.verifyDomain.openSettings', {domainName})} />
                </OrderedListRow>
                <OrderedListRow index={2}>
                    <Text>{translate('domain.verifyDomain.addRecord')}</Text>
                    {codeError && !validateCode ? (
                        <FormHelpMessageRowWithRetryButton message={codeError} onRetry={() => getDomainValidationCode(domainAccountID, domainName)} />
                    ) : (
                        code
                    )}
                </OrderedListRow>
                <OrderedListRow index={3}>
                    <Text>{translate('domain.verifyDomain.save')}</Text>
                </OrderedListRow>
                <View style={[styles.flexRow, styles.gap2]}>
                    <Icon src={Exclamation} fill={theme.icon} small />
                    <Text style={[styles.textLabelSupporting, styles.flex1]}>{translate('domain.verifyDomain.patience')}</Text>
                </View>
            </ScrollView>
            <FixedFooter>
                <FormAlertWithSubmitButton
                    buttonText={translate('domain.verifyDomain.title')}
                    message={getLatestErrorMessage({errors: domainValidationError})}
                    isLoading={!!isValidationPending}
                    isDisabled={!validateCode}
                    onSubmit={() => validateDomain(domainAccountID, domainName)}
                />
            </FixedFooter>
        </PanelPage>
    );
}
