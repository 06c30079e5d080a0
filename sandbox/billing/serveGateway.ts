import type { FastifyInstance, FastifyRequest } from 'fastify';
import { z } from 'zod';
import { Refusal } from '../server/refusal';
import type { RegionWorld } from '../world/regionWorld';
import { GATEWAY_KEY } from './renewals';

const PATH = '/gateway/orders/:id';

/** The payment gateway, as far as the browser's stand-in for its checkout needs it. */
export function serveGateway(server: FastifyInstance, regions: readonly RegionWorld[]): void {
  function find({ params, query }: FastifyRequest) {
    z.strictObject({ key: z.literal(GATEWAY_KEY) }).parse(query);
    const { id } = z.object({ id: z.string() }).parse(params);
    for (const { renewals } of regions) {
      const order = renewals.orders.get(id);
      if (order) return { renewals, order };
    }
    throw new Refusal(404, `no order "${id}"`);
  }

  server.get(PATH, async (request) => ({ amount: find(request).order.estimate.total }));

  server.post(PATH, async (request, reply) => {
    const { renewals, order } = find(request);
    if (!order.paymentId) {
      // Somebody else may have paid while this checkout was open.
      const obstacle = renewals.obstacleTo(order.estimate);
      if (obstacle) return reply.code(409).send(obstacle);
      renewals.pay(order);
    }
    return {
      razorpay_order_id: order.id,
      razorpay_payment_id: order.paymentId,
      razorpay_signature: renewals.signatureOf(order),
    };
  });
}
