using Client.Cameras;
using Client.Overlays.Labels;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays.Elements;

/// <summary>An overlay while it is laid out: cargo stands above its thing, the label before it, action keys under the label.</summary>
internal sealed class OverlayTemplate<T, TParent> where T : UIOverlayElementBase where TParent : UIOverlayPositionParent<T>, new()
{
    private const float BelowLabel = 38;

    private readonly float _metresBehind, _metresBefore;

    /// <param name="element">Its behaviour.</param>
    /// <param name="metresBehind">From the middle of its thing to where the cargo begins.</param>
    /// <param name="metresBefore">The same to the label.</param>
    public OverlayTemplate(T element, float metresBehind = 11, float metresBefore = 9)
    {
        (_metresBehind, _metresBefore) = (metresBehind, metresBefore);
        Element = Part.Root(typeof(T).Name).Centered(0, 0).Object.Add(element);
    }

    public T Element { get; }

    public OverlayChildType AboveLayer { get; init; } = OverlayChildType.Interactable;

    /// <summary>Grows upwards; its last child is the lowest.</summary>
    public ColumnLayout Above => field ??= OverlayLayout.Stack(AddAnchor(new TParent(), AboveLayer, _metresBehind));

    public RowLayout Keys => field ??= OverlayLayout.Row(AddAnchor(new TParent(), OverlayChildType.InteractableTop, -_metresBefore), "keys")
        .At(Alignment.UpperCenter, 0, HasLabel ? BelowLabel : 0, 0, 0);

    private bool HasLabel { get; set; }

    public NamePlate AddLabel(UIOverlaySubName.NameSource source)
    {
        // a decoration has a name only while it's selected
        UIOverlayPositionParent<T> parent = Element is UIOverlayPlaceableBuilding ? new TParent() : new UIOverlayLabelParent<T>();
        var anchor = AddAnchor(parent, OverlayChildType.NonInteractable, -_metresBefore);
        var plate = source == UIOverlaySubName.NameSource.City ? NamePlate.CreateForTown(anchor) : NamePlate.Create(anchor);
        plate.At(Alignment.UpperCenter).Object.Add(new UIOverlaySubName { TextLabel = plate.Name, Source = source });
        HasLabel = true;
        return plate;
    }

    /// <summary>Without a star, for what has no level.</summary>
    public void AddName(UIOverlaySubName.NameSource source)
    {
        var plate = AddLabel(source);
        plate.Level.Hidden();
        plate.Get<ColumnLayout>()!.Padding = new(14, 14, 0, 2);
    }

    public void AddLabel<TOf>(UIOverlaySubName.NameSource source, UIOverlaySubLevelBadge<TOf> level) where TOf : UIOverlayElementBase
    {
        var star = AddLabel(source).Level;
        star.Object.Add(level).LevelLabel = star.Number;
    }

    public SceneObject Finish()
    {
        OverlayLayout.PutTooltipsInWorld(Element.Object);
        return Element.Object;
    }

    private UIOverlayPositionParent<T> AddAnchor(UIOverlayPositionParent<T> parent, OverlayChildType layer, float metresBehind)
    {
        (parent.OverlayChildType, parent.Offset) = (layer, CameraRig.Away * metresBehind);
        return Part.Box(Element, $"{typeof(T).Name} {layer}").Centered(0, 0).Object.Add(parent);
    }
}
