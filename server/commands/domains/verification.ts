import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST, PUBLIC_DOMAINS_SET} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import type {Domain} from '@/types';
import {findTextRecords} from '../../outside/nameService';
import {listDomainAdmins} from '../../records/audiences/audience';
import {getDomain} from '../../records/people/colleagues';
import {describePeople, describeRecords} from '../../records/views';
import {createDomain, listClaims, verifyDomain} from '../../records/workspaces/domains';
import {type Call, command} from '../command';
import {withExample} from '../parameters';
import {Refusal} from '../Refusal';
import {domainName, domainToManage, FOR_ADMINS} from './rights';

const {DOMAIN, SHARED_NVP_PRIVATE_ADMIN_ACCESS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
const {NO_DOMAIN_RECORD, WRONG_DOMAIN_RECORD} = CONST.REFUSAL_REASON;

const CODE_START = 'ledgerra-domain-verification=';

/** Worked out anew each time, so whoever comes back days later finds the same. */
const getCode = ({secrets}: Call, {accountID}: Domain) => `${CODE_START}${secrets.hash(`domain ${accountID}`).slice(0, 32)}`;

export const verificationCommands = [
    command({
        name: WRITE_COMMANDS.CREATE_DOMAIN,
        parameters: {domainName: withExample(domainName, 'beacon.example')},
        ...FOR_ADMINS,
        run: (call, {domainName: sent}) => {
            const name = sent.trim().toLowerCase();
            const {account, accountID, records, store} = call;
            if (!account.isValidated) {
                throw Refusal.notAllowed('Only somebody whose own address is confirmed can add a domain.');
            }
            if (!Str.isValidDomainName(name) || PUBLIC_DOMAINS_SET.has(name)) {
                throw new Refusal(`"${sent}" is no company's domain.`);
            }
            const own = listClaims(store, name).find((claim) => listDomainAdmins(claim).includes(accountID));
            if (own) {
                // The first answer may have been lost.
                return {korundData: [...describeRecords(store, [memberKey(DOMAIN, own.accountID)]), describeAccess(own)]};
            }
            createDomain(records, name);
        },
    }),

    command({
        name: READ_COMMANDS.GET_DOMAIN_VALIDATE_CODE,
        parameters: {domainName},
        run: (call, {domainName: name}) => {
            const domain = domainToManage(call, name);
            return {korundData: [mergeUpdate(memberKey(DOMAIN, domain.accountID), {validateCode: getCode(call, domain)})]};
        },
    }),

    command({
        name: WRITE_COMMANDS.VALIDATE_DOMAIN,
        parameters: {domainName},
        ...FOR_ADMINS,
        run: (call, {domainName: name}) => {
            const domain = domainToManage(call, name);
            if (domain.validated) {
                return {korundData: describeRecords(call.store, [memberKey(DOMAIN, domain.accountID)])};
            }
            const found = findTextRecords(call, getDomain(domain.email));
            if (!found) {
                throw new Refusal('The name service gives no answer.');
            }
            if (!found.includes(getCode(call, domain))) {
                const reason = found.some((value) => value.startsWith(CODE_START)) ? WRONG_DOMAIN_RECORD : NO_DOMAIN_RECORD;
                throw Refusal.notAllowed(`"${name}" has no text record with the code of this claim.`, reason);
            }
            verifyDomain(call.records, domain);
        },
    }),

    command({
        name: READ_COMMANDS.OPEN_DOMAIN_INITIAL_PAGE,
        parameters: {domainName},
        run: (call, {domainName: name}) => {
            const {store} = call;
            const domain = domainToManage(call, name);
            const {accountID} = domain;
            const settingsKey = memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID);
            return {
                korundData: [
                    describePeople(store, listDomainAdmins(domain)),
                    ...describeRecords(store, [memberKey(DOMAIN, accountID), ...(store.get(settingsKey) ? [settingsKey] : [])]),
                    describeAccess(domain),
                ],
            };
        },
    }),
];

const describeAccess = ({accountID}: Domain) => mergeUpdate(memberKey(SHARED_NVP_PRIVATE_ADMIN_ACCESS, accountID), true);
