/** Random enough for secrets. */
export {getRandomBytes} from 'expo-crypto';
