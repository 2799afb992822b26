export {DiscardChangesConfirmation} from './DiscardChangesConfirmation';
