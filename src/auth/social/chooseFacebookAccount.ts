import { underActivity } from '../../components/overlays/activity';
import { NativeConfig } from '../../config/NativeConfig';
import { exchange } from '../../net/sendRequest';
import { facebookLogin } from '../../platform/stand-ins/facebookLogin';
import { fullName, type SocialAccount } from './SocialAccount';

/** Facebook's own record. It has one name, of which the first and the last piece count. */
async function fetchProfile(accessToken: string) {
  const { socialHost } = NativeConfig.urls;
  const token = encodeURIComponent(accessToken);
  const { body } = await exchange<{ name?: string; email?: string }>(
    `${socialHost}/me?access_token=${token}&fields=${encodeURIComponent('name,email')}`,
  );
  const [first, ...others] = (body.name ?? '').split(' ');
  return { name: fullName(first, others.at(-1)), email: body.email };
}

export async function chooseFacebookAccount(): Promise<SocialAccount | undefined> {
  const token = await facebookLogin.logIn();
  return token ? { token, getOwner: () => underActivity(fetchProfile(token)) } : undefined;
}
