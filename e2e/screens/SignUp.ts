import type { Visit } from '../visit';

export class SignUp {
  constructor(readonly app: Visit) {}

  async fillInPersonalData(person: {
    name: string;
    surname: string;
    email: string;
    password: string;
  }): Promise<void> {
    const { page } = this.app;
    await page.getByLabel('Name', { exact: true }).fill(person.name);
    await page.getByLabel('Surname').fill(person.surname);
    await page.getByLabel('Email address').fill(person.email);
    await page.getByLabel('Password (min 8 characters)').fill(person.password);
    await this.app.press('Continue');
  }

  async selectBirthYear(year: number): Promise<void> {
    await this.app.page.getByLabel('Year').selectOption(String(year));
  }

  async selectCountry(country: string): Promise<void> {
    await this.app.page.getByLabel('Country').selectOption({ label: country });
  }

  async acceptTerms(): Promise<void> {
    await this.app.page.getByRole('checkbox', { name: /Terms of Use/ }).check();
  }

  async createAccount(): Promise<void> {
    await this.app.press('Create account');
  }
}
