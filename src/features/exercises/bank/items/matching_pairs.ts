/*
 * Supplies ten vocabulary sets in which English words are to be paired with their Chinese
 * meanings. Each set holds five pairs, mostly around one theme such as the kitchen, travel or
 * weather. The sets go to numberItems under the type name 'matching_pairs' and the prefix 'mp',
 * and the module exports what that call returns.
 */
import { numberItems } from '../numberItems';

/**
 * Pair ids run from p0 to p4 and start again in every set, so an id names a pair only within its
 * own set: p0 is 'homework' in the first and 'fridge' in the second. Anything that keeps pairs
 * from several sets together needs the set as part of the key. Within a set, no English word and
 * no Chinese meaning occurs twice, which leaves one correct partner for each. Close words need
 * care here: 'borrow' and 'lend' share a set only because 借入 and 借出 tell the direction apart.
 */
export const matchingPairs = numberItems('matching_pairs', 'mp', [
  {
    pairs: [
      { id: 'p0', english: 'homework', chinese: '家庭作业' },
      { id: 'p1', english: 'classmate', chinese: '同学' },
      { id: 'p2', english: 'exam', chinese: '考试' },
      { id: 'p3', english: 'ruler', chinese: '尺子' },
      { id: 'p4', english: 'library', chinese: '图书馆' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'fridge', chinese: '冰箱' },
      { id: 'p1', english: 'kettle', chinese: '水壶' },
      { id: 'p2', english: 'spoon', chinese: '勺子' },
      { id: 'p3', english: 'oven', chinese: '烤箱' },
      { id: 'p4', english: 'apron', chinese: '围裙' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'passport', chinese: '护照' },
      { id: 'p1', english: 'luggage', chinese: '行李' },
      { id: 'p2', english: 'hotel', chinese: '酒店' },
      { id: 'p3', english: 'airport', chinese: '机场' },
      { id: 'p4', english: 'map', chinese: '地图' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'proud', chinese: '自豪' },
      { id: 'p1', english: 'nervous', chinese: '紧张' },
      { id: 'p2', english: 'lonely', chinese: '孤独' },
      { id: 'p3', english: 'jealous', chinese: '嫉妒' },
      { id: 'p4', english: 'bored', chinese: '无聊' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'salary', chinese: '工资' },
      { id: 'p1', english: 'meeting', chinese: '会议' },
      { id: 'p2', english: 'boss', chinese: '老板' },
      { id: 'p3', english: 'interview', chinese: '面试' },
      { id: 'p4', english: 'colleague', chinese: '同事' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'cloudy', chinese: '多云' },
      { id: 'p1', english: 'storm', chinese: '暴风雨' },
      { id: 'p2', english: 'rainbow', chinese: '彩虹' },
      { id: 'p3', english: 'lightning', chinese: '闪电' },
      { id: 'p4', english: 'frost', chinese: '霜冻' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'password', chinese: '密码' },
      { id: 'p1', english: 'screen', chinese: '屏幕' },
      { id: 'p2', english: 'battery', chinese: '电池' },
      { id: 'p3', english: 'download', chinese: '下载' },
      { id: 'p4', english: 'headphones', chinese: '耳机' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'borrow', chinese: '借入' },
      { id: 'p1', english: 'lend', chinese: '借出' },
      { id: 'p2', english: 'repair', chinese: '修理' },
      { id: 'p3', english: 'refuse', chinese: '拒绝' },
      { id: 'p4', english: 'promise', chinese: '承诺' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'fever', chinese: '发烧' },
      { id: 'p1', english: 'cough', chinese: '咳嗽' },
      { id: 'p2', english: 'medicine', chinese: '药品' },
      { id: 'p3', english: 'shoulder', chinese: '肩膀' },
      { id: 'p4', english: 'ankle', chinese: '脚踝' },
    ],
  },
  {
    pairs: [
      { id: 'p0', english: 'generous', chinese: '慷慨' },
      { id: 'p1', english: 'stubborn', chinese: '固执' },
      { id: 'p2', english: 'reliable', chinese: '可靠' },
      { id: 'p3', english: 'curious', chinese: '好奇' },
      { id: 'p4', english: 'patient', chinese: '耐心' },
    ],
  },
]);
