export default {
  healthArticles: 'บทความสุขภาพ',
  healthArticleDetails: 'รายละเอียดบทความ',
  findHealthArticles: 'ค้นหาบทความที่คุณสนใจ',
  publishedOn: 'วันที่เผยแพร่',
  publishedBy: 'ผู้เผยแพร่',
};
