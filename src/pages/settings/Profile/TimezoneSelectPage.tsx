import {useState} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {updateSelectedTimezone} from '@/libs/actions/User/profile';
import {TIMEZONES} from '@/libs/text/DateUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import {findTimezones} from './findTimezones';

const WAY_BACK = {backTo: ROUTES.SETTINGS_TIMEZONE};

/** The zones that have places. */
const buildRows = (selected: string | undefined) =>
    TIMEZONES.filter((zone) => !zone.startsWith('Etc/GMT')).map((zone) => ({keyForList: zone, text: zone, isSelected: zone === selected}));

export function TimezoneSelectPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {timezone = CONST.DEFAULT_TIME_ZONE} = useCurrentUserPersonalDetails();
    const leaveAfter = useLeaveAfter(WAY_BACK);
    const [typed, setTyped] = useState('');
    // A zone that another device chooses meanwhile must not move the rows under the finger
    const [rows] = useState(() => buildRows(timezone.selected));
    const found = new Set(
        findTimezones(
            rows.map(({text}) => text),
            typed,
        ),
    );
    const shownRows = rows.filter(({text}) => found.has(text));
    return (
        <PanelPage {...WAY_BACK} testID="TimezoneSelectPage" title={translate('timezonePage.timezone')}>
            {!!timezone.automatic && <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('timezonePage.isAutomatic')}</Text>}
            <SelectionList
                data={shownRows}
                ListItem={RadioListItem}
                initiallyFocusedItemKey={timezone.selected}
                shouldSingleExecuteRowSelect
                isDisabled={timezone.automatic}
                onSelectRow={({text}) => leaveAfter(() => updateSelectedTimezone(text))}
                textInputOptions={{
                    label: translate('timezonePage.timezone'),
                    value: typed,
                    onChangeText: setTyped,
                    headerMessage: typed.trim() && shownRows.length === 0 ? translate('common.noResultsFound') : undefined,
                }}
            />
        </PanelPage>
    );
}
