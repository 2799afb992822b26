import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {ROUTES} from '@/ROUTES';

/** Asks who is to act for the person: somebody they know, or anybody by their login. */
export function AddDelegatePage() {
    const {translate} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const delegates = (account?.delegatedAccess?.delegates ?? []).map(({email}) => email);
    const {listProps} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        excludeLogins: Object.fromEntries([...delegates, ...CONST.LEDGERRA_EMAILS].map((login) => [login, true])),
        maxRecentReportsToShow: CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW,
        onSingleSelect: ({login}) => Navigation.navigate(ROUTES.SETTINGS_DELEGATE_ROLE.getRoute(addSMSDomainIfPhoneNumber(login ?? ''))),
    });

    return (
        <ScreenWrapper testID="AddDelegatePage" shouldEnableMaxHeight>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
                <HeaderWithBackButton title={translate('delegate.addCopilot')} />
                <SelectionListWithSections {...listProps} ListItem={UserListItem} />
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
