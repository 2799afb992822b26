// The numbering plans of all countries are large. In the browser they are read when the first number is looked at (metro.config.js).
export {type ParsedPhoneNumber, parsePhoneNumber} from 'awesome-phonenumber';
