using Engine.Interface.Quads;
using Engine.Running;

namespace Engine.Interface.Surveys;

/// <summary>All that the canvases show at one moment, and where, without drawing any of it.</summary>
public sealed class ScreenSurvey
{
    private readonly List<Sight> _sights = [];

    public ScreenSurvey()
    {
        UiLayout.Settle();
        foreach (var canvas in UiCanvas.Roots)
            if (canvas.IsSeen) new Walker(canvas, _sights).Walk();
    }

    public static Rect Window => new(0, 0, Screen.Size.X, Screen.Size.Y);

    /// <summary>From back to front; also what is masked, covered or outside the window, but not what is behind the camera.</summary>
    public IReadOnlyList<Sight> Sights => _sights;

    /// <summary>Some of it is in the window, and no plate or shade lies over the middle of that.</summary>
    public bool IsInView(Sight sight)
    {
        var shown = sight.Unmasked.Within(Window);
        if (!sight.IsPainted || shown is not { Width: > 0, Height: > 0 }) return false;
        for (var i = sight.Depth + 1; i < _sights.Count; i++)
            if (_sights[i] is { Graphic: Image, IsPainted: true } over && over.Unmasked.Contains(shown.Center) && IsGround(over)) return false;
        return true;
    }

    /// <summary>Other pictures are mostly air: rings, glows, things that fly by.</summary>
    private static bool IsGround(Sight picture) =>
        picture.Graphic.TakesHits || (picture.Alpha == 1 && picture.Unmasked.Within(Window).Size.LengthSquared > 0.99f * Window.Size.LengthSquared);

    private sealed class Walker(UiCanvas canvas, List<Sight> sights) : CanvasWalk
    {
        /// <summary>The share of a line's height that is free above its letters, and as much below them.</summary>
        private const float Leading = 0.22f;

        public void Walk() => Walk(canvas, new(Everywhere));

        protected override void Meet(Graphic graphic, in Pose pose, Rect rect, in Branch branch)
        {
            if (branch.Alpha <= 0 || IsBehindCamera(pose)) return;
            var clip = branch.Clip == Everywhere ? Everywhere : ToScreen(branch.Clip);
            var sight = new Sight(graphic, ToScreen(rect, pose), clip, branch.Alpha * graphic.Alpha, canvas.IsWorld, sights.Count);
            sights.Add(graphic is Label label ? Read(sight, label, pose, rect) : sight);
        }

        /// <summary>That has no place on the screen: its corners would be all over it.</summary>
        private bool IsBehindCamera(in Pose pose) =>
            canvas is { IsWorld: true, Camera: { } camera } && camera.WorldToScreen(canvas.Object.ToWorld(pose.Origin)).Z < camera.Near;

        private Sight Read(Sight sight, Label label, Pose pose, Rect rect)
        {
            var lines = label.GetFrame(rect.Size).LineBoxes.Where(line => line.Width > 0).Select(line => ToScreen(GetLetters(line, rect), pose)).ToList();
            var box = lines.Count == 0 ? sight.Box with { Width = 0 } : lines.Aggregate((all, line) => all.Around(line));
            return sight with { Box = box, Lines = lines, Text = label.PlainText.Trim() };
        }

        private static Rect GetLetters(Rect line, Rect rect) =>
            new(rect.XMin + line.X, rect.YMax - line.YMax + line.Height * Leading, line.Width, line.Height * (1 - 2 * Leading));

        private Rect ToScreen(Rect part, Pose pose) => Enclose(part, corner => pose.Origin + pose.X * corner.X + pose.Y * corner.Y);

        private Rect ToScreen(Rect onCanvas) => Enclose(onCanvas, static corner => new(corner.X, corner.Y, 0));

        private Rect Enclose(Rect part, Func<Vector2, Vector3> toCanvas)
        {
            return Place(part.XMin, part.YMin).Around(Place(part.XMax, part.YMin)).Around(Place(part.XMin, part.YMax)).Around(Place(part.XMax, part.YMax));

            Rect Place(float x, float y)
            {
                var point = toCanvas(new(x, y));
                if (canvas.IsWorld) point = canvas.Camera!.WorldToScreen(canvas.Object.ToWorld(point));
                return new(point.X, point.Y, 0, 0);
            }
        }
    }
}
