import { Kind } from './Kind';

const MyFavoriteDoctor = () => <Kind title="MyFavoriteDoctor" />;

export default MyFavoriteDoctor;
