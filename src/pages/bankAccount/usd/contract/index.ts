export {ContractStep} from './ContractStep';
