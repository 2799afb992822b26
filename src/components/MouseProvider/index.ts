export {MouseProvider, useMouseContext} from './MouseProvider';
