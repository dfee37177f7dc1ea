using Client.Diagnostics.Checks;
using Client.Interface.Lists;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Garage;

/// <summary>A card of a shop's carousel. Only the one in front acts; a click on another brings that to the front.</summary>
public abstract class CarouselCard<TRow> : UILoopListItem<TRow> where TRow : CarouselRow
{
    public const float Width = 420, Height = 680;

    public UiGroup CanvasGroup = null!;
    public UiRect ParentRectTransform = null!;
    public Button ElementButton = null!;

    /// <summary>Covers the card while it isn't in front.</summary>
    public Button FocusButton = null!;
    public Button CloseButton = null!;
    public UILoopListVehicleSelectorButtonHolder ButtonHolder = null!;

    [NotAuthored] public Action? OnHide { get; set; }
    [NotAuthored] public bool IsFocused { get; private set; }

    /// <summary>None until the list has given it a row.</summary>
    [NotAuthored] protected TRow Item { get; set; } = null!;

    public override void InitItem(TRow item) { }
    public abstract void Refresh();

    /// <summary>Through the player's own of the type, and the type itself between the last and the first.</summary>
    public void CycleForward() => Cycle(Item.SubIndex < Item.OwnedCount - 1 ? Item.SubIndex + 1 : -1);
    public void CycleBackwards() => Cycle(Item.SubIndex < 0 ? Item.OwnedCount - 1 : Item.SubIndex - 1);

    public void Focus() => SetFocus(true);
    public void UnFocus() => SetFocus(false);

    public void Animate(float scale, float alpha)
    {
        CanvasGroup.Alpha = alpha;
        if (ParentRectTransform.Object.LocalScale.X != scale) ParentRectTransform.Object.LocalScale = Vector3.One * scale;
    }

    public void SnapTo()
    {
        if (!TutorialTrigger.IsActive && Get<ListItem>() is { List: { } list } item) list.SnapTo(item.Row);
    }

    public void OnCloseTapped() => OnHide?.Invoke();

    /// <summary>For layouts: the card's place in the list, and its paper, which <paramref name="fill"/> builds on.</summary>
    protected void Build(Spot parent, string exitKey, Action<Image> fill)
    {
        var place = Part.Box(parent, "card").At(Alignment.MiddleLeft, 0, 0, Width, Height);
        var paper = Part.Plate(place, "card").Centered(Width, Height);
        (ParentRectTransform, CanvasGroup) = (paper.Rect, paper.Object.Add<UiGroup>());
        ElementButton = paper.Clickable(SnapTo, growth: 0);
        ButtonHolder = paper.Object.Add<UILoopListVehicleSelectorButtonHolder>();
        fill(paper);

        CloseButton = Key.CreateSquare(paper, Tone.Red, "CloseThick").At(Alignment.UpperRight, -14, -16, 52, 50).Calling(OnCloseTapped).Button;
        ButtonHolder.Add(exitKey, CloseButton);
        FocusButton = Part.Add<Touchable>(paper, "cover").Filling().Clickable(SnapTo, growth: 0);
        place.Object.Add(this);
    }

    /// <summary>Missing money may be bought first. By then the card may show another row, which nobody has asked for.</summary>
    protected Action IfStillShown(Action action)
    {
        var asked = (Item, Item.SubIndex);
        return () =>
        {
            if (asked == (Item, Item.SubIndex)) action();
        };
    }

    private void Cycle(int subIndex)
    {
        if (!IsFocused) return;

        Item.SubIndex = subIndex;
        AudioManager.Current?.PlayOneShot(UIAudioTypes.SequenceFlipCard);
        Refresh();
    }

    private void SetFocus(bool isFocused)
    {
        IsFocused = isFocused;
        FocusButton.SetActive(!isFocused);
        Object.GetOrAdd<MeantSo>().Flaws = isFocused ? default : Flaw.CoveredControl | Flaw.OutsideWindow;
        CloseButton.SetActive(isFocused);
    }
}
