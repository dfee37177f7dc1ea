/*
 * Holds the looks of goods and vehicles, and the texts around a broken vehicle. A vehicle has a
 * list of levels and may have variants, which have levels of their own. GenerateShortcuts links
 * both sets when the catalog is loaded.
 */
using Engine.Pictures;
using Simulation.Configuration;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    public class TransportableInfo : SortableType<string>
    {
        public Sprite? IconAndBackgroundSprite;
    }

    public class VehicleLevelInfo : Parameters.BaseAndLevelInfo<VehicleInfo, VehicleLevelInfo>
    {
        public Template? Template;
        public Sprite? Sprite;

        public Template? LoadTemplate() => Template;
        public Sprite? LoadSprite() => Sprite;
    }

    public class VehicleInfo : SortableType<string>
    {
        /// <summary>The load is out of sight.</summary>
        public bool IsIgnoreShowCargo;
        public Sprite? IconBackground;
        public VehicleCargoData? VehicleCargoData;
        public string? LocalizationNameKey;
        public string? LocalizationDescKey;
        public string? LocalizationCargoInfoKey;
        /// <summary>
        /// In level order: GetVehicleSprite takes a position in this list as the level index.
        /// </summary>
        public List<VehicleLevelInfo> LevelInfos = [];
    }

    /// <summary>
    /// Variants are plain VehicleInfo records, so they can't have variants themselves.
    /// GetVehicleSprite searches only the outer list and doesn't find a variant by its type.
    /// </summary>
    public class VehicleInfoVariants : VehicleInfo
    {
        public List<VehicleInfo> VariantInfos = [];
    }

    /// <summary>
    /// Has separate dialogues for the start and the end of the repair, then the texts for claiming
    /// the vehicle.
    /// </summary>
    public class BrokenVehicleObjectConfiguration
    {
        public Template? brokenVehicleTemplate;
        public string Name = "";
        public List<BrokenVehicleDialogueEntry> StartRepairingDialogueEntries = [];
        public List<BrokenVehicleDialogueEntry> RepairingDoneDialogueEntries = [];
        public string RepairOngoingTooltipText = "";
        public string ClaimVehicleTitleText = "";
        public string ClaimVehicleDescriptionText = "";
    }

    /// <summary>
    /// Names a pose but no character; that has to come from elsewhere.
    /// </summary>
    public class BrokenVehicleDialogueEntry
    {
        public string Text = "";
        public CharacterPose Pose;
    }
}
