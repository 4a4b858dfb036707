import { Kind } from './Kind';

const MyFavoriteArticle = () => <Kind title="MyFavoriteArticle" />;

export default MyFavoriteArticle;
