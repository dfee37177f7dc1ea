using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;

namespace Client.EntityDialogs;

/// <summary>Builds the template of a <see cref="PlaqueDialog{T}"/>, and hands out the places where each kind puts what is its own.</summary>
public sealed class PlaqueLayout
{
    private const float StageWidth = 260, UpperHeight = 256, LowerHeight = 59, KeyHeight = 62, MainWidth = 396, Gap = 10;

    private readonly RowLayout _foot;

    private PlaqueLayout(string sign, float zoom)
    {
        Frame = Frame.Plaque(Part.Root("root"), null, sign);
        Root.SetParent(null, keepWorld: false);
        Stage = StagePicture.Create(Frame.Content, Tone.Blue, zoom).Along(Edge.Left, 0, StageWidth);
        Star = LevelMark.Star(Stage, 56, hasRim: true).At(Alignment.UpperLeft, 8, 8);
        Lines = AddPage("lines");
        _foot = Part.Row(Frame.Content, "foot", 16).At(Alignment.LowerRight, 0, 0, MainWidth, KeyHeight);
        MainPlace = Part.Box(_foot, "main place").Wide(MainWidth).High(KeyHeight).Stretching();
        Frame.Window!.Get<UiRect>()!.Height -= LowerHeight + 2 * Gap;
    }

    /// <summary>The object for the method that builds the template to return.</summary>
    public SceneObject Root => Frame.Holder;

    public Frame Frame { get; }
    public StagePicture Stage { get; }
    public LevelMark Star { get; }

    /// <summary>Right of the stage, with room for four.</summary>
    public ColumnLayout Lines { get; }

    /// <summary>The keys in it lie on each other.</summary>
    public UiRect MainPlace { get; }

    /// <summary>Without any offer, for a dialog that brings its own.</summary>
    public static PlaqueLayout Create(string sign) => new(sign, zoom: 1);

    /// <summary>Sets all fields of <see cref="PlaqueDialog{T}"/>.</summary>
    /// <param name="dialog">New.</param>
    /// <param name="sign">In the head.</param>
    /// <param name="upgrade">The deed of the green key.</param>
    /// <param name="zoom">The zoom of the picture on its stage.</param>
    public static PlaqueLayout Create<T>(PlaqueDialog<T> dialog, string sign, Action upgrade, float zoom = 0.94f) where T : class, IOverlayData
    {
        var layout = new PlaqueLayout(sign, zoom);
        (dialog.TitleText, dialog.BackgroundImage) = (layout.Frame.Title, layout.Stage.Stage);
        dialog.Effects = EffectPlayer.Create(layout.Stage.Picture);
        // the stars of an upgrade fly over the lines
        layout.Stage.Object.ToFront();
        layout.AddOffers(dialog, upgrade);
        layout.Frame.DressData(dialog);
        return layout;
    }

    public UpgradeableDataField AddLine(string sign, Tone tone, float height = 56)
    {
        var row = AttributeRow.Create(Lines, sign, tone, height);
        return new() { CurrentText = row.Current, DeltaText = row.Next, HighlightImage = row.Highlight };
    }

    /// <summary>A sentence on a pale field, in the room that the lines leave.</summary>
    public Label AddNote()
    {
        var field = Part.Plate(Lines, "fact").Sized(0, 0).Stretching(1, 1);
        return TextStyle.Body.WriteLines(field, alignment: Alignment.MiddleCenter).Tinted(Palette.SoftInk).Filling(14, 14, 2, 2);
    }

    /// <summary>A column in the place of the lines, for another page.</summary>
    public ColumnLayout AddPage(string name) =>
        Part.Column(Frame.Content, name, Gap).At(Alignment.UpperRight, 0, 0, MainWidth, UpperHeight).StretchingChildren();

    /// <summary>Hidden at first.</summary>
    public Key AddMainKey(Tone tone, Term text, string sign) => Key.Create(MainPlace, tone, text, sign).Filling().Hidden();

    /// <summary>A white line across the plaque under stage and lines, for cargo. The plaque grows by it.</summary>
    public RowLayout AddLowerRow()
    {
        Frame.Window!.Get<UiRect>()!.Height += LowerHeight + 2 * Gap;
        ShortenStage();
        var row = Part.Row(Frame.Content, "lower row", 16).Across(Edge.Top, UpperHeight + Gap + 2, LowerHeight).Padded(20, 0);
        Part.Ground(row, "plate/tab");
        return row;
    }

    /// <summary>Blue, under the stage. While it is hidden, the main key takes its room too.</summary>
    public Key AddLeftKey(Term text, string sign)
    {
        ShortenStage();
        var key = Key.Create(_foot, Tone.Blue, text, sign).Wide(StageWidth).High(KeyHeight);
        MainPlace.Object.ToFront();
        return key;
    }

    private void ShortenStage()
    {
        Stage.At(Alignment.UpperLeft, 0, 0, StageWidth, UpperHeight);
        _foot.Across(Edge.Bottom, 0, KeyHeight);
    }

    private void AddOffers<T>(PlaqueDialog<T> dialog, Action upgrade) where T : class, IOverlayData
    {
        var key = Key.Create(MainPlace, Tone.Green, sign: "thing/coin").Filling().Calling(upgrade);
        TextStyle.Key.Write(key.Content, "General/UPGRADE_TEXT").Edged(Tone.Green).Object.SiblingIndex = 0;
        key.Calling(() => { if (!key.Object.ActiveSelf) Key.PassOverUntilCalm(1.5f); });
        dialog.UpgradeButton = PricedButton.Create(key);

        var shield = LevelMark.Shield(MainPlace, 74).At(Alignment.MiddleLeft, -6).WithTooltip("EntityDialogs/COMES_WITH_LEVEL");
        (dialog.LevelElement, dialog.LevelUnlockText) = (shield.Object, shield.Number);
        dialog.UnlockLevelElement = UIIAPElement.Create(MainPlace, Currency.Notes, "General/UNLOCK_TEXT").AskingBelow().Filling(left: 76);

        var top = AddMainKey(Tone.Grey, "UI/MAX_REACHED_TEXT", "CheckBold");
        top.Button.Interactable = false;
        dialog.MaxReachedButton = top.Object;
    }
}
