/*
 * Holds three panel pages about the admins of a domain: the settings for contact and billing, the
 * choice of the primary contact, and the details of one admin. The first two share a hook that
 * joins the stored values with their pending actions and errors, so a contact change can be
 * followed on both. Changes go through actions into the store and come back to the pages from
 * there. `withDomain` wraps all three, which therefore render with a domain at hand and for its
 * admins.
 */
import {View} from 'react-native';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {
    clearSetPrimaryContactError,
    clearToggleConsolidatedDomainBillingErrors,
    setPrimaryContact,
    toggleConsolidatedDomainBilling,
} from '@/libs/actions/Domain';
import {adminAccountIDsSelector, technicalContactSettingsSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {getLatestError} from '@/libs/text/ErrorUtils';
import {PersonHeading} from '@/pages/chat/profile/PersonHeading';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ROUTES} from '@/ROUTES';
import {type DomainPageProps, withDomain} from './DomainNotFoundPageWrapper';
import {useDomainAdmins} from './useDomainAdmins';

const ICONS = ['Info'] as const;
const {DOMAIN_ERRORS, DOMAIN_PENDING_ACTIONS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
/**
 * One object for all renders, so that the hook does not get new options each time.
 */
const CONTACT = {selector: technicalContactSettingsSelector};

/** Whom we write to about a domain and who pays, with what became of the last change. */
function useContactSettings(domainAccountID: number) {
    // Three records under the same account ID are read: the values, what is still on its way, and
    // what failed. Any of them may be missing, hence the optional access below.
    const [settings] = useKorund(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainAccountID), CONTACT);
    const [pendingActions] = useKorund(memberKey(DOMAIN_PENDING_ACTIONS, domainAccountID));
    const [errors] = useKorund(memberKey(DOMAIN_ERRORS, domainAccountID));
    return {
        email: settings?.technicalContactEmail,
        isBillingConsolidated: !!settings?.useTechnicalContactBillingCard,
        contactMarks: {
            pendingAction: pendingActions?.technicalContactEmail ?? undefined,
            errors: getLatestError(errors?.technicalContactEmailErrors ?? undefined),
            // Closing an error clears that of the contact alone; billing has its own action, so
            // the two rows do not wipe out each other's messages.
            onCloseError: () => clearSetPrimaryContactError(domainAccountID),
        },
        billingMarks: {
            pendingAction: pendingActions?.useTechnicalContactBillingCard ?? undefined,
            errors: getLatestError(errors?.useTechnicalContactBillingCardErrors ?? undefined),
            onCloseError: () => clearToggleConsolidatedDomainBillingErrors(domainAccountID),
        },
    };
}

/**
 * The two sets of marks are spread into their rows first, and the properties after them would win
 * if a name were ever the same in both.
 */
function AdminsSettings({domain: {validated}, domainAccountID, domainName}: DomainPageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    // Without a contact the email is an empty string, so `formatPhoneNumber` gets a string in any
    // case and the row still leads to the choice.
    const {email = '', isBillingConsolidated, contactMarks, billingMarks} = useContactSettings(domainAccountID);
    return (
        <ConnectionLayout testID="DomainAdminsSettingsPage" title={translate('domain.admins.settings')} backTo={ROUTES.DOMAIN_ADMINS.getRoute(domainAccountID)}>
            <SettingRow
                {...contactMarks}
                description={translate('domain.admins.primaryContact')}
                title={formatPhoneNumber(email)}
                route={ROUTES.DOMAIN_ADD_PRIMARY_CONTACT.getRoute(domainAccountID)}
            />
            {/* Nobody pays for others before it is proved that these are their people */}
            {!!validated && (
                <>
                    <SettingSwitch
                        {...billingMarks}
                        title={translate('domain.admins.consolidatedDomainBilling')}
                        isActive={isBillingConsolidated}
                        onToggle={(isOn) => toggleConsolidatedDomainBilling(domainAccountID, domainName, isOn)}
                    />
                    <View style={styles.ph5}>
                        <RenderHTML html={translate('domain.consolidatedDomainBillingDescription', domainName)} />
                    </View>
                </>
            )}
        </ConnectionLayout>
    );
}

/**
 * No `isCentralPage` here, so the default `false` holds: an admin who loses that role while the
 * panel is open has it dismissed.
 */
export const DomainAdminsSettingsPage = withDomain(AdminsSettings);

/**
 * Offers the admins as people, with the login as the value of a choice. That is also what the
 * store keeps as the contact, so `email` can mark the current one without a lookup.
 */
function AddPrimaryContact({domain, domainAccountID}: DomainPageProps) {
    const {translate} = useLocalize();
    const {email, contactMarks} = useContactSettings(domainAccountID);
    // An admin can be chosen with a login, no pending change and no errors. An empty error object
    // does not count: `{}` has 0 keys and the admin stays, while one with a single entry drops
    // out.
    const admins = useDomainAdmins(domain, domainAccountID).filter(
        ({login, pendingAction, errors}) => login && !pendingAction && !Object.keys(errors ?? {}).length,
    );
    return (
        <SelectionScreen
            {...contactMarks}
            testID="DomainAddPrimaryContactPage"
            title={translate('domain.admins.primaryContact')}
            text={translate('domain.admins.primaryContactPrompt')}
            backTo={ROUTES.DOMAIN_ADMINS_SETTINGS.getRoute(domainAccountID)}
            choices={admins.map(({login, text, alternateText}) => ({value: login, label: text, description: alternateText ?? undefined}))}
            arePeople
            value={email}
            onChoose={(login) => {
                // The screen hands back a login, but the action needs the account ID as well, so
                // the admin is looked up in the same filtered list that made the choices.
                const admin = admins.find((one) => one.login === login);
                // If the admin has left the list in the meantime nothing is sent, and `false` goes
                // back to the screen in place of the action's result.
                return admin ? setPrimaryContact(domainAccountID, admin.accountID, login) : false;
            }}
        />
    );
}

export const DomainAddPrimaryContactPage = withDomain(AddPrimaryContact);

/** Nothing can be changed here: a domain keeps its admins. */
function AdminDetails({domain, domainAccountID, route}: DomainPageProps<{accountID: string}>) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {Info} = useMemoizedLazyLedgerraIcons(ICONS);
    // Route parameters are strings, while the IDs of the admins are numbers: without the
    // conversion `includes` would not find '7' among [7].
    const accountID = Number(route.params.accountID);
    // The ID comes from the route and may belong to somebody who is no admin of this domain.
    // Membership is therefore checked before the details are looked up; otherwise `person` stays
    // undefined, which makes `isAllowed` false and leaves the panel without content. The same
    // happens to an admin whose details are not found.
    const person = useComputed(() => (adminAccountIDsSelector(domain).includes(accountID) ? getPersonalDetail(accountID) : undefined), [domain, accountID]);
    return (
        <PanelPage
            testID="DomainAdminDetailsPage"
            title={translate('domain.admins.admin')}
            isAllowed={!!person}
            backTo={ROUTES.DOMAIN_ADMINS.getRoute(domainAccountID)}
        >
            {!!person && (
                <ScrollView>
                    <PersonHeading person={person} />
                    <Text style={[styles.textSupporting, styles.textAlignCenter, styles.mb5]}>{formatPhoneNumber(person.login ?? '')}</Text>
                    <MenuItem
                        title={translate('common.profile')}
                        icon={Info}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()))}
                    />
                </ScrollView>
            )}
        </PanelPage>
    );
}

/**
 * The extra `accountID` of the route is carried through the type parameter of `withDomain`, so the
 * page gets it typed beside `domainAccountID`.
 */
export const DomainAdminDetailsPage = withDomain(AdminDetails);
