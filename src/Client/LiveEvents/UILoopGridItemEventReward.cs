/*
 * Shows one reward in the shop's grid with its price, or as purchased. A tile can be filled again
 * and again: SetItemData writes each part anew, and Clear hides the card but leaves its cell in
 * place. The key and the picture both lead to OnTap, which runs the action from the last
 * SetItemData.
 */
using Client.Rewards;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.LiveEvents;

/// <summary>A card of the ticket shop.</summary>
public sealed class UILoopGridItemEventReward : Component
{
    public OfferCard Card = null!;
    public LevelMark RewardLevel = null!;
    public Marker PurchasedMark = null!;

    private Action? _onTap;

    public static UILoopGridItemEventReward Create(Spot parent)
    {
        var cell = Part.Box(parent, "offer").Sized(OfferCard.Width, OfferCard.Height);
        var card = OfferCard.Create(cell).Filling();
        var tile = new UILoopGridItemEventReward
        {
            Card = card,
            RewardLevel = LevelMark.Star(card.Stage, 56, hasRim: true).At(Alignment.UpperLeft, 6, 6),
            PurchasedMark = Marker.Create(card.Stage, Tone.Green, "CheckBold").At(Alignment.UpperRight, 8, 8, 48, 48),
        };
        card.Key.Calling(tile.OnTap);
        card.Stage.Clickable(tile.OnTap, growth: 0);
        return cell.Object.Add(tile);
    }

    public void SetItemData(Reward reward, int price, Action onTap, bool isPurchased)
    {
        var (vehicle, isSpecial) = (reward as VehicleRewardBase, UIEventShop.IsSpecial(reward));
        // Brings the card back after an earlier Clear.
        Card.SetActive(true);
        Card.Stage.Show(reward.GetImage(), isSpecial ? Tone.Gold : Tone.Teal);
        Card.IsSpecial = isSpecial && !isPurchased;
        (Card.Name.Text, Card.Value.Text) = isPurchased && reward.GetNameOnceTaken() is { } name
            ? (name, Texts.Translate("General/PURCHASED_TEXT"))
            : (EventOffers.GetShortName(reward), EventOffers.GetKind(reward));
        RewardLevel.SetActive(vehicle is not null);
        // Other rewards get 0, which isn't seen because their mark is hidden.
        RewardLevel.Level = vehicle?.Value.Level ?? 0;

        PurchasedMark.SetActive(isPurchased);
        // A purchased reward counts as affordable, so its price isn't shown as too high when there
        // is nothing left to pay.
        Card.Key.ShowPrice("ticket", LocalizationHelper.FormatBigLong(price), isPurchased || PlayerData.Client!.CouldPayEventTickets(price));
        Card.Key.Button.Interactable = !isPurchased;
        // Disabling the key isn't enough, as the picture stays clickable; without an action a tap
        // there does nothing.
        _onTap = isPurchased ? null : onTap;
    }

    /// <summary>A gap in the grid.</summary>
    public void Clear() => Card.SetActive(false);

    private void OnTap() => _onTap?.Invoke();
}
