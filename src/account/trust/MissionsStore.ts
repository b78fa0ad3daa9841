import { BaseStore, createStore, type LoadStatus } from '@/lib/BaseStore';
import { umsClient, v1Client } from '@/services/clients';
import { MISSIONS_PATH } from '@/services/missionsPath';
import { type Mission, parseMissions } from './missionKinds';

interface TrustResponse {
  data?: { trust?: number; achievements?: Record<string, object>; trustDetails?: Record<string, unknown> };
}

/** Offered to features: the trust level and the missions behind it. */
export const MissionsStore = createStore(
  class MissionsStore extends BaseStore {
    level!: number;
    achievements!: { id: string }[];
    missions!: Mission[];
    details!: Record<string, unknown>;
    status!: LoadStatus;

    override factory() {
      this.level = 0;
      this.achievements = [];
      this.missions = [];
      this.details = {};
      this.status = 'PENDING';
    }

    get(): Promise<boolean | undefined> {
      return this.load('level', v1Client.get<TrustResponse>('users'), ({ data }) => {
        const { trust = 0, achievements = {}, trustDetails = {} } = data ?? {};
        this.level = trust;
        this.achievements = Object.entries(achievements).map(([id, one]) => ({ ...one, id }));
        this.details = trustDetails;
      });
    }

    getMissions(): Promise<boolean | undefined> {
      return this.load('missions', umsClient.get<Mission[] | null>(MISSIONS_PATH), (missions) => {
        this.missions = parseMissions(missions);
      });
    }

    /** A copy that callers may sort and change. */
    get _missions(): Mission[] {
      return this.missions.map((mission) => ({ ...mission }));
    }

    /**
     * Both requests share `status`, but are tracked under different names, so that neither cancels the other.
     */
    private load<ResponseBody>(
      name: string,
      request: Promise<ResponseBody>,
      apply: (response: Exclude<ResponseBody, Error>) => void,
    ) {
      return this.trackRequest(
        name,
        request,
        (response) => {
          apply(response);
          this.status = 'SUCCESS';
        },
        () => {
          this.status = 'ERROR';
        },
      );
    }
  },
);
