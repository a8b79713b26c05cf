import { useQuery } from '@tanstack/react-query';
import { QUERIES } from '../net/QUERIES';
import { getLoyaltyPrograms } from './loyaltyRequests';

const PROGRAMS = { queryKey: [QUERIES.LOYALTY_PROGRAMS], queryFn: getLoyaltyPrograms };

/** The joined programs first. Every screen that opens asks anew. */
export const useGetLoyaltyProgramsQuery = () => useQuery(PROGRAMS);

export const useGetLoyaltyProgramByIdQuery = (programId: number | undefined) =>
  useQuery({ ...PROGRAMS, select: (programs) => programs.find(({ id }) => id === programId) });
