export default {
  notification: 'Notifications',
  readAll: 'Mark All as Read',
  unread: 'Unread',
};
