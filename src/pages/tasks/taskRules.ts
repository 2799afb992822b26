/*
 * Checks the texts of a task for its forms, giving either an empty object or one error under the
 * field's ID.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getCommentLength} from '@/libs/model/ReportUtils';
import {getLengthError} from '@/pages/chat/settings/roomRules';

/** The errors of a form, under the ID that the title's field has there. */
export function validateTitle(inputID: string, title: string, translate: Translate): Record<string, string> {
    // The length is checked only when there is a title; an empty one gets its own message.
    const error = title ? getLengthError(title.length, CONST.TASK_TITLE_CHARACTER_LIMIT, translate) : translate('newTaskPage.pleaseEnterTaskName');
    return error ? {[inputID]: error} : {};
}

export function validateDescription(inputID: string, description: string, translate: Translate): Record<string, string> {
    // The length comes from getCommentLength, not from description.length as with titles.
    const error = getLengthError(getCommentLength(description), CONST.DESCRIPTION_LIMIT, translate);
    return error ? {[inputID]: error} : {};
}
