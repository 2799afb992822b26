export {LedgerraWordmark} from './LedgerraWordmark';
