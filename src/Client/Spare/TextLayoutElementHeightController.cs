/*
 * Refits the label before each drawing while the component is enabled: too many lines or
 * characters bring the override overflow and height, otherwise the defaults return. Disabling
 * detaches Fit and leaves the last result standing.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>A text that gets too long is cut to a fixed height.</summary>
public sealed class TextLayoutElementHeightController : Component
{
    public int LineLimit = 10, CharacterLimit = 250;
    public Overflow DefaultOverflow = Overflow.Truncate, OverrideOverflow = Overflow.Ellipsis;
    public float OverridePreferredHeight = 250;

    public Label Text => field ??= Get<Label>()!;
    public LayoutElement Layout => field ??= Get<LayoutElement>()!;

    protected override void OnEnabled() => Text.BeforeDrawing.Add(Fit);
    protected override void OnDisabled() => Text.BeforeDrawing.Remove(Fit);

    private void Fit()
    {
        // Either limit suffices: 10 lines with 250 characters still fit, 251 characters do not.
        var isTooLong = Text.LineCount > LineLimit || Text.CharacterCount > CharacterLimit;
        (Text.Overflow, Layout.PreferredHeight) = isTooLong ? (OverrideOverflow, OverridePreferredHeight) : (DefaultOverflow, -1);
    }
}
