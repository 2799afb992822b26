/*
 * Lists people and chats, and either opens a chat at once or collects several people for a group.
 * The selection decides which: while it is empty a press on a person opens the chat, and once it
 * has somebody in it a press adds or removes. `useOptionPicker` combines the options, the imported
 * contacts and the selection into the list's props. When the user goes on, the chosen people are
 * written to the group draft, which the confirmation page reads from the store.
 */
import {type Ref, useImperativeHandle, useRef} from 'react';
import {CONST} from '@/CONST';
import {runAfterPaint} from '@/common/runAfterPaint';
import {ContactPermissionModal} from '@/components/account/ContactPermissionModal';
import {ImportContactButton} from '@/components/account/ImportContactButton';
import {ReferralProgramCTA} from '@/components/account/ReferralProgramCTA';
import {Button} from '@/components/kit/buttons/Button';
import {type SelectionListHandle, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useDismissedReferralBanners} from '@/hooks/account/useDismissedReferralBanners';
import {useContactImport} from '@/hooks/app/useContactImport';
import {useOptionPicker} from '@/hooks/chat/useOptionPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {navigateToAndOpenReport, setGroupDraft} from '@/libs/actions/Report';
import {Log} from '@/libs/base/Log';
import {type Option, toggleOptionInSelection} from '@/libs/model/OptionsListUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {RESULTS} from '@/libs/services/ContactImport';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {ROUTES} from '@/ROUTES';
import {canJoinGroup, NewChatListItem} from './NewChatListItem';
import {useFilteredOptions} from './useFilteredOptions';
import {useGroupSelection} from './useGroupSelection';

const {START_CHAT} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

export type TabPageHandle = {focus: () => void};

/** Opens the chat with one person, or gathers several for a group. */
export function NewChatPage({ref}: {ref?: Ref<TabPageHandle>}) {
    const {translate} = useLocalize();
    const {singleExecution} = useSingleExecution();
    const list = useRef<SelectionListHandle>(null);
    const [selection, setSelection] = useGroupSelection();
    const {contacts, contactPermissionState, importAndSaveContacts} = useContactImport();
    // Only the latest few chats are listed. Whoever is in an older one is among the people.
    const {options} = useFilteredOptions();
    // The selection is passed in as well as the options, so the picker can take into account who
    // has been chosen.
    const {listProps, setSearchTerm, headerMessage} = useOptionPicker(options, selection, {
        includeSelfDM: true,
        contactOptions: contacts,
        maxRecentReportsToShow: CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW,
    });

    const {isDismissed: isBannerDismissed} = useDismissedReferralBanners({referralContentType: START_CHAT});

    // On a touch screen the keyboard would cover the rows.
    const focus = () => !canUseTouchScreen() && list.current?.focusTextInput();
    // Gives the parent nothing but `focus`, which it calls when this tab is selected. The check
    // for touch screens therefore holds for the parent's calls too.
    useImperativeHandle(ref, () => ({focus}));

    const toggleOption = useStableCallback((option: Option) => {
        // Hiding the button in the row isn't enough: a long press, or a press on the row while
        // others are selected, gets here without it.
        if (!canJoinGroup(option)) {
            return;
        }
        setSelection(toggleOptionInSelection(selection, option));
        setSearchTerm('');
        // After Enter the field gives up the keyboard, and does so only once this handler is through.
        runAfterPaint(focus);
    });

    // The keyboard is dismissed before navigating, and the await keeps that order. The login is
    // converted the same way as in `createGroup`, so a phone number has the same form on both
    // paths.
    const openChat = singleExecution(async (login: string) => {
        await KeyboardUtils.dismiss();
        navigateToAndOpenReport([addSMSDomainIfPhoneNumber(login)]);
    });

    // The order of the cases matters. The chat with oneself comes first, because `canJoinGroup`
    // refuses it and toggling would do nothing. Next comes a started selection: with Ada chosen, a
    // press on Ben adds him, whereas with nobody chosen it opens the chat with Ben.
    const selectOption = (option: Option) => {
        if (option.isSelfDM) {
            Navigation.dismissModalWithReport({reportID: option.reportID});
        } else if (selection.length > 0) {
            toggleOption(option);
        } else if (option.login) {
            openChat(option.login);
        } else {
            Log.warn('Tried to create chat with empty login');
        }
    };

    const createGroup = () => {
        const user = getCurrentUserPersonalDetails();
        // Without the user's own login and account ID no draft is written and the page stays open,
        // since the group would lack its creator.
        if (!user?.login || !user.accountID) {
            return;
        }
        // Somebody without an account ID gets the default one, so the draft holds a number for
        // everyone. What tells such people apart is the login.
        const chosen = selection.map(({login, accountID = CONST.DEFAULT_NUMBER_ID}) => ({login: addSMSDomainIfPhoneNumber(login ?? ''), accountID}));
        // The user is added here and isn't part of the selection: two chosen people make a draft
        // of three. The confirmation page finds the user by account ID and leaves them out of the
        // logins it sends.
        setGroupDraft({participants: [...chosen, {login: user.login, accountID: user.accountID}]});
        KeyboardUtils.dismiss();
        // Comes after the draft is set, because the next page takes its members from there and not
        // from the route.
        Navigation.navigate(ROUTES.NEW_CHAT_CONFIRM);
    };

    const banner = isBannerDismissed ? null : <ReferralProgramCTA referralContentType={START_CHAT} />;
    // The button takes the banner's place as soon as somebody is chosen. A dismissed banner leaves
    // the footer empty until then.
    const footer = selection.length > 0 ? <Button success large pressOnEnter text={translate('common.next')} onPress={createGroup} /> : banner;
    return (
        <>
            <SelectionListWithSections
                {...listProps}
                ref={list}
                ListItem={NewChatListItem}
                canSelectMultiple
                onSelectRow={selectOption}
                onCheckboxPress={toggleOption}
                onLongPressRow={toggleOption}
                listEmptyContent={<ImportContactButton showImportContacts={contactPermissionState === RESULTS.DENIED} inputHelperText={headerMessage} />}
                footerContent={footer}
                addBottomSafeAreaPadding
            />
            <ContactPermissionModal permission={contactPermissionState} onGrant={importAndSaveContacts} />
        </>
    );
}
