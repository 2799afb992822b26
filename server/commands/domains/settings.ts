import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Domain, DomainMember} from '@/types';
import {listDomainAdmins} from '../../records/audiences/audience';
import {describeRecords} from '../../records/views';
import {addDomainAdmin, canPayFor} from '../../records/workspaces/domains';
import {readIdentityProvider} from '../../records/workspaces/samlMetadata';
import {type Call, command} from '../command';
import {anyText, flag, login, number} from '../parameters';
import {Refusal} from '../Refusal';
import {domainName, domainOfAccount, domainToManage, FOR_ADMINS, verifiedDomainToManage} from './rights';

const {SAML_METADATA, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
const {CONTACT_NOT_OF_DOMAIN, WRONG_SAML_METADATA} = CONST.REFUSAL_REASON;

function changeSettings({records}: Call, domainID: number, settings: NonNullable<DomainMember['settings']>): void {
    records.merge(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainID), {settings});
}

function requirePayer({store}: Call, domain: Domain, contactID: number): void {
    if (!canPayFor(store, domain, contactID)) {
        throw Refusal.notAllowed("Only a contact with a confirmed address of the company pays for its people's workspaces.", CONTACT_NOT_OF_DOMAIN);
    }
}

export const domainSettingCommands = [
    command({
        name: READ_COMMANDS.GET_SAML_SETTINGS,
        parameters: {domainName},
        run: (call, {domainName: name}) => {
            const {accountID} = domainToManage(call, name);
            const keys = [memberKey(SAML_METADATA, accountID), memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID)];
            return {korundData: describeRecords(call.store, call.store.listExisting(keys))};
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_SAML_IDENTITY,
        parameters: {domainName, metaIdentity: anyText},
        ...FOR_ADMINS,
        run: (call, {domainName: name, metaIdentity}) => {
            const {accountID} = verifiedDomainToManage(call, name);
            const isRequired = call.store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID))?.settings?.samlRequired;
            // Without an identity provider nobody of the company could sign in any more.
            if ((metaIdentity || isRequired) && !readIdentityProvider(metaIdentity)) {
                throw Refusal.notAllowed('This names no identity provider.', WRONG_SAML_METADATA);
            }
            call.records.merge(memberKey(SAML_METADATA, accountID), {metaIdentity});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_SAML_ENABLED,
        parameters: {domainName, enabled: flag},
        ...FOR_ADMINS,
        run: (call, {domainName: name, enabled}) => {
            const {accountID} = verifiedDomainToManage(call, name);
            // Switched on again, it is not required until somebody says so anew.
            changeSettings(call, accountID, {samlEnabled: enabled, ...(!enabled && {samlRequired: false})});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_SAML_REQUIRED,
        parameters: {domainName, enabled: flag},
        ...FOR_ADMINS,
        run: (call, {domainName: name, enabled}) => {
            const {accountID} = verifiedDomainToManage(call, name);
            const isOffered = call.store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID))?.settings?.samlEnabled;
            const metadata = call.store.get(memberKey(SAML_METADATA, accountID))?.metaIdentity ?? '';
            if (enabled && !(isOffered && readIdentityProvider(metadata))) {
                throw Refusal.notAllowed('Nobody could sign in: single sign-on is off, or has no identity provider.', WRONG_SAML_METADATA);
            }
            changeSettings(call, accountID, {samlRequired: enabled});
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.GET_SCIM_TOKEN,
        parameters: {domain: domainName},
        isForOwnerOnly: true,
        changesAccess: true,
        // Worked out for each answer and kept nowhere.
        run: (call, {domain}) => ({SCIMToken: `scim_${call.secrets.hash(`scim ${verifiedDomainToManage(call, domain).accountID}`)}`}),
    }),

    command({
        name: WRITE_COMMANDS.ADD_DOMAIN_ADMIN,
        parameters: {domainName, targetEmail: login},
        ...FOR_ADMINS,
        run: (call, {domainName: name, targetEmail}) => {
            // A stranger could claim a company's name otherwise, and have somebody there prove it for them.
            const {accountID} = verifiedDomainToManage(call, name);
            addDomainAdmin(call.records, accountID, call.records.accountIDOf(targetEmail));
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_TECHNICAL_CONTACT_EMAIL,
        parameters: {domainAccountID: number, technicalContactAccountID: number},
        ...FOR_ADMINS,
        run: (call, {domainAccountID, technicalContactAccountID}) => {
            const domain = domainOfAccount(call, domainAccountID);
            if (!listDomainAdmins(domain).includes(technicalContactAccountID)) {
                throw Refusal.notFound('admin of the domain', technicalContactAccountID);
            }
            if (call.store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainAccountID))?.settings?.useTechnicalContactBillingCard) {
                requirePayer(call, domain, technicalContactAccountID);
            }
            changeSettings(call, domainAccountID, {technicalContactEmail: call.accounts.get(technicalContactAccountID).login});
        },
    }),

    command({
        name: WRITE_COMMANDS.TOGGLE_CONSOLIDATED_DOMAIN_BILLING,
        parameters: {domainAccountID: number, domainName, enabled: flag},
        ...FOR_ADMINS,
        movesMoney: true,
        run: (call, {domainAccountID, domainName: name, enabled}) => {
            // The others' workspaces are paid for only by who has proved that these are their people.
            const domain = verifiedDomainToManage(call, name);
            const {accountID} = domain;
            if (accountID !== domainAccountID) {
                throw Refusal.notFound('domain', domainAccountID);
            }
            if (enabled) {
                const {technicalContactEmail = ''} = call.store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID))?.settings ?? {};
                requirePayer(call, domain, call.accounts.findByLogin(technicalContactEmail)?.accountID ?? 0);
            }
            changeSettings(call, accountID, {useTechnicalContactBillingCard: enabled});
        },
    }),
];
