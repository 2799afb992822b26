/*
 * Pairs actions of a signed-in user with the command that goes to the server and with the places
 * in the store that a failure touches. One function signs in and seeds the store, and it is handed
 * over uncalled together with the large table. The calls in the rows are wrapped in arrow
 * functions, so building a table sends nothing. Rows and seeded data share the constants at the
 * top, which is why a fixture can't be changed without looking at the rows that use it. A second,
 * shorter table goes to another tester, without the seeding function.
 */
import '../serverAddress';
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import * as bank from '@/libs/actions/BankAccounts';
import {updatePersonalDetailsAndShipLedgerraCards} from '@/libs/actions/Card/cardHolder';
import {assignWorkspaceCompanyCard, updateWorkspaceCompanyCard} from '@/libs/actions/Card/companyCards';
import {addNewCompanyCardsFeed, deleteWorkspaceCompanyCardFeed} from '@/libs/actions/Card/feeds';
import {issueLedgerraCard} from '@/libs/actions/Card/issuing';
import {configureLedgerraCardsForPolicy} from '@/libs/actions/Card/ledgerraCards';
import {reportVirtualLedgerraCardFraud, requestReplacementLedgerraCard} from '@/libs/actions/Card/ownCards';
import {connectToSageIntacct} from '@/libs/actions/connections/sageIntacct';
import * as delegates from '@/libs/actions/Delegate/delegateList';
import * as domains from '@/libs/actions/Domain';
import * as merging from '@/libs/actions/MergeAccounts';
import {setSelfTourViewed} from '@/libs/actions/OnboardingFlow/answers';
import {transferWalletBalance} from '@/libs/actions/PaymentMethods';
import * as coding from '@/libs/actions/Policy/coding';
import * as rules from '@/libs/actions/Policy/rules';
import * as session from '@/libs/actions/Session';
import {clearOutstandingBalance} from '@/libs/actions/Subscription';
import {requestValidateCodeAction, respondToProactiveAppReview, validatePrimaryLogin} from '@/libs/actions/User';
import * as profile from '@/libs/actions/User/profile';
import * as wallet from '@/libs/actions/Wallet';
import {translateLocal} from '@/libs/text/Localize';
import type {Delegate} from '@/types';
import {ADA, aWorkspace, BEN, WORKSPACE_ID as ID, signInWith} from '../../builders';
import {testRequests, testUnawaitedRequests} from './testWriters';

const CODE = '123456';
const {COLLECTION} = KORUNDKEYS;
/**
 * The seeded records are keyed by this constant, while the expected paths below spell the feed out
 * as `visaFile`. A new value for the constant has to be carried into those paths as well.
 */
const VISA = CONST.COMPANY_CARD.FEED_BANK_NAME.VISA;
/**
 * Ties the workspace to its cards: `fill` stores it as the workspace's `workspaceAccountID` and
 * also builds the keys of the card list and the domain member record from it.
 * `configureLedgerraCardsForPolicy` is given the workspace ID and not this number, yet its error
 * is expected under `private_ledgerraCardSettings_7001`, so that row depends on the stored
 * workspace.
 */
const FUND = 7001;
/**
 * The domain rows pass this constant to the actions but write the number out in their paths, as in
 * `domain_5.samlEnabledError` and `domainErrors_5`. Change both together.
 */
const DOMAIN = 5;
const domainName = 'tidewater.example';
const OTHER = 'ada@home.example';

/**
 * Ben starts with the full role, so that the row for `updateDelegateRole` makes a real change when
 * it asks for the submitter role, and the row for `removeDelegate` has somebody to remove. The row
 * that adds a delegate names `OTHER`, who isn't in the list.
 */
const delegate: Delegate = {email: BEN.login, role: CONST.DELEGATE_ROLE.ALL};
/**
 * Used twice: `fill` stores it in the account, and the delegate actions receive it as an argument.
 * Sharing one constant keeps what an action is told in step with what the store holds.
 */
const delegatedAccess = {delegates: [delegate], delegators: []};
/**
 * What adding a delegate and changing a role have in common. Removing one takes no code, so that
 * row passes `delegatedAccess` by itself.
 */
const access = {delegatedAccess, validateCode: CODE};

/**
 * Puts in place what the rows refer to. Signing in is awaited before the other records are set, so
 * these are written after whatever the sign-in stores.
 */
async function fill(): Promise<void> {
    await signInWith({workspaces: [aWorkspace({workspaceAccountID: FUND})]}, ADA);
    // The values match arguments in the table. Card 7 has the scrape result 531, and the row for
    // `updateWorkspaceCompanyCard` passes '7' and 531; the row that deletes the feed passes the
    // same card. The last selected feed ends in `#7001`, just like the string given to
    // `addNewCompanyCardsFeed`. The stored vacation delegate is the one that
    // `deleteVacationDelegate` is given. The 7 in the bank rows is a bank account's ID and has
    // nothing to do with this card.
    await Korund.multiSet({
        [KORUNDKEYS.ACCOUNT]: {primaryLogin: ADA.login, validated: true, delegatedAccess},
        [KORUNDKEYS.LOGIN_LIST]: {[ADA.login]: {partnerUserID: ADA.login}, [OTHER]: {partnerUserID: OTHER}},
        [memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FUND}_${VISA}`)]: {7: {cardID: 7, bank: VISA, lastScrapeResult: 531}},
        [memberKey(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, FUND)]: {settings: {companyCards: {[VISA]: {}}}},
        [memberKey(COLLECTION.LAST_SELECTED_FEED, ID)]: `${VISA}#${FUND}`,
        [KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE]: {creator: ADA.login, delegate: BEN.login},
        [KORUNDKEYS.NVP_APP_REVIEW]: {lastPrompt: '2026-01-01 00:00:00.000'},
        [memberKey(COLLECTION.DOMAIN, DOMAIN)]: {accountID: DOMAIN, email: `+@${domainName}`},
    });
}

/**
 * Serves both ways of connecting a workspace's account, and the personal bank account, where a
 * `plaidAccountID` is added to it.
 */
const account = {routingNumber: '011401533', accountNumber: '1111222233331111'};
/**
 * Spread into two requests that want different additions: the wallet's details add an `ssn`, and
 * shipping the cards adds the address in `home`.
 */
const person = {legalFirstName: 'Ada', legalLastName: 'Hall', dob: '1990-01-02', phoneNumber: '2075550100'};
const home = {addressLine1: '1 Quay', addressLine2: '', city: 'Portland', state: 'ME', zipPostCode: '04101', country: CONST.COUNTRY.US};
/**
 * Holds no `cardType`, because that is what the two issuing rows differ in. The same action sends
 * `CREATE_LEDGERRA_CARD` for a physical card and `CREATE_ADMIN_ISSUED_VIRTUAL_CARD` for a virtual
 * one.
 */
const card = {assigneeEmail: BEN.login, limit: 40_000, limitType: CONST.LEDGERRA_CARD.LIMIT_TYPES.FIXED, cardTitle: 'Props', currency: 'USD'};
const inviter = {invitingMemberEmail: '', invitingMemberAccountID: 0};

/**
 * A prefix that the rows complete. Deleting the stored feed appends `.errors`. Adding a feed
 * appends `1.errors`, which makes the key `visaFile1`: `fill` has already stored a feed under
 * `visaFile`, so the new one goes beside it under a numbered key.
 */
const FEED = `sharedNVP_private_domainMember_${FUND}.settings.companyCards.visaFile`;
/**
 * The bank account of a workspace, where the first group of rows expects its errors, except for
 * sharing an account. Don't mix it up with `account.errors`, which belongs to the user's own
 * account record.
 */
const ACCOUNT = 'reimbursementAccount.errors';
const DETAILS = 'walletAdditionalDetailsForm.errors';
/**
 * Each delegate row appends the name of its own field, so that a failed removal, for instance, is
 * found under `removeDelegate` and not among the errors for adding.
 */
const COPILOTS = 'account.delegatedAccess.errorFields';

// A row holds the command, the call that sends it, and then one or more paths in the store. A
// command may occur twice: `VALIDATE_SECONDARY_LOGIN` is sent for a contact method and for the
// primary login, by different actions. `#` takes the place of an ID in some paths, while others
// contain the real number. The row for a domain's new admin expects 102 in its paths but passes
// `BEN.accountID`, so it relies on Ben having that ID.
testRequests(fill, [
    // A workspace's bank account
    [C.CONNECT_BANK_ACCOUNT_MANUALLY, () => bank.connectBankAccountManually(0, account, ID), ACCOUNT],
    [C.CONNECT_BANK_ACCOUNT_WITH_PLAID, () => bank.connectBankAccountWithPlaid(0, account, ID), ACCOUNT],
    [C.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT, () => bank.updatePersonalInformationForBankAccount(7, {firstName: 'Ada'}, ID, true), ACCOUNT],
    [C.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT, () => bank.updateCompanyInformationForBankAccount(7, {companyName: 'Quay'}, ID, true), ACCOUNT],
    [
        C.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT,
        () => bank.updateBeneficialOwnersForBankAccount(7, {ownsMoreThan25Percent: true, beneficialOwners: '[]'}, ID),
        ACCOUNT,
    ],
    [C.VERIFY_IDENTITY_FOR_BANK_ACCOUNT, () => bank.verifyIdentityForBankAccount(7, '{}', ID), ACCOUNT],
    [
        C.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT,
        () => bank.acceptACHContractForBankAccount(7, {isAuthorizedToUseBankAccount: true, certifyTrueInformation: true, acceptTermsAndConditions: true}, ID),
        ACCOUNT,
    ],
    [C.VALIDATE_BANK_ACCOUNT_WITH_TRANSACTIONS, () => bank.validateBankAccount(7, '1.10,1.20,1.30', ID), ACCOUNT],
    [C.RESET_BANK_ACCOUNT_SETUP, () => bank.resetUSDBankAccount(ID, 7), ACCOUNT],
    [C.BANK_ACCOUNT_CREATE_CORPAY, () => bank.createCorpayBankAccount({}, ID), ACCOUNT],
    [C.SAVE_CORPAY_ONBOARDING_COMPANY_DETAILS, () => bank.saveCorpayOnboardingCompanyDetails({}, 7), ACCOUNT],
    [C.ASK_FOR_CORPAY_SIGNER_INFORMATION, () => bank.askForCorpaySignerInformation({bankAccountID: 7, inputs: '{}'}), ACCOUNT],
    [C.SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION, () => bank.sendReminderForCorpaySignerInformation({bankAccountID: 7}), ACCOUNT],
    [C.SHARE_BANK_ACCOUNT, () => bank.shareBankAccount(7, [BEN.login]), 'shareBankAccount.errors'],

    // The wallet
    [C.ADD_PERSONAL_BANK_ACCOUNT, () => bank.addPersonalBankAccount({...account, plaidAccountID: 'p'} as never), 'personalBankAccount.errors'],
    [C.GET_CORPAY_BANK_ACCOUNT_FIELDS, () => bank.fetchCorpayFields('SE', 'SEK'), 'internationalBankAccountFormDraft'],
    [C.ACCEPT_WALLET_TERMS, () => wallet.acceptWalletTerms({hasAcceptedTerms: true, reportID: '5'}), 'walletTerms.errors', 'userWallet'],
    [C.ANSWER_QUESTIONS_FOR_WALLET, () => wallet.answerQuestionsForWallet([], '1'), DETAILS],
    [C.VERIFY_IDENTITY, () => wallet.verifyIdentity({onfidoData: '{}'}), 'walletOnfido.errors'],
    [C.UPDATE_PERSONAL_DETAILS_FOR_WALLET, () => wallet.updatePersonalDetails({...person, ssn: '1111'} as never), DETAILS],
    [C.TRANSFER_WALLET_BALANCE, () => transferWalletBalance({accountType: CONST.PAYMENT_METHODS.DEBIT_CARD, methodID: 12}), 'walletTransfer.errors'],
    [C.CLEAR_OUTSTANDING_BALANCE, () => clearOutstandingBalance(), KORUNDKEYS.SUBSCRIPTION_RETRY_BILLING_STATUS_FAILED],

    // Cards
    [
        C.CREATE_LEDGERRA_CARD,
        () => issueLedgerraCard(FUND, ID, 'US', CODE, {...card, ...inviter, cardType: CONST.LEDGERRA_CARD.CARD_TYPE.PHYSICAL}),
        'issueNewLedgerraCard_#.errors',
    ],
    [
        C.CREATE_ADMIN_ISSUED_VIRTUAL_CARD,
        () => issueLedgerraCard(FUND, ID, 'US', CODE, {...card, ...inviter, cardType: CONST.LEDGERRA_CARD.CARD_TYPE.VIRTUAL}),
        'issueNewLedgerraCard_#.errors',
    ],
    [C.CONFIGURE_LEDGERRA_CARDS_FOR_POLICY, () => configureLedgerraCardsForPolicy(ID, 7), `private_ledgerraCardSettings_${FUND}.errors`],
    [C.REPORT_VIRTUAL_LEDGERRA_CARD_FRAUD, () => reportVirtualLedgerraCardFraud({cardID: 8}, CODE), 'reportVirtualCardFraudForm.errors'],
    [C.REQUEST_REPLACEMENT_LEDGERRA_CARD, () => requestReplacementLedgerraCard(8, 'stolen', CODE), 'reportPhysicalCardForm.errors'],
    [
        C.SET_PERSONAL_DETAILS_AND_SHIP_LEDGERRA_CARDS,
        () => updatePersonalDetailsAndShipLedgerraCards({...person, ...home}, CODE, 1),
        'personalDetailsForm.errors',
    ],
    [
        C.ASSIGN_COMPANY_CARD,
        () =>
            assignWorkspaceCompanyCard(aWorkspace(), FUND, translateLocal, 'visaFile', {
                bankName: 'visaFile',
                encryptedCardNumber: 'V1',
                email: BEN.login,
            } as never),
        `failedCompanyCardsAssignments_${FUND}_visaFile.V1.errors`,
        'assignCard',
    ],

    [C.UPDATE_COMPANY_CARD, () => updateWorkspaceCompanyCard(FUND, '7', VISA, 531), `cards_${FUND}_visaFile.7.errorFields.lastScrape`],
    [C.REQUEST_FEED_SETUP, () => addNewCompanyCardsFeed(ID, VISA, {}, undefined, undefined, 9, `${VISA}#${FUND}`), `${FEED}1.errors`, `lastSelectedFeed_#`],
    [C.DELETE_COMPANY_CARD_FEED, () => deleteWorkspaceCompanyCardFeed(ID, FUND, VISA, ['7'], undefined), `${FEED}.errors`],

    // Workspaces
    [
        C.SET_WORKSPACE_REIMBURSEMENT,
        () => rules.setWorkspaceReimbursement({policyID: ID, reimbursementChoice: 'reimburseYes', bankAccountID: 8, reimburserEmail: BEN.login}),
        'policy_#.errorFields.reimbursementChoice',
    ],
    [
        C.CONNECT_POLICY_TO_SAGE_INTACCT,
        () => connectToSageIntacct(ID, {companyID: 'harbour', userID: 'ada', password: 'a b'}),
        'policy_#.errorFields.connections',
    ],

    // The account
    [
        C.DELETE_VACATION_DELEGATE,
        () => profile.deleteVacationDelegate({creator: ADA.login, delegate: BEN.login}),
        'nvp_private_vacationDelegate.errors',
        'nvp_private_vacationDelegate.previousDelegate',
    ],
    [C.REQUEST_NEW_VALIDATE_CODE, () => session.resendValidateCode(OTHER), 'account.errors'],
    [C.REQUEST_UNLINK_VALIDATION_LINK, () => session.requestUnlinkValidationLink(), 'account.errors'],
    [C.UNLINK_LOGIN, () => session.unlinkLogin(1, CODE), 'account.errors'],
    [C.RESET_SMS_DELIVERY_FAILURE_STATUS, () => session.resetSMSDeliveryFailureStatus(OTHER), 'account.errors'],
    [C.ADD_NEW_CONTACT_METHOD, () => profile.addNewContactMethod('ada@work.example', CODE), 'loginList.ada@work.example.errorFields.addedLogin'],
    [C.REQUEST_CONTACT_METHOD_VALIDATE_CODE, () => profile.requestContactMethodValidateCode(OTHER), `loginList.${OTHER}.errorFields.validateCodeSent`],
    [C.VALIDATE_SECONDARY_LOGIN, () => profile.validateSecondaryLogin(OTHER, CODE), `loginList.${OTHER}.errorFields.validateLogin`],
    [C.VALIDATE_SECONDARY_LOGIN, () => validatePrimaryLogin(ADA.login, CODE), `loginList.${ADA.login}.errorFields.validateLogin`],
    [C.RESEND_VALIDATE_CODE, () => requestValidateCodeAction(), 'validateActionCode.errorFields.actionVerified'],
    [
        C.ADD_SCHOOL_PRINCIPAL,
        () => profile.addSchoolPrincipal({firstName: 'Ida', lastName: 'Rhodes', partnerUserID: OTHER}, 'EDU', '77'),
        'introSchoolPrincipalForm.errors',
    ],
    [C.CLOSE_ACCOUNT, () => profile.closeAccount('Bye'), 'closeAccountForm.errors'],
    [C.ENABLE_TWO_FACTOR_AUTH, () => session.toggleTwoFactorAuth(true), 'account.errors'],
    [C.ADD_WORK_EMAIL, () => session.AddWorkEmail('ada@work.example'), 'nvp_onboarding', 'onboardingWorkEmailForm'],
    [C.DISABLE_TWO_FACTOR_AUTH, () => session.toggleTwoFactorAuth(false, CODE), 'account.errors'],
    [C.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE, () => merging.requestValidationCodeForAccountMerge(OTHER), 'account.getValidateCodeForAccountMerge.errors'],
    [C.MERGE_WITH_VALIDATE_CODE, () => merging.mergeWithValidateCode(OTHER, CODE), 'account.mergeWithValidateCode.errors'],
    [
        C.ADD_DELEGATE,
        () => delegates.addDelegate({...access, email: OTHER, role: CONST.DELEGATE_ROLE.ALL}),
        `${COPILOTS}.addDelegate`,
        'account.delegatedAccess.delegates',
    ],
    [
        C.UPDATE_DELEGATE_ROLE,
        () => delegates.updateDelegateRole({...access, email: BEN.login, role: CONST.DELEGATE_ROLE.SUBMITTER}),
        `${COPILOTS}.updateDelegateRole`,
    ],
    [C.REMOVE_DELEGATE, () => delegates.removeDelegate({delegatedAccess, email: BEN.login}), `${COPILOTS}.removeDelegate`],

    // Domains
    [C.CREATE_DOMAIN, () => domains.createDomain(domainName), 'createDomainForm.errors'],
    [C.VALIDATE_DOMAIN, () => domains.validateDomain(DOMAIN, domainName), 'domain_5.domainValidationError'],
    [C.SET_SAML_IDENTITY, () => domains.setSamlIdentity(DOMAIN, domainName, '<xml>'), 'samlMetadata_5.samlMetadataError'],
    [C.UPDATE_SAML_ENABLED, () => domains.setSamlEnabled({enabled: true, accountID: DOMAIN, domainName}), 'domain_5.samlEnabledError'],
    [
        C.UPDATE_SAML_REQUIRED,
        () => domains.setSamlRequired({required: true, accountID: DOMAIN, domainName, metaIdentity: '<xml>'}),
        'domain_5.samlRequiredError',
    ],
    [C.SET_TECHNICAL_CONTACT_EMAIL, () => domains.setPrimaryContact(DOMAIN, 7, BEN.login), 'domainErrors_5.technicalContactEmailErrors'],
    [
        C.TOGGLE_CONSOLIDATED_DOMAIN_BILLING,
        () => domains.toggleConsolidatedDomainBilling(DOMAIN, domainName, true),
        'domainErrors_5.useTechnicalContactBillingCardErrors',
    ],
    [
        C.ADD_DOMAIN_ADMIN,
        () => domains.addAdminToDomain(DOMAIN, BEN.accountID, BEN.login, domainName),
        // They stay until the error is closed.
        'domainErrors_5.adminErrors.102.errors',
        'domain_5.ledgerra_adminPermissions_102',
    ],

    // What is read from a file is there when the server has taken it.
    [C.IMPORT_CATEGORIES_SPREADSHEET, () => coding.importPolicyCategories(ID, []), 'importedSpreadsheet'],
    [C.IMPORT_TAGS_SPREADSHEET, () => coding.importPolicyTags(ID, []), 'importedSpreadsheet'],
    [C.IMPORT_MULTI_LEVEL_TAGS, () => coding.importMultiLevelTags(ID, {data: [['a']], fileName: 'Tags.csv'} as never), 'importedSpreadsheet'],
    [C.IMPORT_PER_DIEM_RATES, () => rules.importPerDiemRates(ID, 'P', [], 0), 'importedSpreadsheet'],
]);

// Paths may be left out here, as two of the rows show. `referClassmendVolunteer` gets the same
// arguments as `addSchoolPrincipal` above, but its row names the report made from the last of
// them, '77', instead of a form's errors. The app review is read from the store inside the arrow
// function, so it is the value at the time of the call and not at the time the table is built.
testUnawaitedRequests([
    // The public room is open to them all the same.
    [
        C.REFER_CLASSMEND_VOLUNTEER,
        () => profile.referClassmendVolunteer({firstName: 'Ida', lastName: 'Rhodes', partnerUserID: OTHER}, 'EDU', '77'),
        'report_77',
    ],
    [C.RESPOND_TO_PROACTIVE_APP_REVIEW, () => respondToProactiveAppReview('negative', Korund.get(KORUNDKEYS.NVP_APP_REVIEW))],
    // Nobody wants it twice.
    [C.SELF_TOUR_VIEWED, () => setSelfTourViewed(), 'nvp_onboarding'],
    [C.SWITCH_TO_VETUS, () => profile.switchToVetus('Habit')],
]);
