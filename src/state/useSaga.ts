import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { cancelSaga, type Workflow } from './sagaActions';

/** The workflow of the first render, to be started with `runSaga`, and a function that ends its latest run. */
export function useSaga(workflow: Workflow) {
  const dispatch = useDispatch();
  const [pair] = useState(
    () => [workflow, () => void dispatch(cancelSaga(workflow.task))] as const,
  );
  return pair;
}
