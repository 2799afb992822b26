import {useState} from 'react';
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {InviteMemberListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getFilteredRecentAttendees, type Option} from '@/libs/model/OptionsListUtils';
import type {Attendee} from '@/types';
import {getLogin, tidyRow, toAttendeeOption, toAttendees} from './attendeeOptions';
import {getRecentAttendees} from './recentAttendees';

type RequestAttendeeSelectorProps = {
    attendees: readonly Attendee[];
    iouType: string;
    /** Gets all who are chosen, after every change. */
    onAttendeesAdded: (attendees: Attendee[]) => void;
    onFinish: () => void;
};

/** Anybody can have attended: a contact, an address, or just a name. */
export function RequestAttendeeSelector({attendees, iouType, onAttendeesAdded, onFinish}: RequestAttendeeSelectorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [first] = useState(attendees);
    const recent = useComputed(getRecentAttendees, []);
    const {listProps, firstRows, searchTerm, setSearchTerm} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI,
        initialSelected: useComputed(() => first.map(toAttendeeOption), [first]),
        includeRecentReports: false,
        includeCurrentUser: true,
        shouldAcceptName: true,
        excludeLogins: CONST.LEDGERRA_EMAILS_OBJECT,
        onSelectionChange: (options) => {
            onAttendeesAdded(toAttendees(options, [...first, ...recent], iouType));
            setSearchTerm('');
        },
    });

    const recentRows = useComputed(() => {
        const isChosen = ({login}: Option) => attendees.some((attendee) => getLogin(attendee) === login);
        const rows = getFilteredRecentAttendees(undefined, toAttendees(firstRows, [...first, ...recent], iouType), recent).map(tidyRow);
        return rows.map((row) => ({...row, selected: isChosen(row), isSelected: isChosen(row)}));
    }, [attendees, firstRows, first, recent, iouType]);
    const offered = tokenizedSearch(recentRows, searchTerm, ({text = '', login}) => [text, login ?? '']);
    const isOffered = (row: Option) => offered.some(({login}) => login === (row.login || row.text));
    const others = listProps.sections.map((section) => ({...section, data: section.data.filter((row) => !isOffered(row))}));
    // Those at the top are the first that have no title, unless it is somebody new who was searched for.
    const topCount = others[0] && !others[0].title && firstRows.length > 0 ? 1 : 0;
    const sections = [...others.slice(0, topCount), {title: translate('common.recents'), data: offered}, ...others.slice(topCount)].filter(
        ({data}) => data.length > 0,
    );

    return (
        <SelectionListWithSections
            {...listProps}
            sections={sections}
            ListItem={InviteMemberListItem}
            footerContent={
                <>
                    <FormHelpMessage message={attendees.length ? '' : translate('confirmation.attendeeRequired')} style={styles.mb3} />
                    <Button success large pressOnEnter text={translate('common.save')} isDisabled={attendees.length === 0} onPress={onFinish} />
                </>
            }
        />
    );
}
