/*
 * Supplies the texts and the tooltip for the first-purchase gift out of one reward container. The
 * private Vehicle property steers all of it except the title: when the reward is no VehicleReward,
 * it is null and the other methods fall back to an empty string or null.
 */
using Simulation.Localization;
using Simulation.Rewards;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>The gift on top of the player's first purchase. Its texts speak of a vehicle, and are empty for anything else.</summary>
    public class BonusReward
    {
        public bool IsEnabled;
        public RewardParameters.RewardContainer RewardContainer = new();

        private VehicleRewardData? Vehicle => (RewardContainer.Reward as VehicleReward)?.Value;

        public string GetTitle() => LocalizedTerms.General.FREE_BONUS_DETAIL_TEXT;

        public string GetPromoText()
        {
            if (Vehicle is not { } vehicle) return "";
            // The reward must name a type that VehicleInfos holds; a missing variant is passed on
            // as an empty string.
            var name = LocalizationHelper.GetLocalizedName(Current.VehicleInfos[vehicle.Type!], vehicle.Variant ?? "");
            return string.Format(LocalizedTerms.Utility.DASHED_PARAMS_01, name, LocalizedTerms.General.FSB_PANEL_DESC);
        }

        public string GetDescription() =>
            Vehicle is null ? "" : $"{LocalizedTerms.General.EXCLUSIVE_TRUCK_TEXT}\n{RewardContainer.Reward.GetRewardValue(true)}";

        public (VehicleInfo Type, int Level)? GetTooltipData() => Vehicle is { } vehicle ? (Current.VehicleInfos[vehicle.Type!], vehicle.Level) : null;
    }
}
