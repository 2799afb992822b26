export {ComposeProviders} from './ComposeProviders';
