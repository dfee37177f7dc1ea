using Client.Cameras;
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Overlays.Icons;
using Client.Overlays.Indicators;
using Client.Overlays.Rewards;
using Client.Views.Harbour;
using Client.Views.Roads;
using Client.Views.Vehicles;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;

namespace Client.Overlays;

/// <summary>Keeps an overlay for every thing on the map, and all that they share: layers, floating keys, pulses and the selection.</summary>
[StepOrder(20)]
public sealed partial class UIOverlayManager : SceneSingleton<UIOverlayManager>
{
    /// <summary>The name of the stored setting.</summary>
    public const string CargoOverlay = "cargoOverlay";

    /// <summary>The canvas stands in the world; otherwise everything on it is projected in each frame.</summary>
    public bool IsWorld = true;

    public UiCanvas Canvas = null!;
    public SceneObject OverlayParent = null!;

    /// <summary>They hold the overlays of what stands still, and of roads and what moves.</summary>
    public SceneObject FirstParent = null!, SecondParent = null!;
    public ParentData DefaultParent = new();

    /// <summary>The parts of an overlay stay in it, instead of going to their layers.</summary>
    public bool DisableBatchSplit;

    public OverlayRequestRewardHandler OverlayRequestRewardHandler = null!;
    public UIIAPElementOverlay IAPElement = null!;
    public UIOverlayGenericBooster ResourceBooster = null!, Booster = null!, AllBooster = null!;
    public UIAdElementOverlay AdElement = null!;

    public bool ShowMiniExportablesOnFactories = true;
    public bool HideMiniExportablesUponSelection = true;
    public bool UsePendingPulseAnimationOnRequests = true;
    public bool UsePendingPulseAnimationOnExports = true;
    public bool UsePendingPulseAnimationOnIngredients = true;
    public bool UsePendingPulseAnimationOnImports = true;

    /// <summary>The player's last level at which what waits for him pulses.</summary>
    public int PendingPulseAnimationLevelCap = 8;

    /// <summary>An ingredient that already comes by a route is not pending.</summary>
    public bool HideIngredientsWhenRouteExists;

    private readonly OrderedDictionary<IOverlayData, UIOverlayElementBase> _overlayElementsDatas = [];
    private bool? _enableCargoOverlay;

    /// <summary>Every loaded vehicle shows its cargo.</summary>
    [NotAuthored]
    public bool EnableCargoOverlay
    {
        get => _enableCargoOverlay ??= PrefsHelper.Get(CargoOverlay, true);
        set
        {
            _enableCargoOverlay = value;
            PrefsHelper.Set(CargoOverlay, value);
            RefreshAll();
        }
    }

    public UIOverlayElementBase? AddOrGet(IOverlayData data) => AddOrGet(data, SandboxData.Client);

    public UIOverlayElementBase? AddOrGet(IOverlayData data, SandboxData? sandbox)
    {
        _triggerSort = true;
        return AddOrGet(data, sandbox, PlayerData.Client);
    }

    /// <summary>Also brings one that is there to where its thing stands now.</summary>
    public UIOverlayElementBase? AddOrGet(IOverlayData data, SandboxData? sandbox, PlayerData? playerData)
    {
        if (sandbox is null || playerData is null || (Get(data) ?? CreateElement(data)) is not { } element) return null;

        element.HandlePosition(CameraScript.Current?.MainCamera, IsWorld);
        element.HandleScaling(RelativeZoom);
        return element;
    }

    public UIOverlayElementBase? Get(IOverlayData? data) =>
        data is not null && _overlayElementsDatas.TryGetValue(data, out var element) ? element : null;

    public IOverlayData? FindByID(int id) => _overlayElementsDatas.Keys.FirstOrDefault(data => data.ID == id);

    /// <summary>The first icon over a thing that shows the cargo of that name.</summary>
    public UIOverlaySubTransportable? GetSubTransportable(IOverlayData? overlayData, string type) =>
        Get(overlayData)?.OverlaySubElements.OfType<UIOverlaySubTransportable>().FirstOrDefault(icon => icon.IsBound && icon.Data.Type == type);

    public void Remove(IOverlayData? data)
    {
        if (data is null || !_overlayElementsDatas.Remove(data, out var element)) return;

        // its marks lie on the ground, and would stay there
        if (element.IsSelected) element.Deselect();
        if (_currentlySelectedOverlay == element) _currentlySelectedOverlay = null;
        foreach (var part in element.OverlaySubElements) part.Object.Destroy();
        foreach (var link in element.OverlayChildLinks) link.Delete();
        element.Object.Destroy();
    }

    public void RefreshAll() => ForEachElement(static element => element.Refresh());
    public void RefreshElement(IOverlayData? data) => Get(data)?.Refresh();
    public void InitElement(IOverlayData? overlayData) => Get(overlayData)?.Init();
    public void UpdateVisibilityAll(bool isUpdate) => ForEachElement(element => element.UpdateVisibility(isUpdate));
    public void SetOverlayActive(bool isActive) => ForEachElement(element => element.SetVisibilityActive(isActive));

    public void CheckAndUpdateVisibilityAll()
    {
        ForEachElement(element => ShowFor(LastSelectedData, element));
        IndicatorManager.DoUpdateTargets(LastSelectedData.Type, LastSelectedData.SelectedTransportables);
    }

    /// <summary>After a thing has changed. Its overlay always reads it again, whatever the first flag says.</summary>
    public void DoElementActions(IOverlayData? data, bool refresh, bool checkVisibility, bool updateVisibility)
    {
        if (Get(data) is { } element) DoElementActions(element, checkVisibility, updateVisibility);
    }

    public void DoElementActionsAll(bool refresh, bool checkVisibility, bool updateVisibility) =>
        ForEachElement(element => DoElementActions(element, checkVisibility, updateVisibility));

    /// <returns>Whether a list of prices was open.</returns>
    public bool ClosePrices()
    {
        var open = Array.FindAll(Boosters, static booster => booster.ElementsPlate.ActiveInHierarchy);
        foreach (var booster in open) booster.ToggleElements(false, playSound: true);
        return open.Length > 0;
    }

    /// <summary>While the server hasn't answered for one of the two, neither can be bought.</summary>
    public void SetRoadBoostersPending(bool isPending) => Booster.IsPending = AllBooster.IsPending = isPending;

    protected override void OnStart() => InitCityPulseTween(tutorialForce: false);

    private static void ShowFor(UIOverlayElementVisibilityData selection, UIOverlayElementBase element)
    {
        element.CheckVisibility(selection);
        element.UpdateVisibility(false);
        element.DoHighlight();
        element.UpdateChildLinks();
    }

    private void DoElementActions(UIOverlayElementBase element, bool checkVisibility, bool updateVisibility)
    {
        element.Refresh();
        if (checkVisibility) element.CheckVisibility(LastSelectedData);
        if (!updateVisibility) return;
        element.UpdateVisibility(false);
        element.UpdateChildLinks();
    }

    // Counts by index, since a pass may make overlays.
    private void ForEachElement(Action<UIOverlayElementBase> pass)
    {
        for (var i = 0; i < _overlayElementsDatas.Count; i++) pass(_overlayElementsDatas.GetAt(i).Value);
    }

    /// <summary>That of a view class X is a copy of the template "overlay/X".</summary>
    private UIOverlayElementBase? CreateElement(IOverlayData data)
    {
        if (Templates.Load($"overlay/{data.GetType().Name}") is not { } template)
        {
            Logger.LogError($"No Overlay template found for {data.GetType().Name} check Manager!");
            return null;
        }

        var thing = template.Copy();
        thing.PlaceBelow(data is Vehicle or RoadSpline or Ship ? SecondParent : FirstParent);
        var element = thing.Get<UIOverlayElementBase>()!;
        element.SetData(data);
        if (!DisableBatchSplit)
            foreach (var child in thing.GetBelow<IOverlayChild>(evenInactive: true))
                child.SetParent(DefaultParent.Find(child.ChildType) ?? OverlayParent);
        element.Refresh();
        element.CheckVisibility(LastSelectedData);
        element.UpdateVisibility(false);
        return _overlayElementsDatas[data] = element;
    }

    /// <summary>The layers, from the lowest to the highest.</summary>
    [Authored]
    public sealed class ParentData
    {
        public SceneObject Noninteractable = null!, Interactable = null!, Text = null!, TextTop = null!;
        public SceneObject InteractableTop = null!, InteractableTop2 = null!, Particles = null!;

        public SceneObject? Find(OverlayChildType layer) => layer switch
        {
            OverlayChildType.NonInteractable => Noninteractable,
            OverlayChildType.Interactable => Interactable,
            OverlayChildType.Text => Text,
            OverlayChildType.TextTop => TextTop,
            OverlayChildType.InteractableTop => InteractableTop,
            OverlayChildType.InteractableTop2 => InteractableTop2,
            OverlayChildType.Particles => Particles,
            _ => null,
        };
    }
}
