/*
 * Builds an indicator: a round button with the cargo's picture, an arrow in a box of its own and a
 * hammer mark. It starts hidden.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Overlays.Indicators;

public sealed partial class IndicatorElement
{
    internal static IndicatorElement Create(Spot parent)
    {
        var self = Part.Box(parent, "indicator").Centered(84, 84).Hidden();
        // The arrow sits off centre in a box that fills the indicator, so turning the box moves it
        // around the rim.
        var turning = Part.Box(self, "turning").Filling();
        Part.Sign(turning, "Play", Tone.Navy).At(Alignment.MiddleRight, -34, 0, 52, 52);
        var element = new IndicatorElement { RotateChild = turning, Settings = { DistanceOffset = 110, HideWhenTargetVisible = true } };
        element.BackgroundImage = Part.Picture(self, "knob/blue").Filling();
        element.BackgroundImage.Clickable(element.OnClick, growth: 0.08f);
        element.IconImage = Part.Picture(element.BackgroundImage, "thing/milk").Covering(0.68f);
        // ActivateChildren finds the mark by this name among the direct children.
        Marker.Create(self, Tone.Blue, "Hammer").At(Alignment.UpperRight, -8, -8, 34, 34).Named(UpgradingIcon);
        return self.Object.Add(element);
    }
}
