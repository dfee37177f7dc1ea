/*
 * Creates and removes vehicles, requests, storage and boosters for a step, mostly through the
 * sandbox's event sender. CreateCallBack wraps each entry's entity as an action, while
 * InvokeCallBack runs a skipped step at once with a flag set. The actions read that flag to leave
 * out what serves a player who is watching, such as the selector's search type. The three creating
 * methods build on each other, and OnlyCreateVehicleWithoutSelector does the work and records each
 * vehicle in the entity database.
 */
using Client.Garage;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;
using Client.Views.Vehicles;
using Simulation;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Places;
using DatabaseRequest = Client.Tutorial.Modules.Database.DatabaseEntity.DatabaseRequest;
using DatabaseVehicle = Client.Tutorial.Modules.Database.DatabaseEntity.DatabaseVehicle;

namespace Client.Tutorial.Handlers;

/// <summary>Changes the player's world for a step, by the same events as his own deeds.</summary>
public sealed class DatabaseActions : TActionsBase
{
    private bool _isSkippingTutorial;

    private static SandboxData World => SandboxData.Client!;

    public override void CreateCallBack(object? component, List<Action> actions)
    {
        if (component is Database database) actions.AddRange(database.Datas.Select(entry => GetActionByType(entry.ActionID, entry.Entity)));
    }

    /// <summary>Serves a step that is skipped.</summary>
    public void InvokeCallBack(object? component)
    {
        _isSkippingTutorial = true;
        // The flag must fall even if an action throws, or later steps that are played would be
        // treated as skipped.
        try { RunAtOnce(component); }
        finally { _isSkippingTutorial = false; }
    }

    /// <summary>New ones take the place of those that the player has, so a stretch can be played again. A skip only adds what is missing.</summary>
    [TActionCallBack]
    public void CreateVehicle(DatabaseVehicle entry)
    {
        // In a skip the amount becomes what is still missing: 3 wanted and 2 owned leaves 1 to
        // create. With more owned than wanted it goes below zero, and the creating loop does not
        // run. Otherwise up to Amount vehicles of this type are removed first.
        if (_isSkippingTutorial) entry.Amount -= World.VehicleList.Count(vehicle => vehicle.TypeName.Contains(entry.Type));
        else for (var i = 0; i < entry.Amount; i++) RemoveVehicle(entry);
        OnlyCreateVehicle(entry);
    }

    [TActionCallBack]
    public void OnlyCreateVehicle(DatabaseVehicle entry)
    {
        if (!_isSkippingTutorial && entry.Amount > 0) UIVehicleSelectorPanel.Current?.SearchVehicleType = entry.Type;
        OnlyCreateVehicleWithoutSelector(entry);
    }

    [TActionCallBack]
    public void OnlyCreateVehicleWithoutSelector(DatabaseVehicle entry)
    {
        // The index starts at 0 on each call and is handed to the database with the type, so an
        // amount of 2 records indices 0 and 1.
        for (var i = 0; i < entry.Amount; i++)
            TutorialTrigger.EntityDatabase.AddVehicleToDb(entry.Type, i, World.SendEvent.VehicleCreate(entry.Type, entry.Variant, entry.Level));
    }

    /// <summary>Only gives an author a vehicle to name.</summary>
    [TActionCallBack] public void CreateVehicleKey() { }

    [TActionCallBack]
    public void EnableWaitingVehicles()
    {
        if (!_isSkippingTutorial) VehiclesHolder.Instance?.InvokeEnableWaitingVehicles();
    }

    /// <summary>
    /// Takes away one vehicle whose type matches exactly, from the tutorial's database as well as
    /// from the player. Owning none is no error, for CreateVehicle calls this without checking.
    /// </summary>
    [TActionCallBack]
    public void RemoveVehicle(DatabaseVehicle entry)
    {
        if (World.VehicleList.Find(vehicle => vehicle.TypeName == entry.Type) is { } owned)
        {
            TutorialTrigger.EntityDatabase.RemoveVehicleFromDb(entry.Type);
            owned.RemoveIntent();
        }
        else if (TutorialTrigger.IsDebugMode) Logger.LogError($"DatabaseActions - RemoveVehicle - Vehicle is not in garage: {entry.Type}");
    }

    [TActionCallBack]
    public void CreateRequest(DatabaseRequest entry)
    {
        // The target must resolve to a city; with any other facility, or none, nothing is sent.
        // The goods are looked up only after that check.
        if (!_isSkippingTutorial && TutorialTargets.FindByName(entry.TargetID)?.GetAsTransportable.Facility is CityData city)
            World.SendEvent.CityRequestCreation(city, Parameters.Current.TransportableInfos[entry.Type], entry.Length, entry.Count);
    }

    /// <summary>On this end alone.</summary>
    [TActionCallBack] public void RemoveStorage(DatabaseRequest entry) => TutorialTargets.FindByName(entry.TargetID)?.GetAsTransportable.Facility?.ResetStorage();

    [TActionCallBack]
    public void AddStarterBoosters()
    {
        if (Presenters.Inventory.View is not { } inventory) return;

        foreach (var booster in ListStarterBoosters())
        {
            // The booster gets its inventory before it is added, so code that runs on adding can
            // already find it.
            booster.SetInventoryReference(inventory);
            inventory.AddItem(booster);
        }
    }

    /// <summary>Copies, for the catalogue's own must stay as they are.</summary>
    internal static IEnumerable<InventoryEntity> ListStarterBoosters()
    {
        foreach (var item in Parameters.Current.StartingBoosters.Select(Parameters.Current.GlobalInventoryData.GetItemByHash))
        {
            // A hash without an item gives null here, which also differs from BoosterItem, so it
            // is passed over.
            if (item?.GetItemInventoryType() != InventoryType.BoosterItem) continue;

            // The copy is made from the inner type, so the name and description of the outer item
            // are carried over by hand. Each enumeration makes new copies.
            var booster = item.InnerType!.Copy();
            booster.SetName(item.Name);
            booster.SetDescription(item.Description);
            yield return booster;
        }
    }
}
