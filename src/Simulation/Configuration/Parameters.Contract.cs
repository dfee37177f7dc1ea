using Engine.Pictures;
using Newtonsoft.Json;
using Simulation.Catalog;
using Simulation.Contracts.Actions;
using Simulation.Localization;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A timed task for a contract slot. An offered contract carries a copy of this record.</summary>
    public class Contract
    {
        /// <summary>Where big numbers begin to be shortened in a contract's texts.</summary>
        public const int BIG_NUMBER_FORMAT_START_FACTOR = 4;

        /// <summary>Replaces the terms that follow from the contract's place in the catalog.</summary>
        public string? LocalizationKey;

        public bool Enabled = true;
        public int Weight = 100;
        public int ID;
        public ContractTier Tier;
        public IconType Icon;
        public string Name = "";
        public string Description = "";
        public ContractRating OneStarRating = null!;
        public ContractRating TwoStarRating = null!;
        public StaticContractRating ThreeStarRating = null!;

        /// <summary>The count that is the whole task.</summary>
        public int CompletionCount;

        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public ContractActionData? ActionData;

        /// <summary>The time for which the contract is not offered again.</summary>
        public QelTimespan Cooldown;

        public QelTimespan TimeLimit;

        public ContractRating[] GetRatings() => [OneStarRating, TwoStarRating, ThreeStarRating];
        public int GetRatingRequiredCount(ContractRating rating) => rating.GetRequiredCount(CompletionCount);

        /// <summary>The reward for the best star earned so far; none before the first one.</summary>
        public ContractReward? GetReward(int count) => Array.FindLast(GetRatings(), rating => GetRatingRequiredCount(rating) <= count)?.Reward;

        public int CompletedRewardCount(int count) => GetRatings().Count(rating => GetRatingRequiredCount(rating) <= count);

        /// <summary>No star may ask for less than the one before.</summary>
        public bool AreRatingCountsValid() =>
            GetRatingRequiredCount(OneStarRating) <= GetRatingRequiredCount(TwoStarRating)
            && GetRatingRequiredCount(TwoStarRating) <= GetRatingRequiredCount(ThreeStarRating);

        /// <summary>0 to 1. Each star has a third of the bar, however much it asks for.</summary>
        public float EvaluateProgress(int count)
        {
            var ratings = GetRatings();
            var progress = 0f;
            var previous = 0;
            foreach (var rating in ratings)
            {
                var required = GetRatingRequiredCount(rating);
                if (required != previous) progress += 1f / ratings.Length * Math.Clamp(((float)count - previous) / (required - previous), 0, 1);
                previous = required;
            }
            return progress;
        }

        public Contract Copy(bool copyID)
        {
            var copy = new Contract
            {
                LocalizationKey = LocalizationKey,
                ID = ID,
                Tier = Tier,
                Name = Name,
                Description = Description,
                OneStarRating = OneStarRating.Copy(),
                TwoStarRating = TwoStarRating.Copy(),
                ThreeStarRating = ThreeStarRating.Copy(),
                CompletionCount = CompletionCount,
                ActionData = ActionData?.Copy(),
                Cooldown = Cooldown,
                TimeLimit = TimeLimit,
            };
            if (!copyID) copy.GenerateID();
            return copy;
        }

        /// <summary>Gives the contract an ID that no configured one has.</summary>
        public void GenerateID()
        {
            List<int> existing = [0, .. Current.Contracts.Select(contract => contract.ID)];
            do ID = Dice.Shared.Range(int.MinValue, int.MaxValue);
            while (IsIdTaken(existing, ID));
        }

        public static bool IsIdTaken(List<int> existingIDs, int id) => existingIDs.Contains(id);

        public string GetLocalizedName() => Translate("_NAME");
        public string GetLocalizedDesc() => Translate("_DESC");

        public Sprite? GetContractIconSprite() => Icon == IconType.Custom
            ? throw new NotSupportedException("Custom Icon Type not yet implemented!")
            : AssetManager.Instance.Graphic.GetContractActionIcon(ContractActionTypeFromActionData());

        public ContractActionTypes ContractActionTypeFromActionData() => ActionData switch
        {
            TransportData => ContractActionTypes.Transport,
            SpendData => ContractActionTypes.Spend,
            VehicleLevelUpData => ContractActionTypes.VehicleLevelUp,
            CityLevelUpData => ContractActionTypes.CityLevelUp,
            RoadLevelUpData => ContractActionTypes.RoadLevelUp,
            CompleteRequestData => ContractActionTypes.CompleteRequest,
            _ => ContractActionTypes.None,
        };

        private string Translate(string ending)
        {
            if (!string.IsNullOrEmpty(LocalizationKey)) return Texts.Translate(LocalizationKey + ending);

            var place = Current.Contracts.FindIndex(contract => contract.ID == ID);
            return Texts.Translate((place < 0 ? "" : $"Parameters/CONTRACT_{place:000}") + ending);
        }

        public enum ContractTier { Undefined, Bronze, Silver, Gold }

        public enum IconType { Action, Custom }
    }
}
