import { demoPassword } from '../../service/demo/identities';
import { World } from '../../service/world';
import { Phone } from './Phone';

/**
 * How much of a core the phones' script needs until its first screen stands. `npm run bench` runs this without V8's
 * compilers, as phones have none. A restart is measured, as phones get a script that is read already.
 */
async function main() {
  const service = await World.open();
  const phone = await Phone.start('android', service);
  phone.memory.storage.set('ON_BOARDING_4.0_MAIN_220812', 'seen');
  const restart = async (role: string, name: string) => {
    const times: number[] = [];
    for (let turn = 0; turn < 7; turn++) {
      const before = process.cpuUsage();
      phone.restart();
      await phone.find(role, name);
      const { user, system } = process.cpuUsage(before);
      times.push(Math.round((user + system) / 1000));
    }
    return times.toSorted((a, b) => a - b)[times.length >> 1];
  };
  await phone.find('button', 'Sign-in');
  const signedOut = await restart('button', 'Sign-in');
  await phone.tap('button', 'Sign-in');
  await phone.type('Email', 'member@example.com');
  await phone.type('Password', demoPassword);
  await phone.tap('button', 'Sign-in');
  await phone.find('text', 'Web Programming Studio');
  const signedIn = await restart('text', 'Web Programming Studio');
  console.log(JSON.stringify({ signedOut, signedIn }));
  process.exit();
}
void main();
