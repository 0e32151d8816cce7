import { emit } from './events';
import { moduleOrStandIn, record } from './standIns';
import { askOutcome } from './standInSheet';

type MiniProgramCard = {
  /** The app's own id at WeChat. */
  appID: string;
  /** The account name of the mini program. */
  miniappID: string;
  title: string;
  desc: string;
  /** Page and query inside the mini program. */
  path: string;
  thumbImage: string;
  hdImage: string;
  /** Shown by WeChat versions without mini programs. */
  webpageUrl: string;
};
type MiniProgram = Pick<MiniProgramCard, 'appID' | 'miniappID' | 'path'>;

/** The app's own native module for WeChat's mini programs. */
type MiniPrograms = {
  /** Sends a card to a chat. Fails when WeChat didn't take it, with the code "-2" when cancelled. */
  shareMiniImage(card: MiniProgramCard): Promise<void>;
  /**
   * Opens a mini program. When WeChat couldn't, the event "MiniAppCallbak" of events.ts tells it with
   * an `errCode`: -5 for a WeChat that is too old.
   */
  startMiniApp(program: MiniProgram): Promise<void>;
};

const failure = (code: string, message: string) => Object.assign(new Error(message), { code });

const standIn: MiniPrograms = {
  async shareMiniImage(card) {
    record('InvokeMiniApp.shareMiniImage', card);
    const failed = await askOutcome({
      title: '分享小程序卡片给微信好友',
      picture: card.thumbImage,
      lines: [card.title, card.desc, card.path],
      outcomes: [
        { label: '已发送', answer: null },
        { label: '发送失败', answer: failure('-3', '分享失败') },
        { label: '取消', answer: failure('-2', '取消分享') },
      ],
    });
    if (failed) throw failed;
  },
  async startMiniApp(program) {
    record('InvokeMiniApp.startMiniApp', program);
    const errCode = await askOutcome({
      title: '打开微信小程序',
      lines: [program.miniappID, program.path],
      outcomes: [
        { label: '微信版本过低', answer: -5 },
        { label: '打开失败', answer: -1 },
        { label: '已打开，返回应用', answer: 0 },
      ],
    });
    if (errCode) emit('MiniAppCallbak', { errCode });
  },
};

const notAvailable = async () => {
  throw failure('-5', '微信不可用');
};

export const InvokeMiniApp =
  moduleOrStandIn('InvokeMiniApp', standIn) ??
  ({ shareMiniImage: notAvailable, startMiniApp: notAvailable } as MiniPrograms);
