/*
 * Prices and carries out one offer that raises a group of vehicles of one type to a target level.
 * The upgrades' costs in coins are summed, turned into notes through the player's data and then
 * discounted, anew at each call. The prices in notes and Purchase need PlayerData.Client to be
 * set.
 */
using Client.Services.Analytics;
using Client.Sounds;
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.Hud.Offers;

public sealed partial class UIOfferElement
{
    /// <summary>Worked out when it is asked for, and stored nowhere.</summary>
    public sealed class VehicleOffer(Parameters.VehicleInfo type, List<VehicleData> relatedVehicles, int targetLevel)
    {
        public List<VehicleData> RelatedVehicles { get; } = relatedVehicles;
        public int TargetLevel { get; } = targetLevel;
        public string ID => $"{type.Type}_Offer";

        /// <summary>The type that unlocks last comes first.</summary>
        public int GetPriority() => RelatedVehicles.Count == 0 ? 0 : type.LevelInfos[0].UnlockPlayerLevel;

        /// <summary>
        /// Each cost is widened to long before the sum, so a large group can't overflow an int.
        /// </summary>
        public long GetCostSC() => RelatedVehicles.Sum(vehicle => (long)vehicle.GetUpgradeUpCostCoinsFromTo(TargetLevel));
        public int GetCostHC() => PlayerData.Client!.GetNotesEquivalent(GetCostSC());
        /// <summary>
        /// Fractions of a note are dropped: a multiplier of 0.3 on 99 notes gives 69.3, so 69 are
        /// charged.
        /// </summary>
        public int GetCostDiscountedHC() => (int)MathF.Floor((1 - Parameters.Current.VehicleOffer.DiscountMultiplier) * GetCostHC());
        public string GetOfferTargetName() =>
            RelatedVehicles is [var first, ..] ? LocalizationHelper.GetLocalizedName(first, forceBaseName: true) : "";
        public Sprite? GetOfferSprite() => GetSprite(TargetLevel);
        public Sprite? GetRelatedSpriteBaseLevel() => GetSprite(level: 1);

        public void Purchase(Action? onComplete)
        {
            // Worked out once, so that the payment, the upgrade and the analytics all carry the
            // same amount.
            var notes = GetCostDiscountedHC();
            // Payment comes first: if it fails, nothing is upgraded and onComplete isn't called.
            if (!PlayerData.Client!.TryPayNotes(notes, "VehicleUpgradeOffer")) return;

            VehicleData.UpgradeVehicles(RelatedVehicles.ConvertAll(static vehicle => vehicle.ID), TargetLevel, type.Type, Price.NewNotePrice(notes));
            onComplete?.Invoke();
            // This needs at least one related vehicle. Its variant names the sale, or the type
            // does if the variant is null or empty.
            var name = RelatedVehicles[0].Variant is { Length: > 0 } variant ? variant : type.Type;
            AnalyticsManager.PurchaseVehicleUpgradeOffer(name, "NavigationSource", notes);
            AudioManager.Current?.PlayOneShot(UIAudioTypes.UpgradeVehicle);
        }

        public override string ToString() => $"VehicleOffer{type.Type}{TargetLevel}";

        private Sprite? GetSprite(int level) => RelatedVehicles.Count == 0 ? null : VehicleData.GetLevelSprite(level, type, "");
    }
}
