/*
 * Builds the refuel dialog and wires its controls: a slider for the number of vehicles, a key that
 * sets it to the preferred number, and a key that refuels. A change of the slider runs ShowChosen,
 * which keeps the number and the green key in step with it.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Garage;

public sealed partial class UIRefuelDialog
{
    [Screen(ScreenOrder.Messages)]
    public static UIRefuelDialog Create(Spot parent)
    {
        var frame = Frame.Question(parent, "General/REFUEL_MULTIPLE_TITLE", "GasStation");
        var dialog = frame.Dress(new UIRefuelDialog { ContentText = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter) });
        dialog.AddSlider(Part.Box(frame.Content, "amount").High(116));

        frame.AddKey(Tone.Blue, "Garage/ALL_FUEL").Calling(dialog.PrefButtonAction);
        // Gets no caption here, because UpdateButton writes one with the chosen number.
        var key = frame.AddKey(Tone.Green, sign: "thing/fuel").Calling(dialog.RefuelButtonAction);
        (dialog.Button, dialog.ButtonText) = (key.Button, key.Caption);
        return dialog;
    }

    [Preview("garage-refuel-count")]
    private static void ShowThirsty()
    {
        var vehicles = Sample.Company().VehicleList;
        // Done before SetContents, which sorts and counts by the fuel in the tanks.
        foreach (var vehicle in vehicles.Take(5)) vehicle.Fuel = 20;
        var dialog = Sample.Screen<UIRefuelDialog>();
        dialog.SetContents(vehicles);
        dialog.Show();
    }

    private void AddSlider(Spot room)
    {
        Slider = Bar.CreateSlider(room, Tone.Blue).Across(Edge.Bottom, 38, 26, 36, 36);
        // Chosen cuts the value to an integer, so a handle resting at 2.7 would stand for 2
        // vehicles.
        Slider.WholeNumbers = true;
        Slider.ValueChanged.Bind(ShowChosen);
        Slider.HandlePressed.Bind(NumberOffsetUp);
        Slider.HandleReleased.Bind(NumberOffsetReset);

        // The box belongs to the handle, so the number travels with it.
        var above = Part.Box(Slider.Handle!, "above").At(Alignment.UpperCenter, 0, -36, 140, 36);
        VehiclesNumber = TextStyle.Heading.Write(above, alignment: Alignment.MiddleCenter).Centered(140, 36);
        NumberOffsetReset();
        MinText = TextStyle.Caption.Write(room, "0").At(Alignment.LowerLeft, 38, 0, 140, 28);
        MaxText = TextStyle.Caption.Write(room, alignment: Alignment.MiddleRight).At(Alignment.LowerRight, 38, 0, 140, 28);
    }
}
