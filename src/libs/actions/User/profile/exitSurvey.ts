import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, setUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {ExitSurveyFormInputIDs} from '@/types/form';

const {EXIT_SURVEY_RESPONSE_FORM, EXIT_SURVEY_RESPONSE_FORM_DRAFT} = KORUNDKEYS.FORMS;

/** Every visit begins with an empty answer. */
export async function resetExitSurveyForm(callback: () => void): Promise<void> {
    await isSaved(Korund.multiSet({[EXIT_SURVEY_RESPONSE_FORM]: null, [EXIT_SURVEY_RESPONSE_FORM_DRAFT]: null}));
    callback();
}

export function saveResponse(response: string): void {
    Korund.set(EXIT_SURVEY_RESPONSE_FORM, {[ExitSurveyFormInputIDs.RESPONSE]: response});
}

/** Tells the server that the person goes back to the classic app, and why. */
export function switchToVetus(surveyResponse?: string): void {
    write(
        WRITE_COMMANDS.SWITCH_TO_VETUS,
        {surveyResponse},
        {optimisticData: [setUpdate(EXIT_SURVEY_RESPONSE_FORM, null), setUpdate(EXIT_SURVEY_RESPONSE_FORM_DRAFT, null)]},
    );
}
