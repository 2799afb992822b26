import {useState} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {InviteMemberListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import type {Attendee} from '@/types';
import {toAttendeeOption, toAttendees} from './attendeeOptions';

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
    const {listProps, setSearchTerm} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI,
        initialSelected: useComputed(() => first.map(toAttendeeOption), [first]),
        includeRecentReports: false,
        includeCurrentUser: true,
        shouldAcceptName: true,
        excludeLogins: CONST.LEDGERRA_EMAILS_OBJECT,
        onSelectionChange: (options) => {
            onAttendeesAdded(toAttendees(options, first, iouType));
            setSearchTerm('');
        },
    });
    return (
        <SelectionListWithSections
            {...listProps}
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
