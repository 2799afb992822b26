export {HeaderPageLayout, type HeaderPageLayoutProps} from './HeaderPageLayout';
export {IllustratedHeaderPageLayout, type IllustratedHeaderPageLayoutProps} from './IllustratedHeaderPageLayout';
