/*
 * Holds what calendar cells and streak steps share in showing one reward on a tile. Wear joins a
 * finished tile to its element and adds that to the scene. SetupStateful then binds an entry, and
 * UpdateStatus paints the state and background the subclass has chosen; it comes second, since it
 * refreshes what SetupStateful has set.
 */
using Client.Rewards;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Rewards;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.DailyRewards;

/// <summary>An entry with one reward, on a tile.</summary>
public abstract class UIDailyRewardSingle : UIDailyRewardBase<DailyRewardContainer>
{
    public RewardTile Look = null!;
    public UIStatefulMiniReward StatefulReward = null!;

    /// <summary>
    /// The caller's initializer has run by now, so its own marks exist before the tick is created.
    /// The element joins the holder last, with its fields filled.
    /// </summary>
    protected static TElement Wear<TElement>(Spot holder, RewardTile tile, TElement element) where TElement : UIDailyRewardSingle
    {
        (element.Look, element.StatefulReward, element.MainElement) = (tile, UIStatefulMiniReward.Create(tile), tile.Stage.Object);
        element.ClaimedIcon = PlaceMark(CreateWaitingMark(tile));
        tile.Clickable(element.OnTapped);
        return holder.Object.Add(element);
    }

    /// <summary>Where the tick is, and turning round its middle.</summary>
    protected static SceneObject PlaceMark(Marker mark)
    {
        var rect = mark.At(Alignment.UpperRight, 12, 12, 34, 34).Get<UiRect>()!;
        rect.Pivot = new(0.5f, 0.5f);
        return mark.Object;
    }

    protected void SetupStateful(DailyRewardContainer? container, Func<DailyRewardContainer, bool> highlight)
    {
        if (container is null)
        {
            StatefulReward.Hide();
            return;
        }

        // Both conditions are functions over the entry, not values, so evaluating them later
        // reflects a claim made since the setup.
        StatefulReward.SetReward(container.Reward, () => highlight(container), () => container is { Claimable: true, Missed: false } or { Claimed: true });
        Look.Amount.Say(Term.Of(() => (container.Claimed ? container.Reward.GetNameOnceTaken() : null) ?? WriteAmount(container.Reward)));
    }

    /// <param name="state">Decides about paper and amount.</param>
    /// <param name="background">Has more to tell apart than the tile knows.</param>
    protected void UpdateStatus(RewardState state, Sprite background)
    {
        UpdateAlpha();
        Look.State = state;
        StatefulReward.UpdateBackground(background);
        StatefulReward.Refresh();
        SetAnimation(state == RewardState.Ready, ClaimedIcon);
    }

    /// <summary>
    /// Extra drivers must precede the general booster case or they would lose their count: two of
    /// them give "2×" and the time. A null or empty single value falls back to the short form of
    /// the full value.
    /// </summary>
    private static string WriteAmount(Reward reward) => reward switch
    {
        BoosterReward { Value: { BoosterType: CustomType.ExtraDrivers } drivers } =>
            $"{drivers.Amount}×{drivers.Timespan.ToStringLocalizedReadableShortPartial()}",
        BoosterReward booster => booster.Value.Timespan.ToStringLocalizedReadableShortPartial(),
        VehicleReward vehicle => string.Format(LocalizedTerms.Utility.COUNT_TIMES_PARAM_0, vehicle.Value.Amount),
        _ => reward.GetRewardValueSingle() is { Length: > 0 } amount ? amount : reward.GetRewardValue(doShort: true),
    };
}
