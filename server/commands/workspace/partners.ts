import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey, mergeUpdate} from '@/korund/types';
import type {Policy, UberReceiptPartner} from '@/types';
import {buildConnectForm} from '../../outside/uber';
import {addToReceiptPartner} from '../../records/reports/receiptPartner';
import {describePolicy} from '../../records/views';
import {type Answer, command} from '../command';
import {anyText, flag, id, listOf, login, oneOf, type Parameter, record, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {workspaceSetting} from '../settings';

const {NAME, UBER_EMPLOYEE_STATUS} = CONST.POLICY.RECEIPT_PARTNERS;
const {customField1, customField2} = CONST.CUSTOM_FIELD_KEYS;

const changeUber = (uber: MergeInput<UberReceiptPartner>): MergeInput<Policy> => ({receiptPartners: {uber}});

/** Nothing where the app says nothing of the field. An empty text empties it. */
const sentText: Parameter<string | undefined> = {...anyText, read: (sent) => (sent === undefined ? undefined : anyText.read(sent))};

function requireMembers({employeeList = {}}: Policy, emails: readonly string[]): void {
    const stranger = emails.find((email) => !Object.hasOwn(employeeList, email));
    if (stranger) {
        throw Refusal.notFound('member', stranger);
    }
}

export const partnerCommands = [
    /** Only the one who asks gets what opens the partner's page. */
    command({
        name: READ_COMMANDS.OPEN_POLICY_RECEIPT_PARTNERS_PAGE,
        parameters: {policyID: id},
        run: (call, {policyID}): Answer => {
            const {accountID, records, store} = call;
            const {receiptPartners} = records.policyToManage(policyID);
            addToReceiptPartner(records, policyID);
            const form: MergeInput<Policy> = receiptPartners?.uber?.enabled ? {} : changeUber({connectFormData: buildConnectForm(call, policyID, accountID)});
            return {korundData: [...describePolicy(store, accountID, policyID), mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), form)]};
        },
    }),
    workspaceSetting(WRITE_COMMANDS.SET_WORKSPACE_UBER_CENTRAL_BILL, {email: login}, ({email}) => changeUber({centralBillingAccountEmail: email})),
    workspaceSetting(WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_INVITE, {enabled: flag}, ({enabled}) => changeUber({autoInvite: enabled})),
    workspaceSetting(WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_REMOVE, {enabled: flag}, ({enabled}) => changeUber({autoRemove: enabled})),
    workspaceSetting(WRITE_COMMANDS.INVITE_WORKSPACE_EMPLOYEES_TO_UBER, {emailList: textList}, ({emailList}, policy) => {
        requireMembers(policy, emailList);
        return changeUber({employees: Object.fromEntries(emailList.map((email) => [email, {status: UBER_EMPLOYEE_STATUS.INVITED}]))});
    }),
    workspaceSetting(WRITE_COMMANDS.DISCONNECT_WORKSPACE_RECEIPT_PARTNER, {partnerName: oneOf(...Object.values(NAME))}, ({partnerName}) => {
        return {receiptPartners: {[partnerName]: null}};
    }),

    // What invoices say of the company
    workspaceSetting(WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_NAME, {companyName: anyText}, (invoice) => ({invoice})),
    workspaceSetting(WRITE_COMMANDS.UPDATE_INVOICE_COMPANY_WEBSITE, {companyWebsite: anyText}, (invoice) => ({invoice})),

    workspaceSetting(
        WRITE_COMMANDS.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS,
        {employees: listOf(record({email: login, customField1: sentText, customField2: sentText}))},
        ({employees}, policy) => {
            requireMembers(
                policy,
                employees.map(({email}) => email),
            );
            const changes = employees.map(({email, ...fields}) => [
                email,
                {
                    ...(fields.customField1 !== undefined && {[customField1]: fields.customField1}),
                    ...(fields.customField2 !== undefined && {[customField2]: fields.customField2}),
                },
            ]);
            return {employeeList: Object.fromEntries(changes)};
        },
    ),
];
