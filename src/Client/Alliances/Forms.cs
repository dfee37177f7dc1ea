using System.Globalization;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Alliances;

/// <summary>The lines of the two forms: that which founds an alliance, and that which looks for one.</summary>
internal static class Forms
{
    public const float ControlWidth = 380;
    private const float LineHeight = 68, ControlHeight = 48;

    /// <summary>A name on a pale field; the control is built into it.</summary>
    public static FactRow AddLine(Spot form, string sign, Term name)
    {
        var line = FactRow.Create(form, sign, name).High(LineHeight);
        line.Value.Hidden();
        return line;
    }

    /// <summary>Adds a number that can be typed, and changed by keys.</summary>
    public static TextField AddNumber(Spot line, Action<bool> step, Term? hint = null)
    {
        var stepper = AddStepper(line, step);
        stepper.Value.Hidden();
        var field = Field.Create(stepper.Middle, hint).Filling();
        field.CharacterLimit = 3;
        field.Label.Alignment = field.Hint!.Alignment = Alignment.MiddleCenter;
        return field;
    }

    public static Stepper AddStepper(Spot line, Action<bool> step) =>
        Stepper.Create(line, ControlWidth - 2 * ControlHeight - 16, ControlHeight).Stepping(step);

    public static T AsControl<T>(this T control) where T : Component => control.Sized(ControlWidth, ControlHeight);

    /// <param name="stepper">Its keys are bound.</param>
    /// <param name="step">Hears whether the step leads back.</param>
    public static Stepper Stepping(this Stepper stepper, Action<bool> step)
    {
        stepper.Back.Calling(() => step(true));
        stepper.On.Calling(() => step(false));
        return stepper;
    }

    /// <summary>After the last comes the first.</summary>
    public static T GetNeighbour<T>(this T[] ring, T current, bool isBack) =>
        ring[(Array.IndexOf(ring, current) + ring.Length + (isBack ? -1 : 1)) % ring.Length];

    public static int? ReadNumber(this TextField field) => int.TryParse(field.Text, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <param name="field">Holds the number.</param>
    /// <param name="by">Isn't applied to a text that is no number.</param>
    /// <param name="least">The lower limit.</param>
    /// <param name="most">The upper limit.</param>
    /// <param name="fallback">The number that stands for a text which is none.</param>
    public static void StepNumber(this TextField field, int by, int least, int most, int fallback) =>
        field.Text = $"{Math.Clamp(field.ReadNumber() + by ?? fallback, least, most)}";

    /// <summary>Tints the ground of a control.</summary>
    public static void MarkValid(this Component control, bool isValid) => control.Get<Image>()!.Color = isValid ? Color.White : Palette.TooDear;
}
