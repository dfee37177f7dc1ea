/*
 * Turns a developer's gift into a reward card that can be claimed once. The constructor copies the
 * pictures, while visibility and purchase ask the player's record each time, so the card goes as
 * soon as the gift is marked there as claimed.
 */
using Simulation.Configuration;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Sounds;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping.Cards;

/// <summary>Notes that every player gets once.</summary>
public sealed class DeveloperGiftCard : UIGameCard.RewardCard
{
    private readonly Parameters.DeveloperGift _developerGift;

    public DeveloperGiftCard(Parameters.DeveloperGiftCardData data, Reward reward, Parameters.DeveloperGift gift)
    {
        (_developerGift, Clip) = (gift, reward.GetClip());
        (ProductID, Type) = ("DEVELOPER_GIFT", data.CardType);
        // Looked up by a shared key and not by the gift, so these cards get the same place in the
        // order.
        OrderValue = ShopItem.GetOrderIndex(Parameters.CollectionHC, Parameters.DeveloperGiftCardData.OrderValue);
        (IconSprite, ValueSprite) = (reward.GetImage(), reward.GetIcon());
        Title = data.GetTitle;
        PrimaryValueText = () => $"{data.Amount}";
        IsPurchaseable = IsVisible = () => !HasBeenClaimed;
    }

    /// <summary>
    /// A gift with no entry in the record counts as unclaimed.
    /// </summary>
    public bool HasBeenClaimed => PlayerData.Client!.DeveloperGiftsClaimed.GetValueOrDefault(_developerGift);

    protected override UIAudioTypes Clip { get; }

    protected override void Give() => ShopRewards.ClaimGift(SandboxData.Client!, _developerGift, Card.ActivateParticles);
}
