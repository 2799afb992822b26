export {AutoEmailLink, type AutoEmailLinkProps} from './AutoEmailLink';
