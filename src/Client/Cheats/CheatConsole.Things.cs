/*
 * Hands out vehicles and decorations from the catalog in Parameters.Current. The vehicle dropdowns
 * form a chain: filling the vehicles refills the variants, that refills the levels, and that
 * updates the picture, so a change has to enter at its own link and run down from there. Vehicles
 * are requested through Sender, decorations through AddDecorations, and both do nothing while
 * there is no world.
 */
using Client.Hud;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model;

namespace Client.Cheats;

// Vehicles and decorations for nothing.
public sealed partial class CheatConsole
{
    /// <summary>
    /// Stands first in the list of variants. Only its position counts: ChosenVariant takes position
    /// 0 as no variant, whatever the text says.
    /// </summary>
    private const string NoVariant = "Basic";

    public Dropdown VehicleDropdown = null!, VehicleVariantDropdown = null!, VehicleLevelDropdown = null!, DecorationDropDown = null!;
    public Image EconomyVehicleImage = null!, EconomyDecorationImage = null!;

    private static IEnumerable<string> RewardDecorations =>
        Parameters.Current.PlaceableBuildingInfos.Where(static entry => !entry.Value.IsPurchasable).Select(static entry => entry.Key);

    /// <summary>
    /// Null if the name read is no key of the catalog. The lists that depend on it then fall back
    /// to no variants and no levels.
    /// </summary>
    private Parameters.VehicleInfo? ChosenVehicle => Parameters.Current.VehicleInfos.GetValueOrDefault(Read(VehicleDropdown));
    private string? ChosenVariant => VehicleVariantDropdown.Value > 0 ? Read(VehicleVariantDropdown) : null;

    public static void AddAllVehicles()
    {
        // The empty name put in front asks for the vehicle without a variant too, so two variants
        // make three requests. Levels count from 1, so the number of levels is also the highest
        // level.
        foreach (var (type, info) in Parameters.Current.VehicleInfos)
            foreach (var variant in info.Variants.Prepend("")) Sender?.VehicleCreate(type, variant, info.LevelInfos.Count);
    }

    public static void AddAllVehicleVariants()
    {
        foreach (var (type, info) in Parameters.Current.VehicleInfos)
            foreach (var variant in info.Variants) Sender?.VehicleCreate(type, variant, 1);
    }

    public static void LoseFuelOnAllVehicles() => Sender?.VehicleLoseFuelAll(new());

    public static void AddCosmeticBuilding()
    {
        var types = Parameters.Current.PlaceableBuildingInfos.Keys;
        // Draws from the whole catalog, purchasable decorations included, unlike the method below.
        AddDecorations([types.ElementAt(Dice.Shared.Range(0, types.Count))]);
    }

    public static void AddAllCosmeticBuildingsWithoutPurchasable() => AddDecorations(RewardDecorations);

    public void AddSingleCosmeticBuilding()
    {
        if (DecorationDropDown.Value >= 0) AddDecorations([Read(DecorationDropDown)]);
    }

    /// <summary>
    /// Positions count from 0 and levels from 1, so position 2 asks for level 3.
    /// </summary>
    public void AddVehicle() => Sender?.VehicleCreate(Read(VehicleDropdown), ChosenVariant, VehicleLevelDropdown.Value + 1);

    public void PopulateVehicleDropdown()
    {
        VehicleDropdown.SetOptions(Parameters.Current.VehicleInfos.Keys);
        UpdateVehicleVariants();
    }

    public void UpdateVehicleVariants()
    {
        VehicleVariantDropdown.SetOptions([NoVariant, .. ChosenVehicle?.Variants ?? []]);
        // The old position belonged to the previous vehicle's list and could name another variant
        // in this one. It is reset before the levels and the picture are worked out from it.
        VehicleVariantDropdown.Value = 0;
        UpdateLevelRanges();
    }

    public void UpdateLevelRanges()
    {
        // Three levels give "1", "2" and "3"; an unknown vehicle gives an empty list.
        VehicleLevelDropdown.SetOptions(Enumerable.Range(1, ChosenVehicle?.LevelInfos.Count ?? 0).Select(static level => $"{level}"));
        VehicleLevelDropdown.Value = 0;
        UpdateVehicleImage();
    }

    public void UpdateVehicleImage()
    {
        var vehicle = ObjectParams.Current.VehicleInfos.Find(info => info.Type == Read(VehicleDropdown));
        // A variant brings its own pictures for the levels; without one, those of the vehicle
        // itself are used.
        var looks = ChosenVariant is { } variant ? vehicle?.VariantInfos.Find(info => info.Type == variant) : vehicle;
        // If the vehicle, the level or the sprite is missing, the previous picture stays.
        if (looks?.LevelInfos.ElementAtOrDefault(VehicleLevelDropdown.Value)?.Sprite is { } picture) EconomyVehicleImage.Sprite = picture;
    }

    public void PopulateCosmeticBuildingDropdown()
    {
        DecorationDropDown.SetOptions(RewardDecorations.Reverse());
        UpdateCosmeticBuildingImage();
    }

    public void UpdateCosmeticBuildingImage()
    {
        var looks = ObjectParams.Current.PlaceableBuildingInfos.Find(info => info.Sprite is not null && info.Type == Read(DecorationDropDown));
        if (looks is not null) EconomyDecorationImage.Sprite = looks.Sprite;
    }

    /// <summary>
    /// Gives an empty text instead of throwing when the list is empty or the position lies outside
    /// it.
    /// </summary>
    private static string Read(Dropdown dropdown) => dropdown.Options.ElementAtOrDefault(dropdown.Value) ?? "";

    /// <summary>As rewards that wait to be placed.</summary>
    private static void AddDecorations(IEnumerable<string> types)
    {
        if (SandboxData.Client is not { } world) return;

        // Each decoration gets a node ID of its own, even when the same type is given twice.
        foreach (var type in types)
            world.SendEvent.PlaceableBuildingCreate(new()
            {
                ID = world.AllocateUniqueNodeID(),
                ClaimedTimestamp = Timekeeper.CurrentPhysicsStamp,
                IsReward = true,
                Type = type,
            });
        // Once after the loop, as the badge needs to be brought up to date only when all the
        // decorations have been sent.
        ResourceUIHandler.Current?.UpdateBuildBadge();
    }
}
