import {CONST} from '@/CONST';
import type {FormInputErrors} from '@/components/kit/forms/Form';
import type {Translate} from '@/languages';
import {getCommentLength} from '@/libs/model/ReportUtils';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {type NewRoomForm, NewRoomFormInputIDs} from '@/types/form';
import {getLengthError, getRoomNameError} from '../settings/roomRules';

const {POLICY_ID, REPORT_DESCRIPTION, ROOM_NAME} = NewRoomFormInputIDs;

export function validateRoom({roomName = '', reportDescription = '', policyID}: Partial<NewRoomForm>, translate: Translate): FormInputErrors<NewRoomForm> {
    const errors: FormInputErrors<NewRoomForm> = {};
    addErrorMessage(errors, ROOM_NAME, getRoomNameError(roomName, policyID, translate));
    addErrorMessage(
        errors,
        REPORT_DESCRIPTION,
        getLengthError(getCommentLength(reportDescription, {policyID}), CONST.REPORT_DESCRIPTION.MAX_LENGTH, translate),
    );
    addErrorMessage(errors, POLICY_ID, policyID ? undefined : translate('newRoomPage.pleaseSelectWorkspace'));
    return errors;
}
