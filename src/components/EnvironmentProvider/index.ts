export {EnvironmentProvider} from './EnvironmentProvider';
