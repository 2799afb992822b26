/*
 * Lets the user choose the account to which one card's expenses are exported. getExportMenuItem
 * supplies the accounts and the name of the field that holds the choice; this one field drives the
 * marks, the selected value and the saving. The settings of the accounting system can be reached
 * both from the footer and from the empty list.
 */
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setCompanyCardExportAccount} from '@/libs/actions/Card';
import {inCompanyCard} from '@/libs/actions/settings';
import {getExportMenuItem} from '@/libs/model/CardUtils';
import {getConnectedIntegration} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ROUTES} from '@/ROUTES';
import {getExportSettingsRoute} from '../../accounting/exportSettingsRoutes';
import {type CompanyCardPageProps, withCompanyCard} from './withCompanyCard';

/** The account in the accounting system to which a card's expenses go. */
function AccountSelect({policy, feed, accountID, feedKey, card: {cardID, nameValuePairs}, backTo}: CompanyCardPageProps) {
    const {translate} = useLocalize();
    const exported = getExportMenuItem(policy);
    // Without an export item the list and the name are empty and exportField is undefined. The
    // page is then not allowed, and the guards on exportField keep marks and saving from running
    // without a field.
    const {accounts = [], connectionName = '', exportField} = exported ?? {};
    const system = getConnectedIntegration(policy);
    const openSettings = () => {
        // Handed to the settings page as the address to return to. Addresses take the whole
        // feedKey, while the calls that change the card take feed and accountID.
        const here = ROUTES.WORKSPACE_COMPANY_CARD_EXPORT.getRoute(policy.id, feedKey, String(cardID));
        // Without a connected system there are no settings to open, and the press does nothing.
        if (system) {
            Navigation.navigate(getExportSettingsRoute(system, policy.id, here));
        }
    };
    const settingsText = translate('workspace.companyCards.card.exportSettings', {connectionName});
    // An account's ID is the value and its name just the label, so what is compared with the
    // card's field and saved is the ID.
    return (
        <SelectionScreen
            {...(exportField && readMarks(nameValuePairs, inCompanyCard(accountID, feed, cardID))(exportField))}
            testID="WorkspaceCompanyCardAccountSelectCardPage"
            title={translate('workspace.companyCards.card.exportAccount')}
            isAllowed={!!exported}
            text={translate('workspace.companyCards.card.exportAccountText', {connectionName})}
            choices={accounts.map(({id, name}) => ({value: id, label: name}))}
            value={exportField && nameValuePairs?.[exportField]}
            empty={{
                title: translate('workspace.companyCards.card.noAccounts'),
                subtitle: translate('workspace.companyCards.card.noAccountsText', {connectionName}),
                button: {text: settingsText, onPress: openSettings},
            }}
            footer={<TextLink onPress={openSettings}>{settingsText}</TextLink>}
            backTo={backTo ?? ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policy.id, feedKey, String(cardID))}
            onChoose={(account) => exportField && setCompanyCardExportAccount(policy.id, accountID, String(cardID), exportField, account, feed)}
        />
    );
}

export const WorkspaceCompanyCardAccountSelectCardPage = withCompanyCard(AccountSelect);
