namespace Client.Tutorial;

/// <summary>Reads the targets of modules, whose parts are set apart by "_".</summary>
public static class TutorialUtils
{
    /// <summary>The key under which the target is registered; empty for a target of no known kind.</summary>
    public static string IDFromStringKey(string? key)
    {
        if (key is null) return "";
        if (Has("Ingredient")) return $"ingredient_{GetPart(key, 2)}";
        if (Has("City")) return GetPart(key, 1);
        if (Has("Export")) return GetPart(key, 2);
        if (Has("ShipSelector", "VehicleSelector")) return GetPart(key, 0);
        if (Has("RoadBoosterSelector")) return key.Split('_') is [var name, var index, _, ..] ? $"{name}_{index}" : GetPart(key, 0);
        if (Has("Facility", "Road", "Junction")) return GetPart(key, 1);
        if (Has("VehicleContext", "UISeaport")) return GetPart(key, 0);
        if (Has("Seaport")) return GetPart(key, 1);
        return Has("GoalsContracts") ? GetPart(key, 0) : "";

        bool Has(params string[] words) => Array.Exists(words, key.Contains);
    }

    /// <summary>Counted from 0; empty when there is none.</summary>
    public static string GetPart(string? targetID, int index) => targetID?.Split('_').ElementAtOrDefault(index) ?? "";

    /// <summary>Type and number of a vehicle that a module has made.</summary>
    public static string GetVehicleKey(string? targetID) => $"{GetPart(targetID, 1)}_{GetPart(targetID, 3)}";
}
