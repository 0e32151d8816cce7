import { Goods, grant } from '../bank';
import { LECTURES } from '../content/lectures';
import { lecturerOf } from '../content/people';
import { Refusal, type Replies } from '../frame';

/** The type of the card by which users invite friends to the service. */
const INVITATION = 9999;

/** Sharing, and what is given for it. */
export const replies: Replies = {
  // The share setting of a banner's page: banner 2 shares another page and counts its visitors.
  '/promote/v1/share': (call) => {
    const other = call.number('id') === 2;
    return {
      s_default: other ? 0 : -1,
      s_track: other,
      s_url: other ? call.address('/wap/article?id=5') : '',
      s_params: 'channel=app',
      s_title: other ? '每天十五分钟，和孩子一起读书' : '',
      s_content: other ? '一份写给父母的共读小指南' : '',
      s_img: other ? call.address('/media/cover/5.png') : '',
    };
  },

  '/promote/v1/wx_share_card': (call) => {
    const id = call.number('id');
    const type = call.number('type');
    if (type === INVITATION)
      return {
        title: '和我一起做好父母',
        desc: '每天十五分钟，养娃不焦虑',
        image: call.address('/media/app/icon.png'),
        url: call.address(`/wap/invited?ut=${call.account.id}`),
      };
    const lecture = LECTURES.find((one) => one.id === id);
    if (type !== 1 || !lecture) throw new Refusal('分享内容不存在');
    return {
      title: lecture.name,
      desc: `主讲人：${lecturerOf(lecture.lecturer).name}`,
      image: call.address(`/media/lecture/${id}.png`),
      url: call.address(`/wap/lecture?id=${id}`),
    };
  },

  '/activity_share/vip': ({ account }) => {
    grant(account, {
      ...{ goods_type: Goods.membership, goods_id: 1001, goods_name: '课程会员', days: 1 },
    });
    return { is_success: true, msg: '' };
  },

  '/share/fail': (call) => {
    call.text('action');
    call.number('error');
    call.optional('msg');
  },
};
