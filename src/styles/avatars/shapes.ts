export {Circle, Path, Rect} from 'react-native-svg';
