/*
 * Builds the head of the route creator's tray and wires its parts to the handlers of the element.
 * Create adds them in reading order, from source over cargo and destination to the rewards and the
 * key that finishes an order, and fills the public fields that the rest of the class uses without
 * a null check. The window starts hidden, until Show is called on a filled element.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Routes;

public sealed partial class UIRouteInfoElement
{
    /// <summary>Fills the head of a tray, and comes and goes with its window.</summary>
    public static UIRouteInfoElement Create(DialogFrame window)
    {
        var (row, head) = (new UIRouteInfoElement(), window.HeadExtra);
        // Fills the screen behind an open picker, so that a click beside the menu closes it.
        // Whether it is active is also what IsPickerOpen reports.
        var beside = Part.Add<Touchable>(Canvases.For(ScreenOrder.ContextMenus), "beside the picker").Filling().Hidden();
        beside.Object.Add<Button>().Clicked.Bind(row.CloseDestinationSource);
        row.ContextMenuBackButton = beside.Object;

        row.Source = RouteEndPicker.Create(head, "MapMarker", Tone.Green, row.TapSource);
        AddArrow(head);
        row.AddCargo(head);
        AddArrow(head);
        row.Destination = RouteEndPicker.Create(head, "Flag", Tone.Gold, row.TapDestination);
        Part.Gap(head);
        row.Rewards = RequestRewards.Create(head, TextStyle.Counter with { Size = 21 }, 16).High(44);
        Part.Ground(row.Rewards.Get<RowLayout>()!.Padded(14, 0), "plate/note");
        row.Rewards.WithTooltip(row.PayHint = new());
        // It hangs on the rewards, so it vanishes with them when no town's order is shown.
        row.DeliveryPay = AddNote(row.Rewards);
        Part.Gap(head);
        row.AddInstantComplete(head);
        // The element sits on the window's own object. That is why Show and Hide, which switch
        // Object, move the whole tray.
        return window.Hidden().Object.Add(row);
    }

    private static void AddArrow(Spot head) => Part.Sign(head, "ArrowRightBold", Tone.Blue).Wide(26).High(26);

    /// <summary>Over the edge of the tray, where the map is behind it.</summary>
    private static CountTag AddNote(Spot owner) => CountTag.Create(owner).At(Alignment.UpperCenter, 0, -74, 40, 26);

    private void AddCargo(Spot head)
    {
        var place = Part.Box(head, "cargo").Wide(88).High(52);
        Cargo = Bubble.Create(place, 88).At(Alignment.MiddleCenter, 0, -16);
        Size = AddNote(place);
        // Made without an action and hidden; SetReroll supplies the action when another cargo may
        // be asked for.
        RerollRequestButton = ConfirmElement.Create(Cargo, Tone.Blue, null, "Refresh").At(Alignment.UpperRight, -20, -14, 40, 40).Hidden();
        RerollRequestButton.WithName("General/REROLL_REQUEST_NAME").Get<Key>()!.Content.Padding = default;
    }

    private void AddInstantComplete(Spot head)
    {
        // The words and the key share this row, so SetInstantComplete switches both at once.
        var row = Part.Row(head, "finish now", 10).Hidden();
        InstantCompleteObject = row.Object;
        TextStyle.SmallKey.Write(row, "Routes/FINISH_NOW").Edged(Tone.Blue);
        InstantCompleteButton = UIIAPElement.Create(row, Currency.Notes).Wide(116).High(50);
    }
}
