export {clearStorage} from './clearStorage';
export {getDeviceInfoWithID, setDeviceID} from './deviceID';
