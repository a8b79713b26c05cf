/** A delivery window as the server sends it. */
export interface ServerTimeSlot {
  time_slot_id: number;
  /** "MM/dd/yyyy", at the address. */
  date: string;
  available: boolean;
  start_time: string;
  end_time: string;
  /** The hours at the address, such as "3pm". */
  start: string;
  end: string;
}

/** A window to choose, with its hours written "3 pm". */
export interface TimeSlot extends ServerTimeSlot {
  /** The address's UTC offset; empty where none was given. */
  time_zone: string;
  description: string;
  /** Made of two of the server's windows. */
  extendedWindow: boolean;
  /** The very first of the wide windows, which names only its end. Plain windows have no such mark. */
  isDayFirstWindow?: boolean;
}

export interface TimeSlotDay {
  date: string;
  timeSlots: TimeSlot[];
}
