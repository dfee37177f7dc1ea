/*
 * Shows one row of an offer's card, with icon, text, level star and a mark for the vehicle
 * tooltip. Set, SetStarter, SetSubscriptionHeadliner and SetSubscription choose picture and text,
 * and all go through Show, which resets every part of the row, so a row can be reused for another
 * kind of reward. The GetRewardText overloads make the texts; those for rewards need a client
 * player, because some amounts depend on the player's progress.
 */
using Client.Garage;
using Client.Shopping.Cards;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>One line of an offer's card: a reward, or a benefit of a subscription.</summary>
public sealed class UISegmentedOfferRewardElement2 : Component
{
    public Image Icon = null!;
    public Label Label = null!;

    /// <summary>In place of the label for currencies on starter cards: amount and name, in the order of the language.</summary>
    public Label AmountText = null!;

    public LevelMark LevelParent = null!;
    public UIVehicleTooltipTarget VehicleTooltipTarget = null!;
    /// <summary>
    /// Read when the row is filled, so a change counts from the next fill on.
    /// </summary>
    public bool UseVehicleTooltip = true;

    private static PlayerData Player => PlayerData.Client!;

    public static UISegmentedOfferRewardElement2 Create(Spot column)
    {
        var row = Part.Row(column, "reward", 8).High(52).Padded(12, 0);
        Part.Ground(row, "plate/counter");
        return row.Object.Add(new UISegmentedOfferRewardElement2
        {
            Icon = Part.Slot(row).Sized(56, 56),
            AmountText = TextStyle.Counter.Write(row),
            Label = TextStyle.Counter.Write(row).Wide(0).Stretching(),
            LevelParent = LevelMark.Star(row, 44, hasRim: true),
            VehicleTooltipTarget = CardParts.CreateInfoMark(row, new UIVehicleTooltipTarget()),
        });
    }

    /// <summary>
    /// Entity rewards give count and name, other rewards a bare number.
    /// </summary>
    public static string GetRewardText(Parameters.PlayerBundleReward bundleReward, bool isEntityReward, bool singleLineText)
    {
        if (isEntityReward)
        {
            var (count, name) = (bundleReward.GetValueText2(false), bundleReward.GetValueText1(Player, false));
            // Trim removes the line break that would be left over when one of the two is empty: no
            // count and the name "Van" give "Van", not an empty line above it.
            return singleLineText ? LocalizationHelper.FormatCount(count, name) : $"{count}\n{name}".Trim();
        }

        var isWorthOfNotes = bundleReward.Type == Parameters.PlayerRewardType.CoinsByNoteValue;
        // For CoinsByNoteValue, IntValue is an amount of notes, which is converted into coins for
        // this player.
        return LocalizationHelper.FormatBigLong(isWorthOfNotes ? Player.GetCoinsEquivalent(bundleReward.IntValue) : bundleReward.IntValue);
    }

    /// <summary>As a starter card says it.</summary>
    public static string GetRewardText(Parameters.PlayerBundleReward bundleReward)
    {
        // Which text goes where depends on the type. Drivers and fuel capacity put the first in
        // the amount's place, while garage capacity uses the second as a format string for the
        // places gained. For currencies just the second is returned, as SetStarter adds the first
        // itself.
        var (first, second) = (bundleReward.GetValueText1(Player, false), bundleReward.GetValueText2(false));
        return bundleReward.Type switch
        {
            Parameters.PlayerRewardType.DriverCount or Parameters.PlayerRewardType.FuelPoolCapacity =>
                LocalizationHelper.FormatAmount($"<color=#FED71EFF>{first}</color>", second),
            Parameters.PlayerRewardType.GarageCapacity => string.Format(second, GetGarageGain(bundleReward.IntValue)),
            Parameters.PlayerRewardType.Vehicle => LocalizationHelper.FormatCount($"<color=#FED71EFF>{bundleReward.IntValue}</color>", first),
            Parameters.PlayerRewardType.Token => GetRewardText(bundleReward, false, true),
            Parameters.PlayerRewardType.Ship => GetRewardText(bundleReward, true, true),
            _ => IsCurrency(bundleReward) ? second : "",
        };
    }

    /// <summary>The text for a subscription's benefit; the frames for the company's logo have none.</summary>
    public static string GetRewardText(string type, int amount) => type.EndsWith("Profile", StringComparison.Ordinal)
        ? ""
        : new IAPDataClasses.SubscriptionAndAmount { Type = type, Value = amount }.GetLocalizedText();

    public void Set(Parameters.PlayerBundleReward reward, bool useDefaultSprite) =>
        Show(reward.GetSprite(useDefaultSprite), () => GetRewardText(reward, reward is Parameters.ThingBundleReward, true), reward);

    public void SetStarter(Parameters.PlayerBundleReward reward)
    {
        // Has to come first: Show turns the label on and the amount off, which the lines below
        // reverse for a currency.
        Show(reward.GetSprite(useDefault: true), () => GetRewardText(reward), reward);

        if (!IsCurrency(reward)) return;
        Label.SetActive(false);
        AmountText.SetActive(true);
        AmountText.Say(Term.Of(() => LocalizationHelper.FormatAmount($"<color=#FFEC4B>+{reward.GetValueText1(Player, false)}</color>", GetRewardText(reward))));
    }

    /// <summary>
    /// Passing no reward leaves the level star and the tooltip mark hidden.
    /// </summary>
    public void SetSubscriptionHeadliner(Parameters.InAppProduct data) => Show(data.GetIconSprite(), data.GetLocalizedName, null);

    public void SetSubscription(IAPDataClasses.SubscriptionAndAmount reward) =>
        Show(new("solid/CheckBold/green"), () => GetRewardText(reward.Type, reward.Value), null);

    /// <summary>
    /// Decides both the text of a starter row and whether it stands in AmountText, so a type added
    /// here needs a name in its second value text.
    /// </summary>
    private static bool IsCurrency(Parameters.PlayerBundleReward reward) => reward.Type
        is Parameters.PlayerRewardType.Coins or Parameters.PlayerRewardType.CoinsByNoteValue
        or Parameters.PlayerRewardType.Fuel or Parameters.PlayerRewardType.Notes;

    /// <summary>
    /// Climbs the given number of levels and stays on the last when there is no next. With 20
    /// places now, 25 on the top level just above and 3 levels to gain, the result is 5; on the top
    /// level it is 0.
    /// </summary>
    private static int GetGarageGain(int levels)
    {
        var reached = Player.GarageLevelInfo;
        for (var i = 0; i < levels; i++) reached = reached.NextLevel ?? reached;
        return reached.Capacity - Player.GarageLevelInfo.Capacity;
    }

    private void Show(Sprite? picture, Func<string> text, Parameters.PlayerBundleReward? reward)
    {
        // Stays 0 when there is no reward, since HasExtraValue isn't called then.
        var level = 0;
        Icon.Sprite = picture;
        Label.SetActive(true);
        Label.Say(Term.Of(text));
        AmountText.SetActive(false);
        LevelParent.SetActive(reward?.HasExtraValue(out level) == true);
        LevelParent.Level = level;

        VehicleTooltipTarget.SetActive(UseVehicleTooltip && reward is Parameters.VehicleBundleReward);
        // The tooltip needs the vehicle's data and the same level as the star; other rewards leave
        // the old data behind a hidden mark.
        if (reward is not Parameters.VehicleBundleReward vehicle) return;
        (VehicleTooltipTarget.VehicleInfo, VehicleTooltipTarget.Level) = (Parameters.Current.VehicleInfos[vehicle.VehicleType], level);
    }
}
