/*
 * Shows a form with a single name input, for a group chat or for a trip's room, and leaves saving
 * and navigation to its caller. The isTrip flag sets the label, the test ID and whether an empty
 * name is refused. A submitted name first passes validate, then reaches onSubmit as a plain
 * string. The form does not go back by itself after that.
 */
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type NewChatNameForm, NewChatNameFormInputIDs} from '@/types/form';
import {getLengthError} from './roomRules';

const {NEW_CHAT_NAME} = NewChatNameFormInputIDs;

type ChatNameFormProps = {
    /**
     * Only the starting text of the input; the caller compares it with the submitted name if it
     * wants to skip unchanged ones.
     */
    name: string;
    /** A group without a name is called after its members; a trip needs one. */
    isTrip?: boolean;
    isAllowed?: boolean;
    /** Stands above the form. */
    children?: ReactNode;
    /**
     * Has to leave the page as well if that is wanted, since onBack is wired to the back button
     * alone.
     */
    onSubmit: (name: string) => void;
    onBack: () => void;
};

/** The page on which a group, also one that is being made, or the room of a trip gets its name. */
export function ChatNameForm({name, isTrip = false, isAllowed, children, onSubmit, onBack}: ChatNameFormProps) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const label = translate(isTrip ? 'newRoomPage.roomName' : 'newRoomPage.groupName');

    // An empty name gives the required error for a trip, but for a group it goes to the length
    // check with length 0. The name is measured as it stands, without trimming, so surrounding
    // spaces count towards the limit. It has to be a string, as its length is read.
    const validate = ({newChatName}: NewChatNameForm) => {
        const errors: FormInputErrors<NewChatNameForm> = {};
        const isMissing = isTrip && !newChatName;
        addErrorMessage(
            errors,
            NEW_CHAT_NAME,
            isMissing ? translate('common.error.fieldRequired') : getLengthError(newChatName.length, CONST.REPORT_NAME_LIMIT, translate),
        );
        return errors;
    };

    return (
        <PanelPage testID={isTrip ? 'TripChatNameEditPage' : 'GroupChatNameEditPage'} title={label} isAllowed={isAllowed} onBackButtonPress={onBack}>
            {children}
            <EditForm formID={KORUNDKEYS.FORMS.NEW_CHAT_NAME_FORM} validate={validate} onSubmit={({newChatName}) => onSubmit(newChatName)}>
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={NEW_CHAT_NAME}
                    label={label}
                    defaultValue={name}
                    shouldShowClearButton
                    ref={inputCallbackRef}
                />
            </EditForm>
        </PanelPage>
    );
}
