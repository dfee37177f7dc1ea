using Client.Flows;
using Client.Overlays.Elements;
using Client.Placement;
using Client.Tutorial.Targets;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The picture of a cargo over a place. A click on it is how a route begins.</summary>
public partial class UIOverlaySubTransportable : UIOverlaySubElementBase, ITutorial
{
    public Image TransportableIconImage = null!;
    [Optional] public Image? EventIcon;

    private bool _displaysRelatedEvent;
    private Fader _fader;

    public delegate void SubTransportableClicked(UIOverlaySubTransportable icon);

    /// <summary>An emptied icon keeps its last one.</summary>
    [NotAuthored] public Parameters.TransportableInfo Data { get; private set; } = HardCodedTransportable.NoTransportable;
    [NotAuthored] public SandboxDataChildFacility Facility { get; private set; } = null!;
    [NotAuthored] public UIOverlayElementBase Overlay { get; private set; } = null!;

    /// <summary>The icon has a cargo. Without one it never shows.</summary>
    [NotAuthored] public bool IsBound { get; private set; }

    /// <summary>A click would only close the screen that is open, and so it doesn't invite any.</summary>
    [NotAuthored] public bool IsResting { get; set; }

    /// <summary>On the routes that carry its cargo to or from its place.</summary>
    [NotAuthored] public int VehicleCount { get; private set; }

    /// <summary>The kind of place under which its cargo counts for an event.</summary>
    public virtual TargetType Type => TargetType.Any;

    /// <summary>The kind of selection that a click on it starts.</summary>
    public virtual ElementSourceType SourceType => ElementSourceType.Undefined;

    protected bool IsPlaceholder => Data == HardCodedTransportable.NoTransportable || Data == HardCodedTransportable.EmptyTransportable;

    /// <summary>The icon has a cargo, and its owner wants it to show.</summary>
    protected bool IsWanted => IsBound && VisibleFunc?.Invoke() == true;

    protected bool IsBeingPlaced => Facility.GetClientScript() is { } view && PlacementController.IsBeingPlaced(view);

    private Func<bool>? VisibleFunc { get; set; }
    private SubTransportableClicked? OnClicked { get; set; }

    public void SetData(
        Parameters.TransportableInfo? data, SandboxDataChildFacility? facility, Func<bool>? visibleFunc, bool displayRelatedEvent,
        SubTransportableClicked? onClicked)
    {
        IsBound = data is not null;
        if (data is null) return;

        (Data, Facility, VisibleFunc, OnClicked, _displaysRelatedEvent) = (data, facility!, visibleFunc, onClicked, displayRelatedEvent);
        UpdateImage();
    }

    public void ClearData() => SetData(null, null, null, false, null);

    public void SetImage(Parameters.TransportableInfo data, bool isWarehouse)
    {
        var look = data.GetObjectInfo() ?? FindPlaceholderLook(data, isWarehouse);
        if (look is null) Logger.LogError("No TransportableInfo found in ObjectParams for type " + data.Type);

        var picture = TransportableIconImage.Sprite = look?.IconAndBackgroundSprite;
        // a bare sign is white, and so is its ground
        TransportableIconImage.Color = picture?.Name.StartsWith("sign/", StringComparison.Ordinal) == true ? Palette.SoftSign : Color.White;
    }

    public override void SetOverlay(UIOverlayElementBase overlay) => Overlay = overlay;
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = IsWanted;

    public override void Refresh()
    {
        CalculateVehicleCount();
        UpdateEventIcon();
    }

    public void CalculateVehicleCount() => VehicleCount = UpdateVehicleCount();

    public int UpdateVehicleCount()
    {
        if (SandboxData.Client is not { } sandbox) return 0;

        var count = 0;
        foreach (var route in sandbox.Routes)
            if (route.TransportableInfo == Data && (route.Source == Facility || route.Destination == Facility)) count += route.Vehicles.Count;
        return count;
    }

    public void UpdateEventIcon() => EventIcon?.SetActive(IsBound && _displaysRelatedEvent && IsEventObjective());
    public bool IsEventObjective() => !IsPlaceholder && PlayerData.Client?.Events.Live?.LeagueInfo.IsObjective(Type, Data) == true;
    public bool IsRelated(Parameters.TransportableInfo[]? selected) => !IsPlaceholder && selected is not null && selected.Contains(Data);

    /// <summary>One of the selected cargos is made of its own.</summary>
    public bool IsRequirementRelated(Parameters.TransportableInfo[]? selected)
    {
        foreach (var cargo in selected ?? [])
            if (cargo.Requirements.ContainsKey(Data)) return true;
        return false;
    }

    /// <summary>The selection was started from an icon like this one.</summary>
    public virtual bool ShouldShowIAP(Parameters.TransportableInfo? cargo, ElementSourceType type) => cargo == Data && type == SourceType;

    protected override void OnFrame() => _fader.Approach(IsResting ? Fader.Resting : 1, Object);

    public virtual void OnClick()
    {
        if (!HideUI.SafeResume() && IsBound) OnClicked?.Invoke(this);
    }

    public object GetObject() => this;
    public void AssignListener(Action action) => throw new NotSupportedException("The guided start listens to an icon's button");

    protected void UpdateImage() => SetImage(Data, Facility is WarehouseData);

    /// <summary>An icon that shows also brings up the rest of its overlay.</summary>
    protected void Decide(bool isShown) => IsVisible = ContextActive = IsBound && isShown;

    private protected IconFacts GetFacts(UIOverlayElementVisibilityData selection)
    {
        var facts = IsWanted ? IconFacts.Selected : IconFacts.Unselected;
        if (IsRelated(selection.SelectedTransportables)) facts |= IconFacts.Related;
        if (IsRequirementRelated(selection.SelectedTransportables)) facts |= IconFacts.IngredientRelated;
        return facts;
    }

    private static ObjectParams.TransportableInfo? FindPlaceholderLook(Parameters.TransportableInfo data, bool isWarehouse)
    {
        var isNone = data == HardCodedTransportable.NoTransportable;
        if (!isNone && data != HardCodedTransportable.EmptyTransportable) return null;
        if (!isWarehouse && PlayerData.Client is { HasInfiniteRequestGeneration: true }) return ObjectParams.Current.InfiniteTransportableInfo;
        return isNone ? ObjectParams.Current.NoneTransportableInfo : ObjectParams.Current.EmptyTransportableInfo;
    }
}
