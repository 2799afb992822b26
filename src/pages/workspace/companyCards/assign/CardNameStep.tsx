/*
 * Edits the card's name within the stored assignment, with ValuePage doing the form and
 * findCardNameError the check. Saving writes the name and ends the editing in one call.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setAssignCardStepAndData} from '@/libs/actions/Card';
import {Navigation} from '@/libs/Navigation';
import {ValuePage} from '@/pages/frames/ValuePage';
import {CardNameFormInputIDs, type WorkspaceCompanyCardEditNameForm} from '@/types/form';
import {findCardNameError} from '../card/findNameError';
import {type AssignmentStepProps, withAssignment} from './withAssignment';

/** What the card is called. */
function CardName({card}: AssignmentStepProps) {
    const {translate} = useLocalize();
    return (
        <ValuePage<WorkspaceCompanyCardEditNameForm>
            testID="CardNameStep"
            title={translate('workspace.companyCards.cardName')}
            formID={KORUNDKEYS.FORMS.WORKSPACE_COMPANY_CARD_EDIT_NAME_FORM}
            inputID={CardNameFormInputIDs.NAME}
            label={translate('workspace.companyCards.cardName')}
            value={card.cardName ?? ''}
            findError={findCardNameError}
            shouldSaveUnchanged
            onSave={(cardName) => setAssignCardStepAndData({cardToAssign: {cardName}, isEditing: false})}
            onBackButtonPress={() => {
                // Going back without saving has to end the editing too. The assignee step picks
                // its way back by isEditing: a flag left on would lead from there to the
                // confirmation instead of out of the assignment.
                setAssignCardStepAndData({isEditing: false});
                Navigation.goBack();
            }}
        />
    );
}

export const CardNameStepPage = withAssignment(CardName);
