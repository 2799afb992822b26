/*
 * Two pages that edit the two halves of one draft value, the moment at which a status clears. Both
 * read the same stored string, start from one hour from now when it is empty, and save through the
 * same action. Each puts its picked half together with the other half of the value it started
 * from, so changing the day keeps the time and the reverse.
 */
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {TimePanel} from '@/components/kit/pickers/TimePicker';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {updateStatusDraftCustomClearAfterDate} from '@/libs/actions/User/profile';
import {combineDateAndTime, extractDate, getOneHourFromNow} from '@/libs/text/DateUtils';
import {getDatePassedError} from '@/libs/text/ValidationUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ROUTES} from '@/ROUTES';
import {SettingsStatusClearDateFormInputIDs as INPUT_IDS} from '@/types/form';

const WAY_BACK = {backTo: ROUTES.SETTINGS_STATUS_CLEAR_AFTER};

export function SetDatePage() {
    const {translate} = useLocalize();
    const [stored, {status}] = useKorund(KORUNDKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE);
    // Before the store has loaded, an empty value can't be told from one not read yet, and the
    // form would start from the fallback.
    if (status !== 'loaded') {
        return <FullScreenLoadingIndicator />;
    }
    // Kept whole, as onSave needs its time of day: with 2030-05-01 17:30:00 here and 2030-05-03
    // picked, 2030-05-03 17:30:00 is saved.
    const time = stored || getOneHourFromNow();
    return (
        <ValuePage
            {...WAY_BACK}
            testID="SetDatePage"
            title={translate('statusPage.date')}
            formID={KORUNDKEYS.FORMS.SETTINGS_STATUS_CLEAR_DATE_FORM}
            inputID={INPUT_IDS.DATE_TIME}
            label={translate('statusPage.date')}
            value={extractDate(time)}
            InputComponent={DatePicker}
            inputProps={{minDate: new Date()}}
            findError={(day) => (day ? getDatePassedError(day) : translate('common.error.fieldRequired'))}
            onSave={(day) => updateStatusDraftCustomClearAfterDate(combineDateAndTime(time, day))}
        />
    );
}

export function SetTimePage() {
    const {translate} = useLocalize();
    const [stored] = useKorund(KORUNDKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE);
    const leaveAfter = useLeaveAfter(WAY_BACK);
    const time = stored || getOneHourFromNow();
    // This page doesn't wait for the store, so the key has React mount a new panel once the stored
    // value replaces the fallback. The picked value is the first argument here, because
    // combineDateAndTime takes the time before the day.
    return (
        <PanelPage {...WAY_BACK} testID="SetTimePage" title={translate('statusPage.time')}>
            {/* A time that is over is told of where day and time stand together */}
            <TimePanel
                key={time}
                value={time}
                onSubmit={(picked) => leaveAfter(() => updateStatusDraftCustomClearAfterDate(combineDateAndTime(picked, time)))}
            />
        </PanelPage>
    );
}
