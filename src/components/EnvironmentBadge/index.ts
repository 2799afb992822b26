export {EnvironmentBadge} from './EnvironmentBadge';
