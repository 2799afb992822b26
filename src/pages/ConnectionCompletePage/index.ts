export {BankConnectionCompletePage} from './BankConnectionCompletePage';
export {ConnectionCompletePage} from './ConnectionCompletePage';
