import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { numberOf, queryOf, textOf } from './values.ts';

type AppointmentRequest = FastifyRequest<{ Params: { id: string } }>;

export function appointmentRoutes(app: FastifyInstance, store: Store): void {
  app.delete('/services/:id', (request: AppointmentRequest) => {
    const { vehicle, appointment } = ownAppointment(store, request);
    vehicle.appointments = vehicle.appointments.filter(other => other !== appointment);
    return {};
  });

  app.put('/services/:id/event', (request: AppointmentRequest) => {
    ownAppointment(store, request).appointment.eventIds = textOf(queryOf(request).event_id) || null;
    return {};
  });
}

function ownAppointment(store: Store, request: AppointmentRequest) {
  for (const vehicle of signedInAccount(store, request).vehicles) {
    const appointment = vehicle.appointments.find(({ id }) => id === numberOf(request.params.id));
    if (appointment) return { vehicle, appointment };
  }
  throw new Refusal(404, 'unknown_appointment', 'This appointment does not exist.');
}
