import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useIsAnonymousUser} from '@/hooks/account/useIsAnonymousUser';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openPublicProfilePage} from '@/libs/actions/PersonalDetails';
import {navigateToAndOpenReport, navigateToAndOpenReportWithAccountIDs} from '@/libs/actions/Report';
import {findSelfDMReportID, getChatByParticipants} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {SCREENS} from '@/SCREENS';
import type {PersonalDetails} from '@/types';
import {getPinMenuItem, type PromotedAction, PromotedActionsBar} from '../details/PromotedActionsBar';
import {PrivateNotesRow} from '../notes/PrivateNotesRow';
import {NotificationPreferenceRow} from '../settings/NotificationPreferenceRow';
import {AutoUpdateTime} from './AutoUpdateTime';
import {PersonHeading} from './PersonHeading';

const ICONS = ['ChatBubbles'] as const;
const SYSTEM_ACCOUNT_IDS: readonly number[] = CONST.LEDGERRA_ACCOUNT_IDS;

function Profile({person, backTo}: {person: PersonalDetails; backTo: string | undefined}) {
    const {formatPhoneNumber, translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const isVisitor = useIsAnonymousUser();
    const ownAccountID = useCurrentUserPersonalDetails().accountID;
    const {accountID, login = '', pronouns = '', timezone} = person;
    const isSelf = accountID === ownAccountID;
    const chat = useComputed(
        () => (isSelf ? getReport(findSelfDMReportID()) : getChatByParticipants([accountID, ownAccountID])),
        [isSelf, accountID, ownAccountID],
    );

    const message: PromotedAction = {
        icon: icons.ChatBubbles,
        translationKey: 'detailsPage.message',
        // The server finds somebody whom one doesn't know yet only by their login.
        onSelected: () =>
            Navigation.dismissModal({
                callback: () =>
                    person.isOptimisticPersonalDetail ? navigateToAndOpenReport([login], false) : navigateToAndOpenReportWithAccountIDs([accountID]),
            }),
    };
    const canMessage = !isSelf && !isVisitor && accountID !== CONST.ACCOUNT_ID.NOTIFICATIONS;
    const contact = formatPhoneNumber(login);
    const pronounsKey = `pronouns.${pronouns.replace(CONST.PRONOUNS.PREFIX, '')}`;

    return (
        <ScrollView>
            <PersonHeading person={person} />
            <PromotedActionsBar promotedActions={[...(canMessage ? [message] : []), ...(chat ? [getPinMenuItem(chat)] : [])]} />
            {!!login && (
                <MenuItemWithTopDescription
                    interactive={false}
                    description={translate(Str.isSMSLogin(login) ? 'common.phoneNumber' : 'common.email')}
                    title={contact}
                    copyValue={contact}
                    copyable
                />
            )}
            {!!pronouns && (
                <MenuItemWithTopDescription
                    interactive={false}
                    description={translate('detailsPage.pronouns')}
                    title={isPlainTranslationKey(pronounsKey) ? translate(pronounsKey) : pronouns}
                />
            )}
            {!!timezone?.selected && !SYSTEM_ACCOUNT_IDS.includes(accountID) && <AutoUpdateTime timezone={timezone} />}
            {!!chat && <NotificationPreferenceRow report={chat} backTo={backTo} />}
            {!!chat && <PrivateNotesRow report={chat} backTo={backTo} />}
        </ScrollView>
    );
}

/** A person. It is also the page of details of the chat with them. */
export function ProfilePage({route}: {route: ScreenRoute<typeof SCREENS.PROFILE.ROOT>}) {
    const {translate} = useLocalize();
    const {backTo, login} = route.params;
    const accountID = Number(route.params.accountID);
    const isVisitor = useIsAnonymousUser();
    const {isOffline} = useNetwork();
    const [metadata] = useKorund(KORUNDKEYS.PERSONAL_DETAILS_METADATA);
    const known = useComputed(() => getPersonalDetail(accountID) ?? getPersonalDetailByLogin(login), [accountID, login]);
    // A mention can name somebody who has no account yet.
    const person = known ?? (login ? {accountID, login, displayName: login, isOptimisticPersonalDetail: true} : undefined);

    const canAsk = accountID > 0 && !isVisitor && !person?.isOptimisticPersonalDetail;
    useEffect(() => {
        if (canAsk && !isOffline) {
            openPublicProfilePage(accountID);
        }
    }, [accountID, canAsk, isOffline]);

    const title = translate('common.profile');
    const goBack = () => Navigation.goBack(backTo);
    const isAwaited = !person && canAsk && metadata?.[accountID]?.isLoading !== false;
    if (isAwaited && !isOffline) {
        return <LoadingPage title={title} onBackButtonPress={goBack} />;
    }
    return (
        <PanelPage testID="ProfilePage" title={title} isAllowed={!!person || isAwaited} onBackButtonPress={goBack}>
            {person ? <Profile person={person} backTo={backTo} /> : <FullPageOfflineBlockingView>{null}</FullPageOfflineBlockingView>}
        </PanelPage>
    );
}
