export {AnimatedEmptyStateBackground} from './AnimatedEmptyStateBackground';
