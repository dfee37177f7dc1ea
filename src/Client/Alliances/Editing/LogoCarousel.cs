/*
 * Moves a row of parts and reports the one nearest the middle. Arrows, clicks and Roll only move
 * the list through SnapTo; the choice is reported in one place, when NearestChanged reaches
 * SelectItem. Show has to run first, since it supplies the parts and the callback.
 */
using Client.Interface.ContextMenus;
using Client.Interface.Lists;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Alliances.Editing;

/// <summary>One kind of a logo's parts, in a line. The one that rests in the middle is chosen.</summary>
public sealed class LogoCarousel : Component
{
    public RowList<UILoopListItemAllianceLogo> Items = null!;
    public Key Back = null!;
    public Key On = null!;

    private Action<int>? _choose;

    /// <param name="parts">All of the kind.</param>
    /// <param name="chosen">The part that stands in the middle at once.</param>
    /// <param name="show">Fills an item.</param>
    /// <param name="choose">Hears of each part that comes to the middle.</param>
    public void Show<T>(List<T> parts, T? chosen, Action<UILoopListItemAllianceLogo, T> show, Action<T> choose) where T : class
    {
        // Replaced before the list moves, so a row number reported on the way is read against the
        // new parts.
        _choose = index => choose(parts[index]);
        Items.Show(parts, Bind, fromStart: true);
        Items.List.ClearSnapData();
        // Parts are compared by reference, so chosen has to be the very object in the list; for
        // null or an equal copy FindIndex gives -1.
        Items.List.SnapTo(parts.FindIndex(part => part == chosen), atOnce: true);

        void Bind(UILoopListItemAllianceLogo item, T part, int index)
        {
            show(item, part);
            UIContextMenuBase.ActionToButton(item.Button, () => Items.List.SnapTo(index));
        }
    }

    public void Roll() => Items.List.SnapTo(Dice.Shared.Range(0, Items.Count));

    public static LogoCarousel Create(Spot parent, Term name)
    {
        var ground = Part.Plate(parent, "card").Sized(564, 118);
        var carousel = new LogoCarousel();
        TextStyle.Caption.Write(ground, name, Alignment.MiddleCenter).Across(Edge.Top, 2, 26);
        Part.Plate(ground, "chosen").At(Alignment.LowerCenter, 0, 8, 74, 74);
        carousel.Items = RowList<UILoopListItemAllianceLogo>.CreateSideways(ground, UILoopListItemAllianceLogo.Create, spacing: 20)
            .At(Alignment.LowerCenter, 0, 4, 420, 82);
        carousel.Items.List.Snaps = true;
        carousel.Items.Object.GetFirstBelow<ScrollMark>()!.Hidden();
        carousel.Items.List.NearestChanged.Bind(carousel.SelectItem);
        carousel.Back = Key.CreateSquare(ground, Tone.Blue, "ArrowLeftBold").At(Alignment.LowerLeft, 14, 22, 46, 46).Calling(() => carousel.Turn(-1));
        carousel.On = Key.CreateSquare(ground, Tone.Blue, "ArrowRightBold").At(Alignment.LowerRight, 14, 22, 46, 46).Calling(() => carousel.Turn(1));
        return ground.Object.Add(carousel);
    }

    /// <summary>
    /// Counts from the row nearest the middle now: at row 4, Back asks for 3 and On for 5.
    /// </summary>
    private void Turn(int by) => Items.List.SnapTo(Items.List.NearestRow + by);

    private void SelectItem(ListItem item)
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.MenuSwipeRight);
        // Null until the first Show, when a move only makes its sound.
        _choose?.Invoke(item.Row);
    }
}
