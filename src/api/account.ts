/*
 * Binds the account calls to an HTTP layer passed in, one request per method, and gives each reply
 * its type. Nothing is stored here: callers have to keep the tokens and the user that come back.
 */
import type { UserId } from '@/ids';

import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http } from './http';
import type { TokenPair } from './tokenManager';

/** The signed-in user's profile. Keep it whole: the server may send more than is named here. */
export interface CurrentUser {
  id: UserId;
  username: string;
  nickname: string;
  phone: string | null;
  avatar: string | null;
  bio: string | null;
  gender: string | null;
  /** Year-month-day. */
  birthday: string | null;
  hasWechat: boolean;
  wechatNickname: string | null;
  wechatAvatar: string | null;
  createdAt?: string;
}

export interface SignIn {
  user: CurrentUser;
  tokens: TokenPair;
}

/**
 * A field left out isn't sent, while null is sent as null. Phone and WeChat are no part of this;
 * they change through the bind methods.
 */
export type ProfileChanges = Partial<
  Pick<CurrentUser, 'nickname' | 'bio' | 'gender' | 'birthday' | 'avatar'>
>;

type UserReply = ApiResponse<{ user: CurrentUser }>;

/** Signing in and the user's own account. */
export const accountMethods = (http: Http) => ({
  // Client lists this path and the three logins as sign-in paths, so a 401 from them goes straight
  // to the caller without a token refresh.
  sendPhoneVerificationCode: (phone: string) =>
    http.post<ApiResponse>(ENDPOINTS.AUTH_PHONE_SEND_CODE, { phone }),
  loginWithPhone: (request: { phone: string; verifyCode: string }) =>
    http.post<ApiResponse<SignIn>>(ENDPOINTS.AUTH_LOGIN_PHONE, request),
  loginWithWechat: (code: string) =>
    http.post<ApiResponse<SignIn>>(ENDPOINTS.AUTH_LOGIN_WECHAT, { code }),
  loginWithCarrier: (accessToken: string) =>
    http.post<ApiResponse<SignIn>>(ENDPOINTS.AUTH_LOGIN_CARRIER, { accessToken }),

  refreshToken: (refreshToken: string) =>
    http.post<ApiResponse<{ tokens: TokenPair }>>(ENDPOINTS.AUTH_TOKEN_REFRESH, { refreshToken }),
  // Without a connection this fails with no toast, though a server error of 500 or more still
  // shows one.
  verifyToken: (token: string, type: 'access' | 'refresh' = 'access') =>
    http.post<ApiResponse>(
      ENDPOINTS.AUTH_TOKEN_VERIFY,
      { token, type },
      { metadata: { skipNetworkErrorToast: true } },
    ),

  updateUserProfile: (changes: ProfileChanges) =>
    http.put<UserReply>(ENDPOINTS.USER_PROFILE, changes),
  sendBindPhoneCode: (phone: string) =>
    http.post<ApiResponse>(ENDPOINTS.USER_BIND_PHONE_SEND_CODE, { phone }),
  bindPhone: (phone: string, verifyCode: string) =>
    http.post<UserReply>(ENDPOINTS.USER_BIND_PHONE, { phone, verifyCode }),
  bindWechat: (code: string) => http.post<UserReply>(ENDPOINTS.USER_BIND_WECHAT, { code }),
});
