import picture from '../assets/empty/pic_default_nodate.png';
import { EmptyView } from '../components/EmptyView';

/** Stands in for the whole module after a crash, so it needs no provider and no store. */
export const CrashPage = () => <EmptyView source={picture} title="ops, 程序有点问题，请退出重新进来。" />;
