/*
 * Lets somebody change the title of one company card in a form with a single field. The wrapper
 * supplies a card that exists, its current title fills the field, and findCardNameError judges
 * what is typed. Saving passes the name with account, card and feed to updateCompanyCardName, and
 * the way back leads to the card's details.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateCompanyCardName} from '@/libs/actions/Card';
import {inCompanyCard} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ROUTES} from '@/ROUTES';
import {CardNameFormInputIDs, type WorkspaceCompanyCardEditNameForm} from '@/types/form';
import {findCardNameError} from './findNameError';
import {type CompanyCardPageProps, withCompanyCard} from './withCompanyCard';

/**
 * The feed is the plain name that the store actions take, while feedKey is the form used in
 * routes, so the two can't be swapped.
 */
function EditCardName({policy, feed, accountID, feedKey, card: {cardID, nameValuePairs}}: CompanyCardPageProps) {
    const {translate} = useLocalize();
    return (
        <ValuePage<WorkspaceCompanyCardEditNameForm>
            {...readMarks(nameValuePairs, inCompanyCard(accountID, feed, cardID))('cardTitle')}
            testID="WorkspaceCompanyCardEditCardNamePage"
            title={translate('workspace.companyCards.cardName')}
            formID={KORUNDKEYS.FORMS.WORKSPACE_COMPANY_CARD_EDIT_NAME_FORM}
            inputID={CardNameFormInputIDs.NAME}
            label={translate('workspace.companyCards.cardName')}
            value={nameValuePairs?.cardTitle ?? ''}
            findError={findCardNameError}
            backTo={ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policy.id, feedKey, String(cardID))}
            onSave={(name) => updateCompanyCardName(accountID, String(cardID), name, feed)}
        />
    );
}

export const WorkspaceCompanyCardEditCardNamePage = withCompanyCard(EditCardName);
