import {useState} from 'react';
import {CONST} from '@/CONST';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {SectionListInviteMemberListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {addAdminToDomain} from '@/libs/actions/Domain';
import {adminAccountIDsSelector} from '@/libs/model/selectors';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import {type DomainPageProps, withDomain} from './DomainNotFoundPageWrapper';

const toLookup = (logins: readonly string[]) => Object.fromEntries(logins.map((login) => [login, true]));

/** Chooses one more admin. Whoever is one already isn't offered. */
function DomainAddAdmin({domain, domainAccountID, domainName}: DomainPageProps) {
    const {translate} = useLocalize();
    const [isNobodyChosen, setIsNobodyChosen] = useState(false);
    const backTo = ROUTES.DOMAIN_ADMINS.getRoute(domainAccountID);
    const leaveAfter = useLeaveAfter({backTo});
    const excludeLogins = useComputed(() => {
        const logins = adminAccountIDsSelector(domain).flatMap((accountID) => getPersonalDetail(accountID)?.login ?? []);
        return {...CONST.LEDGERRA_EMAILS_OBJECT, ...toLookup([getCurrentUserEmail(), ...logins])};
    }, [domain]);
    const {listProps, setSearchTerm, selectedOptions, setSelectedOptions} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI,
        includeRecentReports: false,
        excludeLogins,
    });
    const [chosen] = selectedOptions;

    const submit = () => {
        const {login, accountID} = chosen ?? {};
        setIsNobodyChosen(!login || !accountID);
        if (login && accountID) {
            leaveAfter(() => addAdminToDomain(domainAccountID, accountID, login, domainName));
        }
    };
    return (
        <PanelPage testID="DomainAddAdminPage" title={translate('domain.admins.addAdmin')} backTo={backTo}>
            <SelectionListWithSections
                {...listProps}
                ListItem={SectionListInviteMemberListItem}
                onSelectRow={(option) => {
                    // One at a time: choosing somebody else takes their place.
                    setSelectedOptions(option.login === chosen?.login ? [] : [{...option, isSelected: true}]);
                    setSearchTerm('');
                }}
                footerContent={
                    <FormAlertWithSubmitButton
                        buttonText={translate('domain.admins.addAdmin')}
                        message={translate('domain.admins.chooseSomebody')}
                        isAlertVisible={isNobodyChosen && !chosen}
                        onSubmit={submit}
                        enabledWhenOffline
                    />
                }
            />
        </PanelPage>
    );
}

export const DomainAddAdminPage = withDomain(DomainAddAdmin);
