using Client.Interface.Dialogs;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>Shell: offers what the player is short of.</summary>
public sealed partial class PurchasePrompt : UIDialog<PurchasePrompt>
{
    public void SetContents(
        Parameters.PurchasedCurrencyConversion[] products, Parameters.InAppProduct[] inAppProducts, string collectionKey, string title)
    { }

    public void SetFuels(
        Parameters.PurchasedCurrencyConversion? pccProduct, Parameters.InAppProduct? inAppProduct, string collectionKey, string title, CardType type)
    { }

    public bool IsPending { get; set; }

    public void Refresh() { }
    public void ShowDriverPrompt() { }
    public void ShowFuelPrompt() { }
}
