import { Kind } from './Kind';

const MyFavoriteForm = () => <Kind title="MyFavoriteForm" />;

export default MyFavoriteForm;
