export {HeaderPageLayout} from './HeaderPageLayout';
export {IllustratedHeaderPageLayout} from './IllustratedHeaderPageLayout';
