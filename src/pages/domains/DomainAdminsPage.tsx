import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {clearAddAdminError} from '@/libs/actions/Domain';
import {technicalContactSettingsSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {TablePage} from '@/pages/frames/TablePage';
import {ROUTES} from '@/ROUTES';
import {type DomainPageProps, withDomain} from './DomainNotFoundPageWrapper';
import {useDomainAdmins} from './useDomainAdmins';

const PICTURES = ['Team'] as const;
const CONTACT = {selector: technicalContactSettingsSelector};

function DomainAdmins({domain, domainAccountID}: DomainPageProps) {
    const {translate} = useLocalize();
    const {Team} = useMemoizedLazyIllustrations(PICTURES);
    const [contact] = useKorund(memberKey(KORUNDKEYS.COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainAccountID), CONTACT);
    const rows = useDomainAdmins(domain, domainAccountID).map((row) => ({
        ...row,
        badge: row.login && row.login === contact?.technicalContactEmail ? translate('domain.admins.primaryContact') : undefined,
    }));
    return (
        <TablePage
            testID="DomainAdminsPage"
            title={translate('domain.admins.title')}
            icon={Team}
            rows={rows}
            searchLabel={translate('domain.admins.find')}
            empty={{title: translate('domain.admins.empty')}}
            add={
                domain.validated
                    ? {text: translate('domain.admins.addAdmin'), route: ROUTES.DOMAIN_ADD_ADMIN.getRoute(domainAccountID)}
                    : {text: translate('domain.verifyDomain.title'), icon: 'Globe', route: ROUTES.DOMAIN_VERIFY.getRoute(domainAccountID)}
            }
            more={[
                {
                    text: translate('domain.admins.settings'),
                    icon: 'Gear',
                    onSelect: () => Navigation.navigate(ROUTES.DOMAIN_ADMINS_SETTINGS.getRoute(domainAccountID)),
                },
            ]}
            onOpen={({accountID}) => Navigation.navigate(ROUTES.DOMAIN_ADMIN_DETAILS.getRoute(domainAccountID, accountID))}
            onCloseError={({accountID}) => clearAddAdminError(domainAccountID, accountID)}
            backTo={ROUTES.DOMAIN_INITIAL.getRoute(domainAccountID)}
        />
    );
}

/** Who looks after a domain. */
export const DomainAdminsPage = withDomain(DomainAdmins, {isCentralPage: true});
