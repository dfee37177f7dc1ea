/*
 * Draws the daily present and gives it on a click. The base class calls OfferOn only while the
 * present can be had, and DoClaimReward checks this again. Clip and Give can be overridden for
 * other rewards.
 */
using Client.Hud;
using Client.Rewards.Flights;
using Client.Sounds;
using Client.Widgets;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>The shop's present of the day.</summary>
    public class RewardCard : ShopCardData
    {
        public void DoClaimReward()
        {
            if (!IsPurchaseable()) return;

            ParticleAttractorGlobal.Current?.Invoke();
            // Clip looks up the current product, which must exist, so it is read before Give.
            AudioManager.Current?.PlayOneShot(Clip);
            Give();
            ResourceUIHandler.Current?.UpdateShopBadge();
        }

        protected virtual UIAudioTypes Clip => DailyRewardContainer.ShopReward.GetCurrentProduct()!.Reward.GetClip();

        protected virtual void Give() => Player.ShopRewards.GiveReward(Sandbox, Card.ActivateParticles);

        protected override void OfferOn(UILoopListItemCard element)
        {
            (element.OnTapCard, element.Look.Stage.Tone) = (DoClaimReward, Tone.Pink);
            element.ShowPurchaseButton(Say("General/CLAIM_TEXT"), "Gift");
        }
    }
}
