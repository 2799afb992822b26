import {useLocalize} from '@/hooks/look/useLocalize';
import {setCompanyCardExportAccount} from '@/libs/actions/Card';
import {inCompanyCard} from '@/libs/actions/settings';
import {getExportMenuItem} from '@/libs/model/CardUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ROUTES} from '@/ROUTES';
import {type CompanyCardPageProps, withCompanyCard} from './withCompanyCard';

/** The account in the accounting system to which a card's expenses go. */
function AccountSelect({policy, feed, accountID, feedKey, card: {cardID, nameValuePairs}, backTo}: CompanyCardPageProps) {
    const {translate} = useLocalize();
    const exported = getExportMenuItem(policy);
    const {accounts = [], connectionName = '', exportField} = exported ?? {};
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
            }}
            backTo={backTo ?? ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policy.id, feedKey, String(cardID))}
            onChoose={(account) => exportField && setCompanyCardExportAccount(policy.id, accountID, String(cardID), exportField, account, feed)}
        />
    );
}

export const WorkspaceCompanyCardAccountSelectCardPage = withCompanyCard(AccountSelect);
