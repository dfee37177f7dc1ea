using Client.Companies;
using Client.Hud;

namespace Client.Startup;

public sealed partial class OrderPresenter
{
    public void CompanyNameTested(bool isAccepted) => UICompanyInformationDialog.Current?.NameTestResult(isAccepted);

    private static void ShowNewCompanyInfo()
    {
        ResourceUIHandler.Current?.UpdatePlayerName();
        if (UICompanyInformationDialog.Current is not { } dialog) return;

        dialog.IsPending = false;
        if (dialog.IsVisible) dialog.InstantHide();
    }
}
