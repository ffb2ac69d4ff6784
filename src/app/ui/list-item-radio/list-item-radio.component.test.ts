/*
 * Drives the list by tapping its Ionic radios, and checks both what it emits and what the radio
 * group holds afterwards. A test begins with create, which starts a new record of emitted values
 * in chosen; show then changes the initial value, and tap clicks a row by its index from 0.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { ListItemRadioComponent } from './list-item-radio.component';

describe('ListItemRadioComponent', () => {
  let fixture: ComponentFixture<ListItemRadioComponent>;
  let chosen: string[];

  async function create(initialValue: string | null): Promise<void> {
    fixture = TestBed.createComponent(ListItemRadioComponent);
    document.body.append(fixture.nativeElement);
    chosen = [];
    fixture.componentInstance.selectedChange.subscribe((value) => chosen.push(value));
    fixture.componentRef.setInput('items', [
      { value: 'a', label: 'Ticket <b onclick="steal()" style="color: red">1</b>' },
      { value: 'b', label: 'Ticket 2' },
      { value: 'c', label: 'Ticket 3', isDisabled: true },
    ]);
    await show(initialValue);
  }

  async function show(initialValue: string | null): Promise<void> {
    fixture.componentRef.setInput('initialValue', initialValue);
    await fixture.whenStable();
  }

  async function tap(at: number): Promise<void> {
    fixture.nativeElement.querySelectorAll('ion-radio')[at].click();
    await fixture.whenStable();
  }

  const selected = (): string | undefined => fixture.nativeElement.querySelector('ion-radio-group').value;

  it('chooses a row, clears it at the second tap and passes over disabled rows', async () => {
    await create(null);
    // Row 2 is disabled, so this tap leaves nothing in chosen.
    await tap(2);
    await tap(0);
    await tap(0);
    // The second tap on row 0 is emitted as ''. With null as the initial value nothing takes its
    // place, so the group ends up with undefined.
    expect(chosen).toEqual(['a', '']);
    expect(selected()).toBeUndefined();
  });

  it('returns to the initial value after the choice is cleared, without saying so', async () => {
    await create('a');
    await tap(0);
    // Only the clearing is emitted: 'a' comes back through the component's effect, which sets the
    // group's value and emits nothing.
    expect(chosen).toEqual(['']);
    expect(selected()).toBe('a');
  });

  it('takes an initial value that comes late, unless the user has chosen', async () => {
    await create(null);
    await show('a');
    expect(selected()).toBe('a');
    await tap(1);
    // By now the component holds 'b', which goes before any initial value, so 'c' has no effect.
    await show('c');
    expect(selected()).toBe('b');
    expect(chosen).toEqual(['b']);
  });

  it("keeps a label's colours and drops what could run", async () => {
    await create(null);
    expect(fixture.nativeElement.querySelector('b').outerHTML).toBe('<b style="color: red">1</b>');
  });
});
