export {withProfiler, withRenderTrace} from './withRenderTrace';
