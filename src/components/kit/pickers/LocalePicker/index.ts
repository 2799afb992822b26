export {LocalePicker} from './LocalePicker';
