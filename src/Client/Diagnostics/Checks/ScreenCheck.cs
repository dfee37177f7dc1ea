using System.Text.RegularExpressions;
using Client.Interface.Controls;
using Client.Routes.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Interface.Surveys;
using Engine.Pictures;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Localization;

namespace Client.Diagnostics.Checks;

/// <summary>Looks over whatever is open for what a player would take for sloppy work. What is out of view doesn't count.</summary>
public sealed partial class ScreenCheck
{
    private const float SmallestScale = 0.8f;

    /// <summary>Pixels that nobody notices.</summary>
    private const float Slack = 2;

    /// <summary>The same where two texts meet.</summary>
    private const float TextSlack = 1;

    /// <summary>Two keys that share more of the smaller one stand in each other's way.</summary>
    private const float MostShared = 0.1f;

    private readonly ScreenSurvey _survey = new();
    private readonly List<Finding> _findings = [];

    private ScreenCheck() { }

    public static List<Finding> Run()
    {
        var check = new ScreenCheck();
        check.CheckTexts();
        check.CheckPictures();
        check.CheckControls();
        check.CheckEdges();
        return check._findings;
    }

    /// <summary>The part that comes and goes as a whole, and so may lie over other screens: a dialog, a tooltip, an open list of choices.</summary>
    public static SceneObject ScreenOf(SceneObject thing)
    {
        var at = thing;
        while (at.Parent is { } parent && !IsScreen(at) && parent.Get<UiCanvas>() is null) at = parent;
        return at;
    }

    private static bool IsScreen(SceneObject thing) =>
        thing.Get<UiCanvas>() is not null || thing.Children.Any(child => child.Get<Frame>() is not null) || thing.GetAbove<Dropdown>()?.Choice == thing;

    [GeneratedRegex(@"\{\[?\w+\]?(:[^{}]*)?\}")]
    private static partial Regex Placeholder();

    [GeneratedRegex(@"\b[A-Z]\w+/[A-Z0-9]+_[A-Z0-9_]+\b")]
    private static partial Regex TermName();

    [GeneratedRegex(@"(?<![\d.])\d+\.\d+(?![\d.])")]
    private static partial Regex DecimalPoint();

    private static bool SticksOut(Rect box, Rect frame, bool sideways = true, bool upright = true) =>
        (sideways && (box.XMin < frame.XMin - Slack || box.XMax > frame.XMax + Slack))
            || (upright && (box.YMin < frame.YMin - Slack || box.YMax > frame.YMax + Slack));

    private static bool Overlap(Rect a, Rect b) => a.Within(b) is { Width: > Slack, Height: > Slack };

    private static string Quote(Sight text) => $"\"{(text.Text.Length > 60 ? text.Text[..60] + "…" : text.Text).ReplaceLineEndings(" ")}\"";

    private void Report(Flaw flaw, SceneObject thing, string words)
    {
        if (!MeantSo.Allows(thing, flaw)) _findings.Add(new(flaw, thing, words));
    }

    private void CheckTexts()
    {
        var texts = _survey.Sights.Where(sight => sight.Text.Length > 0 && _survey.IsInView(sight)).ToList();
        foreach (var text in texts) CheckText(text, (Label)text.Graphic);

        // Things on the map pass each other all the time.
        foreach (var screen in texts.Where(text => !text.IsOnMap).GroupBy(text => ScreenOf(text.Object)))
            foreach (var (index, text) in screen.Index())
                if (screen.Skip(index + 1).FirstOrDefault(other => Overlap(text, other)) is { } other)
                    Report(Flaw.OverlappingText, text.Object, $"{Quote(text)} runs into {Quote(other)}");
    }

    private static bool Overlap(Sight text, Sight other) =>
        !MeantSo.Allows(other.Object, Flaw.OverlappingText)
        && text.Lines.Any(line => other.Lines.Any(otherLine =>
            WithTails(line).Within(text.Clip).Within(WithTails(otherLine).Within(other.Clip)) is { Width: > TextSlack, Height: > TextSlack }));

    /// <summary>A line with what g and l reach beyond the other letters.</summary>
    private static Rect WithTails(Rect line) => line with { Y = line.Y - line.Height / 6, Height = line.Height * 4 / 3 };

    private void CheckText(Sight text, Label label)
    {
        if (label.ShownScale < SmallestScale - 0.001f) Report(Flaw.ShrunkText, text.Object, $"{Quote(text)} is shrunk to {label.ShownScale * 100:F0} %");
        // A text that the player types is his own affair, and slides through its field.
        if (text.Object.GetAbove<TextField>() is not null) return;

        // Texts of other players may be of any length, and say anything.
        var isPlayers = !label.ReadsTags;
        if ((label.IsCut && !(isPlayers && label.Overflow == Overflow.Ellipsis)) || IsCutByMask(text))
            Report(Flaw.CutText, text.Object, $"{Quote(text)} is cut off");
        if (isPlayers) return;
        if (Placeholder().IsMatch(text.Text)) Report(Flaw.UnfilledPlaceholder, text.Object, $"{Quote(text)} still has a gap to fill");
        if (TermName().IsMatch(text.Text)) Report(Flaw.MissingTerm, text.Object, $"{Quote(text)} shows a term in place of its text");
        if (LocalizationHelper.LanguageCulture.NumberFormat.NumberDecimalSeparator != "." && DecimalPoint().IsMatch(text.Text))
            Report(Flaw.ForeignDecimal, text.Object, $"{Quote(text)} has a decimal point, which this language doesn't write");
    }

    /// <summary>Along the way that it scrolls, the player can bring the rest into view.</summary>
    private static bool IsCutByMask(Sight text)
    {
        var (sideways, upright) = (true, true);
        for (var scroll = text.Object.GetAbove<ScrollView>(); scroll is not null; scroll = scroll.Object.Parent?.GetAbove<ScrollView>())
            (sideways, upright) = (sideways && !scroll.IsHorizontal, upright && !scroll.IsVertical);
        return SticksOut(text.Box, text.Clip, sideways, upright);
    }

    private void CheckPictures()
    {
        foreach (var sight in _survey.Sights)
            if (sight is { Graphic: Image { Sprite: { } sprite }, IsPainted: true } && Resources.Load<Sprite>(sprite.Name) is null)
                Report(Flaw.MissingPicture, sight.Object, $"there is no picture \"{sprite.Name}\"");
    }

    private void CheckControls()
    {
        var controls = _survey.Sights.ToLookup(sight => sight.Object.GetAbove<Control>());
        var faces = controls.Where(parts => parts.Key is not null).Select(FindFace).OfType<Sight>().ToList();
        foreach (var parts in controls)
        {
            if (parts.Key is not { } control) continue;
            if (parts.Any(_survey.IsInView) && IsBlank(control)) Report(Flaw.EmptyCaption, control.Object, "a key has neither text nor sign");
            if (!control.IsInteractable || FindFace(parts) is not { } face) continue;

            if (!IsHeard(control)) Report(Flaw.DeadControl, control.Object, $"nothing listens to {Describe(control, parts)}");
            if (!face.IsOnMap && (FindCover(control, face) ?? FindIntruder(control, face, faces)) is { } cover)
                Report(Flaw.CoveredControl, control.Object, $"{Describe(control, parts)} lies under {PartNames.PathOf(cover)}");
        }
        foreach (var sight in _survey.Sights)
            if (sight.Graphic is Label { Text: "" } label && label.Object.GetAbove<DialogFrame>()?.Title == label)
                Report(Flaw.EmptyCaption, sight.Object, "a dialog has no title");
    }

    private static Sight? FindFace(IEnumerable<Sight> parts) => parts.FirstOrDefault(part => part.Graphic.TakesHits);

    private static string Describe(Control control, IEnumerable<Sight> parts) =>
        parts.FirstOrDefault(part => part.Text.Length > 0) is { } caption ? Quote(caption) : $"a {control.GetType().Name.ToLowerInvariant()}";

    /// <summary>True for a key that was made to carry a text, but shows nothing beside its own face.</summary>
    private bool IsBlank(Control control) =>
        control is Button
        && !control.Object.GetBelow<Label>().Exists(label => !string.IsNullOrWhiteSpace(label.Text))
        && control.Object.GetFirstBelow<Label>(evenInactive: true) is not null
        && !_survey.Sights.Any(sight => sight.IsPainted && sight.Object != control.Object && sight.Object.IsWithin(control.Object));

    private static bool IsHeard(Control control) => control.Object.GetAll<IPointerClick>().Exists(handler => !ReferenceEquals(handler, control)) || control switch
    {
        Button when control.Get<CustomButton>() is { } custom && custom.GetType() == typeof(CustomButton) => custom.OnClick.HasListeners,
        Button when control.Get<UIRouteStatusTooltipTarget>() is { } status => status.DataProvider is not null,
        Button when control.Get<UIRemoveRouteTooltipTarget>() is { } bin => bin.HasAction,
        Button button => button.Clicked.HasListeners,
        Toggle toggle => toggle.Changed.HasListeners,
        Slider slider => slider.ValueChanged.HasListeners || slider.HandleReleased.HasListeners,
        Dropdown dropdown => dropdown.ValueChanged.HasListeners,
        _ => true,
    };

    /// <summary>A part of its own screen that takes the clicks at its middle. What a control holds, and what lies on a backdrop, is no cover.</summary>
    private SceneObject? FindCover(Control control, Sight face)
    {
        var shown = face.Unmasked.Within(ScreenSurvey.Window);
        if (SticksOut(face.Box, shown) || IsBackdrop(face)) return null;

        var above = Pointer.RaycastAll(shown.Center).Select(hit => hit.Object!).ToList();
        var own = above.FindIndex(hit => hit.IsWithin(control.Object));
        if (own <= 0) return null;

        var screen = ScreenOf(control.Object);
        above.RemoveRange(own, above.Count - own);
        if (_survey.Sights.Any(sight => IsBackdrop(sight) && above.Contains(sight.Object)) || above.Exists(SaysToWait)) return null;
        // A large control may lie behind smaller ones: a card behind its key.
        return above.Find(cover => ScreenOf(cover) == screen && !IsSmallControl(cover, shown));
    }

    /// <summary>Another control of about its size that lies over a part of it, though its middle is free.</summary>
    private SceneObject? FindIntruder(Control control, Sight face, List<Sight> faces) => faces.Find(other =>
        other.Depth > face.Depth
        && IsMuchShared(face, other)
        && !other.Object.IsWithin(control.Object)
        && ScreenOf(other.Object) == ScreenOf(control.Object)
        && !MeantSo.Allows(other.Object, Flaw.CoveredControl)
        && !_survey.Sights.Any(sight => sight.Depth > face.Depth && sight.Depth < other.Depth && IsBackdrop(sight)))?.Object;

    private static bool IsMuchShared(Sight face, Sight other)
    {
        var (area, otherArea) = (AreaOf(face.Box), AreaOf(other.Box));
        var areAlike = area < 2 * otherArea && otherArea < 2 * area;
        return areAlike && Overlap(face.Unmasked, other.Unmasked) && AreaOf(face.Unmasked.Within(other.Unmasked)) > MostShared * Math.Min(area, otherArea);
    }

    private static float AreaOf(Rect box) => box.Width * box.Height;

    private static bool IsBackdrop(Sight sight) => sight.Box.Width > 0.6f * ScreenSurvey.Window.Width && sight.Box.Height > 0.85f * ScreenSurvey.Window.Height;

    private static bool SaysToWait(SceneObject cover) => cover.Children.Any(child => child.ActiveSelf && child.Get<Whirl>() is not null);

    private bool IsSmallControl(SceneObject thing, Rect behind) =>
        thing.GetAbove<Control>() is not null && _survey.Sights.First(sight => sight.Object == thing).Box is var box && AreaOf(box) < AreaOf(behind) / 2;

    private void CheckEdges()
    {
        foreach (var sight in _survey.Sights)
        {
            var counts = sight.Text.Length > 0 || (sight.Graphic.TakesHits && sight.Object.Get<Control>() is not null);
            if (!counts || sight is not { IsOnMap: false, IsPainted: true, Unmasked: { Width: > 0, Height: > 0 } box }) continue;
            if (!SticksOut(box, ScreenSurvey.Window) || IsBackdrop(sight) || IsPutAway(sight)) continue;
            Report(Flaw.OutsideWindow, sight.Object, $"{(sight.Text.Length > 0 ? Quote(sight) : "a control")} reaches beyond the window");
        }
    }

    /// <summary>True for a part that waits outside, together with all plates that it stands on.</summary>
    private bool IsPutAway(Sight sight) =>
        !_survey.Sights.Any(plate => plate.IsPainted && sight.Object.IsWithin(plate.Object) && Overlap(plate.Unmasked, ScreenSurvey.Window));
}
