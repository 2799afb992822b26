export {withViewportOffsetTop} from './withViewportOffsetTop';
