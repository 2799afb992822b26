export {ButtonWithDropdownMenu} from './ButtonWithDropdownMenu';
export type {ButtonWithDropdownMenuProps, DropdownOption} from './types';
