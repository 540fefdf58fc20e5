/** The page that a project invitation leads to; a scanned code names it. */
export const INVITATIONCODE = 'invitation.html';

/** A link card for friends: its title, the path of the service's web page, and what it says. */
export interface LinkCard {
  title: string;
  link: string;
  description: string;
}

/** Lets whoever opens it join the project. */
export const projectInvitation = (token: string, orgName = '', projectName = ''): LinkCard => ({
  title: `【通知】${orgName}邀请你加入团队，协作工作，简单高效!`,
  link: `/${INVITATIONCODE}?token=${token}&type=1`,
  description: `团队名称：${projectName}`,
});

/** Lets people of other companies download the app. */
export const recommendation = (token: string, orgName = ''): LinkCard => ({
  title: `【通知】${orgName}邀请您，免费使用Vorrim工程项目管理软件`,
  link: `/invitationCode.html?token=${token}`,
  description: '800万建筑人的选择，让数据驱动每一个工程项目的成功！',
});
