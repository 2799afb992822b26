export {AddPlaidBankAccount} from './AddPlaidBankAccount';
export {PlaidLink} from './PlaidLink';
