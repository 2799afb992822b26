export {NotFoundPage, type NotFoundPageProps, UnknownAddressPage} from './NotFoundPage';
