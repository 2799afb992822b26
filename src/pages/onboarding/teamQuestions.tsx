/*
 * Asks two onboarding questions, the size of the company and then its accounting system, each
 * drawn by the same QuestionPage. Both pages read the answer stored so far from Korund and pass it
 * in as the current value. On continue they hand the new answer to its action and move to the next
 * step, taking along backTo from the route. The way back leads to a fixed earlier step and carries
 * no backTo.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setOnboardingCompanySize, setOnboardingUserReportedIntegration} from '@/libs/actions/OnboardingFlow/answers';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import type {OnboardingStepProps} from './onwards';
import {QuestionPage} from './QuestionPage';

/**
 * The order of the constant is the order of the choices. Each value also ends a translation key,
 * onboarding.employees.<value>, so a size added to the constant needs a text of that name.
 */
const SIZES = Object.values(CONST.ONBOARDING_COMPANY_SIZE);

export function OnboardingEmployees({route}: OnboardingStepProps) {
    const {translate} = useLocalize();
    const [companySize] = useKorund(KORUNDKEYS.ONBOARDING_COMPANY_SIZE);
    return (
        <QuestionPage
            testID="OnboardingEmployees"
            title={translate('onboarding.employees.title')}
            text={translate('onboarding.employees.text')}
            choices={SIZES.map((value) => ({value, label: translate(`onboarding.employees.${value}`)}))}
            value={companySize}
            onBackButtonPress={() => Navigation.goBack(ROUTES.ONBOARDING_PURPOSE.getRoute())}
            onContinue={(size) => {
                // The answer is handed over before the page changes, and the stored value is what
                // this page shows again when somebody comes back to it.
                setOnboardingCompanySize(size);
                Navigation.navigate(ROUTES.ONBOARDING_ACCOUNTING.getRoute(route.params?.backTo));
            }}
        />
    );
}

/**
 * Shown in this order. With "as const" the icon names and label keys keep their literal types, so
 * a misspelt one is found by the type check. The value is what gets stored: rename one, and an
 * answer stored under the old name no longer matches.
 */
const SYSTEMS = [
    {value: 'quickbooksOnline', icon: 'QBOSquare', labelKey: 'workspace.accounting.qbo'},
    {value: 'quickbooksDesktop', icon: 'QBDSquare', labelKey: 'workspace.accounting.qbd'},
    {value: 'xero', icon: 'XeroSquare', labelKey: 'workspace.accounting.xero'},
    {value: 'netsuite', icon: 'NetSuiteSquare', labelKey: 'workspace.accounting.netsuite'},
    {value: 'intacct', icon: 'IntacctSquare', labelKey: 'workspace.accounting.intacct'},
    {value: 'sap', icon: 'SapSquare', labelKey: 'workspace.accounting.sap'},
    {value: 'oracle', icon: 'OracleSquare', labelKey: 'workspace.accounting.oracle'},
    {value: 'microsoftDynamics', icon: 'MicrosoftDynamicsSquare', labelKey: 'workspace.accounting.microsoftDynamics'},
    {value: 'other', icon: 'Plus', labelKey: 'onboarding.accounting.other'},
    {value: 'none', icon: 'Close', labelKey: 'onboarding.accounting.none'},
] as const;

function SystemIcon({icon}: Pick<(typeof SYSTEMS)[number], 'icon'>) {
    const styles = useThemeStyles();
    return <Icon src={icon} width={StyleVariables.iconSizeExtraLarge} height={StyleVariables.iconSizeExtraLarge} additionalStyles={styles.mr3} />;
}

export function OnboardingAccounting({route}: OnboardingStepProps) {
    const {translate} = useLocalize();
    // The stored answer is looked up in SYSTEMS before it is passed on. 'xero' finds its entry and
    // gives 'xero'; a missing answer, or one that is not in the list, gives undefined.
    const [integration] = useKorund(KORUNDKEYS.ONBOARDING_USER_REPORTED_INTEGRATION);
    return (
        <QuestionPage
            testID="OnboardingAccounting"
            title={translate('onboarding.accounting.title')}
            text={translate('onboarding.accounting.text')}
            choices={SYSTEMS.map(({value, icon, labelKey}) => ({value, label: translate(labelKey), picture: <SystemIcon icon={icon} />}))}
            value={SYSTEMS.find(({value}) => value === integration)?.value}
            onBackButtonPress={() => Navigation.goBack(ROUTES.ONBOARDING_EMPLOYEES.getRoute())}
            onContinue={(system) => {
                setOnboardingUserReportedIntegration(system);
                Navigation.navigate(ROUTES.ONBOARDING_INTERESTED_FEATURES.getRoute(route.params?.backTo));
            }}
        />
    );
}
