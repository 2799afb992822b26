export {resolveIndexPathByKeyPath} from './menuPath';
export {PopoverMenu} from './PopoverMenu';
export type {PopoverMenuItem, PopoverMenuProps} from './types';
