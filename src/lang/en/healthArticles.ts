export default {
  healthArticles: 'Health Articles',
  healthArticleDetails: 'Health Article Details',
  findHealthArticles: 'Find health articles',
  publishedOn: 'Published on',
  publishedBy: 'Published by',
};
