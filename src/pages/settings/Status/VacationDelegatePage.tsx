/*
 * Lets a person choose who stands in for them, and shows or removes the present delegate. A pick
 * in the list is sent at once; if the server answers that the delegate is not in all workspaces, a
 * dialog asks whether to go on, and agreeing sends the same choice again with the override set.
 * The stored record drives the upper part of the page, while the open question lives in local
 * state. Delegates of the account itself are kept out by the wrapper.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearVacationDelegateError, deleteVacationDelegate, setVacationDelegate} from '@/libs/actions/User/profile';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getLatestError} from '@/libs/text/ErrorUtils';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {VacationDelegate} from '@/types';

const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;
const ICONS = ['Trashcan'] as const;
const WAY_BACK = {backTo: ROUTES.SETTINGS_STATUS};

/** The present delegate, who stays until the person removes them. */
function CurrentDelegate({record, isAsking}: {record: VacationDelegate; isAsking: boolean}) {
    // Errors are held back while the dialog is open, since it already tells about the same
    // refusal. The remove row is hidden while a change is pending, so that a second one cannot
    // start on top of it.
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {delegate = '', errors, pendingAction, previousDelegate} = record;
    // May find nobody for the login. The row then shows the formatted login as its title and a
    // fallback picture.
    const person = useComputed(() => getPersonalDetailByLogin(delegate), [delegate]);
    return (
        <OfflineWithFeedback
            pendingAction={pendingAction}
            errors={isAsking ? undefined : getLatestError(errors)}
            errorRowStyles={[styles.ph5, styles.pb3]}
            onClose={() => clearVacationDelegateError(previousDelegate)}
        >
            {!!delegate && (
                <>
                    <MenuItem
                        title={person?.displayName || formatPhoneNumber(delegate)}
                        description={formatPhoneNumber(delegate)}
                        icon={person ? getAvatar({avatarSource: person.avatar, accountID: person.accountID}) : LedgerraIcons.FallbackAvatar}
                        iconType={CONST.ICON_TYPE_AVATAR}
                        avatarID={person?.accountID}
                        interactive={false}
                    />
                    {!pendingAction && (
                        <MenuItem title={translate('statusPage.removeVacationDelegate')} icon={icons.Trashcan} onPress={() => deleteVacationDelegate(record)} />
                    )}
                </>
            )}
        </OfflineWithFeedback>
    );
}

/** Names who approves reports while the person is away. */
export function VacationDelegatePage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    // The login falls back to the email, and to an empty text when both are undefined.
    const {email = '', login = email} = useCurrentUserPersonalDetails();
    const [record = {}] = useKorund(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE);
    const leaveAfter = useLeaveAfter(WAY_BACK);
    // The open question, with what is needed to send it again or call it off. Undefined means that
    // the dialog is closed.
    const [asked, setAsked] = useState<{delegate: string; name: string; former: string | undefined}>();
    // A change that has failed has left the one before in place
    const former = record.errors || record.pendingAction ? record.previousDelegate : record.delegate;

    // Sends the first, careful request. If the record has errors, the delegate B and the previous
    // delegate A, former is A, so a new attempt names A as the one to return to and not the
    // refused B.
    const choose = async (delegate: string, name: string) => {
        const {jsonCode} = await setVacationDelegate(login, delegate, false, former);
        // Keeps former from before the request, because the record may have changed by the time
        // the person answers.
        if (jsonCode === CONST.JSON_CODE.NOT_IN_ALL_WORKSPACES) {
            setAsked({delegate, name, former});
        }
        // The question about workspaces counts as no success here, so leaveAfter gets false and
        // the dialog has a page to stand on.
        return jsonCode === CONST.JSON_CODE.SUCCESS;
    };
    // Closes the dialog first. The asked of this render still holds the choice after
    // setAsked(undefined), so it can be read below. Here true stands where choose passes false,
    // and the former delegate is the remembered one.
    const override = async () => {
        setAsked(undefined);
        if (asked) {
            leaveAfter(async () => (await setVacationDelegate(login, asked.delegate, true, asked.former)).jsonCode === CONST.JSON_CODE.SUCCESS);
        }
    };

    // Leaves out the person, the present delegate and the app's own addresses. The list becomes an
    // object with logins as keys, such as {ann: true, bob: true}.
    const {listProps} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        includeRecentReports: false,
        excludeLogins: Object.fromEntries([login, record.delegate ?? '', ...CONST.LEDGERRA_EMAILS].map((excluded) => [excluded, true])),
        // A phone number gets its SMS domain before it is sent, as logins of that kind carry one.
        // The dialog names the person by the option's text, or by the formatted login if that is
        // empty.
        onSingleSelect: (option) => {
            const delegate = addSMSDomainIfPhoneNumber(option.login ?? '');
            leaveAfter(() => choose(delegate, option.text || formatPhoneNumber(delegate)));
        },
    });

    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <PanelPage {...WAY_BACK} testID="VacationDelegatePage" title={translate('statusPage.vacationDelegate')}>
                <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>
                    {translate('statusPage.vacationDelegateHint')} {translate('statusPage.vacationDelegateText')}
                </Text>
                <CurrentDelegate record={record} isAsking={!!asked} />
                <FullPageOfflineBlockingView>
                    <SelectionListWithSections {...listProps} ListItem={UserListItem} />
                </FullPageOfflineBlockingView>
                <ConfirmModal
                    isVisible={!!asked}
                    title={translate('statusPage.vacationDelegateWarningTitle')}
                    prompt={translate('statusPage.vacationDelegateWarning', {nameOrEmail: asked?.name ?? ''})}
                    confirmText={translate('common.continue')}
                    cancelText={translate('common.cancel')}
                    onConfirm={override}
                    onCancel={() => {
                        // Calling it off passes the former delegate along with the clearing of the
                        // error. As in override, asked keeps its value for the rest of this
                        // handler.
                        setAsked(undefined);
                        clearVacationDelegateError(asked?.former);
                    }}
                />
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}
