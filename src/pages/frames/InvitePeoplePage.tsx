/*
 * Lets the user search for people, select several and hand them on as account IDs keyed by login.
 * The search hook owns the search text, the selection and the sections of results; the page adds
 * its own handling of rows, of the submit button and of the message for existing members. On
 * submit, a person whose full login is typed but not selected is included as well, and an empty
 * result shows an alert instead of calling `onSubmit`.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {SectionListInviteMemberListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {Option} from '@/libs/model/OptionsListUtils';
import {cancelPendingRequests} from '@/libs/network/sending/HttpUtils';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {PanelPage, type PanelPageProps} from './PanelPage';

type InvitePeoplePageProps = Omit<PanelPageProps, 'children'> & {
    /** What they are invited to. */
    placeName: string;
    /** Members who are there already, and aren't offered. Somebody who searches for one is told so. */
    memberLogins: readonly string[];
    initialSelected?: readonly Option[];
    initialSearchText?: string;
    buttonText: string;
    /** Gets account IDs by login. Those of strangers are made up. */
    onSubmit: (invitees: Record<string, number>) => void;
};

/** Chooses people, also such as nobody here knows yet, to invite them. */
export function InvitePeoplePage({placeName, memberLogins, initialSelected, initialSearchText = '', buttonText, onSubmit, ...page}: InvitePeoplePageProps) {
    const {translate} = useLocalize();
    // Members are excluded together with the app's own accounts. The hook takes an object with
    // logins as keys, so the list is turned into one.
    const {listProps, searchTerm, setSearchTerm, selectedOptions, sections} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI,
        includeRecentReports: false,
        initialSelected,
        excludeLogins: {...CONST.LEDGERRA_EMAILS_OBJECT, ...Object.fromEntries(memberLogins.map((login) => [login, true]))},
    });
    const [noUserSelected, setNoUserSelected] = useState(false);

    // An effect event lets the effect below run once, on mount, without listing the text as a
    // dependency. Later changes of `initialSearchText` therefore don't overwrite what the user has
    // typed.
    const takeOverSearchText = useEffectEvent(() => setSearchTerm(initialSearchText));
    useEffect(() => takeOverSearchText(), []);

    // Trimmed and in lower case for comparing with logins: ` ANNA ` becomes `anna`. A phone number
    // gets its SMS domain where it is compared.
    const typedLogin = searchTerm.trim().toLowerCase();
    const selectRow = (option: Option) => {
        listProps.onSelectRow(option);
        // The search starts afresh after each choice, so the next person can be typed at once.
        setSearchTerm('');
    };

    const submit = () => {
        // Whoever has typed a whole address means that person, and would miss them without a word.
        const typed = sections.flatMap(({data}) => data).find(({login, isSelected}) => !isSelected && login === addSMSDomainIfPhoneNumber(typedLogin));
        if (typed) {
            selectRow(typed);
        }
        // The selection made by `selectRow` arrives with the next render, so `selectedOptions`
        // lacks the typed person here and they are added by hand.
        const chosen = typed ? [...selectedOptions, typed] : selectedOptions;
        // Options with a blank login or without an account ID are dropped, and a login that occurs
        // twice gives one entry. The check for emptiness therefore looks at this result and not at
        // the selection.
        const invitees = Object.fromEntries(chosen.flatMap(({login, accountID}) => (login?.trim() && accountID ? [[login, accountID]] : [])));
        const isEmpty = Object.keys(invitees).length === 0;
        // The alert also requires an empty selection, so choosing somebody hides it before the
        // next submit resets this flag.
        setNoUserSelected(isEmpty);
        if (!isEmpty) {
            // Searches still under way are of no use once the choice is made.
            cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
            onSubmit(invitees);
        }
    };

    // Members are excluded from the results, so a search for one finds nothing. This tells that
    // case from a login that is simply unknown.
    const isMemberTyped = sections.length === 0 && memberLogins.includes(addSMSDomainIfPhoneNumber(typedLogin));
    return (
        <PanelPage {...page}>
            <SelectionListWithSections
                {...listProps}
                ListItem={SectionListInviteMemberListItem}
                headerMessage={isMemberTyped ? translate('roomMembersPage.alreadyMember', {login: typedLogin, name: placeName}) : listProps.headerMessage}
                onSelectRow={selectRow}
                footerContent={
                    <FormAlertWithSubmitButton
                        buttonText={buttonText}
                        onSubmit={submit}
                        message={translate('roomMembersPage.chooseSomebody')}
                        isAlertVisible={noUserSelected && selectedOptions.length === 0}
                        enabledWhenOffline
                    />
                }
            />
        </PanelPage>
    );
}
