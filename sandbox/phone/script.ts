import accounts from '../outside/scripts/accounts.js?raw';
import pushLine from '../outside/scripts/push-line.js?raw';
import tell from '../outside/scripts/tell.js?raw';
import addressBook from './addressBook.js?raw';
import push from './push.js?raw';
import shell from './shell.js?raw';
import socialLogin from './socialLogin.js?raw';

export const phoneScript = [tell, pushLine, accounts, addressBook, socialLogin, shell, push].join('\n');
