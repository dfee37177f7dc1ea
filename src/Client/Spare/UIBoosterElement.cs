/*
 * Sums up what the player holds of one booster kind from three sources: plain boosters, renewing
 * ones and subscriptions still valid. Create starts the line hidden; after that each Refresh works
 * out amount, icon, tooltip and visibility from the player's data. SetIsActivating lets the owner
 * hold the icon back while it is on its way.
 */
using Client.Boosters;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Boosters;
using Simulation.Catalog;
using Simulation.Players;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Spare;

/// <summary>A line for one kind of booster, there only while the player has one.</summary>
public sealed class UIBoosterElement : Component
{
    public CustomType Type;

    /// <summary>The content of the subscriptions that count.</summary>
    public string IAPType = "";

    public string ValueFormat = "";
    public Label ValueText = null!;
    public Image IconImage = null!;
    public BoosterTimeRemainingTextProvider TextProvider = null!;

    public bool IsActivated { get; private set; }

    /// <summary>Its icon is still on the way to it.</summary>
    public bool IsActivating { get; private set; }

    public static UIBoosterElement Create(Spot parent, CustomType type, string iapType = "", string valueFormat = "")
    {
        var look = Amount.Create(parent, TextStyle.Value).Hidden();
        var element = new UIBoosterElement { Type = type, IAPType = iapType, ValueFormat = valueFormat, TextProvider = new() };
        (element.IconImage, element.ValueText) = (look.Picture, look.Value);
        return look.WithTooltip(element.TextProvider).Object.Add(element);
    }

    public void Refresh()
    {
        // Without a player the line keeps its last state.
        if (PlayerData.Client is not { } player) return;

        var boosters = player.Boosters.Select(static proxy => proxy.Booster).OfType<Booster>().Where(IsRelated).ToList();
        var renewing = player.SubBoosters.Select(static proxy => proxy.Booster).OfType<SubBooster>().Where(IsRelated).ToList();
        var subscriptions = player.Subscriptions.FindAll(held => held.Info.ContentType == IAPType && held.ValidUntil > Timestamp.Now);
        // Of the boosters only the driver kinds carry an amount to add: subscriptions worth 2 and
        // a Drivers booster of 3 give 5, and "+{0}" shows "+5". For the other kinds, being held is
        // enough.
        var total = subscriptions.Sum(static held => held.Info.ContentAmount)
            + boosters.OfType<Booster.Drivers>().Sum(static booster => booster.Amount)
            + renewing.OfType<SubBooster.SubDrivers>().Sum(static booster => booster.Amount);

        ValueText.Text = total < 1 ? "" : string.Format(ValueFormat, total);
        IconImage.Sprite = AssetManager.Instance.Graphic.GetIconFromCustomType(Type);
        // Of each source, the one that ends last speaks in the tooltip.
        SetupTextProvider(
            subscriptions.MaxBy(static held => held.ValidUntil), boosters.MaxBy(static booster => booster.EndStamp),
            renewing.MaxBy(static booster => booster.EndStamp));
        // IsActivated still holds the result of the previous Refresh here, because the next line
        // overwrites it. So the icon is hidden only when the line is new, and swapping the two
        // lines would break that.
        if (IsActivating && !IsActivated) IconImage.SetActive(false);
        Object.SetActive(IsActivated = boosters.Count + renewing.Count + subscriptions.Count > 0);
    }

    /// <summary>The drivers have several sources, so none speaks for them.</summary>
    public void SetupTextProvider(IAPSubscriptionData? subscription, Booster? booster, SubBooster? subBooster) =>
        (TextProvider.Subscription, TextProvider.Booster, TextProvider.SubBooster) =
            Type == CustomType.ExtraDrivers && IAPType == "Drivers" ? default : (subscription, booster, subBooster);

    public void SetIsActivating(bool state)
    {
        // Refresh can hide the icon but does not show it again, so it must come back here when
        // activating ends.
        if (!state) IconImage.SetActive(true);
        IsActivating = state;
    }

    private bool IsRelated(Booster booster) => booster.IsOfType(Type);
}
