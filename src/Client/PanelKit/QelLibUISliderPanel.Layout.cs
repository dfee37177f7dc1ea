/*
 * Builds the amount panel: picture, two texts, a slider with its value over the handle, and three
 * keys. Create makes everything once and binds the clicks and handle events for good; SetData
 * later changes only contents and actions. The layout must be complete before SetData runs, as
 * that writes to each of these parts.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Sounds;

namespace Client.PanelKit;

public sealed partial class QelLibUISliderPanel
{
    /// <summary>
    /// Stands in when a content names no handle picture, so that the one of an earlier content does
    /// not linger.
    /// </summary>
    private static readonly Sprite PlainHandle = new("round/handle");

    public static QelLibUISliderPanel Create(Spot parent)
    {
        var frame = Frame.Question(parent, null, "Tune");
        // A mouse hides nothing, so the value only hops a little.
        var panel = frame.Dress(new QelLibUISliderPanel { ContentParent = frame.Window!.Get<UiRect>()!, Title = frame.Title, _numberOffset = 12 });
        (panel.CustomSounds, panel.ShowClip, panel.HideClip) = (true, UIAudioTypes.OpenVar1, UIAudioTypes.CloseVar1);
        panel.Icon = Part.Picture(frame.Content, "thing/fuel").High(110);
        panel.Header = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter);
        panel.SubHeader = TextStyle.Body.WriteLines(frame.Content, alignment: Alignment.MiddleCenter).Tinted(Palette.SoftInk);
        panel.AddSlider(Part.Box(frame.Content, "amount").High(116));
        (panel.ButtonLeft, panel.ButtonLeftText) = AddKey(panel.OnButtonLeftClick);
        (panel.ButtonMiddle, panel.ButtonMiddleText) = AddKey(panel.OnButtonMiddleClick);
        (panel.ButtonRight, panel.ButtonRightText) = AddKey(panel.OnButtonRightClick);
        return panel;

        (Button, Label) AddKey(Action clicked)
        {
            // Bound once to the panel's own methods, which look up the current action at each
            // click. SetData can thus swap actions without touching the key.
            var key = frame.AddKey(Tone.Green).Calling(clicked);
            return (key.Button, key.Caption);
        }
    }

    private void AddSlider(Spot room)
    {
        Slider = Bar.CreateSlider(room, Tone.Blue).Across(Edge.Bottom, 38, 26, 36, 36);
        SliderHandle = Slider.Handle!.Get<Image>()!;
        var above = Part.Box(SliderHandle, "above").At(Alignment.UpperCenter, 0, -36, 140, 36);
        SliderValueText = TextStyle.Heading.Write(above, alignment: Alignment.MiddleCenter).Centered(140, 36);
        // Puts the value in its resting place before the first press. It rests at height 5 and
        // goes to 12 while the handle is held, a hop of 7.
        NumberOffsetReset();
        Slider.HandlePressed.Bind(NumberOffsetUp);
        Slider.HandleReleased.Bind(NumberOffsetReset);
        MinText = TextStyle.Caption.Write(room).At(Alignment.LowerLeft, 38, 0, 140, 28);
        MaxText = TextStyle.Caption.Write(room, alignment: Alignment.MiddleRight).At(Alignment.LowerRight, 38, 0, 140, 28);
    }
}
