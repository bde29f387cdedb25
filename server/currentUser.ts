import type { Account } from './accounts';

/** The signed-in user's own profile, whole in every reply: the application replaces the one it has. */
export const toCurrentUser = (account: Account) => ({
  id: account.id,
  username: account.username,
  nickname: account.nickname,
  phone: account.phone,
  avatar: account.avatar,
  bio: account.bio,
  gender: account.gender,
  birthday: account.birthday,
  hasWechat: account.wechatId !== null,
  wechatNickname: account.wechatNickname,
  wechatAvatar: account.wechatAvatar,
  createdAt: new Date(account.createdAt).toISOString(),
});
