import type { Line } from './line';
import type { Subject } from './questions';

export interface Remark {
  hears: RegExp;
  /** {thing} is what the learner named; without one such a line is not used. */
  say: readonly Line[];
  mood?: 'glad' | 'sorry';
  /** Worth more than an answer to the last question; bad news always is. */
  isNews?: boolean;
  /** No word of the character's own stands before it: some of them joke. */
  isGrave?: boolean;
  /**
   * Where the pattern itself settles the subject it is set here and wins over what findThings
   * reports, so talk of a divorce leads to 'family' whatever else is named. Without it react takes
   * the topic of the first thing found in the text, or none if nothing was found. That is not
   * always the thing put in for {thing}, which is the last one outside family and friends. Set it
   * only where each sentence the pattern can match belongs to that subject; "went to" names no
   * place by itself and so leaves it open.
   */
  subject?: Subject;
}

/** What a good listener says to news and feelings, the weightier first. The learner's words come mended. */
export const REMARKS: readonly Remark[] = [
  {
    hears: /\b(died|passed away|is dead)\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'That hurts. It is all right to be sad for as long as you need. Would it help to talk about it?',
        '这很痛。想难过多久都可以。愿意聊聊吗？',
      ],
      [
        'You must miss them very much. Would you like to tell me about them?',
        '你一定很想念。愿意跟我说说吗？',
      ],
    ],
  },
  {
    hears: /\b(?:wars?|earthquakes?|floods?)\b|\bpeople (?:die|are killed|lose (?:their|his))\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'That is hard to think about, and it is good that you care. Who do you talk to about such things?',
        '想到这些心里很沉重，你会在意，说明你很善良。这类事情你会跟谁聊？',
      ],
      [
        'I wish nobody had to live through that. What gives you hope?',
        '真希望没有人需要经历这些。什么会给你希望？',
      ],
    ],
  },
  {
    hears:
      /\b(?:failed|got a bad (?:mark|grade)|lost the (?:game|match)|(?:my|our) team lost|did badly|came last|(?:was|were) too slow|made (?:a|many|some) mistakes?)\b/i,
    mood: 'sorry',
    say: [
      [
        'One bad result is not the whole story. What will you try next time?',
        '一次没考好、没赢，不代表全部。下次你想怎么试？',
      ],
      [
        'Everybody I admire has failed at something. How do you feel about it?',
        '我佩服的人都失败过。你心里感觉怎么样？',
      ],
    ],
  },
  {
    hears:
      /\bi(?:'m| am| feel| felt| was)(?: a little| a bit| very| so| really| too)? (sad|unhappy|upset|lonely|down|bad|terrible|heartbroken)\b|\bi (?:(?:sometimes|often|always|just) )?(?:cry|cried|want to cry)\b/i,
    mood: 'sorry',
    say: [
      ['Some days are grey. What happened?', '有些日子就是灰蒙蒙的。发生什么了？'],
      [
        'I am glad you told me. Is there somebody you can hug today?',
        '谢谢你告诉我。今天有人可以抱抱你吗？',
      ],
      [
        'Sad days pass, but nobody has to carry them alone.',
        '难过的日子会过去，但没有人必须独自承担。',
      ],
    ],
  },
  {
    hears:
      /\bi(?:'m| am| feel)(?: very| so| too| really| a little| a bit)? (?:fat|ugly|stupid|dumb|useless)\b|\bi hate myself\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'I see you quite differently. Talk to yourself as you would to a good friend. What do you like about yourself?',
        '在我眼里你不是这样的。对自己说话，要像对好朋友说话一样。你喜欢自己的哪一点？',
      ],
    ],
  },
  {
    hears: /\b(?:divorced?|splitting up)\b/i,
    mood: 'sorry',
    isGrave: true,
    subject: 'family',
    say: [
      [
        'That is a lot to carry. Whatever happens between grown-ups, it is never the fault of a child. Who can you talk to about it?',
        '这真不好受。大人之间的事，从来不是孩子的错。你可以跟谁聊聊呢？',
      ],
    ],
  },
  {
    hears: /\b(?:don't|do not) know (?:what|how) to (?:do|say|begin|start)\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'Then let us think together. What is the smallest thing you could try?',
        '那我们一起想想。你可以先试试的最小一步是什么？',
      ],
    ],
  },
  {
    hears: /\bi(?:'m| am) (?:gay|lesbian|bisexual|trans(?:gender)?)\b/i,
    isNews: true,
    isGrave: true,
    say: [
      [
        'Thank you for trusting me. You are fine as you are. Who else is kind to you and listens?',
        '谢谢你信任我。你这样就很好。还有谁对你好、愿意听你说？',
      ],
    ],
  },
  {
    hears:
      /\b(?:\w+) (?:people|women|men|girls|boys) are (?:all |very |so |really )?(?:bad|stupid|ugly|lazy|dirty|dangerous|evil)\b/i,
    isNews: true,
    isGrave: true,
    say: [
      [
        'There are kind and less kind people everywhere, so I like to meet them one by one. Who is the kindest person you know?',
        '哪里都有善良的人，也有不那么善良的人，所以我喜欢一个一个地认识。你认识的人里谁最善良？',
      ],
    ],
  },
  {
    hears: /\bi (?:stole|cheated|lied)\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'It is brave to say so. You can still put it right. Whom could you tell today?',
        '能说出来很勇敢。现在弥补还来得及。今天可以跟谁说说？',
      ],
    ],
  },
  {
    hears: /\b(?:shout(?:s|ed|ing)?|yell(?:s|ed|ing)?|scream(?:s|ed|ing)?) at (?:me|us)\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'Nobody should shout at you, whatever went wrong. How did you feel then?',
        '不管出了什么错，谁都不该冲你大喊。你当时什么感觉？',
      ],
    ],
  },
  {
    hears: /\b(?:laugh(?:s|ed|ing)?|made fun) (?:at|of) me\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'That hurts, and it was not kind of them. If it happens again, tell a grown-up. Who stands by you?',
        '那很伤人，他们这样不友善。如果再发生，就告诉大人。谁会站在你这边？',
      ],
    ],
  },
  {
    hears: /\b(?:don't want to go to|hate|don't like) (?:my |going to )?school\b/i,
    mood: 'sorry',
    subject: 'school',
    say: [['Is there something at school that worries you?', '学校里有什么事让你烦心吗？']],
  },
  {
    hears:
      /\b(?:drink|drank|drinking|like|love) (?:\w+ )?(?:beer|wine|alcohol)\b|\b(?:i|we) (?:\w+ )?smoke\b|\b(?:take|took|tried) drugs\b/i,
    isNews: true,
    isGrave: true,
    subject: 'health',
    say: [
      [
        'That is only for grown-ups, and a body is happier without it. I stay with tea.',
        '那是大人的事，而且身体不需要它。我还是喝茶。',
      ],
    ],
  },
  {
    hears:
      /\b(?:lose|losing) weight\b|\bon a diet\b|\b(?:be|get|become) (?:very |so |as )?(?:thin|skinny|slim)\b|\b(?:not|n't) eat(?:en)? (?:anything |much )?for (?:\w+ )?days\b/i,
    mood: 'sorry',
    isGrave: true,
    subject: 'health',
    say: [
      [
        'A body needs good food, sleep and a little fun. If your weight worries you, please ask a doctor first. How do you feel today?',
        '身体需要好好吃饭、好好睡觉，还要有点乐趣。如果你担心体重，请先问问医生。你今天感觉怎么样？',
      ],
    ],
  },
  {
    hears:
      /\bi (?:have no|don't have (?:any |many |a )?) ?friends?\b|\b(?:nobody|no one) (?:likes|loves|understands|plays with|talks to|talks with) me\b|\b(?:classmates|friends|they) (?:do not|don't|never) (?:talk|speak|play) (?:to|with) me\b/i,
    mood: 'sorry',
    isGrave: true,
    say: [
      [
        'That must feel lonely. I like talking with you, and others will, too. Who could you say hello to tomorrow?',
        '那一定很孤单。我喜欢和你聊天，别人也会的。明天你可以先跟谁打个招呼？',
      ],
    ],
  },
  {
    hears:
      /\b(?:hates?|don't like|doesn't like|can't stand) (?:my|our|his|her) (?:mother|mom|mum|father|dad|parents|family|brother|sister|cousin|teacher|boss|classmates?|colleagues?|grandma|grandpa)\b(?!')/i,
    mood: 'sorry',
    say: [
      [
        'It sounds as if things are hard between you. What happened?',
        '听起来你们之间不太顺。发生什么了？',
      ],
      [
        'It is tiring to be angry with people we see every day. Could you talk to them about it?',
        '对天天见面的人生气很累。能和对方谈谈吗？',
      ],
    ],
  },
  {
    hears:
      /\bmy (?:\w+ )?(?:head|tooth|teeth|throat|ears?|eyes?|back|stomach|hands?|arms?|legs?|knees?|feet|foot) (?:still |really |often |always |sometimes )?(?:hurts?|aches?)\b/i,
    mood: 'sorry',
    subject: 'health',
    say: [['Ouch! Have you told somebody at home?', '哎哟！告诉家里人了吗？']],
  },
  {
    hears:
      /\b(?:i(?:'m| am| feel| was)(?: very| so| really| a little| a bit)? (?:sick|ill)|i (?:have|had|got|caught) a (?:bad )?(?:cold|fever|headache|stomachache|toothache|cough|sore throat))\b/i,
    mood: 'sorry',
    subject: 'health',
    say: [
      ['Being ill is no fun. Does somebody at home know?', '生病真不好受。家里人知道吗？'],
      [
        'Get well soon! Warm water, warm bed, and no heroics.',
        '早日康复！喝热水，盖好被子，别逞强。',
      ],
    ],
  },
  {
    hears:
      /\b(?:in|to) (?:the )?hospital\b|\bcancer\b|\b(?:needs?|has|had) an? (?:operation|accident)\b|\b(?:is|are|was|got) (?:very |so )?(?:sick|ill)\b/i,
    mood: 'sorry',
    say: [
      [
        'I hope everything will be all right soon. How are things today?',
        '希望很快就会好起来。今天情况怎么样？',
      ],
      ['That must worry you. How are things today?', '你一定很担心。今天情况怎么样？'],
    ],
  },
  {
    hears: /\bi (?:really )?miss (?:him|her|them|my|it|home)\b/i,
    mood: 'sorry',
    say: [
      [
        'Missing somebody only hurts because they matter. Could you write them a message today?',
        '想念会痛，是因为他们重要。今天给他们发条消息吧？',
      ],
      [
        'Tell me the first thing that comes to your mind when you think of that.',
        '想到这些，你脑海里最先出现的是什么？',
      ],
    ],
  },
  {
    hears: /\bi(?:'m| am| feel| was)(?: very| so| really| a little| a bit)? (?:afraid|scared)\b/i,
    mood: 'sorry',
    say: [
      [
        'A small light and a silly song help me when I am scared.',
        '我害怕的时候，一盏小灯和一首傻傻的歌很管用。',
      ],
      [
        'Brave people are afraid, too. They just take somebody by the hand.',
        '勇敢的人也会害怕，他们只是会拉住别人的手。',
      ],
    ],
  },
  {
    hears:
      /\bi(?:'m| am| feel| was)(?: very| so| really| a little| a bit)? (?:nervous|worried|stressed)\b|\bunder (?:a lot of )?pressure\b/i,
    mood: 'sorry',
    say: [
      [
        'Feeling nervous means that it matters to you. Breathe out slowly, longer than you breathe in.',
        '紧张说明你在乎。慢慢呼气，比吸气更长。',
      ],
      ['What is the smallest step you could take first?', '你可以先迈出的最小一步是什么？'],
    ],
  },
  {
    hears:
      /\bi(?:'m| am| feel| was)(?: very| so| really| a little| a bit)? (?:angry|mad|annoyed)\b|\b(?:fight|fought|argued|quarrel\w*) with\b/i,
    mood: 'sorry',
    say: [
      [
        'That would make me angry, too. Has it got a little better since?',
        '换作我也会生气。后来好一点了吗？',
      ],
      [
        'Anger is heavy to carry. Would it help to talk to them tomorrow?',
        '带着气很累。明天和对方谈谈会不会好些？',
      ],
    ],
  },
  {
    hears:
      /\bi(?:'m| am| feel| was)(?: very| so| really| a little| a bit| too)? (?:tired|sleepy|exhausted)\b/i,
    mood: 'sorry',
    subject: 'sleep',
    say: [
      ["Tired? Then I'll ask only easy questions.", '累了？那我只问简单的问题。'],
      ['You sound like you need a soft pillow.', '听起来你需要一个软软的枕头。'],
    ],
  },
  {
    hears:
      /\bbroke up\b|\b(?:is|are|was|were) (?:very |so |really )?(?:angry (?:with|at) me|mean to me|annoying)\b|\b(?:doesn't|don't|won't) (?:talk|speak|listen) to me\b/i,
    mood: 'sorry',
    say: [
      [
        'People can make the heart heavy. How do you feel now?',
        '人与人之间的事，有时让人心里沉沉的。你现在感觉怎么样？',
      ],
      ['That is not easy. Do something nice for yourself today.', '这不容易。今天对自己好一点。'],
    ],
  },
  {
    hears: /\b(?:can't|cannot|couldn't|didn't) (?:fall a)?sleep\b/i,
    mood: 'sorry',
    subject: 'sleep',
    say: [
      [
        'Put the phone away, breathe slowly and count sheep in English. Most people stop at forty.',
        '把手机放下，慢慢呼吸，用英语数羊。多数人数不到四十。',
      ],
      [
        'The night is long when one lies awake. Is something on your mind?',
        '睡不着的夜特别长。心里有事吗？',
      ],
    ],
  },
  {
    isNews: true,
    hears:
      /\b(?:have|have got|there is) (?:an?|my|the) (?:\w+ )?(?:exam|test|interview|competition|match|speech)\b|\bpreparing for\b|\bmy (?:exams?|tests?|interview) (?:is|are)\b/i,
    say: [
      [
        'I will keep my fingers crossed for you. Sleep well before it, that helps more than one more page.',
        '我会为你祈祷好运。考前睡个好觉，比多看一页更管用。',
      ],
      ['You can do this. Which part are you least afraid of?', '你能行的。哪一部分你最不怕？'],
    ],
  },
  {
    isNews: true,
    hears: /\bi (?:just |only )?(?:woke up|got up)\b(?! at)/i,
    subject: 'sleep',
    say: [['Good morning! Stretch like a cat first.', '早上好！先像猫一样伸个懒腰。']],
  },
  {
    isNews: true,
    hears: /\bit(?:'s| is) (?:raining|snowing|windy|sunny|cold|hot|cloudy)\b/i,
    subject: 'weather',
    say: [
      ['Thank you for the weather report!', '谢谢你的天气预报！'],
      ['Then I know what you see from your window.', '那我就知道你窗外是什么样了。'],
    ],
  },
  {
    isNews: true,
    hears: /\bi(?:'m| am| feel| was)(?: very| so| really| a little| a bit)? hungry\b/i,
    subject: 'food',
    say: [
      ['Hungry? Go and get a snack, I can wait!', '饿了？去拿点零食吧，我等你！'],
      ['My stomach just said the same.', '我的肚子也刚说了同样的话。'],
    ],
  },
  {
    isNews: true,
    hears:
      /\bi(?:'m| am| feel| was)(?: very| so| really| a little| a bit)? (?:bored|boring)\b|\bnothing to do\b/i,
    say: [
      [
        'Bored? Look around and find three blue things. Go!',
        '无聊？看看四周，找三样蓝色的东西。开始！',
      ],
      ['Boredom is where good ideas begin.', '好点子都是从无聊开始的。'],
    ],
  },
  {
    isNews: true,
    hears: /\bi(?:'m| am| was)(?: very| so| really| too)? busy\b/i,
    say: [['So busy, and you still have time for English. Respect!', '这么忙还抽空学英语，佩服！']],
  },
  {
    isNews: true,
    hears:
      /\bi(?:'m| am| feel| was)(?: very| so| really)? (?:happy|glad|excited|great|wonderful|proud|lucky)\b/i,
    mood: 'glad',
    say: [
      ['Happy looks good on you. What is the reason?', '快乐很适合你。是什么原因呢？'],
      ['I can hear you smile from here.', '我在这儿都能听见你在笑。'],
      ["Let's keep that feeling in a jar.", '把这种感觉装进罐子里存起来吧。'],
    ],
  },
  {
    isNews: true,
    hears:
      /\b(?:passed (?:the|my|an|all)|won|first prize|came first|got (?:a hundred|\d{2,3}|full marks|an a|a good (?:mark|grade)))\b/i,
    mood: 'glad',
    say: [
      ['You did it! How did you celebrate?', '你做到了！你怎么庆祝的？'],
      ['All that practice was worth it!', '那些练习都值得！'],
    ],
  },
  {
    isNews: true,
    hears: /\b(?:it's|it is|today is) my birthday\b(?! \w)/i,
    mood: 'glad',
    subject: 'festivals',
    say: [
      [
        'Happy birthday to you! Make a wish, and say it in English.',
        '祝你生日快乐！许个愿，用英语说出来。',
      ],
    ],
  },
  {
    hears:
      /\b(?:i|we) (?:lost|can't find|couldn't find) my (?:\w+ )?(?:keys?|phone|book|pens?|pencil|bag|umbrella|glasses|wallet|card|gloves?|hat|cap|homework|toys?|socks?|watch|headphones|earphones|notebook|ticket)\b/i,
    mood: 'sorry',
    say: [
      [
        'Lost things like to hide in the last place you look. Have you checked under the bed?',
        '丢的东西总爱藏在你最后才找的地方。床底下看过吗？',
      ],
    ],
  },
  {
    hears:
      /\b(?:broke|broken|hurt|cut|burned|burnt) my (?!hair|nails|heart|phone|computer|glasses)|\bfell (?:off|down|over)\b/i,
    mood: 'sorry',
    say: [['Ouch! Does it still hurt?', '哎哟！还疼吗？']],
  },
  {
    hears: /\b(?:i(?:'m| am| was)|we (?:are|were)) late\b/i,
    mood: 'sorry',
    say: [
      ['Late? Blame the alarm clock. It never answers back.', '迟到了？怪闹钟吧，它从不还嘴。'],
    ],
  },
  {
    hears:
      /\bi (?:don't|do not|didn't) (?:really )?(?:like|love|enjoy|want)\b|\bi (?:really )?hate\b|\bi can't stand\b/i,
    say: [
      ['Not for you, {thing}? Then more for the others!', '不喜欢{thing}？那就多留点给别人！'],
      ['No {thing}, understood. What do you like instead?', '明白，不要{thing}。那你喜欢什么？'],
      [
        "It's good to know what you don't like. What is it that bothers you?",
        '知道自己不喜欢什么也很好。是哪一点让你不舒服？',
      ],
    ],
  },
  {
    isNews: true,
    hears:
      /\b(?:he|she|it|they|mother|father|grandma|grandpa|grandmother|grandfather|brother|sister) (?:is|are) (?:only |already )?(?:\d+|[a-z]+) years? old\b/i,
    say: [
      ['A good age! What do they like to do?', '正是好年纪！平时喜欢做什么？'],
      ['Every age has its own jokes.', '每个年纪都有自己的笑话。'],
    ],
  },
  {
    isNews: true,
    hears: /\bi(?:'m| am) (?:\d+|[a-z]+) years? old\b/i,
    say: [
      [
        'A wonderful age. Old enough to know things, young enough to try them.',
        '多好的年纪。懂事了，又敢去尝试。',
      ],
    ],
  },
  {
    hears:
      /^(?!.*\b(?:says?|thinks?)\b).*\b(?:is|are|was|were|it's|that's) (?:very |so |really |too |a little |a bit )?(?:boring|busy|tiring|difficult|hard|bad|terrible|noisy|dirty|expensive|strict|crowded|awful|rude|unfair)\b/i,
    mood: 'sorry',
    say: [
      ["That doesn't sound like fun. What would make it better?", '听起来不太有趣。怎样会好一点？'],
      ['I can feel it from here. You carry it well.', '我在这儿都感觉到了。你扛得很好。'],
      ['Every good story has a part like that.', '每个好故事都有这么一段。'],
    ],
  },
  {
    hears:
      /\b(?:is|are|was|were|it's|that's) (?:very |so |really |quite )?(?:fun|funny|interesting|delicious|beautiful|great|wonderful|cute|exciting|amazing|good|nice|kind|friendly|easy)\b/i,
    mood: 'glad',
    say: [
      ['That sounds wonderful.', '听起来太棒了。'],
      ['You make me want to see it for myself.', '你说得我都想亲自看看了。'],
      ['Lovely. What else is good about it?', '真好。还有什么好的地方？'],
    ],
  },
  {
    isNews: true,
    hears:
      /\bi(?:'m| am| work as) an? (?:\w+ )?(?:nurse|doctor|teacher|engineer|driver|designer|programmer|lawyer|cook|chef|manager|writer|worker|farmer|vet|pilot|policeman|police officer|accountant|scientist|artist)\b/i,
    subject: 'work',
    say: [
      [
        'People are lucky to have you. What was your funniest day at work?',
        '有你真是大家的福气。工作中最好笑的是哪一天？',
      ],
      [
        'I have always wondered what that job is really like.',
        '我一直想知道这份工作到底是什么样的。',
      ],
    ],
  },
  {
    isNews: true,
    hears:
      /\bi(?:'m| am) (?:an? (?:\w+ ){0,3}student|in (?:grade|class|year) \w+|in (?:the )?\w+ grade)\b/i,
    subject: 'school',
    say: [['Then we both learn something new every day.', '那我们每天都在学新东西。']],
  },
  {
    hears:
      /\b(?:(?:want|wants|would like|hope|dream) to (?:be|become)|i will (?:be|become) an?)\b/i,
    subject: 'future',
    mood: 'glad',
    say: [
      [
        'That is a job with a future. What do you like about it?',
        '那是很有前途的工作。你喜欢它的什么？',
      ],
      ['I would trust you with that. When did you decide?', '我相信你能行。你什么时候决定的？'],
    ],
  },
  {
    hears: /\bwent to (?:bed|sleep)\b/i,
    subject: 'sleep',
    say: [['I hope your dreams were good ones.', '希望你做了好梦。']],
  },
  {
    hears: /\bwent to (?!school|work|class)|\bvisited\b|\bhave been to\b/i,
    say: [
      ['{Thing}! What did you like most?', '{thing}！最喜欢什么？'],
      ['A trip to remember. What was the best moment?', '值得记住的一趟。最棒的是哪一刻？'],
      ['I wish I had been there. Was it crowded?', '真希望我也在。人多吗？'],
    ],
  },
  {
    hears:
      /(?:n't|\bnever|\bnot) (?:\w+ )?(?:eat|eaten|have|had)\b.*\b(?:breakfast|lunch|dinner|supper)\b/i,
    subject: 'food',
    say: [
      [
        'Nothing at all? Have a little something soon, your body needs it.',
        '什么都没吃？快吃点东西吧，身体需要。',
      ],
    ],
  },
  {
    hears:
      /\b(?:ate|had|eat|eating|cooked|made) (?:\w+ ){0,2}(?:breakfast|lunch|dinner|supper|noodles|rice|dumplings|chicken|fish|cake|hot pot|pizza|soup|eggs?)\b/i,
    subject: 'food',
    say: [
      ['I can smell it from here. Was it good?', '我在这儿都闻到香味了。好吃吗？'],
      ['Was there any left for a friend?', '有没有给朋友留一点？'],
    ],
  },
  {
    hears: /\b(?:played|play|plays|playing)\b(?! with)/i,
    say: [
      ['{Thing}! Is that hard to learn?', '{thing}！难学吗？'],
      ['Playing is the best way to learn anything.', '玩是学任何东西的最好办法。'],
    ],
  },
  {
    hears:
      /\b(?:watched|watch|saw|watching)\b.*\b(?:films?|movies?|comedy|cartoons?|series|videos?|show|match)\b/i,
    say: [
      ['Was it good? Give it a number from one to ten.', '好看吗？从一到十打个分。'],
      ['Would you watch it again?', '你会再看一遍吗？'],
    ],
  },
  {
    hears: /\b(?:bought|buy)\b/i,
    say: [
      [
        'Something new! Did you need it, or did it smile at you?',
        '买了新东西！是需要它，还是它冲你笑了？',
      ],
    ],
  },
  {
    hears: /\bhelped\b/i,
    mood: 'glad',
    say: [
      [
        'That was kind of you. Kindness comes back, often with biscuits.',
        '你真好心。善意会回来的，还常常带着饼干。',
      ],
    ],
  },
  {
    hears:
      /\b(?:studied|study|studying|learned|learning|did my homework|doing my homework|finished)\b/i,
    say: [
      ['Hard work! What was the most interesting part?', '真用功！最有意思的是哪部分？'],
      ['Your brain has earned a break.', '你的大脑该休息一下了。'],
    ],
  },
  {
    hears:
      /\bi (?:really |also )?(?:love|like) (?:my|our) (?:\w+ )?(?:mother|mom|mum|father|dad|parents|family|brother|sister|cousin|teacher|friends?|classmates?|grandma|grandpa|grandmother|grandfather)\b(?!')/i,
    mood: 'glad',
    say: [
      [
        'They are lucky to have you! What do you like doing together?',
        '有你真是他们的福气！你们喜欢一起做什么？',
      ],
    ],
  },
  {
    hears:
      /\b(?:my favou?rite|i (?:really |also |just )?(?:like|love|enjoy)|i'm interested in|i am interested in|i'm crazy about)\b/i,
    say: [
      ['So you like {thing}. When did that start?', '原来你喜欢{thing}。什么时候开始的？'],
      ['I can see why people love {thing}.', '我明白为什么大家都爱{thing}。'],
      ['{Thing}! Good taste.', '{thing}！有品位。'],
      ['Tell me why. I might try it.', '说说为什么，也许我也试试。'],
    ],
  },
  {
    hears:
      /\bi (?:can(?: ?not|'t) (?:play|sing|dance|swim|cook|bake|draw|paint|speak|ride|drive|write|run|ski|skate|code|jump)|am not good at|'m not good at)\b/i,
    say: [
      [
        "You can't yet. That little word changes everything!",
        '只是“还”不会。一个小小的 yet 就不一样了！',
      ],
    ],
  },
  {
    hears:
      /\bi (?:can (?:also )?(?:play|sing|dance|swim|cook|bake|draw|paint|speak|ride|drive|write|run|ski|skate|code|jump)|am good at|'m good at)\b/i,
    mood: 'glad',
    say: [['A real talent! Who taught you?', '真有本事！谁教你的？']],
  },
  {
    hears:
      /^(?!.*\b(?:was|were|whether|if|not|never|won't|die|lose|leave me)\b)(?!.*n't\b).*\b(?:will|going to|tomorrow|next week|this weekend|tonight)\b/i,
    say: [
      ['Good plan. You must tell me how it went.', '好计划。回头一定告诉我怎么样了。'],
      ['Something to look forward to!', '有盼头了！'],
    ],
  },
  {
    hears: /\bbecause\b/i,
    say: [
      ["That's a good reason.", '这个理由很好。'],
      ['Now I understand you better.', '现在我更懂你了。'],
    ],
  },
];
