/**
 * Words the notification list, its filters and the settings for each topic, where a topic is a
 * pair of title and description. clearConfirmation warns that deletion reaches beyond the visible
 * entries, so {0} has to be the full count: with 40 notifications and 10 on screen, it must read
 * 40. changeInSettings sends the user to the browser or device, because a permission refused there
 * can't be granted by the app itself.
 */
export const notifications = {
  title: 'Notifications',
  settings: 'Notification settings',
  empty: 'You have not any notifications yet',
  showRead: 'Show read',
  showUnread: 'Show unread',
  clearConfirmation: 'Delete all {0} notifications, not only those shown here?',
  disable: 'Disable notifications',
  enable: 'Enable notifications',
  changeInSettings: 'Change this in the settings of your browser or device',
  showAll: 'Show all',
  filterLabels: {
    advertisement: 'Profitable offers',
    contests: 'Competitions',
    reminders: 'Reminders',
  },
  news: {
    title: 'News',
    description: 'Get the latest information about the news and events',
  },
  profileUpdate: {
    title: 'Profile updates',
    description: 'We will inform you if your profile is updated',
  },
  communityComments: {
    title: 'New comment under your post',
    description: 'Stay up to date with the discussion under your posts',
  },
  communityFollowers: {
    title: 'New follower in the Community',
    description: 'We will notify you if someone subscribes to your profile',
  },
  communityLikes: {
    title: 'New likes in the Community',
    description: 'We will let you know if other users like your content',
  },
  communityPostStatus: {
    title: 'Post failed moderation',
    description: 'We will notify you if your post does not comply with the rules of the Community',
  },
  bonusAccrual: {
    title: 'Points Accrual',
    description: 'Receive updates on accrual of bonus points',
  },
};
