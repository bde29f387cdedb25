/**
 * Holds Chinese texts for the frame of the application, such as tabs, titles, permissions and
 * recording. Each exported table is one family of keys, which i18n.ts addresses as family, dot,
 * key. The const assertions keep the texts as literal types, from which textTypes.ts reads the
 * placeholder names; without them the compiler could not ask for the values.
 */
export const app = {
  name: '墨雀',
  subtitle: 'AI英语学习助手',
  welcome: '欢迎使用墨雀',
} as const;

/**
 * Keys are cut at their first dot only: "celebration.levelUp.levelLabel" looks for
 * "levelUp.levelLabel" in this table, so the second dot is part of the name and not a nested
 * table. With level 7 the label reads "Lv.7".
 */
export const celebration = {
  'levelUp.title': '升级啦！',
  'levelUp.levelLabel': 'Lv.{{level}}',
  'levelUp.cta': '继续努力',
} as const;

/**
 * "off" and "close" read alike in Chinese but stay two keys, since another language may need two
 * words.
 */
export const common = {
  confirm: '确认',
  cancel: '取消',
  back: '返回',
  save: '保存',
  edit: '编辑',
  delete: '删除',
  copy: '复制',
  selectAll: '全选',
  deselectAll: '取消全选',
  loading: '加载中...',
  error: '错误',
  success: '成功',
  retry: '重试',
  on: '开启',
  off: '关闭',
  tip: '提示',
  close: '关闭',
  viewPicture: '查看大图',
  somethingWentWrong: '出了点问题',
  unknownError: '应用遇到未知错误',
  serverError: '服务器开小差了，请稍后重试',
  networkError: '网络连接失败，请检查网络设置',
  tooManyRequests: '请求过于频繁，请稍后再试',
  'scoreLevel.excellent': '优秀',
  'scoreLevel.good': '不错',
  'scoreLevel.fine': '还行',
  'scoreLevel.needsWork': '需加油',
  'scoreLevel.keepTrying': '继续努力',
} as const;

export const tabs = {
  learn: '学习',
  practice: '练习',
  reading: '阅读',
  dictionary: '词典',
  profile: '我的',
  aiChats: 'AI 对话',
} as const;

export const screen = {
  appSettings: '应用设置',
  profileEdit: '编辑资料',
  conversationSetup: '新建对话',
  conversationChat: '对话',
  conversationSettings: '对话设置',
} as const;

export const splash = {
  appNameChinese: '墨雀',
  slogan: '墨雀陪你，英语不孤单',
  subSlogan: 'AI 英语学习助手',
  footer: 'Powered by 松岩',
} as const;

export const elsewhere = {
  title: '墨雀正在另一个标签页中使用',
  message: '同一时间只能在一个标签页里学习，这样你的学习记录才不会出错。',
  useHere: '在这里使用',
} as const;

export const restored = {
  title: '学习记录已修复',
  message:
    '手机里的数据文件损坏了。能读出的内容都已保留，云端的学习记录正在恢复，少量最近的内容可能需要重新学习。',
  confirm: '知道了',
} as const;

/**
 * The "v" stands in the text, so the value is the bare number: "1.2.0" gives "v1.2.0".
 */
export const version = {
  forceUpdateTitle: '发现重要更新',
  optionalUpdateTitle: '发现新版本',
  newVersion: '最新版本：v{{version}}',
  updateNow: '立即更新',
  later: '稍后再说',
} as const;

export const permissionRationale = {
  cameraTitle: '相机权限说明',
  cameraMessage: '我们需要使用您的相机来拍摄头像照片。您可以在系统设置中随时关闭此权限。',
  storageTitle: '需要访问您的相册',
  storageMessage: '允许墨雀访问您的相册，以便您选择照片作为头像。',
  micTitle: '麦克风权限说明',
  micMessage:
    '我们需要使用您的麦克风进行语音录制、发音评估和AI对话。您可以在系统设置中随时关闭此权限。',
  allow: '允许',
} as const;

export const pronunciation = {
  noSpeechDetected: '没听清，请大声一点再试一次',
  assessFailed: '评估失败，请重试',
} as const;

export const voiceRecord = {
  holdToTalk: '按住 说话',
  releaseToSend: '松开 发送',
  releaseToCancel: '松开 取消',
  slideUpToCancel: '上滑 取消',
  tooShort: '说话时间太短',
  startFailed: '开始录音失败，请检查麦克风权限',
  stopFailed: '停止录音失败',
  noText: '未识别到语音内容',
  preparing: '准备中...',
  connecting: '连接中...',
  preparingHint: '请稍候',
  showTranscript: '转文字',
  hideTranscript: '取消转文字',
} as const;
