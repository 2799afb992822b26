export {SVGDefinitionsProvider} from './SVGDefinitionsProvider';
