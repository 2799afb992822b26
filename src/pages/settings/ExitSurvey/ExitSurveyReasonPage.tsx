/*
 * Asks for the reason for going back to the classic app and leads on to the confirmation page. The
 * answer goes through the form to saveResponse, and the next page reads it from the store under
 * the same form key. It can be submitted with the button or with a keyboard shortcut, which share
 * one submit handler. While offline, a notice replaces the form.
 */
import {useRef} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {type FormRef, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {saveResponse} from '@/libs/actions/User/profile';
import {Navigation} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {type ExitSurveyResponseForm, ExitSurveyFormInputIDs as INPUT_IDS} from '@/types/form';
import {ExitSurveyOffline} from './ExitSurveyOffline';

/** Why somebody goes back to the classic app. They may keep it to themselves. */
export function ExitSurveyReasonPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {inputCallbackRef} = useAutoFocusInput();
    // Gives the keyboard shortcut a way to submit the form from outside it.
    const form = useRef<FormRef<ExitSurveyResponseForm>>(null);
    // The hook is called whether or not the form is on screen. While offline no form is mounted
    // and the ref is null, so the optional call makes the shortcut do nothing. Capturing on inputs
    // matters because the person is usually typing in the text field when pressing it.
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.CTRL_ENTER, () => form.current?.submit(), {captureOnInputs: true});
    return (
        <PanelPage testID="ExitSurveyReasonPage" title={translate('exitSurvey.header')}>
            {isOffline ? (
                <ExitSurveyOffline />
            ) : (
                <EditForm<ExitSurveyResponseForm>
                    ref={form}
                    formID={KORUNDKEYS.FORMS.EXIT_SURVEY_RESPONSE_FORM}
                    submitButtonText={translate('common.next')}
                    onSubmit={(values) => {
                        // No validate function is given, so this page sets no rule against a blank
                        // answer, and a missing value is saved as an empty string. Saving comes
                        // before navigation because the confirmation page picks its texts by the
                        // stored answer. This page's own route goes along as the target for going
                        // back.
                        saveResponse(values[INPUT_IDS.RESPONSE] ?? '');
                        Navigation.navigate(ROUTES.SETTINGS_EXIT_SURVEY_CONFIRM.getRoute(ROUTES.SETTINGS_EXIT_SURVEY_REASON));
                    }}
                >
                    <Text style={styles.textHeadline}>{translate('exitSurvey.reasonPage.title')}</Text>
                    <Text style={[styles.textSupportingNormal, styles.pb5, styles.pt2]}>{translate('exitSurvey.reasonPage.subtitle')}</Text>
                    <InputWrapper
                        ref={inputCallbackRef}
                        InputComponent={TextInput}
                        inputID={INPUT_IDS.RESPONSE}
                        label={translate('exitSurvey.responsePlaceholder')}
                        autoGrowHeight
                        shouldSaveDraft
                    />
                </EditForm>
            )}
        </PanelPage>
    );
}
