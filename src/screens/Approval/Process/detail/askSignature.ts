import { hostModule } from '~/native/host';
import { refuse } from '~/utils/feedback';

/** The picture from the host's signature pad. Whoever leaves the pad has changed their mind. */
export async function askSignature() {
  const pad = hostModule('SignatureModule');
  if (!pad?.launchBlank) refuse('当前版本不支持手写签名，请更新应用');
  const signed = await pad.launchBlank().catch(() => undefined);
  return signed?.base64ImagePath || refuse('未完成签名，审批尚未提交');
}
