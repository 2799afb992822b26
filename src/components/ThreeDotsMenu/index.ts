export {ThreeDotsMenu, type ThreeDotsMenuProps} from './ThreeDotsMenu';
