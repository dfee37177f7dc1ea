/*
 * Shows one end of a route as a clickable row and opens a menu of the places that could take its
 * part. The owner first hands over the candidates with Offer, then calls Show for a settled place
 * or Ask for an open one, because Ask reads the offered list to choose between question and
 * refusal. Open fills the menu from the same list and marks the place last given to Show. OnFrame
 * keeps the chevron, the number and the glow up to date between those calls.
 */
using Client.Interface.ContextMenus;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Localization;
using Simulation.Model.Entities;

namespace Client.Routes;

/// <summary>The name of one end of a route, and a menu of the other places that could be that end.</summary>
public sealed class RouteEndPicker : Component
{
    private const int MostRows = 8;
    private const float RowHeight = 46, RowWidth = 290, WidthWithTowns = 430;
    private const float PulsesPerSecond = 1;

    public Label NameText = null!;
    public Pill Tag = null!;
    public Image Chevron = null!;

    /// <summary>Pulses while this end is still to be picked.</summary>
    public Image Glow = null!;

    public UIContextMenuBase Menu = null!;
    public GridLayout Grid = null!;
    public UIRouteCreatorSourceDestinationButton Template = null!;

    /// <summary>
    /// Holds the very list passed to Offer, not a copy, so a caller that changes it later also
    /// changes IsEmpty, HasChoice and the next menu.
    /// </summary>
    private List<SandboxDataChildFacility> _places = [];
    private SandboxDataChildFacility? _shown;

    public bool IsEmpty => _places.Count == 0;

    /// <summary>In a lesson that lets no click through to the menu there is nothing to choose.</summary>
    public bool HasChoice => _places.Count > 1 && !Key.IsOutOfReach(Menu.Object);

    public static RouteEndPicker Create(Spot parent, string sign, Tone tone, Action clicked)
    {
        var row = Part.Row(parent, "end", 5).Wide(268).High(52);
        row.Padding = new(10, 10, 0, 0);
        Part.Ground(row, "plate/tab");
        row.Clickable(clicked, growth: 0);
        var picker = new RouteEndPicker { Glow = Part.Panel(row, "plate/chosen").Filling().Free().Hidden() };
        Part.Picture(row, $"solid/{sign}/{tone}").Wide(36).High(36);
        picker.NameText = TextStyle.Value.Write(row).Wide(0).Stretching();
        picker.Tag = Pill.Create(row).High(26);
        picker.Tag.Get<RowLayout>()!.Padded(10, 0);
        picker.Chevron = Part.Sign(row, "ChevronUp").Wide(22).High(22).Tinted(Palette.SoftSign);

        // The menu hangs on the canvas for context menus and not under the row, so Open has to
        // give it the row as its target.
        picker.Menu = UIContextMenuBase.Create(Canvases.For(ScreenOrder.ContextMenus), new UIContextMenuBase(), UIPivot.Top);
        picker.Grid = Part.Add<GridLayout>(picker.Menu.Content, "places");
        (picker.Grid.CellSize, picker.Grid.Spacing, picker.Grid.Constraint) = (new(RowWidth, RowHeight), new(10, 10), GridConstraint.Columns);
        picker.Template = UIRouteCreatorSourceDestinationButton.Create(picker.Grid, sign).Hidden();
        return row.Object.Add(picker);
    }

    public void Show(SandboxDataChildFacility place)
    {
        _shown = place;
        NameText.Say(Term.Of(place.GetLocalizedName));
        Glow.SetActive(false);
    }

    /// <param name="question">Which of the offered places it shall be.</param>
    /// <param name="none">Said in its place when there is none.</param>
    public void Ask(Term question, Term none)
    {
        // Forgetting the place keeps Open from marking an earlier choice in orange while the
        // question stands.
        _shown = null;
        NameText.Say(IsEmpty ? none : question);
        Glow.SetActive(!IsEmpty);
    }

    public void Offer(List<SandboxDataChildFacility> places)
    {
        _places = places;
        Tag.Text = LocalizationHelper.FormatInt(places.Count);
        ShowChoice();
    }

    public void Open(Action<SandboxDataChildFacility> choose)
    {
        // Places are grouped by their localized name, so an entry learns that it has a twin when
        // its group holds more than one. With "Farm", "Farm" and "Mill" both farms are flagged and
        // the mill isn't.
        var names = _places.ToLookup(static place => place.GetLocalizedName());
        Template.ShowEach(_places, (entry, place) =>
        {
            entry.SetData(place, hasTwin: names[place.GetLocalizedName()].Count() > 1, () => choose(place));
            entry.LocationButton.Tone = place == _shown ? Tone.Orange : Tone.Blue;
        });
        // Fewer names than places means that at least one name occurs twice, and then all cells
        // take the greater width.
        Grid.CellSize = new(names.Count < _places.Count ? WidthWithTowns : RowWidth, RowHeight);
        // Division rounded up, to keep columns at eight rows at most: 8 places give 15 / 8 = 1
        // column, 9 give 16 / 8 = 2.
        Grid.ConstraintCount = (_places.Count + MostRows - 1) / MostRows;
        Menu.Target = Get<UiRect>();
        Menu.Show();
    }

    protected override void OnFrame()
    {
        // HasChoice also depends on whether the menu is within reach, which can change without a
        // new Offer. So it is compared each frame, and the widgets are touched only when it
        // differs.
        if (Chevron.Object.ActiveSelf != HasChoice) ShowChoice();
        // The sine moves the alpha between 0.2 and 1.0, once a second.
        if (Glow.Object.ActiveSelf) Glow.Alpha = 0.6f + 0.4f * MathF.Sin((float)Clock.UnscaledNow * PulsesPerSecond * MathF.Tau);
    }

    private void ShowChoice()
    {
        Tag.SetActive(HasChoice);
        Chevron.SetActive(HasChoice);
    }
}
