/*
 * Passes the verdict on a company name to its dialog, tells shop orders from others, and closes
 * that dialog once new company details are granted.
 */
using Client.Companies;
using Client.Hud;
using Simulation.Events;

namespace Client.Startup;

public sealed partial class OrderPresenter
{
    public void CompanyNameTested(bool isAccepted) => UICompanyInformationDialog.Current?.NameTestResult(isAccepted);

    private static bool IsFromShop(Order order) => order is Order.Coins or Order.Fuel or Order.Pack or Order.Renewal;

    private static void ShowNewCompanyInfo()
    {
        ResourceUIHandler.Current?.UpdatePlayerName();
        if (UICompanyInformationDialog.Current is not { } dialog) return;

        dialog.IsPending = false;
        if (dialog.IsVisible) dialog.InstantHide();
    }
}
