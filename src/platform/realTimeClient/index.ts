// First, because the client asks for the connection as soon as it is loaded.
import '../reachability';

export {default as RealTimeClient} from 'pusher-js/react-native';
