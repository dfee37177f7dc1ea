/*
 * Bundle rewards that stand for a thing with a number of its own: a vehicle, a building or a ship.
 * The shared base hands nothing out in GiveReward and holds the checks and the count text that the
 * three kinds build on. Each kind stores a type name and looks its record up on demand, in the
 * parameters for vehicles and ships and in ObjectParams for buildings. The display methods of
 * vehicles and ships index by type and level without a check of their own, so they rely on data
 * that IsValid has accepted.
 */
using Engine.Pictures;
using Newtonsoft.Json;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>Something of a bundle that needs a number. The server makes it, and tells by an event of its own.</summary>
    public abstract class ThingBundleReward : PlayerBundleReward
    {
        public override bool IsResource => false;

        public override void GiveReward(SandboxData sandbox, bool doublePurchaseValue, bool isPurchase) { }
        public override Vector2 GetAnchorMin() => new(0, 0);
        public override Vector2 GetAnchorMax() => new(1, 1);

        /// <summary>How many; nothing for a single one.</summary>
        public override string GetValueText2(Color color, bool useColor) => IntValue < 2 ? "" : DescribeCount(color, useColor);

        /// <summary>
        /// Puts IntValue into the localized count pattern and wraps it in the color only on
        /// request, so plain text stays free of color marks.
        /// </summary>
        protected string DescribeCount(Color color, bool useColor)
        {
            var count = string.Format(LocalizedTerms.Utility.COUNT_TIMES_PARAM_0, IntValue);
            return useColor ? count.InColor(color) : count;
        }

        protected bool HasType(PlayerRewardType type) => Want(Type == type, Type, $"is unsupported for {GetType().Name}");

        /// <summary>
        /// Levels count from 1, so with 5 levels 1 to 5 pass and 0 and 6 fail. With 0 levels
        /// nothing passes.
        /// </summary>
        protected bool HasLevel(int level, int levels, string type) =>
            Want(level >= 1 && level <= levels, "Level", level, "doesn't exist in LevelInfos for", type, $"in {GetType().Name}");
    }

    public class VehicleBundleReward : ThingBundleReward
    {
        public int LevelValue;
        public string? Variant;
        public string VehicleType = "";

        /// <summary>Empty for the plain type.</summary>
        [JsonIgnore] public string VariantName => Variant is null or "No string" ? "" : Variant;

        /// <summary>
        /// Indexing throws for a type that the table lacks, which is why IsValid looks the type up
        /// with GetValueOrDefault instead.
        /// </summary>
        private VehicleInfo Vehicle => Current.VehicleInfos[VehicleType];

        public override bool IsValid()
        {
            var info = Current.VehicleInfos.GetValueOrDefault(VehicleType);
            // The single & evaluates all three checks even after one fails, so a record with
            // several mistakes has each of them tested. An unknown type leaves info null, which
            // counts as 0 levels and fails the level check too.
            return HasType(PlayerRewardType.Vehicle)
                & Want(info is not null, "Vehicle Type", VehicleType, "doesn't exist in VehicleInfos for", Type, "in VehicleBundleReward")
                & HasLevel(LevelValue, info?.LevelInfos.Count ?? 0, VehicleType);
        }

        /// <summary>
        /// LevelValue counts from 1 and the list from 0: level 3 reads index 2.
        /// </summary>
        public override Sprite? GetSprite(bool useDefault) => Vehicle.GetObjectInfo(VariantName).LevelInfos[LevelValue - 1].Sprite;
        public override void GetSprite(Action<Sprite?> onResult) =>
            AssetManager.Instance.Graphic.Buildables.GetVehicleIcon(VehicleType, LevelValue - 1, onResult);
        public override string GetValueText1(PlayerData player, bool useColor) => LocalizationHelper.GetLocalizedName(Vehicle, VariantName);
        public override string GetDescription() => LocalizationHelper.GetLocalizedDesc(Vehicle, VariantName);
        /// <summary>
        /// The level is handed out even when the answer is false, which happens at 0 or below.
        /// </summary>
        public override bool HasExtraValue(out int value) => (value = LevelValue) > 0;
        public override UIAudioTypes GetClip() => UIAudioTypes.PlaceVehicle;

        public override bool Equals(object? obj) =>
            obj is VehicleBundleReward other && base.Equals(other) && (other.VehicleType, other.LevelValue) == (VehicleType, LevelValue);

        /// <summary>
        /// Uses the same type and level as Equals, so that equal rewards get equal hashes; change
        /// the two together.
        /// </summary>
        public override int GetHashCode() => HashCode.Combine(base.GetHashCode(), VehicleType, LevelValue);
    }

    /// <summary>Decorations.</summary>
    public class BuildingBundleReward : ThingBundleReward
    {
        public string BuildingType = "";

        /// <summary>
        /// Searches the list on every read and gives null for an unknown type. The members below
        /// then fall back to no sprite or an empty text instead of throwing.
        /// </summary>
        private ObjectParams.PlaceableBuildingInfo? Look => ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == BuildingType);

        public override bool IsValid() => HasType(PlayerRewardType.Building) && !string.IsNullOrEmpty(BuildingType);
        public override Sprite? GetSprite(bool useDefault) => Look?.Sprite;
        /// <summary>
        /// The sprite is at hand already, so the callback runs before this method returns.
        /// </summary>
        public override void GetSprite(Action<Sprite?> onResult) => onResult(Look?.Sprite);
        public override string GetValueText1(PlayerData player, bool useColor) => Look is { } look ? LocalizationHelper.GetLocalizedName(look) : "";
        /// <summary>
        /// Drops the base's rule that hides a single one: a count of 1 is written out here.
        /// </summary>
        public override string GetValueText2(Color color, bool useColor) => DescribeCount(color, useColor);
        public override string GetDescription() => Look is { } look ? LocalizationHelper.GetLocalizedDesc(look) : "";
        public override UIAudioTypes GetClip() => UIAudioTypes.PlaceBusStop;

        public override bool Equals(object? obj) => obj is BuildingBundleReward other && base.Equals(other) && other.BuildingType == BuildingType;
        public override int GetHashCode() => HashCode.Combine(base.GetHashCode(), BuildingType);
    }

    public class ShipBundleReward : ThingBundleReward
    {
        public int LevelValue;
        public string ShipType = "";

        private ShipInfo Ship => Current.ShipInfos[ShipType];

        public override bool IsValid()
        {
            // Null for an unknown type; the checks below then all still run, with 0 as the number
            // of levels.
            var info = Current.ShipInfos.GetValueOrDefault(ShipType);
            return HasType(PlayerRewardType.Ship)
                & Want(info is not null, "Ship Type", ShipType, "doesn't exist in ShipInfos for", Type, "in ShipBundleReward")
                & HasLevel(LevelValue, info?.LevelInfos.Count ?? 0, ShipType);
        }

        /// <summary>
        /// Level 1 is at index 0. A ship without an object info gives null, but a level outside the
        /// list throws.
        /// </summary>
        public override Sprite? GetSprite(bool useDefault) => Ship.GetObjectInfo()?.LevelInfos[LevelValue - 1].Sprite;
        public override void GetSprite(Action<Sprite?> onResult) => AssetManager.Instance.Graphic.Buildables.GetShipIcon(ShipType, onResult);
        public override string GetValueText1(PlayerData player, bool useColor) => Ship.GetLocalizedName();
        public override string GetDescription() => Ship.GetLocalizedDesc();
        public override bool HasExtraValue(out int value) => (value = LevelValue) > 0;
        public override UIAudioTypes GetClip() => UIAudioTypes.ShipPurchase;

        public override bool Equals(object? obj) =>
            obj is ShipBundleReward other && base.Equals(other) && (other.ShipType, other.LevelValue) == (ShipType, LevelValue);

        /// <summary>
        /// Must cover no more than Equals compares, or equal ships could land in different hash
        /// buckets.
        /// </summary>
        public override int GetHashCode() => HashCode.Combine(base.GetHashCode(), ShipType, LevelValue);
    }
}
