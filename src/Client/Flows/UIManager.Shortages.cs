/*
 * Answers a payment that can't be made, with a way out that depends on what is missing. Coins can
 * be made up with notes in the dialog itself, notes and tokens lead through EnterShop to the shop,
 * fuel has its own prompt, and alliance currencies get warnings without a dialog. No balance is
 * checked here: the caller must have found the shortage first, as RefuelVehicle does. Without a
 * HUD the warnings are skipped, but the dialogs still come.
 */
using Client.Hud;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Flows;

// The words that the player hears when he can't pay for something. The counter that lacks flashes.
public sealed partial class UIManager
{
    private static ResourceUIHandler? Hud => ResourceUIHandler.Current;

    /// <param name="sc">The coins that are missing.</param>
    /// <param name="hc">The notes that make up for them.</param>
    /// <param name="attemptedAction">Runs if the player agrees.</param>
    public static void DoMissingSoftCurrency(long sc, int hc, Action attemptedAction)
    {
        var text = Term.Of("General/NOT_ENOUGH_SC_DESC_PARAM_01", LocalizationHelper.FormatLong(sc), LocalizationHelper.FormatInt(hc));
        // The count of notes goes in twice, once for the words on the key and once as a plain
        // number for the dialog.
        GenericDialog.Show(
            "General/NOT_ENOUGH_SC_TITLE", text, Term.Of("Utility/TYPE_NOTES_PLULAR_PARAM_0", hc), attemptedAction,
            ObjectParams.Current.GetSprite("MissingSoftCurrency"), hc);
        Hud?.CoinsWarning.ActivateWarning();
    }

    public static void DoMissingFuel()
    {
        ResourceUIHandler.PromptFuelPurchase();
        Hud?.FuelWarning.ActivateWarning();
    }

    public static void DoMissingAllianceCurrencies()
    {
        Hud?.NotebooksWarning.ActivateWarning();
        Hud?.PhonesWarning.ActivateWarning();
        Hud?.LaptopsWarning.ActivateWarning();
    }

    /// <param name="fromSource">The purpose of the notes; the shop reports it.</param>
    public void DoMissingHardCurrency(string fromSource = "")
    {
        Term title = "General/NOT_ENOUGH_HC_TITLE", text = "General/NOT_ENOUGH_HC_DESC";
        var picture = ObjectParams.Current.GetSprite("MissingHardCurrency");
        // A restricted shop gets no key to it, just the message. Without a HUD the pattern fails,
        // and the shop is offered.
        if (Hud is { ShopHUDElement.IsRestricted: true }) GenericDialog.Show(title, text, picture);
        else GenericDialog.Show(title, text, "General/ENTER_SHOP_TEXT", () => EnterShop(CardType.HC, fromSource), picture);
        GenericDialog.AllowEnter();
        Hud?.NotesWarning.ActivateWarning();
    }

    public void DoMissingVoyageTokens(PlayerToken token)
    {
        var name = Term.Of(token.GetLocalizedNamePlural);
        var text = Term.Of(() =>
        {
            var missing = Texts.Format("General/MISSING_CURRENCY_DESC_PARAM_0", LocalizationHelper.InSentence(token.GetLocalizedNamePlural()));
            return $"{missing}\n{Texts.Translate("General/NO_VOYAGETOKENS_TEXT")}";
        });
        // Set before Show, so that the dialog opens with the token counter among the visible parts
        // of the HUD.
        GenericDialog.GameState.VisibleUI = HUDFlags.ResourcesWithTokens;
        GenericDialog.Show(
            Term.Of("General/MISSING_CURRENCY_TITLE_PARAM_0", name), text, "General/ENTER_SHOP_TEXT",
            () => EnterShop(CardType.Token, source: null), ObjectParams.Current.GetTokenSprite(token.Type));
        GenericDialog.AllowEnter();
        Hud?.TokensWarning.ActivateWarning();
    }

    /// <summary>
    /// Category and source are set before the shop is shown. A null source, as for tokens, leaves
    /// the shop's former NavigationSource in place.
    /// </summary>
    private static void EnterShop(CardType category, string? source)
    {
        if (GameShop is not { } shop) return;

        shop.NavigateTo(category);
        if (source is not null) shop.NavigationSource = source;
        shop.Show();
    }
}
