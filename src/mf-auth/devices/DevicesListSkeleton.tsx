import { useEffect, useState } from 'react';
import { Skeleton } from '@/kit/page/Skeleton';
import './DeviceRow.css';
import './DevicesList.css';

const ROWS = 5;
const NEXT_ROW_MS = 400;

export function DevicesListSkeleton() {
  const [count, setCount] = useState(1);

  useEffect(() => {
    if (count >= ROWS) return undefined;
    const timer = setTimeout(() => setCount(count + 1), NEXT_ROW_MS);
    return () => clearTimeout(timer);
  }, [count]);

  return (
    <ul className="DevicesList" aria-busy="true">
      {Array.from({ length: count }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all the same
        <li className="DeviceRow" key={row}>
          <Skeleton width="48px" height="48px" />
          <div className="DeviceRow--texts">
            <Skeleton width="60%" height="22px" />
            <Skeleton width="40%" height="18px" />
            <Skeleton width="30%" height="18px" />
          </div>
        </li>
      ))}
    </ul>
  );
}
