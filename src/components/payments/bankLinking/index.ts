export {AddPlaidBankAccount, type AddPlaidBankAccountProps} from './AddPlaidBankAccount';
export {PlaidLink, type PlaidLinkProps} from './PlaidLink';
