import { config } from '@/config';

import type { LegalDocumentText } from './legalText';

const { operatorName: operator, feedbackEmail: email } = config;

export const privacyPolicy: LegalDocumentText = {
  'zh-CN': {
    title: '隐私政策',
    body: `
# 引言
墨雀由 ${operator}（下称“我们”）提供。本政策说明墨雀会收集哪些个人信息、为什么需要它们，以及您如何管理它们。
墨雀不含广告，不收集位置、通讯录、短信和通话记录，也不使用跨应用追踪您的标识。

# 1. 我们如何收集和使用个人信息

## 1.1 注册和登录
登录需要以下信息之一，用来确认是您本人，并找回您的学习进度：
- 手机号和短信验证码；
- 本机号码一键登录：由您的移动运营商核实本机号码，您确认后我们才会得到完整的号码。应用每次启动时会先向运营商查询隐去中间几位的号码；
- 微信登录：您在微信中同意后，我们得到微信提供的账号标识、昵称和头像。
昵称、头像、个性签名、性别和生日由您自愿填写，不填写也可以学习。昵称、头像和个性签名会被其他用户看到。

## 1.2 学习数据
为了安排复习、统计进度并在您换手机后恢复，我们保存您的：
- 单词、音标和语法的学习进度、收藏、生词本、测试与练习结果、每日统计和成就；
- 与 AI 角色和 AI 助手的聊天、口语日记，以及您发布的动态、评论、点赞和关注。
您的学习天数、等级、排名和成就可能展示在排行榜和您的个人主页上。

## 1.3 设备信息
每次请求会附带应用版本和界面语言，使服务器返回合适的内容。应用会检查网络是否连接，以便在联网后同步。
您提交意见反馈时，还会附带：
- 系统版本、应用版本和设备型号，用来查找问题。

## 1.4 麦克风权限
仅在您开始录音、跟读、语音输入或同声传译时使用麦克风：
- 录音会发送到服务器，用于识别文字、评估发音或翻译；
- 录音文件同时保存在您的手机上，供您回放。
不授权时，仍可使用不需要录音的功能。

## 1.5 相机/相册权限
仅在您更换头像或为意见反馈添加截图时使用：
- 只上传您选中的或当场拍摄的图片；
- 不会在后台读取您的相册。

## 1.6 通知权限
仅在您打开每日学习提醒，或使用单词回顾通知时使用：
- 提醒由您的手机在本地按时发出，不经过推送服务。
您可以随时在“我的”页关闭每日学习提醒，或在系统设置中关闭通知。

# 2. 我们如何使用 AI 技术

## 2.1 服务提供方
AI 功能由我们的服务器提供。其中部分能力由我们委托的人工智能和语音技术服务商完成，它们只能按照我们的要求处理数据。

## 2.2 数据使用
您发送给 AI 的文字和语音，以及完成任务所需的上下文（例如所选场景、难度和正在学习的单词），只用于生成回复、批改、翻译或评分。请不要在对话中透露身份证号、密码等敏感信息。

## 2.3 内容标识
由 AI 生成的内容出现在带有“AI”字样的功能中，对话页会注明“对话内容由 AI 生成”。

## 2.4 内容安全审核
为防止违法有害的信息，您输入的内容和 AI 生成的内容可能经过自动检查；未通过检查的内容可能不会显示。

## 2.5 AI 服务日志
为了排查故障、防止滥用并履行法律规定的留存义务，服务器会记录 AI 功能的调用时间、类型和处理结果，保存时间以实现这些目的所需为限。

## 2.6 局限性提示
AI 的回答、翻译和评分可能出错，请不要把它们作为唯一依据。发现不当内容时，欢迎通过文末的邮箱告诉我们。

## 2.7 语音与翻译服务
语音和翻译功能处理以下内容：
- 您录下的声音，用于识别、发音评估、语音翻译和同声传译；
- 您输入或选择的文字，用于翻译和合成朗读声音。

# 3. 我们如何共享个人信息
我们不出售您的个人信息，只在以下情况下提供给他人：
- 您主动公开：社区内容、个人主页和排行榜会被其他用户看到；
- 您选择微信登录或绑定时，微信开放平台（腾讯）会处理授权所需的信息；
- 您的手机支持一键登录时，号码认证服务（阿里云及中国移动、中国联通、中国电信）会处理网络和号码信息；
- 受我们委托的云服务、短信、语音和人工智能服务商，为完成上述功能处理必要的数据；
- 法律法规要求，或司法、行政机关依法提出要求。

# 4. 数据存储和安全
应用与服务器之间的通信经过加密。登录凭证加密保存在您的手机中，应用日志不记录登录凭证、验证码和完整的手机号。
如果发生个人信息安全事件，我们会依法及时告知您，并采取补救措施。

# 5. 数据保存期限
我们在您使用墨雀期间保存账户和学习数据。您注销账户后，我们会在 15 个工作日内删除或匿名化处理，法律要求继续保存的除外。

# 6. 您的权利
您可以：
- 在“我的”页查看和修改个人资料；
- 删除对话和生词记录，或停止收藏、关注；
- 在系统设置中随时撤回麦克风、相机、相册和通知权限；
- 通过文末的邮箱要求查询、更正、复制或删除个人信息，或者注销账户。

# 7. 未成年人保护
未满 14 周岁的用户，须由监护人阅读并同意本政策后才能使用。如果您发现我们在未经监护人同意的情况下收集了孩子的信息，请联系我们，我们会尽快删除。

# 8. 本地数据存储
为了离线学习和快速打开，墨雀会在您的手机上保存：
- 词典、学习进度、尚未同步的学习记录和聊天记录；
- 录音、朗读声音和图片的缓存；
- 主题、语言和提醒时间等设置，以及您的个人资料。
您可以在“应用设置”中清除缓存。退出登录会删除登录凭证和个人资料，学习记录会留在手机上，供同一账户再次登录时使用；卸载应用会删除全部本地数据。

# 9. 本政策的更新
本政策更新时，顶部的版本号和日期会随之变化。如果收集或使用信息的方式有重要改变，我们会在应用内提示，并在需要时重新征得您的同意。

# 10. 如何联系我们
对本政策有疑问，或想行使您的权利，请写信给我们：
@ ${email}
我们会在 15 个工作日内答复。
`,
  },
  en: {
    title: 'Privacy Policy',
    body: `
# Introduction
Quillory is provided by ${operator} (“we”). This policy explains which personal information Quillory collects, why it is needed, and how you can manage it.
Quillory has no advertising. It does not collect your location, contacts, text messages or calls, and it uses no identifiers that follow you across apps.

# 1. How we collect and use personal information

## 1.1 Signing up and signing in
To sign in you give one of the following, so that we know it is you and can bring back your progress:
- your phone number and a text-message code;
- your phone's own number in one tap: your mobile carrier verifies it, and we receive the whole number only after you confirm. Each time the app starts, the carrier is asked for the number with its middle digits hidden;
- WeChat: after you agree in WeChat, we receive the account identifier, nickname and avatar that WeChat provides.
Nickname, avatar, bio, gender and birthday are optional; you can learn without them. Other users can see your nickname, avatar and bio.

## 1.2 Learning data
To plan your reviews, show your progress and restore it on another phone, we keep:
- your progress with words, sounds and grammar, favourites, difficult words, results of tests and exercises, daily statistics and achievements;
- your chats with AI characters and the AI assistant, your speaking diary, and your posts, comments, likes and follows.
Your learning days, level, rank and achievements may appear on leaderboards and on your profile page.

## 1.3 Device information
Every request carries the app's version and language, so that the server can answer suitably. The app checks whether there is a network connection, in order to synchronise once there is one.
When you send feedback, it also carries:
- the versions of system and app and the device model, which help us find the problem.

## 1.4 Microphone permission
The microphone is used only when you start a recording, a read-aloud exercise, voice input or interpretation:
- recordings are sent to the server to recognise the words, score the pronunciation or translate;
- the recording is also kept on your phone, so that you can play it back.
Without this permission you can still use everything that needs no recording.

## 1.5 Camera and photo permission
Used only when you change your avatar or add a screenshot to your feedback:
- only the pictures that you choose or take are uploaded;
- your photo library is never read in the background.

## 1.6 Notification permission
Used only when you switch on the daily reminder or use the notices that bring back words:
- your phone sends these reminders by itself; no push service is involved.
You can switch off the daily reminder on the “Me” tab at any time, or all notifications in the system settings.

# 2. How we use AI

## 2.1 Service providers
AI features are provided by our server. Some of them are carried out by AI and speech technology companies that we have commissioned; they may process data only as we instruct them.

## 2.2 Use of data
The text and speech that you send to the AI, and the context that the task needs (such as the scene, the difficulty and the words you are learning), are used only to reply, correct, translate or score. Please do not share ID numbers, passwords or other sensitive information in conversations.

## 2.3 Labelling
Content made by AI appears in features that carry “AI” in their name, and conversation pages state that it is generated by AI.

## 2.4 Safety checks
To keep out illegal and harmful information, what you enter and what the AI produces may be checked automatically. Content that fails the check may not be shown.

## 2.5 Logs of AI services
To find faults, prevent abuse and meet legal retention duties, the server records when an AI feature was used, which one, and how it ended. These records are kept only as long as those purposes require.

## 2.6 Limits
Answers, translations and scores of the AI may be wrong. Do not rely on them alone. If you come across something inappropriate, tell us at the address at the end of this page.

## 2.7 Speech and translation
The speech and translation features process:
- the sounds you record, for recognition, pronunciation scores, voice translation and interpretation;
- the text you enter or select, for translation and for reading aloud.

# 3. How we share personal information
We do not sell your personal information. Others receive it only in these cases:
- you make it public: other users can see community posts, profile pages and leaderboards;
- if you sign in with WeChat or bind it, the WeChat Open Platform (Tencent) processes what the authorisation needs;
- if your phone supports one-tap sign-in, the number verification service (Alibaba Cloud with China Mobile, China Unicom and China Telecom) processes network and number information;
- providers of cloud, text-message, speech and AI services that we have commissioned process what these features need;
- the law requires it, or a judicial or administrative authority lawfully asks for it.

# 4. Storage and security
Communication between the app and the server is encrypted. Your sign-in credentials are kept encrypted on your phone, and the app's logs contain no credentials, codes or whole phone numbers.
If there is a security incident that concerns your personal information, we will inform you without delay as the law requires and take remedial action.

# 5. How long we keep data
We keep your account and learning data for as long as you use Quillory. After you close your account, we delete or anonymise them within 15 working days, except for what the law requires us to keep.

# 6. Your rights
You can:
- view and change your profile on the “Me” tab;
- delete conversations and difficult words, and take back favourites and follows;
- withdraw the microphone, camera, photo and notification permissions in the system settings at any time;
- write to the address at the end of this page to see, correct, copy or delete your personal information, or to close your account.

# 7. Protection of minors
Children under 14 may use Quillory only after their guardian has read this policy and agreed to it. If you find that we have collected a child's information without the guardian's consent, contact us and we will delete it as soon as we can.

# 8. Data on your phone
For learning offline and opening quickly, Quillory keeps on your phone:
- the dictionary, your progress, learning records that are not synchronised yet, and chats;
- recordings, and cached sounds and pictures;
- settings such as theme, language and reminder time, and your profile.
You can clear the cache in “App Settings”. Logging out removes your credentials and profile; learning records stay on the phone for the next time the same account signs in. Uninstalling the app removes all local data.

# 9. Changes to this policy
When this policy changes, the version and date at the top change with it. If there is an important change in how we collect or use information, we will say so in the app and ask for your consent again where necessary.

# 10. How to contact us
For questions about this policy, or to exercise your rights, write to us:
@ ${email}
We will answer within 15 working days.
`,
  },
};
