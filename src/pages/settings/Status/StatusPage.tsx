/*
 * Edits the text, the emoji and the end time of the person's status. Text and emoji are fields of
 * the form, while the end time comes from a draft in the store that StatusClearAfterPage writes.
 * Saving joins the two and sends them if something differs; clearing empties the status and leaves
 * a cleared draft behind. The draft belongs to this page and is dropped when it unmounts, except
 * after a clear.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {type FormRef, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {inPersonalDetails} from '@/libs/actions/settings';
import {clearCustomStatus} from '@/libs/actions/User';
import {clearDraftCustomStatus, updateCustomStatus, updateDraftCustomStatus} from '@/libs/actions/User/profile';
import {Navigation} from '@/libs/Navigation';
import {toMoment} from '@/libs/text/DateUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {readMarks} from '@/pages/frames/readMarks';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import {SettingsStatusSetFormInputIDs as INPUT_IDS, type SettingsStatusSetForm} from '@/types/form';
import {EmojiPickerButtonDropdown} from './EmojiPickerButtonDropdown';
import {buildClearedDraft, getClearAfter, isCleared, isOver} from './statusTimes';
import {useClearAfterText} from './useClearAfterText';
import {VacationDelegateRow} from './VacationDelegateRow';

/**
 * Goes with a text that has no emoji, so that a status with words has a picture too.
 */
const DEFAULT_EMOJI = '💬';
const WAY_BACK = {backTo: ROUTES.SETTINGS_PROFILE.getRoute()};

/** What one is doing, for everybody to see, and until when. */
export function StatusPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const describeTime = useClearAfterText();
    const details = useCurrentUserPersonalDetails();
    const {accountID, status} = details;
    const [draft] = useKorund(KORUNDKEYS.CUSTOM_STATUS_DRAFT);
    const form = useRef<FormRef<SettingsStatusSetForm>>(null);
    const leaveAfter = useLeaveAfter(WAY_BACK);
    const clearAfter = getClearAfter(draft, status);
    // Holds the refused time itself and not a flag. The error shows while it equals clearAfter, so
    // choosing another time removes it without a reset.
    const [refusedTime, setRefusedTime] = useState<string>();
    const marks = readMarks(details, inPersonalDetails(accountID))('status');

    // A ref, because the cleanup below is made once, on mount, and would see the first value of a
    // state for good. The ref is read at unmount, when clear may have set it.
    const isLeftCleared = useRef(false);
    // Runs at unmount and not when the page loses focus: opening StatusClearAfterPage on top must
    // leave the draft alone, as that is where its choice comes back.
    useEffect(
        () => () => {
            if (!isLeftCleared.current) {
                clearDraftCustomStatus();
            }
        },
        [],
    );
    // Sets the flag first, so that the cleanup leaves the cleared draft in place. Without it,
    // unmounting would remove that draft right after it was written.
    const clear = () => {
        isLeftCleared.current = true;
        clearCustomStatus();
        updateDraftCustomStatus(buildClearedDraft());
    };

    const save = ({emojiCode = '', statusText = ''}: SettingsStatusSetForm) => {
        // An end time can pass while the page is open, for instance one set to 14:30 and saved at
        // 14:35. Such a status would be over at once, so nothing is sent and the page stays.
        if (isOver(clearAfter)) {
            setRefusedTime(clearAfter);
            return;
        }
        // The draft counts as a change if it has an end time and is not the cleared one. With the
        // text "Lunch" untouched, a new end time alone is thus enough to send; with no difference
        // at all, the page just closes.
        const isChanged = statusText !== (status?.text ?? '') || emojiCode !== (status?.emojiCode ?? '') || (!!draft?.clearAfter && !isCleared(draft));
        leaveAfter(() => {
            if (isChanged) {
                // The text "Lunch" without an emoji goes out with the default one. If both are
                // empty, the && yields the empty text, so no emoji is added to an empty status.
                updateCustomStatus({text: statusText, emojiCode: emojiCode || (statusText && DEFAULT_EMOJI), clearAfter: toMoment(clearAfter)});
            }
        });
    };

    // A text of exactly the greatest length passes the validation; one character more is refused,
    // with both numbers in the message.
    return (
        <PanelPage {...WAY_BACK} testID="StatusPage" title={translate('statusPage.status')}>
            <ErrorMessageRow errors={marks.errors} onDismiss={marks.onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
            <EditForm<SettingsStatusSetForm>
                ref={form}
                formID={KORUNDKEYS.FORMS.SETTINGS_STATUS_SET_FORM}
                validate={({statusText = ''}) =>
                    statusText.length > CONST.STATUS_TEXT_MAX_LENGTH
                        ? {[INPUT_IDS.STATUS_TEXT]: translate('common.error.characterLimitExceedCounter', statusText.length, CONST.STATUS_TEXT_MAX_LENGTH)}
                        : {}
                }
                onSubmit={save}
                footerContent={
                    !!(status?.text || status?.emojiCode) && (
                        <Button large text={translate('statusPage.clearStatus')} style={styles.mt3} onPress={() => leaveAfter(clear)} />
                    )
                }
            >
                <Text style={[styles.textSupportingNormal, styles.pb5]}>{translate('statusPage.statusText')}</Text>
                <View style={[styles.flexRow, styles.gap3]}>
                    <InputWrapper InputComponent={EmojiPickerButtonDropdown} inputID={INPUT_IDS.EMOJI_CODE} defaultValue={status?.emojiCode ?? ''} />
                    <View style={styles.flex1}>
                        <InputWrapper
                            InputComponent={TextInput}
                            inputID={INPUT_IDS.STATUS_TEXT}
                            label={translate('statusPage.message')}
                            defaultValue={status?.text ?? ''}
                        />
                    </View>
                </View>
                <View style={[styles.mhn5, styles.pt3]}>
                    <MenuItemWithTopDescription
                        description={translate('statusPage.clearAfter')}
                        title={describeTime(clearAfter) ?? translate('statusPage.timePeriods.never')}
                        errorText={refusedTime === clearAfter ? translate('statusPage.chooseLaterTime') : undefined}
                        brickRoadIndicator={refusedTime === clearAfter ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.SETTINGS_STATUS_CLEAR_AFTER)}
                    />
                    <VacationDelegateRow />
                </View>
            </EditForm>
        </PanelPage>
    );
}
