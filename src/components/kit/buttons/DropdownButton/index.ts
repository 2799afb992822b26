export {DropdownButton} from './DropdownButton';
