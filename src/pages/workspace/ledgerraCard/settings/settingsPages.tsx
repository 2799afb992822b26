import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {getBankIcon} from '@/components/payments/formatPaymentMethods';
import {useDefaultFundID} from '@/hooks/cards/useDefaultFundID';
import {useLedgerraCardUkEuSupported} from '@/hooks/cards/useLedgerraCardUkEuSupported';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {updateSettlementFrequency} from '@/libs/actions/Card/ledgerraCards';
import {updateSettlementAccount} from '@/libs/actions/Card/reconciliation';
import {closeFieldErrors, inLedgerraCardSettings} from '@/libs/actions/settings';
import {getLastFourDigits} from '@/libs/model/BankAccountUtils';
import {getDomainNameOfCards, getRouteParamForConnection} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readRowMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {SettingRow} from '@/pages/frames/SettingRow';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {BankAccountListItem} from '@/types';
import {getAccountID, listCardAccounts} from '../listCardAccounts';

const {DAILY, MONTHLY} = CONST.LEDGERRA_CARD.FREQUENCY_SETTING;
const RULES = {feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED};

/** How the cards of a workspace are settled, and what the pages of that show of pending and refused changes. */
function useSettlement(policyID: string) {
    const fundID = useDefaultFundID(policyID);
    const [settings] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID));
    const marks = {
        ...readRowMarks(settings ?? {}),
        onCloseError: () => closeFieldErrors(inLedgerraCardSettings(fundID), 'paymentBankAccountID', 'monthlySettlementDate'),
    };
    return {fundID, settings, marks, frequency: settings?.monthlySettlementDate ? MONTHLY : DAILY};
}

function useAccountText() {
    const {translate} = useLocalize();
    return ({accountData}: BankAccountListItem) => `${translate('workspace.ledgerraCard.accountEndingIn')} ${getLastFourDigits(accountData?.accountNumber)}`;
}

function Settings({policy: {id}}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const describeAccount = useAccountText();
    const {frequency, marks, settings} = useSettlement(id);
    const [bankAccounts = {}] = useKorundWithSnapshot(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const account = Object.values(bankAccounts).find((one) => getAccountID(one) === settings?.paymentBankAccountID);
    return (
        <ConnectionLayout testID="WorkspaceLedgerraCardSettingsPage" title={translate('common.settings')} backTo={ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(id)}>
            <SettingRow
                {...marks}
                description={translate('workspace.ledgerraCard.settlement.account')}
                title={account && describeAccount(account)}
                route={ROUTES.WORKSPACE_LEDGERRA_CARD_SETTINGS_ACCOUNT.getRoute(id)}
            />
            <SettingRow
                description={translate('workspace.ledgerraCard.settlement.frequency')}
                title={translate(`workspace.ledgerraCard.settlement.${frequency}`)}
                route={ROUTES.WORKSPACE_LEDGERRA_CARD_SETTINGS_FREQUENCY.getRoute(id)}
            />
        </ConnectionLayout>
    );
}

/** While the accounting system matches settlements, another account has consequences there. */
function ReconciliationNote({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION} = KORUNDKEYS.COLLECTION;
    const accountID = useWorkspaceAccountID(policyID);
    const [reconciliation] = useKorundWithSnapshot(memberKey(LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, accountID));
    const [connection] = useKorundWithSnapshot(memberKey(LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, accountID));
    if (!reconciliation?.value || !connection) {
        return null;
    }
    const route = ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(policyID, getRouteParamForConnection(connection) ?? '');
    return (
        <Text style={styles.textSupportingNormal}>
            {translate('workspace.ledgerraCard.settlement.reconciled')}{' '}
            <TextLink onPress={() => Navigation.navigate(route)}>{translate('workspace.ledgerraCard.settlement.reconciliation')}</TextLink>
        </Text>
    );
}

function BankAccountListItemLeftElement({bankName}: {bankName?: string}) {
    const styles = useThemeStyles();
    const {icon, iconSize, iconStyles} = getBankIcon({styles, bankName});
    return (
        <View style={[styles.mr3, iconStyles]}>
            <Icon src={icon} width={iconSize} height={iconSize} />
        </View>
    );
}

function SettlementAccount({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const describeAccount = useAccountText();
    const {fundID, marks, settings} = useSettlement(policy.id);
    const isUkEuSupported = useLedgerraCardUkEuSupported(policy.id);
    const [bankAccounts] = useKorundWithSnapshot(KORUNDKEYS.BANK_ACCOUNT_LIST);
    return (
        <SelectionScreen
            {...marks}
            testID="WorkspaceSettlementAccountPage"
            title={translate('workspace.ledgerraCard.settlement.account')}
            text={translate('workspace.ledgerraCard.settlement.accountNote')}
            choices={listCardAccounts(bankAccounts, policy, isUkEuSupported).map((account) => ({
                value: String(getAccountID(account) ?? ''),
                label: account.title ?? '',
                description: describeAccount(account),
                picture: <BankAccountListItemLeftElement bankName={account.accountData?.additionalData?.bankName} />,
            }))}
            value={settings?.paymentBankAccountID ? String(settings.paymentBankAccountID) : undefined}
            empty={{
                title: translate('workspace.ledgerraCard.settlement.noAccounts'),
                subtitle: translate('workspace.ledgerraCard.settlement.noAccountsDescription'),
            }}
            footer={<ReconciliationNote policyID={policy.id} />}
            backTo={route.params.backTo ?? ROUTES.WORKSPACE_LEDGERRA_CARD_SETTINGS.getRoute(policy.id)}
            onChoose={(accountID) => updateSettlementAccount(getDomainNameOfCards(fundID, policy.id), fundID, Number(accountID) || undefined)}
        />
    );
}

function SettlementFrequency({policy: {id}}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {frequency, fundID, marks} = useSettlement(id);
    return (
        <SelectionScreen
            {...marks}
            testID="WorkspaceSettlementFrequencyPage"
            title={translate('workspace.ledgerraCard.settlement.frequency')}
            choices={[
                {
                    value: DAILY,
                    label: translate('workspace.ledgerraCard.settlement.daily'),
                    description: translate('workspace.ledgerraCard.settlement.dailyDescription'),
                },
                {
                    value: MONTHLY,
                    label: translate('workspace.ledgerraCard.settlement.monthly'),
                    description: translate('workspace.ledgerraCard.settlement.monthlyDescription'),
                },
            ]}
            value={frequency}
            backTo={ROUTES.WORKSPACE_LEDGERRA_CARD_SETTINGS.getRoute(id)}
            onChoose={(chosen) => updateSettlementFrequency(fundID, chosen)}
        />
    );
}

export const WorkspaceLedgerraCardSettingsPage = withWorkspace(Settings, RULES);
export const WorkspaceSettlementAccountPage = withWorkspace(SettlementAccount, RULES);
export const WorkspaceSettlementFrequencyPage = withWorkspace(SettlementFrequency, RULES);
