/** What is known of code that came over the air, in place of the code that was installed. */
export interface CodeUpdate {
  appVersion: string;
  label: string;
}

/** Stands in for the update service: the installed code runs, always. */
export const codeUpdate = {
  getRunning: async (): Promise<CodeUpdate | null> => null,
};
