export {OpenAppFailureModal} from './OpenAppFailureModal';
export {OpenConfirmNavigateLedgerraClassicModal} from './OpenConfirmNavigateLedgerraClassicModal';
export {UnsentWordsModal} from './UnsentWordsModal';
export {UpdateAppModal} from './UpdateAppModal';
