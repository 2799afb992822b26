export {IllustratedHeaderPageLayout} from './IllustratedHeaderPageLayout';
