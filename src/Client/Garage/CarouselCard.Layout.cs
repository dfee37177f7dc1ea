/*
 * Creates the widgets of a carousel card and keeps them in the fields that the rest of the class
 * switches, scales and fills. Build makes the frame and hands its paper to a callback, in which
 * the helpers for the stage, the facts, the cargo line and the note keys can add their parts.
 * Clicks lead back to SnapTo, OnCloseTapped and ShowUnlockTree.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Garage;

public abstract partial class CarouselCard<TRow>
{
    public const float Width = 420, Height = 680;
    protected const float Margin = 14;

    /// <summary>
    /// Only the value's label is returned, so the caller has to keep it to write the fact later.
    /// </summary>
    protected static Label AddFact(Spot column, string sign, Tone tone, float height)
    {
        var row = AttributeRow.Create(column, sign, tone, height);
        row.Show("");
        return row.Current;
    }

    protected static Label AddAbout(Spot column) =>
        (TextStyle.Small with { Size = 15.5f }).Write(column, alignment: Alignment.MiddleCenter).High(22);

    /// <summary>The card's place in the list, and its paper, which <paramref name="fill"/> builds on.</summary>
    protected void Build(Spot parent, string exitKey, Action<Image> fill)
    {
        var place = Part.Box(parent, "card").At(Alignment.MiddleLeft, 0, 0, Width, Height);
        var paper = Part.Plate(place, "card").Centered(Width, Height);
        (ParentRectTransform, CanvasGroup) = (paper.Rect, paper.Object.Add<UiGroup>());
        ElementButton = paper.Clickable(SnapTo, growth: 0);
        ButtonHolder = paper.Object.Add<UILoopListVehicleSelectorButtonHolder>();
        // Runs before the close key and the cover exist, so the content must not touch CloseButton
        // or FocusButton, and both end up above it.
        fill(paper);

        CloseButton = Key.CreateSquare(paper, Tone.Red, "CloseThick").At(Alignment.UpperRight, -14, -16, 52, 50).Calling(OnCloseTapped).Button;
        ButtonHolder.Add(exitKey, CloseButton);
        // Added to the paper last, so it lies over the content and the close key and turns a click
        // on either into SnapTo until SetFocus switches it off.
        FocusButton = Part.Add<Touchable>(paper, "cover").Filling().Clickable(SnapTo, growth: 0);
        place.Object.Add(this);
    }

    protected StagePicture AddStage(Spot paper, float height, float zoom)
    {
        var stage = StagePicture.Create(paper, Tone.Blue, zoom).Across(Edge.Top, 8, height, 8, 8);
        GlowParentGo = Part.Picture(stage, "rays").Centered(height, height).Tinted(Palette.Sunshine).Turning(15).Object;
        // Index 0 puts the rays behind the stage's other children.
        GlowParentGo.SiblingIndex = 0;
        LevelNumberText = LevelMark.Star(stage, 60, hasRim: true).At(Alignment.UpperLeft, 8, 8).Number;

        // The tooltip holds on to this one provider, so it must exist before the shield is made.
        LevelLockTextProvider = new();
        var shield = LevelMark.Shield(stage, 68).At(Alignment.UpperRight, 8, 38).WithTooltip(LevelLockTextProvider);
        (UnlockLevelShield, UnlockLevelText) = (shield.Object, shield.Number);

        var sticker = Ribbon.Create(stage, Tone.Orange).At(Alignment.LowerLeft, -14, 12);
        (PriceStickerGo, PriceStickerText) = (sticker.Object, sticker.Caption);
        return stage;
    }

    /// <returns>The line, for what stands before the pictures.</returns>
    protected RowLayout AddCargo(Spot column, float height, float size)
    {
        var line = Part.Row(column, "cargo line", 10).High(height).Padded(12, 0);
        // Taking hits lets the pointer find the line between the pictures too, for the tooltip
        // target on the same object.
        Part.Ground(line, "plate/tab").TakesHits = true;
        Cargos = VehicleCardCargo.Create(line, size);
        CargoTooltipTarget = line.Object.Add<UIWarehouseTooltipTarget>();
        return line;
    }

    /// <summary>The keys that cost notes, and the one that leads to them. All keys of a card share one place, and one shows at a time.</summary>
    protected void AddNoteKeys(Spot place)
    {
        PurchaseButton2 = UIIAPElement.Create(place, Currency.Notes, "General/BUY_TEXT").AskingBelow().Filling();
        UnlockLevelElement = UIIAPElement.Create(place, new UIIAPElementVehicleShop(), Currency.Notes, "General/UNLOCK_TEXT").AskingBelow().Filling();
        LockedButton = PricedButton.Create(Key.Create(place, Tone.Grey, sign: "Lock").Filling().Named(nameof(LockedButton)).Calling(ShowUnlockTree));
    }
}
