/*
 * Takes the person who is to get the card and writes them into the stored assignment, then opens
 * the page for whatever the assignment still lacks. Somebody outside the policy's employee list is
 * sent to the invite page first, and that page goes on through chooseAssignee as well, so both
 * ways end in the same function. With no encrypted card number yet the card selection comes next,
 * otherwise the confirmation.
 */
import {format} from 'date-fns';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {AssigneeList} from '@/components/cards/AssigneeList';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import type {ListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setAssignCardStepAndData, setDraftInviteAccountID} from '@/libs/actions/Card';
import {getDefaultCardName} from '@/libs/model/CardUtils';
import {getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {softKeyboard} from '@/platform/softKeyboard';
import {ROUTES} from '@/ROUTES';
import {type AssignmentStepProps, leaveAssignment, withAssignment} from './withAssignment';

const {CUSTOM} = CONST.COMPANY_CARD.TRANSACTION_START_DATE_OPTIONS;

/** Who gets the card: a member, or somebody who is invited first. */
function Assignee({policy, assignment, card, place}: AssignmentStepProps) {
    const {translate} = useLocalize();
    const choose = ({login = '', accountID}: Pick<ListItem, 'accountID' | 'login'>) => {
        // The default in the parameter covers undefined only, so a null login becomes an empty
        // string here.
        const email = login ?? '';
        softKeyboard.dismiss();
        // The person the assignment already holds passes without an invitation, even when the
        // employee list doesn't have them.
        if (email !== card.email && !policy.employeeList?.[email]) {
            // The invited person is kept apart from email, which stays as it was until the invite
            // page goes on. That page reads invitingMemberEmail from the stored assignment, so
            // this has to be written before navigating.
            setAssignCardStepAndData({cardToAssign: {invitingMemberEmail: email, invitingMemberAccountID: accountID}});
            setDraftInviteAccountID(email, accountID, policy.id);
            Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_INVITE_NEW_MEMBER.getRoute(place));
            return;
        }
        chooseAssignee(email, card, place);
    };
    const goBack = () => {
        // Outside of editing this is where the assignment is left, back to the list of company
        // cards. While editing, the confirmation is opened by address instead.
        if (!assignment.isEditing) {
            leaveAssignment(policy.id);
            return;
        }
        // The summary that has led here is no longer below.
        setAssignCardStepAndData({isEditing: false});
        Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_CONFIRMATION.getRoute(place));
    };
    return (
        <InteractiveStepWrapper
            wrapperID="AssigneeStep"
            headerTitle={translate('workspace.companyCards.assignCard')}
            headerSubtitle={card.cardNumber && assignment.isEditing ? undefined : translate('workspace.companyCards.assignment.chooseAssignee')}
            handleBackButtonPress={goBack}
            shouldEnableMaxHeight
        >
            <AssigneeList policy={policy} chosen={card.email} label={translate('workspace.companyCards.assignment.findMember')} onChoose={choose} />
        </InteractiveStepWrapper>
    );
}

/** Goes on with a member of the workspace. What was chosen already stays. */
export function chooseAssignee(email: string, card: AssignmentStepProps['card'], place: AssignmentStepProps['place']): void {
    const {firstName, login = ''} = getPersonalDetailByEmail(email) ?? {};
    // A name that is set already wins over the default, also after another member is picked. The
    // default is made of the first name, or of the login when the first name is empty or unknown.
    const {cardName = getDefaultCardName(firstName || Str.removeSMSDomain(login)), cardNumber, dateOption, encryptedCardNumber, startDate} = card;
    const assignee = {email, cardName};
    // No date is written on this way, so the card selection can tell by the absent dateOption that
    // it still has to be asked for.
    if (!encryptedCardNumber) {
        setAssignCardStepAndData({cardToAssign: assignee, isEditing: false});
        Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_CARD_SELECTION.getRoute(place));
        return;
    }
    const today = format(new Date(), CONST.DATE.FNS_FORMAT_STRING);
    // A start date counts only together with its option. With an option but no date, today fills
    // in; with no option, the date becomes today and the option CUSTOM, whatever startDate held.
    const start = dateOption ? {startDate: startDate ?? today, dateOption} : {startDate: today, dateOption: CUSTOM};
    setAssignCardStepAndData({cardToAssign: {...assignee, ...start, encryptedCardNumber, cardNumber}, isEditing: false});
    Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_CONFIRMATION.getRoute(place));
}

export const AssigneeStepPage = withAssignment(Assignee);
