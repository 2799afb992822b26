export {BankInfo} from './BankInfo';
