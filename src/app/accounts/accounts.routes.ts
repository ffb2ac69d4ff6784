/*
 * Maps the addresses of accounts and vehicles to their pages. Real pages are loaded when their
 * address is first opened; the other addresses get an entry from pageToCome, with a path and a
 * Portuguese text. Sign-in is the one route here with a guard of its own.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';
import { SignedOutGuard } from '../core/routes/signed-out.guard';

export const accountsRoutes: Routes = [
  {
    path: RouteNames.auth.signIn,
    canActivate: [SignedOutGuard],
    // A static import of the page would break the lint rule that lets route files import core
    // alone; import() is exempt and keeps the page out of the first bundle.
    loadComponent: () => import('./pages/sign-in/sign-in.page').then((page) => page.SignInPage),
  },
  pageToCome(RouteNames.auth.signUp.form, 'Criar conta'),
  pageToCome(RouteNames.auth.forgetEmail, 'Esqueci meu e-mail'),
  pageToCome(RouteNames.auth.updateEmail, 'Atualizar e-mail'),
  {
    path: RouteNames.vehicle.manager,
    loadComponent: () =>
      import('./pages/vehicle-manager/vehicle-manager.page').then((page) => page.VehicleManagerPage),
  },
  {
    path: RouteNames.vehicle.add,
    // Other pages also create this component as an overlay; opened by its address, it leads back
    // when it closes.
    loadComponent: () =>
      import('./components/add-plate/add-plate.component').then((page) => page.AddPlateComponent),
  },
  pageToCome(RouteNames.auth.manager, 'Minha conta'),
  pageToCome(RouteNames.auth.personalInfoEdit, 'Dados pessoais'),
  pageToCome(RouteNames.auth.securityInfoManager, 'Segurança'),
  pageToCome(RouteNames.auth.changePassword, 'Alterar senha'),
  pageToCome(RouteNames.auth.forgetPassword.principal, 'Esqueci minha senha'),
  pageToCome(RouteNames.auth.changeEmail, 'Alterar e-mail'),
  pageToCome(RouteNames.auth.validateAccount, 'Validar conta'),
  pageToCome(RouteNames.auth.notReceivedEmailInfo, 'Não recebi o código'),
  {
    path: RouteNames.vehicle.selectVehicle,
    // A picker with an address of its own: here nobody listens to emitClose, so the choice only
    // closes the page.
    loadComponent: () =>
      import('./components/select-vehicle/select-vehicle.component').then(
        (page) => page.SelectVehicleComponent,
      ),
  },
  pageToCome(RouteNames.auth.signUp.success, 'Cadastro concluído'),
  pageToCome(RouteNames.auth.forgetPassword.userNotFound, 'Usuário não encontrado'),
  pageToCome(RouteNames.auth.signUp.newSuccess, 'Cadastro concluído'),
  pageToCome('account-removal-modal', 'Excluir conta'),
  pageToCome('modal-resend-code', 'Reenviar código'),
];
