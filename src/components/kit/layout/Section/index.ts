export {Section, type SectionProps} from './Section';
export {SectionIllustration, type SectionIllustrationProps} from './SectionIllustration';
