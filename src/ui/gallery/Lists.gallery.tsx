import { useState } from 'react';
import { BadgeListItem } from '@/kit/lists/BadgeListItem';
import { CardSkeleton } from '@/kit/lists/CardSkeleton';
import { ContactSkeletonRow } from '@/kit/lists/ContactSkeletonRow';
import { InfiniteList } from '@/kit/lists/InfiniteList';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { Skeletons } from '@/kit/lists/Skeletons';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { sleep } from '@/lib/sleep';
import { AppError } from '@/services/AppError';
import { List } from '../lists/List';
import { NotFound } from '../lists/NotFound';
import { UserRow } from '../lists/UserRow';
import { longMail, longName } from './hardSamples';
import { Sample } from './Sample';
import { samplePhoto } from './samplePhoto';

const person = { id: 7, name: 'Giulia', surname: 'Bianchi', image: samplePhoto, trust: 87 };
const press = () => sleep(1500);

/** `?rows=1000` sets the length of the last list, to test its performance. */
const people = Array.from(
  { length: Number(new URLSearchParams(window.location.search).get('rows') ?? 8) },
  (_, id) => ({
    ...person,
    id: id + 1,
    surname: `Bianchi ${id + 1}`,
  }),
);

function Choice() {
  const [invited, setInvited] = useState<readonly number[]>([]);
  return (
    <InfiniteList
      title={`${invited.length} of ${people.length}`}
      data={people}
      renderItem={({ item }) => (
        <UserRow
          key={item.id}
          {...item}
          sendIcon="flight"
          invited={invited.includes(item.id)}
          onPressSend={() => setInvited((before) => [...before, item.id])}
        />
      )}
    />
  );
}

function Growing() {
  const [count, setCount] = useState(0);
  const [shouldFail, setShouldFail] = useState(true);
  const load = async () => {
    await sleep(1000);
    if (count === 6 && shouldFail) {
      setShouldFail(false);
      return AppError.create();
    }
    return setCount((before) => Math.min(before + 3, 12));
  };
  return (
    <InfiniteList
      data={people.slice(0, count)}
      onEndReached={load}
      fallback={<ContactSkeletonRow />}
      renderItem={({ item }) => <UserRow key={item.id} {...item} />}
    />
  );
}

export default function Lists() {
  return (
    <>
      <Sample name="a person and what can be done">
        <UserRow {...person} onPressCheckmark={press} onPressClose={press} />
        <UserRow {...person} onPressContact={press} />
        <UserRow {...person} onPressSend={press} showMvIcon />
        <UserRow {...person} onPressSend={press} sendIcon="flight" image={null} />
        <UserRow {...person} onPressSend={press} invited />
        <UserRow
          {...person}
          surname="Bianchi Martínez de la Concepción"
          onPressCheckmark={press}
          onPressContact={press}
          onPressClose={press}
        />
        <UserRow {...person} secret description={{ id: 'NotFound.message' }} />
        <ContactSkeletonRow />
      </Sample>
      <Sample name="rows">
        <ListItemCard title="Find your friends" description="Import your contacts" onClick={press} />
        <ListItemCard title="Only a title" />
        <BadgeListItem title="Email" badge="Verified" body="giulia.bianchi@mivelo.test" action="…" />
        <BadgeListItem
          title="Email with a name that is much longer"
          badge="Verified by an identity document"
          body={longMail}
          action="…"
        />
        <ListItemCard title={longName} description={longMail} endAdornment="€ 1.234,50" />
      </Sample>
      <Sample name="loading">
        <Skeletons of={ContactSkeletonRow} count={2} />
        <Skeletons of={CardSkeleton} count={1} />
      </Sample>
      <Sample name="nothing found, failed">
        <NotFound />
        <ConnectionError onPress={press} />
      </Sample>
      <Sample name="an empty list, one with a header">
        <List data={[]} renderItem={() => null} notFound={{ message: 'NotFound.message' }} />
        <List
          data={['a', 'b', 'c', 'd', 'e']}
          limit={3}
          renderHeader={() => <b>Three of five</b>}
          renderItem={({ item }) => <span key={item}>{item}&nbsp;</span>}
        />
      </Sample>
      <Sample name="grows; one page fails">
        <Growing />
      </Sample>
      <Sample name="choosing among many">
        <Choice />
      </Sample>
    </>
  );
}
