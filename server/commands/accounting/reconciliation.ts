import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, setUpdate} from '@/korund/types';
import {hasIntegrationAutoSync} from '@/libs/model/PolicyUtils/facts/connections';
import {listDomainAdmins} from '../../records/audiences/audience';
import {requireSettlementAccount} from '../../records/banks/bankAccounts';
import {requireOwnersWill} from '../../records/banks/sharedAccounts';
import {findPolicyOfFeed} from '../../records/cards/companyCards';
import type {Records} from '../../records/Records';
import {findVerifiedDomain} from '../../records/workspaces/domains';
import {command} from '../command';
import {anyText, flag, number, oneOf, optional} from '../parameters';
import {Refusal} from '../Refusal';

const {COLLECTION} = KORUNDKEYS;

/** The fund of a workspace, known by the domain that is made up for it, or that of a company's own domain, for the admins of each. */
function findFund(records: Records, domainName: string): number {
    const policyID = CONST.REGEX.LEDGERRA_POLICY_DOMAIN_NAME.exec(domainName)?.[1]?.toUpperCase();
    const domain = policyID ? undefined : findVerifiedDomain(records.store, domainName);
    if (domain && listDomainAdmins(domain).includes(records.accountID)) {
        return domain.accountID;
    }
    return records.policyToManage(policyID ?? '').workspaceAccountID ?? CONST.DEFAULT_NUMBER_ID;
}

/** How the settlements of a workspace's own cards reach its books. */
export const reconciliationCommands = [
    command({
        name: WRITE_COMMANDS.TOGGLE_CARD_CONTINUOUS_RECONCILIATION,
        parameters: {
            workspaceAccountID: number,
            shouldUseContinuousReconciliation: flag,
            ledgerraCardContinuousReconciliationConnection: optional(oneOf(...Object.values(CONST.POLICY.CONNECTIONS.NAME))),
        },
        run: ({records, store}, {workspaceAccountID, shouldUseContinuousReconciliation: value, ledgerraCardContinuousReconciliationConnection: name}) => {
            const policy = records.policyToManage(store.findPolicyOfAccount(workspaceAccountID) ?? '');
            if (value && !(name && policy.connections?.[name] && hasIntegrationAutoSync(policy, name))) {
                throw new Refusal('Only a connection that syncs by itself can match settlements.');
            }
            records.merge(memberKey(COLLECTION.LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, workspaceAccountID), {value});
            if (name) {
                const key = memberKey(COLLECTION.LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, workspaceAccountID);
                store.set(key, name);
                for (const adminID of store.listPolicyAdmins(policy.id)) {
                    records.tell(adminID, setUpdate(key, name));
                }
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_ACCOUNT,
        parameters: {domainName: anyText, settlementBankAccountID: number},
        movesMoney: true,
        run: ({records}, {domainName, settlementBankAccountID}) => {
            const fundID = findFund(records, domainName);
            requireSettlementAccount(records, settlementBankAccountID);
            requireOwnersWill(records, settlementBankAccountID, findPolicyOfFeed(records.store, fundID, CONST.LEDGERRA_CARD.BANK));
            records.merge(memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID), {paymentBankAccountID: settlementBankAccountID});
        },
    }),
];
