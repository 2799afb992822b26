export {downgrade} from './downgrade';
export {payAndDowngrade} from './payAndDowngrade';
export {planTypePage} from './planTypePage';
export {upgrade} from './upgrade';
