export {AddressForm} from './AddressForm';
export {validateAddressForm} from './addressRules';
