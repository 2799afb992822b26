export {AddressForm} from './AddressForm';
