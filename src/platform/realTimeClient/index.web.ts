export {default as RealTimeClient} from 'pusher-js';
