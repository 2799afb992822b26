export {ConnectionCompletePage} from './ConnectionCompletePage';
