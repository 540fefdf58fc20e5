import { type LinkCard, projectInvitation, recommendation } from '~/utils/invitations';

/** What one of the two tabs says and shares. */
export interface Invitation {
  heading: string;
  title: string;
  desc: string;
  /** Under the code on the screen. */
  hint?: string;
  poster: { title: string; pageTitle: string; steps: readonly (readonly string[])[] };
  /** Whether people can be invited by phone number too. */
  hasPhone?: boolean;
  card: (token: string) => LinkCard;
}

export const invitationsInto = (projectName = '', orgName?: string): readonly Invitation[] => [
  {
    heading: '邀请加入项目',
    title: `邀请同事加入【${projectName}】`,
    desc: '邀请同事共同使用Vorrim，数据互通，记录查询更方便，更好的完成工作',
    hint: '①下载Vorrimapp ②点首页扫码按钮 ③扫上方二维码加入',
    poster: {
      title: `${projectName}二维码`,
      pageTitle: 'Vorrim个人项目版',
      steps: [['①下载Vorrimapp', '②点首页扫码按钮'], ['③扫上方二维码加入到此项目中']],
    },
    hasPhone: true,
    card: (token) => projectInvitation(token, orgName, projectName),
  },
  {
    heading: '推荐使用Vorrim',
    title: '推荐同行使用Vorrim',
    desc: '推荐同行使用Vorrim，帮助同行便捷的进行项目管理',
    poster: {
      title: '「Vorrim」800万人的选择',
      pageTitle: 'Vorrim工程项目管理软件',
      steps: [['微信扫上方二维码下载Vorrim']],
    },
    card: (token) => recommendation(token, orgName),
  },
];
