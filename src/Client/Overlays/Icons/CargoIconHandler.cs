using Client.Overlays.Elements;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>
/// Keeps a row of icons in step with a list of its place, and shows while one of them does.
/// The icons are made when first needed; the one at a position always shows the entry at that position.
/// </summary>
public abstract class CargoIconHandler<TElement, TIcon> : UIOverlaySubElement<TElement>
    where TElement : UIOverlayElementBase
    where TIcon : UIOverlaySubTransportable
{
    public RowLayout LayoutGroup = null!;

    protected List<TIcon> Icons { get; } = [];
    protected abstract TIcon Template { get; }

    public override void SetOverlay(TElement overlay) => UpdateIcons();

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        var anyShows = false;
        foreach (var icon in Icons)
        {
            icon.CheckElementVisibility(data);
            anyShows |= icon.ContextActive;
        }
        IsVisible = ContextActive = anyShows;
    }

    public override void UpdateVisibility(bool hasContext)
    {
        base.UpdateVisibility(hasContext);
        foreach (var icon in Icons) icon.UpdateVisibility(hasContext);
    }

    protected static TIcon BuildTemplate(Func<Spot, TIcon> create) => Templates.Build(() => create(default).Hidden().Object).Get<TIcon>()!;

    protected static T CreateRow<T>(Spot parent, T handler, string name, float iconSize = Bubble.Size) where T : CargoIconHandler<TElement, TIcon>
    {
        var spacing = iconSize < Bubble.IngredientSize ? 6 : Bubble.Apart - Bubble.Size;
        handler.LayoutGroup = Part.Row(parent, name, spacing, Alignment.MiddleCenter).High(iconSize);
        return handler.LayoutGroup.Object.Add(handler);
    }

    protected abstract void UpdateIcons();

    protected bool IsPlaceSelected() => Overlay.IsSelected;
    protected bool IsPlaceUnselected() => !Overlay.IsSelected;

    /// <summary>An icon whose entry is absent, or beyond the end, is emptied.</summary>
    protected void Bind<TEntry>(IReadOnlyList<TEntry?> entries, Action<TIcon, TEntry> bind) where TEntry : class
    {
        for (var i = 0; i < entries.Count || i < Icons.Count; i++)
        {
            if (i == Icons.Count) AddIcon();
            if (i < entries.Count && entries[i] is { } entry) bind(Icons[i], entry);
            else Icons[i].ClearData();
        }
    }

    /// <summary>The guided start knows a row by its first icon.</summary>
    protected void OfferToTutorial(string key)
    {
        if (Icons is [{ IsBound: true } first, ..]) TutorialTrigger.EntityDatabase.AddEntityToDb(key, first, forceAdd: false);
    }

    protected void RefreshIcons()
    {
        foreach (var icon in Icons) icon.Refresh();
    }

    private void AddIcon()
    {
        var icon = Template.Copy(LayoutGroup.Object);
        Icons.Add(icon);
        Overlay.AddSubElement(icon);
    }
}
