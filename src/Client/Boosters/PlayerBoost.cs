/*
 * Shows one booster as a disc with an icon, a tooltip and, for the drivers, a count. Create builds
 * it hidden and transparent; afterwards PlayerBoostHolder calls RefreshData, asks IsActiveCheck,
 * and then either runs Setup or switches the disc off. The refresh, the check and the count all go
 * through the same DataProvider.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Boosters;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Boosters;

/// <summary>The disc of one kind of booster.</summary>
public sealed class PlayerBoost : CustomButton
{
    public const float Size = 36;

    public BoosterType type;
    public BoostIconManager iconManager = null!;

    /// <summary>Only the drivers have a count.</summary>
    [Optional] public BoostBadgeManager? badgeManager;

    [NotAuthored] public bool IsActive { get; private set; }

    /// <summary>An icon is flying here; the disc stays as it is until that has landed.</summary>
    [NotAuthored] public bool IsWaitingForEffect { get; set; }

    public BoosterType Type => type;
    /// <summary>
    /// Relies on the order of the enum: every value from AllianceCityRequestGeneration on counts as
    /// an alliance booster, so a new personal one must come before it.
    /// </summary>
    public bool IsAlliance => type >= BoosterType.AllianceCityRequestGeneration;
    /// <summary>
    /// Made on first use with the type of that moment; a later change of type doesn't reach it.
    /// </summary>
    public BoostDataHandler DataProvider => field ??= new(type);

    public static PlayerBoost Create(Spot row, BoosterType type)
    {
        var isCounted = type == BoosterType.ExtraDrivers;
        // The drivers' disc is 36 + 24 = 60 wide to make room for the count, the others 36.
        var place = Part.Box(row, $"{type}").Wide(isCounted ? Size + 24 : Size).High(Size).Hidden();
        var boost = new PlayerBoost { type = type, iconManager = BoostIconManager.Create(place) };
        boost.canvasGroup = place.Object.Add(new UiGroup { Alpha = 0 });
        if (isCounted) boost.badgeManager = BoostBadgeManager.Create(place);
        return place.Object.Add(boost).WithTooltip(new PlayerBoostTextProvider { playerBoost = boost }, UIPivot.Bottom);
    }

    /// <summary>The disc fades in when it is set up, not when it starts.</summary>
    public override void Init() { }

    public CustomType GetTypeAsCustomType() => DataProvider.GetCustomTypeFromBoosterType();
    public bool IsActiveCheck() => IsAlliance ? DataProvider.IsAllianceBoostActive() : DataProvider.IsStandardBoostActive();

    public void RefreshData()
    {
        if (IsAlliance)
        {
            DataProvider.RefreshAllianceBoosterData();
            return;
        }

        // Each combining step follows the refresh of its own data, or it would work on old values.
        DataProvider.RefreshRelatedBoosterData();
        DataProvider.CombineRelatedBoosterData();
        DataProvider.RefreshRelatedSubscriptionData();
        DataProvider.CombineRelatedSubscriptionData();
    }

    /// <param name="isEffect">The icon that it waits for has landed.</param>
    public void Setup(bool isEffect)
    {
        // A regular update passes false and leaves a waiting disc alone; the landing passes true,
        // which ends the waiting and shows the disc.
        if (IsWaitingForEffect && !isEffect) return;

        IsWaitingForEffect = false;
        SetBadgeActive(true);
        SetIconActive(true);
        SetActive(true);
        FadeIn();
    }

    public void SetActive(bool active) => Object.SetActive(IsActive = active);

    public void SetIconActive(bool active)
    {
        if (active) iconManager.Setup(type, IsAlliance);
        else iconManager.DisableIcon();
    }

    public void SetBadgeActive(bool active)
    {
        if (active) badgeManager?.SetupBadge(DataProvider.GetTotalValue());
        else badgeManager?.DisableBadge();
    }
}
