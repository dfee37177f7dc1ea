using static Client.Overlays.Icons.IconFacts;
using static Simulation.Places.UIOverlayElementVisibilityData;
using static Simulation.Places.UIOverlayElementVisibilityData.ElementSourceType;

namespace Client.Overlays.Icons;

/// <summary>
/// When a kind of cargo icon shows: all the facts of one row must hold, during one of that row's kinds of selection.
/// These tables are how the player reads the map: whatever he picks, what fits it stays and the rest goes.
/// </summary>
internal sealed class IconFilter(params (IconFacts When, ElementSourceType[] During)[] rows)
{
    public static readonly IconFilter Product = new(
        (Selected | Related, [Export, Facility, Route]),
        (IngredientRelated, [Export]),
        (Related, [Request, Recipe, Warehouse, Stored, StoredEmpty, FacilityUpgrading]),
        (Related, [RequestFacility, RequestEntityContainer, RequestShip, AllianceOffice]));

    // An empty shelf is never related.
    public static readonly IconFilter Shelf = new(
        (Selected | Empty, [Warehouse]),
        (Selected | Related, [Warehouse, Route]),
        (Selected | First, [Stored, StoredEmpty]),
        (Empty | FreeSlot, [Export]),
        (Related, [Export, Facility, FacilityUpgrading, RequestFacility, RequestEntityContainer, RequestShip, AllianceOffice]),
        (Related | Busy, [Request, Recipe]));

    public static readonly IconFilter Passengers = new(
        (Selected | Related, [Export, Facility, BusStop, Route]),
        (IngredientRelated, [Export]),
        (Related, [Request, Recipe, RequestShip]));

    public static readonly IconFilter Ingredient = new(
        (Needed, [Undefined]),
        (Needed | Selected, [Export, Recipe, Route]),
        (Related | Selected, [Recipe, Route]),
        (Related | Unselected, [Export, Facility, Warehouse, Stored]));

    /// <summary>When an ingredient also tells how much of it the recipe takes.</summary>
    public static readonly IconFilter RecipeCount = new(
        (Needed, [Undefined]),
        (Needed | Selected, [Export, Recipe, Route]));

    public static readonly IconFilter CityRequest = new(
        (None, [Undefined]),
        (Related, Enum.GetValues<ElementSourceType>()),
        (Selected, Enum.GetValues<ElementSourceType>()));

    /// <summary>The order of the ruin, a ship or the alliance office, while a place that could supply it is selected.</summary>
    public static readonly IconFilter OtherRequest = new(
        (None, [Undefined]),
        (Related, [Export, Stored, Facility, BusStop, Warehouse]));

    public static readonly IconFilter FacilityRequest = new(
        (None, [Undefined]),
        (Related, [Export, Stored, Facility, BusStop, Warehouse, AllianceOffice]));

    // The same requests over their own selected place.
    public static readonly IconFilter
        OwnFacilityRequest = new((Related | Selected, [Facility, Route, RequestFacility, FacilityUpgrading])),
        OwnContainerRequest = new((Related | Selected, [Route, EntityContainer, RequestEntityContainer])),
        OwnOfficeRequest = new((Related | Selected, [Facility, Route, RequestFacility, FacilityUpgrading, AllianceOffice])),
        OwnShipRequest = new((Related | Selected, [Route, EntityContainer, RequestShip]));

    public bool Shows(IconFacts facts, ElementSourceType selection)
    {
        foreach (var (when, during) in rows)
            if ((facts & when) == when && Array.IndexOf(during, selection) >= 0) return true;
        return false;
    }
}
