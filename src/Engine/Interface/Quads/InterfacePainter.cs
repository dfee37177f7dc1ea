using System.Numerics;
using Engine.Application;
using Engine.Drawing;
using Engine.Running;
using Vector3 = Engine.Values.Vector3;
using Vector4 = System.Numerics.Vector4;

namespace Engine.Interface.Quads;

/// <summary>Makes the draw list of a frame from all canvases.</summary>
public sealed class InterfacePainter
{
    private readonly Walker _walker = new();

    /// <summary>Fills the list anew, from back to front.</summary>
    public void Draw(DrawList list)
    {
        // a picture that finds no room empties the pages, and with them what was drawn before it
        for (var turn = 0; turn < 3; turn++)
        {
            var generation = UiBackend.Pictures.Generation;
            list.Clear();
            _walker.Draw(list);
            if (generation == UiBackend.Pictures.Generation) return;
        }
    }

    private sealed class Walker : CanvasWalk
    {
        // in pixels: a letter right before the camera is stretched rather than drawn in full size
        private const float LargestLetter = 400;

        // in canvas units: how far letters, edges and shadows may reach beyond their rectangle
        private const float Overflow = 200;

        private readonly QuadWriter _writer = new();
        private readonly QuadMesh _particles = new();
        private UiCanvas _canvas = null!;
        private Matrix4x4 _view;
        private float _scale;

        public void Draw(DrawList list)
        {
            _writer.List = list;
            foreach (var canvas in UiCanvas.Roots)
                if (canvas.IsSeen && (Display.Showcase?.Canvas ?? canvas) == canvas) Draw(canvas);
        }

        protected override void Meet(Graphic graphic, in Pose pose, Rect rect, in Branch branch)
        {
            if (branch.Alpha <= 0 || IsBesideView(pose, rect)) return;
            var sharpness = GetSharpness(pose);
            if (graphic is Label label) sharpness = MathF.Min(sharpness, LargestLetter / MathF.Max(label.FontSize, 1));
            graphic.Draw(new GraphicPlace(_writer, pose, rect, branch.Clip, branch.Alpha, sharpness, !_canvas.IsWorld));
        }

        protected override void Meet(ParticleSystem particles, in Pose pose, in Branch branch)
        {
            if (branch.Alpha <= 0 || particles.Particles.Length == 0) return;
            CanvasParticles.Build(_particles, particles, _canvas.IsWorld);
            if (_particles.IsEmpty) return;
            if (_canvas.IsWorld) _writer.Write(_particles, pose.Origin, pose.X, pose.Y, branch.Clip, branch.Alpha);
            else _writer.Write(_particles, Vector3.Zero, Vector3.Right, Vector3.Up, branch.Clip, branch.Alpha);
        }

        private void Draw(UiCanvas canvas)
        {
            (_canvas, _scale) = (canvas, canvas.ScaleFactor);
            if (canvas is { IsWorld: true, Camera: { } camera })
            {
                _view = GetMatrix(canvas) * camera.View * camera.Projection;
                _writer.ShowThrough(_view, Screen.Size);
            }
            else _writer.ShowFlat();
            Walk(canvas, new Branch(canvas.IsWorld ? Everywhere : new(0, 0, Screen.Size.X, Screen.Size.Y)));
        }

        /// <summary>A graphic that hangs in the world beside or behind the camera would be drawn at a size that fills all pages.</summary>
        private bool IsBesideView(in Pose pose, Rect rect)
        {
            if (_canvas is not { IsWorld: true, Camera: { } camera }) return false;

            var middle = pose.Origin + pose.X * rect.Center.X + pose.Y * rect.Center.Y;
            var seen = Vector4.Transform(new Vector4(middle.X, middle.Y, middle.Z, 1), _view);
            var reach = ((rect.Width + rect.Height) / 2 + Overflow) * MathF.Max(pose.X.Length, pose.Y.Length) * _canvas.Object.Scale.Y;
            var lens = camera.Projection;
            return MathF.Abs(seen.X) - seen.W > reach * MathF.Abs(lens.M11) || MathF.Abs(seen.Y) - seen.W > reach * lens.M22;
        }

        /// <summary>
        /// Pixels for which a unit is drawn. What grows and shrinks for a moment keeps its pictures; only what is much larger than usual gets finer ones.
        /// In the world the size changes all the time: there it goes in steps.
        /// </summary>
        private float GetSharpness(in Pose pose)
        {
            const float tolerated = 1.5f;
            var length = MathF.Max(pose.X.Length, pose.Y.Length);
            if (!_canvas.IsWorld) return length <= _scale * tolerated ? _scale : _scale * StepUp(length / _scale);

            var distance = Vector4.Transform(new Vector4(pose.Origin.X, pose.Origin.Y, pose.Origin.Z, 1), _view).W;
            var pixels = length * _canvas.Object.Scale.Y * _canvas.Camera!.Projection.M22 * Screen.Size.Y / 2 / MathF.Max(distance, _canvas.Camera.Near);
            return StepUp(Math.Clamp(pixels, 1e-3f, 1e3f));
        }

        private static float StepUp(float value) => MathF.Pow(2, MathF.Ceiling(MathF.Log2(value) * 2 - 0.01f) / 2);

        private static Matrix4x4 GetMatrix(UiCanvas canvas)
        {
            var turn = canvas.Object.Rotation;
            return Matrix4x4.CreateScale(canvas.Object.Scale)
                * Matrix4x4.CreateFromQuaternion(new(turn.X, turn.Y, turn.Z, turn.W))
                * Matrix4x4.CreateTranslation(canvas.Object.Position);
        }
    }
}
