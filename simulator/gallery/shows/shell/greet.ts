import { HttpMethod, Request, RestClient } from '#/common/utils/restdao';
import { isRecord } from '#/host/json';
import { getServiceConfig } from '#/host/kitestack';

const client = new RestClient();

export interface Greeting {
  text: string;
}

/** Something to wait for; the simulator's controls make it late or let it fail. */
export async function greet(): Promise<Greeting> {
  const { demo } = await getServiceConfig('gallery');
  const reply = await client.fetch(new Request(HttpMethod.GET, `${demo}/v1/greeting`));
  if (!isRecord(reply) || typeof reply.text !== 'string') throw new Error('A greeting without text');
  return { text: reply.text };
}
