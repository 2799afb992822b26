export {OpenAppFailureModal} from './OpenAppFailureModal';
export {OpenConfirmNavigateLedgerraClassicModal} from './OpenConfirmNavigateLedgerraClassicModal';
export {UpdateAppModal} from './UpdateAppModal';
