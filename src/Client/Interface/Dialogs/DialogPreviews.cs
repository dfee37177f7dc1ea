/*
 * Opens dialogs with sample content, one method for each preview name. The message previews put a
 * UIDynamicDialog on a sample screen, and three of them then reach their message through
 * UIManager. ShowBonus and ShowExit call Show on the dialog that the sample screen returns.
 */
using Client.Flows;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Interface.Dialogs;

internal static class DialogPreviews
{
    [Preview("message-coins")]
    public static void ShowMissingCoins()
    {
        Sample.Screen<UIDynamicDialog>();
        UIManager.DoMissingSoftCurrency(12_400, 8, static () => { });
    }

    [Preview("message-tokens")]
    public static void ShowMissingTokens()
    {
        Sample.Screen<UIDynamicDialog>();
        UIManager.Instance.DoMissingVoyageTokens(new() { Type = PlayerToken.TokenType.Voyage, Amount = 3 });
    }

    [Preview("message-choice")]
    public static void ShowChoice()
    {
        Sample.Screen<UIDynamicDialog>();
        var factory = Sample.Company().FacilityList[0];
        // Because action is not null, the normal key shows beside the price of 14 and the cancel
        // key, and the window widens to 860.
        UIManager.GenericDialog.Show(
            "General/FACILITY_UPGRADING_TEXT", Term.Of("General/FACILITY_UPGRADING_DESC_PARAM_0", Term.Of(factory.GetLocalizedName)),
            "General/NAME_CREATOR_REROLL_TEXT", ObjectParams.Current.GetSprite("WarningIcon"), actionHC: null, action: static () => { }, cost: 14);
    }

    /// <summary>
    /// This overload fills in no action, so the key only closes the message and Enter answers it
    /// too.
    /// </summary>
    [Preview("message-bonus")]
    public static void ShowBonus() => Sample.Screen<UIDynamicDialog>().Show(
        "General/FIRST_SPENDER_BONUS_TITLE", "General/FREE_BONUS_DETAIL_TEXT", "General/OK_TEXT", Parameters.Current.FirstSpenderBonus);

    [Preview("quit")]
    public static void ShowExit() => Sample.Screen<UIExitDialog>().Show();
}
